import { speak, toTaggedText } from "../mathtext/script";
import { state } from "../state";
import type { Essential } from "./theme";

type Catalogue = typeof import("./catalogue");

/** The texts of all exam themes, once they have come. */
let catalogue: Catalogue | undefined;
let isLoading = false;

/** Fetches the texts when they are first asked for, and again after a failure. */
export async function loadCatalogue(): Promise<Catalogue> {
  isLoading = true;
  try {
    catalogue = await import("./catalogue");
    return catalogue;
  } finally {
    isLoading = false;
  }
}

/** A revision sheet as the conversation reads it. */
export function toTaggedSheet({ introduction, bubbles, firstLabel = 1 }: Essential): string {
  const header = `<b>${bubbles.length} bulles<br><br></b>`;
  const points = bubbles.map((text, i) => toTaggedText({ bubble: `${firstLabel + i}) ${text}` }));
  return [speak([header, introduction]), ...points, ""].join("<br>");
}

const FAILURE = "La fiche n'a pas pu être chargée. Touche « Essentiel » pour réessayer.";

/** Writes an exam theme's revision sheet into the conversation. False while its text is on the way. */
export function writeEssential(theme: string): boolean {
  if (isLoading) return false;
  const conversation = state.MATH_TEXT_CONTROLLER_CONVERSATION;
  const sheet = catalogue?.themeOf(theme).essential;
  conversation.resetText(false);
  if (sheet) conversation.writeTaggedText(toTaggedSheet(sheet));
  else if (!catalogue) conversation.writeTaggedText(toTaggedText({ bubble: FAILURE }));
  conversation.updateModel();
  return true;
}
