/*
 * Supplies the three-language wording for explaining how a derivative is found, from constants and
 * sums to powers, quotients, square roots and cosine. Fixed strings give general rules, and
 * functions restate them with the expressions of the current exercise. Both the function and its
 * derivative arrive as finished text, so the wording is right only when the two really belong
 * together. Some longer messages also build a second route to the same result, placing the
 * argument several times in one worked calculation.
 */
import type { Text } from "../language";

/**
 * In the general rules, letters such as k, n, u and u' are literal text, not substitutions.
 * Messages meant to be read together rely on them keeping the same meaning, so renaming one in a
 * single entry would break the link with the others.
 */
export const derivativeTexts = {
  COMPUTE_DERIVATIVE_laderiveedelaconstante: {
    // The result, zero, is written into the sentence, so this fits just expressions that don't
    // depend on the variable, such as 7.
    en: (constant) => `The derivative of the constant ${constant} is ZERO!`,
    es: (constant) => `¡La derivada de la constante ${constant} es CERO!`,
    fr: (constant) => `La dérivée de la constante ${constant} est ZÉRO !`,
  },
  COMPUTE_DERIVATIVE_laderiveede: {
    // The general form: function first, derivative second, for instance {x}^{2} and then 2*x.
    en: (f, derivative) => `The derivative of ${f} is ${derivative}.`,
    es: (f, derivative) => `La derivada de ${f} es ${derivative}.`,
    fr: (f, derivative) => `La dérivée de ${f} est ${derivative}.`,
  },
  COMPUTE_DERIVATIVE_onderivejuste: {
    // The function comes before its factor, the reverse of how the product is usually written. For
    // 5*{x}^{2}, pass {x}^{2} and then 5: differentiating {x}^{2} gives 2*x, and the 5 kept in
    // front makes 10*x.
    en: (f, factor) =>
      `We differentiate JUST ${f}, and keep the constant factor ${factor} IN FRONT of that derivative.`,
    es: (f, factor) =>
      `Derivamos SOLO ${f}, y dejamos el factor constante ${factor} DELANTE de esa derivada.`,
    fr: (f, factor) =>
      `On dérive JUSTE ${f} et on garde la constante multiplicative ${factor} DEVANT cette dérivée.`,
  },
  COMPUTE_DERIVATIVE_estellememe: {
    // Holds for {e}^{x}, for example, but not for {e}^{2*x}, whose derivative picks up a factor 2.
    en: (f) => `${f} is its own derivative!`,
    es: (f) => `¡${f} es su propia derivada!`,
    fr: (f) => `${f} est sa propre dérivée !`,
  },
  /** The parts of a function under the names that a formula gives them. */
  COMPUTE_DERIVATIVE_dans: {
    // The second argument is one string, so several parts have to be joined beforehand, with any
    // linking word already in the right language.
    en: (f, parts) => `In ${f}, ${parts}.`,
    es: (f, parts) => `En ${f}, ${parts}.`,
    fr: (f, parts) => `Dans ${f}, ${parts}.`,
  },
  COMPUTE_DERIVATIVE_laderiveeduneconstanteesttoujours0: {
    en: "The derivative of any constant is always 0.<br><br>A constant is a number that doesn't change. To be exact, it's a number that is NOT A FUNCTION OF THE VARIABLE.",
    es: "La derivada de cualquier constante es siempre 0.<br><br>Una constante es un número que no cambia. Más exactamente, es un número que NO ES UNA FUNCIÓN DE LA VARIABLE.",
    fr: "La dérivée de n'importe quelle constante est toujours 0.<br><br>Une constante est un nombre qui ne change pas. Plus précisément, c'est un nombre qui N'EST PAS UNE FONCTION DE LA VARIABLE.",
  },
  COMPUTE_DERIVATIVE_lavariableabeauchanger: {
    // Gives the reason behind the zero: if the variable goes from 1 to 100, the constant 7 is
    // still 7, so its rate of change is 0.
    en: (constant) => `However much the variable changes, ${constant} stays the same number.`,
    es: (constant) => `Por mucho que cambie la variable, ${constant} sigue siendo el mismo número.`,
    fr: (constant) => `La variable a beau changer, ${constant} reste le même nombre.`,
  },
  COMPUTE_DERIVATIVE_pourderiverunesomme: {
    en: "To differentiate a SUM, just differentiate EACH TERM OF THE SUM: the derivative of a sum is the SUM OF THE DERIVATIVES.<br><br>The PLUS and MINUS signs between the terms stay where they are.",
    es: "Para derivar una SUMA, basta con derivar CADA TÉRMINO DE LA SUMA: la derivada de una suma es la SUMA DE LAS DERIVADAS.<br><br>Los signos MÁS y MENOS que hay entre los términos se quedan en su sitio.",
    fr: "Pour dériver une SOMME, il suffit de dériver CHAQUE TERME DE LA SOMME : la dérivée d'une somme est la SOMME DES DÉRIVÉES.<br><br>Les signes PLUS et MOINS entre les termes restent à leur place.",
  },
  COMPUTE_DERIVATIVE_onconnaitladeriveedunepuissance: {
    en: "We know the derivative of {x}^{n}: it's n*{x}^{n-1}.<br>The power comes down in front, and what stays up there is 1 less.",
    es: "Conocemos la derivada de {x}^{n}: es n*{x}^{n-1}.<br>El exponente baja delante, y arriba queda uno menos.",
    fr: "On connaît la dérivée de {x}^{n} : c'est n*{x}^{n-1}.<br>La puissance descend devant, et il reste 1 de moins en haut.",
  },
  COMPUTE_DERIVATIVE_notrepuissanceest: {
    // Three arguments that must agree: for {x}^{3}, the exponent is 3 and the result 3*{x}^{2}.
    // The sentence applies the n*{x}^{n-1} rule without checking it.
    en: (f, exponent, result) => `In ${f}, the power is ${exponent}. That gives ${result}.`,
    es: (f, exponent, result) => `En ${f}, el exponente es ${exponent}. Eso da ${result}.`,
    fr: (f, exponent, result) => `Dans ${f}, la puissance est ${exponent}. Cela donne ${result}.`,
  },
  COMPUTE_DERIVATIVE_onsortlaconstantemultiplicative: {
    en: "The derivative of k*u is k*u', where u' is the derivative of u.<br>So a constant k, which doesn't change with the variable, can come OUT of the derivative and stand in front.",
    es: "La derivada de k*u es k*u', donde u' es la derivada de u.<br>Así, una constante k, que no cambia con la variable, puede SALIR de la derivada y ponerse delante.",
    fr: "La dérivée de k*u est k*u', où u' est la dérivée de u.<br>Une constante k, qui ne change pas avec la variable, peut donc SORTIR de la dérivée et se mettre devant.",
  },
  COMPUTE_DERIVATIVE_laformulesimple: {
    en: "There's a simple formula that you learn early: the derivative of k*x is k, for any constant k.",
    es: "Hay una fórmula sencilla que se aprende pronto: la derivada de k*x es k, para cualquier constante k.",
    fr: "C'est la formule simple que l'on apprend souvent : la dérivée de k*x est k, pour n'importe quelle constante k.",
  },
  COMPUTE_DERIVATIVE_cest1fois: {
    // Links a bare variable to the k*x rule by making the hidden factor visible: x=1*x, so k=1 and
    // the derivative is 1.
    en: (x) => `Here, ${x}=1*${x}, so k is 1.`,
    es: (x) => `Aquí, ${x}=1*${x}, así que k vale 1.`,
    fr: (x) => `Ici, ${x}=1*${x}, donc k vaut 1.`,
  },
  COMPUTE_DERIVATIVE_ledenominateurestconstant: {
    // Both routes agree because a constant denominator has derivative 0. For {x}^{2}/5, the
    // quotient formula gives (2*x*5-0)/25, which reduces to 2*x/5, the same as keeping 1/5 outside
    // and differentiating {x}^{2}.
    en: (formula) =>
      `We COULD use the formula for the derivative of a division, ${formula}, and it would work too.<br><br>But that would be a PITY: the denominator is CONSTANT here! It's quicker to take it OUT, and to differentiate ONLY what holds the variable, at the top.`,
    es: (formula) =>
      `PODRÍAMOS usar la fórmula de la derivada de una división, ${formula}, y también funcionaría.<br><br>Pero sería una PENA: ¡aquí el denominador es CONSTANTE! Es más rápido SACARLO y derivar SOLO lo que contiene la variable, arriba.`,
    fr: (formula) =>
      `On POURRAIT appliquer la formule de la dérivée d'une division, ${formula}, et cela marcherait aussi.<br><br>C'est juste DOMMAGE : ici, le dénominateur est CONSTANT ! Il est plus rapide de le SORTIR, et de dériver SEULEMENT ce qui contient la variable, en haut.`,
  },
  COMPUTE_DERIVATIVE_onconnaitladeriveede: {
    // The closing words explain u', so the derivative passed in should be written with u'. For √u
    // that would be u'/(2*√u).
    en: (f, derivative) =>
      `We know the derivative of ${f}: it's ${derivative}, where u' is the derivative of u.`,
    es: (f, derivative) =>
      `Conocemos la derivada de ${f}: es ${derivative}, donde u' es la derivada de u.`,
    fr: (f, derivative) =>
      `On connaît la dérivée de ${f} : c'est ${derivative}, où u' est la dérivée de u.`,
  },
  COMPUTE_DERIVATIVE_plusieurscheminsmenentarome: {
    // Works as a shortcut because the numerator is 1: in (u'*v-u*v')/{v}^{2}, setting u=1 and u'=0
    // leaves -v'/{v}^{2}. The quotient passed in must therefore be the general form, with the
    // numerator still a letter that can become 1.
    en: (quotient, derivative) =>
      `You don't want to learn that one? All roads lead to Rome: use the derivative of ${quotient}, which is ${derivative}, with 1 at the top. The derivative of 1 is 0, so you get the SAME result :]`,
    es: (quotient, derivative) =>
      `¿No quieres aprendértela? Todos los caminos llevan a Roma: usa la derivada de ${quotient}, que es ${derivative}, con un 1 arriba. La derivada de 1 es 0, así que llegas al MISMO resultado :]`,
    fr: (quotient, derivative) =>
      `Tu ne veux pas la retenir ? Plusieurs chemins mènent à Rome : prends la dérivée de ${quotient}, qui est ${derivative}, avec 1 en haut. La dérivée de 1 est 0, donc tu trouves le MÊME résultat :]`,
  },
  COMPUTE_DERIVATIVE_estaussiegala: {
    // In {${x}} the outer braces are printed and the inner ones belong to the substitution, so x
    // gives {x}^{-1}. The calculation has no u' factor, so it holds when the argument is the
    // variable itself; for 1/(3*x) a factor 3 would be missing. At x=2 the result is -1/4.
    en: (x) =>
      `You may know this formula by heart.<br><br>Here's another way to see it: {1}/{${x}} is ALSO {${x}}^{-1}. So we're back to a power, whose derivative is n*{${x}}^{n-1}.<br><br>With n=-1, that gives -1*{${x}}^{-1-1}=-{${x}}^{-2}, which is -{1}/{{${x}}^{2}}.`,
    es: (x) =>
      `Quizá te sepas esta fórmula de memoria.<br><br>Otra manera de verlo: {1}/{${x}} TAMBIÉN es {${x}}^{-1}. Volvemos así a una potencia, cuya derivada es n*{${x}}^{n-1}.<br><br>Con n=-1, da -1*{${x}}^{-1-1}=-{${x}}^{-2}, es decir, -{1}/{{${x}}^{2}}.`,
    // The last fraction nests two pairs of braces: the inner pair holds the base of the square,
    // the outer one the whole denominator. Dropping either would unbalance the notation.
    fr: (x) =>
      `C'est une formule que tu connais peut-être par cœur.<br><br>Une autre façon de voir les choses : {1}/{${x}} EST AUSSI ÉGAL À {${x}}^{-1}. On revient donc à une puissance, dont la dérivée est n*{${x}}^{n-1}.<br><br>Avec n=-1, cela donne -1*{${x}}^{-1-1}=-{${x}}^{-2}, c'est-à-dire -{1}/{{${x}}^{2}}.`,
  },
  COMPUTE_DERIVATIVE_racinecarreeveutdire: {
    // In {2*{2}√{${x}}}, the first 2 is the factor from the derivative and the second is the index
    // of the root, so neither is a duplicate. At x=9, {1}/{2}*{9}^{-{1}/{2}} is 1/2*1/3=1/6, and
    // 1/(2*3) is 1/6 as well. As with the inverse above, there is no u' factor, so the argument
    // must be the bare variable.
    en: (x) =>
      `You may know this formula by heart.<br><br>Here's another way to see it: a square root is a power {1}/{2}. And the derivative n*{${x}}^{n-1} holds even when n isn't a whole number!<br><br>With n={1}/{2}, that gives {1}/{2}*{${x}}^{-{1}/{2}}. Since {${x}}^{-{1}/{2}}={1}/{{2}√{${x}}}, we do get {1}/{2*{2}√{${x}}}.`,
    es: (x) =>
      `Quizá te sepas esta fórmula de memoria.<br><br>Otra manera de verlo: una raíz cuadrada es una potencia de exponente {1}/{2}. ¡Y la derivada n*{${x}}^{n-1} vale aunque n no sea un número entero!<br><br>Con n={1}/{2}, da {1}/{2}*{${x}}^{-{1}/{2}}. Como {${x}}^{-{1}/{2}}={1}/{{2}√{${x}}}, llegamos a {1}/{2*{2}√{${x}}}.`,
    fr: (x) =>
      `C'est une formule que tu connais peut-être par cœur.<br><br>Une autre façon de voir les choses : racine carrée veut dire puissance {1}/{2}. Et la dérivée n*{${x}}^{n-1} est valable même quand n n'est pas un nombre entier !<br><br>Avec n={1}/{2}, cela donne {1}/{2}*{${x}}^{-{1}/{2}}. Comme {${x}}^{-{1}/{2}}={1}/{{2}√{${x}}}, on trouve bien {1}/{2*{2}√{${x}}}.`,
  },
  COMPUTE_DERIVATIVE_commeilyajustelavariable: {
    // Suits a function that holds the variable with nothing nested around it, since the sentence
    // promises a derivative known directly, with no u' to multiply by.
    en: (f, derivative) =>
      `There's just the variable in ${f}, nothing more complicated. So its derivative is simply ${derivative}: it's one of the first properties to know!`,
    es: (f, derivative) =>
      `En ${f} solo está la variable, nada más complicado. Así que su derivada es simplemente ${derivative}: ¡es una de las primeras propiedades que hay que saberse!`,
    fr: (f, derivative) =>
      `Il y a juste la variable dans ${f}, rien de plus compliqué. Sa dérivée est donc simplement ${derivative} : c'est l'une des premières propriétés à connaître !`,
  },
  COMPUTE_DERIVATIVE_noubliepaslemoins: {
    // The argument appears inside sin(...), whose parentheses are already here, so it should come
    // without its own. The sign can be checked at π/2: sin is 1 there while cos is falling, so the
    // slope of cos is -1, not 1.
    en: (x) =>
      `Don't forget the MINUS! To remember it: between 0 and π, cos goes down, so its derivative must be negative there. But sin(${x}) is positive there: it needs a MINUS in front ;]`,
    es: (x) =>
      `¡No olvides el MENOS! Para recordarlo: entre 0 y π, cos decrece, así que ahí su derivada debe ser negativa. Pero ahí sin(${x}) es positivo: necesita un MENOS delante ;]`,
    // The argument from the direction of cos is used because it lets the reader recover the sign
    // without memorising it. It depends on the interval from 0 to π, where sin is positive between
    // the ends; past π both signs turn round.
    fr: (x) =>
      `N'oublie pas le MOINS ! Pour t'en souvenir : entre 0 et π, cos décroît, donc sa dérivée doit y être négative. Or, sin(${x}) y est positif : il lui faut un MOINS devant ;]`,
  },
} satisfies Record<string, Text>;
