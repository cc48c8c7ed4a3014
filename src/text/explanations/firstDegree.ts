/*
 * Supplies the sentences for solving equations and inequalities by moving terms across, swapping
 * the sides, factoring out the unknown and dividing by its coefficient. Several steps exist both
 * as an invitation ("Let's...") and as a statement ("We..."), with longer explanations to go with
 * them. Small fragments such as "the constants", "right" or "inequality" fill slots in other
 * sentences and must be taken in the same language. Nothing here computes a reciprocal, tests a
 * sign or turns a comparison round: whoever picks an entry must know that its statement holds for
 * the case at hand.
 */
import type { Text } from "../language";

/**
 * Comparison signs inside these texts are the full-width characters, unlike the ASCII brackets of
 * the line break tags. Keep that difference when editing an example, so that a sign can't be taken
 * for the start of a tag.
 */
export const firstDegreeTexts = {
  SOLVE_AXELEMENT_COMP_B_linconnue: {
    // This is a noun phrase for use inside another sentence. It fits the `x` slots below, so "We
    // isolate" can be followed by "the unknown x" or by the bare symbol.
    en: (x) => `the unknown ${x}`,
    es: (x) => `la incógnita ${x}`,
    fr: (x) => `l'inconnue ${x}`,
  },
  SOLVE_AXELEMENT_COMP_B_onisolelinconnue: {
    // `a` is the coefficient that stands in front of the unknown. For 3x=12 it is 3, and dividing
    // both sides by it leaves x=4.
    en: (x, a) => `We isolate ${x}: we divide each side by ${a}.`,
    es: (x, a) => `Despejamos ${x}: dividimos cada lado entre ${a}.`,
    fr: (x, a) => `On isole ${x} : on divise chaque côté par ${a}.`,
  },
  SOLVE_AXELEMENT_COMP_B_onisolelinconnueonmultiplie: {
    // This is the variant for a coefficient that is easier to remove by multiplying. The second
    // argument is the reciprocal, not the coefficient: for {2}/{3}*x=4 pass {3}/{2}, which leads
    // to x=6.
    en: (x, inverse) => `We isolate ${x}: we multiply each side by ${inverse}.`,
    es: (x, inverse) => `Despejamos ${x}: multiplicamos cada lado por ${inverse}.`,
    fr: (x, inverse) => `On isole ${x} : on multiplie chaque côté par ${inverse}.`,
  },
  SOLVE_AXELEMENT_COMP_B_onisolelinconnuepartout: {
    // This is for several comparisons handled in one step, where the coefficients may differ. That
    // is why no number is named: 2x=6 and 5x=10 are divided by 2 and by 5.
    en: (x) => `We isolate ${x} everywhere: we divide by its coefficient.`,
    es: (x) => `Despejamos ${x} en cada caso: dividimos entre su coeficiente.`,
    fr: (x) => `On isole ${x} partout : on divise par son coefficient.`,
  },
  SOLVE_AXELEMENT_COMP_B_isolonslinconnue: {
    // The invitation takes the same arguments in the same order as its "We isolate" counterpart
    // above, so either one can be used without rearranging them.
    en: (x, a) => `Let's isolate ${x}: we divide each side by ${a}.`,
    es: (x, a) => `Despejemos ${x}: dividimos cada lado entre ${a}.`,
    fr: (x, a) => `Isolons ${x} : divisons chaque côté par ${a}.`,
  },
  SOLVE_AXELEMENT_COMP_B_isolonslinconnuemultiplions: {
    // As in the statement form, the second value must already be inverted. Passing the coefficient
    // {2}/{3} itself would announce a multiplication that leaves {4}/{9} in front of the unknown
    // instead of 1.
    en: (x, inverse) => `Let's isolate ${x}: we multiply each side by ${inverse}.`,
    es: (x, inverse) => `Despejemos ${x}: multiplicamos cada lado por ${inverse}.`,
    fr: (x, inverse) => `Isolons ${x} : multiplions chaque côté par ${inverse}.`,
  },
  SOLVE_AXELEMENT_COMP_B_isolonslinconnuepartout: {
    en: (x) => `Let's isolate ${x} everywhere: we divide by its coefficient.`,
    es: (x) => `Despejemos ${x} en cada caso: dividimos entre su coeficiente.`,
    fr: (x) => `Isolons ${x} partout : divisons par son coefficient.`,
  },
  SOLVE_AXELEMENT_COMP_B_attentionondoitchangerlesensdelinegaliteici: {
    en: "Careful, we have to reverse the inequality sign here!",
    es: "¡Cuidado, aquí hay que cambiar el sentido de la desigualdad!",
    fr: "Attention, on doit changer le sens de l'inégalité ici !",
  },
  SOLVE_AXELEMENT_COMP_B_attentionlaouondiviseparunnombrenegatif: {
    en: "Careful: wherever we divide by a negative number, we have to reverse the inequality sign!",
    es: "¡Cuidado, al dividir entre un número negativo hay que cambiar el sentido de la desigualdad!",
    fr: "Attention, là où l'on divise par un nombre négatif, on doit changer le sens de l'inégalité !",
  },
  SOLVE_AXELEMENT_COMP_B_onsouhaiteavoir: {
    // `sign` is the comparison symbol of the current line, so the sentence serves equations and
    // inequalities alike. It states the aim without saying which side, leaving that to the other
    // sentences.
    en: (x, sign) => `We want ${x} ALL ALONE on one side of the ${sign} sign.`,
    es: (x, sign) => `Queremos tener ${x} Y NADA MÁS a un lado del signo ${sign}.`,
    fr: (x, sign) => `On souhaite avoir ${x} TOUT SEUL d'un côté du signe ${sign}.`,
  },
  SOLVE_AXELEMENT_COMP_B_cestpareilque: {
    // This makes a hidden coefficient visible before it is removed. For example, -x is the same as
    // -1*x, which shows that there is a -1 to divide by.
    en: (term, product) => `${term} is the same as ${product}.`,
    es: (term, product) => `${term} es lo mismo que ${product}.`,
    fr: (term, product) => `${term}, c'est la même chose que ${product}.`,
  },
  SOLVE_AXELEMENT_COMP_B_comme: {
    // One coefficient fills several slots, because the text follows it from the left side to the
    // right. With 3x=12, the 3 multiplies x at first, cancels on the left once both sides are
    // divided by 3, and ends up as the divisor in {12}/{3}.
    en: (x, a) =>
      `Since ${a} MULTIPLIES ${x}, we MOVE IT TO THE RIGHT BY DIVIDING the left AND the right by ${a}.<br><br>ON THE LEFT, ${a} cancels out, and only ${x} is left. THAT'S THE WHOLE POINT :]<br><br>ON THE RIGHT, ${a} is back, but now it divides.`,
    es: (x, a) =>
      `Como ${a} MULTIPLICA a ${x}, PASA A LA DERECHA DIVIDIENDO: dividimos la izquierda Y la derecha entre ${a}.<br><br>A LA IZQUIERDA, ${a} se simplifica y solo queda ${x}. ¡ESE ES EL OBJETIVO! :]<br><br>A LA DERECHA, ${a} queda dividiendo.`,
    fr: (x, a) =>
      `Comme ${a} est EN FACTEUR de ${x}, on le PASSE À DROITE EN DIVISANT à gauche ET à droite par ${a}.<br><br>À GAUCHE, les ${a} vont se simplifier et il ne restera plus que ${x}. C'EST LE BUT de la manœuvre :] !<br><br>À DROITE, on retrouve ce coefficient ${a} 'inversé' : il divise.`,
  },
  SOLVE_AXELEMENT_COMP_B_dailleursonpourraittresbienmultiplieragaucheetadroiteparenleveraitledelagaucheaussi:
    {
      en: "(We could just as well multiply the left and the right by -1: that would remove the MINUS from the left too.)",
      es: "(También podríamos multiplicar la izquierda y la derecha por -1: así también desaparece el MENOS de la izquierda.)",
      fr: "(D'ailleurs, on pourrait très bien multiplier à gauche et à droite par -1 : ça enlèverait le MOINS de la gauche aussi.)",
    },
  SOLVE_AXELEMENT_COMP_B_pourcelailfautenleverle: {
    // Three values are needed, and `inverse` must really be the reciprocal of `a`, as the text
    // says that the two cancel out. {2}/{3} with {3}/{2} works because their product is 1; any
    // other pair would make the explanation false.
    en: (x, a, inverse) =>
      `To get there, we remove the coefficient ${a} from the left BY MULTIPLYING BY ITS RECIPROCAL, which is ${inverse}.<br>We have to multiply the left AND the right by ${inverse}, not just one side, or we'd mess everything up!<br><br>ON THE LEFT, ${a} and ${inverse} cancel out, and only ${x} is left. THAT'S THE WHOLE POINT :]<br><br>ON THE RIGHT, we now multiply by ${inverse}.`,
    es: (x, a, inverse) =>
      `Para ello, quitamos el coeficiente ${a} de la izquierda MULTIPLICANDO POR SU INVERSO, que es ${inverse}.<br>Hay que multiplicar la izquierda Y la derecha por ${inverse}, no solo un lado: si no, ¡lo estropeamos todo!<br><br>A LA IZQUIERDA, ${a} y ${inverse} se simplifican y solo queda ${x}. ¡ESE ES EL OBJETIVO! :]<br><br>A LA DERECHA, ${inverse} queda multiplicando.`,
    fr: (x, a, inverse) =>
      `Pour cela, il faut enlever le coefficient ${a} de la gauche EN MULTIPLIANT PAR SON INVERSE, qui est ${inverse} !<br>Il faut multiplier à gauche ET à droite par ${inverse}, pas seulement d'un côté, sinon on chamboule tout !<br><br>À GAUCHE, le ${a} et le ${inverse} vont se simplifier et il ne restera plus que ${x}. C'EST LE BUT de la manœuvre :] !<br><br>À DROITE, on retrouve ${inverse} en facteur.`,
  },
  SOLVE_AXELEMENT_COMP_B_attentiontoutdememenoublionspasdechangerlesensdelinegaliteici: {
    // The text states as a fact that `a` is negative, so it fits only when the sign is known. For
    // -3x＜12, dividing by -3 gives x＞-4: 0 satisfies both forms, which it would not do if the sign
    // had been left as x＜-4.
    en: (a) =>
      `Why reverse the sign? When you MULTIPLY or DIVIDE both sides BY A NEGATIVE NUMBER, their order changes: 2＜3, but -2＞-3.<br><br>That's the case here, because ${a} is negative.`,
    es: (a) =>
      `La regla es: cuando MULTIPLICAS o DIVIDES los dos lados de una inecuación POR UN NÚMERO NEGATIVO, hay que cambiar su sentido.<br>Por ejemplo, 2＜3, pero -2＞-3.<br><br>Es lo que pasa aquí, porque ${a} es negativo.`,
    fr: (a) =>
      `La règle est : quand on MULTIPLIE ou DIVISE une inéquation à gauche et à droite PAR UN NOMBRE NÉGATIF, il faut changer le sens de l'inégalité.<br><br>Ici, c'est le cas, car ${a} est négatif.`,
  },
  SOLVE_AXELEMENT_COMP_B_ongardelesensdelinegalitecaronmulitplieoudiviseparunnombrepositificieneffet:
    {
      // This is the counterpart for a coefficient known to be positive: 3x＜12 becomes x＜4 with its
      // sign unchanged. The parentheses mark it as a side remark, since nothing special happens.
      en: (a) => `(We don't reverse the inequality sign, because ${a} is positive.)`,
      es: (a) => `(Mantenemos el sentido de la desigualdad, porque ${a} es positivo.)`,
      fr: (a) => `(On garde le sens de l'inégalité, car ${a} est positif.)`,
    },
  SOLVE_AXELEMENT_COMP_B_attentiononaconservelesensdelinegaliteicicaronaque: {
    // This one is for a coefficient whose sign can't be read off, such as a letter m. From m*x＜6
    // the step writes x＜{6}/{m}, which holds for m=2; for m=-2 the result would be x＞-3, so the
    // assumption has to be told to the reader.
    en: (a) =>
      `(CAREFUL, we didn't reverse the inequality sign here, because we ASSUMED that ${a} is positive. It's up to you to check that in your exercise: if it's negative, the sign has to be reversed!)`,
    es: (a) =>
      `(CUIDADO, aquí hemos mantenido el sentido de la desigualdad porque hemos SUPUESTO que ${a} es positivo. Te toca a ti comprobarlo en tu ejercicio: si no lo es, ¡hay que cambiar el sentido de la desigualdad!)`,
    fr: (a) =>
      `(ATTENTION, on a conservé le sens de l'inégalité ici, car on a SUPPOSÉ que ${a} est strictement positif. C'est à toi de le vérifier dans ton exercice, sinon il faut changer le sens de l'inégalité !)`,
  },
  SOLVE_AXELEMENT_COMP_B_seulementsidifferentdezero: {
    // This warning also concerns letters, but it is about zero rather than the sign, so it matters
    // for equations too. Dividing m*x=6 by m has no meaning when m=0, whereas a coefficient like 3
    // needs no such remark.
    en: (a) =>
      `(CAREFUL, we can only divide by ${a} if it isn't 0. It's up to you to check that in your exercise!)`,
    es: (a) =>
      `(CUIDADO, solo podemos dividir entre ${a} si no es igual a 0. ¡Te toca a ti comprobarlo en tu ejercicio!)`,
    fr: (a) =>
      `(ATTENTION, on ne peut diviser par ${a} que si ce n'est pas égal à 0. C'est à toi de le vérifier dans ton exercice !)`,
  },
  FACTOR_LHS_WITH_X_ELEMENT_factorisonspar: {
    // `x` here is the common factor to be pulled out, before any division takes place. With m*x+2x
    // it prepares x*(m+2), after which the parentheses act as the coefficient.
    en: (x) => `Let's factor out ${x}.`,
    es: (x) => `Saquemos factor común ${x}.`,
    fr: (x) => `Factorisons par ${x}.`,
  },
  FACTOR_LHS_WITH_X_ELEMENT_agauchenousavonslasomme: {
    // The sum comes first and the common factor second, the reverse of the checking entry further
    // down. The claim that the factor stands in EACH term must hold: it does for m*x-2x, which
    // gives x*(m-2) with the minus kept, but not for m*x+2, where the 2 has no x to give up.
    en: (sum, x) =>
      `On the left, ${x} stands in EACH term of the sum ${sum}.<br>So we FACTOR: we write the sum as a PRODUCT (a multiplication), with ${x} as its 1st factor.<br><br>The 2nd factor stands in parentheses: it's what is left of each term (tap here: it gets circled in blue-green), WITH ITS SIGN.`,
    // The explanation mentions a highlight that appears on a tap. The texts hold no colour
    // themselves, so this wording depends on the display and has to change together with it.
    es: (sum, x) =>
      `A la izquierda tenemos la suma ${sum}.<br>Vemos ${x} en CADA término de esta suma. Así que FACTORIZAMOS: escribimos un PRODUCTO (una multiplicación) con ${x} como primer FACTOR.<br><br>El segundo factor es un paréntesis: dentro ponemos lo que queda de cada término (toca aquí y lo verás rodeado en verde azulado), CONSERVANDO los SIGNOS.`,
    fr: (sum, x) =>
      `À gauche, nous avons la somme ${sum}.<br>Nous voyons ${x} dans CHAQUE terme de cette somme. Donc on FACTORISE, c'est-à-dire qu'on crée un PRODUIT (une multiplication) en mettant ${x} comme 1er FACTEUR.<br><br>Le 2e facteur, c'est donc la parenthèse : à l'intérieur, il te suffit de mettre les 'restes' de chaque terme (touche ici : ils sont entourés en bleu-vert), en GARDANT les SIGNES.`,
  },
  FACTOR_LHS_WITH_X_ELEMENT_ilreste1: {
    // This is needed when one term is the bare unknown. In m*x+x, taking x out of the second term
    // leaves 1 and not nothing, so the result is x*(m+1); writing x*(m) would lose a term.
    en: (x) => `Of ${x} alone, 1 is left, because ${x} is 1*${x}.`,
    es: (x) => `Donde solo había ${x}, queda 1, porque ${x} es 1*${x}.`,
    fr: (x) => `De ${x} tout seul, il reste 1, car ${x}, c'est 1*${x}.`,
  },
  FACTOR_LHS_WITH_X_ELEMENT_verificationtupeuxtoujourstafactorisationenappliquantladistributivite: {
    // The factor comes first here, then the sum as it stood before factoring. Multiplying x by m
    // and by -2 in x*(m-2) gives back m*x-2x, and that original sum is what has to be passed as
    // `sum`.
    en: (x, sum) =>
      `You can always CHECK the result with the distributive property: multiply ${x} by each term in the parentheses, and you get ${sum} again.`,
    es: (x, sum) =>
      `Comprobación: siempre puedes VERIFICAR tu factorización con la propiedad distributiva.<br>Si multiplicas ${x} por cada término del paréntesis, vuelves a tener el miembro izquierdo del principio: ${sum}.`,
    fr: (x, sum) =>
      `Tu peux toujours VÉRIFIER ta factorisation en appliquant la distributivité.<br>Si tu multiplies chaque terme entre parenthèses par ${x}, tu vas retrouver le membre de gauche de départ : ${sum} !`,
  },
  FACTOR_LHS_WITH_X_ELEMENT_onfactorisepar: {
    // This is the statement form of "Let's factor out" and takes the same single argument.
    en: (x) => `We factor out ${x}.`,
    es: (x) => `Sacamos factor común ${x}.`,
    fr: (x) => `On factorise par ${x}.`,
  },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_onchangelesmembresdecote: {
    en: "We swap the two sides.",
    es: "Cambiamos los miembros de lado.",
    fr: "On change les membres de côté.",
  },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_celapermetdavoirlinconnue: {
    // The sentence is true only after a swap that moves the unknown from right to left, as in 6=2x
    // becoming 2x=6. It also tells the reader that the swap is a convenience, since 6=2x can be
    // solved as it stands.
    en: (x) => `That puts ${x} on the left.<br>You don't have to do it, but it's worth it ;)`,
    es: (x) => `¡Así tenemos ${x} a la izquierda!<br>No es obligatorio, pero vale la pena ;)`,
    fr: (x) =>
      `Cela permet d'avoir ${x} à gauche !<br>Ce n'est pas obligatoire, mais c'est intéressant de le faire ;)`,
  },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_eneffetnotreinconnueestadroiteetsoncoefficientestpositifcest:
    {
      // This gives the reason for swapping instead of moving terms. In 6=2x the coefficient 2 is
      // already positive, so after the swap one division finishes the work; subtracting 2x from
      // both sides would bring in a minus to deal with. `a` must therefore be positive.
      en: (x, a) =>
        `The coefficient of ${x} is positive (it's ${a}), so it will be easy to isolate ${x} afterwards.`,
      es: (x, a) =>
        `El coeficiente de ${x} es positivo (es ${a}), así que después será fácil despejar ${x}.`,
      fr: (x, a) =>
        `En effet, le coefficient de ${x} est positif (c'est ${a}). On va pouvoir isoler ${x} facilement par la suite.`,
    },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_cenestpasungroschangementonnechangerienenfaitonjustel: {
    // `before` and `after` are the complete lines on either side of the swap, such as 6=2x and
    // 2x=6. The wording speaks of an equation, whose sign looks the same in both directions, so
    // inequalities have the entry below.
    en: (before, after) =>
      `It's no big change: ${before} says the same as ${after}. We just read the equation from right to left.`,
    es: (before, after) =>
      `${before} dice lo mismo que ${after}: solo leemos la ecuación de derecha a izquierda.`,
    fr: (before, after) =>
      `Ce n'est pas un gros changement : ${before} dit la même chose que ${after}. On lit juste l'équation de droite à gauche.`,
  },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_lesignesetourneaussi: {
    // For an inequality, `after` must already have its sign turned round: 5＜x reads from right to
    // left as x＞5. This has nothing to do with multiplying by a negative number; the sign turns
    // because the two sides have changed places.
    en: (before, after) =>
      `${before} says the same as ${after}: we read it from right to left, so the sign turns round with it.`,
    es: (before, after) =>
      `${before} dice lo mismo que ${after}: leemos la desigualdad de derecha a izquierda, así que el signo se da la vuelta con ella.`,
    fr: (before, after) =>
      `${before} dit la même chose que ${after} : on lit l'inégalité de droite à gauche, alors le signe se retourne avec elle.`,
  },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_changeonslesmembresdecote: {
    en: "Let's swap the two sides.",
    es: "Cambiemos los miembros de lado.",
    fr: "Changeons les membres de côté.",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_laconstante: {
    en: "the constant",
    es: "la constante",
    fr: "la constante",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_lesconstantes: {
    en: "the constants",
    es: "las constantes",
    fr: "les constantes",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_droite: { en: "right", es: "derecha", fr: "droite" },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_gauche: { en: "left", es: "izquierda", fr: "gauche" },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_passonslaconstantea: {
    // `constants` takes "the constant" or "the constants", and `side` takes "right" or "left",
    // from the fragments above. The sentence adds its own article before the side where the
    // language wants one, so `side` must be the bare word.
    en: (constants, side) => `Let's move ${constants} to the ${side}.`,
    es: (constants, side) => `Pasemos ${constants} a la ${side}.`,
    fr: (constants, side) => `Passons ${constants} à ${side}.`,
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_onpasselaconstantea: {
    // The statement form has the same two slots. The side is left open because constants usually
    // go right, but go left when a zero is wanted on the right.
    en: (constants, side) => `We move ${constants} to the ${side}.`,
    es: (constants, side) => `Pasamos ${constants} a la ${side}.`,
    fr: (constants, side) => `On passe ${constants} à ${side}.`,
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_onsoustrait: {
    // `a` is what gets subtracted, so it comes without the plus that stands before it in the line:
    // for x+3=5, pass 3 to read "We subtract 3 from each side."
    en: (a) => `We subtract ${a} from each side.`,
    es: (a) => `Restamos ${a} en cada lado.`,
    fr: (a) => `On soustrait ${a} de chaque côté.`,
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_onajoute: {
    // For x-3=5 the argument is 3 and not -3, since the minus is already expressed by adding.
    // Passing the signed term would announce adding -3, which moves further away from x alone.
    en: (a) => `We add ${a} to each side.`,
    es: (a) => `Sumamos ${a} en cada lado.`,
    fr: (a) => `On ajoute ${a} de chaque côté.`,
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_lebutestdeplacertoutesleset: {
    en: "The goal is to have ALL the CONSTANTS on the RIGHT and the UNKNOWN on the LEFT :)",
    es: "El objetivo es poner TODAS las CONSTANTES a la DERECHA y la INCÓGNITA a la IZQUIERDA :)",
    fr: "Le but est de placer TOUTES les CONSTANTES à DROITE et l'INCONNUE à GAUCHE :) !",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_comptecommeuneconstante: {
    // This is for letters that are not being solved for. In x+m=5 with x as the unknown, m moves
    // to the right like a number and gives x=5-m.
    en: (a) => `(Here ${a} counts as a constant too: it isn't the unknown.)`,
    es: (a) => `(Aquí ${a} también cuenta como una constante: no es la incógnita.)`,
    fr: (a) => `(Ici, ${a} compte aussi comme une constante : ce n'est pas l'inconnue.)`,
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_inequation: {
    en: "inequality",
    es: "inecuación",
    fr: "inéquation",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_equation: {
    en: "equation",
    es: "ecuación",
    fr: "équation",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_commeilyadespuissancesaudessusdelinconnuelebutestde: {
    // The slot takes the word "equation" or "inequality", not a formula. Both English words start
    // with a vowel sound, which suits the fixed "An", and their Spanish and French forms are
    // feminine, which suits "una" and "une". The aim differs from the usual one: {x}^{2}+2x=3
    // becomes {x}^{2}+2x-3=0, with nothing left on the right.
    en: (equation) =>
      `Since the unknown is raised to a power, the goal is to move EVERYTHING to the LEFT :)<br>An ${equation} with ZERO on the right is easier to solve.`,
    es: (equation) =>
      `Como la incógnita está elevada a una potencia, el objetivo es pasar TODO a la IZQUIERDA :)<br>Así obtendremos una ${equation} polinómica con CERO a la derecha.`,
    fr: (equation) =>
      `Comme l'inconnue est élevée à une puissance, le but est de TOUT passer à GAUCHE :) !<br>Comme ça, on obtiendra une ${equation} polynomiale avec ZÉRO à droite.`,
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_puisquilyadesfractions: {
    en: "Since the unknown stands in a denominator, the goal is to move EVERYTHING to the left AND to put it OVER THE SAME DENOMINATOR there.<br>With a zero on the right, we can then study the sign of the left side.",
    es: "Como hay fracciones con la incógnita en el denominador, el objetivo es pasar TODO a la izquierda Y PONERLO TODO CON EL MISMO DENOMINADOR.<br>Con un cero a la derecha, podremos estudiar después el signo de la expresión de la izquierda.<br><br>¡Empecemos por pasar las constantes a la izquierda!",
    fr: "Puisqu'il y a des fractions avec l'inconnue au dénominateur, le but est de TOUT passer à gauche ET de TOUT METTRE AU MÊME DÉNOMINATEUR à gauche.<br>Avec un zéro à droite, on pourra ensuite étudier le signe de l'expression de gauche.<br><br>Commençons par passer les constantes à gauche !",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_exemplexa: {
    // The five arguments follow the order of the work: the number, where it goes, then the line
    // before, during and after. With 3, "right", x+3=5, x+3-3=5-3 and x=2, the middle line shows
    // the subtraction on both sides, which is what explains why the 3 disappears from the left.
    en: (a, side, before, during, after) =>
      `For example, in ${before}, we SUBTRACT ${a} from EACH SIDE to move it to the ${side}.<br>That gives ${during}, which is ${after}.`,
    es: (a, side, before, during, after) =>
      `Por ejemplo, en ${before}, para pasar ${a} a la ${side}, RESTAMOS ${a} en CADA LADO.<br>Eso da ${during}, es decir, ${after}.`,
    fr: (a, side, before, during, after) =>
      `Exemple ${before} : pour passer ${a} à ${side}, on SOUSTRAIT ${a} de CHAQUE CÔTÉ.<br>Cela donne ${during}, ce qui donnera ${after}.`,
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_exemplexmoinsa: {
    // This mirrors the example above for a subtracted number and has the same argument order: 3,
    // "right", x-3=5, x-3+3=5+3 and x=8. Pick between the two by the sign in front of the number,
    // as the verb and the middle line must agree.
    en: (a, side, before, during, after) =>
      `For example, in ${before}, we ADD ${a} to EACH SIDE to move it to the ${side}.<br>That gives ${during}, which is ${after}.`,
    es: (a, side, before, during, after) =>
      `Por ejemplo, en ${before}, para pasar ${a} a la ${side}, SUMAMOS ${a} en CADA LADO.<br>Eso da ${during}, es decir, ${after}.`,
    fr: (a, side, before, during, after) =>
      `Exemple ${before} : pour passer ${a} à ${side}, on AJOUTE ${a} de CHAQUE CÔTÉ.<br>Cela donne ${during}, ce qui donnera ${after}.`,
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_onabienreussiapasserleadelagaucheversladroitemaistuvoisque:
    {
      // `term` and `opposite` carry their signs, unlike the bare number in the two examples above:
      // +3 leaving the left arrives on the right as -3. `from` and `to` are the bare side words
      // and must differ. English names the sides before the term and Spanish after it, so the
      // order of the slots in the text is no guide to the order of the arguments.
      en: (term, from, to, opposite) =>
        `CAREFUL: on its way from the ${from} to the ${to}, the term has CHANGED ITS SIGN.<br>${term} has become ${opposite}.`,
      es: (term, from, to, opposite) =>
        `Hemos pasado ${term} de la ${from} a la ${to}, pero CUIDADO, el SIGNO de delante ha CAMBIADO:<br>${term} se ha convertido en ${opposite}.`,
      fr: (term, from, to, opposite) =>
        `On a bien réussi à passer ${term} de la ${from} vers la ${to}, mais ATTENTION, tu vois que le SIGNE devant a CHANGÉ :<br>${term} est devenu ${opposite} !`,
    },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_anoterqueajouterousoustraireunnombredechaquecoteduneinegalitenechangepassonsens:
    {
      en: "Adding or subtracting a number on both sides never reverses the inequality sign.",
      es: "Fíjate: sumar o restar un número en los dos lados de una desigualdad no cambia su sentido.",
      fr: "À noter qu'ajouter ou soustraire un nombre de chaque côté d'une inégalité ne change pas son sens.",
    },
  PASS_XELEMENTS_TO_LHS_IF_NECESSARY_passonsletermeaveclinconnueagauche: {
    en: "Let's move the term with the unknown to the left.",
    es: "Pasemos el término con la incógnita a la izquierda.",
    fr: "Passons le terme avec l'inconnue à gauche.",
  },
  PASS_XELEMENTS_TO_LHS_IF_NECESSARY_passonslestermesaveclinconnueagauche: {
    en: "Let's move the terms with the unknown to the left.",
    es: "Pasemos los términos con la incógnita a la izquierda.",
    fr: "Passons les termes avec l'inconnue à gauche.",
  },
  PASS_XELEMENTS_TO_LHS_IF_NECESSARY_onpasseletermeaveclinconnueagauche: {
    en: "We move the term with the unknown to the left.",
    es: "Pasamos el término con la incógnita a la izquierda.",
    fr: "On passe le terme avec l'inconnue à gauche.",
  },
  PASS_XELEMENTS_TO_LHS_IF_NECESSARY_onpasselestermesaveclinconnueagauche: {
    en: "We move the terms with the unknown to the left.",
    es: "Pasamos los términos con la incógnita a la izquierda.",
    fr: "On passe les termes avec l'inconnue à gauche.",
  },
  PASS_XELEMENTS_TO_LHS_IF_NECESSARY_5plusdinconnueadroiteonlesaregroupeesagauche: {
    en: "The goal is to have no unknown left on the RIGHT: we gather them all on the LEFT :)",
    es: "El objetivo es que no quede ninguna incógnita a la DERECHA: las reunimos todas a la IZQUIERDA :)",
    fr: "Le but est de ne plus avoir d'inconnue à DROITE : on les regroupe toutes à GAUCHE :) !",
  },
} satisfies Record<string, Text>;
