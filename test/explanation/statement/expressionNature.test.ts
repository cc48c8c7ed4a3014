/*
 * Checks how a parsed statement is classified by its outermost operation, and which pieces are
 * handed out as text. Statements are read by the parser first, so the pieces come back in its
 * spelling, with 2x written as 2*x.
 */
import { expect, test } from "vitest";
import { readSolvableStatement } from "../../../src/engine/expression/parser";
import { getExpressionNature } from "../../../src/explanation/statement/expressionNature";

// Brackets around the whole are dropped, but those around an item stay: (x+1) gives x and 1, while
// 5-(3+x) keeps -(3+x) as one term. A minus belongs to its term, so 7-2-x is a sum of 7, -2 and
// -x.
test.each([
  ["5", { nature: "VALUE", strItem: "5" }],
  ["-(5)", { nature: "VALUE", strItem: "-(5)" }],
  ["-((x+1))", { nature: "UNARY_MINUS", strItem: "x+1" }],
  ["(x+1)", { nature: "SUM", strMainItems: ["x", "1"] }],
  ["7-2-x", { nature: "SUM", strMainItems: ["7", "-2", "-x"] }],
  ["5-(3+x)", { nature: "SUM", strMainItems: ["5", "-(3+x)"] }],
  ["5-(3-3)", { nature: "SUM", strMainItems: ["5", "-(3-3)"] }],
  ["2*(3*4)*{1}/{2}", { nature: "PRODUCT", strMainItems: ["2", "(3*4)", "{1}/{2}"] }],
  ["{x}/{2}", { nature: "FRACTION", strNumeratorItems: "x", strDenominatorItems: "2" }],
  ["{x}^{2}", { nature: "POWER", strSubjectItem: "x", strExponentItem: "2" }],
  ["{2}√{9}", { nature: "ROOT", strSubjectItem: "9", strExponentItem: "2" }],
  ["∂(x+1)", { nature: "DERIVATIVE", strItem: "x+1" }],
  ["ln(x)", { nature: "FUNCTION", strFct: "ln", strArgs: ["x"] }],
])("tells what kind of statement %s is", (statement, nature) => {
  expect(getExpressionNature(readSolvableStatement(statement)!)).toEqual(nature);
});

test("says which sides of a comparison are numbers, and what its unknown is", () => {
  // As a side of a comparison, -5 counts as evaluable and not as a plain value.
  expect(getExpressionNature(readSolvableStatement("2x+1=-5")!)).toEqual({
    nature: "COMP",
    opLabel: "=",
    lhsIsValue: false,
    rhsIsValue: false,
    lhsIsNotValueButEvaluable: false,
    rhsIsNotValueButEvaluable: true,
    strLhsItem: "2*x+1",
    strRhsItem: "-5",
    variableStr: "x",
  });
  // With two letters neither is taken as the unknown, and the name is an empty string.
  expect(getExpressionNature(readSolvableStatement("x=y")!)).toMatchObject({ variableStr: "" });
});
