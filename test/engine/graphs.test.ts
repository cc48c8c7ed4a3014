/*
 * Solves statements and examines the graphs among the results: a plot of the two sides as curves,
 * and a number line with the solutions. Most checks don't fix exact windows. They ask what a
 * reader must be able to see, as a share of the window's width or height, so the choice of window
 * can be tuned without rewriting them. Curves come in pieces, told apart by colour, and helpers
 * turn them into spans or into heights by x.
 */
import { expect, test } from "vitest";
import type { Graph } from "../../src/engine/graphTypes";
import { LEFT_FUNCTION_COLOR, RIGHT_FUNCTION_COLOR } from "../../src/engine/graphTypes";
import { MathEngine } from "../../src/engine/MathEngine";

/**
 * Graphs keep their order among the results: where a statement has both, the plot is first and the
 * number line last.
 */
function graphsOf(statement: string): readonly Graph[] {
  const engine = new MathEngine();
  engine.buildSolvedArray(statement);
  return engine.getSolvedArray().flatMap((entry) => (entry.type === "GRAPH" ? [entry.graph] : []));
}

const windowOf = ({ xMin, xMax, yMin, yMax }: Graph) =>
  [xMin, xMax, yMin, yMax].map((side) => Number(side.toFixed(9)));

const textsOf = (graph: Graph) => graph.labels.map(({ text }) => text);

// The usual radius is 1.33 times the first power of ten above the largest value: 9.99 gives 13.3,
// but 10 gives 133. Where values would crowd, it is 1.33 times the largest itself, as 2.66 for 2.
test.each([
  ["0", [0.000133], ["0", "0"]],
  ["9.99", [13.3], ["0", "9.99"]],
  ["10", [133], ["0", "10"]],
  ["{2}/{3}", [1.33], ["0", "0.667"]],
  ["0.0005", [0.00133], ["0", "0.0005"]],
  ["x＜5", [13.3], ["0", "5"]],
  ["{x}^{2}=1225", [133], ["0", "-35", "35"]],
  ["{3}/{1000000}", [0.0000133], ["0", "0.000003"]],
  ["{10}^{25}", [1.33 * 1e26], ["0", "1e+25"]],
  // Closer, so that the values stand apart.
  ["{x}^{2}=4", [2.66], ["0", "-2", "2"]],
  ["2＜3", [3.99], ["0", "2", "3"]],
])("%s ends on a number line up to %s", (statement, [radius], texts) => {
  const graph = graphsOf(statement).at(-1)!;
  expect(windowOf(graph)).toEqual([-radius, radius, -1, 1]);
  expect(textsOf(graph)).toEqual(texts);
});

// Here 0 has no label, as it would squeeze the values together: with it, 97, 98 and 99 would share
// a sliver of the line.
test.each([
  ["(x+1)(x+2)(x+3)(x+4)=0", [-4, -3, -2, -1]],
  ["(x-97)(x-98)(x-99)=0", [97, 98, 99]],
  ["{x}^{2}-2.0001x+1.0001=0", [1, 1.0001]],
])("values far from 0, as of %s, stand apart without it", (statement, values) => {
  const graph = graphsOf(statement).at(-1)!;
  expect(textsOf(graph).map(Number)).toEqual(values);
  expect(values[1] - values[0]).toBeGreaterThan((graph.xMax - graph.xMin) / 9);
});

// Two letters, an imaginary part or a missing value leave nothing to plot over x.
test.each(["x+y", "x+y=1", "i+2", "{1}/{0}", "{1}/{cos({π}/{2})}", "tan({π}/{2})"])(
  "%s has no graph",
  (statement) => expect(graphsOf(statement)).toEqual([]),
);

test("the usual window reaches from -5 to 5, with as much again around", () => {
  expect(windowOf(graphsOf("{x}^{2}=4")[0])).toEqual([-10.75, 10.75, -20.675, 41.675]);
});

test.each([
  // The curves level out, and never meet or part much.
  "{6}/{{x}^{2}+6}＞45",
  "{{x}^{2}-5x}/{{x}^{2}+4}",
])("the graph of %s is neither a narrow strip nor too wide for its bends", (statement) => {
  const [{ xMin, xMax }] = graphsOf(statement);
  // The lower bound rules out a strip, the upper one a window in which the bends shrink to
  // nothing.
  expect(xMax - xMin).toBeGreaterThan(5);
  expect(xMax - xMin).toBeLessThan(30);
});

/** First and last x of each piece. */
const piecesOf = (graph: Graph, color: string) =>
  graph.curves
    .filter((curve) => curve.color === color)
    .map(({ points }) => [points[0][0], points.at(-1)![0]]);

