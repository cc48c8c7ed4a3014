import type { OperationType } from "../../../src/engine/records/operations";
import type { Rule } from "../../../src/engine/rules/rewriting";
import {
  getOperationExplanationParams,
  type StepParams,
} from "../../../src/explanation/params/operations";
import { applyRule } from "../../engine/rules/applyRule";

/** Applies one rule to a statement and locates the steps that it made. */
export function locate<Type extends OperationType>(
  rule: Rule<Type>,
  statement: string,
): readonly StepParams<Type>[] {
  return getOperationExplanationParams(applyRule(rule, statement)!);
}
