import { ExprType, type MathExpr } from "./expression/nodes";
import type { Operation } from "./records/Operation";
import {
  detectImpossibleCompOfValues,
  removeOneFractionInComp,
  solveFractionWithUnknownInDenoCompZero,
  solveSqrtCompConstant,
  solveSqrtCompSqrt,
  solveXElementPowerPositiveIntCompConstant,
} from "./rules/comparisons";
import {
  factorSimpleComplexTerms,
  removeComplexesFromDeno,
  simplifyPowersOfComplexI,
} from "./rules/complex";
import { expandBooleanAndOfOrs, simplifyBooleansOfUnknownConditions } from "./rules/conditions";
import { computeDerivative } from "./rules/derivative";
import { distributeMinusSigns, distributeSumFactors } from "./rules/distribution";
import {
  decomposeFactorsInProductsWithFractionsSmartly,
  reduceAllFractionTermsToCommonDenominator,
} from "./rules/divisors";
import {
  factorLHSWithXElement,
  passConstantsToOtherSideIfNecessary,
  passXElementsToLHSIfNecessary,
  solveAXElementCompB,
  swapCompWhenLeftAndPositiveXElement,
} from "./rules/firstDegree";
import { flattenSumsAndProducts } from "./rules/flattening";
import {
  mergeFractionBaseNumberFactors,
  mergeFractionFactors,
  mergeFractionTermsWithSameDeno,
  passDenoMinusToFraction,
  reduceProductsWithFractions,
  removeDivideByOne,
  simplifyTwoOrThreeMinusInFractions,
  simplifyZeroDividedByAnything,
  transformDivideByMinusOne,
  transformFractionWithFractionAsDeno,
  transformFractionWithFractionAsNumeAndDenoNotAsFraction,
} from "./rules/fractions";
import {
  detect0Pow0,
  detectDivideByZero,
  detectImpossibleFuncOfComplex,
  detectLnOfNegative,
  detectSqrtOfStrictlyNegative,
} from "./rules/impossible";
import {
  mergeLikeFactors,
  mergeLikeTerms,
  regroupLikeFactors,
  regroupLikeTerms,
} from "./rules/likeItems";
import {
  mergeTwoTermSumLn,
  simplifyExpOfLn,
  simplifyLn1,
  simplifyLnE,
  simplifyLnOfExp,
  simplifyLnOfPower,
  simplifyLnOfSqrt,
  simplifyLnOneOverAny,
  solveExpOfXElementCompAny,
  solveLnOfXElementCompAny,
  solvePowerOfXElementCompAny,
} from "./rules/logarithms";
import {
  removeOneTimesAnything,
  removeZeroPlusAnything,
  reorderVariableValueProduct,
  simplifyAnythingPowerOne,
  simplifyAnythingPowerZero,
  simplifyZeroTimesAnything,
} from "./rules/neutralItems";
import {
  distributeSquaredTwoTermsSums,
  expandPositiveIntPowerOfSums,
  mergeEqualFactorsIntoPower,
  simplifyPositiveIntPowerOfFractions,
  simplifyPositiveIntPowerOfProducts,
  simplifyPositiveIntPowerOfSquareRoots,
  simplifyPositiveIntPowerOfUnaryMinusesOfNotValue,
  simplifyPositiveIntPowerOfValues,
  simplifyPowerOfPower,
  simplifyPowerOverPower,
} from "./rules/powers";
import type { Rule, SolveContext } from "./rules/rewriting";
import {
  decomposeIntegerInSqrt,
  getRidOfSqrtsAsDenos,
  mergeSqrtsInProducts,
  simplifySqrtOfFractions,
  simplifySqrtOfPerfectSquareIntegers,
  splitSqrtOfProductsWithPerfectSquareAs1stFactor,
} from "./rules/roots";
import {
  computeDiscriminantPoly2ndDegreeCompZero,
  orderPolynomials,
  solvePoly2ndDegreeCompZeroUsingDiscriminant,
  solveZeroPrincipleEquation,
} from "./rules/secondDegree";
import { mergeChainedUnaryMinus, simplifyProductSign } from "./rules/signs";
import { giveClassicalValueOfSinCosTan } from "./rules/trigonometry";

