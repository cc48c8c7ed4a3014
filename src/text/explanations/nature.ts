import type { Text } from "../language";

export const natureTexts = {
  EXPRESSION_NATURE_estunenombreentiernaturel: {
    en: " is a whole NATURAL NUMBER.",
    es: " es un número NATURAL.",
    fr: " est un nombre entier NATUREL.",
  },
  EXPRESSION_NATURE_rappelonsquelesnombresentiersnaturelssontlesnombresalafois: {
    en: "Remember that the natural numbers are the numbers that are both:",
    es: "Recuerda que los números naturales son los que son a la vez:",
    fr: "Rappelons que les nombres entiers naturels sont les nombres à la fois :",
  },
  EXPRESSION_NATURE_entierscestadiresansvirgulecommeparexemple3ou4: {
    en: "WHOLE, that is to say without a decimal point, like 3 or 4",
    es: "ENTEROS, es decir, sin coma, como 3 o 4",
    fr: "ENTIERS, c'est-à-dire sans virgule, comme par exemple 3 ou 4",
  },
  EXPRESSION_NATURE_et: { en: "and", es: "y", fr: "et" },
  EXPRESSION_NATURE_positifscestadiresuperieursouegala0: {
    en: "POSITIVE, that is to say greater than or equal to 0.",
    es: "POSITIVOS, es decir, mayores o iguales que 0.",
    fr: "POSITIFS, c'est-à-dire supérieurs ou égaux à 0.",
  },
  EXPRESSION_NATURE_cesnombressappellentlesnaturelscarilsnousserventacompterdanslaviedetouslesjours:
    {
      en: "They are called 'natural' because they help us count in everyday life :) !",
      es: "¡Se llaman 'naturales' porque nos sirven para contar en la vida de todos los días :) !",
      fr: "Ces nombres s'appellent les 'naturels' car ils nous servent à compter dans la vie de tous les jours :) !",
    },
  EXPRESSION_NATURE_lensembledesnombresentiersnaturelsestnote: {
    en: "The set of natural or whole numbers is called ",
    es: " El conjunto de los números naturales se denota ",
    fr: "L'ensemble des nombres entiers naturels est noté ",
  },
  EXPRESSION_NATURE_estunenombreentierrelatif: {
    en: " is an INTEGER.",
    es: " es un número ENTERO.",
    fr: " est un nombre entier RELATIF.",
  },
  EXPRESSION_NATURE_rappelonsquelesnombresentiersrelatifssonttouslesnombresentierscommeparexemple3ou0ou42:
    {
      en: "Remember that the integers are ALL the WHOLE numbers, like -3 or 0 or 42.",
      es: "Recuerda que los números enteros pueden ser POSITIVOS, NEGATIVOS o 0, como 42 o -3 o 0.",
      fr: "Rappelons que les nombres entiers relatifs sont TOUS les nombres ENTIERS, comme par exemple -3 ou 0 ou 42.",
    },
  EXPRESSION_NATURE_unnombreentierestunnombresansvirgule: {
    en: "(A whole number is a number without a decimal point.)",
    es: "(Un número entero es un número sin coma.)",
    fr: "(Un nombre entier est un nombre sans virgule.)",
  },
  EXPRESSION_NATURE_lensembledesnombresentiersrelatifsestnote: {
    en: "The set of integers is called ",
    es: "El conjunto de los números enteros se denota ",
    fr: "L'ensemble des nombres entiers relatifs est noté ",
  },
  EXPRESSION_NATURE_estunenombrereel: {
    en: " is a REAL NUMBER.",
    es: " es un número REAL.",
    fr: " est un nombre RÉEL.",
  },
  EXPRESSION_NATURE_rappelonsquelesnombresreelssonttouslesnombresavirgulecommeparexemple327ou516987ou:
    {
      en: "Remember that the real numbers are ALL the numbers with a decimal point, like -3.27 or 5.16987 or ",
      es: "Recuerda que los números reales son TODOS los números con coma, como 5,16987 o -3,27 o ",
      fr: "Rappelons que les nombres réels sont TOUS les nombres à virgule, comme par exemple -3.27 ou 5.16987 ou ",
    },
  EXPRESSION_NATURE_lesnombresreelsincluentaussitouslesnombresentiers: {
    en: "The real numbers also include all the whole numbers.",
    es: "Los números reales incluyen también todos los números enteros.",
    fr: "Les nombres réels incluent aussi tous les nombres entiers.",
  },
  EXPRESSION_NATURE_lensembledesnombresreelsestnote: {
    en: "The set of real numbers is called ",
    es: "El conjunto de los números reales se denota ",
    fr: "L'ensemble des nombres réels est noté ",
  },
  EXPRESSION_NATURE_pourrappel: { en: "As a reminder, ", es: "Recuerda que ", fr: "Pour rappel, " },
  EXPRESSION_NATURE_estunesommecestadireuneadditionentre: {
    en: " is a SUM, that is, an addition of ",
    es: " es una SUMA, es decir, una adición de ",
    fr: " est une SOMME, c'est-à-dire une addition entre ",
  },
  EXPRESSION_NATURE_nombres: { en: " numbers.", es: " números.", fr: " nombres." },
  EXPRESSION_NATURE_et2: { en: " and ", es: " y ", fr: " et " },
  EXPRESSION_NATURE_et2_devant_i: { en: " and ", es: " e ", fr: " et " },
  EXPRESSION_NATURE_sontappeleslestermesdecettesomme: {
    en: " are called the TERMS of this sum.",
    es: " se llaman TÉRMINOS de esta suma.",
    fr: " sont appelés les TERMES de cette somme.",
  },
  EXPRESSION_NATURE_estunproduitcestadireunemultiplicationentre: {
    en: " is a PRODUCT, that is, a multiplication of ",
    es: " es un PRODUCTO, es decir, una multiplicación de ",
    fr: " est un PRODUIT, c'est-à-dire une multiplication entre ",
  },
  EXPRESSION_NATURE_sontappeleslesfacteursdeceproduit: {
    en: " are called the FACTORS of this product.",
    es: " se llaman FACTORES de este producto.",
    fr: " sont appelés les FACTEURS de ce produit.",
  },
  EXPRESSION_NATURE_estunefractioncestadireunedivisionentre2nombres: {
    en: " is a FRACTION, that is, a division of 2 numbers.",
    es: " es una FRACCIÓN, es decir, una división entre 2 números.",
    fr: " est une FRACTION, c'est-à-dire une division entre 2 nombres.",
  },
  EXPRESSION_NATURE_estappelenumerateurdelafractionet: {
    en: " is called the NUMERATOR of the fraction, and ",
    es: " se llama NUMERADOR de la fracción y ",
    fr: " est appelé NUMÉRATEUR de la fraction et ",
  },
  EXPRESSION_NATURE_estsondenominateur: {
    en: " is the DENOMINATOR.",
    es: " es su DENOMINADOR. ",
    fr: " est son DÉNOMINATEUR.",
  },
  EXPRESSION_NATURE_cettefractionestaussiunnombrerationnelcar: {
    en: "This fraction is also a RATIONAL number because ",
    es: "Esta fracción también es un número RACIONAL porque ",
    fr: "Cette fraction est aussi un nombre RATIONNEL car ",
  },
  EXPRESSION_NATURE_estunnombreentieret: {
    en: " is a whole number and so is ",
    es: " es un número entero y ",
    fr: " est un nombre entier et ",
  },
  EXPRESSION_NATURE_aussi: { en: ".", es: " también.", fr: " aussi." },
  EXPRESSION_NATURE_lensembledesnombresrationnelsestnote: {
    en: "The set of rational numbers is called ",
    es: "El conjunto de los números racionales se denota ",
    fr: "L'ensemble des nombres rationnels est noté ",
  },
  EXPRESSION_NATURE_estegala: { en: " is equal to ", es: " es igual a ", fr: " est égal à " },
  EXPRESSION_NATURE_estapproximativementegala: {
    en: " is approximately equal to ",
    es: " es aproximadamente igual a ",
    fr: " est approximativement égal à ",
  },
  EXPRESSION_NATURE_cenombreseditracinecarreede: {
    en: "This number is called the ‘Square Root’ of ",
    es: "Este número se llama Raíz Cuadrada de ",
    fr: "Ce nombre se dit 'Racine Carrée' de ",
  },
  EXPRESSION_NATURE_pourrappelquandonmetcenombreaucarreleresultatest: {
    en: "As a reminder, when we square that number, the result is ",
    es: "Recuerda que, al elevar este número al cuadrado, el resultado es ",
    fr: "Pour rappel, quand on met ce nombre au carré, le résultat est ",
  },
  EXPRESSION_NATURE_autrementdit: {
    en: ". Said in another way, ",
    es: ". Es decir, ",
    fr: ". Autrement dit, ",
  },
  EXPRESSION_NATURE_cenombresedit: {
    en: "This number is read as ",
    es: "Este número se lee '",
    fr: "Ce nombre se dit '",
  },
  EXPRESSION_NATURE_letout: { en: "", es: "", fr: "le tout " },
  EXPRESSION_NATURE_aucarreonditaussique: {
    en: "squared. We can also say that ",
    es: "al cuadrado'. También decimos que ",
    fr: "au carré'. On dit aussi que ",
  },
  EXPRESSION_NATURE_estlecarrede: {
    en: " is 'the square of ",
    es: " es 'el cuadrado de ",
    fr: " est 'le carré de ",
  },
  EXPRESSION_NATURE_pourrappellecarredunnombreestcenombrefoiscenombredonc: {
    en: "As a reminder, the SQUARE of A NUMBER is that number TIMES itself, so ",
    es: "Recuerda que el CUADRADO de UN NÚMERO es ese número POR ese mismo número, así que ",
    fr: "Pour rappel, LE CARRÉ d'UN NOMBRE est ce nombre FOIS ce nombre, donc ",
  },
  EXPRESSION_NATURE_egal: { en: "equal to", es: "igual a", fr: "égal à" },
  EXPRESSION_NATURE_inferieurouegal: {
    en: "less than or equal to",
    es: "menor o igual que",
    fr: "inférieur ou égal à",
  },
  EXPRESSION_NATURE_superieurouegal: {
    en: "greater than or equal to",
    es: "mayor o igual que",
    fr: "supérieur ou égal à",
  },
  EXPRESSION_NATURE_superieurstrict: {
    en: "strictly greater than",
    es: "estrictamente mayor que",
    fr: "strictement supérieur à",
  },
  EXPRESSION_NATURE_inferieurstrict: {
    en: "strictly less than",
    es: "estrictamente menor que",
    fr: "strictement inférieur à",
  },
  EXPRESSION_NATURE_equation: { en: "EQUATION", es: "ECUACIÓN", fr: "ÉQUATION" },
  EXPRESSION_NATURE_inequation: { en: "INEQUALITY", es: "INECUACIÓN", fr: "INÉQUATION" },
  EXPRESSION_NATURE_onrappellequeleprefixeequaveutdireegaldoncquandtudisquetuasuneequationverifiebienquilyaun:
    {
      en: "Remember that the prefix EQUA means 'equal'. So when you say that you have an equation, check that there is an = !",
      es: "Recuerda que el prefijo ECUA quiere decir 'igual'. Así que, cuando digas que tienes una ecuación, ¡comprueba que haya un = !",
      fr: "On rappelle que le préfixe ÉQUA veut dire 'égal'. Donc quand tu dis que tu as une équation, vérifie bien qu'il y a un = !",
    },
  EXPRESSION_NATURE_lesymbole: { en: "The symbol ", es: "El símbolo ", fr: "Le symbole " },
  EXPRESSION_NATURE_sedit: { en: " is read as '", es: " se lee '", fr: " se dit '" },
  EXPRESSION_NATURE_linconnueest: {
    en: "The unknown is ",
    es: "La incógnita es ",
    fr: "L'inconnue est ",
  },
  EXPRESSION_NATURE_ainsiresoudrecette: {
    en: ". Now, SOLVING this ",
    es: ". Así que RESOLVER esta ",
    fr: ". Ainsi, RÉSOUDRE cette ",
  },
  EXPRESSION_NATURE_veutdirequeloncherchelaoulesvaleursdelinconnue: {
    en: " means that we must find the value(s) of the unknown ",
    es: " quiere decir que buscamos el valor o los valores de la incógnita ",
    fr: " veut dire que l'on cherche la ou les valeurs de l'inconnue ",
  },
  EXPRESSION_NATURE_onveutsavoirquellessontlessolutionspour: {
    en: "We want to know the SOLUTIONS of ",
    es: "¡Queremos saber cuáles son las SOLUCIONES para ",
    fr: "On veut savoir quelles sont les SOLUTIONS pour ",
  },
  EXPRESSION_NATURE_cestadirequelestleoulesnombresque: {
    en: " ! That means the number(s) that ",
    es: "\u00a0! Es decir cuál es EL o LOS números que ",
    fr: " ! C'est-à-dire quel est LE ou LES nombre(s) que ",
  },
  EXPRESSION_NATURE_doitvaloir: {
    en: " must be equal to.",
    es: " debe valer.",
    fr: " doit valoir.",
  },
  EXPRESSION_NATURE_parfoisilnyapasdesolutionl: {
    en: "Sometimes, there is no solution. The ",
    es: "A veces no hay solución. Entonces, se dice que la ",
    fr: "Parfois, il n'y a pas de solution. L'",
  },
  EXPRESSION_NATURE_estalorsditeimpossible: {
    en: " is then said to be ‘impossible’.",
    es: " es 'imposible'.",
    fr: " est alors dite 'impossible'.",
  },
  EXPRESSION_NATURE_cestune: { en: "This is an ", es: "Es una ", fr: "C'est une " },
} satisfies Record<string, Text>;
