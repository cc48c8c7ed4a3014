/*
 * Checks the sentences for steps with complex numbers: powers of i, the algebraic form, and
 * clearing i from a denominator. Each row names a statement, a kind of step and a language, and
 * lists the full text expected from told.
 */
import { expect, test } from "vitest";
import { told } from "../told";

// Two pairs of cases show when the wording changes. {i}^{2} is replaced at once, while higher
// powers are first split into squares: {i}^{3} is {i}^{2}*i=-i and {i}^{4} is (-1)*(-1)=1. For a
// denominator 3-i the conjugate is needed, as (3-i)*(3+i)=9+1=10 is real; for i alone, i*i=-1 is
// already real, so multiplying by i does the job.
test.each([
  [
    "{i}^{2}",
    "SIMPLIFY_POWER_COMPLEX_I",
    "fr",
    [
      "On sait que {i}^{2}=-1 !",
      "C'est la première bizarrerie que l'on apprend avec les nombres complexes, n'est-ce pas :) ?<br><br>" +
        "Le nombre 'i' est une construction des mathématiciens. Aucun nombre réel n'a un carré strictement négatif : ils se sont donc demandé ce qu'un tel carré pourrait créer.<br><br>" +
        "En 1637, Descartes a appelé ces nombres 'imaginaires', et le nom est resté : i est aujourd'hui 'l'unité imaginaire'.",
    ],
  ],
  [
    "{i}^{3}+{i}^{4}",
    "SIMPLIFY_POWER_COMPLEX_I",
    "es",
    [
      "Calculamos {i}^{3} e {i}^{4}, con tantos {i}^{2} como se pueda.",
      "El exponente dice cuántas veces se escribe el número en una multiplicación:<br>{A}^{2}=A*A<br>{A}^{3}=A*A*A, etc.<br><br>" +
        "Así que podemos agrupar las i de dos en dos. Cada {i}^{2} vale -1, ¡y esos -1 se simplificarán!",
      "Sustituyamos {i}^{2} por -1.",
    ],
  ],
  [
    "4i+2+{{2}√{2}}*i",
    "FACTOR_SIMPLE_COMPLEX_TERMS",
    "en",
    [
      "We factor out i.",
      "That shows the algebraic form of the number.<br>Remember, the algebraic form is A+iB, where A and B are real numbers.",
    ],
  ],
  [
    "{1}/{3-i}",
    "REMOVE_COMPLEXES_FROM_DENO",
    "fr",
    [
      "Multiplions haut et bas par le conjugué, afin de faire disparaître le i du dénominateur.",
      "Pour rappel, le conjugué de A+iB est A-iB. Ici, le conjugué de 3-i est 3+i.",
      "Quand on multiplie un nombre complexe par son conjugué, on obtient :<br>(A+iB)*(A-iB)=A*A-A*iB+iB*A-{i}^{2}*{B}^{2}<br>Après simplification, cela donne {A}^{2}+{B}^{2}.<br>Plus de 'i' ! Et c'est même un nombre positif.",
    ],
  ],
  [
    "{1}/{i}",
    "REMOVE_COMPLEXES_FROM_DENO",
    "en",
    [
      "Let's multiply top and bottom by i only, to make the i disappear from the denominator.",
      "The denominator is a pure imaginary number, that is, i times a real number. So multiplying by i is enough: that makes an {i}^{2}, which is -1.<br><br>" +
        "We could multiply by the conjugate of the denominator, as usual, but this is simpler.",
    ],
  ],
] as const)("tells of %s: %s (%s)", (statement, type, language, said) => {
  expect(told(statement, type, language)).toEqual(said);
});
