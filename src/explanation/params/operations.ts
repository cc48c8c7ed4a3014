/*
 * Joins the tables of all step families into one and uses it to locate the steps of an operation.
 * The operation's id picks one function, which then runs on the record of each step. All steps
 * share two printed expressions, so ranges refer to the operation as a whole and not to the state
 * between two of its steps.
 */
import type { Operation } from "../../engine/records/Operation";
import type { OperationType, StepRecords } from "../../engine/records/operations";
import { comparisonsParams } from "./comparisons";
import { complexParams } from "./complex";
import { conditionsParams } from "./conditions";
import { derivativeParams } from "./derivative";
import { distributionParams } from "./distribution";
import { divisorsParams } from "./divisors";
import { firstDegreeParams } from "./firstDegree";
import { fractionsParams } from "./fractions";
import { impossibleParams } from "./impossible";
import { likeItemsParams } from "./likeItems";
import { logarithmsParams } from "./logarithms";
import { neutralItemsParams } from "./neutralItems";
import { type FamilyParams, type Locate, Places } from "./places";
import { powersParams } from "./powers";
import { rootsParams } from "./roots";
import { secondDegreeParams } from "./secondDegree";
import { signsParams } from "./signs";
import { trigonometryParams } from "./trigonometry";

/**
 * With spreads, a later table silently replaces an entry of the same name, so step names have to
 * be unique across families. The satisfies clause makes a step without an entry a type error.
 */
const stepParams = {
  ...comparisonsParams,
  ...complexParams,
  ...conditionsParams,
  ...derivativeParams,
  ...distributionParams,
  ...divisorsParams,
  ...firstDegreeParams,
  ...fractionsParams,
  ...impossibleParams,
  ...likeItemsParams,
  ...logarithmsParams,
  ...neutralItemsParams,
  ...powersParams,
  ...rootsParams,
  ...secondDegreeParams,
  ...signsParams,
  ...trigonometryParams,
} satisfies FamilyParams<StepRecords>;

/**
 * Derived from what each function returns, so changing a returned field changes this type for its
 * users as well.
 */
export type StepParams<Type extends OperationType> = ReturnType<(typeof stepParams)[Type]>;

/**
 * The steps of an operation, located in the expressions before and after the whole operation. A
 * part that neither holds, because a later step reworked it, has no range.
 */
export function getOperationExplanationParams<Type extends OperationType>(
  operation: Operation<Type>,
  before = new Places(operation.inputExpr),
): readonly StepParams<Type>[] {
  const after = new Places(operation.outputExpr);
  // The compiler can't link the function found under this id to the record type of the same
  // operation, hence the cast.
  const locate = stepParams[operation.operationId] as Locate<StepRecords[Type]>;
  return operation.steps.map((step) => locate(step.record, before, after) as StepParams<Type>);
}
