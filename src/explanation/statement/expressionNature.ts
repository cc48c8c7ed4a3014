/*
 * Sorts an expression tree by the kind of statement it is, and prints the parts that go with that
 * kind. getExpressionNature chooses by node type and hands operations, sums, products and
 * comparisons on to the natureOf helpers. Sums and products are first walked along their binary
 * nodes, so that the items come out in the order they were typed; what is no such node goes to
 * termsOf or factorsOf. The result holds strings and flags, not nodes, so the printing is done by
 * the time a caller reads it.
 */
import { factorsOf, neg, signed, termsOf } from "../../engine/algebra/build";
import {
  isEvaluableInR,
  isNarySum,
  isParenthesis,
  isValue,
  isValueOf,
} from "../../engine/algebra/predicates";
import {
  type ComparisonLabel,
  ExprType,
  type MathExpr,
  type MathExprBinaryComp,
  type MathExprBinaryOp,
  OpLabel,
} from "../../engine/expression/nodes";
import { toHumanString } from "../../engine/expression/printing";

/**
 * What kind of statement it is, and the printed parts that this kind has. The coach names those of sums,
 * products and comparisons so far: the others are for what he may say of the rest.
 */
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
      readonly strItem: string;
    }
  | { readonly nature: "FUNCTION"; readonly strFct: string; readonly strArgs: readonly string[] }
  | {
      /**
       * A SUBTRACTION has two items, and the second is printed without its minus. In a SUM, the
       * minus belongs to the item: 5-3+2 has 5, -3 and 2.
       */
      readonly nature: "SUM" | "SUBTRACTION" | "PRODUCT";
      readonly strMainItems: readonly string[];
    }
  | {
      readonly nature: "FRACTION";
      /**
       * In spite of the plural names, each of the two is one string: the whole numerator, then the
       * whole denominator.
       */
      readonly strNumeratorItems: string;
      readonly strDenominatorItems: string;
    }
  | {
      readonly nature: "POWER" | "ROOT";
      /** What is raised, or what stands under the root. */
      readonly strSubjectItem: string;
      /**
       * For a root this is its degree.
       */
      readonly strExponentItem: string;
    }
  | {
      readonly nature: "COMP";
      readonly opLabel: ComparisonLabel;
      /**
       * A side can't be both a value and "not value but evaluable". Both flags are false when the
       * side can't be worked out to a real number, as with a letter in it.
       */
      readonly lhsIsValue: boolean;
      readonly rhsIsValue: boolean;
      readonly lhsIsNotValueButEvaluable: boolean;
      readonly rhsIsNotValueButEvaluable: boolean;
      readonly strLhsItem: string;
      readonly strRhsItem: string;
      /** The only letter of the comparison; "" when there is none, or more than one. */
      readonly variableStr: string;
    }
  | { readonly nature: "UNKNOWN" };

/** What stands between the outermost brackets. */
export const withoutParenthesis = (expr: MathExpr): MathExpr =>
  isParenthesis(expr) ? withoutParenthesis(expr.expr) : expr;

/** The terms of a sum as it was typed, a subtracted one under a minus. There is no -0. */
function typedTerms(expr: MathExpr): readonly MathExpr[] {
  // Both sides of an addition are walked, but the right side of a subtraction stays whole under
  // its minus: a-b-c, nested to the left, gives a, -b and -c.
  if (expr.type === ExprType.BINARY_OP) {
    const { label, left, right } = expr;
    if (label === OpLabel.ADD) return [...typedTerms(left), ...typedTerms(right)];
    if (label === OpLabel.SUB)
      return [...typedTerms(left), isValueOf(right, 0) ? right : neg(right)];
  }
  return termsOf(expr).map(signed);
}

/** The same for the factors of a product. */
export function typedFactors(expr: MathExpr): readonly MathExpr[] {
  // Walks both sides, so a product nested to the left, as (2·3)·x in the tree, still gives the
  // three factors 2, 3 and x.
  return expr.type === ExprType.BINARY_OP && expr.label === OpLabel.MUL
    ? [...typedFactors(expr.left), ...typedFactors(expr.right)]
    : factorsOf(expr);
}

