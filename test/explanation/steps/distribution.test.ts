import { expect, test } from "vitest";
import { marked } from "../marked";
import { told } from "../told";

test.each([
  ["fr", "On peut enlever les parenthèses de (2+3)."],
  ["en", "We can remove the parentheses from (2+3)."],
  ["es", "Se pueden eliminar los paréntesis de (2+3)."],
])("quotes the first parentheses that go, in %s", (language, said) => {
  expect(told("(2+3)+(x+1)", "REMOVE_PARENTHESIS", language)[0]).toBe(said);
});

test("strikes out the brackets that go, and underlines what they held", () => {
  expect(marked("x-(2*y)", "REMOVE_PARENTHESIS")).toEqual(["x-~(~2*y~)~", "x-_2*y_"]);
});
