/*
 * Turns a text with maths notation into page nodes. The parsed pieces are plain strings, or a sign
 * with a left and a right part, and nodesOf and nodesOfPiece call each other to descend into those
 * parts. Brackets are paired within one level, so a pair can't begin in one part and end in
 * another.
 */
import { shownText } from "../mathtext/fonts";
import { type MathPiece, readMaths } from "../mathtext/notation";
import { create } from "../platform/page";

/** Maths in the notation of the coach's sentences, as page elements that look as on his canvas. */
export const maths = (text: string): Node[] => nodesOf(readMaths(shownText(text)));

/** Brackets grow with a fraction that they enclose. */
function nodesOf(pieces: readonly MathPiece[]): Node[] {
  // Each entry holds the nodes before a bracket that still waits for its partner, innermost last.
  const open: Node[][] = [];
  let nodes: Node[] = [];
  for (const piece of pieces.flatMap(splitAtBrackets)) {
    if (piece === "(") {
      open.push(nodes);
      nodes = [];
    } else if (piece === ")" && open.length > 0) {
      // Around a fraction, a span replaces both bracket characters; otherwise they stay as text.
      const inside = nodes.some(isTall)
        ? [create("span", { className: "brackets" }, ...nodes)]
        : [new Text("("), ...nodes, new Text(")")];
      nodes = [...open.pop()!, ...inside];
    } else nodes.push(...nodesOfPiece(piece));
  }
  // Brackets left open return as plain characters: "a(b" gives "a", "(", "b".
  return [...open.flatMap((before) => [...before, new Text("(")]), ...nodes];
}

/**
 * The capture group keeps the brackets in the result: "f(x)" gives "f", "(", "x", ")".
 */
const splitAtBrackets = (piece: MathPiece): MathPiece[] =>
  typeof piece === "string" ? piece.split(/([()])/).filter((text) => text !== "") : [piece];

const isTall = (node: Node) =>
  node instanceof HTMLElement &&
  (node.className === "fraction" || node.querySelector(".fraction") !== null);

function nodesOfPiece(piece: MathPiece): Node[] {
  // Captured names land at odd indexes, as textOrVector expects: "vec u" gives "", "u", "".
  if (typeof piece === "string") return piece.split(/\bvec (\w+)/).map(textOrVector);
  const left = nodesOf(piece.left);
  const right = nodesOf(piece.right);
  switch (piece.sign) {
    case "/":
      return [
        create(
          "span",
          { className: "fraction" },
          create("span", {}, ...left),
          create("span", {}, ...right),
        ),
      ];
    case "^":
      return [...left, create("sup", { className: left.some(isTall) ? "high" : "" }, ...right)];
    case "_":
      return [...left, create("sub", {}, ...right)];
    case "∫":
    case "]":
      return [
        new Text(piece.sign),
        create(
          "span",
          { className: "bounds" },
          create("span", {}, ...right),
          create("span", {}, ...left),
        ),
      ];
    case "√": {
      const degree = left.length > 0 ? [create("sup", {}, ...left)] : [];
      return [...degree, create("span", { className: "root" }, create("span", {}, ...right))];
    }
  }
}

/** Texts and the names of vectors take turns. */
const textOrVector = (text: string, i: number): Node =>
  i % 2 === 0 ? new Text(text) : create("span", { className: "vector" }, text);
