import { expect, test } from "vitest";
import { holds } from "../../src/engine/expression/comparisonSigns";
import { ExprType, type MathExpr, OpLabel } from "../../src/engine/expression/nodes";
import { approximate, roundTo } from "../../src/engine/expression/numbers";
import { toHumanString } from "../../src/engine/expression/printing";
import { MathEngine } from "../../src/engine/MathEngine";
import { makeRandom } from "../random";
import { FALSE, prepare, TRUE } from "./rules/applyRule";

/** Whether a condition is true for a value of x; nothing where a side has no value. */
function isTrueFor(x: number, condition: MathExpr): boolean | undefined {
  if (condition.type === ExprType.BOOLEAN) return condition.value === 1;
  if (condition.type === ExprType.BINARY_BOOL_OP) {
    const sides = condition.children.map((side) => isTrueFor(x, side));
    return condition.label === OpLabel.AND ? sides.every(Boolean) : sides.some(Boolean);
  }
  if (condition.type !== ExprType.BINARY_COMP) return undefined;
  const left = approximate(condition.left, { x });
  const right = approximate(condition.right, { x });
  if (left === undefined || right === undefined) return undefined;
  return holds(condition.label, roundTo(left - right, 8), 0);
}

/** Whether nothing is left to do: the unknown stands alone in every condition. */
function isSolved(condition: MathExpr): boolean {
  if (condition.type === ExprType.BINARY_BOOL_OP) return condition.children.every(isSolved);
  if (condition.type !== ExprType.BINARY_COMP) return condition.type === ExprType.BOOLEAN;
  return condition.left.label === "x" && condition.right.subvariables.length === 0;
}

const { pick } = makeRandom(7);
const number = () => pick([1, 2, 3, 5, 8, 0.5, 1.2, 2.25]) * pick([1, -1]);
const write = (value: number) => `(${roundTo(value, 6)})`;

/** The two sides of a comparison, and where the answer may change. */
type Sides = readonly [left: string, right: string, ...turningPoints: number[]];

const shapes: Readonly<Record<string, (k: number, r: number, s: number) => Sides>> = {
  "a linear expression": (k, r, s) => [
    `${write(k)}*x+${write(r)}`,
    `${write(s)}-x`,
    (s - r) / (k + 1),
  ],
  "a constant on the left": (k, r, s) => [write(r), `${write(k)}*x+${write(s)}`, (r - s) / k],
  "a polynomial": (k, r, s) => [`${write(k)}*x^2-${write(k * (r + s))}*x`, write(-k * r * s), r, s],
  "a product": (k, r, s) => [`${write(k)}*(x-${write(r)})*(x-${write(s)})`, "0", r, s],
  "a fraction": (k, r, s) => [`{${write(k)}*x-${write(k * r)}}/{x-${write(s)}}`, "0", r, s],
  "an inverse": (k, r, s) => [`{${write(k)}}/{x-${write(r)}}`, write(s), r, r + k / s],
  "a square root": (k, r, s) => [
    `{2}√{${write(k)}*x-${write(k * r)}}`,
    write(s),
    r,
    r + s ** 2 / k,
  ],
  "the root of a fraction": (k, r, s) => [
    `{2}√{{x-${write(r)}}/{x-${write(s)}}}`,
    write(k),
    r,
    s,
    (r - k ** 2 * s) / (1 - k ** 2),
  ],
  "an inverse root": (k, r, s) => [
    `{${write(k)}}/{{2}√{x-${write(r)}}}`,
    write(s),
    r,
    r + (k / s) ** 2,
  ],
  "a cube": (k, _r, s) => [`${write(k)}*x^3`, write(s), Math.cbrt(s / k)],
  "a logarithm": (k, r, s) => [`${write(k)}*ln(x-${write(r)})`, write(s), r, r + Math.exp(s / k)],
  "two roots": (k, r, s) => [
    `{2}√{${write(k)}*x-${write(k * r)}}`,
    `{2}√{x-${write(s)}}`,
    r,
    s,
    (k * r - s) / (k - 1),
  ],
  "a denominator that is never 0": (k, r, s) => [`{${write(k)}}/{x^2+${write(r * r)}}`, "0", s],
  "a factor that cancels out": (_k, r, s) => [
    `{x^2-${write(r * r)}}/{x-${write(r)}}`,
    write(s),
    r,
    s - r,
  ],
};

test.each(Object.keys(shapes))("solves comparisons with %s for every value of x", (shape) => {
  const engine = new MathEngine();
  for (let i = 0; i < 40; i++) {
    const [left, right, ...turningPoints] = shapes[shape](number(), number(), number());
    const sign = pick(["=", "≤", "≥", "＜", "＞"]);
    const statement = prepare(`${left}${sign}${right}`);
    engine.buildSolvedArray(toHumanString(statement));
    const [announced] = engine.getSolvedArray();
    const solution = announced.type === "FINAL_SOLUTION" ? announced.expr : statement;
    const name = `${toHumanString(statement)} becomes ${toHumanString(solution)}`;
    expect(isSolved(solution), name).toBe(true);
    const places = turningPoints.filter(Number.isFinite);
    for (const x of places.flatMap((x) => [x - 40, x - 0.01, x, x + 0.01, x + 40])) {
      // Where a side has no value, x is no solution.
      const expected = isTrueFor(x, statement) ?? false;
      expect(isTrueFor(x, solution), `${name}, for x=${x}`).toBe(expected);
    }
  }
});

