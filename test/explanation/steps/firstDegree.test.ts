import { describe, expect, it } from "vitest";
import { told } from "../told";

describe("isolating the unknown", () => {
  it("divides by its coefficient", () => {
    expect(told("2x=4", "SOLVE_AXELEMENT_COMP_B")).toEqual([
      "On isole l'inconnue x.",
      "On souhaite avoir x TOUT SEUL d'un côté du signe égal.<br><br>" +
        "Comme 2 est EN FACTEUR de x, on le PASSE À DROITE EN DIVISANT à gauche ET à droite par 2.<br><br>" +
        "À GAUCHE, les 2 vont se simplifier et il ne restera plus que x. C'EST LE BUT de la manœuvre :] !<br><br>" +
        "À DROITE, on retrouve ce coefficient 2 'inversé' : il divise.",
    ]);
  });

  it("multiplies by the inverse of a fraction", () => {
    expect(told("x/3=2", "SOLVE_AXELEMENT_COMP_B", "en")[1]).toBe(
      "We want x ALL ALONE on one side of the symbol for equals.<br><br>" +
        "To get there, we remove its coefficient {1}/{3} from the left BY MULTIPLYING BY ITS INVERSE, which is 3.<br>" +
        "We have to multiply the left AND the right by 3, not just one side, or we'd mess everything up!<br><br>" +
        "ON THE LEFT, {1}/{3} and 3 cancel out, and only x is left. THAT'S THE WHOLE POINT :] !<br><br>" +
        "ON THE RIGHT, we find 3 as a factor.",
    );
  });

  it("warns every time an inequality is reversed", () => {
    expect(told("1/x＞2", "SOLVE_AXELEMENT_COMP_B", "es")[0]).toBe(
      "Despejamos la incógnita x.<br>¡Cuidado, aquí hay que cambiar el sentido de la desigualdad!",
    );
  });

  it.each([
    ["-2x＞5", "we divide by -2 (a negative number)."],
    ["-x/3＞5", "we multiply by -3 (a negative number)."],
    ["-{2}√{2}*x＞5", "we divide by -{2}√{2}≈-1.41421 (a negative number)."],
    ["2x＞5", "we multiply or divide by a positive number: 2 is positive.)"],
    ["{2*x}/{3}＞5", "we multiply or divide by a positive number: {3}/{2} is positive.)"],
    [
      "ax＞5",
      "we ASSUMED that a is positive. It's up to you to check that in your exercise: otherwise the inequality has to be reversed!)",
    ],
  ])("gives the reason for the direction of %s", (statement, reason) => {
    expect(told(statement, "SOLVE_AXELEMENT_COMP_B", "en")[2]).toContain(reason);
  });

  it("calls only a letter the unknown", () => {
    expect(told("3{x}^{2}=12", "SOLVE_AXELEMENT_COMP_B")[0]).toBe("On isole {x}^{2}.");
  });
});

it("factors by what every term on the left has in common", () => {
  expect(told("2x+x{2}√{2}=3", "FACTOR_LHS_WITH_X_ELEMENT", "es")).toEqual([
    "Saquemos factor común x.",
    "A la izquierda tenemos la suma 2*x+{2}√{2}*x.<br>" +
      "Vemos x en CADA término de esta suma. Entonces FACTORIZAMOS, es decir, creamos un PRODUCTO (una multiplicación) poniendo x como primer FACTOR.<br><br>" +
      "El segundo factor es entonces el paréntesis: dentro solo tienes que poner lo que queda de cada término, CONSERVANDO los SIGNOS.",
    "Comprobación: siempre puedes VERIFICAR tu factorización con la propiedad distributiva.<br>" +
      "Si distribuyes x entre los términos del paréntesis, vuelves a tener el miembro izquierdo del principio: 2*x+{2}√{2}*x.",
  ]);
});

describe("swapping the sides", () => {
  it("gives the reasons", () => {
    expect(told("5=2x+1", "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT")).toEqual([
      "On change les membres de côté.",
      "Cela permet d'avoir l'inconnue x à gauche !<br>" +
        "Ce n'est pas obligatoire, mais c'est intéressant de le faire ;)<br><br>" +
        "En effet, notre inconnue est à droite et son coefficient est positif (c'est 2). On va pouvoir isoler x facilement par la suite.<br><br>" +
        "Ce n'est pas un gros changement. On ne change rien en fait, on RÉÉCRIT juste l'équation dans l'autre sens.",
    ]);
  });

  it.each([
    ["5=ax+1", "a letter can be negative"],
    ["5≥x", "the unknown is isolated already"],
  ])("leaves the coefficient out of %s: %s", (statement) => {
    const [, reasons] = told(statement, "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT", "en");
    expect(reasons).toContain("REWRITE the ");
    expect(reasons).not.toContain("coefficient");
  });
});

describe("moving constants", () => {
  it.each([
    ["x+3=7", "fr", "Passons la constante à droite."],
    ["x+3-a=7", "fr", "Passons les constantes à droite."],
    ["{x}^{2}+x=4", "en", "Let's move the constant to the left."],
    ["1/x＞2", "es", "Pasemos la constante a la izquierda."],
  ])("says where those of %s go", (statement, language, said) => {
    expect(told(statement, "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY", language)[0]).toBe(said);
  });

  it("shows an example with the sign of the statement", () => {
    expect(told("x+3≤7", "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY", "en").slice(1)).toEqual([
      "The goal is to put ALL the CONSTANTS on the RIGHT and the UNKNOWN on the LEFT :) !<br><br>" +
        "For example, X+A≤B : to move A to the right, we SUBTRACT A on EACH SIDE.<br>" +
        "That gives X+A-A≤B-A, which is X≤B-A.<br><br>" +
        "We did move the +A from the left to the right, but CAREFUL, the SIGN in front of it has CHANGED:<br>" +
        "+A has become –A!",
      "Note that adding or subtracting a number on both sides never reverses an inequality.",
    ]);
  });

  it("moves everything to the left of a polynomial equation", () => {
    expect(told("{x}^{2}+x=4", "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY", "es")[1]).toBe(
      "Como la incógnita lleva potencias, ¡el objetivo es pasar TODO a la IZQUIERDA :) !<br>" +
        "Así obtendremos una ecuación polinómica con CERO a la derecha.<br><br>" +
        "Ejemplo X<pow>2</pow>+X=B : para pasar B a la izquierda, RESTAMOS B en CADA LADO.<br>" +
        "Eso da X<pow>2</pow>+X-B=B-B, es decir, X<pow>2</pow>+X-B=0.<br><br>" +
        "Hemos pasado el B de la derecha a la izquierda, pero CUIDADO, el SIGNO de delante ha CAMBIADO:<br>" +
        "¡B se ha convertido en –B!",
    );
  });
});
