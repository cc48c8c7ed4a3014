/*
 * Checks the plain-text dump of an operation: a line for the operation, then for each step a line
 * with its expressions and one with pipes that mark the parts involved.
 */
import { expect, test } from "vitest";
import { detectImpossibleCompOfValues } from "../../src/engine/rules/comparisons";
import { mergeLikeFactors, mergeLikeTerms } from "../../src/engine/rules/likeItems";
import { toStringArray } from "../../src/explanation/dump";
import { applyRule } from "../engine/rules/applyRule";

test("draws pipes below the parts that are marked", () => {
  const [operation, step = "", pipes = ""] = toStringArray(applyRule(mergeLikeFactors, "1+2*3")!);
  expect(operation).toMatch(/^MERGE_SIMPLE_LIKE_FACTORS +"1\+2\*3" -> "1\+6"$/);
  expect(step).toMatch(/^\| MERGE_SIMPLE_LIKE_FACTORS_STEP +"1\+2\*3" -> "1\+6" .+$/);
  // Pipes and expressions must share their columns. A pair is two characters wide, so the pairs
  // that start at 2 and at 3 stand side by side.
  expect(pipes.indexOf("┕┙┕┙")).toBe(step.indexOf("2*3"));
  expect(pipes.lastIndexOf("┕┙")).toBe(step.indexOf('6"'));
});

test("says when an operation has no steps", () => {
  const lines = toStringArray(applyRule(mergeLikeTerms, "-0")!);
  expect(lines).toEqual([expect.stringMatching(/ "-0" -> Nothing to do!$/)]);
});

test("writes expressions among the parts of a step as the pupil reads them", () => {
  const [, step] = toStringArray(applyRule(detectImpossibleCompOfValues, "i＜2")!);
  expect(step).toMatch(/ \{"comparison":"i＜2"\}$/);
});
