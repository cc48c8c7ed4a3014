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
