import type { Text } from "../language";

export const solutionTexts = {
  FINALSOLUTION_solution: { en: "Solution : ", es: "Solución : ", fr: "Solution : " },
  FINALSOLUTION_unfinished: {
    en: "This is as far as I get: ",
    es: "No sé llegar más lejos: ",
    fr: "Je ne sais pas aller plus loin : ",
  },
} satisfies Record<string, Text>;
