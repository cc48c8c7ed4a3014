import { element } from "../platform/page";
import { state } from "../state";
import { languageOf } from "../text/language";
import { type TextId, TTget } from "../text/translations";
import { mathTextControllerStatement } from "./mathTexts";

/** The texts that stand in the page; all others are looked up when they are drawn or written. */
const pageTexts: Readonly<Record<string, TextId>> = {
  splash_screen_subtitle: "entre_ton_calcul_et_progresse_en_maths",
  facebook_share_button: "jepartagequillo",
  primitive_key_div: "primitive_text_key",
  derivative_key_div: "derivative_text_key",
  power_key_div: "power_text_key",
};

/** What the pictures of the coach's menu are called where they are read aloud. */
const pictureNames: Readonly<Record<string, TextId>> = {
  coachimage: "menu_picture",
  feedbackimage: "feedback_picture",
  voiceimage: "voice_picture",
  vibrationimage: "vibration_picture",
};

const languageLinks = {
  en: "preferred_language_EN_div",
  es: "preferred_language_ES_div",
  fr: "preferred_language_FR_div",
};

/** Takes the language as the device or the menu gives it, and translates the page. */
export function updatePreferredLanguage(languageCode: string): void {
  state.preferredLanguage = languageCode;
  for (const [id, text] of Object.entries(pageTexts)) element(id).innerHTML = TTget(text);
  for (const [id, name] of Object.entries(pictureNames))
    element(id).setAttribute("alt", TTget(name));
  translateDomainToggle();
  mathTextControllerStatement.updateModel();

  const chosen = languageOf(languageCode);
  document.documentElement.lang = chosen;
  for (const [language, link] of Object.entries(languageLinks)) {
    element(link).className =
      language === chosen ? "language_link_chosen" : "language_link_not_chosen";
  }
}

export function translateDomainToggle(): void {
  const isOn = state.definitionDomainForExpressionsAndFunctionsEnabled;
  element("definitiondomaintoggle_div").innerHTML = TTget(
    isOn ? "definitiondomaintoggle_div_yes" : "definitiondomaintoggle_div_no",
  );
}
