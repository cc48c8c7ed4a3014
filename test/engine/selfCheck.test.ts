/*
 * Runs the parser and solver cases kept in the source folder, so the program's own self-check and
 * this suite share one list.
 */
import { describe, expect, test } from "vitest";
import { MathEngine } from "../../src/engine/MathEngine";
import { describeParse, describeSteps } from "../../src/engine/selfCheck";
import { engineCases, parserCases } from "../../src/engine/selfCheckCases";

describe("the parser", () => {
  test.each(parserCases)("reads %s", (statement, expected) => {
    expect(describeParse(statement)).toBe(expected);
  });
});

describe("the solver", () => {
  // One engine serves all cases, so nothing may linger between runs.
  const engine = new MathEngine();
  test.each(engineCases)("solves %s", (statement, expected) => {
    expect(describeSteps(engine, statement)).toBe(expected);
  });
});
