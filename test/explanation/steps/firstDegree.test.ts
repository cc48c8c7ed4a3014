import { expect, test } from "vitest";
import { told } from "../told";

test.each([
  [
    "2x=4",
    "SOLVE_AXELEMENT_COMP_B",
    "fr",
    [
      "On isole l'inconnue x.",
      "On souhaite avoir x TOUT SEUL d'un côté du signe égal.<br><br>" +
        "Comme 2 est EN FACTEUR de x, on le PASSE À DROITE EN DIVISANT à gauche ET à droite par 2.<br><br>" +
        "À GAUCHE, les 2 vont se simplifier et il ne restera plus que x. C'EST LE BUT de la manœuvre :] !<br><br>" +
        "À DROITE, on retrouve ce coefficient 2 'inversé' : il divise.",
    ],
  ],
  [
    "x/3=2",
    "SOLVE_AXELEMENT_COMP_B",
    "en",
    [
      "We isolate the unknown x.",
      "We want x ALL ALONE on one side of the symbol for equals.<br><br>" +
        "To get there, we remove its coefficient {1}/{3} from the left BY MULTIPLYING BY ITS INVERSE, which is 3 !<br>" +
        "We have to multiply the left AND the right by 3, not just one side, or we'd mess everything up!<br><br>" +
        "ON THE LEFT, {1}/{3} and 3 cancel out, and only x is left. THAT'S THE WHOLE POINT :] !<br><br>" +
        "ON THE RIGHT, we find 3 as a factor.",
    ],
  ],
  [
    "-2x＞5",
    "SOLVE_AXELEMENT_COMP_B",
    "es",
    [
      "Despejamos la incógnita x.<br>¡Cuidado, aquí hay que cambiar el sentido de la desigualdad!",
      "Queremos tener x Y NADA MÁS a un lado del signo mayor que.<br><br>" +
        "Como -2 MULTIPLICA a x, lo PASAMOS A LA DERECHA DIVIDIENDO la izquierda Y la derecha entre -2.<br><br>" +
        "A LA IZQUIERDA, -2 se simplifica y solo queda x. ¡ESE ES EL OBJETIVO de la maniobra :] !<br><br>" +
        "A LA DERECHA, encontramos este coeficiente -2 'invertido': ahora divide.",
      "Pero cuidado, ¡no olvidemos cambiar aquí el sentido de la desigualdad!<br><br>" +
        "La regla es: cuando MULTIPLICAS o DIVIDES los dos lados de una inecuación POR UN NÚMERO NEGATIVO, hay que cambiar su sentido.<br><br>" +
        "Es lo que pasa aquí, porque dividimos entre -2 (número negativo).",
    ],
  ],
  [
    "2x+x{2}√{2}=3",
    "FACTOR_LHS_WITH_X_ELEMENT",
    "es",
    [
      "Saquemos factor común x.",
      "A la izquierda tenemos la suma 2*x+{2}√{2}*x.<br>" +
        "Vemos x en CADA término de esta suma. Entonces FACTORIZAMOS, es decir, creamos un PRODUCTO (una multiplicación) poniendo x como primer FACTOR.<br><br>" +
        "El segundo factor es entonces el paréntesis: dentro solo tienes que poner lo que queda de cada término, CONSERVANDO los SIGNOS.",
      "Comprobación: siempre puedes VERIFICAR tu factorización con la propiedad distributiva.<br>" +
        "Si distribuyes x entre los términos del paréntesis, ¡vuelves a tener el miembro izquierdo del principio: 2*x+{2}√{2}*x !",
    ],
  ],
  [
    "5=2x+1",
    "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT",
    "fr",
    [
      "On change les membres de côté.",
      "Cela permet d'avoir l'inconnue x à gauche !<br>" +
        "Ce n'est pas obligatoire, mais c'est intéressant de le faire ;)<br><br>" +
        "En effet, notre inconnue est à droite et son coefficient est positif (c'est 2). On va pouvoir isoler x facilement par la suite.<br><br>" +
        "Ce n'est pas un gros changement. On ne change rien en fait, on RÉÉCRIT juste l'équation dans l'autre sens.",
    ],
  ],
  [
    "x+3≤7",
    "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY",
    "en",
    [
      "Let's move the constant to the right.",
      "The goal is to put ALL the CONSTANTS on the RIGHT and the UNKNOWN on the LEFT :) !<br><br>" +
        "For example, X+A≤B : to move A to the right, we SUBTRACT A on EACH SIDE.<br>" +
        "That gives X+A-A≤B-A, which is X≤B-A.<br><br>" +
        "We did move the +A from the left to the right, but CAREFUL, the SIGN in front of it has CHANGED:<br>" +
        "+A has become –A!",
      "Note that adding or subtracting a number on both sides never reverses an inequality.",
    ],
  ],
  [
    "{x}^{2}+x=4",
    "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY",
    "es",
    [
      "Pasemos la constante a la izquierda.",
      "Como la incógnita lleva potencias, ¡el objetivo es pasar TODO a la IZQUIERDA :) !<br>" +
        "Así obtendremos una ecuación polinómica con CERO a la derecha.<br><br>" +
        "Ejemplo X<pow>2</pow>+X=B : para pasar B a la izquierda, RESTAMOS B en CADA LADO.<br>" +
        "Eso da X<pow>2</pow>+X-B=B-B, es decir, X<pow>2</pow>+X-B=0.<br><br>" +
        "Hemos pasado el B de la derecha a la izquierda, pero CUIDADO, el SIGNO de delante ha CAMBIADO:<br>" +
        "¡B se ha convertido en –B!",
    ],
  ],
] as const)("tells of %s: %s (%s)", (statement, type, language, said) => {
  expect(told(statement, type, language)).toEqual(said);
});

test.each([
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

test.each([
  ["3{x}^{2}=12", "SOLVE_AXELEMENT_COMP_B", "On isole {x}^{2}."],
  ["x+3-a=7", "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY", "Passons les constantes à droite."],
  ["1/x＞2", "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY", "Passons la constante à gauche."],
] as const)("names what moves in %s", (statement, type, said) => {
  expect(told(statement, type)[0]).toBe(said);
});

test.each([
  ["5=ax+1", "a letter can be negative"],
  ["5≥x", "the unknown is isolated already"],
])("leaves the coefficient out of %s: %s", (statement) => {
  const [, reasons] = told(statement, "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT", "en");
  expect(reasons).toContain("REWRITE the ");
  expect(reasons).not.toContain("coefficient");
});
