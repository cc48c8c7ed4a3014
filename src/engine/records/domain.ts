import type { MathExpr, MathExprBinaryComp } from "../expression/nodes";

/** A part of a statement that restricts its domain, and the comparison that says how. */
export interface DomainCondition {
  readonly part: MathExpr;
  readonly conditionToSolve: MathExprBinaryComp;
}

/** What the parts of a statement ask of its letters. */
export interface DomainConditions {
  /** Their solutions are the values that the domain leaves out. */
  readonly denominators: readonly DomainCondition[];
  readonly squareRoots: readonly DomainCondition[];
  readonly logarithms: readonly DomainCondition[];
}

/** A solved condition of the domain. */
export interface DomainLimit {
  readonly condition: DomainCondition;
  readonly expr: MathExpr;
  /** Whether the letters must differ from the values that it gives. */
  readonly isExcluded: boolean;
}
