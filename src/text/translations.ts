/*
 * Merges the text groups into one table and looks up a text by id in the language that the shared
 * state prefers at that moment. The type of the table gives both the permitted ids and the values
 * each one needs, so a wrong id or a missing value fails to compile.
 */
import { state } from "../state";
import { comparisonsTexts } from "./explanations/comparisons";
import { complexTexts } from "./explanations/complex";
import { conditionsTexts } from "./explanations/conditions";
import { derivativeTexts } from "./explanations/derivative";
import { distributionTexts } from "./explanations/distribution";
import { divisorsTexts } from "./explanations/divisors";
import { domainTexts } from "./explanations/domain";
import { firstDegreeTexts } from "./explanations/firstDegree";
import { fractionsTexts } from "./explanations/fractions";
import { graphsTexts } from "./explanations/graphs";
import { impossibleTexts } from "./explanations/impossible";
import { likeItemsTexts } from "./explanations/likeItems";
import { logarithmsTexts } from "./explanations/logarithms";
import { natureTexts } from "./explanations/nature";
import { neutralItemsTexts } from "./explanations/neutralItems";
import { powersTexts } from "./explanations/powers";
import { rootsTexts } from "./explanations/roots";
import { secondDegreeTexts } from "./explanations/secondDegree";
import { signsTexts } from "./explanations/signs";
import { solutionTexts } from "./explanations/solution";
import { trigonometryTexts } from "./explanations/trigonometry";
import { interfaceTexts } from "./interface";
import { type Language, languageOf, type Text } from "./language";
import { messageTexts } from "./messages";

/** Every text of the app by its id. */
const texts = {
  ...messageTexts,
  ...interfaceTexts,
  ...natureTexts,
  ...domainTexts,
  ...solutionTexts,
  ...graphsTexts,
  ...likeItemsTexts,
  ...neutralItemsTexts,
  ...distributionTexts,
  ...signsTexts,
  ...powersTexts,
  ...fractionsTexts,
  ...divisorsTexts,
  ...rootsTexts,
  ...firstDegreeTexts,
  ...comparisonsTexts,
  ...secondDegreeTexts,
  ...conditionsTexts,
  ...impossibleTexts,
  ...trigonometryTexts,
  ...logarithmsTexts,
  ...complexTexts,
  ...derivativeTexts,
};

/**
 * Adding an entry to a group extends this type by itself. The values to quote are read from the
 * English text alone, so the other languages can't ask for more than it does.
 */
export type TextId = keyof typeof texts;

/** What a text quotes, in its order. */
type Quoted<Id extends TextId> = (typeof texts)[Id]["en"] extends (
  ...quoted: infer Values
) => string
  ? Values
  : [];

/** A text in the preferred language of this moment. */
export function TTget<Id extends TextId>(id: Id, ...quoted: Quoted<Id>): string {
  // The language is read on each call, so a change shows in the next lookup, not in strings
  // already returned.
  const text: Text[Language] = texts[id][languageOf(state.preferredLanguage)];
  // A plain text ignores the empty list; a function gets its values in order, so
  // "FINALSOLUTION_aucunevaleur" with "x" gives "No value of x is a solution."
  return typeof text === "string" ? text : text(...(quoted as string[]));
}
