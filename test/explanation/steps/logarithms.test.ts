/*
 * Checks the explanations for logarithms, exponentials and powers, both when an expression is
 * simplified and when an equation or inequality is solved. Much of the expected text concerns
 * validity: ln needs a strictly positive argument, so a message may state a condition, call it an
 * assumption or confirm that it holds. The first table compares complete lists of messages in
 * three languages; the second looks just at the closing message, in English, for statements with
 * letters.
 */
import { expect, test } from "vitest";
import { told } from "../told";

// Conditions are asked of arguments with letters, not of plain numbers: `ln(3)+ln(x)` needs `x＞0`,
// while `ln(8)-ln(2)` needs nothing. Likewise `ln({x}^{2})` assumes `x＞0`, but `ln({2}^{x})` has
// the positive base 2. The sum rows differ by sign: `-ln(2)+ln(3)` is reordered before the formula
// applies, and `-ln(2)-ln(3)` has its minus factored out. Exponentials depend on the other side:
// in the product equation `{e}^{x}=1` is solved and `{e}^{x}=-2` declared impossible, while
// `{e}^{x}≥-3` holds for any x and needs no ln.
test.each([
  [
    "ln(3)+ln(x)",
    "MERGE_TWO_TERM_SUM_LN",
    "fr",
    [
      "Les deux ln, ln(3) et ln(x), sont regroupés en un seul.",
      "On utilise la formule ln(a)+ln(b)=ln(a*b).",
      "ATTENTION, un ln n'existe que si ce qu'il contient est strictement positif. Ici, il faut donc x＞0. Garde cela en tête jusqu'à la fin !",
    ],
  ],
  [
    "ln(x)+ln(x-2)=ln(3)",
    "MERGE_TWO_TERM_SUM_LN",
    "fr",
    [
      "Les deux ln, ln(x) et ln(x-2), sont regroupés en un seul.",
      "On utilise la formule ln(a)+ln(b)=ln(a*b).",
      "ATTENTION, un ln n'existe que si ce qu'il contient est strictement positif. Ici, il faut donc x＞0 et x-2＞0.",
    ],
  ],
  [
    "ln(8)-ln(2)",
    "MERGE_TWO_TERM_SUM_LN",
    "en",
    [
      "The two ln terms, ln(8) and -ln(2), are merged into one.",
      "We use the formula ln(a)-ln(b)=ln({a}/{b}).",
    ],
  ],
  [
    "-ln(2)+ln(3)",
    "MERGE_TWO_TERM_SUM_LN",
    "es",
    [
      "Los dos ln, -ln(2) y ln(3), se agrupan en uno solo.",
      "Para verlo mejor, cambiamos el orden de los términos: ln(3)-ln(2).<br><br>" +
        "Usamos la fórmula ln(a)-ln(b)=ln({a}/{b}).",
    ],
  ],
  [
    "-ln(2)-ln(3)",
    "MERGE_TWO_TERM_SUM_LN",
    "fr",
    [
      "Les deux ln, -ln(2) et -ln(3), sont regroupés en un seul.",
      "Pour mieux voir, on peut factoriser par MOINS : -(ln(2)+ln(3)).<br><br>" +
        "Puis on utilise la formule ln(a)+ln(b)=ln(a*b) dans les parenthèses ! On obtient donc MOINS ln(a*b).",
    ],
  ],
  [
    "ln(1)",
    "SIMPLIFY_LN_1",
    "en",
    [
      "The ln of 1 is 0.",
      "ln(1)=0 is worth knowing by heart.<br><br>" +
        "The curve of ln crosses the x-axis at x=1: keep that curve in mind! ;]",
    ],
  ],
  [
    "ln(e)",
    "SIMPLIFY_LN_E",
    "es",
    [
      "El ln de e es 1.",
      "ln(e)=1 es una igualdad que puedes saberte.<br><br>" +
        "¡Es muy sencillo! Viene de ln({e}^{A})=A, que es verdad para cualquier número A.<br><br>" +
        "Con A=1, da ln({e}^{1})=1. Y {e}^{1} es simplemente e.",
    ],
  ],
  [
    "ln({x}^{2})",
    "SIMPLIFY_LN_OF_POWER",
    "es",
    [
      "Ponemos el exponente DELANTE del ln, multiplicando.",
      "Usamos la regla ln({a}^{r})=r*ln(a), que es verdad cuando a＞0.<br><br>" +
        "Aquí, ponemos 2 delante del ln.",
      "(CUIDADO, hemos SUPUESTO que x＞0. ¡Te toca a ti comprobarlo en tu ejercicio!)",
    ],
  ],
  [
    "ln({2}^{x})",
    "SIMPLIFY_LN_OF_POWER",
    "en",
    [
      "We put the power IN FRONT of the ln, as a factor.",
      "We use the rule ln({a}^{r})=r*ln(a), which is true when a＞0.<br><br>" +
        "Here, we put x in front of the ln.",
    ],
  ],
  [
    "ln({2}√{x})",
    "SIMPLIFY_LN_OF_SQRT",
    "fr",
    [
      "La racine carrée DANS le ln se transforme en {1}/{2} en FOIS devant le ln.",
      "Une racine carrée est une puissance {1}/{2}, et une puissance passe devant le ln :<br>ln({2}√{a})={1}/{2}*ln(a)={ln(a)}/{2}.",
    ],
  ],
  [
    "ln({e}^{5})",
    "SIMPLIFY_LN_OF_EXP",
    "en",
    [
      "ln({e}^{5}) is JUST 5.",
      "We use the rule ln({e}^{X})=X.<br><br>" +
        "To remember it, you could say that the logarithm and the exponential 'cancel out', but don't write it like that in your homework! ;]",
    ],
  ],
  [
    "ln({1}/{x})",
    "SIMPLIFY_LN_ONE_OVER_ANY",
    "fr",
    [
      "ln({1}/{x}) donne -ln(x).",
      "Nous utilisons la propriété ln({a}/{b})=ln(a)-ln(b).<br><br>" +
        "Ici, a vaut 1. Comme ln(1)=0, il ne reste plus que -ln(b).",
    ],
  ],
  [
    "ln(x)=ln(5)",
    "SIMPLIFY_EXP_OF_LN",
    "es",
    [
      "{e}^{ln(x)} es SIMPLEMENTE x.<br>{e}^{ln(5)} es SIMPLEMENTE 5.",
      "Usamos la regla {e}^{ln(X)}=X, que es verdad cuando X＞0.<br><br>" +
        "Para recordarla, se podría decir que la exponencial y el logaritmo 'se anulan', ¡pero no lo escribas así en tus deberes! ;]",
    ],
  ],
  [
    "ln(x)=3",
    "SOLVE_LN_OF_XELEMENT_COMP_ANY",
    "fr",
    [
      "On enlève le ln en composant par la fonction exponentielle des 2 côtés.",
      "Dès qu'un ln est tout SEUL d'un côté, pense à l'exponentielle !<br><br>" +
        "En effet, {e}^{ln(X)}=X. Il restera donc JUSTE x à gauche.",
      "Attention, on ne peut PAS mettre l'exponentielle d'un seul côté ;] !<br>Au lieu de 'mettre l'exponentielle', on dit que l'on COMPOSE PAR la fonction exponentielle de chaque côté.",
    ],
  ],
  [
    "ln(x-3)＜ln(2x-1)",
    "SOLVE_LN_OF_XELEMENT_COMP_ANY",
    "en",
    [
      "We remove the ln by applying the exponential function to both sides.",
      "Whenever ln stands ALONE on one side, think of the exponential!<br><br>" +
        "Indeed, {e}^{ln(X)}=X. So we'll have JUST x-3 on the left.",
      "Careful, we can NOT take the exponential of one side only! ;]<br>What we do on the left, we do on the right too.",
      "The inequality KEEPS its direction, because the exponential function is STRICTLY INCREASING on R: a＜b says the same as {e}^{a}＜{e}^{b}.",
      "CAREFUL, ln only exists when what's inside is strictly positive. So here, we need x-3＞0 and 2*x-1＞0.",
    ],
  ],
  [
    "{e}^{x}＞a",
    "SOLVE_EXP_OF_XELEMENT_COMP_ANY",
    "es",
    [
      "Quitamos la exponencial aplicando el logaritmo neperiano, ln, a los dos lados.",
      "Cuando una exponencial está SOLA a un lado, ¡piensa en el ln!<br><br>" +
        "En efecto, ln({e}^{X})=X. Así que a la izquierda quedará SOLO x.",
      "Cuidado, ¡NO se puede poner ln en un solo lado! ;]<br>Lo que hacemos a la izquierda, lo hacemos también a la derecha.",
      "La desigualdad CONSERVA su sentido, porque la función ln es ESTRICTAMENTE CRECIENTE en ]0; +∞[: 0＜a＜b equivale a ln(a)＜ln(b).",
      "CUIDADO, un ln solo existe cuando lo que contiene es estrictamente positivo. Así que aquí hace falta a＞0. ¡Tenlo en cuenta hasta el final!",
    ],
  ],
  [
    "({e}^{x}-1)({e}^{x}+2)=0",
    "SOLVE_EXP_OF_XELEMENT_COMP_ANY",
    "fr",
    [
      "On enlève l'exponentielle en composant par la fonction logarithme népérien des 2 côtés.<br>{e}^{x}=-2 est impossible !",
      "Dès qu'une exponentielle est toute SEULE d'un côté, pense à mettre ln DEVANT !<br><br>" +
        "En effet, ln({e}^{X})=X. Il restera donc JUSTE x à gauche.",
      "Attention, on ne peut PAS mettre ln d'un seul côté ;] !<br>Au lieu de 'mettre ln', on dit que l'on COMPOSE PAR ln de chaque côté.",
      "(Ici, les deux côtés sont bien strictement positifs. C'est important : le ln d'un nombre négatif ou nul n'existe pas !)",
      "Une exponentielle est TOUJOURS strictement positive, peu importe la valeur de la variable. Et -2 ne l'est pas !",
    ],
  ],
  [
    "{e}^{x}≥-3",
    "SOLVE_EXP_OF_XELEMENT_COMP_ANY",
    "en",
    [
      "{e}^{x}≥-3 is always true!",
      "An exponential is ALWAYS strictly positive, whatever the value of the variable. And -3 isn't!",
    ],
  ],
  [
    "{2}^{x}=8",
    "SOLVE_POWER_OF_XELEMENT_COMP_ANY",
    "fr",
    [
      "On enlève la puissance en composant par la fonction logarithme népérien des 2 côtés.",
      "Dès qu'une puissance est toute SEULE d'un côté, pense à mettre ln DEVANT !<br><br>" +
        "En effet, ln({a}^{b})=b*ln(a) quand a＞0 : cela 'fait descendre' la puissance, ce qui est pratique pour continuer à résoudre.",
      "Attention, on ne peut PAS mettre ln d'un seul côté ;] !<br>Au lieu de 'mettre ln', on dit que l'on COMPOSE PAR ln de chaque côté.",
      "(Ici, les deux côtés sont bien strictement positifs. C'est important : le ln d'un nombre négatif ou nul n'existe pas !)",
    ],
  ],
] as const)("tells of %s: %s (%s)", (statement, type, language, said) => {
  // Several simplifications made in one step share a single message, joined by `<br>`:
  // `ln(x)=ln(5)` yields one string for both sides. Inequalities add a message that the direction
  // is kept because the applied function is strictly increasing, and it comes before the
  // condition. `ln(x)=3` ends without a condition; its solution `{e}^{3}` is positive in any case.
  // Comparison signs are full-width in the statements as well as in the messages, so new rows need
  // the same characters.
  expect(told(statement, type, language)).toEqual(said);
});

