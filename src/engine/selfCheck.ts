import { convertStringToMathExpr, readSolvableStatement } from "./expression/parser";
import { toHumanString, toLispString } from "./expression/printing";
import { ParsingEventSeverity } from "./expression/tokenizer";
import { MathEngine } from "./MathEngine";
import { engineCases, parserCases } from "./selfCheckCases";

/** What a statement reads as: its Lisp string, or the fault that stopped the reading. */
export function describeParse(statement: string): string {
  const { exprArray, parsingLog } = convertStringToMathExpr(statement);
  if (exprArray) return toLispString(exprArray);
  const fault = parsingLog.find((event) => event.severity === ParsingEventSeverity.ERROR)!;
  return `${fault.msg}@[${fault.i0},${fault.i1}]`;
}

/** The expressions that the solution of a statement goes through, joined by ";". */
export function describeSteps(engine: MathEngine, statement: string): string {
  engine.reset();
  engine.solve(engine.preprocess(readSolvableStatement(statement)!));
  const entries = engine.getSolvedArray();
  const nature = entries.findIndex((entry) => entry.type === "EXPRESSION_NATURE");
  return entries
    .slice(nature)
    .flatMap((entry) =>
      entry.type === "INTERMEDIATE_EXPRESSION" ? [toHumanString(entry.expr)] : [],
    )
    .join(";");
}

/**
 * Checks the parser and the solver against cases with known results, and says on the console which
 * ones differ. It runs at the start of the app when a developer has switched it on there.
 */
export function executeUnitTests(): void {
  const engine = new MathEngine();
  for (const [statement, expected] of parserCases) {
    report(statement, describeParse(statement), expected);
  }
  for (const [statement, expected] of engineCases) {
    report(statement, describeSteps(engine, statement), expected);
  }
}

function report(statement: string, actual: string, expected: string): void {
  if (actual === expected) return;
  console.error(`'${statement}' gives\n  ${actual}\ninstead of\n  ${expected}`);
}
