/*
 * Classifies an expression by its outermost operation and prints the parts that this kind of
 * statement has. getExpressionNature switches on the node type and hands operations, sums,
 * products and comparisons to a function of their own. Sums and products are flattened first, so
 * that a chain of binary nodes gives one list of items. The parts are plain strings: a caller that
 * wants the nature of a part has to call again with its node.
 */
import {
  type ComparisonLabel,
  ExprType,
  type MathExpr,
  type MathExprBinaryComp,
  type MathExprBinaryOp,
  OpLabel,
} from "../../engine/expression/nodes";
import { toHumanString } from "../../engine/expression/printing";
import { factorsOf, neg, signed, termsOf } from "../../engine/rules/build";
import {
  is_evaluable_in_R,
  is_nary_sum,
  is_parenthesis,
  is_value,
} from "../../engine/rules/predicates";

/** What kind of statement it is, and the printed parts that this kind has. */
type ExpressionNature =
  | {
      readonly nature:
        | "VALUE"
        | "VARIABLE"
        | "CONSTANT"
        | "UNARY_MINUS"
        | "BOOLEAN_VALUE"
        | "IMPOSSIBLE"
        | "DERIVATIVE";
      /**
       * The whole statement as printed, except for UNARY_MINUS and DERIVATIVE, where it is only
       * the operand without its outer brackets.
       */
      readonly str_item: string;
    }
  | { readonly nature: "FUNCTION"; readonly str_fct: string; readonly str_args: readonly string[] }
  | {
      /**
       * In a SUBTRACTION the second item comes without its minus; in a SUM a subtracted item
       * carries it.
       */
      readonly nature: "SUM" | "SUBTRACTION" | "PRODUCT";
      readonly str_main_items: readonly string[];
    }
  | {
      readonly nature: "FRACTION";
      readonly str_numerator_items: string;
      readonly str_denominator_items: string;
    }
  | {
      readonly nature: "POWER" | "ROOT";
      /** What is raised, or what stands under the root. */
      readonly str_subject_item: string;
      /**
       * For a ROOT this is the index of the root.
       */
      readonly str_exponent_item: string;
    }
  | {
      readonly nature: "COMP";
      readonly op_label: ComparisonLabel;
      /**
       * For either side, at most one of its two flags is true. Both are false when the side is
       * neither a value nor evaluable in R.
       */
      readonly lhs_is_value: boolean;
      readonly rhs_is_value: boolean;
      readonly lhs_is_not_value_but_evaluable: boolean;
      readonly rhs_is_not_value_but_evaluable: boolean;
      readonly str_lhs_item: string;
      readonly str_rhs_item: string;
      /** The only letter of the comparison; "" when there is none, or more than one. */
      readonly variable_str: string;
    }
  | { readonly nature: "UNKNOWN" };

/** What stands between the outermost brackets. */
export const withoutParenthesis = (expr: MathExpr): MathExpr =>
  is_parenthesis(expr) ? withoutParenthesis(expr.expr) : expr;

/** The terms of a sum as it was typed, a subtracted one under a minus. */
function typedTerms(expr: MathExpr): readonly MathExpr[] {
  // Binary sums are opened recursively: "a - b + c" is an addition of "a - b" and "c", which gives
  // a, -b, c.
  if (expr.type === ExprType.BINARY_OP) {
    const { label, left, right } = expr;
    if (label === OpLabel.ADD) return [...typedTerms(left), ...typedTerms(right)];
    // The right side stays one item, since the minus applies to all of it: "a - (b + c)" gives a
    // and the negated bracket, not three terms.
    if (label === OpLabel.SUB) return [...typedTerms(left), neg(right)];
  }
  return termsOf(expr).map(signed);
}

/**
 * Follows nested multiplications on both sides, keeping the order in which the factors were typed;
 * anything else is left to factorsOf.
 */
function typedFactors(expr: MathExpr): readonly MathExpr[] {
  return expr.type === ExprType.BINARY_OP && expr.label === OpLabel.MUL
    ? [...typedFactors(expr.left), ...typedFactors(expr.right)]
    : factorsOf(expr);
}

/**
 * The keys have to cover the node types that share one branch in getExpressionNature. The const
 * assertion keeps the names as literal types, which the return type there needs.
 */
const ITEMS = {
  [ExprType.VALUE]: "VALUE",
  [ExprType.VARIABLE]: "VARIABLE",
  [ExprType.CONSTANT]: "CONSTANT",
  [ExprType.BOOLEAN]: "BOOLEAN_VALUE",
  [ExprType.IMPOSSIBLE]: "IMPOSSIBLE",
} as const;

