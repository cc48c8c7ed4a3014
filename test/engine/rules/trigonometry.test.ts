/*
 * Checks that sines, cosines and tangents are replaced at listed angles only, and that a tangent
 * without a value makes the whole expression impossible.
 */
import { test } from "vitest";
import { giveClassicalValueOfSinCosTan } from "../../../src/engine/rules/trigonometry";
import { expectResults } from "./applyRule";

test("knows the classical angles and no others", () => {
  expectResults(giveClassicalValueOfSinCosTan, [
    ["cos({π}/{3})+sin({π}/{6})", "{1}/{2}+{1}/{2}"],
    ["tan({5*π}/{6})", "-{{2}√{3}}/{3}"],
    ["tan({π}/{2})+1", "IMPOSSIBLE"],
    ["cos({7*π}/{6})", undefined],
    ["sin(x)", undefined],
  ]);
});
