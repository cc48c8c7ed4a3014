/*
 * Holds the English, Spanish and French explanations for simplifying square roots: pulling a
 * perfect square out of an integer, splitting a root over a product or fraction, merging roots,
 * and clearing a root from a denominator. The entries can be read as a chain: 72 is written as
 * 36*2, the root is split in two, and √36 then becomes 6. Conditions on signs are only stated to
 * the learner, not tested, so the functions will word a false equality just as readily. Roots are
 * written {2}√{...} in the text, the leading 2 being the index.
 */
import type { Text } from "../language";

/**
 * The splitting and merging entries quote the same rule in opposite directions, so picking the
 * wrong group explains the reverse of the step taken.
 */
export const rootsTexts = {
  DECOMPOSE_INTEGER_IN_SQRT_onpeutsimplifierlaracinecarreecommençonspardecomposerlentier: {
    // Names only the integer; the factors are revealed later by the "eneffeticilecarreparfait"
    // entry. The learner thus gets a chance to look for them first.
    en: (integer) =>
      `We can simplify the square root. Let's begin by writing the ${integer} under the root as a product.`,
    es: (integer) =>
      `Podemos simplificar la raíz cuadrada. Empecemos por descomponer el entero ${integer} que está bajo la raíz.`,
    fr: (integer) =>
      `On peut simplifier la racine carrée. Commençons par décomposer l'entier ${integer} sous la racine.`,
  },
  DECOMPOSE_INTEGER_IN_SQRT_ilfauttoujourschercheradecomposerunentier: {
    en: "ALWAYS look for a perfect square (4, 9, 16, 25...) that divides the number under a square root.",
    es: "SIEMPRE hay que intentar descomponer un entero que está bajo una raíz cuadrada.",
    fr: "Il faut TOUJOURS chercher à décomposer un entier sous une racine carrée.",
  },
  DECOMPOSE_INTEGER_IN_SQRT_quiestfacteurdansunemultiplication: {
    en: "ALWAYS look for a perfect square (4, 9, 16, 25...) that divides a factor under a square root.",
    es: "SIEMPRE hay que intentar descomponer un entero que es factor de una multiplicación bajo una raíz cuadrada.",
    fr: "Il faut TOUJOURS chercher à décomposer un entier qui est facteur dans une multiplication sous une racine carrée.",
  },
  DECOMPOSE_INTEGER_IN_SQRT_eneffeticilecarreparfait: {
    // The square has to be the largest one dividing the integer, since the text says so outright.
    // For 72 that means 36 and cofactor 2. Passing 9 and 8 would still give a true product, but
    // the claim would be false: 8 hides another square, 4, so a second round would be needed.
    en: (square, integer, cofactor) =>
      `Here, ${square} is hiding in ${integer}, because ${integer}=${square}*${cofactor}. It's the LARGEST perfect square that divides ${integer}, so there's nothing left to find afterwards.`,
    es: (square, integer, cofactor) =>
      `En efecto, aquí el cuadrado perfecto ${square} se esconde en ${integer}, porque ${integer}=${square}*${cofactor}.<br><br>Busca siempre el MAYOR cuadrado perfecto que divide a ${integer}. Aquí es ${square}.`,
    fr: (square, integer, cofactor) =>
      `En effet, ici, le carré parfait ${square} se cache dans ${integer}, car ${integer}=${square}*${cofactor}.<br><br>Et cherche toujours le PLUS GRAND carré parfait qui divise ${integer}. Ici, c'est bien ${square}.`,
  },
  DECOMPOSE_INTEGER_IN_SQRT_decomposonslentier: {
    // Invitation form of the opening sentence, without the remark that the root can be simplified.
    en: (integer) => `Let's write the ${integer} under the root as a product.`,
    es: (integer) => `Descompongamos el entero ${integer} que está bajo la raíz.`,
    fr: (integer) => `Décomposons l'entier ${integer} sous la racine.`,
  },
  SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS_calculonslaracinecarreede: {
    // The argument is the number under the root, not its root: pass 25, and the answer 5 stays out
    // of this sentence.
    en: (square) => `Let's work out the square root of ${square}.`,
    es: (square) => `Calculemos la raíz cuadrada de ${square}.`,
    fr: (square) => `Calculons la racine carrée de ${square}.`,
  },
  SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS_onappelle: {
    // In a piece such as {${root}}^{2}, the outer braces belong to the formula notation and the
    // inner ones insert the value. With 25 and 5 the last formula becomes
    // {2}√{25}={2}√{{5}^{2}}=5. The root must not be negative: (-5)^2 is also 25, but √25 is 5.
    // That is also why the text sets aside an x under the root, since √(x^2) equals |x|, not
    // always x.
    en: (square, root) =>
      `${square} is called a PERFECT SQUARE, because it's the square of a whole number: {${root}}^{2}=${square}.<br><br>The square root CANCELS the square, and just ${root} is left: {2}√{${square}}={2}√{{${root}}^{2}}=${root}.<br><br>(When there is an x under the root, it's more complicated.)`,
    es: (square, root) =>
      `${square} es un CUADRADO PERFECTO, porque {${root}}^{2}=${square}.<br><br>Recuerda que la raíz cuadrada ANULA el cuadrado (con una x bajo la raíz es más complicado). Así que {2}√{${square}}={2}√{{${root}}^{2}}=${root}.`,
    fr: (square, root) =>
      `On dit que ${square} est un CARRÉ PARFAIT. Et souviens-toi que la racine carrée ANNULE le carré (même si c'est plus compliqué quand il y a des x sous la racine).<br><br>Donc, comme {2}√{${square}}={2}√{{${root}}^{2}}, la racine et le carré s'annulent, et il reste juste ${root} !`,
  },
  SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS_oncalculelaracinecarreede: {
    // Statement form of "calculonslaracinecarreede", with the same argument.
    en: (square) => `We work out the square root of ${square}.`,
    es: (square) => `Calculamos la raíz cuadrada de ${square}.`,
    fr: (square) => `On calcule la racine carrée de ${square}.`,
  },
  SPLIT_SQRT_OF_PRODUCTS_OF_VALUES_separonslaracinecarreeenplusieursracinescarreesavecunentre: {
    en: "Let's split the square root of a product into a product of square roots.",
    es: "Separemos la raíz cuadrada en varias raíces cuadradas, con un POR entre ellas.",
    fr: "Séparons la racine carrée en plusieurs racines carrées, avec un FOIS entre elles.",
  },
  SPLIT_SQRT_OF_PRODUCTS_OF_VALUES_onappliquelaregle: {
    // The perfect square goes in the first root, because the sentence promises that the 1st one
    // can be simplified next. For √72 the arguments are √72, √36 and √2. The warning matters
    // because √((-4)*(-9)) is 6, while √(-4) is not a real number, so the rule cannot be used
    // there.
    en: (old, first, second) =>
      `We apply the rule {2}√{a*b}={2}√{a}*{2}√{b}. Careful: it only works when neither a nor b is negative.<br><br>So we get ${old}=${first}*${second}, and then we can simplify the 1st square root.`,
    es: (old, first, second) =>
      `Aplicamos la regla {2}√{a*b}={2}√{a}*{2}√{b}. Cuidado: para eso, a y b no pueden ser negativos. En general hay que comprobarlo.<br><br>Así obtenemos ${old}=${first}*${second}, y después podremos simplificar la 1.ª raíz cuadrada.`,
    fr: (old, first, second) =>
      `On applique la règle {2}√{a*b}={2}√{a}*{2}√{b}. Attention, pour cela, il faut que a et b soient positifs ou nuls : pense à le vérifier.<br><br>On obtient donc ${old}=${first}*${second}. Ensuite, on pourra simplifier la première racine carrée.`,
  },
  SPLIT_SQRT_OF_PRODUCTS_OF_VALUES_onseparelaracinecarreeenplusieursracinescarreesavecunentre: {
    en: "We split the square root of a product into a product of square roots.",
    es: "Separamos la raíz cuadrada en varias raíces cuadradas, con un POR entre ellas.",
    fr: "On sépare la racine carrée en plusieurs racines carrées, avec un FOIS entre elles.",
  },
  SIMPLIFY_SQRT_OF_FRACTIONS_mettonslaracinecarreeenhautenbas: {
    en: "Let's take the square root of the top AND of the bottom.",
    es: "Pongamos la raíz cuadrada arriba Y abajo.",
    fr: "Mettons la racine carrée en haut ET en bas.",
  },
  SIMPLIFY_SQRT_OF_FRACTIONS_onappliquelaregle: {
    // The numerator and denominator roots are passed without outer braces, because the template
    // wraps each one to build the fraction. From √(4/9), √4 and √9 it writes a fraction with √4
    // above √9, which later simplifies to 2/3. The bound on b is stricter than the one on a, since
    // b=0 would mean dividing by zero.
    en: (old, above, below) =>
      `We apply the rule {2}√{{a}/{b}}={{2}√{a}}/{{2}√{b}}. Careful: it only works when a isn't negative, and b is greater than 0.<br><br>So we get ${old}={${above}}/{${below}}, and then we may be able to simplify each root.`,
    es: (old, above, below) =>
      `Aplicamos la regla {2}√{{a}/{b}}={{2}√{a}}/{{2}√{b}}. Cuidado: para eso, a no puede ser negativo y b tiene que ser mayor que 0. En general hay que comprobarlo.<br><br>Así obtenemos ${old}={${above}}/{${below}}, y después quizá podamos simplificar cada raíz.`,
    fr: (old, above, below) =>
      `On applique la règle {2}√{{a}/{b}}={{2}√{a}}/{{2}√{b}}. Attention, pour cela, il faut que a soit positif ou nul, et b strictement positif : pense à le vérifier.<br><br>On obtient donc ${old}={${above}}/{${below}}. Ensuite, on pourra peut-être simplifier chaque racine.`,
  },
  SIMPLIFY_SQRT_OF_FRACTIONS_onmetlaracinecarreeenhautenbas: {
    en: "We take the square root of the top AND of the bottom.",
    es: "Ponemos la raíz cuadrada arriba Y abajo.",
    fr: "On met la racine carrée en haut ET en bas.",
  },
  MERGE_SQRTS_IN_PRODUCTS_onfusionnelesracinescarrees: {
    // All the roots being merged come as one string, already joined in the language used. Only
    // roots multiplied together belong in it, for instance √2 and √8, which merge into √16.
    en: (roots) => `We merge the square roots ${roots} into a single one.`,
    es: (roots) => `Juntamos las raíces cuadradas ${roots} en una sola.`,
    fr: (roots) => `On fusionne les racines carrées ${roots} en une seule.`,
  },
  MERGE_SQRTS_IN_PRODUCTS_onappliquelaregle: {
    en: "We apply the rule {2}√{a}*{2}√{b}={2}√{a*b}.<br><br>There's only one root left in the product: that's simpler, after all.",
    es: "Aplicamos la regla {2}√{a}*{2}√{b}={2}√{a*b}.<br><br>Solo queda una raíz en el producto: así es más sencillo.",
    fr: "On applique la règle {2}√{a}*{2}√{b}={2}√{a*b}.<br><br>On n'a plus qu'une seule racine dans le produit, c'est quand même plus simple.",
  },
  MERGE_SQRTS_IN_PRODUCTS_attentiononnepeutregrouperdesracinescarreesquandellessontmultiplieesentreelles:
    {
      en: "Careful: you can merge square roots ONLY when they are multiplied together!<br>It does NOT work with a PLUS: {2}√{A+B}≠{2}√{A}+{2}√{B}.",
      es: "Cuidado: ¡SOLO se pueden AGRUPAR raíces cuadradas cuando se multiplican entre sí!<br>Con una SUMA, NO funciona: {2}√{A+B}≠{2}√{A}+{2}√{B}",
      fr: "Attention, on ne peut REGROUPER des racines carrées QUE quand elles sont multipliées entre elles !<br>Cela ne marche PAS avec un PLUS : {2}√{A+B}≠{2}√{A}+{2}√{B}",
    },
  MERGE_SQRTS_IN_PRODUCTS_fusionnonslesracinescarreesenuneseule: {
    en: "Let's merge the square roots into a single one.",
    es: "Juntemos las raíces cuadradas en una sola.",
    fr: "Fusionnons les racines carrées en une seule.",
  },
  GET_RID_OF_SQRTS_AS_DENOS_onenlevelaracinecarreedudenominateurpourcelaoncommenceparmultiplierhautetbasparcetteracinecarree:
    {
      en: "We remove the square root from the denominator. To do that, we begin by multiplying the top and the bottom by this square root.",
      es: "Quitamos la raíz cuadrada del denominador. Para eso, empezamos por multiplicar arriba y abajo por esa raíz cuadrada.",
      fr: "On enlève la racine carrée du dénominateur. Pour cela, on commence par multiplier en haut et en bas par cette racine carrée.",
    },
  GET_RID_OF_SQRTS_AS_DENOS_onnaimepastropavoirdesracinescarreesaudenominateurdonconmultiplielafractionhautetbasparcetteracinecarree:
    {
      // Only the denominator is described, as the numerator gains the root instead: 5/√3 becomes
      // 5*√3 over √3*√3, that is 5√3/3. The first argument is the whole root, √3, and the second
      // the number under it, 3. Swapping them would print 3*3 giving √3.
      en: (root, radicand) =>
        `We don't much like square roots in the denominator.<br><br>At the bottom, ${root}*${root} will give ${radicand}: that root is gone :)<br><br>You don't have to do this, but it's a good habit.`,
      es: (root, radicand) =>
        `No nos gusta mucho tener raíces cuadradas en el denominador.<br><br>Abajo, ${root}*${root} dará ${radicand}: ¡esa raíz desaparece! :)<br><br>Esto se llama RACIONALIZAR. No es obligatorio, pero es una buena costumbre.`,
      fr: (root, radicand) =>
        `On n'aime pas trop avoir des racines carrées au dénominateur.<br><br>En bas, ${root}*${root} donnera ${radicand} : cette racine disparaîtra :) !<br><br>Ce n'est pas obligatoire de le faire, mais c'est une bonne habitude.`,
    },
  GET_RID_OF_SQRTS_AS_DENOS_petitenotemultiplierunefractionenhautetenbaspardonneunefractionegale: {
    en: "When you multiply the top and the bottom by THE SAME NUMBER, the fraction looks different, but its value doesn't change ;)",
    es: "Si multiplicas una fracción arriba y abajo por EL MISMO NÚMERO, cambia de aspecto, pero sigue siendo IGUAL a la anterior ;)",
    fr: "Petite note : multiplier une fraction en haut et en bas par LE MÊME NOMBRE donne une fraction égale ;) !<br><br>On change le visage de la fraction, mais elle reste ÉGALE à la précédente.",
  },
  GET_RID_OF_SQRTS_AS_DENOS_enlevonslaracinecarreedudenominateur: {
    en: "Let's remove the square root from the denominator.",
    es: "Quitemos la raíz cuadrada del denominador.",
    fr: "Enlevons la racine carrée du dénominateur.",
  },
} satisfies Record<string, Text>;