/**
 * Has a key for each of the node types that share the first branch of getExpressionNature; a type
 * added there needs its row here. The const assertion keeps the names literal, as ExpressionNature
 * demands.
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
      return { nature: ITEMS[expr.type], strItem: toHumanString(expr) };
    case ExprType.FUNCTION:
      return {
        nature: "FUNCTION",
        strFct: expr.label,
        strArgs: expr.children.map(toHumanString),
      };
    case ExprType.UNARY_META_OP:
      return { nature: "DERIVATIVE", strItem: toHumanString(withoutParenthesis(expr.expr)) };
    case ExprType.UNARY_OP: {
      // A sign other than the minus changes nothing about the kind of statement, so the operand is
      // classified in its place.
      if (expr.label !== OpLabel.UN_MINUS) return getExpressionNature(expr.expr);
      // With the brackets looked through, -(5) is a VALUE and is printed whole, while -(2x) is a
      // UNARY_MINUS that carries its operand without the minus.
      const operand = withoutParenthesis(expr.expr);
      return isValue(operand)
        ? { nature: "VALUE", strItem: toHumanString(expr) }
        : { nature: "UNARY_MINUS", strItem: toHumanString(operand) };
    }
    case ExprType.BINARY_OP:
      return natureOfOperation(expr);
    case ExprType.NARY_OP:
      return isNarySum(expr) ? natureOfSum(expr) : natureOfProduct(expr);
    case ExprType.BINARY_COMP:
      return natureOfComparison(expr);
    default:
      return { nature: "UNKNOWN" };
  }
}

function natureOfOperation(expr: MathExprBinaryOp): ExpressionNature {
  // A root keeps its degree on the left and what stands under it on the right, the other way round
  // from a power; the ROOT case below swaps them for that reason.
  const [left, right] = [toHumanString(expr.left), toHumanString(expr.right)];
  switch (expr.label) {
    case OpLabel.DIV:
      return { nature: "FRACTION", strNumeratorItems: left, strDenominatorItems: right };
    case OpLabel.POW:
      return { nature: "POWER", strSubjectItem: left, strExponentItem: right };
    case OpLabel.ROOT:
      return { nature: "ROOT", strSubjectItem: right, strExponentItem: left };
    case OpLabel.MUL:
      return natureOfProduct(expr);
    default:
      return natureOfSum(expr);
  }
}

function natureOfSum(expr: MathExpr): ExpressionNature {
  const [first, second, ...others] = termsOf(expr);
  // 5-3 is a subtraction, but -5-3 is the sum of -5 and -3, and 5-3+2 is a sum of three terms. The
  // optional access covers an expression with a single term.
  if (second?.subtracted && !first.subtracted && others.length === 0) {
    const strMainItems = [toHumanString(first.expr), toHumanString(second.expr)];
    return { nature: "SUBTRACTION", strMainItems };
  }
  return { nature: "SUM", strMainItems: typedTerms(expr).map(toHumanString) };
}

const natureOfProduct = (expr: MathExpr): ExpressionNature => ({
  nature: "PRODUCT",
  strMainItems: typedFactors(expr).map(toHumanString),
});

/**
 * Tells 2+3, which still has to be worked out, from 5, which is a number already.
 */
const isNotValueButEvaluable = (expr: MathExpr) => !isValue(expr) && isEvaluableInR(expr);

/**
 * The satisfies clause checks the object and keeps "COMP" from widening to string, so the inferred
 * return type fits where an ExpressionNature is returned.
 */
function natureOfComparison({ label, left, right, subvariables }: MathExprBinaryComp) {
  return {
    nature: "COMP",
    opLabel: label,
    lhsIsValue: isValue(left),
    rhsIsValue: isValue(right),
    lhsIsNotValueButEvaluable: isNotValueButEvaluable(left),
    rhsIsNotValueButEvaluable: isNotValueButEvaluable(right),
    strLhsItem: toHumanString(left),
    strRhsItem: toHumanString(right),
    variableStr: subvariables.length === 1 ? subvariables[0] : "",
  } satisfies ExpressionNature;
}