// The two numbers lie at or near the outer zeros. The fourth and second cases use the zeros
// themselves; {x}^{2}-20x+105 has none, so 9 and 11 enclose its lowest point at 10.
test.each([
  ["{x}^{2}+10x-1=0", -10.1, 0.1],
  ["2{x}^{2}+5x-3＜0", -3, 0.5],
  ["{x}^{2}-7x+12=0", 3, 4],
  ["(x+1)(x+2)(x+3)(x+4)=0", -4, -1],
  ["{x}^{2}-20x+105=0", 9, 11],
])("the curve of %s turns within the window", (statement, start, end) => {
  // One piece must span both places, so the curve may not be cut between them.
  const [piece] = piecesOf(graphsOf(statement)[0], LEFT_FUNCTION_COLOR);
  expect(piece[0]).toBeLessThan(start);
  expect(piece[1]).toBeGreaterThan(end);
});

/** By x. */
const heightsOf = (curves: Graph["curves"]) =>
  new Map(curves.flatMap(({ points }) => points.map(([x, y]) => [x, y])));

const lengthOf = (values: readonly number[]) => Math.max(...values) - Math.min(...values);

test.each([
  // Low or tiny solutions.
  "{x}^{2}=0.01",
  "0.1x=0.01",
  "{x}^{3}=0.001",
  "1000000x=3",
  // A solution that rounding misses, or where the curve only touches the axis.
  "0.7x-3=0",
  "{x}^{2}+6x+9=0",
  "ln(x)+ln(x-2)=0",
  // Curves that rise out of sight, or beside a pole.
  "{x}^{3}=8",
  "{e}^{x}-2=0",
  "ln(3x-5)=3",
  "{3x+1}/{x+1}≥0",
  "{1}/{x}+0",
  "{1}/{{x}^{2}-4}=12",
  "tan(x)+0",
  // A short curve.
  "ln(x)+ln(5-x)=ln(6)",
  "{2}√{16-{x}^{2}}",
  "{2}√{5{x}^{2}+9x-7}",
  "{x}^{2}=10000000000",
  // Nothing is solved.
  "{x}^{2}+1=0",
  "{x}^{2}-20x+105=0",
  "{(x-50)}^{2}+0",
  // It is 0 far away, or so close to it that computers take it for 0, or never.
  "500-2x",
  "x*{e}^{-{x}^{2}}",
  "{1}/{1+{e}^{-x}}",
])("the curve of %s takes a good part of its graph", (statement) => {
  const [{ curves, xMin, xMax, yMin, yMax }] = graphsOf(statement);
  const points = curves.flatMap((curve) =>
    curve.color === LEFT_FUNCTION_COLOR ? curve.points : [],
  );
  // Height and width are asked for separately, since a flat line would pass on width alone, and a
  // steep stroke on height alone.
  expect(lengthOf(points.map(([, y]) => y))).toBeGreaterThan((yMax - yMin) / 3);
  expect(lengthOf(points.map(([x]) => x))).toBeGreaterThan((xMax - xMin) / 5);
});

test.each([
  "{x}^{2}=4",
  "{x}^{2}-5x+6=0",
  "{x}^{2}-5x+100=94",
  "(x-1000)(x-1001)=0",
  "(x+9)(x-5)(x-6)=0",
  "ln(x)+ln(5-x)=ln(6)",
  "{1}/{{x}^{2}}=4",
])("the curves of %s are seen to meet at each solution, and to part between", (statement) => {
  const [{ curves, xMin, xMax, yMin, yMax }, numberLine] = graphsOf(statement);
  // Labels in black are left out, which leaves the solutions. The checks below rely on their
  // rising order.
  const solutions = numberLine.labels.flatMap(({ color, x }) => (color === "black" ? [] : [x]));
  const [left, right] = [LEFT_FUNCTION_COLOR, RIGHT_FUNCTION_COLOR].map((color) =>
    heightsOf(curves.filter((curve) => curve.color === color)),
  );
  const margin = (xMax - xMin) / 20;
  expect(solutions[0]).toBeGreaterThan(xMin + margin);
  expect(solutions.at(-1)).toBeLessThan(xMax - margin);
  // slice(1) shifts the index, so solutions[i] is the solution just before end.
  solutions.slice(1).forEach((end, i) => {
    expect(end - solutions[i]).toBeGreaterThan(margin);
    // Where the right curve has no point at this x, the gap counts as 0 and can't pass for a
    // parting.
    const gaps = [...left].flatMap(([x, y]) =>
      solutions[i] < x && x < end ? [Math.abs(y - (right.get(x) ?? y))] : [],
    );
    expect(Math.max(...gaps)).toBeGreaterThan((yMax - yMin) / 17);
  });
});

