/*
 * Runs the solver over each list of ready-made exercises, one test per list, and expects every
 * statement to end in a final solution.
 */
import { expect, test } from "vitest";
import { MathEngine } from "../../src/engine/MathEngine";
import { RANDOM_STATEMENTS_MAP } from "../../src/services/randomStatements";
import { mathText } from "../mathtext/mathText";

test.each(Object.entries(RANDOM_STATEMENTS_MAP))(
  "gives exercises that the solver can solve: %s",
  (_, list) => {
    const engine = new MathEngine();
    // Collecting the failures, instead of stopping at the first, makes the report name each
    // unsolved statement. An empty solved array counts as unsolved too.
    const unsolved = list.filter((statement) => {
      engine.buildSolvedArray(mathText(statement, { writable: true }).getPureTextString());
      return engine.getSolvedArray()[0]?.type !== "FINAL_SOLUTION";
    });
    expect(unsolved).toEqual([]);
  },
);
