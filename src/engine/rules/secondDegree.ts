/** Comparisons of the second degree, and products equal to 0. */

import {
  compare,
  copy,
  fraction,
  minus,
  neg,
  num,
  numberOf,
  or,
  plus,
  power,
  product,
  signed,
  sqrt,
  sum,
  type Term,
  termsOf,
  truth,
  withoutMinus,
  withTerms,
} from "../algebra/build";
import { containsComplexes, newI } from "../algebra/complexNumbers";
import {
  isBinaryComparator,
  isEvaluableInR,
  isInequation,
  isNaryProduct,
  isNarySum,
  isNeverPositive,
  isUndefined,
  lacksValue,
  numericValue,
} from "../algebra/predicates";
import { loopRule, on, singlePassRule, within } from "../algebra/rewriting";
import {
  getAXElementOrXElementA,
  getPoweredAXElement,
  getSharedUnknownOfComp,
  getSharedUnknownOfSum,
  isConstant,
} from "../algebra/unknowns";
import { holds, mirror } from "../expression/comparisonSigns";
import {
  type ComparisonLabel,
  DISCRIMINANT,
  ExprType,
  type MathExpr,
  type MathExprBinaryComp,
  MathExprVariable,
  OpLabel,
} from "../expression/nodes";
import { approximate } from "../expression/numbers";
import { compareWithBounds } from "./comparisons";

/** The conditions joined by OR, nested to the right: the pupil settles one after the other. */
const buildOrFromListOfExpr = (conditions: readonly MathExpr[]) =>
  conditions.reduceRight((others, condition) => or(condition, others));

/** (2x-1)(x+1) = 0 becomes 2x-1 = 0 OR x+1 = 0. */
export const solveZeroPrincipleEquation = singlePassRule(
  "SOLVE_ZERO_PRINCIPLE_EQUATION",
  within(isBinaryComparator, ({ label, left, right }, { context }) => {
    // The 0 may stand on either side, but only an equation can be split: a product can be below 0
    // without any single factor telling so.
    if (label !== OpLabel.EQUALS || (numberOf(left) !== 0 && numberOf(right) !== 0))
      return undefined;
    // A minus before the product does not change where it is 0, so -(x·(x+1)) = 0 is split like
    // x·(x+1) = 0.
    const { expr: side } = withoutMinus(numberOf(right) === 0 ? left : right);
    if (!isNaryProduct(side)) return undefined;
    // Factors that are mere numbers give no equation. In 2·x·(x+1) = 0 the 2 is only reported in
    // the step.
    const factors = side.children.filter((factor) => !isEvaluableInR(factor));
    if (factors.length === 0) return undefined;
    // Every factor is checked, numbers included. In (1-1)·x = 0 the number comes to 0 and the
    // equation holds for every x; splitting it would wrongly leave x = 0 alone. A factor without a
    // value, or one that simplifies to something impossible, stops the rule as well.
    const isSettled = side.children.some((factor) => {
      if (isUndefined(factor)) return true;
      const simplified = context.simplify(factor);
      return numberOf(simplified) === 0 || simplified.type === ExprType.IMPOSSIBLE;
    });
    if (isSettled) return undefined;
    const equations = factors.map((factor) => compare(label, factor, num(0)));
    const numbers = side.children.filter(isEvaluableInR);
    return { node: buildOrFromListOfExpr(equations), step: { numbers } };
  }),
);

/** The terms of a side by decreasing power of the unknown, constants last. */
function orderPolynomial(side: MathExpr, totalExpr: MathExpr): MathExpr {
  if (!isNarySum(side)) return side;
  // A power of the unknown counts with its exponent, a constant as 0 and anything else as 1: the
  // terms of 4-x+7x² get 0, 1 and 2.
  const degreeOf = ({ expr }: Term) =>
    getPoweredAXElement(expr, totalExpr)?.powerValue ?? (isConstant(expr, totalExpr) ? 0 : 1);
  const terms = termsOf(side);
  // Sorting works in place, so a copy is sorted and the original order remains for the comparison
  // below. Terms of equal degree keep their order.
  const ordered = [...terms].sort((a, b) => degreeOf(b) - degreeOf(a));
  // An ordered side is returned as the same object; the rule relies on that to see that nothing
  // has changed.
  return ordered.every((term, i) => term === terms[i]) ? side : withTerms(side, ordered);
}

