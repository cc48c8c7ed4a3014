/*
 * Checks the words and marks for the steps that solve first-degree equations and inequalities:
 * moving constants or unknowns across, swapping sides, factoring out the unknown and isolating it.
 * Full lists of texts are compared for typical statements first. Shorter tables then look at one
 * text each, for the cases where wording depends on the sign of a coefficient, on letters or on
 * several factors. The last table compares the marked statement before and after the step.
 */
import { expect, test } from "vitest";
import { marked } from "../marked";
import { told } from "../told";

// The coefficient decides how isolation is told. An integer divides both sides, as 2 does in 2x=4,
// while {x}/{3} is read as {1}/{3}*x and multiplied by the reciprocal 3. A negative one in an
// inequality, such as -2x＞5, adds a warning to the headline and a final text on the reversal. For
// constants, the direction varies: x-3≤7 sends the constant right, but {x}^{2}+x=4 brings 4 to the
// left so that zero remains on the right.
test.each([
  [
    "2x=4",
    "SOLVE_AXELEMENT_COMP_B",
    "fr",
    [
      "On isole l'inconnue x : on divise chaque côté par 2.",
      "On souhaite avoir x TOUT SEUL d'un côté du signe =.<br><br>" +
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
      "We isolate the unknown x: we multiply each side by 3.",
      "{x}/{3} is the same as {1}/{3}*x.<br><br>" +
        "We want x ALL ALONE on one side of the = sign.<br><br>" +
        "To get there, we remove the coefficient {1}/{3} from the left BY MULTIPLYING BY ITS RECIPROCAL, which is 3.<br>" +
        "We have to multiply the left AND the right by 3, not just one side, or we'd mess everything up!<br><br>" +
        "ON THE LEFT, {1}/{3} and 3 cancel out, and only x is left. THAT'S THE WHOLE POINT :]<br><br>" +
        "ON THE RIGHT, we now multiply by 3.",
    ],
  ],
  [
    "-2x＞5",
    "SOLVE_AXELEMENT_COMP_B",
    "es",
    [
      "Despejamos la incógnita x: dividimos cada lado entre -2.<br>¡Cuidado, aquí hay que cambiar el sentido de la desigualdad!",
      "Queremos tener x Y NADA MÁS a un lado del signo ＞.<br><br>" +
        "Como -2 MULTIPLICA a x, PASA A LA DERECHA DIVIDIENDO: dividimos la izquierda Y la derecha entre -2.<br><br>" +
        "A LA IZQUIERDA, -2 se simplifica y solo queda x. ¡ESE ES EL OBJETIVO! :]<br><br>" +
        "A LA DERECHA, -2 queda dividiendo.",
      "La regla es: cuando MULTIPLICAS o DIVIDES los dos lados de una inecuación POR UN NÚMERO NEGATIVO, hay que cambiar su sentido.<br>" +
        "Por ejemplo, 2＜3, pero -2＞-3.<br><br>" +
        "Es lo que pasa aquí, porque -2 es negativo.",
    ],
  ],
  [
    "ax-x=3",
    "FACTOR_LHS_WITH_X_ELEMENT",
    "es",
    [
      "Saquemos factor común x.",
      "A la izquierda tenemos la suma a*x-x.<br>" +
        "Vemos x en CADA término de esta suma. Así que FACTORIZAMOS: escribimos un PRODUCTO (una multiplicación) con x como primer FACTOR.<br><br>" +
        "El segundo factor es un paréntesis: dentro ponemos lo que queda de cada término (toca aquí y lo verás rodeado en verde azulado), CONSERVANDO los SIGNOS.<br><br>" +
        "Donde solo había x, queda 1, porque x es 1*x.",
      "Comprobación: siempre puedes VERIFICAR tu factorización con la propiedad distributiva.<br>" +
        "Si multiplicas x por cada término del paréntesis, vuelves a tener el miembro izquierdo del principio: a*x-x.",
    ],
  ],
  [
    "5＞2x+1",
    "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT",
    "en",
    [
      "We swap the two sides.",
      "That puts the unknown x on the left.<br>You don't have to do it, but it's worth it ;)<br><br>" +
        "The coefficient of x is positive (it's 2), so it will be easy to isolate x afterwards.<br><br>" +
        "5＞2*x+1 says the same as 2*x+1＜5: we read it from right to left, so the sign turns round with it.",
    ],
  ],
  [
    "5={{x}^{2}}/{3}",
    "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT",
    "fr",
    [
      "On change les membres de côté.",
      "Cela permet d'avoir {x}^{2} à gauche !<br>Ce n'est pas obligatoire, mais c'est intéressant de le faire ;)<br><br>" +
        "En effet, le coefficient de {x}^{2} est positif (c'est {1}/{3}). On va pouvoir isoler {x}^{2} facilement par la suite.<br><br>" +
        "Ce n'est pas un gros changement : 5={{x}^{2}}/{3} dit la même chose que {{x}^{2}}/{3}=5. On lit juste l'équation de droite à gauche.",
    ],
  ],
  [
    "x-3≤7",
    "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY",
    "en",
    [
      "Let's move the constant to the right. We add 3 to each side.",
      "The goal is to have ALL the CONSTANTS on the RIGHT and the UNKNOWN on the LEFT :)<br><br>" +
        "For example, in X-A≤B, we ADD A to EACH SIDE to move it to the right.<br>" +
        "That gives X-A+A≤B+A, which is X≤B+A.<br><br>" +
        "CAREFUL: on its way from the left to the right, the term has CHANGED ITS SIGN.<br>" +
        "-A has become +A.",
      "Adding or subtracting a number on both sides never reverses the inequality sign.",
    ],
  ],
  [
    "{x}^{2}+x=4",
    "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY",
    "es",
    [
      "Pasemos la constante a la izquierda. Restamos 4 en cada lado.",
      "Como la incógnita está elevada a una potencia, el objetivo es pasar TODO a la IZQUIERDA :)<br>" +
        "Así obtendremos una ecuación polinómica con CERO a la derecha.<br><br>" +
        "Por ejemplo, en {X}^{2}+X=B, para pasar B a la izquierda, RESTAMOS B en CADA LADO.<br>" +
        "Eso da {X}^{2}+X-B=B-B, es decir, {X}^{2}+X-B=0.<br><br>" +
        "Hemos pasado +B de la derecha a la izquierda, pero CUIDADO, el SIGNO de delante ha CAMBIADO:<br>" +
        "+B se ha convertido en -B.",
    ],
  ],
  [
    "x=6-4x",
    "PASS_XELEMENTS_TO_LHS_IF_NECESSARY",
    "fr",
    [
      "Passons le terme avec l'inconnue à gauche. On ajoute 4*x de chaque côté.",
      "Le but est de ne plus avoir d'inconnue à DROITE : on les regroupe toutes à GAUCHE :) !<br><br>" +
        "Exemple 7*X=5-X : pour passer X à gauche, on AJOUTE X de CHAQUE CÔTÉ.<br>" +
        "Cela donne 7*X+X=5-X+X, ce qui donnera 8*X=5.<br><br>" +
        "On a bien réussi à passer -X de la droite vers la gauche, mais ATTENTION, tu vois que le SIGNE devant a CHANGÉ :<br>" +
        "-X est devenu +X !",
    ],
  ],
] as const)("tells of %s: %s (%s)", (statement, type, language, said) => {
  // The closing text on x-3≤7, about adding on both sides, belongs to inequalities; the equation
  // x=6-4x must end without it.
  expect(told(statement, type, language)).toEqual(said);
});

