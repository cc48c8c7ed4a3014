/*
 * Holds the words the app shows around a calculation: labels, hints, headings, the words that join
 * conditions, and the replies for input it can't explain. Every entry is a plain string, so a
 * lookup needs the id alone. Some strings contain tags or entities such as <br>, <sup> and &nbsp;,
 * which take effect if the text is inserted as HTML and would be visible as characters if it were
 * set as plain text.
 */
import type { Text } from "./language";

/**
 * Some ids are the symbols themselves, such as "&&", "||" and "∂", so they need quotes. The spaces
 * in the values count: " AND " has one on both sides and can stand directly between two
 * conditions, and "Decimal: " ends with one so that a number can follow, giving "Decimal: 0.5".
 * Trimming them would glue the words together. The ids share one namespace with the other text
 * groups, and those spread later replace an entry of the same name. The two breakfast replies read
 * as a pair, first the admission, then a question and a hint about updates.
 */
export const interfaceTexts = {
  entre_ton_calcul_et_progresse_en_maths: {
    en: "Get Better at Math !",
    es: "¡Haz tus cálculos y mejora en matemáticas!",
    fr: "Entre ton calcul et Progresse en Maths !",
  },
  jepartagequillo: { en: "Share Quillo", es: "Compartir Quillo", fr: "Je partage Quillo" },
  "&&": { en: " AND ", es: " Y ", fr: " ET " },
  "||": { en: " OR ", es: " O ", fr: " OU " },
  IMPOSSIBLE: { en: "NO SOLUTION", es: "SIN SOLUCIÓN", fr: "IMPOSSIBLE" },
  DETECT_IMPOSSIBLE_COMP_OF_VALUES_vrai: { en: "TRUE", es: "VERDADERO", fr: "VRAI" },
  DETECT_IMPOSSIBLE_COMP_OF_VALUES_faux: { en: "FALSE", es: "FALSO", fr: "FAUX" },
  ou_encore: { en: "Decimal: ", es: "O también ", fr: "Ou encore " },
  /** Where the decimal form is rounded. */
  ou_environ: { en: "Approximately: ", es: "Aproximadamente: ", fr: "Environ : " },
  tape_ton_calcul_ici: {
    en: "Type your calculation here :",
    es: "Escribe tu operación aquí:",
    fr: "Tape ton calcul ici :",
  },
  etapes_de_resolution: {
    en: "Step-by-step solution",
    es: "Solución paso a paso",
    fr: "Étapes de résolution",
  },
  "∂": { en: "Derivative of", es: "Derivada de", fr: "Dérivée de" },
  derivative_text_key: { en: "Derivative of()", es: "Derivada de()", fr: "Dérivée de()" },
  power_text_key: {
    en: "<sup><font size='1.5em'>Power</font></sup>&nbsp;&nbsp;",
    es: "<sup><font size='1.5em'>Potencia</font></sup>&nbsp;&nbsp;",
    fr: "<sup><font size='1.5em'>Puissance</font></sup>&nbsp;&nbsp;",
  },
  primitive_text_key: {
    en: "Primitive&Integral (coming soon)",
    es: "Primitiva&Integral (próximamente)",
    fr: "Primitive&Intégrale (très bientôt)",
  },
  definitiondomaintoggle_div_yes: {
    en: "Domain of the Definition<br>→ Yes",
    es: "Dominio de Definición<br>→ Sí",
    fr: "Domaine de Définition<br>→ Oui",
  },
  definitiondomaintoggle_div_no: {
    en: "Domain of the Definition<br>→ No",
    es: "Dominio de Definición<br>→ No",
    fr: "Domaine de Définition<br>→ Non",
  },
  menu_picture: { en: "Menu", es: "Menú", fr: "Menu" },
  feedback_picture: { en: "Write to us", es: "Escríbenos", fr: "Écris-nous" },
  voice_picture: { en: "Sound", es: "Sonido", fr: "Son" },
  vibration_picture: { en: "Vibration", es: "Vibración", fr: "Vibrations" },
  jevoudraistendireplussurcecalcul: {
    en: "I would like to tell you more about this calculation ! But I can't for the moment :x ",
    es: "¡Quiero decirte más sobre este cálculo! ¡Pero no puedo por el momento! :x ",
    fr: "Je voudrais t'en dire plus sur ce calcul ! Mais je ne trouve pas pour le moment :x ",
  },
  mescreateursnemontjamaisdonnecelaamanger: {
    en: "My designers never gave me this for breakfast. I would love to know what it is made of ! That sounds delicious :) !",
    es: "Mis diseñadores nunca me han dado esto a comer en el desayuno. Quiero saber qué sabor tiene, ¡eso suena delicioso! :) ",
    fr: "Mes créateurs ne m'ont jamais donné cela à manger au petit-déjeuner. J'aimerais tellement savoir de quoi est fait ce mets ! Ça m'a l'air délicieux en tout cas :) !",
  },
  questcequetumangesaupetitdejeunertoi: {
    en: "What do you eat for breakfast ? <br><br>Oh ! And do not forget to check if there's an update of myself on the store, I may be able to calculate it now ... ",
    es: "¿Qué comes tú en el desayuno? <br><br>¡Oh! Y no te olvides de comprobar si hay una actualización de mí en la tienda, puede que sea capaz de calcularlo ahora ...",
    fr: "Qu'est-ce que tu manges au petit-déjeuner, toi ?<br><br>Oh ! Et n'oublie pas de vérifier s'il y a une mise à jour de moi-même sur le store, il se pourrait que j'arrive à calculer cela maintenant...",
  },
} satisfies Record<string, Text>;