/** 4-x+7x² = 0 becomes 7x²-x+4 = 0. */
export const orderPolynomials = loopRule(
  "ORDER_POLYNOMIALS",
  on(isBinaryComparator, (comp) => {
    if (!getSharedUnknownOfComp(comp, true)) return undefined;
    const sides = comp.children.map((side) => orderPolynomial(side, comp));
    if (sides.every((side, i) => side === comp.children[i])) return undefined;
    return { node: comp.rebuild(sides), step: {} };
  }),
);

/** a·X²+b·X+c, where X is the unknown part. */
interface Quadratic {
  readonly xElement: MathExpr;
  /**
   * The sign of the term is already included: for -x²+4 this is -1.
   */
  readonly a: MathExpr;
  /**
   * Stands at 0 where there is no linear term, as in x²-9.
   */
  readonly b: MathExpr;
  readonly c: MathExpr;
}

/** The coefficients of a·X²+b·X+c, where that is what is compared with 0. */
function readQuadratic(comp: MathExprBinaryComp): Quadratic | undefined {
  const { left, right } = comp;
  // The 0 must be on the right and the left must be a sum, so x² = 0 and x² = 2x+1 are not read
  // here.
  if (containsComplexes(comp) || numberOf(right) !== 0 || !isNarySum(left)) return undefined;
  const xElement = getSharedUnknownOfSum(left, comp, true)?.xElement;
  if (!xElement) return undefined;

  const squares: MathExpr[] = [];
  const linears: MathExpr[] = [];
  const constants: Term[] = [];
  for (const term of termsOf(left)) {
    const { expr, subtracted } = term;
    const powered = getPoweredAXElement(expr, comp);
    // Any other power of the unknown, as in x³+x²+1, rules out the whole comparison and not just
    // the term.
    if (powered && powered.powerValue !== 2) return undefined;
    // The square is tried first, then the linear form. A term with neither has no coefficient and
    // is a constant.
    const a = (powered ?? getAXElementOrXElementA(expr, comp))?.a;
    if (!a) constants.push(term);
    else (powered ? squares : linears).push(signed({ expr: a, subtracted }));
  }
  // Like terms have to be merged beforehand: x²+2x²+1 has two squares and is refused. Constants
  // may be several, since they are added up.
  if (squares.length !== 1 || linears.length > 1) return undefined;
  return { xElement, a: squares[0], b: linears[0] ?? num(0), c: sum(constants) };
}

/** x²+2x+1 = 0 becomes D = 2²-4·1·1. The comparison waits for the value of D. */
export const computeDiscriminantPoly2ndDegreeCompZero = singlePassRule(
  "COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO",
  within(isBinaryComparator, (comp, { context }) => {
    const quadratic = readQuadratic(comp);
    if (!quadratic) return undefined;
    const { xElement, a, b, c } = quadratic;
    // Nobody can say which way a parabola opens whose first coefficient counts as 0.
    if (isInequation(comp) && numericValue(a) === 0) return undefined;
    // The formula b²-4ac is written but not worked out: x²-5x+6 = 0 gives D = (-5)²-4·1·6, which
    // comes to 1.
    const discriminant = sum([plus(power(b, num(2))), minus(product([num(4), a, c]))]);
    if (lacksValue(discriminant)) return undefined;
    // Queued only after every check has passed. The solving rule takes the oldest entry, so one
    // without its own D equation would be matched with the D of another comparison.
    context.current2ndDegreeDataFifo.push({
      expr2ndDegree: comp,
      xElement,
      aCoeff2ndDegree: a,
      bCoeff2ndDegree: b,
    });
    return {
      node: compare(OpLabel.EQUALS, new MathExprVariable(DISCRIMINANT), discriminant),
      step: { comparison: comp, ...quadratic },
    };
  }),
);

