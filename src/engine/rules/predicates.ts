/*
 * Answers questions about the form and the value of expression nodes, mostly as type guards, so
 * that a rule that selects a node also gets its operands with narrowed types. Basic guards check a
 * node's type and label; the combined ones build on them and add conditions on the operands, such
 * as a whole exponent or a sum as the base. Most of these tests do no arithmetic. The last
 * functions do: they approximate numbers in order to recognise a 0 or a part that has no value.
 * Nothing is stored between calls.
 */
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
import { approximate, getApproxValueFromEvaluableExpr, isWhole } from "../expression/numbers";
import { numberOf } from "./build";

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
  /**
   * The type promises a value but cannot say that it is whole; that is checked at run time by the
   * guards that narrow to this type.
   */
  readonly right: MathExprValue;
};
/**
 * The index is the left operand and the radicand the right one, so √x holds 2 on the left and x on
 * the right.
 */
export type Root<Radicand extends MathExpr = MathExpr> = MathExprBinaryOp & {
  readonly label: "√";
  readonly right: Radicand;
};
/**
 * The tuple of one element lets callers read the first argument without checking that it exists.
 */
export type FunctionOfOne = MathExprFunction & { readonly args_expr: readonly [MathExpr] };

/**
 * No variables may occur, and each constant needs a numeric value of its own. A constant without
 * one passes the test for C but fails here. That test is declared below, which works because it is
 * looked up only when this function is called.
 */
export const is_evaluable_in_R = (node: MathExpr) =>
  is_evaluable_in_C(node) &&
  node.subconstants.every((label) => getConstantValue(label) !== undefined);

export const is_evaluable_in_C = (node: MathExpr) => node.subvariables.length === 0;

/** Whether an expression that holds numbers alone has no value all the same, as asin(5). */
export const lacksValue = (node: MathExpr) =>
  is_evaluable_in_R(node) && approximate(node) === undefined;

export const is_value = (node: MathExpr): node is MathExprValue => node.type === ExprType.VALUE;

export const is_variable = (node: MathExpr): node is MathExprVariable =>
  node.type === ExprType.VARIABLE;

/**
 * Variables and named constants alike, so π counts as a letter here although it has a value.
 */
export const isLetter = (node: MathExpr): node is MathExprVariable | MathExprConstant =>
  node.type === ExprType.VARIABLE || node.type === ExprType.CONSTANT;

export const is_nary_operator = (node: MathExpr): node is MathExprNaryOp =>
  node.type === ExprType.NARY_OP;

export const is_nary_sum = (node: MathExpr): node is Sum =>
  is_nary_operator(node) && node.label === OpLabel.ADD;

export const is_nary_product = (node: MathExpr): node is Product =>
  is_nary_operator(node) && node.label === OpLabel.MUL;

/** A product with such a parent is rewritten together with its sign. */
export const is_sum_or_minus = (node: MathExpr | undefined) =>
  node !== undefined && (is_nary_sum(node) || isMinus(node));

export const is_parenthesis = (node: MathExpr): node is MathExprUnaryOp =>
  node.type === ExprType.UNARY_OP && node.label === OpLabel.UN_PARENTHESIS;

export const is_fraction = (node: MathExpr): node is Fraction =>
  node.type === ExprType.BINARY_OP && node.label === OpLabel.DIV;

export const is_power = (node: MathExpr): node is Power =>
  node.type === ExprType.BINARY_OP && node.label === OpLabel.POW;

export const is_root = (node: MathExpr): node is Root =>
  node.type === ExprType.BINARY_OP && node.label === OpLabel.ROOT;

export const is_nary_product_or_fraction = (node: MathExpr): node is Product | Fraction =>
  is_nary_product(node) || is_fraction(node);

/**
 * Looks at the node itself only: 6/2 is a fraction and fails, even though it comes to 3.
 */
export const isWholeValue = (node: MathExpr): node is MathExprValue =>
  is_value(node) && isWhole(node.value);

/**
 * Returns a plain boolean on purpose of typing: as a type guard, a false answer for 5 compared
 * with 1 would tell the compiler that the node is no value at all.
 */
export const isValueOf = (node: MathExpr, value: number) => is_value(node) && node.value === value;

/**
 * Both numbers are exact: (x+1)² matches, while (x+1)³ and (x+y+1)² do not.
 */
export const is_squared_two_terms_sum = (node: MathExpr): node is IntPower<Sum> =>
  is_power(node) &&
  isValueOf(node.right, 2) &&
  is_nary_sum(node.left) &&
  node.left.args_expr.length === 2;

export const is_positive_int_pow = (node: MathExpr): node is IntPower =>
  is_power(node) && isWholeValue(node.right);

/**
 * The base is tested through numberOf and not by its node type, so the narrowed type also allows a
 * unary minus as the base.
 */
export const is_positive_int_pow_of_value = (
  node: MathExpr,
): node is IntPower<MathExprValue | MathExprUnaryOp> =>
  is_positive_int_pow(node) && numberOf(node.left) !== undefined;

export const is_positive_int_pow_of_nary_product = (node: MathExpr): node is IntPower<Product> =>
  is_positive_int_pow(node) && is_nary_product(node.left);

export const is_positive_int_pow_of_fraction = (node: MathExpr): node is IntPower<Fraction> =>
  is_positive_int_pow(node) && is_fraction(node.left);

