import type { OperationType } from "../../src/engine/records/operations";
import type { Rule } from "../../src/engine/rules/rewriting";
import { locateSteps } from "../../src/explanation/steps";
import { applyRule } from "../engine/rules/applyRule";

/** Applies one rule to a statement and locates the steps that it made. */
export const locate = <Type extends OperationType>(rule: Rule<Type>, statement: string) =>
  locateSteps(applyRule(rule, statement)!) as readonly Record<string, unknown>[];
