/*
 * Tells that a trigonometric call was replaced by its classical value, or that it has no value.
 * One step gives one telling, which quotes the call and, where there is one, the result as
 * printed.
 */
import { isFunction } from "../../engine/algebra/predicates";
import { ExprType } from "../../engine/expression/nodes";
import { toHumanString } from "../../engine/expression/printing";
import type { ReplacedExprStep } from "../../engine/records/ReplacedExprStep";
import type { TrigonometrySteps } from "../../engine/records/trigonometry";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained, type Telling } from "../explained";

function tellValue({ expr, result }: ReplacedExprStep): Telling {
  const [call, value] = [expr, result].map(toHumanString);
  // An impossible result has no value to quote, so it returns before the replacement sentences.
  // The tangent of π/2 is such a case: it divides by a cosine of 0.
  if (result.type === ExprType.IMPOSSIBLE) {
    return {
      bubble: TTget("GIVE_CLASSICAL_SINCOSTAN_VALUE_nexistepas", call),
      accordion: [TTget("GIVE_CLASSICAL_SINCOSTAN_VALUE_lecosinusvaut0")],
    };
  }
  // The sentence on sine over cosine is added for tan alone; for another function, that slot holds
  // false.
  return {
    bubble: TTget("GIVE_CLASSICAL_SINCOSTAN_VALUE_onremplace", call, value),
    accordion: [
      TTget("GIVE_CLASSICAL_SINCOSTAN_VALUE_cestunevaleurclassique"),
      isFunction(expr, "tan") &&
        TTget("GIVE_CLASSICAL_SINCOSTAN_VALUE_latangenteestlesinussurlecosinus"),
    ],
    later: TTget("GIVE_CLASSICAL_SINCOSTAN_VALUE_remplacons", call, value),
  };
}

export const trigonometry = {
  GIVE_CLASSICAL_SINCOSTAN_VALUE: explained({
    tellEach: tellValue,
  }),
} satisfies ExplainedSteps<TrigonometrySteps>;
