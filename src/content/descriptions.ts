import { bindBlanks } from "../mathtext/script";
import { create } from "../platform/page";
import { maths } from "./maths";
import { pictureTexts } from "./pictureTexts";

/** A film's description as page elements, one for each paragraph. */
export const paragraphs = (description: string): HTMLElement[] =>
  description
    .split("\n\n")
    .map((paragraph) => create("p", {}, ...paragraph.split("\n").map(lineElement)));

const lineElement = (line: string) =>
  create(
    "span",
    { className: line.startsWith("• ") ? "item" : "line" },
    ...inline(bindBlanks(line)),
  );

/** A picture on a line of its own, one within the sentence, strong words, and maths. */
const MARKED = String.raw`\[[^\]]+\.png(?: \d+)?\]|\([^()]+\.png\)|\*\*.+?\*\*|\*.+?\*`;
const MARKED_PIECES = new RegExp(`(${MARKED})`);
/** Marked pieces with all that no blank parts from them. */
const BOUND_PIECES = new RegExp(`([^ *]*(?:(?:${MARKED})[^ *]*)+)`);

/** Left to itself, a line would also break between a formula and the comma after it. */
const inline = (text: string): Node[] =>
  text
    .split(BOUND_PIECES)
    .flatMap((piece, i) =>
      i % 2 === 0 ? maths(piece) : create("span", { className: "bound" }, ...marked(piece)),
    );

const marked = (text: string): Node[] =>
  text
    .split(MARKED_PIECES)
    .flatMap((piece, i) => (i % 2 === 0 ? maths(piece) : markedPiece(piece)));

function markedPiece(piece: string): Node {
  if (piece.startsWith("**")) return create("strong", {}, ...inline(piece.slice(2, -2)));
  if (piece.startsWith("*")) {
    // A formula that is too long for a line may break anywhere in it.
    const formula = piece.slice(1, -1).replaceAll("\u00a0", " ");
    return create("span", { className: "maths" }, ...maths(formula));
  }
  const [name, width = "300"] = piece.slice(1, -1).split(" ");
  const picture = create("img", {
    srcset: `img/BACS/${name} ${PIXELS_A_POINT}x`,
    alt: pictureTexts[name],
  });
  if (piece.startsWith("[")) picture.width = Number(width);
  return picture;
}

/** Of the pictures, so that they are as sharp as the text on any phone. */
const PIXELS_A_POINT = 3;
