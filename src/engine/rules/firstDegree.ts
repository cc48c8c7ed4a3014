/** Comparisons of the first degree: the unknown goes left, constants go right. */

import {
  compare,
  copy,
  fraction,
  minus,
  neg,
  numberOf,
  opposite,
  product,
  signed,
  sum,
  type Term,
  termsOf,
  withoutMinus,
} from "../algebra/build";
import {
  isBinaryComparator,
  isFraction,
  isInequation,
  isLn,
  isNarySum,
  isNeverPositive,
  isPower,
  isSqrt,
  isVariable,
  isZero,
  lacksValue,
  numericValue,
} from "../algebra/predicates";
import { on, singlePassRule } from "../algebra/rewriting";
import {
  type AXElement,
  getAXElementOrXElementA,
  getSharedUnknownOfComp,
  getSharedUnknownOfSum,
  isConstant,
} from "../algebra/unknowns";
import { mirror } from "../expression/comparisonSigns";
import { DISCRIMINANT, isMinus, type MathExpr, type MathExprBinaryComp } from "../expression/nodes";

/** 2x = 4 becomes 2x/2 = 4/2, and 2x/3 = 4 becomes 3/2·2x/3 = 4·3/2. */
export const solveAXElementCompB = singlePassRule(
  "SOLVE_AXELEMENT_COMP_B",
  on(isBinaryComparator, (comp) => {
    // The constants must already stand alone on the right. If they don't, or if the left side is
    // no multiple of the unknown, the rule does nothing.
    const term = isConstant(comp.right, comp)
      ? getAXElementOrXElementA(comp.left, comp)
      : undefined;
    if (!term) return undefined;
    const { a } = term;
    // A coefficient of 1 leaves nothing to do, and dividing by 0 is impossible.
    if (numberOf(a) === 1 || lacksValue(a) || isZero(a)) return undefined;
    // Zero is ruled out above, so a coefficient that is never positive is negative here, and
    // dividing by it turns an inequation round: -2x < 4 becomes -2x/(-2) > 4/(-2).
    const label = isNeverPositive(a) ? mirror(comp.label) : comp.label;

    const inverse = inverseOf(a);
    // Each side gets its own copy, and the step refers to both.
    const newLeft = copy(inverse ?? a);
    const newRight = copy(inverse ?? a);
    // A fraction is undone by multiplying with its inverse, any other coefficient by dividing. The
    // result is not reduced here: 2x/2 stays as it is.
    const node = inverse
      ? compare(label, product([newLeft, comp.left]), product([comp.right, newRight]))
      : compare(label, fraction(comp.left, newLeft), fraction(comp.right, newRight));
    const isMultiplied = inverse !== undefined;
    return { node, step: { comparison: comp, ...term, isMultiplied, newLeft, newRight } };
  }),
);

/** What a fraction, or its opposite, is multiplied by to give 1. */
function inverseOf(coefficient: MathExpr): MathExpr | undefined {
  const { expr: size, negative } = withoutMinus(coefficient);
  // Without a fraction there is no inverse, which tells the caller to divide.
  if (!isFraction(size)) return undefined;
  const numerator = withoutMinus(size.left);
  // A numerator of 1 gives the bare denominator, so 1/3 is multiplied by 3 and not by 3/1.
  const inverse =
    numberOf(numerator.expr) === 1 ? size.right : fraction(size.right, numerator.expr);
  // The minus before the fraction and the one in its numerator cancel if both are there: -((-2)/3)
  // gives 3/2, while -(2/3) gives -(3/2). A minus in the denominator moves up with it.
  return negative === numerator.negative ? inverse : neg(inverse);
}

/** √3·x+x = 2 becomes x·(√3+1) = 2. */
export const factorLhsWithXElement = singlePassRule(
  "FACTOR_LHS_WITH_X_ELEMENT",
  on(isBinaryComparator, (comp) => {
    const { left, right } = comp;
    if (!isConstant(right, comp) || !isNarySum(left)) return undefined;
    const shared = getSharedUnknownOfSum(left, comp)?.xElement;
    // Terms that are no multiple of the unknown drop out here, which makes the list shorter than
    // the sum.
    const terms = left.children.flatMap((term) => getAXElementOrXElementA(term, comp) ?? []);
    // One dropped term stops the rule, as in 2x+3. The signs below rely on this too, since they
    // are looked up by position.
    if (!shared || terms.length < left.children.length) return undefined;
    const coefficients = terms.map((term) => copy(term.a));
    const xElement = copy(shared);
    // The signs of the old sum pass to the coefficients: √3·x-x gives x·(√3-1).
    const coefficientSum = sum(
      coefficients.map((expr, i) => ({ expr, subtracted: left.argsInvflags[i] })),
    );
    return {
      node: compare(comp.label, product([xElement, coefficientSum]), right),
      step: {
        oldSum: left,
        terms,
        newXElement: xElement,
        newCoefficients: coefficients,
      },
    };
  }),
);

/** The only term in the unknown, unless it stands in a sum with the unknown below its bar. */
function findOnlyAXElement(side: MathExpr, comp: MathExprBinaryComp): AXElement | undefined {
  if (!isNarySum(side)) return getAXElementOrXElementA(side, comp);
  // The sign of the term goes into its coefficient, so 3-2x yields -2 and the caller can judge it
  // by value.
  const found = termsOf(side).flatMap(({ expr, subtracted }) => {
    const term = getAXElementOrXElementA(expr, comp);
    return term ? { ...term, a: signed({ expr: term.a, subtracted }) } : [];
  });
  // With two or more terms in the unknown no single coefficient decides, so nothing is returned.
  return found.length === 1 && !isFraction(found[0].xElement) ? found[0] : undefined;
}

