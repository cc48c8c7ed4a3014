import type { Text } from "../language";

export const solutionTexts = {
  FINALSOLUTION_solution: { en: " Solution : ", es: "Solución : ", fr: "Solution : " },
} satisfies Record<string, Text>;
