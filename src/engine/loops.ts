/** The order of the rules: one loop simplifies, and the loop around it solves. */

import { flattenSumsAndProducts } from "./algebra/flattening";
import type { Rule, SolveContext, WaitingQuadratic } from "./algebra/rewriting";
import { DISCRIMINANT, ExprType, type MathExpr } from "./expression/nodes";
import type { Operation } from "./records/operations";
import * as comparisons from "./rules/comparisons";
import * as complex from "./rules/complex";
import * as conditions from "./rules/conditions";
import * as derivative from "./rules/derivative";
import * as distribution from "./rules/distribution";
import * as divisors from "./rules/divisors";
import * as firstDegree from "./rules/firstDegree";
import * as fractions from "./rules/fractions";
import * as impossible from "./rules/impossible";
import * as likeItems from "./rules/likeItems";
import * as logarithms from "./rules/logarithms";
import * as neutralItems from "./rules/neutralItems";
import * as powers from "./rules/powers";
import * as roots from "./rules/roots";
import * as secondDegree from "./rules/secondDegree";
import * as signs from "./rules/signs";
import * as trigonometry from "./rules/trigonometry";

type Recorder = (operation: Operation) => void;

/** What a change leads to: the next stage, a new pass from the first stage on, or the end. */
type OnChange = "go on" | "restart" | "stop";

interface RuleStage {
  readonly rule: Rule;
  readonly onChange: OnChange;
  /** After a change, this rule is applied at once, and again as long as it finds something... */
  readonly followedBy?: Rule;
  /** ... or until this is true. */
  readonly isEnough?: (expr: MathExpr) => boolean;
}

type Stage =
  | RuleStage
  /** A change that is not a step of its own. The next stage always follows. */
  | { readonly transform: (expr: MathExpr, context: SolveContext, record: Recorder) => MathExpr }
  | { readonly stopWhen: (expr: MathExpr) => boolean };

const goOn = (rule: Rule): Stage => ({ rule, onChange: "go on" });
const restart = (rule: Rule, followedBy?: Rule): Stage => ({
  rule,
  onChange: "restart",
  followedBy,
});
const stop = (rule: Rule): Stage => ({ rule, onChange: "stop" });

const isSettled = (expr: MathExpr) => expr.type === ExprType.BOOLEAN;

/** Several letters, none of them x or the discriminant: nobody can say which one is unknown. */
const hasNoClearUnknown = ({ subvariables }: MathExpr) =>
  subvariables.length > 1 && !subvariables.includes("x") && !subvariables.includes(DISCRIMINANT);

const simplifyLoop: readonly Stage[] = [
  { stopWhen: isSettled },
  goOn(neutralItems.simplifyZeroTimesAnything),
  stop(impossible.detectImpossibleFuncOfComplex),
  restart(fractions.simplifyZeroDividedByAnything),
  goOn(neutralItems.removeZeroPlusAnything),
  restart(neutralItems.removeOneTimesAnything),
  stop(impossible.detect0Pow0),
  restart(neutralItems.simplifyAnythingPowerZero),
  restart(neutralItems.simplifyAnythingPowerOne),
  restart(complex.simplifyPowersOfComplexI),
  stop(impossible.detectDivideByZero),
  stop(impossible.detectSqrtOfStrictlyNegative),
  stop(impossible.detectLnOfNegative),
  restart(fractions.simplifyTwoOrThreeMinusInFractions),
  restart(fractions.transformDivideByMinusOne),
  restart(fractions.passDenoMinusToFraction),
  restart(fractions.removeDivideByOne),
  restart(signs.mergeChainedUnaryMinus),
  restart(signs.simplifyProductSign),
  goOn(likeItems.regroupLikeFactors),
  restart(likeItems.mergeLikeFactors),
  restart(powers.mergeEqualFactorsIntoPower),
  goOn(neutralItems.reorderVariableValueProduct),
  goOn(likeItems.regroupLikeTerms),
  restart(likeItems.mergeLikeTerms),
  restart(fractions.mergeFractionTermsWithSameDeno),
  restart(distribution.distributeMinusSigns),
  restart(fractions.mergeFractionFactors),
  restart(fractions.transformFractionWithFractionAsNumeAndDenoNotAsFraction),
  restart(fractions.transformFractionWithFractionAsDeno),
  restart(powers.simplifyPowerOfPower),
  // The decomposition shows what the next stage cancels.
  goOn(divisors.decomposeFactorsInProductsWithFractionsSmartly),
  restart(fractions.reduceProductsWithFractions),
  restart(powers.simplifyPowerOverPower),
  restart(powers.simplifyPositiveIntPowerOfValues),
  restart(roots.simplifySqrtOfPerfectSquareIntegers),
  goOn(roots.decomposeIntegerInSqrt),
  restart(roots.splitSqrtOfProductsWithPerfectSquareAs1stFactor),
  restart(roots.simplifySqrtOfFractions),
  restart(roots.mergeSqrtsInProducts),
  restart(roots.getRidOfSqrtsAsDenos),
  restart(powers.simplifyPositiveIntPowerOfUnaryMinusesOfNotValue),
  restart(powers.simplifyPositiveIntPowerOfProducts),
  restart(powers.simplifyPositiveIntPowerOfFractions),
  restart(powers.simplifyPositiveIntPowerOfSquareRoots),
  restart(powers.distributeSquaredTwoTermsSums),
  restart(fractions.mergeFractionBaseNumberFactors),
  // The next pass would cancel what was multiplied above and below the bars, and so on without end:
  // the terms are merged at once.
  restart(
    divisors.reduceAllFractionTermsToCommonDenominator,
    fractions.mergeFractionTermsWithSameDeno,
  ),
  // What stands above the bars is multiplied out with what the next pass makes of it.
  {
    ...restart(complex.removeComplexesFromDeno, distribution.distributeSumFactors),
    isEnough: (expr) => !complex.containsConjugateInDeno(expr),
  },
  // As long as there are fractions to put together, powers of sums stay short.
  goOn(powers.expandPositiveIntPowerOfSums),
  restart(distribution.distributeSumFactors),
  restart(complex.factorSimpleComplexTerms),
  restart(logarithms.simplifyLn1),
  restart(logarithms.simplifyLnE),
  restart(logarithms.simplifyLnOneOverAny),
  restart(logarithms.simplifyLnOfExp),
  restart(logarithms.simplifyExpOfLn),
  restart(logarithms.simplifyLnOfPower),
  restart(logarithms.simplifyLnOfSqrt),
  restart(logarithms.mergeTwoTermSumLn),
  restart(trigonometry.giveClassicalValueOfSinCosTan),
];

