/*
 * Solves random statements and checks numerically that no step changes the value of the expression
 * it rewrites. Statements are grown from templates by write, solved by the engine, and each
 * operation's input and output are then evaluated at a few values of x and compared. The
 * evaluation works with complex numbers, as real and imaginary parts, because some templates
 * contain i.
 */
import { expect, test } from "vitest";
import { ExprType, type MathExpr, OpLabel } from "../../src/engine/expression/nodes";
import { approximate } from "../../src/engine/expression/numbers";
import { toHumanString } from "../../src/engine/expression/printing";
import { MathEngine } from "../../src/engine/MathEngine";
import { makeRandom } from "../random";

type Complex = readonly [real: number, imaginary: number];

const multiply = ([a, b]: Complex, [c, d]: Complex): Complex => [a * c - b * d, a * d + b * c];
/**
 * Zero gives 0/0 in both parts, so NaN marks a division by zero.
 */
const invert = ([a, b]: Complex): Complex => [a / (a * a + b * b), -b / (a * a + b * b)];

/** The value of an expression that may hold i in its sums, products, fractions and whole powers. */
function evaluate(expr: MathExpr, x: number): Complex {
  // This is a function so that children are evaluated only once the cases for i and for real
  // expressions have been ruled out.
  const inner = () => expr.children.map((child) => evaluate(child, x));
  if (expr.label === "i") return [0, 1];
  // Without i the engine's own approximation is enough. The letter a gets a fixed value, and NaN
  // stands for no value.
  if (!expr.subconstants.includes("i")) return [approximate(expr, { x, a: 1.7 }) ?? Number.NaN, 0];
  if (expr.type === ExprType.UNARY_OP) return multiply([-1, 0], inner()[0]);
  if (expr.type === ExprType.NARY_OP) {
    if (expr.label === OpLabel.MUL) return inner().reduce(multiply);
    // Starting from zero sends the first term through the callback too, so that its minus flag
    // counts.
    return inner().reduce<Complex>(
      ([a, b], [c, d], i) => (expr.argsInvflags[i] ? [a - c, b - d] : [a + c, b + d]),
      [0, 0],
    );
  }
  if (expr.type !== ExprType.BINARY_OP) return [Number.NaN, Number.NaN];
  const [left, right] = inner() as [Complex, Complex];
  if (expr.label === OpLabel.DIV) return multiply(left, invert(right));
  const isWholePower = expr.label === OpLabel.POW && Number.isInteger(right[0]) && right[0] >= 0;
  if (!isWholePower) return [Number.NaN, Number.NaN];
  // Starting from 1 makes the power 0 come out as 1. For i^2 the product runs 1, i, -1.
  return Array<Complex>(right[0]).fill(left).reduce(multiply, [1, 0]);
}

const { random, pick } = makeRandom(11);
const number = () => pick(["0", "1", "2", "3", "4", "6", "9", "12", "0.5", "2.4"]);

type Inner = () => string;
const shapes: Readonly<Record<string, readonly ((inner: Inner) => string)[]>> = {
  "sums and products": [
    (inner) => `${inner()}+${inner()}`,
    (inner) => `${inner()}-(${inner()})`,
    (inner) => `(${inner()})*(${inner()})`,
    (inner) => `(-(${inner()}-x))`,
  ],
  fractions: [
    (inner) => `{{${inner()}}/{${inner()}}}`,
    (inner) => `{{${inner()}}/{${number()}}}+${inner()}`,
    (inner) => `(${inner()})*{{${inner()}}/{x}}`,
  ],
  "powers and roots": [
    (inner) => `(${inner()})^{${pick(["0", "1", "2", "3"])}}`,
    (inner) => `{{2}√{${inner()}}}*${inner()}`,
    (inner) => `x^{${number()}}*(${inner()})`,
  ],
  "ln and e": [
    (inner) => `ln(${inner()})-${inner()}`,
    (inner) => `e^{${inner()}}`,
    (inner) => `ln(x^{2})+${inner()}`,
  ],
  "complex numbers": [
    (inner) => `(${inner()}+i)*(${inner()})`,
    (inner) => `{{${inner()}}/{${number()}-2*i}}`,
    (inner) => `(i-${inner()})^{2}`,
  ],
};

function write(kind: string, depth: number): string {
  if (depth === 0) return pick([number(), number(), "x", `${number()}*x`, "a"]);
  // The other shapes come from the first three kinds only, so logarithms and complex numbers stay
  // in their own tests. This relies on the order of the keys in shapes.
  const shape = pick(random() < 0.6 ? shapes[kind] : Object.values(shapes).slice(0, 3).flat());
  // At depth 1 the slice leaves only [1, 1], so the depth can't jump below 0 and miss the end of
  // the recursion.
  return shape(() => write(kind, depth - pick([1, 1, 2].slice(0, depth + 1))));
}

/**
 * The tolerance is relative for large values and absolute below 1, where a relative one would be
 * too strict near 0.
 */
const isNear = ([a, b]: Complex, [c, d]: Complex) =>
  Math.hypot(a - c, b - d) <= 1e-6 * Math.max(1, Math.hypot(a, b));

test.each(Object.keys(shapes))("keeps the value of %s in every step", (kind) => {
  const engine = new MathEngine();
  for (let i = 0; i < 150; i++) {
    const statement = write(kind, pick([1, 2, 2, 3]));
    expect(engine.buildSolvedArray(statement), statement).toBe(true);
    for (const entry of engine.getSolvedArray()) {
      if (!("operation" in entry)) continue;
      const { inputExpr, outputExpr } = entry.operation;
      for (const x of [0.37, 1.83, 5.3, -3.7]) {
        const before = evaluate(inputExpr, x);
        const after = evaluate(outputExpr, x);
        // NaN means that x is outside the domain on one side, or that evaluate doesn't handle the
        // operation, such as a logarithm of i. Nothing can be compared there.
        if ([...before, ...after].some(Number.isNaN)) continue;
        const step = `${entry.type} in ${statement}: ${toHumanString(inputExpr)} becomes ${toHumanString(outputExpr)}`;
        expect(isNear(before, after), `${step}, for x=${x}`).toBe(true);
      }
    }
  }
});