function announce(statement: string) {
  const engine = new MathEngine();
  engine.buildSolvedArray(statement);
  const [announced] = engine.getSolvedArray();
  return "expr" in announced && toHumanString(announced.expr);
}

test.each([
  // Nobody can say whether these are in the domain.
  ["ln(x)≥a", "x≥{e}^{a}"],
  ["(x-a)*{2}√{x-1}*(x+3)=0", "x=a||x=1"],
  ["{{x}^{2}+x+1}/{x-1}=0", "x={-1-{2}√{3}*i}/{2}||x={-1+{2}√{3}*i}/{2}"],
  // These aren't solved, or have no solution before the domain is asked.
  ["{x}^{3}+ln(x)=0", "{x}^{3}+ln(x)=0"],
  ["{1}/{x-x}=2", "IMPOSSIBLE"],
  // Nobody solves what their domain asks, but 2 is in it.
  ["{x-2}/{{x}^{3}+x-2}=0", "x=2"],
  ["{{x}^{3}-x}/{{x}^{3}-x}=1", TRUE],
])("leaves of %s what it can't cut", (statement, solution) => {
  expect(announce(statement)).toBe(solution);
});

test.each([
  // However near they are to the end of the domain, these are in it.
  ["ln(x-1)=-50", "x={e}^{-50}+1"],
  ["ln(x)≤-1000", "x＞0&&x≤{e}^{-1000}"],
  // However large a is, a+1 is larger.
  ["{x-a}/{x-a-1}＞0", "x＜a||x＞a+1"],
  // These can't be compared, but one is a lower bound and one an upper one.
  ["ln(x-a)≤2", "x＞a&&x≤{e}^{2}+a"],
  ["ln(x)＜1000", "x＞0&&x＜{e}^{1000}"],
  ["ln(ln(x))＜7", "x＞1&&x＜{e}^{{e}^{7}}"],
  // No value of a changes these signs.
  ["1-{a}^{2}*x＜0", "x＞{1}/{{a}^{2}}"],
  ["(-{a}^{2}-1)*x＜b", "x＞{b}/{-{a}^{2}-1}"],
  ["({e}^{x}+{a}^{2})*(x-1)=0", "x=1"],
  ["{x}^{2}+x+{a}^{2}+1＞0", TRUE],
  ["{2}√{x}={-1}/{{a}^{2}+1}", FALSE],
  ["{x}^{2}＞-{a}^{2}", TRUE],
  ["{x}^{2}+a*x+{a}^{2}≤0", FALSE],
  ["{2}√{x}≥{-2}/{{a}^{2}}", "x≥0"],
  // Nobody solves what these ask, but it belongs to the answer.
  ["{2}√{{x}^{3}-x}≥0", "{x}^{3}-x≥0"],
  ["{2}√{{x}^{3}-x}+2x＜{2}√{{x}^{3}-x}+4", "x＜2&&{x}^{3}-x≥0"],
  ["{2}√{{x}^{3}-x}+{x}^{2}＜{2}√{{x}^{3}-x}+4", "(x＞-2&&x＜2)&&{x}^{3}-x≥0"],
  // Here the solver leaves x > 2 OR x = 1 AND x < 2, of which the domain takes nothing.
  ["{{(x-1)}^{2}}/{x-2}≥0", "x＞2||x=1"],
])("solves %s: %s", (statement, solution) => {
  expect(announce(statement)).toBe(solution);
});

test.each([
  ["{1}/{x}＞100", "x＞0&&x＜0.01"],
  ["{2}√{x}=-{1}/{3}", undefined],
  // Both would be 1.
  ["{1}/{x-1}＞10000", undefined],
])("the solution of %s is in decimals: %s", (statement, expected) => {
  const engine = new MathEngine();
  engine.buildSolvedArray(statement);
  const [announced] = engine.getSolvedArray();
  const decimals = "decimals" in announced ? announced.decimals : undefined;
  expect(decimals && toHumanString(decimals.expr)).toBe(expected);
});

test.each([
  // No complex number has a place in a logarithm or under a square root.
  "ln(x)+ln(2-x)=ln(3)",
  "{2}√{x}*{2}√{3-x}=5",
  "{{x}^{2}-{a}^{2}}/{x-a}=2a",
  "ln(x-a)=ln(a-x)",
  // Nothing finds where this denominator is 0, but it is at 1.
  "{x-1}/{{x}^{3}+x-2}=0",
])("finds no solution of %s outside of its domain", (statement) => {
  expect(announce(statement)).toBe(FALSE);
});
