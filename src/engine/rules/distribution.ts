/** Brackets that go: needless ones, those after a minus, and those of multiplied sums. */

import {
  copy,
  minus,
  nodeIdsOf,
  opposite,
  plus,
  product,
  signed,
  sum,
  type Term,
  termsOf,
  withTerms,
} from "../algebra/build";
import { containsComplexes, isComplexI } from "../algebra/complexNumbers";
import {
  isNaryOperator,
  isNaryProduct,
  isNarySum,
  isParenthesis,
  isSumOrMinus,
  type MinusOver,
  type Product,
  type Sum,
} from "../algebra/predicates";
import { loopRule, on, type Rewrite, singlePassRule, within } from "../algebra/rewriting";
import { ExprType, isMinus, type MathExpr, type MathExprUnaryOp } from "../expression/nodes";
import { isEnclosedOnLeft, isEnclosedOnRight } from "../expression/printing";
import type { DistributedMinusSignsStep, DistributedSumFactorsStep } from "../records/distribution";

/** Whether an expression would be printed between these brackets anyway. */
function isParenthesisNecessary(node: MathExprUnaryOp, parent: MathExpr | undefined): boolean {
  // Brackets around a whole expression are needless, so their removal is reported as a step.
  if (!parent) return false;
  // Being leftmost takes a parent with operands in a row and this very node as its first child.
  // Under any other parent, such as a unary minus, the brackets are judged as a right operand.
  const isLeftMost =
    (parent.type === ExprType.BINARY_OP || isNaryOperator(parent)) && parent.children[0] === node;
  return isLeftMost
    ? isEnclosedOnLeft(parent.label, node.expr)
    : isEnclosedOnRight(parent.label, node.expr);
}

/** Brackets that the printed form needs go silently: they are printed again. */
export const removeParenthesis = loopRule(
  "REMOVE_PARENTHESIS",
  within(isParenthesis, (node, { parent }) =>
    isParenthesisNecessary(node, parent)
      ? { node: node.expr }
      : {
          node: node.expr,
          step: {
            unnecessaryParenthesisNodeId: node.nodeId,
            resultNodeId: node.expr.nodeId,
          },
        },
  ),
);

/** A product with a sum among its factors; a sum of real numbers times i is left as it is. */
function isDistributable(node: MathExpr): node is Product {
  if (!isNaryProduct(node)) return false;
  const sums = node.children.filter(isNarySum);
  // No sum gives false and two or more give true. A single sum still has to pass the test for i
  // below.
  if (sums.length !== 1) return sums.length > 1;
  // With exactly one factor i, the sum must hold complex numbers itself: i·(2+3) stays, while
  // i·(2+i) is multiplied out.
  return node.children.filter(isComplexI).length !== 1 || containsComplexes(sums[0]);
}

/** What a product becomes. */
interface Distribution {
  /**
   * Where `tookMinus` is true, these terms already carry the minus. Otherwise the caller has to
   * put it before their sum.
   */
  readonly terms: readonly Term[];
  /** Whether the minus before the product went into its terms. */
  readonly tookMinus: boolean;
  readonly step: DistributedSumFactorsStep;
}

/** Multiplies a product's first sum by the next factor, if that is a sum, or by all the others. */
function performDistributionOfOneOrTwoSumFactors(node: Product, hasMinus: boolean): Distribution {
  // Callers pass only distributable products, so there is a sum to find, and `left` holds no sum.
  const index = node.children.findIndex(isNarySum);
  const left = node.children.slice(0, index);
  const [first, ...right] = node.children.slice(index);
  const [second, ...others] = right;
  // `second` is undefined when the sum is the last factor.
  if (!second || !isNarySum(second)) {
    // The minus can enter the terms only when a factor stands before the sum. A later sum in
    // `right` is copied whole: (a+b)·c·(d+e) becomes a·c·(d+e)+b·c·(d+e).
    return distributeOtherFactors(termsOf(first), left, right, hasMinus && left.length > 0);
  }
  const { terms, ...distribution } = distributeSums(termsOf(first), termsOf(second));
  if (left.length + others.length === 0) return { terms, ...distribution };
  // The multiplied sums stay one bracketed factor among the others: a·(b+c)·(d+e) becomes
  // a·(b·d+b·e+c·d+c·e). This is a single term, and its minus, if there was one, is left to the
  // caller.
  const expr = node.withItems([...left, sum(terms), ...others]);
  return { terms: [plus(expr)], ...distribution };
}

/** a·(b-c)·d becomes a·b·d+a·(-c)·d. */
function distributeOtherFactors(
  terms: readonly Term[],
  left: readonly MathExpr[],
  right: readonly MathExpr[],
  tookMinus: boolean,
): Distribution {
  // The other factors appear once per term, so they are copied for each product, and the step can
  // name each occurrence by its own id. The sign of a term goes into its factor here, as in
  // a·(-c)·d.
  const products = terms.map((term) => ({
    left: left.map(copy),
    term: signed(term),
    right: right.map(copy),
  }));
  // All terms get the same `subtracted` flag, which stands for the outer minus alone. When factors
  // stand on both sides of the sum, the id lists of the step stay empty.
  return {
    terms: products.map(({ left, term, right }) => ({
      expr: product([...left, term, ...right]),
      subtracted: tookMinus,
    })),
    tookMinus,
    step:
      left.length > 0 && right.length > 0
        ? { factorsNodeIds: [], termsNodeIds: [], products: [] }
        : {
            factorsNodeIds: [nodeIdsOf([...left, ...right])],
            termsNodeIds: nodeIdsOf(terms.map(({ expr }) => expr)),
            products: products.map(({ left, term, right }) => ({
              factorNodeIds: nodeIdsOf([...left, ...right]),
              termNodeId: term.nodeId,
            })),
          },
  };
}

