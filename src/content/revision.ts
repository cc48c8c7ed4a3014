import { speak, toTaggedText } from "../mathtext/script";
import { state } from "../state";
import type { Essential } from "./theme";

type Catalogue = typeof import("./catalogue");

/** The texts of all exam themes, which are fetched when the first theme is chosen. */
let catalogue: Catalogue | undefined;
let failure: unknown;

export async function loadCatalogue(): Promise<void> {
  failure = undefined;
  try {
    catalogue = await import("./catalogue");
  } catch (error) {
    failure = error;
  }
}

/** A revision sheet as the conversation reads it. */
export function toTaggedSheet({ introduction, bubbles, firstLabel = 1 }: Essential): string {
  const header = { text: `${bubbles.length} bulles<br><br>`, isBold: true };
  const points = bubbles.map((text, i) => toTaggedText({ bubble: `${firstLabel + i}) ${text}` }));
  return [speak([header, introduction]), ...points, ""].join("<br>");
}

/**
 * Writes an exam theme's revision sheet into the conversation. False while its text is still on the
 * way.
 */
export function writeEssential(theme: string): boolean {
  if (!catalogue && !failure) return false;
  const conversation = state.MATH_TEXT_CONTROLLER_CONVERSATION;
  const sheet = catalogue?.essentialOf(theme);
  conversation.resetText(false);
  if (sheet) conversation.writeTaggedText(toTaggedSheet(sheet));
  conversation.updateModel();
  return true;
}

/** Fills the lesson box with an exam theme's videos: none yet. */
export function embedVideos(_theme: string): void {}

/** Fills the past-paper box with an exam theme's videos: none yet. */
export function embedAnnalesVideos(_theme: string): void {}
