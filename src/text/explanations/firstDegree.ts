import type { Text } from "../language";

export const firstDegreeTexts = {
  SOLVE_AXELEMENT_COMP_B_egal: { en: "equals", es: "igual", fr: "égal" },
  SOLVE_AXELEMENT_COMP_B_inferieurouegal: {
    en: "less than or equal",
    es: "menor o igual",
    fr: "inférieur ou égal",
  },
  SOLVE_AXELEMENT_COMP_B_superieurouegal: {
    en: "greater than or equal",
    es: "mayor o igual",
    fr: "supérieur ou égal",
  },
  SOLVE_AXELEMENT_COMP_B_superieurstrict: {
    en: "strictly greater",
    es: "mayor que",
    fr: "supérieur strict",
  },
  SOLVE_AXELEMENT_COMP_B_inferieurstrict: {
    en: "strictly less",
    es: "menor que",
    fr: "inférieur strict",
  },
  SOLVE_AXELEMENT_COMP_B_onisolelinconnue: {
    en: "We isolate ",
    es: "Despejamos ",
    fr: "On isole ",
  },
  SOLVE_AXELEMENT_COMP_B_isolonslinconnue: {
    en: "Let's isolate ",
    es: "Despejemos ",
    fr: "Isolons ",
  },
  SOLVE_AXELEMENT_COMP_B_linconnue: { en: "the unknown ", es: "la incógnita ", fr: "l'inconnue " },
  SOLVE_AXELEMENT_COMP_B_attentionondoitchangerlesensdelinegaliteici: {
    en: "Careful, we have to reverse the inequality here!",
    es: "¡Cuidado, aquí hay que cambiar el sentido de la desigualdad!",
    fr: "Attention, on doit changer le sens de l'inégalité ici !",
  },
  SOLVE_AXELEMENT_COMP_B_onsouhaiteavoir: {
    en: "We want ",
    es: "Queremos tener ",
    fr: "On souhaite avoir ",
  },
  SOLVE_AXELEMENT_COMP_B_toutseulduncotedu: {
    en: " ALL ALONE on one side of the symbol for ",
    es: " Y NADA MÁS a un lado del signo ",
    fr: " TOUT SEUL d'un côté du signe ",
  },
  SOLVE_AXELEMENT_COMP_B_comme: { en: "Since ", es: "Como ", fr: "Comme " },
  SOLVE_AXELEMENT_COMP_B_estenfacteurde: {
    en: " MULTIPLIES ",
    es: " MULTIPLICA a ",
    fr: " est EN FACTEUR de ",
  },
  SOLVE_AXELEMENT_COMP_B_onleagaucheadroitepar: {
    en: ", we MOVE IT TO THE RIGHT BY DIVIDING the left AND the right by ",
    es: ", lo PASAMOS A LA DERECHA DIVIDIENDO la izquierda Y la derecha entre ",
    fr: ", on le PASSE À DROITE EN DIVISANT à gauche ET à droite par ",
  },
  SOLVE_AXELEMENT_COMP_B_dailleursonpourraittresbienmultiplieragaucheetadroiteparenleveraitledelagaucheaussi:
    {
      en: "(We could just as well multiply the left and the right by -1: that would remove the MINUS from the left too.)",
      es: "(También podríamos multiplicar la izquierda y la derecha por -1: eso quitaría igualmente el MENOS de la izquierda.)",
      fr: "(D'ailleurs, on pourrait très bien multiplier à gauche et à droite par -1 : ça enlèverait le MOINS de la gauche aussi.)",
    },
  SOLVE_AXELEMENT_COMP_B_agaucheles: {
    en: "ON THE LEFT, ",
    es: "A LA IZQUIERDA, ",
    fr: "À GAUCHE, les ",
  },
  SOLVE_AXELEMENT_COMP_B_vontsesimplifieretilneresteraplusque: {
    en: " cancels out, and only ",
    es: " se simplifica y solo queda ",
    fr: " vont se simplifier et il ne restera plus que ",
  },
  SOLVE_AXELEMENT_COMP_B_cestlebutdelamanœuvre: {
    en: " is left. THAT'S THE WHOLE POINT :] !",
    es: ". ¡ESE ES EL OBJETIVO de la maniobra :] !",
    fr: ". C'EST LE BUT de la manœuvre :] !",
  },
  SOLVE_AXELEMENT_COMP_B_adroiteonretrouvececoefficient: {
    en: "ON THE RIGHT, the coefficient ",
    es: "A LA DERECHA, encontramos este coeficiente ",
    fr: "À DROITE, on retrouve ce coefficient ",
  },
  SOLVE_AXELEMENT_COMP_B_inverse: {
    en: " turns up 'inverted': it divides.",
    es: " 'invertido': ahora divide.",
    fr: " 'inversé' : il divise.",
  },
  SOLVE_AXELEMENT_COMP_B_pourcelailfautenleverle: {
    en: "To get there, we remove its coefficient ",
    es: "Para ello, ¡hay que quitar su coeficiente ",
    fr: "Pour cela, il faut enlever son coefficient ",
  },
  SOLVE_AXELEMENT_COMP_B_delagaucheenmultipliantparsoninversequiest: {
    en: " from the left BY MULTIPLYING BY ITS INVERSE, which is ",
    es: " de la izquierda MULTIPLICANDO POR SU INVERSO, que es ",
    fr: " de la gauche EN MULTIPLIANT PAR SON INVERSE, qui est ",
  },
  SOLVE_AXELEMENT_COMP_B_ilfautmultiplieragaucheadroitepar: {
    en: "We have to multiply the left AND the right by ",
    es: "Hay que multiplicar la izquierda Y la derecha por ",
    fr: "Il faut multiplier à gauche ET à droite par ",
  },
  SOLVE_AXELEMENT_COMP_B_passeulementduncotesinononchamboulelequation: {
    en: ", not just one side, or we'd mess everything up!",
    es: ", no solo un lado: ¡si no, lo desbaratamos todo!",
    fr: ", pas seulement d'un côté, sinon on chamboule tout !",
  },
  SOLVE_AXELEMENT_COMP_B_agauchele: {
    en: "ON THE LEFT, ",
    es: "A LA IZQUIERDA, ",
    fr: "À GAUCHE, le ",
  },
  SOLVE_AXELEMENT_COMP_B_etle: { en: " and ", es: " y ", fr: " et le " },
  SOLVE_AXELEMENT_COMP_B_vontsesimplifieretilneresteraplusque2: {
    en: " cancel out, and only ",
    es: " se simplifican y solo queda ",
    fr: " vont se simplifier et il ne restera plus que ",
  },
  SOLVE_AXELEMENT_COMP_B_adroiteonretrouve: {
    en: "ON THE RIGHT, we find ",
    es: "A LA DERECHA, encontramos ",
    fr: "À DROITE, on retrouve ",
  },
  SOLVE_AXELEMENT_COMP_B_enfois: { en: " as a factor.", es: " como factor.", fr: " en facteur." },
  SOLVE_AXELEMENT_COMP_B_attentiontoutdememenoublionspasdechangerlesensdelinegaliteici: {
    en: "Careful though, let's not forget to reverse the inequality here!",
    es: "Pero cuidado, ¡no olvidemos cambiar aquí el sentido de la desigualdad!",
    fr: "Attention tout de même, n'oublions pas de changer le sens de l'inégalité ici !",
  },
  SOLVE_AXELEMENT_COMP_B_laregleestquandonouuneinequationagaucheetadroiteilfautchangerlesens: {
    en: "The rule is: when you MULTIPLY or DIVIDE both sides of an inequality BY A NEGATIVE NUMBER, you have to reverse it.",
    es: "La regla es: cuando MULTIPLICAS o DIVIDES los dos lados de una inecuación POR UN NÚMERO NEGATIVO, hay que cambiar su sentido.",
    fr: "La règle est : quand on MULTIPLIE ou DIVISE une inéquation à gauche et à droite PAR UN NOMBRE NÉGATIF, il faut changer le sens de l'inégalité.",
  },
  SOLVE_AXELEMENT_COMP_B_icicestlecascar: {
    en: "That's the case here, because ",
    es: "Es lo que pasa aquí, porque ",
    fr: "Ici, c'est le cas, car ",
  },
  SOLVE_AXELEMENT_COMP_B_onmultipliepar: {
    en: "we multiply by ",
    es: "multiplicamos por ",
    fr: "on multiplie par ",
  },
  SOLVE_AXELEMENT_COMP_B_ondivisepar: {
    en: "we divide by ",
    es: "dividimos entre ",
    fr: "on divise par ",
  },
  SOLVE_AXELEMENT_COMP_B_nombrenegatif: {
    en: " (a negative number)",
    es: " (número negativo)",
    fr: " (nombre négatif)",
  },
  SOLVE_AXELEMENT_COMP_B_ongardelesensdelinegalitecaronmulitplieoudiviseparunnombrepositificieneffet:
    {
      en: "(We don't reverse the inequality, because here we multiply or divide by a positive number: ",
      es: "(Mantenemos el sentido de la desigualdad, porque aquí multiplicamos o dividimos por un número positivo: ",
      fr: "(On garde le sens de l'inégalité, car on multiplie ou divise par un nombre positif ici. En effet, ",
    },
  SOLVE_AXELEMENT_COMP_B_estpositif: {
    en: " is positive.)",
    es: " es positivo.)",
    fr: " est positif.)",
  },
  SOLVE_AXELEMENT_COMP_B_attentiononaconservelesensdelinegaliteicicaronaque: {
    en: "(CAREFUL, we didn't reverse the inequality here, because we ASSUMED that ",
    es: "(CUIDADO, aquí hemos mantenido el sentido de la desigualdad porque hemos SUPUESTO que ",
    fr: "(ATTENTION, on a conservé le sens de l'inégalité ici, car on a SUPPOSÉ que ",
  },
  SOLVE_AXELEMENT_COMP_B_etaitpositifmaiscestatoideleverifierdanstonexercicesinonilfautchangerlesensdelinegalite:
    {
      en: " is positive. It's up to you to check that in your exercise: otherwise the inequality has to be reversed!)",
      es: " es positivo. Te toca a ti comprobarlo en tu ejercicio: si no lo es, ¡hay que cambiar el sentido de la desigualdad!)",
      fr: " était positif. Mais c'est à toi de le vérifier dans ton exercice, sinon il faut changer le sens de l'inégalité !)",
    },
  FACTOR_LHS_WITH_X_ELEMENT_factorisonspar: {
    en: "Let's factor out ",
    es: "Saquemos factor común ",
    fr: "Factorisons par ",
  },
  FACTOR_LHS_WITH_X_ELEMENT_agauchenousavonslasomme: {
    en: "On the left we have the sum ",
    es: "A la izquierda tenemos la suma ",
    fr: "À gauche, nous avons la somme ",
  },
  FACTOR_LHS_WITH_X_ELEMENT_nousvoyons: { en: "We see ", es: "Vemos ", fr: "Nous voyons " },
  FACTOR_LHS_WITH_X_ELEMENT_danstermedecettesommeoncestadirequoncreeununfois: {
    en: " in EACH term of this sum. So we FACTOR, that is, we make a PRODUCT (a multiplication) by putting ",
    es: " en CADA término de esta suma. Entonces FACTORIZAMOS, es decir, creamos un PRODUCTO (una multiplicación) poniendo ",
    fr: " dans CHAQUE terme de cette somme. Donc on FACTORISE, c'est-à-dire qu'on crée un PRODUIT (une multiplication) en mettant ",
  },
  FACTOR_LHS_WITH_X_ELEMENT_comme1erfacteur: {
    en: " as the 1st FACTOR.",
    es: " como primer FACTOR.",
    fr: " comme 1er FACTEUR.",
  },
  FACTOR_LHS_WITH_X_ELEMENT_le2emefacteurcestdonclaparenthesealinterieuriltesuffitdemettrelesrestesdechaquetermeicientouresen:
    {
      en: "The 2nd factor is then the parentheses: just put in them what is left of each term, KEEPING the SIGNS.",
      es: "El segundo factor es entonces el paréntesis: dentro solo tienes que poner lo que queda de cada término, CONSERVANDO los SIGNOS.",
      fr: "Le 2ème facteur, c'est donc la parenthèse : à l'intérieur, il te suffit de mettre les 'restes' de chaque terme, en GARDANT les SIGNES.",
    },
  FACTOR_LHS_WITH_X_ELEMENT_verificationtupeuxtoujourstafactorisationenappliquantladistributivite: {
    en: "Check: you can always VERIFY your factoring with the distributive property.",
    es: "Comprobación: siempre puedes VERIFICAR tu factorización con la propiedad distributiva.",
    fr: "Vérification : tu peux toujours VÉRIFIER ta factorisation en appliquant la distributivité.",
  },
  FACTOR_LHS_WITH_X_ELEMENT_situdistribues: {
    en: "If you distribute ",
    es: "Si distribuyes ",
    fr: "Si tu distribues ",
  },
  FACTOR_LHS_WITH_X_ELEMENT_avecchaquetermedanslesparenthesestuvasretrouverlemembredegauchededepart:
    {
      en: " over each term in the parentheses, you get back the left side we started from: ",
      es: " entre los términos del paréntesis, ¡vuelves a tener el miembro izquierdo del principio: ",
      fr: " avec chaque terme dans les parenthèses, tu vas retrouver le membre de gauche de départ : ",
    },
  FACTOR_LHS_WITH_X_ELEMENT_onfactorisepar: {
    en: "We factor out ",
    es: "Sacamos factor común ",
    fr: "On factorise par ",
  },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_inequation: {
    en: "inequality",
    es: "inecuación",
    fr: "inéquation",
  },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_equation: {
    en: "equation",
    es: "ecuación",
    fr: "équation",
  },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_onchangelesmembresdecote: {
    en: "We swap the two sides.",
    es: "Cambiamos los miembros de lado.",
    fr: "On change les membres de côté.",
  },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_celapermetdavoirlinconnue: {
    en: "That puts ",
    es: "¡Así tenemos ",
    fr: "Cela permet d'avoir ",
  },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_agauche: {
    en: " on the left!",
    es: " a la izquierda!",
    fr: " à gauche !",
  },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_cenestpasobligatoiremaiscestinteressantdelefaire: {
    en: "You don't have to do it, but it's worth it ;)",
    es: "No es obligatorio, pero merece la pena ;)",
    fr: "Ce n'est pas obligatoire, mais c'est intéressant de le faire ;)",
  },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_eneffetnotreinconnueestadroiteetsoncoefficientestpositifcest:
    {
      en: "Our unknown is on the right and its coefficient is positive (it's ",
      es: "Nuestra incógnita está a la derecha y su coeficiente es positivo (es ",
      fr: "En effet, notre inconnue est à droite et son coefficient est positif (c'est ",
    },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_onvapouvoirisoler: {
    en: "). We will be able to isolate ",
    es: "). Podremos despejar ",
    fr: "). On va pouvoir isoler ",
  },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_facilementparlasuite: {
    en: " easily afterwards.",
    es: " fácilmente después.",
    fr: " facilement par la suite.",
  },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_cenestpasungroschangementonnechangerienenfaitonjustel: {
    en: "It's no big change. In fact nothing changes, we just REWRITE the ",
    es: "No es un gran cambio. En realidad no cambia nada, solo REESCRIBIMOS la ",
    fr: "Ce n'est pas un gros changement. On ne change rien en fait, on RÉÉCRIT juste l'",
  },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_danslautresens: {
    en: " the other way around.",
    es: " en el otro sentido.",
    fr: " dans l'autre sens.",
  },
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_changeonslesmembresdecote: {
    en: "Let's swap the two sides.",
    es: "Cambiemos los miembros de lado.",
    fr: "Changeons les membres de côté.",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_anoterqueajouterousoustraireunnombredechaquecoteduneinegalitenechangepassonsens:
    {
      en: "Note that adding or subtracting a number on both sides never reverses an inequality.",
      es: "Fíjate: sumar o restar un número en los dos lados de una desigualdad no cambia su sentido.",
      fr: "À noter qu'ajouter ou soustraire un nombre de chaque côté d'une inégalité ne change pas son sens.",
    },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_inequation: {
    en: "inequality",
    es: "inecuación",
    fr: "inéquation",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_equation: {
    en: "equality",
    es: "ecuación",
    fr: "équation",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_droite: { en: "right", es: "derecha", fr: "droite" },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_gauche: { en: "left", es: "izquierda", fr: "gauche" },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_lebutestdeplacertoutesleset: {
    en: "The goal is to put ALL the CONSTANTS on the RIGHT and the UNKNOWN on the LEFT :) !",
    es: "¡El objetivo es poner TODAS las CONSTANTES a la DERECHA y la INCÓGNITA a la IZQUIERDA :) !",
    fr: "Le but est de placer TOUTES les CONSTANTES à DROITE et l'INCONNUE à GAUCHE :) !",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_exemplexa: {
    en: "For example, X+A",
    es: "Por ejemplo X+A",
    fr: "Exemple X+A",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_bpourpasseraadroiteonade: {
    en: "B : to move A to the right, we SUBTRACT A on EACH SIDE.",
    es: "B : para pasar A a la derecha, RESTAMOS A en CADA LADO.",
    fr: "B : pour passer A à droite, on SOUSTRAIT A de CHAQUE CÔTÉ.",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_celadonnexaa: {
    en: "That gives X+A-A",
    es: "Eso da X+A-A",
    fr: "Cela donne X+A-A",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_bacequidonnerax: {
    en: "B-A, which is X",
    es: "B-A, es decir, X",
    fr: "B-A, ce qui donnera X",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_onabienreussiapasserleadelagaucheversladroitemaistuvoisque:
    {
      en: "We did move the +A from the left to the right, but CAREFUL, the SIGN in front of it has CHANGED:",
      es: "Hemos pasado el +A de la izquierda a la derecha, pero CUIDADO, el SIGNO de delante ha CAMBIADO:",
      fr: "On a bien réussi à passer le +A de la gauche vers la droite, mais ATTENTION, tu vois que le SIGNE devant a CHANGÉ :",
    },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_leaestdevenua: {
    en: "+A has become –A!",
    es: "¡+A se ha convertido en –A!",
    fr: "le +A est devenu -A !",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_commeilyadespuissancesaudessusdelinconnuelebutestde: {
    en: "Since the unknown carries powers, the goal is to move EVERYTHING to the LEFT :) !",
    es: "Como la incógnita lleva potencias, ¡el objetivo es pasar TODO a la IZQUIERDA :) !",
    fr: "Comme il y a des puissances au-dessus de l'inconnue, le but est de TOUT passer à GAUCHE :) !",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_commececionobtiendraune: {
    en: "That way we will get a polynomial ",
    es: "Así obtendremos una ",
    fr: "Comme ceci, on obtiendra une ",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_polynomialeaveczeroadroite: {
    en: " with ZERO on the right.",
    es: " polinómica con CERO a la derecha.",
    fr: " polynomiale avec ZÉRO à droite.",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_exemplex: {
    en: "For example, X",
    es: "Ejemplo X",
    fr: "Exemple X",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_bpourpasserbagaucheonsoustraitbde: {
    en: "B : to move B to the left, we SUBTRACT B on EACH SIDE.",
    es: "B : para pasar B a la izquierda, RESTAMOS B en CADA LADO.",
    fr: "B : pour passer B à gauche, on SOUSTRAIT B de CHAQUE CÔTÉ.",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_celadonnex: {
    en: "That gives X",
    es: "Eso da X",
    fr: "Cela donne X",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_bbcequidonnerax: {
    en: "B-B, which is X",
    es: "B-B, es decir, X",
    fr: "B-B, ce qui donnera X",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_onabienreussiapasserlebdeladroiteverslagauchemaisattentiontuvoisque:
    {
      en: "We did move the B from the right to the left, but CAREFUL, the SIGN in front of it has CHANGED:",
      es: "Hemos pasado el B de la derecha a la izquierda, pero CUIDADO, el SIGNO de delante ha CAMBIADO:",
      fr: "On a bien réussi à passer le B de la droite vers la gauche, mais ATTENTION, tu vois que le SIGNE devant a CHANGÉ :",
    },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_lebestdevenub: {
    en: "B has become –B!",
    es: "¡B se ha convertido en –B!",
    fr: "le B est devenu -B !",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_passonslaconstantea: {
    en: "Let's move the constant to the ",
    es: "Pasemos la constante a la ",
    fr: "Passons la constante à ",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_passonslesconstantesa: {
    en: "Let's move the constants to the ",
    es: "Pasemos las constantes a la ",
    fr: "Passons les constantes à ",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_onpasselaconstantea: {
    en: "We move the constant to the ",
    es: "Pasamos la constante a la ",
    fr: "On passe la constante à ",
  },
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_onpasselesconstantesa: {
    en: "We move the constants to the ",
    es: "Pasamos las constantes a la ",
    fr: "On passe les constantes à ",
  },
} satisfies Record<string, Text>;
