/*
 * Builds trees by hand and checks their printed forms, one for people and one in Lisp style, along
 * with the place of each node in the text. Building them without the parser allows shapes such as
 * a sum directly within a sum.
 */
import { expect, test } from "vitest";
import {
  type MathExpr,
  MathExprBinaryOp,
  MathExprNaryOp,
  MathExprUnaryOp,
  MathExprValue,
  MathExprVariable,
} from "../../../src/engine/expression/nodes";
import {
  printWithPositions,
  toHumanString,
  toLispString,
} from "../../../src/engine/expression/printing";

/**
 * A function, because positions are kept by node id: a tree may hold a node once, so each use
 * needs a new one.
 */
const x = () => new MathExprVariable("x");
const num = (value: number) => new MathExprValue(value);
const minus = (expr: MathExpr) => new MathExprUnaryOp("-", expr);
const over = (a: MathExpr, b: MathExpr) => new MathExprBinaryOp("/", a, b);
const pow = (a: MathExpr, b: MathExpr) => new MathExprBinaryOp("^", a, b);
const root = (a: MathExpr, b: MathExpr) => new MathExprBinaryOp("√", a, b);
const sum = (...items: MathExpr[]) => new MathExprNaryOp("+", items);
const product = (...items: MathExpr[]) => new MathExprNaryOp("*", items);

// A negative number is bare at the start of a sum but bracketed in a product, even as its first
// factor. In a power's base a root needs no brackets, a fraction does. The flags in the last case
// mark which items are subtracted.
test.each([
  [pow(minus(num(6)), num(2)), "{(-6)}^{2}"],
  [minus(pow(x(), num(2))), "-{x}^{2}"],
  [pow(pow(x(), num(2)), num(2)), "{({x}^{2})}^{2}"],
  [pow(over(num(1), x()), num(2)), "{({1}/{x})}^{2}"],
  [pow(root(num(2), x()), num(2)), "{{2}√{x}}^{2}"],
  [over(x(), minus(num(3))), "{x}/{-3}"],
  [product(num(2), minus(num(3)), x()), "2*(-3)*x"],
  [product(minus(num(3)), x()), "(-3)*x"],
  [sum(minus(num(3)), x()), "-3+x"],
  [sum(x(), sum(minus(num(3)), x())), "x-3+x"],
  [minus(sum(num(1), x())), "-(1+x)"],
  [minus(product(num(7), num(6))), "-7*6"],
  [new MathExprNaryOp("+", [num(3), sum(x(), num(2)), x()], [false, true, true]), "3-(x+2)-x"],
])("writes brackets only where they are needed: %#", (expr, text) => {
  expect(toHumanString(expr)).toBe(text);
});

test("says where every node stands", () => {
  const inner = sum(x(), num(2));
  const enclosed = new MathExprUnaryOp("enclosed", inner);
  const expr = new MathExprBinaryOp("-", num(3), over(enclosed, num(4)));
  // Both ends of a range are included. The 3 is at 0, the opening bracket at 3 and the closing one
  // at 7, so the sum alone is [4, 6] and with its brackets [3, 7].
  const { text, positions } = printWithPositions(expr);
  expect(text).toBe("3-{(x+2)}/{4}");
  expect(positions.get(expr.nodeId)?.indicesAlone).toEqual([0, 12]);
  expect(positions.get(enclosed.nodeId)).toEqual({
    indicesAlone: [3, 7],
    indicesInParent: [3, 7],
  });
  expect(positions.get(inner.nodeId)).toEqual({
    indicesAlone: [4, 6],
    indicesInParent: [3, 7],
  });
});

// The text is "-3-(x+2)-x": the minus before the bracket is at 2, so the place in the parent
// starts there and not at the bracket.
test("counts the sign and the brackets of a subtracted sum to its place in the parent", () => {
  const inner = sum(x(), num(2));
  const { positions } = printWithPositions(
    new MathExprNaryOp("+", [minus(num(3)), inner, x()], [false, true, true]),
  );
  expect(positions.get(inner.nodeId)).toEqual({
    indicesAlone: [4, 6],
    indicesInParent: [2, 7],
  });
});

test("refuses places for a tree that holds one node twice", () => {
  const twice = x();
  // One id can't stand for two places, so this throws instead of keeping one of them.
  expect(() => printWithPositions(sum(twice, twice))).toThrow("Duplicated nodeId");
});

test("names every node in the Lisp form", () => {
  const expr = new MathExprNaryOp("+", [num(3), product(x(), num(2))], [false, true]);
  expect(toLispString([expr, minus(x())])).toBe("[ (+ 3 (neg (* x 2))),(- x) ]");
  expect(toLispString([])).toBe("[  ]");
});
