import { mirror } from "../expression/comparisonSigns";
import { DISCRIMINANT, isMinus, type MathExpr, type MathExprBinaryComp } from "../expression/nodes";
import { approximate, getApproxValueFromEvaluableExpr, roundTo } from "../expression/numbers";
import { toHumanString } from "../expression/printing";
import {
  compare,
  copy,
  factorsOf,
  fraction,
  minus,
  neg,
  nodeIdsOf,
  num,
  numberOf,
  opposite,
  product,
  signed,
  sum,
  type Term,
  termsOf,
  withoutMinus,
} from "./build";
import {
  isBinaryComparator,
  isEvaluableInR,
  isFraction,
  isInequation,
  isLn,
  isNarySum,
  isPower,
  isSqrt,
  isVariable,
  isZero,
  lacksValue,
  numericValue,
} from "./predicates";
import { on, singlePassRule } from "./rewriting";
import {
  type AXElement,
  getAXElementOfCompB,
  getAXElementOrXElementA,
  getSharedUnknownOfComp,
  getSharedUnknownOfSum,
  isConstant,
} from "./unknowns";

const textOf = (value: number | undefined) =>
  value === undefined ? "" : toHumanString(num(value));

/** 2x = 4 becomes 2x/2 = 4/2, and 2x/3 = 4 becomes 3/2·2x/3 = 4·3/2. */
export const solveAXElementCompB = singlePassRule(
  "SOLVE_AXELEMENT_COMP_B",
  on(isBinaryComparator, (comp) => {
    const term = getAXElementOfCompB(comp, comp);
    if (!term) return undefined;
    const { A, XElement } = term;
    if (numberOf(A) === 1 || lacksValue(A) || isZero(A)) return undefined;
    const value = numericValue(A);
    const isTurned = isInequation(comp) && value !== undefined && value < 0;
    const label = isTurned ? mirror(comp.label) : comp.label;
    const record = {
      variableNodeId: XElement.nodeId,
      variableStr: toHumanString(XElement),
      changeInequationOperator: isTurned,
      oldCompOperator: comp.label,
      A_is_evaluable_in_R: isEvaluableInR(A),
      oldAStr: toHumanString(A),
    };

    const inverse = inverseOf(A);
    const onLeft = copy(inverse ?? A);
    const onRight = copy(inverse ?? A);
    if (inverse) {
      return {
        node: compare(label, product([onLeft, comp.left]), product([comp.right, onRight])),
        step: {
          ...record,
          buildReciprocalAndMultiplyByIt: true,
          A_value_str: textOf(value && roundTo(1 / approximate(A)!, 5)),
          newLhsFactorNodeId: onLeft.nodeId,
          newRhsFactorNodeId: onRight.nodeId,
        },
      };
    }
    return {
      node: compare(label, fraction(comp.left, onLeft), fraction(comp.right, onRight)),
      step: {
        ...record,
        buildReciprocalAndMultiplyByIt: false,
        A_value_str: textOf(value),
        newLhsDenoNodeId: onLeft.nodeId,
        newRhsDenoNodeId: onRight.nodeId,
      },
    };
  }),
);

/** What a fraction, or its opposite, is multiplied by to give 1. */
function inverseOf(coefficient: MathExpr): MathExpr | undefined {
  const { expr: size, negative } = withoutMinus(coefficient);
  if (!isFraction(size)) return undefined;
  const { left: numerator, right: denominator } = size;
  const inverse = numberOf(numerator) === 1 ? denominator : fraction(denominator, numerator);
  return negative ? neg(inverse) : inverse;
}

/** The nodes that make up a coefficient: its factors and, below them, its denominator. */
function piecesOf(coefficient: MathExpr): readonly number[] {
  const pieces = isFraction(coefficient)
    ? [...factorsOf(coefficient.left), coefficient.right]
    : factorsOf(coefficient);
  return nodeIdsOf(pieces);
}

/** √3·x+x = 2 becomes x·(√3+1) = 2. */
export const factorLHSWithXElement = singlePassRule(
  "FACTOR_LHS_WITH_X_ELEMENT",
  on(isBinaryComparator, (comp) => {
    const { left, right } = comp;
    if (!isConstant(right, comp) || !isNarySum(left)) return undefined;
    const shared = getSharedUnknownOfSum(left, comp)?.XElement;
    const terms = left.argsExpr.flatMap((term) => getAXElementOrXElementA(term, comp) ?? []);
    if (!shared || terms.length < left.argsExpr.length) return undefined;
    const coefficients = terms.map((term) => copy(term.A));
    const XElement = copy(shared);
    const coefficientSum = sum(
      coefficients.map((expr, i) => ({ expr, subtracted: left.argsInvflags[i] })),
    );
    return {
      node: compare(comp.label, product([XElement, coefficientSum]), right),
      step: {
        oldACoeffsNodeIdsArrays: terms.map((term) => piecesOf(term.A)),
        oldXElementsNodeIds: terms.map((term) => term.XElement.nodeId),
        oldLhsSumNodeId: left.nodeId,
        newACoeffsNodeIds: nodeIdsOf(coefficients),
        newXElementNodeId: XElement.nodeId,
      },
    };
  }),
);

