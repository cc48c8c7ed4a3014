/*
 * Prepares the steps that solve comparisons of the first degree: gathering terms on one side,
 * factoring, swapping the sides and isolating the unknown. Facts about the operator and
 * coefficients are copied from the record, while node ids are looked up in `before` or `after`.
 * Where a node keeps its id through a step, the same id serves for both lookups.
 */
import type { FirstDegreeSteps } from "../../engine/records/firstDegree";
import { type FamilyParams, located } from "./places";

export const firstDegreeParams = {
  // Both ways of isolating the unknown fill the same three fields, so a reader needs no second
  // shape. With a reciprocal they point at the new factors and quote the left one; otherwise they
  // point at the new denominators and the quoted factor is empty.
  SOLVE_AXELEMENT_COMP_B: (record, before, after) => ({
    variableStr: record.variableStr,
    buildReciprocalAndMultiplyByIt: record.buildReciprocalAndMultiplyByIt,
    changeInequationOperator: record.changeInequationOperator,
    oldCompOperator: record.oldCompOperator,
    A_is_evaluable_in_R_: record.A_is_evaluable_in_R,
    A_value_str_: record.A_value_str,
    oldAStr: record.oldAStr,
    /** Missing where the unknown part is made of several factors. */
    oldVariableIndices: before.decorated(record.variableNodeId),
    ...(record.buildReciprocalAndMultiplyByIt
      ? {
          newLhsElementIndices: after.own(record.newLhsFactorNodeId),
          newLhsFactorStr: after.ownText(record.newLhsFactorNodeId),
          newRhsElementIndices: after.decorated(record.newRhsFactorNodeId),
        }
      : {
          newLhsElementIndices: after.decorated(record.newLhsDenoNodeId),
          newLhsFactorStr: "",
          newRhsElementIndices: after.decorated(record.newRhsDenoNodeId),
        }),
  }),
  // A coefficient may be written in several pieces, hence a list within the list before the step,
  // but one place for each new coefficient after it. The common element has many places before and
  // a single one after.
  FACTOR_LHS_WITH_X_ELEMENT: (record, before, after) => ({
    /** One list a term: what of its coefficient is written. */
    oldACoeffsIndicesArrays: record.oldACoeffsNodeIdsArrays.map((pieces) =>
      before.allDecorated(pieces),
    ),
    oldXElementsIndicesArray: located(
      record.oldXElementsNodeIds.map((nodeId) => before.own(nodeId)),
    ),
    oldLhsSumStr: before.decoratedText(record.oldLhsSumNodeId),
    newXElementIndices: after.decorated(record.newXElementNodeId),
    xelementStr: after.decoratedText(record.newXElementNodeId),
    newACoeffsIndicesArray: record.newACoeffsNodeIds.map((nodeId) => after.own(nodeId)),
  }),
  // The new sides are looked up crosswise, because each side keeps its id as it moves. When 6 < 2x
  // is turned round, the 6 is oldLhsNodeId, and its place in `after` becomes newRhsIndices.
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT: (record, before, after) => ({
    coeffAStr: record.coeffAStr,
    xelementStr: record.xelementStr,
    isThereCompOpInversion: record.isThereCompOpInversion,
    oldLhsIndices: before.decorated(record.oldLhsNodeId),
    oldRhsIndices: before.decorated(record.oldRhsNodeId),
    newLhsIndices: after.decorated(record.oldRhsNodeId),
    newRhsIndices: after.decorated(record.oldLhsNodeId),
  }),
  // The pairs lie in one flat list, in the order of the record: with two constants, entries 0 and
  // 1 belong to the first, 2 and 3 to the second. Dropping or reordering an entry would shift the
  // pairs after it.
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY: (record, before, after) => ({
    passConstantsFromRightToLeftBecauseOfPolynom:
      record.passConstantsFromRightToLeftBecauseOfPolynom,
    passConstantsFromRightToLeftBecauseOfFractionalInequation:
      record.passConstantsFromRightToLeftBecauseOfFractionalInequation,
    compOpLabel: record.compOpLabel,
    isInequation: record.isInequation,
    oldConstantsIndices: record.oldConstantsNodeIds.map((nodeId) => before.signed(nodeId)),
    /** Two a constant: its opposite on the left, then the one on the right. */
    newConstantsPairsIndices: record.newConstantsPairsNodeIds.map((nodeId) => after.signed(nodeId)),
  }),
  // The pairs are laid out as for constants: the term at index i has its new places at 2i and 2i +
  // 1.
  PASS_XELEMENTS_TO_LHS_IF_NECESSARY: (record, before, after) => ({
    compOpLabel: record.compOpLabel,
    isInequation: record.isInequation,
    oldAxIndices: record.oldAxNodeIds.map((nodeId) => before.signed(nodeId)),
    /** Two a term: its opposite on the left, then the one on the right. */
    newAxPairsIndices: record.newAxPairsNodeIds.map((nodeId) => after.signed(nodeId)),
  }),
} satisfies FamilyParams<FirstDegreeSteps>;
