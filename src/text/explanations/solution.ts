/*
 * Words the outcome of a solved statement: its solution, every value, no value, or the point where
 * solving stopped.
 */
import type { Text } from "../language";

export const solutionTexts = {
  FINALSOLUTION_solution: {
    en: (solution) => `Solution: ${solution}`,
    es: (solution) => `Solución: ${solution}`,
    fr: (solution) => `Solution : ${solution}`,
  },
  /** What it means that an equation is TRUE or FALSE. */
  FINALSOLUTION_toutevaleur: {
    // "May take" matters: x/x=1 is true for every x except 0, which x can't be.
    en: (x) => `Every value that ${x} may take is a solution.`,
    es: (x) => `Todo valor que ${x} puede tomar es solución.`,
    fr: (x) => `Toutes les valeurs que ${x} peut prendre sont solutions.`,
  },
  FINALSOLUTION_aucunevaleur: {
    en: (x) => `No value of ${x} is a solution.`,
    es: (x) => `Ningún valor de ${x} es solución.`,
    fr: (x) => `Aucune valeur de ${x} n'est solution.`,
  },
  FINALSOLUTION_unfinished: {
    // The quoted result is an unfinished form, so it isn't called a solution.
    en: (result) => `This is as far as I get: ${result}`,
    es: (result) => `No sé llegar más lejos: ${result}`,
    fr: (result) => `Je ne sais pas aller plus loin : ${result}`,
  },
} satisfies Record<string, Text>;
