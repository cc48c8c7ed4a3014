import type { MathExpr } from "../expression/nodes";
import { approximate, isExact, roundTo } from "../expression/numbers";
import { num, numberOf, opposite, product, replaceItems, sum, type Term, termsOf } from "./build";
import {
  isBinaryBoolOp,
  isBinaryComparator,
  isExp,
  isNaryProduct,
  isNarySum,
  isZero,
} from "./predicates";

/** An expression in decimal numbers, and whether any of them had to be rounded. */
export interface DecimalForm {
  readonly expr: MathExpr;
  readonly isRounded: boolean;
}

/**
 * The expression with each of its largest purely numeric parts written as a decimal number. There is
 * no such form when nothing changes, when a number other than 0 would be written as 0, or when two
 * bounds of an unknown would be the same.
 */
export function evaluateEvaluableFractionsRootsPowers(expr: MathExpr): DecimalForm | undefined {
  let hasVanished = false;
  let isRounded = false;

  const evaluate = (node: MathExpr): MathExpr => {
    if (numberOf(node) !== undefined) return node;
    const value = approximate(node);
    if (value !== undefined) {
      const rounded = roundTo(value, 3);
      if (rounded === 0 && !isZero(node)) hasVanished = true;
      if (!isExact(rounded, value)) isRounded = true;
      return num(rounded);
    }
    // Nobody writes 2.718 for the base of an exponential.
    if (isExp(node)) {
      const exponent = evaluate(node.right);
      return exponent === node.right ? node : node.rebuild([node.left, exponent]);
    }
    const joined = joinNumbers(node);
    const children = joined.children.map(evaluate);
    const isUntouched = children.every((child, i) => child === joined.children[i]);
    return isUntouched ? node : joined.rebuild(children);
  };

  const result = evaluate(expr);
  const isLost = hasVanished || countBounds(result) < countBounds(expr);
  return result === expr || isLost ? undefined : { expr: result, isRounded };
}

const countBounds = (condition: MathExpr) => new Set(boundsOf(condition)).size;

function boundsOf(condition: MathExpr): readonly (number | undefined)[] {
  if (isBinaryBoolOp(condition)) return condition.children.flatMap(boundsOf);
  return isBinaryComparator(condition) ? [approximate(condition.right)] : [];
}

const isNumeric = (expr: MathExpr) => approximate(expr) !== undefined;

/** The same sum or product with its numeric items as one item, where the first of them stood. */
function joinNumbers(node: MathExpr): MathExpr {
  if (isNaryProduct(node)) {
    const numbers = node.children.filter(isNumeric);
    if (numbers.length < 2) return node;
    return product(replaceItems(node.children, numbers, product(numbers)));
  }
  if (isNarySum(node)) {
    const terms = termsOf(node);
    const numbers = terms.filter((term) => isNumeric(term.expr));
    if (numbers.length < 2) return node;
    const isNegative = approximate(sum(numbers))! < 0;
    const total: Term = {
      expr: sum(isNegative ? numbers.map(opposite) : numbers),
      subtracted: isNegative,
    };
    return sum(replaceItems(terms, numbers, total));
  }
  return node;
}
