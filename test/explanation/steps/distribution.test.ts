import { expect, test } from "vitest";
import { told } from "../told";

test.each([
  ["fr", "On peut enlever les parenthèses de (2+3)."],
  ["en", "We can remove the parentheses from (2+3)."],
  ["es", "Se pueden eliminar los paréntesis de (2+3)."],
])("quotes the first parentheses that go, in %s", (language, said) => {
  expect(told("(2+3)+(x+1)", "REMOVE_PARENTHESIS", language)[0]).toBe(said);
});
