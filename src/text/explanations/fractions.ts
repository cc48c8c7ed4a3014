/*
 * Holds the English, Spanish and French wording that explains steps on fractions, from merging
 * terms or factors to handling minus signs, dividing by 1, -1 or a fraction, and cancelling common
 * factors. Each entry is either three fixed strings or three functions, and the functions receive
 * pieces that are already written out and place them in a sentence. No maths is computed or
 * checked here, so the sentence is only as correct as its arguments. Bold and line-break tags and
 * the brace notation, in which {4}/{3} is a fraction, stay in the returned text for whatever
 * displays it. The table holds no changing state, but some entries say "this rule" and need the
 * entry with the rule shown first.
 */
import type { Text } from "../language";

/**
 * Using satisfies checks the entries against Text while keeping the exact keys and each entry's
 * own form, so a mistyped key is a compile error and a fixed string can't be called like a
 * function. A plain Record annotation would accept every string as a key. It also gives the
 * unannotated arrow parameters their types. Wording can change without touching the key, but a
 * renamed key must be renamed wherever it is read. In the reminder with two cases, English Case 1
 * is the minus at top and bottom, which is Case 2 in Spanish and French, so a case number doesn't
 * carry over between languages.
 */
export const fractionsTexts = {
  MERGE_FRACTION_TERMS_WITH_SAME_DENO_regrouponsenuneseulefractionlesfractionsquisontsurlememedenominateur:
    {
      en: "Let's write the fractions with the SAME denominator as ONE fraction!",
      es: "¡Juntemos en UNA sola fracción las que tienen el MISMO denominador!",
      fr: "Regroupons en UNE seule fraction les fractions qui sont sur le MÊME dénominateur !",
    },
  MERGE_FRACTION_TERMS_WITH_SAME_DENO_attentionabienreporterlesmoinsdevantlesfractionsquienontunaunumerateuravecdesparenthesessibesoin:
    {
      // Both arguments must come from the same fraction. With {3}/{5} and 3, the text ends "the
      // minus of the fraction {3}/{5} now stands in front of 3 in the new numerator". No
      // parentheses are added here, so a numerator that is a sum has to arrive with them: for
      // {x+1}/{5} pass (x+1), because -(x+1) is -x-1 whereas -x+1 is something else.
      en: (fraction, numerator) =>
        `<b>Careful: a MINUS in front of a fraction goes up to the numerator, with parentheses if needed!</b><br>For example, the minus of the fraction ${fraction} now stands in front of ${numerator} in the new numerator.`,
      // The bold rule holds for every merge, while the example after it depends on the arguments.
      // They keep the order of the English function, fraction first and numerator second, so one
      // call can serve whichever language is picked.
      es: (fraction, numerator) =>
        `<b>¡Cuidado! El MENOS que está delante de una fracción pasa al numerador, con paréntesis si hace falta.</b><br>Por ejemplo, el menos de la fracción ${fraction} está ahora delante de ${numerator} en el nuevo numerador.`,
      // The sentence says the minus has already been carried up, as a fact about the current step.
      // It is therefore true only when at least one of the merged fractions had a minus in front,
      // and it belongs with the result, where the reader can see the new numerator.
      fr: (fraction, numerator) =>
        `<b>Attention à bien reporter au numérateur les MOINS qui sont devant les fractions, avec des parenthèses si besoin !</b><br>Par exemple, ici, nous avons bien reporté le moins de la fraction ${fraction} devant ${numerator} au nouveau numérateur.`,
    },
  MERGE_FRACTION_TERMS_WITH_SAME_DENO_onregroupeenuneseulefractionlesfractionsquiontlememedenominateur:
    {
      en: "We write the fractions with the same denominator as one.",
      es: "Juntamos en una sola fracción las que tienen el mismo denominador.",
      fr: "On regroupe en une seule fraction les fractions qui ont le même dénominateur.",
    },
  MERGE_FRACTION_FACTORS_multiplionslesfractionsensembleonmultiplielesnumerateursentreeuxetaussilesdenominateursentreeux:
    {
      en: "Let's multiply the fractions: the NUMERATORS together, AND the DENOMINATORS together!",
      es: "¡Multipliquemos las fracciones! Los NUMERADORES entre sí, Y TAMBIÉN los DENOMINADORES entre sí.",
      fr: "Multiplions les fractions ensemble : on multiplie les NUMÉRATEURS entre eux ET AUSSI les DÉNOMINATEURS entre eux !",
    },
  MERGE_FRACTION_FACTORS_onrappellequilnefautpasmettrelesfractionsaumemedenominateurquandonlesmultiplie:
    {
      en: "Remember: you do NOT need a common denominator to MULTIPLY fractions ;)",
      es: "Recuerda: para MULTIPLICAR fracciones NO hace falta un denominador común ;)",
      fr: "On rappelle qu'il n'y a PAS BESOIN de mettre les fractions au même dénominateur quand on les MULTIPLIE ;) !",
    },
  MERGE_FRACTION_FACTORS_onfaitleproduitdesfractions: {
    en: "We multiply the fractions.",
    es: "Multiplicamos las fracciones.",
    fr: "On fait le produit des fractions.",
  },
  MERGE_FRACTION_BASE_NUMBER_FACTORS_multiplionslenumerateurdelafractionaveclesautresfacteurs: {
    en: "Let's multiply the numerator of the fraction by the rest of the product.",
    es: "Multipliquemos el numerador de la fracción por el resto del producto.",
    fr: "Multiplions le numérateur de la fraction par le reste du produit.",
  },
  MERGE_FRACTION_BASE_NUMBER_FACTORS_cesfacteurspassentaunumerateurdelafractionceladonneuneseulefraction:
    {
      en: "Whatever multiplies the fraction goes up to its NUMERATOR: that gives one single fraction!",
      es: "Todo lo que multiplica a la fracción pasa a su NUMERADOR: ¡así queda una sola fracción!",
      fr: "Tout ce qui multiplie la fraction passe à son NUMÉRATEUR : cela donne une seule fraction !",
    },
  MERGE_FRACTION_BASE_NUMBER_FACTORS_onrappellequilnefautpasmettreaumemedenominateurquandonmultiplie:
    {
      en: "Remember: there's no need for a common denominator when you MULTIPLY.",
      es: "Recuerda: no hace falta un denominador común cuando se MULTIPLICA.",
      fr: "On rappelle qu'il n'y a pas besoin du même dénominateur quand on MULTIPLIE.",
    },
  MERGE_FRACTION_BASE_NUMBER_FACTORS_onfaitleproduitdelafractionaveclesautresfacteurs: {
    en: "We multiply the fraction by the rest of the product.",
    es: "Multiplicamos la fracción por el resto del producto.",
    fr: "On multiplie la fraction par le reste du produit.",
  },
  PASS_DENO_MINUS_TO_FRACTION_onpasselemoinsdudenominateurauniveaudelafractiononnaimepastropavoirunmoinsaudenominateur:
    {
      en: "We move the MINUS from the denominator to the front of the fraction: nobody likes a minus down there!",
      es: "Sacamos el MENOS del denominador y lo ponemos delante de la fracción.",
      fr: "On passe le MOINS du dénominateur devant la fraction : on n'aime pas trop avoir un moins au dénominateur !",
    },
  PASS_DENO_MINUS_TO_FRACTION_cetteoperationnestpasobligatoiremaiscestunebonnehabitude: {
    en: "You don't have to do this, but it's a good habit.",
    es: "No es obligatorio, pero un MENOS se ve mejor delante que ahí abajo.",
    fr: "Cette opération n'est pas obligatoire, mais c'est une bonne habitude.",
  },
  PASS_DENO_MINUS_TO_FRACTION_onnelaissepastrainerlemoinsaudenominateur: {
    en: "We don't leave the MINUS lying around in the denominator.",
    es: "No dejamos el MENOS en el denominador.",
    fr: "On ne laisse pas traîner le MOINS au dénominateur.",
  },
  SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS_nouspouvonssimplifierlesmoinssurlafraction: {
    en: "In a fraction, MINUS signs cancel out in pairs.<br>Good riddance: they only get in the way ;)",
    es: "Podemos simplificar los signos MENOS de la fracción: ¡solo estorban! ;)",
    fr: "Nous pouvons simplifier les moins sur la fraction.<br>Autant le faire, car cela enlève des MOINS gênants : c'est toujours ça de pris ;) !",
  },
  SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS_rappelde2cas: {
    en: "<b>There are 2 cases</b><br><br><b>Case 1</b><br>With a MINUS at the top and one at the bottom, you can remove both: {-5}/{-6}={5}/{6}.<br><br><b>Case 2</b><br>With a MINUS in front of the fraction and one in it, you can take the second one out too: -{-1}/{3}=-(-{1}/{3}), and that makes {1}/{3}.",
    es: "<b>Hay 2 casos</b><br><br><b>Caso 1</b><br>Siempre se puede sacar el MENOS del numerador o del denominador y ponerlo delante de la fracción.<br>Por ejemplo, {-1}/{3}=-{1}/{3}.<br>Así que, si ya hay otro menos delante, como en -{-1}/{3}, queda -(-{1}/{3}), es decir, {1}/{3}.<br><br><b>Caso 2</b><br>Cuando hay un MENOS arriba y otro abajo, como en {-5}/{-6}, se pueden quitar los dos: queda {5}/{6}.",
    fr: "<b>Rappel de 2 cas</b><br><br><b>Cas 1</b><br>On peut toujours sortir le MOINS du numérateur ou du dénominateur et le mettre devant la fraction.<br>Par exemple, {-1}/{3}=-{1}/{3}.<br>Donc si on a déjà un autre moins devant, comme dans -{-1}/{3}, on obtient -(-{1}/{3}), ce qui donne bien {1}/{3}.<br><br><b>Cas 2</b><br>Quand on a un MOINS en haut et un en bas, comme dans {-5}/{-6}, on peut enlever les deux : cela donne {5}/{6}.",
  },
  SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS_simplifionslesmoinssurlafraction: {
    en: "Let's cancel the MINUS signs of the fraction in pairs.",
    es: "Simplifiquemos los signos MENOS de la fracción.",
    fr: "Simplifions les moins sur la fraction.",
  },
  SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING_zerodiviseparquelquechoseestegala: {
    en: "Zero divided by anything (except 0!) equals 0.",
    es: "Cero dividido entre cualquier cosa (¡salvo 0!) es igual a 0.",
    fr: "Zéro divisé par quelque chose (sauf par 0 !) est égal à 0.",
  },
  REMOVE_DIVIDE_BY_ONE_unefractiondontledenominateurvaut1estegaleasonnumerateur: {
    en: "A fraction whose denominator is 1 equals its numerator.",
    es: "Una fracción con denominador 1 es igual a su numerador.",
    fr: "Une fraction dont le dénominateur vaut 1 est égale à son numérateur.",
  },
  REMOVE_DIVIDE_BY_ONE_onpeutdoncenleverledivisepar1: {
    en: "So there's never any need to write DIVIDED BY 1.",
    es: "Así que nunca hace falta escribir DIVIDIDO ENTRE 1.",
    fr: "On n'a donc jamais besoin d'écrire DIVISÉ PAR 1.",
  },
  REMOVE_DIVIDE_BY_ONE_enlevonsledivisepar1: {
    en: "Dividing by 1 changes nothing, so we drop it.",
    es: "Dividir ENTRE 1 no cambia nada: lo quitamos.",
    fr: "DIVISÉ PAR 1 ne change rien, enlevons-le.",
  },
  TRANSFORM_DIVIDE_BY_MINUS_ONE_diviserpar1revientamultiplierpar1doncgardonsjustelenumerateurenmettantunmoinsdevant:
    {
      en: "Dividing by -1 is the same as multiplying by -1, so we JUST keep the numerator and put a MINUS in front.",
      es: "Dividir entre -1 equivale a multiplicar por -1, así que dejamos SOLO el numerador y ponemos un MENOS delante.",
      fr: "Diviser par -1 revient à multiplier par -1, donc gardons JUSTE le numérateur en mettant un MOINS devant.",
    },
  TRANSFORM_DIVIDE_BY_MINUS_ONE_eneffetnumerateur11numerateur: {
    en: "{NUMERATOR}/{-1}=-1*NUMERATOR.<br><br>For example, {4}/{-1}=-4. It's as simple as that.",
    es: "En efecto, {NUMERADOR}/{-1}=-1*NUMERADOR.<br><br>Otro ejemplo: {4}/{-1}=-4, así de sencillo.",
    fr: "En effet, {NUMÉRATEUR}/{-1}=-1*NUMÉRATEUR.<br><br>Autre exemple : {4}/{-1}=-4, tout simplement.",
  },
  TRANSFORM_DIVIDE_BY_MINUS_ONE_gardonslenumerateurenmettantunmoinsdevant: {
    en: "Let's keep the numerator and put a MINUS in front.",
    es: "Dejemos el numerador y pongamos un MENOS delante.",
    fr: "Gardons le numérateur en mettant un MOINS devant.",
  },
  TRANSFORM_FRACTION_WITH_FRACTION_AS_NUME_AND_DENO_NOT_AS_FRACTION_onrappellequediviserparunnombrerevient:
    {
      en: "Remember: dividing by a number means MULTIPLYING by its RECIPROCAL. The RECIPROCAL of THING is {1}/{THING}.<br>Don't confuse it with the OPPOSITE of THING, which is -THING ;]<br><br><b>A very simple example</b><br>4 divided by 3 is 4 multiplied by {1}/{3}: {4}/{3}=4*{1}/{3}.",
      es: "Recuerda: dividir entre un número es MULTIPLICAR por su INVERSO. El INVERSO de ALGO es {1}/{ALGO}.<br>No lo confundas con el OPUESTO de ALGO, que es -ALGO ;]<br><br><b>Un ejemplo muy sencillo de esta regla</b><br>4 dividido entre 3 = 4 multiplicado por {1}/{3}, es decir, {4}/{3}=4*{1}/{3}.",
      fr: "On rappelle que diviser par un nombre revient à MULTIPLIER par l'INVERSE de ce nombre. L'INVERSE de TRUC est {1}/{TRUC}.<br>À ne pas confondre avec l'OPPOSÉ de TRUC, qui est -TRUC ;] !<br><br><b>Un exemple tout simple de cette règle</b><br>4 divisé par 3 = 4 multiplié par {1}/{3}, c'est-à-dire que {4}/{3}=4*{1}/{3}.",
    },
  TRANSFORM_FRACTION_WITH_FRACTION_AS_NUME_AND_DENO_NOT_AS_FRACTION_nousappliquonscettereglepourredescendrelafraction:
    {
      // "This rule" points back to the preceding entry, dividing by a number means multiplying by
      // its reciprocal, so that reminder has to come first. The argument is the fraction sitting
      // in the numerator, and it comes down unchanged: {{2}/{3}}/{5} becomes {2}/{3}*{1}/{5}, so
      // {2}/{3} is passed, not the 5 or its reciprocal.
      en: (fraction) =>
        `This rule brings the fraction ${fraction} down one level. That's handy: fewer fractions on top of each other :)`,
      // "Esta regla" needs the same reminder before it. The noun "la fracción" is already in the
      // sentence, so the argument should be the bare notation without an article or noun.
      es: (fraction) =>
        `Aplicamos esta regla para bajar un nivel la fracción ${fraction}. Es práctico, porque así quitamos pisos de fracciones :)`,
      // The fraction lands in the middle of the sentence, before "d'un niveau", so a value ending
      // in punctuation would break it. In English and Spanish, too, the sentence supplies its own
      // punctuation after or around the value.
      fr: (fraction) =>
        `Nous appliquons cette règle pour redescendre la fraction ${fraction} d'un niveau. C'est pratique, car cela permet d'enlever les étages de fractions :) !`,
    },
  TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO_diviser: {
    // The reciprocal is passed in and not worked out from the fraction, so the caller must keep
    // the two in step. With 4, {2}/{3} and {3}/{2} it reads "Dividing 4 by {2}/{3} is the same as
    // multiplying 4 by the reciprocal of {2}/{3}, which is {3}/{2}". Both sides give 6, and 6
    // times {2}/{3} is 4 again.
    en: (numerator, fraction, inverse) =>
      `Dividing ${numerator} by ${fraction} is the same as multiplying ${numerator} by the reciprocal of ${fraction}, which is ${inverse}.`,
    // The order is what is divided, what it is divided by, then the reciprocal. The first two are
    // each used twice, and exchanging any two arguments would still give a fluent sentence, but
    // one with false maths.
    es: (numerator, fraction, inverse) =>
      `Dividir ${numerator} entre ${fraction} equivale a multiplicar ${numerator} por el inverso de ${fraction}, que es ${inverse}.`,
    // The text asserts that a reciprocal exists, so the dividing fraction must not be zero:
    // {0}/{3} has none. A sign stays where it is when the fraction is turned over, so -{2}/{3}
    // goes with -{3}/{2}, not with the positive {3}/{2}.
    fr: (numerator, fraction, inverse) =>
      `Diviser ${numerator} par ${fraction} revient à multiplier ${numerator} par l'inverse de ${fraction}, qui est ${inverse}.`,
  },
  TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO_onrappellequediviserparunefractionrevientcettefractiononrappelleaussiquedelafraction:
    {
      en: "Remember: dividing by a fraction means MULTIPLYING by its RECIPROCAL. The RECIPROCAL of {A}/{B} is {B}/{A}.<br>Don't confuse it with the OPPOSITE of {A}/{B}, which is -{A}/{B} ;)<br><br><b>Another example</b><br>4 divided by {2}/{3} is 4 multiplied by {3}/{2}: {4}/{{2}/{3}}=4*{3}/{2}.",
      es: "Recuerda: dividir entre una fracción es MULTIPLICAR por su INVERSO. El INVERSO de {A}/{B} es {B}/{A}.<br>No lo confundas con el OPUESTO de {A}/{B}, que es -{A}/{B} ;)<br><br><b>Otro ejemplo de esta regla</b><br>4 dividido entre {2}/{3} = 4 multiplicado por {3}/{2}, es decir, {4}/{{2}/{3}}=4*{3}/{2}.",
      fr: "On rappelle que diviser par une fraction revient à MULTIPLIER par l'INVERSE de cette fraction. L'INVERSE de {A}/{B} est {B}/{A}.<br>À ne pas confondre avec l'OPPOSÉ de {A}/{B}, qui est -{A}/{B} ;) !<br><br><b>Autre exemple de cette règle</b><br>4 divisé par {2}/{3} = 4 multiplié par {3}/{2}, c'est-à-dire que {4}/{{2}/{3}}=4*{3}/{2}.",
    },
  TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO_nousappliquonscettereglepourremonterlafraction: {
    // Counterpart of the numerator case: a fraction in the denominator goes up and is inverted on
    // the way, as {4}/{{2}/{3}} becomes 4*{3}/{2}. Pass the fraction as it stood before the step,
    // here {2}/{3}. The sentence itself adds that it gets turned upside down, so passing {3}/{2}
    // would describe a second inversion.
    en: (fraction) =>
      `This rule brings the fraction ${fraction} up one level, turned upside down. That's handy: fewer fractions on top of each other :)`,
    // As in the other languages, the rule meant is the one about dividing by a fraction, not the
    // one about dividing by a number, so the reminder just above is the one to show before it.
    es: (fraction) =>
      `Aplicamos esta regla para subir un nivel la fracción ${fraction}, ¡y por eso hay que darle la vuelta! Es práctico, porque así quitamos pisos de fracciones :)`,
    // The inversion is given as a consequence of moving up a level. This clause is the main
    // difference from the text for a fraction in the numerator, which moves without being turned
    // over, so the two entries can't replace each other.
    fr: (fraction) =>
      `Nous appliquons cette règle pour remonter la fraction ${fraction} d'un niveau, du coup elle doit être INVERSÉE ! C'est pratique, car cela permet d'enlever les étages de fractions :) !`,
  },
  REDUCE_PRODUCTS_WITH_FRACTIONS_onsimplifielesmemesnombresenhautetenbasdansleproduit: {
    // The argument is one ready-made piece of text that may name several factors. For
    // {2*x*y}/{2*x*z}, passing "2 and x" gives "We cancel 2 and x at the top and at the bottom",
    // which leaves {y}/{z}. Joining the factors is up to the caller, and an empty piece would
    // leave a hole after "cancel".
    en: (factors) => `We cancel ${factors} at the top and at the bottom.`,
    // If the factors are joined by a word, it has to suit this sentence: "2 y x" here, "2 and x"
    // in English, "2 et x" in French. A list joined with commas or signs works in all three.
    es: (factors) => `Simplificamos ${factors} arriba y abajo.`,
    // A factor may be named here only if it is nonzero and multiplies the whole top and the whole
    // bottom. A number that is merely added doesn't qualify: with x=1 and y=2, {2+x}/{2+y} is
    // {3}/{4}, while dropping the 2s would give {1}/{2}. The longer reminder in the next entry
    // makes the same point.
    fr: (factors) => `On simplifie par ${factors} en haut et en bas.`,
  },
  REDUCE_PRODUCTS_WITH_FRACTIONS_pourrappelonpeutsimplifierquandonaunenhautenbasproduitmultiplicationentredesfacteurs:
    {
      en: "Remember: you can cancel a factor when there is a PRODUCT (a multiplication) at the top AND at the bottom.<br><br>For example, {2*x}/{2*y} becomes {x}/{y}, BUT {2+x}/{2+y} can't be simplified like that: you may NOT remove the 2s there!",
      es: "Recuerda: se puede simplificar cuando hay un PRODUCTO arriba Y abajo (un producto es una multiplicación de factores).<br><br>Por ejemplo, {2*x}/{2*y} se simplifica y queda {x}/{y}, PERO en {2+x}/{2+y} los 2 se suman: ¡ahí NO se pueden quitar!",
      fr: "Pour rappel, on peut simplifier quand on a un PRODUIT en haut ET en bas (produit = multiplication entre des facteurs).<br><br>Par exemple, {2*x}/{2*y} se simplifie en {x}/{y}, MAIS {2+x}/{2+y} n'est pas simplifiable telle quelle : on ne peut PAS enlever les 2 ici !",
    },
} satisfies Record<string, Text>;