type Recorder = (operation: Operation) => void;

/** What a change leads to: the next stage, a new pass from the first stage on, or the end. */
type OnChange = "go on" | "restart" | "stop";

type Stage =
  | {
      readonly rule: Rule;
      readonly onChange: OnChange;
      /** After a change, the first of these rules that finds something is applied at once, and
       * again as long as it does. */
      readonly followedBy?: readonly Rule[];
    }
  /** A change that is not a step of its own. The next stage always follows. */
  | { readonly transform: (expr: MathExpr, context: SolveContext, record: Recorder) => MathExpr }
  | { readonly stopWhen: (expr: MathExpr) => boolean };

const goOn = (rule: Rule): Stage => ({ rule, onChange: "go on" });
const restart = (rule: Rule, ...followedBy: Rule[]): Stage => ({
  rule,
  onChange: "restart",
  followedBy,
});
const stop = (rule: Rule): Stage => ({ rule, onChange: "stop" });

const isSettled = (expr: MathExpr) => expr.type === ExprType.BOOLEAN;

/** Several letters, none of them x or the discriminant D: nobody can say which one is unknown. */
const hasNoClearUnknown = ({ subvariables }: MathExpr) =>
  subvariables.length > 1 && !subvariables.includes("x") && !subvariables.includes("D");

const simplifyLoop: readonly Stage[] = [
  { stopWhen: isSettled },
  goOn(simplifyZeroTimesAnything),
  stop(detectImpossibleFuncOfComplex),
  restart(simplifyZeroDividedByAnything),
  goOn(removeZeroPlusAnything),
  restart(removeOneTimesAnything),
  stop(detect0Pow0),
  restart(simplifyAnythingPowerZero),
  restart(simplifyAnythingPowerOne),
  restart(simplifyPowersOfComplexI),
  stop(detectDivideByZero),
  stop(detectSqrtOfStrictlyNegative),
  stop(detectLnOfNegative),
  restart(simplifyTwoOrThreeMinusInFractions),
  restart(transformDivideByMinusOne),
  restart(passDenoMinusToFraction),
  restart(removeDivideByOne),
  goOn(mergeChainedUnaryMinus),
  restart(simplifyProductSign),
  goOn(regroupLikeFactors),
  restart(mergeLikeFactors),
  restart(mergeEqualFactorsIntoPower),
  goOn(reorderVariableValueProduct),
  goOn(regroupLikeTerms),
  restart(mergeLikeTerms),
  restart(mergeFractionTermsWithSameDeno),
  restart(distributeMinusSigns),
  restart(mergeFractionFactors),
  restart(transformFractionWithFractionAsNumeAndDenoNotAsFraction),
  restart(transformFractionWithFractionAsDeno),
  restart(simplifyPowerOfPower),
  // The decomposition shows what the next stage cancels.
  goOn(decomposeFactorsInProductsWithFractionsSmartly),
  restart(reduceProductsWithFractions),
  restart(simplifyPowerOverPower),
  restart(simplifyPositiveIntPowerOfValues),
  restart(simplifySqrtOfPerfectSquareIntegers),
  goOn(decomposeIntegerInSqrt),
  restart(splitSqrtOfProductsWithPerfectSquareAs1stFactor),
  restart(simplifySqrtOfFractions),
  restart(mergeSqrtsInProducts),
  restart(getRidOfSqrtsAsDenos),
  restart(simplifyPositiveIntPowerOfUnaryMinusesOfNotValue),
  restart(simplifyPositiveIntPowerOfProducts),
  restart(simplifyPositiveIntPowerOfFractions),
  restart(simplifyPositiveIntPowerOfSquareRoots),
  restart(distributeSquaredTwoTermsSums),
  restart(mergeFractionBaseNumberFactors),
  // The next pass would cancel what was multiplied above and below the bars, and so on without end:
  // the terms are merged or multiplied out at once.
  restart(
    reduceAllFractionTermsToCommonDenominator,
    mergeFractionTermsWithSameDeno,
    distributeSumFactors,
  ),
  restart(removeComplexesFromDeno, distributeSumFactors),
  // As long as there are fractions to put together, powers of sums stay short.
  goOn(expandPositiveIntPowerOfSums),
  restart(distributeSumFactors),
  restart(factorSimpleComplexTerms),
  restart(simplifyLn1),
  restart(simplifyLnE),
  restart(simplifyLnOneOverAny),
  restart(simplifyLnOfExp),
  restart(simplifyExpOfLn),
  restart(simplifyLnOfPower),
  restart(simplifyLnOfSqrt),
  restart(mergeTwoTermSumLn),
  restart(giveClassicalValueOfSinCosTan),
];

