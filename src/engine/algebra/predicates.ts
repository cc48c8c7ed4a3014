/** Which kind of node it is, and what is known of its value. */

import { equalsOrderNoCare } from "../expression/equality";
import {
  CstLabel,
  ExprType,
  getConstantValue,
  isMinus,
  type MathExpr,
  type MathExprBinaryBoolOp,
  type MathExprBinaryComp,
  type MathExprBinaryOp,
  type MathExprConstant,
  type MathExprFunction,
  type MathExprNaryOp,
  type MathExprUnaryMetaOp,
  type MathExprUnaryOp,
  type MathExprValue,
  type MathExprVariable,
  OpLabel,
} from "../expression/nodes";
import { approximate, isEven, isWhole } from "../expression/numbers";
import { num, numberOf, opposite, sum, type Term, termsOf, withoutMinus } from "./build";

export type MinusOver<Operand extends MathExpr> = MathExprUnaryOp & { readonly expr: Operand };
export type Sum = MathExprNaryOp & { readonly label: "+" };
export type Product = MathExprNaryOp & { readonly label: "*" };
export type Fraction<Side extends MathExpr = MathExpr> = MathExprBinaryOp & {
  readonly label: "/";
  readonly left: Side;
  readonly right: Side;
};
export type Power<Base extends MathExpr = MathExpr> = MathExprBinaryOp & {
  readonly label: "^";
  readonly left: Base;
};
/** A power with a whole exponent, 0 included. */
export type IntPower<Base extends MathExpr = MathExpr> = Power<Base> & {
  readonly right: MathExprValue;
};
export type Root<Radicand extends MathExpr = MathExpr> = MathExprBinaryOp & {
  readonly label: "√";
  readonly right: Radicand;
};

/** Whether an expression is such a node, or holds one at any depth. */
export const contains = (expr: MathExpr, test: (node: MathExpr) => boolean): boolean =>
  test(expr) || expr.children.some((child) => contains(child, test));

export const isEvaluableInR = (node: MathExpr) =>
  isEvaluableInC(node) && node.subconstants.every((label) => getConstantValue(label) !== undefined);

export const isEvaluableInC = (node: MathExpr) => node.subvariables.length === 0;

/** Whether an expression that holds numbers alone has no value all the same, as asin(5). */
export const lacksValue = (node: MathExpr) =>
  isEvaluableInR(node) && approximate(node) === undefined;

export const isValue = (node: MathExpr): node is MathExprValue => node.type === ExprType.VALUE;

export const isVariable = (node: MathExpr): node is MathExprVariable =>
  node.type === ExprType.VARIABLE;

export const isLetter = (node: MathExpr): node is MathExprVariable | MathExprConstant =>
  node.type === ExprType.VARIABLE || node.type === ExprType.CONSTANT;

export const isNaryOperator = (node: MathExpr): node is MathExprNaryOp =>
  node.type === ExprType.NARY_OP;

export const isNarySum = (node: MathExpr): node is Sum =>
  isNaryOperator(node) && node.label === OpLabel.ADD;

export const isNaryProduct = (node: MathExpr): node is Product =>
  isNaryOperator(node) && node.label === OpLabel.MUL;

/** A product with such a parent is rewritten together with its sign. */
export const isSumOrMinus = (node: MathExpr | undefined) =>
  node !== undefined && (isNarySum(node) || isMinus(node));

export const isParenthesis = (node: MathExpr): node is MathExprUnaryOp =>
  node.type === ExprType.UNARY_OP && node.label === OpLabel.UN_PARENTHESIS;

export const isFraction = (node: MathExpr): node is Fraction =>
  node.type === ExprType.BINARY_OP && node.label === OpLabel.DIV;

export const isPower = (node: MathExpr): node is Power =>
  node.type === ExprType.BINARY_OP && node.label === OpLabel.POW;

export const isRoot = (node: MathExpr): node is Root =>
  node.type === ExprType.BINARY_OP && node.label === OpLabel.ROOT;

export const isNaryProductOrFraction = (node: MathExpr): node is Product | Fraction =>
  isNaryProduct(node) || isFraction(node);

export const isWholeValue = (node: MathExpr): node is MathExprValue =>
  isValue(node) && isWhole(node.value);

export const isValueOf = (node: MathExpr, value: number) => isValue(node) && node.value === value;

export const isSquaredTwoTermsSum = (node: MathExpr): node is IntPower<Sum> =>
  isPower(node) &&
  isValueOf(node.right, 2) &&
  isNarySum(node.left) &&
  node.left.children.length === 2;

export const isPositiveIntPow = (node: MathExpr): node is IntPower =>
  isPower(node) && isWholeValue(node.right);