/** 3 > 2x becomes 2x < 3. A negative term is passed to the other side instead. */
export const swapCompWhenLeftAndPositiveXElement = singlePassRule(
  "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT",
  on(isBinaryComparator, (comp) => {
    const { left, right } = comp;
    if (!isConstant(left, comp) || isConstant(right, comp)) return undefined;
    const term = findOnlyAXElement(right, comp);
    if (!term || lacksValue(term.a)) return undefined;
    const value = numericValue(term.a);
    // A coefficient without a known number still lets the sides swap. In 3 > -2x the value is -2,
    // and the comparison stays as it is.
    if (value !== undefined && value <= 0) return undefined;
    // Swapping the sides keeps the statement true only if the sign is mirrored with them.
    const swapped = compare(mirror(comp.label), right, left);
    return { node: swapped, step: { comparison: comp, swapped, ...term } };
  }),
);

/** The terms of one side. An opposite is a subtracted term. */
const sideTermsOf = (side: MathExpr): readonly Term[] =>
  isMinus(side) ? [minus(side.expr)] : termsOf(side);

/** Adds the opposites of these terms to both sides. */
function passToOtherSide(comp: MathExprBinaryComp, terms: readonly Term[]) {
  // Each term is copied twice, once per side, and the step keeps the original beside both copies.
  const passed = terms.map((term) => ({
    ...term,
    newLeft: copy(term.expr),
    newRight: copy(term.expr),
  }));
  const onLeft = passed.map((term) => opposite({ ...term, expr: term.newLeft }));
  const onRight = passed.map((term) => opposite({ ...term, expr: term.newRight }));
  // The opposites are appended and nothing is cancelled yet, so the old terms stay visible. Adding
  // the same to both sides leaves the comparison sign valid, even for inequations.
  return {
    node: compare(
      comp.label,
      sum([...sideTermsOf(comp.left), ...onLeft]),
      sum([...sideTermsOf(comp.right), ...onRight]),
    ),
    step: { comparison: comp, passed },
  };
}

/**
 * 5x+3 = 1 becomes 5x+3-3 = 1-3. Polynomials, and inequations with the unknown below a bar, are
 * compared with 0: their constants go to the left.
 */
export const passConstantsToOtherSideIfNecessary = singlePassRule(
  "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY",
  on(isBinaryComparator, (comp) => {
    const linear = getSharedUnknownOfComp(comp);
    // The wider search runs only when the first finds nothing, and its success is what marks the
    // comparison as polynomial.
    const shared = linear ?? getSharedUnknownOfComp(comp, true);
    if (!shared?.xElement) return undefined;
    const { xElement } = shared;
    const isPolynomial = !linear;
    // In an inequation such as 1/x > 2, multiplying by x would need its sign, so this case is
    // compared with 0 instead.
    const isFractional =
      isInequation(comp) &&
      !isPolynomial &&
      isFraction(xElement) &&
      !isConstant(xElement.right, comp);
    // Constants normally leave the left side. In the two special cases they leave the right: 1/x >
    // 2 becomes 1/x-2 > 2-2.
    const source = isPolynomial || isFractional ? comp.right : comp.left;
    const constants = sideTermsOf(source).filter((term) => isConstant(term.expr, comp));
    // A side that is already 0 has nothing to pass. Without this test, x²-4 = 0 would gain a
    // needless -0 on both sides.
    if (constants.length === 0 || numberOf(constants[0].expr) === 0) return undefined;
    const { node, step } = passToOtherSide(comp, constants);
    const comparedWithZero = isPolynomial ? "polynomial" : isFractional ? "fraction" : undefined;
    return { node, step: { ...step, comparedWithZero } };
  }),
);

/** Comparisons that other rules solve with the unknown on both sides, and the discriminant's. */
function isSolvedAsItStands(comp: MathExprBinaryComp): boolean {
  const { left, right } = comp;
  // A variable alone on the left is decided here: the discriminant stays put, while x = 2x+1 goes
  // on to be rearranged.
  if (isVariable(left)) return left.label === DISCRIMINANT;
  // Two powers count only if an exponent holds the unknown, as in 2^x = 3^(x+1). With constant
  // exponents on both sides the answer is false.
  if (isPower(left) && isPower(right)) {
    return !isConstant(left.right, comp) || !isConstant(right.right, comp);
  }
  return (isLn(left) && isLn(right)) || (isSqrt(left) && isSqrt(right));
}

/** 2x = x+1 becomes 2x-x = x+1-x. */
export const passXElementsToLhsIfNecessary = singlePassRule(
  "PASS_XELEMENTS_TO_LHS_IF_NECESSARY",
  on(isBinaryComparator, (comp) => {
    if (isSolvedAsItStands(comp)) return undefined;
    const isAXElement = (expr: MathExpr) => getAXElementOrXElementA(expr, comp) !== undefined;
    // A right side that is one term as a whole goes through `sideTermsOf`, so a leading minus
    // counts as subtraction: 2x = -x becomes 2x+x = -x+x. In a sum, terms without the unknown are
    // filtered out and stay on the right.
    const terms = isAXElement(comp.right)
      ? sideTermsOf(comp.right)
      : termsOf(comp.right).filter((term) => isAXElement(term.expr));
    if (terms.length === 0) return undefined;
    return passToOtherSide(comp, terms);
  }),
);
