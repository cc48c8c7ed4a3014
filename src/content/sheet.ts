/*
 * Joins a sheet's introduction and bubbles into one tagged string; with firstLabel 3, the bubbles
 * count from 3.
 */
import { speak, toTaggedText } from "../mathtext/script";
import type { Essential } from "./theme";

/** A revision sheet as the conversation reads it. */
export function toTaggedSheet({ introduction, bubbles, firstLabel = 1 }: Essential): string {
  const header = `<b>${bubbles.length} bulles<br><br></b>`;
  const points = bubbles.map((text, i) => toTaggedText({ bubble: `${firstLabel + i}) ${text}` }));
  // The empty last item ends the string with a line break.
  return [speak(header + introduction), ...points, ""].join("<br>");
}