/** Says what kind of statement a tree is, as the pupil typed it. */
export function getExpressionNature(expr: MathExpr): ExpressionNature {
  switch (expr.type) {
    case ExprType.VALUE:
    case ExprType.VARIABLE:
    case ExprType.CONSTANT:
    case ExprType.BOOLEAN:
    case ExprType.IMPOSSIBLE:
      return { nature: ITEMS[expr.type], str_item: toHumanString(expr) };
    case ExprType.FUNCTION:
      return {
        nature: "FUNCTION",
        str_fct: expr.label,
        str_args: expr.args_expr.map(toHumanString),
      };
    case ExprType.UNARY_META_OP:
      // Only what is derived is printed, not the derivative sign around it.
      return { nature: "DERIVATIVE", str_item: toHumanString(withoutParenthesis(expr.expr)) };
    case ExprType.UNARY_OP: {
      // Any other unary operator is passed over: the nature is that of its operand, and the
      // operator doesn't show in the strings.
      if (expr.label !== OpLabel.UN_MINUS) return getExpressionNature(expr.expr);
      const operand = withoutParenthesis(expr.expr);
      // A negative number counts as one value, so "-3" gives VALUE with its sign, while "-x" gives
      // UNARY_MINUS with "x". Brackets are taken off before the test, so they don't change the
      // choice.
      return is_value(operand)
        ? { nature: "VALUE", str_item: toHumanString(expr) }
        : { nature: "UNARY_MINUS", str_item: toHumanString(operand) };
    }
    case ExprType.BINARY_OP:
      return natureOfOperation(expr);
    case ExprType.NARY_OP:
      return is_nary_sum(expr) ? natureOfSum(expr) : natureOfProduct(expr);
    case ExprType.BINARY_COMP:
      return natureOfComparison(expr);
    default:
      return { nature: "UNKNOWN" };
  }
}

function natureOfOperation(expr: MathExprBinaryOp): ExpressionNature {
  // Used for fractions, powers and roots only; products and sums print their own flattened items.
  const [left, right] = [toHumanString(expr.left), toHumanString(expr.right)];
  switch (expr.label) {
    case OpLabel.DIV:
      return { nature: "FRACTION", str_numerator_items: left, str_denominator_items: right };
    case OpLabel.POW:
      return { nature: "POWER", str_subject_item: left, str_exponent_item: right };
    case OpLabel.ROOT:
      // The operands of a root are stored the other way round from those of a power: the index on
      // the left, the radicand on the right.
      return { nature: "ROOT", str_subject_item: right, str_exponent_item: left };
    case OpLabel.MUL:
      return natureOfProduct(expr);
    default:
      return natureOfSum(expr);
  }
}

function natureOfSum(expr: MathExpr): ExpressionNature {
  const [first, second, ...others] = termsOf(expr);
  // A subtraction has exactly two terms, of which only the second is subtracted: "x - 3" gives "x"
  // and "3". With a third term, or a minus on the first, it is a SUM. The second term is tested
  // first, so the first surely exists when it is read.
  if (second?.subtracted && !first.subtracted && others.length === 0) {
    const str_main_items = [toHumanString(first.expr), toHumanString(second.expr)];
    return { nature: "SUBTRACTION", str_main_items };
  }
  return { nature: "SUM", str_main_items: typedTerms(expr).map(toHumanString) };
}

const natureOfProduct = (expr: MathExpr): ExpressionNature => ({
  nature: "PRODUCT",
  str_main_items: typedFactors(expr).map(toHumanString),
});

const isNotValueButEvaluable = (expr: MathExpr) => !is_value(expr) && is_evaluable_in_R(expr);

/**
 * Without the satisfies clause at the end, nature would widen to string and the result would no
 * longer fit ExpressionNature.
 */
function natureOfComparison({ label, left, right, subvariables }: MathExprBinaryComp) {
  return {
    nature: "COMP",
    op_label: label,
    lhs_is_value: is_value(left),
    rhs_is_value: is_value(right),
    lhs_is_not_value_but_evaluable: isNotValueButEvaluable(left),
    rhs_is_not_value_but_evaluable: isNotValueButEvaluable(right),
    str_lhs_item: toHumanString(left),
    str_rhs_item: toHumanString(right),
    variable_str: subvariables.length === 1 ? subvariables[0] : "",
  } satisfies ExpressionNature;
}
