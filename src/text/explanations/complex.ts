/*
 * Supplies the English, Spanish and French wording for explaining three complex-number steps:
 * reducing powers of i, factoring out i, and removing i from a denominator. Most entries are plain
 * strings, while a few are functions that set ready-made expressions into a sentence. Nothing is
 * calculated here, so the expressions passed in have to be worked out beforehand and agree with
 * the mathematics that the sentence states. Several messages come in two tones, one that describes
 * the step and one that invites the reader to do it.
 */
import type { Text } from "../language";

/**
 * With `satisfies`, the compiler checks the entries against `Text` but keeps the exact keys and
 * the difference between a string and a function, so a misspelled key or a missing argument shows
 * up at compile time. An annotation of `Record<string, Text>` would lose that. The parameters
 * below carry no types because they take them from `Text`. Braces such as {i}^{2} and the <br>
 * tags are part of the message and must survive editing, in matching pairs and in all three
 * languages.
 */
export const complexTexts = {
  SIMPLIFY_POWER_COMPLEX_I_onsaitque: {
    en: "We know that {i}^{2}=-1.",
    es: "Sabemos que {i}^{2}=-1.",
    fr: "On sait que {i}^{2}=-1 !",
  },
  SIMPLIFY_POWER_COMPLEX_I_remplacons: {
    en: "Let's replace {i}^{2} with -1.",
    es: "Sustituyamos {i}^{2} por -1.",
    fr: "Remplaçons {i}^{2} par -1.",
  },
  SIMPLIFY_POWER_COMPLEX_I_cestlapremierebizarrerie: {
    en: "It's the first odd thing that we learn about complex numbers, isn't it? :)<br><br>The number 'i' was made up by mathematicians. No real number has a negative square, so they wondered what a number with such a square could do.<br><br>In 1637, Descartes called these numbers 'imaginary', and the name stuck: i is now 'the imaginary unit'.",
    es: "Es la primera rareza que se aprende con los números complejos, ¿verdad? :)<br><br>El número 'i' es un invento de los matemáticos. Ningún número real tiene un cuadrado negativo, así que se preguntaron para qué serviría un número con un cuadrado así.<br><br>En 1637, Descartes llamó 'imaginarios' a estos números, y el nombre se quedó: hoy, i es 'la unidad imaginaria'.",
    fr: "C'est la première bizarrerie que l'on apprend avec les nombres complexes, n'est-ce pas :) ?<br><br>Le nombre 'i' est une construction des mathématiciens. Aucun nombre réel n'a un carré strictement négatif : ils se sont donc demandé ce qu'un tel carré pourrait créer.<br><br>En 1637, Descartes a appelé ces nombres 'imaginaires', et le nom est resté : i est aujourd'hui 'l'unité imaginaire'.",
  },
  SIMPLIFY_POWER_COMPLEX_I_oncalculecettepuissance: {
    // A dollar sign marks the one substitution; {i}^{2} has none, so it stays as literal notation
    // inside the template. With {i}^{5} passed in, the sentence reads "We work out {i}^{5}, with
    // as many {i}^{2} as possible". The sum it announces is i^2*i^2*i, that is (-1)*(-1)*i, which
    // gives i.
    en: (powers) => `We work out ${powers}, with as many {i}^{2} as possible.`,
    es: (powers) => `Calculamos ${powers}, con tantos {i}^{2} como se pueda.`,
    // The argument goes in unchanged, so whatever notation it uses must already suit the message,
    // braces included.
    fr: (powers) => `On calcule ${powers}, avec le plus de {i}^{2} possible.`,
  },
  SIMPLIFY_POWER_COMPLEX_I_calculonscettepuissance: {
    // The inviting twin of the entry above. It takes the same single argument, so one can stand in
    // for the other without changing the call.
    en: (powers) => `Let's work out ${powers}, with as many {i}^{2} as possible.`,
    // One letter separates this from the descriptive version: "Calculemos" invites, "Calculamos"
    // states. Copying one over the other would lose the change of tone without any compile error.
    es: (powers) => `Calculemos ${powers}, con tantos {i}^{2} como se pueda.`,
    fr: (powers) => `Calculons ${powers}, avec le plus de {i}^{2} possible.`,
  },
  SIMPLIFY_POWER_COMPLEX_I_unepuissanceentiere: {
    en: "A power says how many times a number is written in a multiplication:<br>{A}^{2}=A*A<br>{A}^{3}=A*A*A, and so on.<br><br>So we can put the i's together in pairs. Each {i}^{2} is -1, and these -1s will simplify!",
    es: "El exponente dice cuántas veces se escribe el número en una multiplicación:<br>{A}^{2}=A*A<br>{A}^{3}=A*A*A, etc.<br><br>Así que podemos agrupar las i de dos en dos. Cada {i}^{2} vale -1, ¡y esos -1 se simplificarán!",
    fr: "Une puissance entière d'un nombre A, c'est A multiplié par lui-même autant de fois que le dit la puissance :<br>{A}^{2}=A*A<br>{A}^{3}=A*A*A, etc.<br><br>On peut donc regrouper les 'i' deux par deux. Chaque {i}^{2} vaut -1, et ces -1 vont se simplifier !",
  },
  FACTOR_SIMPLE_COMPLEX_TERMS_onfactorisepari: {
    en: "We factor out i.",
    es: "Sacamos factor común i.",
    fr: "On factorise par i.",
  },
  FACTOR_SIMPLE_COMPLEX_TERMS_factorisonspari: {
    en: "Let's factor out i.",
    es: "Saquemos factor común i.",
    fr: "Factorisons par i.",
  },
  FACTOR_SIMPLE_COMPLEX_TERMS_celafaitapparaitrelaformealgebrique: {
    en: "That shows the algebraic form of the number.<br>Remember, the algebraic form is A+iB, where A and B are real numbers.",
    es: "Así aparece la forma binómica del número.<br>Recuerda que la forma binómica es A+iB, donde A y B son números reales.",
    fr: "Cela fait apparaître la forme algébrique du nombre.<br>Pour rappel, la forme algébrique est A+iB, où A et B sont des nombres réels.",
  },
  REMOVE_COMPLEXES_FROM_DENO_multiplionshautetbasparleconjugue: {
    en: "Let's multiply top and bottom by the conjugate, to make the i disappear from the denominator.",
    es: "Multipliquemos arriba y abajo por el conjugado, para hacer desaparecer la i del denominador.",
    fr: "Multiplions haut et bas par le conjugué, afin de faire disparaître le i du dénominateur.",
  },
  REMOVE_COMPLEXES_FROM_DENO_onmultipliehautetbasparleconjugue: {
    en: "We multiply top and bottom by the conjugate, to make the i disappear from the denominator.",
    es: "Multiplicamos arriba y abajo por el conjugado, para hacer desaparecer la i del denominador.",
    fr: "On multiplie haut et bas par le conjugué, afin de faire disparaître le i du dénominateur.",
  },
  REMOVE_COMPLEXES_FROM_DENO_leconjuguede: {
    // Order matters: the denominator comes first, its conjugate second. Swapped arguments would
    // still produce a fluent sentence, just about the wrong number. For 3+2i, pass 3+2i and then
    // 3-2i; multiplying the two gives 9+4=13, which is why the i leaves the denominator.
    en: (denominator, conjugate) =>
      `Remember, the conjugate of A+iB is A-iB. Here, the conjugate of ${denominator} is ${conjugate}.`,
    // A+iB and A-iB are literal letters that state the general rule, while the two substitutions
    // give the case at hand. The conjugate is not derived from the denominator here, so the pair
    // must already match.
    es: (denominator, conjugate) =>
      `Recuerda que el conjugado de A+iB es A-iB. Aquí, el conjugado de ${denominator} es ${conjugate}.`,
    // The rule flips the sign of the imaginary part, whichever sign it has: a denominator of 3-2i
    // goes with the conjugate 3+2i. The real part stays the same.
    fr: (denominator, conjugate) =>
      `Pour rappel, le conjugué de A+iB est A-iB. Ici, le conjugué de ${denominator} est ${conjugate}.`,
  },
  REMOVE_COMPLEXES_FROM_DENO_quandonmultiplieparsonconjugue: {
    en: "When we multiply a complex number by its conjugate, we get:<br>(A+iB)*(A-iB)=A*A-A*iB+iB*A-{i}^{2}*{B}^{2}<br>Once simplified, that gives {A}^{2}+{B}^{2}.<br>No more 'i'! And it's even a positive number.",
    es: "Al multiplicar un número complejo por su conjugado, se obtiene:<br>(A+iB)*(A-iB)=A*A-A*iB+iB*A-{i}^{2}*{B}^{2}<br>Una vez simplificado, da {A}^{2}+{B}^{2}.<br>¡Ya no hay 'i'! Y además es un número positivo.",
    fr: "Quand on multiplie un nombre complexe par son conjugué, on obtient :<br>(A+iB)*(A-iB)=A*A-A*iB+iB*A-{i}^{2}*{B}^{2}<br>Après simplification, cela donne {A}^{2}+{B}^{2}.<br>Plus de 'i' ! Et c'est même un nombre positif.",
  },
  REMOVE_COMPLEXES_FROM_DENO_multiplionshautetbaspariseulement: {
    en: "Let's multiply top and bottom by i only, to make the i disappear from the denominator.",
    es: "Multipliquemos arriba y abajo solo por i, para hacer desaparecer la i del denominador.",
    fr: "Multiplions haut et bas par i seulement, afin de faire disparaître le i du dénominateur.",
  },
  REMOVE_COMPLEXES_FROM_DENO_onmultipliehautetbaspariseulement: {
    en: "We multiply top and bottom by i only, to make the i disappear from the denominator.",
    es: "Multiplicamos arriba y abajo solo por i, para hacer desaparecer la i del denominador.",
    fr: "On multiplie haut et bas par i seulement, afin de faire disparaître le i du dénominateur.",
  },
  REMOVE_COMPLEXES_FROM_DENO_cestplussimplequelatechniquehabituelle: {
    en: "The denominator is a pure imaginary number, that is, i times a real number. So multiplying by i is enough: that makes an {i}^{2}, which is -1.<br><br>We could multiply by the conjugate of the denominator, as usual, but this is simpler.",
    es: "El denominador es un imaginario puro, es decir, i por un número real. Por eso basta con multiplicar por i: aparece un {i}^{2}, que vale -1.<br><br>También se podría multiplicar por el conjugado del denominador, como siempre, pero así es más sencillo.",
    fr: "Le dénominateur est un imaginaire pur, c'est-à-dire un nombre de la forme i*b. Il suffit donc de multiplier par i : cela donne un {i}^{2}, donc un -1, en bas.<br><br>On pourrait bien sûr multiplier par le conjugué du dénominateur, comme d'habitude, mais c'est plus simple comme ça.",
  },
} satisfies Record<string, Text>;
