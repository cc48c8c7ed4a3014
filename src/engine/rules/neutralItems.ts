import type { MathExpr } from "../expression/nodes";
import { isMinus } from "./build";
import { is_unary_minus_of_value_zero } from "./predicates";
import type { Rule } from "./rewriting";

/** A minus over 0 is 0. Nobody needs that explained. */
export function replaceMinusZeroWithZero(expr: MathExpr): MathExpr {
  const children = expr.children.map(replaceMinusZeroWithZero);
  const isUntouched = children.every((child, i) => child === expr.children[i]);
  const rebuilt = isUntouched ? expr : expr.rebuild(children);
  return isMinus(rebuilt) && is_unary_minus_of_value_zero(rebuilt) ? rebuilt.expr : rebuilt;
}

export const simplifyZeroTimesAnything: Rule<"SIMPLIFY_ZERO_TIMES_ANYTHING"> = () => undefined;
export const removeZeroPlusAnything: Rule<"REMOVE_ZERO_PLUS_ANYTHING"> = () => undefined;
export const removeOneTimesAnything: Rule<"REMOVE_ONE_TIMES_ANYTHING"> = () => undefined;
export const simplifyAnythingPowerZero: Rule<"SIMPLIFY_ANYTHING_POWER_ZERO"> = () => undefined;
export const simplifyAnythingPowerOne: Rule<"SIMPLIFY_ANYTHING_POWER_ONE"> = () => undefined;
export const reorderVariableValueProduct: Rule<"REORDER_VARIABLE_VALUE_PRODUCT"> = () => undefined;