const solveLoop: readonly Stage[] = [
  { stopWhen: isSettled },
  // A product equal to 0 is split before the simplification could multiply it out.
  restart(solveZeroPrincipleEquation),
  restart(computeDerivative),
  { transform: simplify },
  // The simplification may have made a function that has a formula, as of (x+1)³.
  restart(computeDerivative),
  { stopWhen: hasNoClearUnknown },
  restart(detectImpossibleCompOfValues),
  goOn(swapCompWhenLeftAndPositiveXElement),
  restart(passConstantsToOtherSideIfNecessary),
  restart(passXElementsToLHSIfNecessary),
  // A new pass would multiply the factored side out again before both sides are divided.
  goOn(factorLHSWithXElement),
  restart(solveAXElementCompB),
  restart(solveSqrtCompConstant),
  restart(solveXElementPowerPositiveIntCompConstant),
  restart(orderPolynomials),
  restart(computeDiscriminantPoly2ndDegreeCompZero),
  restart(solvePoly2ndDegreeCompZeroUsingDiscriminant),
  restart(removeOneFractionInComp),
  restart(solveFractionWithUnknownInDenoCompZero),
  restart(expandBooleanAndOfOrs),
  restart(simplifyBooleansOfUnknownConditions),
  restart(solveLnOfXElementCompAny),
  restart(solveExpOfXElementCompAny),
  restart(solvePowerOfXElementCompAny),
  restart(solveSqrtCompSqrt),
];

/** Brings an expression to its simplest form. */
export function simplify(expr: MathExpr, context: SolveContext, record: Recorder): MathExpr {
  return runLoop(simplifyLoop, expr, context, record);
}

/** Brings an equation, an inequation or an expression to its answer. */
export function solve(expr: MathExpr, context: SolveContext, record: Recorder): MathExpr {
  return runLoop(solveLoop, expr, context, record);
}

const MAX_PASSES = 200;
/** In nodes: a step that grows beyond this fills several screens, and the next ones take seconds. */
const MAX_SIZE = 1500;

/**
 * Ends with the pass that reaches its last stage; what still moves after all passes stays so. Every
 * rule gets sums and products in one piece, also what a removed 0, 1 or minus has just joined.
 */
function runLoop(
  stages: readonly Stage[],
  expr: MathExpr,
  context: SolveContext,
  record: Recorder,
): MathExpr {
  let current = flattenSumsAndProducts(expr);

  const apply = (rule: Rule) => {
    const operation = rule(current, context);
    if (!operation || operation.output_expr.equals(current)) return false;
    const { size } = operation.output_expr;
    if (size > MAX_SIZE && size > current.size) return false;
    if (operation.steps.length > 0) record(operation);
    current = flattenSumsAndProducts(operation.output_expr);
    return true;
  };

  const runPass = (): OnChange => {
    for (const stage of stages) {
      if ("stopWhen" in stage) {
        if (stage.stopWhen(current)) return "stop";
      } else if ("transform" in stage) {
        current = stage.transform(current, context, record);
      } else if (apply(stage.rule)) {
        const next = stage.followedBy?.find(apply);
        while (next && apply(next));
        if (stage.onChange !== "go on") return stage.onChange;
      }
    }
    return "stop";
  };

  for (let pass = 0; pass < MAX_PASSES; pass++) {
    if (runPass() === "stop") break;
  }
  return current;
}
