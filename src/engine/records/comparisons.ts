import type { ComparisonLabel } from "../expression/nodes";
import type { PlainStep } from "./PlainStep";

/** Two numbers were compared. */
interface SettledCompOfValues {
  readonly possibleComparison: true;
  /** The comparison became "left side minus right side is 0". */
  readonly compareEqualTwoComplexNumbers: boolean;
  readonly compOpLabel: ComparisonLabel;
  readonly strLhsItem: string;
  readonly strRhsItem: string;
  /** Whether a side is written as a plain number. A complex number counts as one. */
  readonly lhsIsValue: boolean;
  readonly rhsIsValue: boolean;
  /** The numbers that were compared; "" for complex ones. */
  readonly lhsValueStr: string;
  readonly rhsValueStr: string;
  readonly comparisonBetweenValuesTruth: boolean;
}

/** Complex numbers have no order. */
interface ImpossibleCompOfValues {
  readonly possibleComparison: false;
  readonly compareEqualTwoComplexNumbers: false;
}

export type DetectImpossibleCompOfValuesStep = SettledCompOfValues | ImpossibleCompOfValues;

/**
 * A square root was compared with a constant. Both sides were squared under their own ids, or the
 * comparison was settled: then it holds neither the sides nor the exponents any more.
 */
export interface SolveSqrtCompConstantStep {
  readonly compOpLabel: ComparisonLabel;
  readonly lhsStr: string;
  readonly rhsStr: string;
  /** There is none when the right side holds letters or i. */
  readonly rhsValue: number | undefined;
  readonly alwaysFalse: boolean;
  readonly alwaysTrue: boolean;
  readonly oldLhsNodeId: number;
  readonly oldRhsNodeId: number;
  readonly newLhsSquareNodeId: number;
  readonly newRhsSquareNodeId: number;
}

export interface SolveXElementPowerPositiveIntCompConstantStep {
  readonly powerValue: number;
  readonly powerValueEven: boolean;
}

/**
 * The sign of a fraction was told from those of its numerator and its denominator. A numerator that
 * is a number needs one condition on the denominator; any other makes two cases of two conditions.
 */
export interface SolveFractionWithUnknownInDenoCompZeroStep {
  readonly oldCompLabel: ComparisonLabel;
  readonly wholeFractionStr: string;
  readonly evaluableNumeratorValue?: number;
  readonly evaluableNumeratorSign?: -1 | 1;
  readonly newLabelNume1?: ComparisonLabel;
  readonly newLabelDeno1: ComparisonLabel;
  readonly newLabelNume2?: ComparisonLabel;
  readonly newLabelDeno2?: ComparisonLabel;
  /** The zeros that each condition compares with. */
  readonly zeroExprNume1NodeId?: number;
  readonly zeroExprDeno1NodeId: number;
  readonly zeroExprNume2NodeId?: number;
  readonly zeroExprDeno2NodeId?: number;
}

/** The step record of each operation of this family. */
export interface ComparisonsSteps {
  DETECT_IMPOSSIBLE_COMP_OF_VALUES: DetectImpossibleCompOfValuesStep;
  SOLVE_SQRT_COMP_CONSTANT: SolveSqrtCompConstantStep;
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT: SolveXElementPowerPositiveIntCompConstantStep;
  REMOVE_ONE_FRACTION_IN_COMP: PlainStep;
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO: SolveFractionWithUnknownInDenoCompZeroStep;
  SOLVE_SQRT_COMP_SQRT: PlainStep;
}