export const isPositiveIntPowOfValue = (
  node: MathExpr,
): node is IntPower<MathExprValue | MathExprUnaryOp> =>
  isPositiveIntPow(node) && numberOf(node.left) !== undefined;

export const isPositiveIntPowOfNaryProduct = (node: MathExpr): node is IntPower<Product> =>
  isPositiveIntPow(node) && isNaryProduct(node.left);

export const isPositiveIntPowOfFraction = (node: MathExpr): node is IntPower<Fraction> =>
  isPositiveIntPow(node) && isFraction(node.left);

export const isPositiveIntPowOfUnaryMinusOfNotValue = (
  node: MathExpr,
): node is IntPower<MathExprUnaryOp> =>
  isPositiveIntPow(node) && isMinus(node.left) && !isValue(node.left.expr);

export const isPositiveIntPowOfSquareRoot = (node: MathExpr): node is IntPower<Root> =>
  isPositiveIntPow(node) && isSqrt(node.left);

export const isPositiveIntPowOfSum = (node: MathExpr): node is IntPower<Sum> =>
  isPositiveIntPow(node) && isNarySum(node.left);

/** A square root: one of index 2. */
export const isSqrt = (node: MathExpr): node is Root => isRoot(node) && isValueOf(node.left, 2);

export const isSquareRootOfIntegerValue = (node: MathExpr): node is Root<MathExprValue> =>
  isSqrt(node) && isWholeValue(node.right);

export const isSquareRootOfProduct = (node: MathExpr): node is Root<Product> =>
  isSqrt(node) && isNaryProduct(node.right);

export const isSquareRootOfIntegerValueOrOfProduct = (
  node: MathExpr,
): node is Root<MathExprValue | Product> =>
  isSquareRootOfIntegerValue(node) || isSquareRootOfProduct(node);

export const isSqrtOfFraction = (node: MathExpr): node is Root<Fraction> =>
  isSqrt(node) && isFraction(node.right);

export const isPowerOfPower = (node: MathExpr): node is Power<Power> =>
  isPower(node) && isPower(node.left);

export const isPowerOverPowerOfSameNumber = (node: MathExpr): node is Fraction<Power> =>
  isFraction(node) &&
  isPower(node.left) &&
  isPower(node.right) &&
  equalsOrderNoCare(node.left.left, node.right.left);

export const isBinaryComparator = (node: MathExpr): node is MathExprBinaryComp =>
  node.type === ExprType.BINARY_COMP;

export const isEquation = (node: MathExpr): node is MathExprBinaryComp =>
  isBinaryComparator(node) && node.label === OpLabel.EQUALS;

export const isInequation = ({ label }: MathExprBinaryComp) => label !== OpLabel.EQUALS;

export const isBinaryBoolOp = (node: MathExpr): node is MathExprBinaryBoolOp =>
  node.type === ExprType.BINARY_BOOL_OP;

/** What is true or false: a comparison, or several of them joined by AND and OR. */
export const isCondition = (node: MathExpr) => isBinaryComparator(node) || isBinaryBoolOp(node);

export const isUnaryMinusOfValueZero = (node: MathExpr): node is MathExprUnaryOp =>
  isMinus(node) && isValueOf(node.expr, 0);

export const isDerivative = (node: MathExpr): node is MathExprUnaryMetaOp =>
  node.type === ExprType.UNARY_META_OP;

export const isFunction = (node: MathExpr, ...names: readonly string[]): node is MathExprFunction =>
  node.type === ExprType.FUNCTION && names.includes(node.label);

export const isLn = (node: MathExpr): node is MathExprFunction => isFunction(node, "ln");

export const isLnOf1 = (node: MathExpr): node is MathExprFunction =>
  isLn(node) && isValueOf(node.expr, 1);

export const isSinOrCosOrTan = (node: MathExpr): node is MathExprFunction =>
  isFunction(node, "sin", "cos", "tan");

/** A power of e. */
export const isExp = (node: MathExpr): node is Power =>
  isPower(node) && node.left.label === CstLabel.E;

/** Beside numbers of size 1, a difference of this size is what rounding has left of 0. */
const NOISE = 1e-12;

/** However small a number is, it is 0 only where a part of it is, or where its terms cancel out. */
export function isZero(node: MathExpr): boolean {
  if (isMinus(node)) return isZero(node.expr);
  if (isNaryProduct(node)) return node.children.some(isZero);
  if (isFraction(node) || isPower(node)) return isZero(node.left);
  if (isRoot(node)) return isZero(node.right);
  if (isLn(node)) return differenceOf(node.expr, num(1)) === 0;
  if (isNarySum(node) && node.children.every(isZero)) return true;
  const value = approximate(node);
  if (value === undefined) return false;
  const sizes = node.children.map((part) => Math.abs(approximate(part) ?? 0));
  return Math.abs(value) <= NOISE * Math.max(0, ...sizes);
}