// Some of these statements contain no ln at first: `{x}^{n}=5` gets one during solving, and its
// power rule then assumes `x＞0`. With `{a}^{x}={b}^{x}` both bases are letters, so both conditions
// appear. By contrast `{a}^{2}+1` is positive for any real a, so the message confirms this and
// asks nothing of a.
test.each([
  ["{x}^{n}=5", "SIMPLIFY_LN_OF_POWER", "we ASSUMED that x＞0."],
  ["{a}^{x}={b}^{x}", "SOLVE_POWER_OF_XELEMENT_COMP_ANY", "we need a＞0 and b＞0."],
  ["ln(x)+ln(x+1)=0", "MERGE_TWO_TERM_SUM_LN", "we need x＞0 and x+1＞0."],
  [
    "{e}^{x}={a}^{2}+1",
    "SOLVE_EXP_OF_XELEMENT_COMP_ANY",
    "(Both sides are strictly positive here.",
  ],
  // The other solution, x=a, must have a logarithm too.
  ["(x-a)(ln(x)-2)=0", "SOLVE_LN_OF_XELEMENT_COMP_ANY", "we need x＞0."],
  // The short telling of a second merge.
  ["ln(x)+ln(x+1)+ln(x-a)=2", "MERGE_TWO_TERM_SUM_LN", "and x-a＞0."],
] as const)("says what the ln in %s asks of letters (%s): %s", (statement, type, condition) => {
  // `at(-1)` picks the last message, so the condition has to close the explanation; a message
  // added after it would break these rows. On a string `toContain` looks for a substring, which
  // leaves the wording around the condition free. In the row with three logarithms, two merges are
  // needed, and the last message belongs to the second one, which is why it names `x-a＞0`.
  expect(told(statement, type, "en").at(-1)).toContain(condition);
});