/**
 * A minus directly before a value is excluded, so (-5)² does not match but (-(x+1))² does.
 */
export const is_positive_int_pow_of_unary_minus_of_not_value = (
  node: MathExpr,
): node is IntPower<MathExprUnaryOp> =>
  is_positive_int_pow(node) && isMinus(node.left) && !is_value(node.left.expr);

export const is_positive_int_pow_of_square_root = (node: MathExpr): node is IntPower<Root> =>
  is_positive_int_pow(node) && is_sqrt(node.left);

export const is_positive_int_pow_of_sum = (node: MathExpr): node is IntPower<Sum> =>
  is_positive_int_pow(node) && is_nary_sum(node.left);

/** A square root: one of index 2. */
export const is_sqrt = (node: MathExpr): node is Root => is_root(node) && isValueOf(node.left, 2);

export const is_square_root_of_integer_value = (node: MathExpr): node is Root<MathExprValue> =>
  is_sqrt(node) && isWholeValue(node.right);

export const is_square_root_of_product = (node: MathExpr): node is Root<Product> =>
  is_sqrt(node) && is_nary_product(node.right);

export const is_square_root_of_integer_value_or_of_product = (
  node: MathExpr,
): node is Root<MathExprValue | Product> =>
  is_square_root_of_integer_value(node) || is_square_root_of_product(node);

export const is_sqrt_of_fraction = (node: MathExpr): node is Root<Fraction> =>
  is_sqrt(node) && is_fraction(node.right);

export const is_power_of_power = (node: MathExpr): node is Power<Power> =>
  is_power(node) && is_power(node.left);

/**
 * The bases may be any expressions, not just numbers, and the order of their parts is ignored:
 * (x+1)⁵/(1+x)² matches.
 */
export const is_power_over_power_of_same_number = (node: MathExpr): node is Fraction<Power> =>
  is_fraction(node) &&
  is_power(node.left) &&
  is_power(node.right) &&
  equalsOrderNoCare(node.left.left, node.right.left);

export const is_binary_comparator = (node: MathExpr): node is MathExprBinaryComp =>
  node.type === ExprType.BINARY_COMP;

/**
 * Everything but the equals sign counts, so strict and non-strict comparisons are treated alike.
 */
export const isInequation = ({ label }: MathExprBinaryComp) => label !== OpLabel.EQUALS;

export const is_binary_boolop = (node: MathExpr): node is MathExprBinaryBoolOp =>
  node.type === ExprType.BINARY_BOOL_OP;

export const is_unary_minus_of_value_zero = (node: MathExpr): node is MathExprUnaryOp =>
  isMinus(node) && isValueOf(node.expr, 0);

export const is_derivative = (node: MathExpr): node is MathExprUnaryMetaOp =>
  node.type === ExprType.UNARY_META_OP;

/**
 * The function has to take exactly one argument and bear one of the given names; without names the
 * answer is false.
 */
export const isFunctionOfOne = (
  node: MathExpr,
  ...names: readonly string[]
): node is FunctionOfOne =>
  node.type === ExprType.FUNCTION && node.args_expr.length === 1 && names.includes(node.label);

export const is_ln = (node: MathExpr): node is FunctionOfOne => isFunctionOfOne(node, "ln");

export const is_lnof1 = (node: MathExpr): node is FunctionOfOne =>
  is_ln(node) && isValueOf(node.args_expr[0], 1);

export const is_sin_or_cos_or_tan = (node: MathExpr): node is FunctionOfOne =>
  isFunctionOfOne(node, "sin", "cos", "tan");

/** A power of e. */
export const is_exp = (node: MathExpr): node is Power =>
  is_power(node) && node.left.label === CstLabel.E;

/** A number as it is written; anything else that has a value, rounded to 5 decimals. */
export const numericValue = (node: MathExpr) =>
  numberOf(node) ?? getApproxValueFromEvaluableExpr(node);

/**
 * False also covers the case where no number can be found, so it means "not known to be 0" and
 * does not prove that the node differs from 0.
 */
export const isZero = (node: MathExpr) => numericValue(node) === 0;

/**
 * Whether a part has no value, whatever the letters stand for, such as x over 0 or the root of -1:
 * not even 0 times that part is a number.
 */
export function isUndefined(node: MathExpr): boolean {
  // One part without a value spoils the whole, at any depth: 2+x/0 is caught through its second
  // term.
  if (node.children.some(isUndefined)) return true;
  // Only the denominator matters here. The numerator may hold letters, and a denominator of
  // unknown value, as in 1/x, is accepted.
  if (is_fraction(node)) return isZero(node.right);
  // The operands of a power are its base and exponent, those of a root its index and radicand. For
  // both, the second number is the one tested below; for functions it is the first, their
  // argument.
  const [first, second] = node.children.map((child) => getApproxValueFromEvaluableExpr(child));
  // 0⁰ and 0⁻¹ have no value, 0² has one. An exponent of unknown value is not held against the
  // power.
  if (is_power(node)) return isZero(node.left) && second !== undefined && second <= 0;
  if (is_sqrt(node)) return second !== undefined && second < 0;
  // The argument has a number but the function gives none at it. An argument with unknown letters
  // is not judged.
  if (is_sin_or_cos_or_tan(node)) return first !== undefined && approximate(node) === undefined;
  // The logarithm needs an argument above 0, so ln(0) is caught together with ln(-2).
  return is_ln(node) && first !== undefined && first <= 0;
}
