import type { MathExpr } from "../expression/nodes";
import type { ComparisonsSteps } from "./comparisons";
import type { ComplexSteps } from "./complex";
import type { ConditionsSteps } from "./conditions";
import type { DerivativeSteps } from "./derivative";
import type { DistributionSteps } from "./distribution";
import type { DivisorsSteps } from "./divisors";
import type { FirstDegreeSteps } from "./firstDegree";
import type { FractionsSteps } from "./fractions";
import type { ImpossibleSteps } from "./impossible";
import type { LikeItemsSteps } from "./likeItems";
import type { LogarithmsSteps } from "./logarithms";
import type { NeutralItemsSteps } from "./neutralItems";
import type { PowersSteps } from "./powers";
import type { RootsSteps } from "./roots";
import type { SecondDegreeSteps } from "./secondDegree";
import type { SignsSteps } from "./signs";
import type { TrigonometrySteps } from "./trigonometry";

/** What each operation notes of one of its steps. Its keys are the operations there are. */
export interface StepRecords
  extends ComparisonsSteps,
    ComplexSteps,
    ConditionsSteps,
    DerivativeSteps,
    DistributionSteps,
    DivisorsSteps,
    FirstDegreeSteps,
    FractionsSteps,
    ImpossibleSteps,
    LikeItemsSteps,
    LogarithmsSteps,
    NeutralItemsSteps,
    PowersSteps,
    RootsSteps,
    SecondDegreeSteps,
    SignsSteps,
    TrigonometrySteps {}

export type OperationType = keyof StepRecords;

/** One elementary step: what its rule noted, and the whole expression before and after it. */
export interface Step<Type extends OperationType = OperationType> {
  readonly record: StepRecords[Type];
  readonly inputExpr: MathExpr;
  readonly outputExpr: MathExpr;
}

/** What one call of a rule did to an expression, step by step. */
export interface Operation<Type extends OperationType = OperationType> {
  readonly operationId: Type;
  readonly inputExpr: MathExpr;
  readonly outputExpr: MathExpr;
  readonly steps: readonly Step<Type>[];
}