test("a parabola dips below the axis by a good part of its graph", () => {
  const [{ yMin, yMax }] = graphsOf("{x}^{2}-5x+6=0");
  // The lowest point is at x = 2.5, where 6.25-12.5+6 = -0.25. An eighth of the height means a
  // window about 2 high.
  expect(0.25 / (yMax - yMin)).toBeCloseTo(1 / 8, 2);
});

// The heights are where something happens: x+4/x turns at (2, 4), and 3/x meets x at √3. A window
// stretched to follow the pole would press them onto the axis.
test.each([
  ["x+{4}/{x}", 4],
  ["{3}/{x}=x", Math.sqrt(3)],
])("the pole of %s doesn't flatten what is at the height of %s", (statement, height) => {
  const [{ yMin, yMax }] = graphsOf(statement);
  expect(height).toBeGreaterThan((yMax - yMin) / 12);
});

test.each(["{2}/{x+1}＜{1}/{x-3}", "{4}/{x-1}={3}/{x-3}", "tan(x)+0"])(
  "the graph of %s shows the branches on both sides of the axis",
  (statement) => {
    const [{ yMin, yMax }] = graphsOf(statement);
    expect(-yMin).toBeGreaterThan(yMax / 3);
  },
);

// The heights belong to solutions: x = 20 gives 16/20 = 0.8, and x = 4 gives 16.
test.each([
  ["{x-4}/{x}={x}/{x+5}", 0.8],
  ["{x}^{2}=7x-12", 16],
])("the graph of %s shows the axis and what is at the height of %s", (statement, height) => {
  const [{ yMin, yMax }] = graphsOf(statement);
  expect(yMin).toBeLessThan(0);
  expect(yMax).toBeGreaterThan(1.2 * height);
});

test("the top of a wave is seen where only a hole is", () => {
  // sin(x)/x nears 1 at 0 but has no value there, so the window must reach beyond a height that no
  // point has.
  expect(graphsOf("{sin(x)}/{x}")[0].yMax).toBeGreaterThan(1);
});

test("lines that meet high above the axis do so near the middle of their graph", () => {
  const [{ yMin, yMax }] = graphsOf("x+57=60");
  // The lines meet at x = 3, at height 60, which must be about six tenths of the way up.
  expect((60 - yMin) / (yMax - yMin)).toBeCloseTo(0.6, 1);
});

test.each(["{x}^{2}+1=0", "{x}^{2}+x+1=0", "{x}^{2}-20x+105=0", "2x+1=2x+3"])(
  "the curves of %s are seen not to meet",
  (statement) => {
    const [{ curves, yMin, yMax }] = graphsOf(statement);
    const [left, right] = curves.map((curve) => heightsOf([curve]));
    // An x that the right curve lacks gives NaN, which is dropped, as it would turn the minimum
    // into NaN.
    const gaps = [...left].flatMap(([x, y]) => Math.abs(y - (right.get(x) ?? Number.NaN)) || []);
    expect(Math.min(...gaps)).toBeGreaterThan((yMax - yMin) / 15);
  },
);

test("curves are cut at the values that the domain leaves out", () => {
  const [graph] = graphsOf("{1}/{x-1}=2");
  // The right side is the constant 2, yet it is cut at 1 too: one piece stops just short of 1 and
  // the next starts there.
  const [[, left], [right]] = piecesOf(graph, RIGHT_FUNCTION_COLOR);
  expect(left).toBeLessThan(1);
  expect(left).toBeCloseTo(1, 2);
  expect(right).toBe(1);
  for (const [start, end] of piecesOf(graph, LEFT_FUNCTION_COLOR)) {
    expect(start < 1 && end > 1).toBe(false);
  }
});

test.each([
  // The pole is halfway between the places where the curves come closest.
  "{{x}^{2}+1}/{x-2}=3",
  // They come closest where one of them lacks a point.
  "{{(x-1)}^{2}}/{x-1}≥0",
  "{3x}/{x}=x+3",
  // Its corner is at no round number.
  "{2}√{{(3x+7)}^{2}}",
])("what rounding leaves beside a cut or corner doesn't size the graph of %s", (statement) => {
  const [{ xMin, xMax, yMin, yMax }] = graphsOf(statement);
  expect(xMax - xMin).toBeGreaterThan(1);
  expect(yMax - yMin).toBeLessThan(100);
});

