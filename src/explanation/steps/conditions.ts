/*
 * Explains steps that work on conditions: checking solutions against their limits, expanding AND
 * over OR, and simplifying conditions whose result may be true, false or another condition.
 * Checking solutions is the one entry that needs `locate`, whose output feeds both its text and
 * its marks. The other two build their text straight from the group of steps, with `tellResult`
 * shared between the main wording and the part on the operators.
 */
import { ExprType, OpLabel } from "../../engine/expression/nodes";
import type {
  ConditionsSteps,
  SimplifyBooleansOfUnknownConditionsStep,
} from "../../engine/records/conditions";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained } from "../explained";
import { clear, DARK_COLOR_TRIADS } from "../marks";
import { textOf } from "../places";
import { remindOfLimit } from "../statement/domain";
import { distinct, lines } from "../wording";

/**
 * The result type decides first, because `value` is read for booleans alone. A value of 1 reads as
 * always true and any other boolean value as never true; a non-boolean result is printed next to
 * the condition it came from.
 */
function tellResult({ condition, result }: SimplifyBooleansOfUnknownConditionsStep): string {
  const before = textOf(condition);
  if (result.type !== ExprType.BOOLEAN) {
    return TTget("SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS_revienta", before, textOf(result));
  }
  return result.value === 1
    ? TTget("SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS_toujoursvrai", before)
    : TTget("SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS_jamaisvrai", before);
}

/** What AND or OR means, and what it made of the conditions here. */
function explainOperator(
  label: "&&" | "||",
  steps: readonly SimplifyBooleansOfUnknownConditionsStep[],
): string | undefined {
  // A group may hold AND steps, OR steps or both. When no step has this label the function returns
  // undefined, so the meaning of an operator that did not occur is not explained.
  const results = steps.filter(({ condition }) => condition.label === label).map(tellResult);
  if (results.length === 0) return undefined;
  const meaning =
    label === OpLabel.AND
      ? TTget("SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS_et")
      : TTget("SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS_ou");
  return [meaning, ...distinct(results)].join("<br>→ ");
}

export const conditions = {
  CHECK_SOLUTION: explained({
    // The fields spread from `remindOfLimit` supply the `reminder`, `reason` and `assumption` that
    // `tell` reads below. Dropped values are looked up in the expression before the step, where
    // `mark` shows them.
    locate: ({ limit, result, dropped }, before) => ({
      ...remindOfLimit(limit),
      isEmpty: result.type === ExprType.BOOLEAN,
      unknowns: limit.condition.part.subvariables,
      dropped: dropped.map(({ nodeId }) => before.own(nodeId)),
    }),
    tell: ({ unknowns }, steps) => {
      // The reminders come in step order. The closing line about no value needs exactly one
      // unknown, since it names `unknowns[0]`, and at least one step whose result became a
      // boolean.
      const bubble = lines(
        TTget("CHECK_SOLUTION_valeursinterdites"),
        ...steps.map(({ reminder }) => reminder),
        unknowns.length === 1 &&
          steps.some(({ isEmpty }) => isEmpty) &&
          TTget("FINALSOLUTION_aucunevaleur", unknowns[0]),
      );
      const reasons = steps.flatMap(({ reason, assumption }) => [reason, assumption]);
      return { bubble, accordion: reasons, later: bubble };
    },
    // Colours repeat after three values: the fourth dropped value gets the first colour again.
    // Nothing is marked on the side after the step.
    mark: ({ dropped }) => [
      { before: dropped.map((value, i) => clear(value, DARK_COLOR_TRIADS[0][i % 3])), after: [] },
    ],
  }),
  EXPAND_BOOLEAN_AND_OF_ORS: explained({
    tell: () => {
      const bubble = TTget("EXPAND_BOOLEAN_AND_OF_ORS_lebutestdesimplifier");
      return {
        bubble,
        accordion: [TTget("EXPAND_BOOLEAN_AND_OF_ORS_poursimplifierondeveloppe")],
        later: bubble,
      };
    },
  }),
  SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS: explained({
    // The list after `later` removes repeated results, so two steps that read the same are told
    // once.
    tell: (_, steps) => ({
      bubble: TTget("SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS_onsimplifielesconditions"),
      accordion: [explainOperator(OpLabel.AND, steps), explainOperator(OpLabel.OR, steps)],
      later: [
        TTget("SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS_simplifions"),
        ...distinct(steps.map(tellResult)),
      ].join("<br>→ "),
    }),
  }),
} satisfies ExplainedSteps<ConditionsSteps>;
