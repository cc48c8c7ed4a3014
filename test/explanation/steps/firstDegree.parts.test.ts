/*
 * Checks the records that the first-degree equation rules produce, above all where each moved,
 * divided or factored piece stands before and after. locate runs a rule on a statement and returns
 * one record per place where it applied. Index pairs are inclusive and refer to the normalised
 * text, in which 3x is written 3*x.
 */
import { describe, expect, test } from "vitest";
import {
  factorLHSWithXElement,
  passConstantsToOtherSideIfNecessary,
  passXElementsToLHSIfNecessary,
  solveAXElementCompB,
  swapCompWhenLeftAndPositiveXElement,
} from "../../../src/engine/rules/firstDegree";
import { locate } from "../locate";

describe("the isolated unknown", () => {
  test("has a divisor on each side", () => {
    // The step writes {3*x}/{3}={6}/{3}, which puts the two divisors at 7 and 15. The factor
    // string stays empty because the coefficient divides here and no reciprocal is built.
    expect(locate(solveAXElementCompB, "3x=6")).toEqual([
      {
        variableStr: "x",
        buildReciprocalAndMultiplyByIt: false,
        changeInequationOperator: false,
        oldCompOperator: "=",
        A_is_evaluable_in_R_: true,
        A_value_str_: "3",
        oldAStr: "3",
        oldVariableIndices: [2, 2],
        newLhsElementIndices: [7, 7],
        newLhsFactorStr: "",
        newRhsElementIndices: [15, 15],
      },
    ]);
  });

  // The coefficient -{2}/{3} has the reciprocal -1.5, which is negative, so the operator turns
  // round.
  test("has a factor on each side, its brackets taken in on the right alone", () => {
    // (-{3}/{2})*(-{2}/{3}*x)＜4*(-{3}/{2})
    expect(locate(solveAXElementCompB, "-{{2}/{3}}*x＞4")).toMatchObject([
      {
        changeInequationOperator: true,
        A_value_str_: "-1.5",
        newLhsElementIndices: [1, 8],
        newLhsFactorStr: "-{3}/{2}",
        newRhsElementIndices: [26, 35],
      },
    ]);
  });

  test("quotes a reciprocal that no rounding has touched, and nothing for letters", () => {
    const valueFor = (statement: string) => {
      const [step] = locate(solveAXElementCompB, statement);
      return step.A_value_str_;
    };
    // The coefficient is -{1}/{3}, which has no finite decimal form, yet its reciprocal must read
    // exactly -3.
    expect(valueFor("{-x}/{3}＞2")).toBe("-3");
    expect(valueFor("ax＞2")).toBe("");
  });

  test("has no place when it is made of several factors", () => {
    const [step] = locate(solveAXElementCompB, "3x*{2}√{x}=1");
    // The unknown part joins x and {2}√{x}, so no single range in the old statement is reported
    // for it.
    expect(step).toMatchObject({ variableStr: "x*{2}√{x}", oldVariableIndices: undefined });
  });
});

test("takes the sign of a passed term with it, whichever way it is written", () => {
  // The result 5*x+3-3＞1-3 holds the added -3 at 5 to 6 and at 9 to 10, sign included.
  expect(locate(passConstantsToOtherSideIfNecessary, "5x+3＞1")).toMatchObject([
    {
      isInequation: true,
      oldConstantsIndices: [[3, 4]],
      newConstantsPairsIndices: [
        [5, 6],
        [9, 10],
      ],
    },
  ]);
  // Here the minus belongs to the coefficient, and -4*x at 2 to 5 gives +4*x on both sides.
  expect(locate(passXElementsToLHSIfNecessary, "1=-4x")).toMatchObject([
    {
      oldAxIndices: [[2, 5]],
      newAxPairsIndices: [
        [1, 4],
        [10, 13],
      ],
    },
  ]);
});

test("leaves out the coefficients that nobody wrote", () => {
  // The second term is a bare x, so its old coefficient list is empty, but the new bracket needs a
  // 1, found at 11.
  expect(locate(factorLHSWithXElement, "{{2}√{5}}*x-x=2")).toEqual([
    {
      oldACoeffsIndicesArrays: [[[0, 6]], []],
      oldXElementsIndicesArray: [
        [8, 8],
        [10, 10],
      ],
      oldLhsSumStr: "{2}√{5}*x-x",
      newXElementIndices: [0, 0],
      xelementStr: "x",
      newACoeffsIndicesArray: [
        [3, 9],
        [11, 11],
      ],
    },
  ]);
});

test("says where swapped sides stood and stand", () => {
  // The statement 3＞2*x becomes 2*x＜3, so each side keeps its length but changes place.
  expect(locate(swapCompWhenLeftAndPositiveXElement, "3＞2x")).toMatchObject([
    {
      coeffAStr: "2",
      xelementStr: "x",
      isThereCompOpInversion: true,
      oldLhsIndices: [0, 0],
      oldRhsIndices: [2, 4],
      newLhsIndices: [0, 2],
      newRhsIndices: [4, 4],
    },
  ]);
});
