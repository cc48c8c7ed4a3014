import { bindMarks } from "../mathtext/script";
import { create } from "../platform/page";
import { maths } from "./maths";

/** A film's description as page elements, one for each paragraph. */
export const paragraphs = (description: string): HTMLElement[] =>
  description
    .split("\n\n")
    .map((paragraph) => create("p", {}, ...paragraph.split("\n").map(lineElement)));

const lineElement = (line: string) =>
  create("span", { className: /^[•–-] /.test(line) ? "item" : "line" }, ...inline(line));

/** A picture on a line of its own, one within the sentence, strong words, and maths. */
const MARKUP = /(\[[^\]]+\.png(?: \d+)?\]|\([^()]+\.png\)|\*\*.+?\*\*|\*.+?\*)/;

const inline = (text: string): Node[] =>
  text
    .split(MARKUP)
    .flatMap((piece, i, pieces) =>
      i % 2 === 1 ? marked(piece) : maths(bindMarks(joined(piece, i > 0, i < pieces.length - 1))),
    );

function marked(piece: string): Node[] {
  if (piece.startsWith("**")) return [create("strong", {}, ...inline(piece.slice(2, -2)))];
  if (piece.startsWith("*")) {
    return [create("span", { className: "maths" }, ...maths(piece.slice(1, -1)))];
  }
  const [name, width = "300"] = piece.slice(1, -1).split(" ");
  const picture = create("img", { srcset: `img/BACS/${name} ${PIXELS_A_POINT}x`, alt: "" });
  if (piece.startsWith("[")) picture.width = Number(width);
  return [picture];
}

/** Of the pictures, so that they are as sharp as the text on any phone. */
const PIXELS_A_POINT = 3;

const WORD_JOINER = "\u2060";

/** Beside maths and pictures, too, a line breaks only where there is a blank. */
const joined = (text: string, isAfter: boolean, isBefore: boolean) =>
  text
    .replace(/^(?=\S)/, isAfter ? WORD_JOINER : "")
    .replace(/(?<=\S)$/, isBefore ? WORD_JOINER : "");