/** (a+b)·(c-d) becomes a·c-a·d+b·c-b·d. */
function distributeSums(first: readonly Term[], second: readonly Term[]): Distribution {
  // Each term of the first sum meets the whole second sum before the next one does. Two equal
  // signs give an added product: in (a-b)·(c-d), b·d is added, while a·d and b·c are subtracted.
  const products = first.flatMap((a) =>
    second.map((b) => ({
      a: copy(a.expr),
      b: copy(b.expr),
      subtracted: a.subtracted !== b.subtracted,
    })),
  );
  // `factorsNodeIds` and `termsNodeIds` name the terms of the old sums, while `products` names
  // their copies in the result.
  return {
    terms: products.map(({ a, b, subtracted }) => ({ expr: product([a, b]), subtracted })),
    tookMinus: false,
    step: {
      factorsNodeIds: first.map(({ expr }) => [expr.nodeId]),
      termsNodeIds: nodeIdsOf(second.map(({ expr }) => expr)),
      products: products.map(({ a, b }) => ({ factorNodeIds: [a.nodeId], termNodeId: b.nodeId })),
    },
  };
}

const isUnaryMinusOfProductWithDistributableFactor = (node: MathExpr): node is MinusOver<Product> =>
  isMinus(node) && isDistributable(node.expr);

export const distributeSumFactors = singlePassRule(
  "DISTRIBUTE_SUM_FACTORS",
  /** x+a·(b+c) becomes x+a·b+a·c, and x-(b+c)·a becomes x-(b·a+c·a). */
  on(isNarySum, (node) => {
    const terms = termsOf(node);
    // One pass takes the first distributable term only, and the others stay as they are.
    const term = terms.find(({ expr }) => isDistributable(expr));
    // The second test narrows the type of `term.expr` to a product, which `find` on the whole term
    // can't do.
    if (!term || !isDistributable(term.expr)) return undefined;
    const distribution = performDistributionOfOneOrTwoSumFactors(term.expr, term.subtracted);
    // A minus that was not taken in must still apply to all the new terms, so they go into one
    // subtracted sum. Spliced in singly, x-(b+c)·a would turn into x+b·a+c·a.
    const newTerms =
      term.subtracted && !distribution.tookMinus
        ? [minus(sum(distribution.terms))]
        : distribution.terms;
    // The new terms take the place of the old one, so the order of the sum is kept.
    const result = withTerms(
      node,
      terms.flatMap((other) => (other === term ? newTerms : [other])),
    );
    return { node: result, step: distribution.step };
  }),
  /** -a·(b+c) becomes -a·b-a·c, and -(b+c)·a becomes -(b·a+c·a). */
  on(isUnaryMinusOfProductWithDistributableFactor, (node) => {
    const distribution = performDistributionOfOneOrTwoSumFactors(node.expr, true);
    const generated = sum(distribution.terms);
    // If the terms took the minus, they replace the whole node. Keeping the outer minus too would
    // negate them twice.
    const result = distribution.tookMinus ? generated : node.rebuild([generated]);
    return { node: result, step: distribution.step };
  }),
  /** a·(b+c) becomes a·b+a·c. */
  within(isDistributable, (node, { parent }) => {
    // Products in a sum or under a minus are left to the two handlers above, which know the sign
    // before them.
    if (isSumOrMinus(parent)) return undefined;
    // No minus is passed in, so `tookMinus` is false and can be ignored.
    const { terms, step } = performDistributionOfOneOrTwoSumFactors(node, false);
    return { node: sum(terms), step };
  }),
);

const isDistributableUnaryMinus = (node: MathExpr): node is MinusOver<Sum> =>
  isMinus(node) && isNarySum(node.expr);

export const distributeMinusSigns = loopRule(
  "DISTRIBUTE_MINUS_SIGNS",
  /** -(a-b) becomes -a+b. */
  on(isDistributableUnaryMinus, (node) => {
    // Flipping the sign of each term replaces the outer minus: a is added and b subtracted, which
    // gives -a+b.
    const result = sum(termsOf(node.expr).map(opposite));
    return distributedMinus(result, node.expr, node.nodeId);
  }),
  /** x-(a-b) becomes x-a+b. */
  on(isNarySum, (node) => {
    const terms = termsOf(node);
    // Only a subtracted sum matches, the first one if there are several. An added one, as in
    // x+(a-b), has no minus to distribute.
    const term = terms.find(({ expr, subtracted }) => subtracted && isNarySum(expr));
    if (!term) return undefined;
    // The flipped terms are spliced in where the brackets stood: x-(a-b)+y becomes x-a+b+y.
    const result = withTerms(
      node,
      terms.flatMap((other) => (other === term ? termsOf(term.expr).map(opposite) : [other])),
    );
    // Here the minus is a flag on the term and not a node of its own, so there is no id to report.
    return distributedMinus(result, term.expr, undefined);
  }),
);

/**
 * This constant is set after the rule above is built, so the handlers may call it only once the
 * module has loaded. The new sum in the step is the whole result, including terms that stood
 * outside the brackets.
 */
const distributedMinus = (
  result: MathExpr,
  oldSum: MathExpr,
  unaryMinusNodeId: number | undefined,
): Rewrite<DistributedMinusSignsStep> => ({
  node: result,
  step: {
    unaryMinusNodeId,
    oldSumNodeId: oldSum.nodeId,
    newSumNodeId: result.nodeId,
    termsNodeIds: nodeIdsOf(oldSum.children),
  },
});
