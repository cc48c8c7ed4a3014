/*
 * Checks how a statement is classified by its outermost operation and which pieces are quoted for
 * it. The parser's expression is passed straight to the classifier, without solving anything.
 */
import { expect, test } from "vitest";
import { readSolvableStatement } from "../../../src/engine/expression/parser";
import { getExpressionNature } from "../../../src/explanation/params/nature";

// Brackets around the whole statement are dropped, as in (x+1), but those around an item stay, as
// in (3*4). The terms of a sum keep their minus, so 7-2-x yields 7, -2 and -x. A negated number
// still counts as a value.
test.each([
  ["5", { nature: "VALUE", str_item: "5" }],
  ["-(5)", { nature: "VALUE", str_item: "-(5)" }],
  ["-((x+1))", { nature: "UNARY_MINUS", str_item: "x+1" }],
  ["(x+1)", { nature: "SUM", str_main_items: ["x", "1"] }],
  ["7-2-x", { nature: "SUM", str_main_items: ["7", "-2", "-x"] }],
  ["5-(3+x)", { nature: "SUM", str_main_items: ["5", "-(3+x)"] }],
  ["2*(3*4)*{1}/{2}", { nature: "PRODUCT", str_main_items: ["2", "(3*4)", "{1}/{2}"] }],
  ["{x}/{2}", { nature: "FRACTION", str_numerator_items: "x", str_denominator_items: "2" }],
  ["{x}^{2}", { nature: "POWER", str_subject_item: "x", str_exponent_item: "2" }],
  ["{2}√{9}", { nature: "ROOT", str_subject_item: "9", str_exponent_item: "2" }],
  ["∂(x+1)", { nature: "DERIVATIVE", str_item: "x+1" }],
  ["ln(x)", { nature: "FUNCTION", str_fct: "ln", str_args: ["x"] }],
])("tells what kind of statement %s is", (statement, nature) => {
  expect(getExpressionNature(readSolvableStatement(statement)!)).toEqual(nature);
});

test("says which sides of a comparison are numbers, and what its unknown is", () => {
  // The right side, -5, is reported as evaluable but not as a value. The left side is neither,
  // because it contains x.
  expect(getExpressionNature(readSolvableStatement("2x+1=-5")!)).toEqual({
    nature: "COMP",
    op_label: "=",
    lhs_is_value: false,
    rhs_is_value: false,
    lhs_is_not_value_but_evaluable: false,
    rhs_is_not_value_but_evaluable: true,
    str_lhs_item: "2*x+1",
    str_rhs_item: "-5",
    variable_str: "x",
  });
  // With two different letters no single unknown can be named, so the string is empty.
  expect(getExpressionNature(readSolvableStatement("x=y")!)).toMatchObject({ variable_str: "" });
});