// Three kinds of reason are told. A number has a known sign, shown with a rounded value when it is
// a root: {2}√{5}-2 is about 0.23607, so the sign stays. A letter in an inequality needs an
// assumption, as a＞0 for ax＞5. In an equation only division by zero matters. Squares fall between:
// {a}^{2} cannot be negative but can be 0, so it needs the non-zero condition, whereas {a}^{2}+1
// is positive for every real a and needs none.
test.each([
  ["-x/3＞5", "because -3 is negative."],
  ["-{2}√{2}*x＞5", "because -{2}√{2} (≈-1.41421) is negative."],
  ["{2*x}/{3}＞5", "(We don't reverse the inequality sign, because {3}/{2} is positive.)"],
  ["({2}√{5}-2)*x＞5", "because {2}√{5}-2 (≈0.23607) is positive.)"],
  ["ax＞5", "because we ASSUMED that a is positive."],
  ["-{a*x}/{2}=5", "we can only divide by a if it isn't 0."],
  ["(ax-1)(bx+2)=0", "we can only divide by b if it isn't 0."],
  ["({a}^{2}+1)x＞5", "(We don't reverse the inequality sign, because {a}^{2}+1 is positive.)"],
  ["{a}^{2}*x＞5", "we can only divide by {a}^{2} if it isn't 0."],
  // What 2a asks isn't said again.
  ["(ax-1)(3-2ax)=0", "we can only divide by a if it isn't 0."],
  // The first isolation, by 3, has told the reasons; this condition is new.
  ["3{e}^{-k*x}＜6", "because we ASSUMED that -k is positive."],
  // Only the second inequality is reversed.
  ["{3x+6}/{2-x}＞0", "because -1 is negative."],
])("says what the direction of %s depends on", (statement, reason) => {
  // The reason is expected inside the last text, so at(-1) works however many texts come before
  // it, and toContain leaves the rest of the wording free.
  expect(told(statement, "SOLVE_AXELEMENT_COMP_B", "en").at(-1)).toContain(reason);
});