const solveLoop: readonly Stage[] = [
  { stopWhen: isSettled },
  // A product equal to 0 is split before the simplification could multiply it out.
  restart(secondDegree.solveZeroPrincipleEquation),
  restart(derivative.computeDerivative),
  { transform: simplify },
  // The simplification may have made a function that has a formula, as of (x+1)³.
  restart(derivative.computeDerivative),
  { stopWhen: hasNoClearUnknown },
  restart(comparisons.detectImpossibleCompOfValues),
  goOn(firstDegree.swapCompWhenLeftAndPositiveXElement),
  restart(firstDegree.passConstantsToOtherSideIfNecessary),
  restart(firstDegree.passXElementsToLhsIfNecessary),
  // A new pass would multiply the factored side out again before both sides are divided.
  goOn(firstDegree.factorLhsWithXElement),
  restart(firstDegree.solveAXElementCompB),
  restart(comparisons.solveSqrtCompConstant),
  restart(comparisons.solveXElementPowerPositiveIntCompConstant),
  restart(secondDegree.orderPolynomials),
  restart(secondDegree.computeDiscriminantPoly2ndDegreeCompZero),
  restart(secondDegree.solvePoly2ndDegreeCompZeroUsingDiscriminant),
  restart(comparisons.removeOneFractionInComp),
  restart(comparisons.solveFractionWithUnknownInDenoCompZero),
  restart(conditions.expandBooleanAndOfOrs),
  restart(conditions.simplifyBooleansOfUnknownConditions),
  restart(logarithms.solveLnOfXElementCompAny),
  restart(logarithms.solveExpOfXElementCompAny),
  restart(logarithms.solvePowerOfXElementCompAny),
  restart(comparisons.solveSqrtCompSqrt),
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
/** Five times what the longest exercises take: more would fill hundreds of screens. */
const MAX_WORK = 100_000;

/** What a rule and those that follow it at once make of an expression, step by step. */
interface Change {
  readonly operations: readonly Operation[];
  readonly result: MathExpr;
}

/** Applies a rule and its follower. Where one of them is refused, so is what came before it. */
function change(
  expr: MathExpr,
  { rule, followedBy, isEnough }: RuleStage,
  context: SolveContext,
): Change | undefined {
  const operations: Operation[] = [];
  let result = expr;
  for (let next: Rule | undefined = rule; next; next = followedBy) {
    const operation = next(result, context);
    if (!operation || operation.outputExpr.equals(result)) break;
    const { size } = operation.outputExpr;
    if (size > MAX_SIZE && size > result.size) {
      context.work += size;
      return undefined;
    }
    operations.push(operation);
    result = flattenSumsAndProducts(operation.outputExpr);
    if (next === followedBy && isEnough?.(result)) break;
  }
  return operations.length > 0 ? { operations, result } : undefined;
}

/** An expression as a pass of a loop found it. */
interface Passed {
  readonly expr: MathExpr;
  /** What waits for the discriminant that the expression may be. */
  readonly waiting: WaitingQuadratic | undefined;
  readonly operationCount: number;
}

/**
 * Ends with the pass that reaches its last stage. An expression that comes back ends it too, and
 * what led around to it is not told. What still moves after all passes, or after more work than any
 * exercise needs, stays so. Every rule gets sums and products in one piece, also what a removed 0, 1
 * or minus has just joined.
 */
export function runLoop(
  stages: readonly Stage[],
  expr: MathExpr,
  context: SolveContext,
  record: Recorder,
): MathExpr {
  const operations: Operation[] = [];
  const passed: Passed[] = [];
  let current = flattenSumsAndProducts(expr);

  const runPass = (): OnChange => {
    for (const stage of stages) {
      if (context.work > MAX_WORK) return "stop";
      if ("stopWhen" in stage) {
        if (stage.stopWhen(current)) return "stop";
      } else if ("transform" in stage) {
        current = stage.transform(current, context, (operation) => operations.push(operation));
      } else {
        const changed = change(current, stage, context);
        if (!changed) continue;
        operations.push(...changed.operations);
        current = changed.result;
        if (stage.onChange !== "go on") return stage.onChange;
      }
    }
    return "stop";
  };

  for (let pass = 0; pass < MAX_PASSES; pass++) {
    const [waiting] = context.current2ndDegreeDataFifo;
    const before = passed.find((each) => each.waiting === waiting && each.expr.equals(current));
    if (before) {
      operations.length = before.operationCount;
      current = before.expr;
      break;
    }
    passed.push({ expr: current, waiting, operationCount: operations.length });
    if (runPass() === "stop") break;
  }
  for (const operation of operations) if (operation.steps.length > 0) record(operation);
  return current;
}