/** D = 9 becomes the solutions of the comparison that has waited longest. */
export const solvePoly2ndDegreeCompZeroUsingDiscriminant = singlePassRule(
  "SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT",
  within(isBinaryComparator, ({ label, left, right: discriminant }, { context }) => {
    if (left.label !== DISCRIMINANT || label !== OpLabel.EQUALS) return undefined;
    const quadratic = context.current2ndDegreeDataFifo.shift();
    // Letters other than the unknown may remain in D; the solutions are then written with them.
    if (!quadratic || !isConstant(discriminant, quadratic.expr2ndDegree)) return undefined;
    const {
      expr2ndDegree: comparison,
      xElement,
      aCoeff2ndDegree: a,
      bCoeff2ndDegree: b,
    } = quadratic;
    // The coefficients and X occur in several places of the solution, so the finished expression
    // is copied as a whole.
    const solution = copy(writeSolutions(comparison.label, xElement, a, b, discriminant));
    return { node: solution, step: { comparison, xElement, a, discriminant, solution } };
  }),
);

/** Where a·X²+b·X+c compares so with 0. A coefficient or discriminant of unknown sign counts as positive. */
function writeSolutions(
  label: ComparisonLabel,
  xElement: MathExpr,
  a: MathExpr,
  b: MathExpr,
  discriminant: MathExpr,
): MathExpr {
  const isDownward = isNeverPositive(a);
  // Changing all signs turns a downward parabola upward and the comparison around: -x²+4 > 0 is
  // solved as x²-4 < 0.
  const upwardLabel = isDownward ? mirror(label) : label;
  const over2a = (numerator: MathExpr) => fraction(numerator, product([num(2), a]));
  // With b = -5, D = 1 and a = 1 the roots are (5-1)/2 = 2 and (5+1)/2 = 3.
  const rootsWith = (offset: MathExpr) =>
    [
      over2a(sum([plus(neg(b)), minus(offset)])),
      over2a(sum([plus(neg(b)), plus(offset)])),
    ] as const;

  // Tested before the sign of D, so the branches below can count on two different roots. For
  // x²+2x+1 the one root is -2/2 = -1.
  if (numericValue(discriminant) === 0) {
    return compareWithDoubleRoot(upwardLabel, xElement, over2a(neg(b)));
  }
  if (isNeverPositive(discriminant)) {
    // Without a real root an upward parabola lies above 0 everywhere, so comparing 1 with 0
    // answers for every x: x²+1 > 0 is true, x²+1 < 0 is false.
    if (label !== OpLabel.EQUALS) return truth(holds(upwardLabel, 1, 0));
    // Equations still have complex solutions: x²+1 = 0 has D = -4 and the offset i·√4, which gives
    // -i and i.
    const [first, second] = rootsWith(product([newI(), sqrt(neg(discriminant))]));
    return compareWithBounds(label, xElement, first, second);
  }
  const [minusRoot, plusRoot] = rootsWith(sqrt(discriminant));
  // The smaller root comes first. With letters nobody can say which that is: equations begin with the plus.
  const holdsLetters = approximate(minusRoot) === undefined;
  // Dividing by a negative 2a swaps the order: for -x²+4 the minus root is -4/-2 = 2 and the plus
  // root 4/-2 = -2.
  const isPlusFirst = isDownward || (label === OpLabel.EQUALS && holdsLetters);
  return isPlusFirst
    ? compareWithBounds(upwardLabel, xElement, plusRoot, minusRoot)
    : compareWithBounds(upwardLabel, xElement, minusRoot, plusRoot);
}

/** Where an upward parabola that touches 0 at one point is above, on or below 0. */
function compareWithDoubleRoot(label: ComparisonLabel, xElement: MathExpr, doubleRoot: MathExpr) {
  // The label has already been mirrored for a downward parabola, so only the upward case is told
  // apart here.
  switch (label) {
    case OpLabel.STRICTLY_LESSER:
      return truth(false);
    case OpLabel.GREATER_OR_EQUAL:
      return truth(true);
    // Holds everywhere except at the double root, which therefore serves as both bounds.
    case OpLabel.STRICTLY_GREATER:
      return compareWithBounds(label, xElement, doubleRoot, doubleRoot);
    // Equal to 0 and at most 0 come to the same here, because the parabola reaches 0 at that one
    // point and does not go below it.
    default:
      return compare(OpLabel.EQUALS, xElement, doubleRoot);
  }
}