// Headlines adapt to what is moved. In x+y=3 the letter y counts as a constant for x and is named.
// In (2x-1)(x+1)=0 each factor has its own constant, -1 and +1, so the headline turns plural and
// names no amount. With the unknown in a denominator, as in 1/x＞2, the constant goes left instead
// of right.
test.each([
  ["3{x}^{2}=12", "SOLVE_AXELEMENT_COMP_B", "On isole {x}^{2} : on divise chaque côté par 3."],
  [
    "{3x+6}/{2-x}＞0",
    "SOLVE_AXELEMENT_COMP_B",
    "On isole l'inconnue x partout : on divise par son coefficient.<br>Attention, là où l'on divise par un nombre négatif, on doit changer le sens de l'inégalité !",
  ],
  [
    "x+y=3",
    "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY",
    "Passons y à droite. On soustrait y de chaque côté.",
  ],
  [
    "(2x-1)(x+1)=0",
    "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY",
    "Passons les constantes à droite.",
  ],
  [
    "1/x＞2",
    "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY",
    "Passons la constante à gauche. On soustrait 2 de chaque côté.",
  ],
] as const)("says what is done to %s: %s", (statement, type, said) => {
  // No language is passed, and the expected sentences are French, so these rows also rely on told
  // defaulting to French.
  expect(told(statement, type)[0]).toBe(said);
});

// The second item of a row serves the test title alone; the callback takes just the statement.
test.each([
  ["5=ax+1", "a letter can be negative"],
  ["5≥x", "the unknown is isolated already"],
])("leaves the coefficient out of %s: %s", (statement) => {
  // The leading comma skips the headline, so the check bears on the explanation, the text that
  // calls the coefficient positive in cases such as 5＞2x+1.
  const [, reasons] = told(statement, "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT", "en");
  // Calling the coefficient positive would be wrong for 5=ax+1, where a may be negative, and
  // pointless for 5≥x, where nothing is left to isolate.
  expect(reasons).not.toContain("coefficient");
});

// Underscores surround the unknown before it is isolated, and square brackets surround what is
// added, moved or factored. A passed term is marked once before and twice after, with its sign:
// [+3] turns into [-3] on each side, and the original +3 loses its mark. In ax-x=3 the second term
// has no written coefficient to mark, yet the 1 that stands for it in the result is marked.
test.each([
  ["3x=6", "SOLVE_AXELEMENT_COMP_B", "3*_x_=6", "{3*x}/{[3]}={6}/{[3]}"],
  // The brackets belong to the factor on the right alone.
  ["-x/3=2", "SOLVE_AXELEMENT_COMP_B", "-{_x_}/{3}=2", "([-3])*(-{x}/{3})=2*[(-3)]"],
  // The solver put the unknown part together anew.
  ["3x*{2}√{x}=1", "SOLVE_AXELEMENT_COMP_B", "3*x*{2}√{x}=1", "{3*x*{2}√{x}}/{[3]}={1}/{[3]}"],
  ["ax-x=3", "FACTOR_LHS_WITH_X_ELEMENT", "[a]*[x]-[x]=3", "[x]*([a]-[1])=3"],
  ["3＞2x", "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT", "[3]＞[2*x]", "[2*x]＜[3]"],
  ["5x+3＞1", "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY", "5*x[+3]＞1", "5*x+3[-3]＞1[-3]"],
  ["x=-4x+1", "PASS_XELEMENTS_TO_LHS_IF_NECESSARY", "x=[-4*x]+1", "x[+4*x]=-4*x+1[+4*x]"],
] as const)("marks in %s: %s", (statement, type, before, after) => {
  // The strings also pin the operator, so 3＞2x must come back with ＜ once its sides are swapped.
  expect(marked(statement, type)).toEqual([before, after]);
});
