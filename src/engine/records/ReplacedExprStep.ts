import type { MathExpr } from "../expression/nodes";

/** What stood there and what took its place say it all. */
export interface ReplacedExprStep {
  readonly expr: MathExpr;
  readonly result: MathExpr;
}