/**
 * The value that decisions stand on: what rounding has left of 0 is 0, and what is too small for double
 * precision, as e^(-1000), still has its sign.
 */
export function numericValue(node: MathExpr): number | undefined {
  const value = approximate(node);
  if (value === undefined) return undefined;
  if (isZero(node)) return 0;
  return value || (Object.is(value, -0) ? -Number.MIN_VALUE : Number.MIN_VALUE);
}

/** The terms of a number other than 0, none of them under a minus of its own. */
const signedTermsOf = (number: MathExpr): readonly Term[] =>
  termsOf(number)
    .filter(({ expr }) => numberOf(expr) !== 0)
    .map((term) => {
      const { expr, negative } = withoutMinus(term.expr);
      return { expr, subtracted: term.subtracted !== negative };
    });

/**
 * How much larger the first of two numbers is: 0 where only rounding sets them apart. What they share
 * doesn't count, so that 1+e^(-50) is larger than 1.
 */
export function differenceOf(first: MathExpr, second: MathExpr): number | undefined {
  const terms = [...signedTermsOf(first)];
  for (const term of signedTermsOf(second).map(opposite)) {
    const shared = terms.findIndex(
      ({ expr, subtracted }) =>
        subtracted !== term.subtracted && equalsOrderNoCare(expr, term.expr),
    );
    if (shared < 0) terms.push(term);
    else terms.splice(shared, 1);
  }
  return numericValue(sum(terms));
}

/** What is known of an expression's sign wherever it exists: 1 to 1 for a²+1, 0 to 1 for a², -1 to 1 for a. */
type Signs = readonly [least: number, greatest: number];

const UNKNOWN: Signs = [-1, 1];

const opposites = ([least, greatest]: Signs): Signs => [-greatest, -least];

const signsOfSum = (a: Signs, b: Signs): Signs => [
  Math.min(a[0], b[0]) < 0 ? -1 : Math.max(a[0], b[0]),
  Math.max(a[1], b[1]) > 0 ? 1 : Math.min(a[1], b[1]),
];

function signsOfProduct(a: Signs, b: Signs): Signs {
  const products = a.flatMap((x) => b.map((y) => x * y));
  return [Math.min(...products), Math.max(...products)];
}

function signsOfPower(base: Signs, exponent: number | undefined): Signs {
  if (base[0] >= 0) return base;
  if (exponent === undefined) return UNKNOWN;
  return isEven(exponent) ? [base[1] < 0 ? 1 : 0, 1] : base;
}

function signsOf(node: MathExpr): Signs {
  const value = numericValue(node);
  if (value !== undefined) return [Math.sign(value), Math.sign(value)];
  if (node.subconstants.includes(CstLabel.I)) return UNKNOWN;
  if (isMinus(node)) return opposites(signsOf(node.expr));
  if (isSqrt(node)) return [Math.max(0, signsOf(node.right)[0]), 1];
  if (isPower(node)) return signsOfPower(signsOf(node.left), numberOf(node.right));
  if (isNaryProduct(node)) return node.children.map(signsOf).reduce(signsOfProduct);
  if (isFraction(node)) {
    const [least, greatest] = signsOf(node.right);
    // No denominator is 0.
    return signsOfProduct(signsOf(node.left), [least || 1, greatest || -1]);
  }
  if (!isNarySum(node)) return UNKNOWN;
  return termsOf(node)
    .map(({ expr, subtracted }) => (subtracted ? opposites(signsOf(expr)) : signsOf(expr)))
    .reduce(signsOfSum);
}

/** Whether an expression is so for all values of its letters for which it exists. */
export const isPositive = (node: MathExpr) => signsOf(node)[0] > 0;
export const isNegative = (node: MathExpr) => signsOf(node)[1] < 0;
export const isNeverPositive = (node: MathExpr) => signsOf(node)[1] <= 0;
export const isNeverNegative = (node: MathExpr) => signsOf(node)[0] >= 0;

/**
 * Whether a part has no value, whatever the letters stand for, such as x over 0 or the root of -1:
 * not even 0 times that part is a number.
 */
export function isUndefined(node: MathExpr): boolean {
  if (node.children.some(isUndefined)) return true;
  if (isFraction(node)) return isZero(node.right);
  const [first, second] = node.children.map(numericValue);
  if (isPower(node)) return isZero(node.left) && second !== undefined && second <= 0;
  if (isSqrt(node)) return second !== undefined && second < 0;
  if (isSinOrCosOrTan(node)) return first !== undefined && approximate(node) === undefined;
  return isLn(node) && first !== undefined && first <= 0;
}