/** The only term in the unknown, unless it stands in a sum with the unknown below its bar. */
function findOnlyAXElement(side: MathExpr, comp: MathExprBinaryComp): AXElement | undefined {
  if (!isNarySum(side)) return getAXElementOrXElementA(side, comp);
  const found = termsOf(side).flatMap(({ expr, subtracted }) => {
    const term = getAXElementOrXElementA(expr, comp);
    return term ? { ...term, A: signed({ expr: term.A, subtracted }) } : [];
  });
  return found.length === 1 && !isFraction(found[0].XElement) ? found[0] : undefined;
}

/** 3 > 2x becomes 2x < 3. A negative term is passed to the other side instead. */
export const swapCompWhenLeftAndPositiveXElement = singlePassRule(
  "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT",
  on(isBinaryComparator, (comp) => {
    const { left, right } = comp;
    if (!isConstant(left, comp) || isConstant(right, comp)) return undefined;
    const term = findOnlyAXElement(right, comp);
    if (!term || lacksValue(term.A)) return undefined;
    const value = getApproxValueFromEvaluableExpr(term.A);
    if (value !== undefined && value <= 0) return undefined;
    return {
      node: compare(mirror(comp.label), right, left),
      step: {
        coeffAStr: toHumanString(value === undefined ? term.A : num(value)),
        xelementStr: toHumanString(term.XElement),
        isThereCompOpInversion: isInequation(comp),
        oldLhsNodeId: left.nodeId,
        oldRhsNodeId: right.nodeId,
      },
    };
  }),
);

/** The terms of one side. An opposite is a subtracted term. */
const sideTermsOf = (side: MathExpr): readonly Term[] =>
  isMinus(side) ? [minus(side.expr)] : termsOf(side);

/** Adds the opposites of these terms to both sides. The new nodes come in pairs, left and right. */
function passToOtherSide(comp: MathExprBinaryComp, passed: readonly Term[]) {
  const copyOpposites = () => passed.map((term) => opposite({ ...term, expr: copy(term.expr) }));
  const onLeft = copyOpposites();
  const onRight = copyOpposites();
  return {
    node: compare(
      comp.label,
      sum([...sideTermsOf(comp.left), ...onLeft]),
      sum([...sideTermsOf(comp.right), ...onRight]),
    ),
    oldNodeIds: passed.map((term) => term.expr.nodeId),
    newPairsNodeIds: passed.flatMap((_, i) => [onLeft[i].expr.nodeId, onRight[i].expr.nodeId]),
  };
}

/**
 * 5x+3 = 1 becomes 5x+3-3 = 1-3. Polynomials, and inequations with the unknown below a bar, are
 * compared with 0: their constants go to the left.
 */
export const passConstantsToOtherSideIfNecessary = singlePassRule(
  "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY",
  on(isBinaryComparator, (comp) => {
    const linear = getSharedUnknownOfComp(comp, comp);
    const shared = linear ?? getSharedUnknownOfComp(comp, comp, true);
    if (!shared?.XElement) return undefined;
    const { XElement } = shared;
    const isPolynomial = !linear;
    const isFractional =
      isInequation(comp) &&
      !isPolynomial &&
      isFraction(XElement) &&
      !isConstant(XElement.right, comp);
    const source = isPolynomial || isFractional ? comp.right : comp.left;
    const constants = sideTermsOf(source).filter((term) => isConstant(term.expr, comp));
    if (constants.length === 0 || numberOf(constants[0].expr) === 0) return undefined;
    const { node, oldNodeIds, newPairsNodeIds } = passToOtherSide(comp, constants);
    return {
      node,
      step: {
        passConstantsFromRightToLeftBecauseOfPolynom: isPolynomial,
        passConstantsFromRightToLeftBecauseOfFractionalInequation: isFractional,
        compOpLabel: comp.label,
        isInequation: isInequation(comp),
        oldConstantsNodeIds: oldNodeIds,
        newConstantsPairsNodeIds: newPairsNodeIds,
      },
    };
  }),
);

/** Comparisons that other rules solve with the unknown on both sides, and the discriminant's. */
function isSolvedAsItStands(comp: MathExprBinaryComp): boolean {
  const { left, right } = comp;
  if (isVariable(left)) return left.label === DISCRIMINANT;
  if (isPower(left) && isPower(right)) {
    return !isConstant(left.right, comp) || !isConstant(right.right, comp);
  }
  return (isLn(left) && isLn(right)) || (isSqrt(left) && isSqrt(right));
}

/** 2x = x+1 becomes 2x-x = x+1-x. */
export const passXElementsToLHSIfNecessary = singlePassRule(
  "PASS_XELEMENTS_TO_LHS_IF_NECESSARY",
  on(isBinaryComparator, (comp) => {
    if (isSolvedAsItStands(comp)) return undefined;
    const isAXElement = (expr: MathExpr) => getAXElementOrXElementA(expr, comp) !== undefined;
    const terms = isAXElement(comp.right)
      ? sideTermsOf(comp.right)
      : termsOf(comp.right).filter((term) => isAXElement(term.expr));
    if (terms.length === 0) return undefined;
    const { node, oldNodeIds, newPairsNodeIds } = passToOtherSide(comp, terms);
    return {
      node,
      step: {
        compOpLabel: comp.label,
        isInequation: isInequation(comp),
        oldAxNodeIds: oldNodeIds,
        newAxPairsNodeIds: newPairsNodeIds,
      },
    };
  }),
);
