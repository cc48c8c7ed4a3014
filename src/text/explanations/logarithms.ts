/*
 * Provides the English, Spanish and French explanations for calculating with ln and the
 * exponential: merging two ln terms, simplifying values such as ln(1), and undoing one function
 * with the other to solve an equation or inequality. The entries for a step share a key prefix and
 * divide the work: some say what is done, others give the rule behind it or the condition it
 * depends on. General rules are mostly plain strings, while functions insert the expression at
 * hand. Nothing here tests a condition such as X＞0, so it has to be settled before an entry that
 * relies on it is picked.
 */
import type { Text } from "../language";

/**
 * Braces group the operands of the math notation: {a}/{b} is a fraction, {e}^{X} a power and
 * {2}√{a} a square root. They are literal characters even inside template literals, where just the
 * braces after a dollar sign are substituted. Comparisons use the full-width signs ＞ and ＜, which
 * cannot be confused with the angle brackets of the br and b tags; new entries need the same signs
 * to keep that distinction.
 */
export const logarithmsTexts = {
  MERGE_TWO_TERM_SUM_LN_lesdeuxlnsontregroupes: {
    // Both arguments are complete terms with their ln, such as ln(2) and ln(3), because the
    // sentence adds no ln around them. Passing the bare 2 and 3 would read as if the numbers
    // themselves were ln terms.
    en: (first, second) => `The two ln terms, ${first} and ${second}, are merged into one.`,
    es: (first, second) => `Los dos ln, ${first} y ${second}, se agrupan en uno solo.`,
    fr: (first, second) => `Les deux ln, ${first} et ${second}, sont regroupés en un seul.`,
  },
  MERGE_TWO_TERM_SUM_LN_onregroupelesdeuxln: {
    // Accepts the same pair in the same order as the passive wording above, so one can replace the
    // other without touching the arguments.
    en: (first, second) => `We merge the two ln terms, ${first} and ${second}, into one.`,
    es: (first, second) => `Agrupamos los dos ln, ${first} y ${second}, en uno solo.`,
    fr: (first, second) => `On regroupe les deux ln, ${first} et ${second}, en un seul.`,
  },
  MERGE_TWO_TERM_SUM_LN_onutiliselaformuledelasomme: {
    en: "We use the formula ln(a)+ln(b)=ln(a*b).",
    es: "Usamos la fórmula ln(a)+ln(b)=ln(a*b).",
    fr: "On utilise la formule ln(a)+ln(b)=ln(a*b).",
  },
  MERGE_TWO_TERM_SUM_LN_onutiliselaformuledeladifference: {
    en: "We use the formula ln(a)-ln(b)=ln({a}/{b}).",
    es: "Usamos la fórmula ln(a)-ln(b)=ln({a}/{b}).",
    fr: "On utilise la formule ln(a)-ln(b)=ln({a}/{b}).",
  },
  MERGE_TWO_TERM_SUM_LN_onchangelordredestermes: {
    // The argument is the line after the swap, not before. For -ln(2)+ln(5) it is ln(5)-ln(2),
    // which now has the shape ln(a)-ln(b) with a=5 and b=2 and leads to ln({5}/{2}). Read in the
    // old order, the minus sits on the first term and it is easy to take a and b the wrong way
    // round, which would give ln({2}/{5}).
    en: (difference) => `To see it better, we change the order of the terms: ${difference}.`,
    es: (difference) => `Para verlo mejor, cambiamos el orden de los términos: ${difference}.`,
    fr: (difference) => `Pour mieux voir, on change l'ordre des termes : ${difference}.`,
  },
  MERGE_TWO_TERM_SUM_LN_onpeutfactoriserparmoins: {
    // Fits the case where both ln terms carry a minus. From -ln(2)-ln(3), the argument is
    // -(ln(2)+ln(3)); the sum formula turns the inside into ln(2*3), and the minus kept outside
    // gives -ln(6). The argument must show its parentheses, since the next sentence points to
    // them.
    en: (factored) =>
      `To see it better, we can take out the MINUS: ${factored}.<br><br>Then we use the formula ln(a)+ln(b)=ln(a*b) inside the parentheses! So we get MINUS ln(a*b).`,
    es: (factored) =>
      `Para verlo mejor, podemos sacar el MENOS: ${factored}.<br><br>Después, ¡usamos la fórmula ln(a)+ln(b)=ln(a*b) dentro de los paréntesis! Así obtenemos MENOS ln(a*b).`,
    fr: (factored) =>
      `Pour mieux voir, on peut factoriser par MOINS : ${factored}.<br><br>Puis on utilise la formule ln(a)+ln(b)=ln(a*b) dans les parenthèses ! On obtient donc MOINS ln(a*b).`,
  },
  SIMPLIFY_LN_1_lnde1donne0: {
    en: "The ln of 1 is 0.",
    es: "El ln de 1 es 0.",
    fr: "Le ln de 1 donne 0.",
  },
  SIMPLIFY_LN_1_estuneegaliteaconnaitre: {
    en: "ln(1)=0 is worth knowing by heart.<br><br>The curve of ln crosses the x-axis at x=1: keep that curve in mind! ;]",
    es: "ln(1)=0 es una igualdad que hay que saberse.<br><br>La curva de ln corta el eje de las x en x=1: ¡no olvides esa curva! ;]",
    fr: "ln(1)=0 est une égalité à connaître.<br><br>La courbe de ln coupe l'axe des x en x=1 : garde cette courbe en tête ;] !",
  },
  SIMPLIFY_LN_1_onremplace: {
    en: "We replace ln(1) with 0.",
    es: "Sustituimos ln(1) por 0.",
    fr: "On remplace ln(1) par 0.",
  },
  SIMPLIFY_LN_E_lndeedonne1: {
    en: "The ln of e is 1.",
    es: "El ln de e es 1.",
    fr: "Le ln de e donne 1.",
  },
  SIMPLIFY_LN_E_estuneegalitequetupeuxconnaitre: {
    en: "ln(e)=1 is worth knowing by heart.<br><br>It's quite simple! It comes from ln({e}^{A})=A, which is true for any number A.<br><br>With A=1, that gives ln({e}^{1})=1. And {e}^{1} is just e.",
    es: "ln(e)=1 es una igualdad que puedes saberte.<br><br>¡Es muy sencillo! Viene de ln({e}^{A})=A, que es verdad para cualquier número A.<br><br>Con A=1, da ln({e}^{1})=1. Y {e}^{1} es simplemente e.",
    fr: "ln(e)=1 est une égalité que tu peux connaître.<br><br>C'est tout simple ! Elle provient de ln({e}^{A})=A, vraie pour n'importe quel nombre A.<br><br>En prenant A=1, on obtient ln({e}^{1})=1. Et {e}^{1}, c'est juste e.",
  },
  SIMPLIFY_LN_E_onremplace: {
    en: "We replace ln(e) with 1.",
    es: "Sustituimos ln(e) por 1.",
    fr: "On remplace ln(e) par 1.",
  },
  SIMPLIFY_LN_OF_POWER_onmetlapuissancedevantleln: {
    en: "We put the power IN FRONT of the ln, as a factor.",
    es: "Ponemos el exponente DELANTE del ln, multiplicando.",
    fr: "On met la puissance DEVANT le ln, en FOIS.",
  },
  SIMPLIFY_LN_OF_POWER_mettonslapuissancedevantleln: {
    en: "Let's put the power IN FRONT of the ln.",
    es: "Pongamos el exponente DELANTE del ln.",
    fr: "Mettons la puissance DEVANT le ln.",
  },
  SIMPLIFY_LN_OF_POWER_onutiliselaregle: {
    // For ln({x}^{3}) the argument is 3, and the step leads to 3*ln(x). The stated condition a＞0
    // is essential: with a=-2 and r=2, the left side is ln(4), which exists, while 2*ln(-2) does
    // not. The letters a and r belong to the general rule and stay fixed; the argument appears in
    // the second part alone.
    en: (exponents) =>
      `We use the rule ln({a}^{r})=r*ln(a), which is true when a＞0.<br><br>Here, we put ${exponents} in front of the ln.`,
    es: (exponents) =>
      `Usamos la regla ln({a}^{r})=r*ln(a), que es verdad cuando a＞0.<br><br>Aquí, ponemos ${exponents} delante del ln.`,
    fr: (exponents) =>
      `On utilise la règle ln({a}^{r})=r*ln(a), vraie quand a＞0.<br><br>Ici, on met ${exponents} en FOIS devant le ln.`,
  },
  SIMPLIFY_LN_OF_POWER_ilfautsassurerque: {
    // Expects a finished statement such as x＞0, placed just before the final period. It has to
    // concern what is left inside the ln once the power has moved out: {x}^{2} is positive for
    // x=-2 as well, but ln(x) has no value there.
    en: (conditions) =>
      `CAREFUL, ln only exists when what's inside is strictly positive. So here, we need ${conditions}.`,
    es: (conditions) =>
      `CUIDADO, un ln solo existe cuando lo que contiene es estrictamente positivo. Así que aquí hace falta ${conditions}.`,
    fr: (conditions) =>
      `ATTENTION, un ln n'existe que si ce qu'il contient est strictement positif. Ici, il faut donc ${conditions}.`,
  },
  SIMPLIFY_LN_OF_POWER_gardecelaentete: {
    en: "Keep that in mind until the end!",
    es: "¡Tenlo en cuenta hasta el final!",
    fr: "Garde cela en tête jusqu'à la fin !",
  },
  SIMPLIFY_LN_OF_SQRT_laracinecarreedanslelnsetransforme: {
    en: "The square root INSIDE the ln turns into {1}/{2} TIMES the ln.",
    es: "La raíz cuadrada DENTRO del ln se convierte en {1}/{2} POR el ln.",
    fr: "La racine carrée DANS le ln se transforme en {1}/{2} en FOIS devant le ln.",
  },
  SIMPLIFY_LN_OF_SQRT_onutiliselaregle: {
    en: "A square root is a power {1}/{2}, and a power goes in front of the ln:<br>ln({2}√{a})={1}/{2}*ln(a)={ln(a)}/{2}.",
    es: "Una raíz cuadrada es una potencia de exponente {1}/{2}, y el exponente pasa delante del ln:<br>ln({2}√{a})={1}/{2}*ln(a)={ln(a)}/{2}.",
    fr: "Une racine carrée est une puissance {1}/{2}, et une puissance passe devant le ln :<br>ln({2}√{a})={1}/{2}*ln(a)={ln(a)}/{2}.",
  },
  SIMPLIFY_EXP_OF_LN_donnejuste: {
    // The wording names neither function, so it is true of both cancellations: {e}^{ln(5)} is just
    // 5, and so is ln({e}^{5}). The first needs a strictly positive number inside the ln, the
    // second holds for any real exponent. That is why the rule with X＞0 and the rule without it
    // are separate entries below.
    en: (expression, result) => `${expression} is JUST ${result}.`,
    es: (expression, result) => `${expression} es SIMPLEMENTE ${result}.`,
    fr: (expression, result) => `${expression} donne JUSTE ${result}.`,
  },
  SIMPLIFY_EXP_OF_LN_onutiliselaregle: {
    en: "We use the rule {e}^{ln(X)}=X, which is true when X＞0.<br><br>To remember it, you could say that the exponential and the logarithm 'cancel out', but don't write it like that in your homework! ;]",
    es: "Usamos la regla {e}^{ln(X)}=X, que es verdad cuando X＞0.<br><br>Para recordarla, se podría decir que la exponencial y el logaritmo 'se anulan', ¡pero no lo escribas así en tus deberes! ;]",
    fr: "On utilise la règle {e}^{ln(X)}=X, vraie quand X＞0.<br><br>Pour t'en souvenir, tu peux te dire que l'exponentielle et le logarithme 's'annulent' en quelque sorte, mais ne l'écris pas comme ça dans un devoir ;] !",
  },
  SIMPLIFY_LN_OF_EXP_onutiliselaregle: {
    en: "We use the rule ln({e}^{X})=X.<br><br>To remember it, you could say that the logarithm and the exponential 'cancel out', but don't write it like that in your homework! ;]",
    es: "Usamos la regla ln({e}^{X})=X.<br><br>Para recordarla, se podría decir que el logaritmo y la exponencial 'se anulan', ¡pero no lo escribas así en tus deberes! ;]",
    fr: "On utilise la règle ln({e}^{X})=X.<br><br>Pour t'en souvenir, tu peux te dire que le logarithme et l'exponentielle 's'annulent' en quelque sorte, mais ne l'écris pas comme ça dans un devoir ;] !",
  },
  SIMPLIFY_LN_ONE_OVER_ANY_donne: {
    // Any minus sign must already be part of the result, because the sentence adds none. For
    // ln({1}/{5}) the result is -ln(5), from ln(1)-ln(5) with ln(1)=0, which the next entry spells
    // out.
    en: (expression, result) => `${expression} gives ${result}.`,
    es: (expression, result) => `${expression} da ${result}.`,
    fr: (expression, result) => `${expression} donne ${result}.`,
  },
  SIMPLIFY_LN_ONE_OVER_ANY_nousutilisonslapropriete: {
    en: "We use the property ln({a}/{b})=ln(a)-ln(b).<br><br>Here, a is 1. Since ln(1)=0, only -ln(b) is left.",
    es: "Usamos la propiedad ln({a}/{b})=ln(a)-ln(b).<br><br>Aquí, a vale 1. Como ln(1)=0, solo queda -ln(b).",
    fr: "Nous utilisons la propriété ln({a}/{b})=ln(a)-ln(b).<br><br>Ici, a vaut 1. Comme ln(1)=0, il ne reste plus que -ln(b).",
  },
  SOLVE_LN_OF_XELEMENT_COMP_ANY_onenleveleln: {
    en: "We remove the ln by applying the exponential function to both sides.",
    es: "Quitamos el ln aplicando la función exponencial a los dos lados.",
    fr: "On enlève le ln en composant par la fonction exponentielle des 2 côtés.",
  },
  SOLVE_LN_OF_XELEMENT_COMP_ANY_enlevonsleln: {
    en: "Let's remove the ln by applying the exponential function to both sides.",
    es: "Quitemos el ln aplicando la función exponencial a los dos lados.",
    fr: "Enlevons le ln en composant par la fonction exponentielle des 2 côtés.",
  },
  SOLVE_LN_OF_XELEMENT_COMP_ANY_desquunlnestseul: {
    // The argument is what stood inside the ln, without the ln itself. In ln(2x+1)=3 it is 2x+1,
    // which stays alone on the left while the right side becomes {e}^{3}. All three languages say
    // "left", so the sentence is true only when the ln stands on that side; 3=ln(2x+1) would have
    // to be turned round first.
    en: (left) =>
      `Whenever ln stands ALONE on one side, think of the exponential!<br><br>Indeed, {e}^{ln(X)}=X. So we'll have JUST ${left} on the left.`,
    es: (left) =>
      `Cuando un ln está SOLO a un lado, ¡piensa en la exponencial!<br><br>En efecto, {e}^{ln(X)}=X. Así que a la izquierda quedará SOLO ${left}.`,
    fr: (left) =>
      `Dès qu'un ln est tout SEUL d'un côté, pense à l'exponentielle !<br><br>En effet, {e}^{ln(X)}=X. Il restera donc JUSTE ${left} à gauche.`,
  },
  SOLVE_LN_OF_XELEMENT_COMP_ANY_onnepeutpasmettrelexponentielledunseulcote: {
    en: "Careful, we can NOT take the exponential of one side only! ;]<br>What we do on the left, we do on the right too.",
    es: "Cuidado, ¡NO se puede poner la exponencial en un solo lado! ;]<br>Lo que hacemos a la izquierda, lo hacemos también a la derecha.",
    fr: "Attention, on ne peut PAS mettre l'exponentielle d'un seul côté ;] !<br>Au lieu de 'mettre l'exponentielle', on dit que l'on COMPOSE PAR la fonction exponentielle de chaque côté.",
  },
  SOLVE_LN_OF_XELEMENT_COMP_ANY_linegalitegardesonsens: {
    en: "The inequality KEEPS its direction, because the exponential function is STRICTLY INCREASING on R: a＜b says the same as {e}^{a}＜{e}^{b}.",
    es: "La desigualdad CONSERVA su sentido, porque la función exponencial es ESTRICTAMENTE CRECIENTE en R: a＜b equivale a {e}^{a}＜{e}^{b}.",
    fr: "L'inégalité GARDE son sens, car la fonction exponentielle est STRICTEMENT CROISSANTE sur R : a＜b équivaut à {e}^{a}＜{e}^{b}.",
  },
  SOLVE_EXP_OF_XELEMENT_COMP_ANY_onenlevelexponentielle: {
    en: "We remove the exponential by taking the natural logarithm, ln, of both sides.",
    es: "Quitamos la exponencial aplicando el logaritmo neperiano, ln, a los dos lados.",
    fr: "On enlève l'exponentielle en composant par la fonction logarithme népérien des 2 côtés.",
  },
  SOLVE_EXP_OF_XELEMENT_COMP_ANY_enlevonslexponentielle: {
    en: "Let's remove the exponential by taking the natural logarithm, ln, of both sides.",
    es: "Quitemos la exponencial aplicando el logaritmo neperiano, ln, a los dos lados.",
    fr: "Enlevons l'exponentielle en composant par la fonction logarithme népérien des 2 côtés.",
  },
  SOLVE_EXP_OF_XELEMENT_COMP_ANY_desquuneexpestseule: {
    // Mirror image of the ln case: the argument is the exponent. In {e}^{2x}=5 it is 2x, and the
    // right side becomes ln(5). The step needs a strictly positive right side, since ln(-5) and
    // ln(0) do not exist.
    en: (left) =>
      `Whenever an exponential stands ALONE on one side, think of ln!<br><br>Indeed, ln({e}^{X})=X. So we'll have JUST ${left} on the left.`,
    es: (left) =>
      `Cuando una exponencial está SOLA a un lado, ¡piensa en el ln!<br><br>En efecto, ln({e}^{X})=X. Así que a la izquierda quedará SOLO ${left}.`,
    fr: (left) =>
      `Dès qu'une exponentielle est toute SEULE d'un côté, pense à mettre ln DEVANT !<br><br>En effet, ln({e}^{X})=X. Il restera donc JUSTE ${left} à gauche.`,
  },
  SOLVE_EXP_OF_XELEMENT_COMP_ANY_onnepeutpasmettrelndunseulcote: {
    en: "Careful, we can NOT take the ln of one side only! ;]<br>What we do on the left, we do on the right too.",
    es: "Cuidado, ¡NO se puede poner ln en un solo lado! ;]<br>Lo que hacemos a la izquierda, lo hacemos también a la derecha.",
    fr: "Attention, on ne peut PAS mettre ln d'un seul côté ;] !<br>Au lieu de 'mettre ln', on dit que l'on COMPOSE PAR ln de chaque côté.",
  },
  SOLVE_EXP_OF_XELEMENT_COMP_ANY_lesdeuxcotessontpositifs: {
    en: "(Both sides are strictly positive here. It matters: the ln of 0 or of a negative number doesn't exist!)",
    es: "(Aquí, los dos lados son estrictamente positivos. Es importante: ¡el ln de 0 o de un número negativo no existe!)",
    fr: "(Ici, les deux côtés sont bien strictement positifs. C'est important : le ln d'un nombre négatif ou nul n'existe pas !)",
  },
  SOLVE_EXP_OF_XELEMENT_COMP_ANY_linegalitegardesonsens: {
    en: "The inequality KEEPS its direction, because the function ln is STRICTLY INCREASING on ]0; +∞[: 0＜a＜b says the same as ln(a)＜ln(b).",
    es: "La desigualdad CONSERVA su sentido, porque la función ln es ESTRICTAMENTE CRECIENTE en ]0; +∞[: 0＜a＜b equivale a ln(a)＜ln(b).",
    fr: "L'inégalité GARDE son sens, car la fonction ln est STRICTEMENT CROISSANTE sur ]0; +∞[ : 0＜a＜b équivaut à ln(a)＜ln(b).",
  },
  SOLVE_EXP_OF_XELEMENT_COMP_ANY_uneexponentielleesttoujourspositive: {
    // Applies when the right side is 0 or negative, where taking ln of both sides is impossible.
    // The sentence flatly says that the right side is not strictly positive, so it would be false
    // for a value like 5. It draws no conclusion about solutions, because that depends on the sign
    // between the sides: {e}^{x}=-3 has none, while {e}^{x}＞-3 is true for every real x.
    en: (right) =>
      `An exponential is ALWAYS strictly positive, whatever the value of the variable. And ${right} isn't!`,
    es: (right) =>
      `Una exponencial SIEMPRE es estrictamente positiva, sea cual sea el valor de la variable. ¡Y ${right} no lo es!`,
    fr: (right) =>
      `Une exponentielle est TOUJOURS strictement positive, peu importe la valeur de la variable. Et ${right} ne l'est pas !`,
  },
  SOLVE_POWER_OF_XELEMENT_COMP_ANY_onenlevelapuissance: {
    en: "We bring the power down by taking the natural logarithm, ln, of both sides.",
    es: "Bajamos el exponente aplicando el logaritmo neperiano, ln, a los dos lados.",
    fr: "On enlève la puissance en composant par la fonction logarithme népérien des 2 côtés.",
  },
  SOLVE_POWER_OF_XELEMENT_COMP_ANY_enlevonslapuissance: {
    en: "Let's bring the power down by taking the natural logarithm, ln, of both sides.",
    es: "Bajemos el exponente aplicando el logaritmo neperiano, ln, a los dos lados.",
    fr: "Enlevons la puissance en composant par la fonction logarithme népérien des 2 côtés.",
  },
  SOLVE_POWER_OF_XELEMENT_COMP_ANY_desquunepuissanceestseule: {
    en: "Whenever a power stands ALONE on one side, think of ln!<br><br>Indeed, ln({a}^{b})=b*ln(a) when a＞0: that 'brings the power down', which is handy to go on solving.",
    es: "Cuando una potencia está SOLA a un lado, ¡piensa en el ln!<br><br>En efecto, ln({a}^{b})=b*ln(a) cuando a＞0: así 'baja el exponente', y es más fácil seguir resolviendo.",
    fr: "Dès qu'une puissance est toute SEULE d'un côté, pense à mettre ln DEVANT !<br><br>En effet, ln({a}^{b})=b*ln(a) quand a＞0 : cela 'fait descendre' la puissance, ce qui est pratique pour continuer à résoudre.",
  },
} satisfies Record<string, Text>;
