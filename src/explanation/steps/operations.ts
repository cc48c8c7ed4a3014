/*
 * Finds the words for a single operation: the tables of the step families are merged into one, the
 * operation's id picks the function, and that function gets the first set of parameters together
 * with the places of the input expression. The result is undefined if the id has no entry or there
 * are no parameters.
 */
import type { Operation } from "../../engine/records/Operation";
import type { OperationType } from "../../engine/records/operations";
import { getOperationExplanationParams } from "../params/operations";
import { Places } from "../params/places";
import type { Telling } from "../Telling";
import { distributionSteps } from "./distribution";
import { firstDegreeSteps } from "./firstDegree";
import { fractionsSteps } from "./fractions";
import { likeItemsSteps } from "./likeItems";
import { neutralItemsSteps } from "./neutralItems";
import type { Tell, Tellings } from "./tell";

const tellings: Tellings = {
  ...likeItemsSteps,
  ...neutralItemsSteps,
  ...distributionSteps,
  ...fractionsSteps,
  ...firstDegreeSteps,
};

export function tellOperation<Type extends OperationType>(
  operation: Operation<Type>,
): Telling | undefined {
  // The cast ties the function to the type of this operation and admits that an id may have no
  // entry.
  const tell = tellings[operation.operationId] as Tell<Type> | undefined;
  if (!tell) return undefined;
  const expression = new Places(operation.inputExpr);
  // Only the first set is told; an empty list leaves step undefined, which the return passes on.
  const [step] = getOperationExplanationParams(operation, expression);
  return step && tell(step, expression);
}
