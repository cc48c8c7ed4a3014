/*
 * Checks the rules that distribute AND over OR and that shorten joined conditions on an unknown.
 * Conditions are written as nested tuples, which build turns into expression trees.
 * expectConditions applies a rule once to such a tree and compares printed forms, with null
 * standing for a rule that finds nothing to do.
 */
import { expect, test } from "vitest";
import { and, or, truth } from "../../../src/engine/algebra/build";
import type { Rule } from "../../../src/engine/algebra/rewriting";
import type { MathExpr } from "../../../src/engine/expression/nodes";
import { readSolvableStatement } from "../../../src/engine/expression/parser";
import { toHumanString } from "../../../src/engine/expression/printing";
import {
  expandBooleanAndOfOrs,
  simplifyBooleansOfUnknownConditions,
} from "../../../src/engine/rules/conditions";
import { context } from "./applyRule";

/** A comparison, TRUE or FALSE, or two conditions with what joins them. */
type Condition = string | readonly [Condition, "AND" | "OR", Condition];

/**
 * Recurses into both sides, so the nesting of the tuple decides the nesting of the calls:
 * [["x＞-2", "AND", "x＜2"], "AND", "x＞0"] calls and() on the inner pair first. The two truth words
 * must be caught before the parser is tried, because they are not statements to parse.
 */
function build(condition: Condition): MathExpr {
  if (condition === "TRUE" || condition === "FALSE") return truth(condition === "TRUE");
  if (typeof condition === "string") return readSolvableStatement(condition)!;
  const [left, label, right] = condition;
  return (label === "AND" ? and : or)(build(left), build(right));
}

/**
 * The expected condition goes through the same build and print as the input, so the tables need
 * not know how a truth value is printed. A null expectation turns into undefined, the value a rule
 * gives when it does not apply.
 */
function expectConditions(rule: Rule, cases: readonly (readonly [Condition, Condition | null])[]) {
  for (const [before, after] of cases) {
    const result = rule(build(before), context)?.outputExpr;
    const name = toHumanString(build(before));
    expect(result && toHumanString(result), name).toBe(
      after ? toHumanString(build(after)) : undefined,
    );
  }
}

const inner: Condition = ["x＞-2", "AND", "x＜2"];

test("distributes AND over OR", () => {
  const outer: Condition = ["x＜-3", "OR", "x＞3"];
  // Two alternatives on each side give four pairs, with the left side's alternatives varying
  // slowest. Without an OR directly under an AND there is nothing to distribute.
  expectConditions(expandBooleanAndOfOrs, [
    [
      [outer, "AND", "x＞0"],
      [["x＜-3", "AND", "x＞0"], "OR", ["x＞3", "AND", "x＞0"]],
    ],
    [
      ["x＞0", "AND", outer],
      [["x＞0", "AND", "x＜-3"], "OR", ["x＞0", "AND", "x＞3"]],
    ],
    [
      [["x＜1", "OR", "x＞2"], "AND", outer],
      [
        [["x＜1", "AND", "x＜-3"], "OR", ["x＜1", "AND", "x＞3"]],
        "OR",
        [["x＞2", "AND", "x＜-3"], "OR", ["x＞2", "AND", "x＞3"]],
      ],
    ],
    [[inner, "AND", inner], null],
    [[outer, "OR", "x＞0"], null],
  ]);
});

