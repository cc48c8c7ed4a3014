import type { MathTextController } from "../mathtext/MathTextController";
import { speak, toTaggedText } from "../mathtext/script";
import type { catalogue } from "./catalogue";
import type { Essential, Theme } from "./theme";

/** The texts of all exam themes by their ids, once they have come. */
let texts: Readonly<Partial<Record<string, Theme>>> | undefined;
let isLoading = false;

/** Fetches the texts when they are first asked for, and again after a failure. */
export async function loadCatalogue(): Promise<typeof catalogue> {
  isLoading = true;
  try {
    const loaded = await import("./catalogue");
    texts = loaded.catalogue;
    return loaded.catalogue;
  } finally {
    isLoading = false;
  }
}

/** A revision sheet as the conversation reads it. */
export function toTaggedSheet({ introduction, bubbles, firstLabel = 1 }: Essential): string {
  const header = `<b>${bubbles.length} bulles<br><br></b>`;
  const points = bubbles.map((text, i) => toTaggedText({ bubble: `${firstLabel + i}) ${text}` }));
  return [speak(header + introduction), ...points, ""].join("<br>");
}

const FAILURE = "La fiche n'a pas pu être chargée. Touche « Essentiel » pour réessayer.";

/** Writes an exam theme's revision sheet into the conversation. False while its text is on the way. */
export function writeEssential(theme: string, conversation: MathTextController): boolean {
  if (isLoading) return false;
  const sheet = texts?.[theme]?.essential;
  conversation.resetText(false);
  if (sheet) conversation.writeTaggedText(toTaggedSheet(sheet));
  else if (!texts) conversation.writeTaggedText(toTaggedText({ bubble: FAILURE }));
  conversation.updateModel();
  return true;
}
