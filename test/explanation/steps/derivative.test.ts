/*
 * Pins the exact wording told for a COMPUTE_DERIVATIVE step, in French, English and Spanish. Each
 * row holds a statement, a language code and the ordered texts expected back, and a single
 * callback sends the first two through told and compares the result with the third. The rows run
 * from rules that finish in one go, such as a constant or a power, to sums, products and composed
 * functions whose inner derivatives need further texts. Since each statement is tried in one
 * language, a row guards its rule and that language's phrasing together, not the same rule in all
 * three.
 */
import { expect, test } from "vitest";
import { told } from "../told";

// A list opens with the result, then gives its reasons, and goes on to derivatives that the first
// result left open. For {x}^{2}-4{x}^{3}, the headline stops at ∂({x}^{2})-∂(4*{x}^{3}); the sum
// rule follows, then one text settles both terms, then the power rule explains 2*x, the
// constant-factor rule takes out 4, and the last two texts deal with {x}^{3}. Texts quote a
// normalised statement, so 4{x}^{3} is expected as 4*{x}^{3}. Powers differ too: 2*{x}^{2-1} is
// carried on to 2*x, while 3*{x}^{3-1} stays as it is.
test.each([
  [
    "∂(7)",
    "fr",
    [
      "La dérivée de la constante 7 est ZÉRO !",
      "La dérivée de n'importe quelle constante est toujours 0.<br><br>" +
        "Une constante est un nombre qui ne change pas. Plus précisément, c'est un nombre qui N'EST PAS UNE FONCTION DE LA VARIABLE.<br><br>" +
        "La variable a beau changer, 7 reste le même nombre.",
    ],
  ],
  [
    "∂({x}^{2})",
    "es",
    [
      "La derivada de {x}^{2} es 2*x.",
      "Conocemos la derivada de {x}^{n}: es n*{x}^{n-1}.<br>El exponente baja delante, y arriba queda uno menos.<br><br>" +
        "En {x}^{2}, el exponente es 2. Eso da 2*{x}^{2-1}=2*x.",
    ],
  ],
  [
    "∂({x}/{2})",
    "en",
    [
      "The derivative of {x}/{2} is {1}/{2}.",
      "We COULD use the formula for the derivative of a division, {u'*v-u*v'}/{{v}^{2}}, and it would work too.<br><br>" +
        "But that would be a PITY: the denominator is CONSTANT here! It's quicker to take it OUT, and to differentiate ONLY what holds the variable, at the top.",
      "There's a simple formula that you learn early: the derivative of k*x is k, for any constant k.<br><br>" +
        "In {x}/{2}, k={1}/{2}.",
    ],
  ],
  [
    "∂({x}^{2}-4{x}^{3})",
    "fr",
    [
      "La dérivée de {x}^{2}-4*{x}^{3} est ∂({x}^{2})-∂(4*{x}^{3}).",
      "Pour dériver une SOMME, il suffit de dériver CHAQUE TERME DE LA SOMME : la dérivée d'une somme est la SOMME DES DÉRIVÉES.<br><br>" +
        "Les signes PLUS et MOINS entre les termes restent à leur place.",
      "La dérivée de {x}^{2} est 2*x.<br>On dérive JUSTE {x}^{3} et on garde la constante multiplicative 4 DEVANT cette dérivée.",
      "On connaît la dérivée de {x}^{n} : c'est n*{x}^{n-1}.<br>La puissance descend devant, et il reste 1 de moins en haut.<br><br>" +
        "Dans {x}^{2}, la puissance est 2. Cela donne 2*{x}^{2-1}=2*x.",
      "La dérivée de k*u est k*u', où u' est la dérivée de u.<br>Une constante k, qui ne change pas avec la variable, peut donc SORTIR de la dérivée et se mettre devant.<br><br>" +
        "Dans 4*{x}^{3}, k=4 et u={x}^{3}.",
      "La dérivée de {x}^{3} est 3*{x}^{3-1}.",
      "On connaît la dérivée de {x}^{n} : c'est n*{x}^{n-1}.<br>La puissance descend devant, et il reste 1 de moins en haut.<br><br>" +
        "Dans {x}^{3}, la puissance est 3. Cela donne 3*{x}^{3-1}.",
    ],
  ],
  [
    "∂({1}/{x})",
    "fr",
    [
      "La dérivée de {1}/{x} est -{1}/{{x}^{2}}.",
      "C'est une formule que tu connais peut-être par cœur.<br><br>" +
        "Une autre façon de voir les choses : {1}/{x} EST AUSSI ÉGAL À {x}^{-1}. On revient donc à une puissance, dont la dérivée est n*{x}^{n-1}.<br><br>" +
        "Avec n=-1, cela donne -1*{x}^{-1-1}=-{x}^{-2}, c'est-à-dire -{1}/{{x}^{2}}.",
    ],
  ],
  [
    "∂({1}/{ln(x)})",
    "en",
    [
      "The derivative of {1}/{ln(x)} is -{∂(ln(x))}/{{ln(x)}^{2}}.",
      "We know the derivative of {1}/{u}: it's -{u'}/{{u}^{2}}, where u' is the derivative of u.<br><br>" +
        "In {1}/{ln(x)}, u=ln(x).",
      "You don't want to learn that one? All roads lead to Rome: use the derivative of {u}/{v}, which is {u'*v-u*v'}/{{v}^{2}}, with 1 at the top. The derivative of 1 is 0, so you get the SAME result :]",
      "The derivative of ln(x) is {1}/{x}.",
      "There's just the variable in ln(x), nothing more complicated. So its derivative is simply {1}/{x}: it's one of the first properties to know!",
    ],
  ],
  [
    "∂({e}^{x}*{2}√{x})",
    "es",
    [
      "La derivada de {e}^{x}*{2}√{x} es ∂({e}^{x})*{2}√{x}+{e}^{x}*∂({2}√{x}).",
      "Conocemos la derivada de u*v: es u'*v+u*v', donde u' es la derivada de u.<br><br>" +
        "En {e}^{x}*{2}√{x}, u={e}^{x} y v={2}√{x}.",
      "¡{e}^{x} es su propia derivada!<br>La derivada de {2}√{x} es {1}/{2*{2}√{x}}.",
      "En {e}^{x} solo está la variable, nada más complicado. Así que su derivada es simplemente {e}^{x}: ¡es una de las primeras propiedades que hay que saberse!",
      "Quizá te sepas esta fórmula de memoria.<br><br>" +
        "Otra manera de verlo: una raíz cuadrada es una potencia de exponente {1}/{2}. ¡Y la derivada n*{x}^{n-1} vale aunque n no sea un número entero!<br><br>" +
        "Con n={1}/{2}, da {1}/{2}*{x}^{-{1}/{2}}. Como {x}^{-{1}/{2}}={1}/{{2}√{x}}, llegamos a {1}/{2*{2}√{x}}.",
    ],
  ],
  [
    "∂(cos(2x))",
    "en",
    [
      "The derivative of cos(2*x) is -∂(2*x)*sin(2*x).",
      "We know the derivative of cos(u): it's -u'*sin(u), where u' is the derivative of u.<br><br>" +
        "In cos(2*x), u=2*x.",
      "The derivative of 2*x is 2.",
      "There's a simple formula that you learn early: the derivative of k*x is k, for any constant k.<br><br>" +
        "In 2*x, k=2.",
    ],
  ],
  [
    "∂(cos(x))",
    "fr",
    [
      "La dérivée de cos(x) est -sin(x).",
      "Il y a juste la variable dans cos(x), rien de plus compliqué. Sa dérivée est donc simplement -sin(x) : c'est l'une des premières propriétés à connaître !",
      "N'oublie pas le MOINS ! Pour t'en souvenir : entre 0 et π, cos décroît, donc sa dérivée doit y être négative. Or, sin(x) y est positif : il lui faut un MOINS devant ;]",
    ],
  ],
] as const)("tells of %s (%s)", (statement, language, said) => {
  // toEqual compares the whole array, so an extra text, a dropped one or two in the wrong order
  // fails just as a changed word does. That matters for optional texts: ∂(cos(x)) must end with
  // the reminder about the minus sign, whereas ∂(cos(2x)) must not contain it. The <br> tags,
  // capitals and punctuation are part of the expected strings, so any rewording of an explanation
  // has to be repeated here.
  expect(told(statement, "COMPUTE_DERIVATIVE", language)).toEqual(said);
});