test("merges two bounds of one unknown", () => {
  // AND keeps the tighter bound and OR the looser one, after comparing values: 0.3333 is below
  // 1/3, so it wins under AND. Bounds that both matter are only put in ascending order, and null
  // follows if they already are. x＜1 OR x＞1 must stay, as it leaves out 1. Bounds such as a and b,
  // or asin(5), which has no real value, cannot be ranked.
  expectConditions(simplifyBooleansOfUnknownConditions, [
    [["x＜-3", "AND", "x＞3"], "FALSE"],
    [["x＜1", "AND", "x＜2"], "x＜1"],
    [["x＜1", "OR", "x＜2"], "x＜2"],
    [["x≤1", "AND", "x＜1"], "x＜1"],
    [["x＞-2", "AND", "x＞-3"], "x＞-2"],
    [["x≥1", "OR", "x＞1"], "x≥1"],
    [
      ["x＜3", "AND", "x＞1"],
      ["x＞1", "AND", "x＜3"],
    ],
    [["x≤1", "AND", "x≥1"], "x=1"],
    [["x≥1", "AND", "x＜1"], "FALSE"],
    [["x≤2", "OR", "x＞2"], "TRUE"],
    [["x＞0", "OR", "x＜3"], "TRUE"],
    [
      ["x＞3", "OR", "x≤1"],
      ["x≤1", "OR", "x＞3"],
    ],
    [["x＜{1}/{3}", "AND", "x＜0.3333"], "x＜0.3333"],
    [["x＜1", "OR", "x＞1"], null],
    [["x＞1", "AND", "x＜3"], null],
    [["x=5", "OR", "x=2"], null],
    [["x=5", "OR", "x=5"], "x=5"],
    [["x=2", "AND", "x＜3"], "x=2"],
    [["x=1", "AND", "x＞2"], "FALSE"],
    [["x=1", "OR", "x＞1"], null],
    [["x＜1", "AND", "y＜2"], null],
    [["x＞a", "AND", "x＞b"], null],
    [["x＜asin(5)", "AND", "x＜2"], null],
  ]);
});

test("drops an alternative that is there already", () => {
  // Duplicates are found by value and at any depth shown here, and the first spelling stays: 1/2
  // outlives 0.5. Nearness is not enough, since 0.000001 and 1/2000000 = 0.0000005 remain two
  // solutions.
  expectConditions(simplifyBooleansOfUnknownConditions, [
    [
      [["x=-1", "OR", "x=1"], "OR", "x=1"],
      ["x=-1", "OR", "x=1"],
    ],
    [
      ["x=0", "OR", ["x=1", "OR", ["x=0", "OR", "x=2"]]],
      ["x=0", "OR", ["x=1", "OR", "x=2"]],
    ],
    [["x={1}/{2}", "OR", "x=0.5"], "x={1}/{2}"],
    [["x=0.000001", "OR", "x={1}/{2000000}"], null],
    [["x=1", "OR", "y=1"], null],
  ]);
});

test("settles what stands beside TRUE or FALSE", () => {
  expectConditions(simplifyBooleansOfUnknownConditions, [
    [["x＞1", "OR", "FALSE"], "x＞1"],
    [["TRUE", "AND", "x=1"], "x=1"],
    [["FALSE", "AND", "x=1"], "FALSE"],
    [["TRUE", "OR", "FALSE"], "TRUE"],
  ]);
});

test("cuts intervals, which have a lower and an upper bound", () => {
  const closed: Condition = ["x≥-2", "AND", "x≤2"];
  // Whether an end belongs to the interval decides the touching cases: [-2, 2] with x≤-2 shrinks
  // to x=-2, while the open interval with x≥2 is empty and gives FALSE.
  expectConditions(simplifyBooleansOfUnknownConditions, [
    [
      [inner, "AND", "x＞0"],
      ["x＞0", "AND", "x＜2"],
    ],
    [["x＜3", "AND", inner], inner],
    [[inner, "AND", "x≥2"], "FALSE"],
    [[closed, "AND", "x≤-2"], "x=-2"],
    [
      [closed, "AND", "x＞-2"],
      ["x＞-2", "AND", "x≤2"],
    ],
    [
      [inner, "AND", ["x＞1", "AND", "x＜7"]],
      ["x＞1", "AND", "x＜2"],
    ],
    [[closed, "AND", ["x≥2", "AND", "x＜7"]], "x=2"],
    [[inner, "AND", ["x＞6", "AND", "x＜7"]], "FALSE"],
    [[inner, "AND", "x=0"], "x=0"],
    [[inner, "AND", "y＜1"], null],
  ]);
});
