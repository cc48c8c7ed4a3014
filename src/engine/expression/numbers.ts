import { ExprType, type MathExpr, type MathExprNaryOp, OpLabel } from "./nodes";

/** Rounds to a number of decimals, an exact half going up. */
export function roundTo(value: number, decimals: number): number {
  const scale = 10 ** decimals;
  // So large a number has no further decimals, and scaling it would change its digits.
  if (Math.abs(value * scale) > Number.MAX_SAFE_INTEGER) return value;
  // Adding 0 turns a negative zero into a plain one.
  return Math.round(value * scale) / scale + 0;
}

/** Whether a number is whole and small enough to be exact. */
export const isWhole = (value: number) => Number.isSafeInteger(value);

/** Whether a whole number is even. */
export const isEven = (value: number) => value % 2 === 0;

/** What is known of the letters while an expression is evaluated. */
export type Values = Readonly<Record<string, number>>;

const NO_VALUES: Values = {};

/**
 * The real number that an expression stands for, in full double precision. There is none where a
 * letter has no value, where something is undefined or complex, and for comparisons and conditions.
 */
export function approximate(expr: MathExpr, values: Values = NO_VALUES): number | undefined {
  const result = evaluate(expr, values);
  return Number.isFinite(result) ? result : undefined;
}

/** Whether there is such a number at all: it may be too large for double precision, as 2^5000 is. */
export const isNumber = (expr: MathExpr): boolean => !Number.isNaN(evaluate(expr, NO_VALUES));

/** Whether rounding took nothing from a value but the noise of double precision. */
export const isExact = (rounded: number, value: number) =>
  Math.abs(value - rounded) <= 1e-12 * Math.abs(value);

/** A value as it is told: to 5 decimals, and one that these would hide to 3 digits. */
export const roundToTell = (value: number) =>
  Math.abs(value) < 0.0001 ? Number(value.toPrecision(3)) : roundTo(value, 5);

/** NaN stands for no value; nothing that is undefined on the way may become a number again. */
function evaluate(expr: MathExpr, values: Values): number {
  switch (expr.type) {
    case ExprType.VALUE:
      return expr.value;
    case ExprType.CONSTANT:
      return expr.value ?? Number.NaN;
    case ExprType.VARIABLE:
      return values[expr.label] ?? Number.NaN;
    case ExprType.UNARY_OP: {
      const operand = evaluate(expr.expr, values);
      return expr.label === OpLabel.UN_MINUS ? -operand : operand;
    }
    case ExprType.NARY_OP:
      return join(expr, values);
    case ExprType.BINARY_OP:
      return operate(expr.label, evaluate(expr.left, values), evaluate(expr.right, values));
    case ExprType.FUNCTION:
      return apply(expr.label, evaluate(expr.expr, values));
    default:
      return Number.NaN;
  }
}

/** Graphs evaluate thousands of sums and products: plain loops take half the time here. */
function join({ label, children, argsInvflags }: MathExprNaryOp, values: Values): number {
  let result = evaluate(children[0], values);
  if (argsInvflags[0]) result = -result;
  for (let i = 1; i < children.length; i++) {
    const item = evaluate(children[i], values);
    if (label === OpLabel.MUL) result *= item;
    else result += argsInvflags[i] ? -item : item;
  }
  return result;
}

function operate(label: string, left: number, right: number): number {
  switch (label) {
    case OpLabel.ADD:
      return left + right;
    case OpLabel.SUB:
      return left - right;
    case OpLabel.MUL:
      return left * right;
    case OpLabel.DIV:
      return right === 0 ? Number.NaN : left / right;
    case OpLabel.POW:
      return raise(left, right);
    default:
      return takeRoot(left, right);
  }
}

function raise(base: number, exponent: number): number {
  const isDefined = !Number.isNaN(base) && (base !== 0 || exponent > 0);
  return isDefined ? base ** exponent : Number.NaN;
}

function takeRoot(index: number, radicand: number): number {
  if (index === 2) return Math.sqrt(radicand);
  if (index === 3) return Math.cbrt(radicand);
  if (radicand >= 0) return index === 0 ? Number.NaN : raise(radicand, 1 / index);
  return isWhole(index) && !isEven(index) ? -((-radicand) ** (1 / index)) : Number.NaN;
}

function apply(name: string, argument: number): number {
  switch (name) {
    case "ln":
      return argument > 0 ? Math.log(argument) : Number.NaN;
    case "sin":
      return Math.sin(argument);
    case "cos":
      return Math.cos(argument);
    case "tan":
      // No double is exactly a pole of the tangent; next to one there is no value either.
      return Math.abs(Math.cos(argument)) < 1e-14 ? Number.NaN : Math.tan(argument);
    default:
      return Number.NaN;
  }
}
