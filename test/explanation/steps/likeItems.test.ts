import { expect, it } from "vitest";
import { told } from "../told";

it("groups like terms, and warns of signs only where there are any", () => {
  expect(told("2x+3+x", "REGROUP_LIKE_TERMS")).toEqual([
    "Regroupons les termes qui se ressemblent !<br>Les nombres sans lettre...<br>Les multiples de x, ou d'une autre lettre, etc. !",
    "Regrouper n'est pas obligatoire, mais cela aide à calculer ensuite.",
  ]);
  expect(told("2x-3+x", "REGROUP_LIKE_TERMS", "en")[1]).toBe(
    "Careful, keep the MINUS sign in front of the terms that have one!",
  );
});

it("quotes the product whose factors change places", () => {
  expect(told("2*x*3", "REGROUP_LIKE_FACTORS")[0]).toBe(
    "Réordonnons les facteurs dans le produit 2*x*3.",
  );
});

it("shows one of the multiplications", () => {
  expect(told("2*3*x", "MERGE_LIKE_FACTORS")).toEqual([
    "Faisons les multiplications faciles à faire !",
    "Par exemple, nous pouvons facilement calculer 2*3 ...<br>Cela donne 6, n'est-ce pas ;) ?",
  ]);
});

it("sends long numbers to the calculator and short ones to the head", () => {
  expect(told("3+12+5", "MERGE_LIKE_TERMS", "es")).toEqual([
    "¡Sumamos los términos semejantes!",
    "Para simplificar esta suma, solo tienes que sumar los 3 números, cada uno con su signo.<br>Hazlo de cabeza, ¡aquí el cálculo es bastante sencillo ;) !<br>¡Siempre viene bien un poco de gimnasia mental!",
    "No hace falta usar la calculadora para cualquier cálculo.",
  ]);
  expect(told("125+370+2", "MERGE_LIKE_TERMS", "en")[1]).toContain("use your calculator");
  expect(told("3x+2x", "MERGE_LIKE_TERMS", "en")).toEqual(["We add the like terms!"]);
});

it("says it in a few words the next time", () => {
  expect(told("2(x+1+x)+3x+4+x", "MERGE_LIKE_TERMS").slice(1)).toContain(
    "Additionnons les termes qui se ressemblent.",
  );
});
