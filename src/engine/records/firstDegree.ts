import type { ComparisonLabel } from "../expression/nodes";

interface IsolatedUnknown {
  readonly variableNodeId: number;
  readonly variableStr: string;
  /** The comparison's direction was turned, because A is negative. */
  readonly changeInequationOperator: boolean;
  readonly oldCompOperator: ComparisonLabel;
  readonly A_is_evaluable_in_R: boolean;
  /** The value of what both sides were divided or multiplied by; "" when A holds letters. */
  readonly A_value_str: string;
  readonly oldAStr: string;
}

/** The coefficient A of the unknown went to the other side. */
export type SolveAXElementCompBStep = IsolatedUnknown &
  (
    | {
        readonly buildReciprocalAndMultiplyByIt: false;
        readonly newLhsDenoNodeId: number;
        readonly newRhsDenoNodeId: number;
      }
    | {
        readonly buildReciprocalAndMultiplyByIt: true;
        readonly newLhsFactorNodeId: number;
        readonly newRhsFactorNodeId: number;
      }
  );

/** The left side became its unknown part times the sum of the coefficients. */
export interface FactorLHSWithXElementStep {
  /** One list a term: the nodes that make up its coefficient. Some stand in no printed expression. */
  readonly oldACoeffsNodeIdsArrays: readonly (readonly number[])[];
  readonly oldXElementsNodeIds: readonly number[];
  readonly oldLhsSumNodeId: number;
  readonly newACoeffsNodeIds: readonly number[];
  readonly newXElementNodeId: number;
}

/** The two sides changed places; each keeps its node. */
export interface SwapCompWhenLeftAndPositiveXElementStep {
  readonly coeffAStr: string;
  readonly xelementStr: string;
  readonly isThereCompOpInversion: boolean;
  readonly oldLhsNodeId: number;
  readonly oldRhsNodeId: number;
}

/** The opposites of one side's constants were added to both sides. */
export interface PassConstantsToOtherSideIfNecessaryStep {
  readonly passConstantsFromRightToLeftBecauseOfPolynom: boolean;
  readonly passConstantsFromRightToLeftBecauseOfFractionalInequation: boolean;
  readonly compOpLabel: ComparisonLabel;
  readonly isInequation: boolean;
  readonly oldConstantsNodeIds: readonly number[];
  /** For each constant its opposite on the left, then the one on the right. */
  readonly newConstantsPairsNodeIds: readonly number[];
}

/** The opposites of the right side's terms in the unknown were added to both sides. */
export interface PassXElementsToLHSIfNecessaryStep {
  readonly compOpLabel: ComparisonLabel;
  readonly isInequation: boolean;
  readonly oldAxNodeIds: readonly number[];
  /** For each term its opposite on the left, then the one on the right. */
  readonly newAxPairsNodeIds: readonly number[];
}

/** The step record of each operation of this family. */
export interface FirstDegreeSteps {
  SOLVE_AXELEMENT_COMP_B: SolveAXElementCompBStep;
  FACTOR_LHS_WITH_X_ELEMENT: FactorLHSWithXElementStep;
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT: SwapCompWhenLeftAndPositiveXElementStep;
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY: PassConstantsToOtherSideIfNecessaryStep;
  PASS_XELEMENTS_TO_LHS_IF_NECESSARY: PassXElementsToLHSIfNecessaryStep;
}
