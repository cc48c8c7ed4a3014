import type { Operation, OperationType, StepRecords } from "../engine/records/operations";
import type { Explained, ExplainedSteps } from "./explained";
import { comparisons } from "./steps/comparisons";
import { complex } from "./steps/complex";
import { conditions } from "./steps/conditions";
import { derivative } from "./steps/derivative";
import { distribution } from "./steps/distribution";
import { divisors } from "./steps/divisors";
import { firstDegree } from "./steps/firstDegree";
import { fractions } from "./steps/fractions";
import { impossible } from "./steps/impossible";
import { likeItems } from "./steps/likeItems";
import { logarithms } from "./steps/logarithms";
import { neutralItems } from "./steps/neutralItems";
import { powers } from "./steps/powers";
import { roots } from "./steps/roots";
import { secondDegree } from "./steps/secondDegree";
import { signs } from "./steps/signs";
import { trigonometry } from "./steps/trigonometry";

/** Every step that the solver takes. */
const explainedSteps: ExplainedSteps<StepRecords> = {
  ...comparisons,
  ...complex,
  ...conditions,
  ...derivative,
  ...distribution,
  ...divisors,
  ...firstDegree,
  ...fractions,
  ...impossible,
  ...likeItems,
  ...logarithms,
  ...neutralItems,
  ...powers,
  ...roots,
  ...secondDegree,
  ...signs,
  ...trigonometry,
};

/** What the coach says and draws of an operation. */
export const explainOperation = <Type extends OperationType>(
  operation: Operation<Type>,
): Explained => explainedSteps[operation.operationId](operation);