// Both simplify by hand, to x+21 and to 1, which gives the true heights. Subtracting large, nearly
// equal numbers leaves errors that must stay below a hundredth of the window.
test.each([
  ["{{x}^{2}-441}/{x-21}=42", (x: number) => x + 21],
  ["{(x+1)}^{3}-{x}^{3}-3{x}^{2}-3x", () => 1],
])("what rounding makes of %s isn't drawn", (statement, valueAt) => {
  const [{ curves, yMin, yMax }] = graphsOf(statement);
  const left = curves.filter(({ color }) => color === LEFT_FUNCTION_COLOR);
  for (const [x, y] of heightsOf(left)) {
    expect(Math.abs(y - valueAt(x))).toBeLessThan((yMax - yMin) / 100);
  }
});

// The poles are at -1, 0 and 1, and a piece across 1 would draw a false stroke from one end of the
// graph to the other.
test("a curve is cut where it leaps past infinity, also when nothing told so", () => {
  const pieces = piecesOf(graphsOf("{1}/{{x}^{3}-x}+0")[0], LEFT_FUNCTION_COLOR);
  expect(pieces.some(([start, end]) => start < 1 && end > 1)).toBe(false);
});

test.each([
  ["{{x}^{2}-1}/{x-1}=2", 1, 2],
  ["{{x}^{2}-9}/{x+3}", -3, -6],
])("the curve of %s has a ring where it lacks a point", (statement, x, y) => {
  // The ring is a coloured curve followed by a white one. The order matters, as the white must
  // cover the middle. Its height comes from the cancelled form: x+1 is 2 at 1, and x-3 is -6 at
  // -3.
  const [ring, hole] = graphsOf(statement)[0].curves.slice(-2);
  expect(ring.points[0]).toEqual([x, expect.closeTo(y, 4)]);
  expect([ring.color, hole.color]).toEqual([LEFT_FUNCTION_COLOR, "white"]);
});

// Listed from left to right, as the first and last serve as the outer ones: x/(x²+100), for one,
// turns at -10 and 10 and is 0 between.
test.each([
  ["{x+1}/{x-1}", [-1, 1]],
  ["{1}/{x-3}-8", [3, 3.125]],
  ["x*{e}^{x}", [-1, 0]],
  ["{x}^{3}-6{x}^{2}+3", [0, 4]],
  ["{x}/{{x}^{2}+100}", [-10, 0, 10]],
  ["{80}/{1+{e}^{20-x}}", [16, 20, 24]],
  ["12+3*sin(x)", [-1.571, 1.571]],
])("the graph of %s shows its zeros, turns and poles: around %j", (statement, places) => {
  const [{ curves, xMin, xMax }] = graphsOf(statement);
  const width = xMax - xMin;
  expect(places[0]).toBeGreaterThan(xMin + width / 20);
  expect(places.at(-1)).toBeLessThan(xMax - width / 20);
  expect(places.at(-1)! - places[0]).toBeGreaterThan(width / 12);
  const xs = curves.flatMap(({ points }) => points.map(([x]) => x));
  for (const place of places) {
    // Some drawn point must be near each place, so a window that holds it without a curve there
    // fails.
    expect(Math.min(...xs.map((x) => Math.abs(x - place)))).toBeLessThan(width / 20);
  }
});

test("a curve begins where its domain does", () => {
  expect(piecesOf(graphsOf("{2}√{x-1}=2")[0], LEFT_FUNCTION_COLOR)[0][0]).toBe(1);
});

test("a function is plotted as it stands", () => {
  // Simplified, ln(x²) becomes 2·ln(x), which has no value left of 0.
  expect(piecesOf(graphsOf("ln({x}^{2})+0")[0], LEFT_FUNCTION_COLOR)[0][0]).toBeLessThan(-1);
});

test("a derivative is plotted once it is worked out", () => {
  // The derivative gives 2x+1, and with nothing to solve the plot is the sole graph.
  expect(graphsOf("∂({x}^{2})+1")).toHaveLength(1);
});

test("no point of a curve lies outside of the window", () => {
  const [graph] = graphsOf("{x}^{3}-2x+{1}/{x}=5");
  const ys = graph.curves.flatMap(({ points }) => points.map(([, y]) => y));
  expect(Math.min(...ys)).toBeGreaterThanOrEqual(graph.yMin);
  expect(Math.max(...ys)).toBeLessThanOrEqual(graph.yMax);
});

test("a curve that only grazes the window's edge leaves no stroke there", () => {
  // Left of 0 this curve climbs no higher than -2, at x = -1, so a window that ends about there
  // could catch a stray bit of it.
  const pieces = piecesOf(graphsOf("{{x}^{2}+1}/{x}=2")[0], LEFT_FUNCTION_COLOR);
  expect(pieces.filter(([start]) => start < 0)).toEqual([]);
});
