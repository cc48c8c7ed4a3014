import type { OperationType } from "../../engine/records/operations";
import type { StepParams } from "../params/operations";
import type { Places } from "../params/places";
import type { Telling } from "../Telling";

/**
 * Puts a step into words: from the parts of an operation's first step, and the expression before it.
 * An operation that reworked several places is told by the first of them.
 */
export type Tell<Type extends OperationType> = (
  step: StepParams<Type>,
  expression: Places,
) => Telling;

/** The steps of a family. One whose operation no family has shows its expression without a word. */
export type Tellings = { readonly [Type in OperationType]?: Tell<Type> };
