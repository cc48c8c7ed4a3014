/** Like terms and like factors: put side by side, then merged. */

import {
  copy,
  factorsOf,
  neg,
  nodeIdsOf,
  num,
  numberOf,
  power,
  product,
  replaceItems,
  signed,
  type Term,
  termsOf,
  withFactors,
  withoutMinus,
  withTerms,
} from "../algebra/build";
import {
  isEvaluableInR,
  isLetter,
  isNaryOperator,
  isNaryProduct,
  isNarySum,
  isValue,
  type Sum,
} from "../algebra/predicates";
import { groupItems, loopRule, on, singlePassRule, withoutMinusZeros } from "../algebra/rewriting";
import { ExprType, isMinus, type MathExpr, type MathExprValue } from "../expression/nodes";
import { isEven } from "../expression/numbers";
import { ValueAccumulator } from "../expression/ValueAccumulator";
import type { MergedItemsStep, Merging } from "../records/likeItems";

/** A term as its number times the rest; plain numbers have no rest. */
interface SplitTerm {
  readonly coef: number;
  readonly mergingExpr: MathExpr | undefined;
  /** The same for all like terms, such as 2xy and 3yx. */
  readonly key: string;
}

/** Long sums are read again after every step, and most of their terms stay. */
const knownTerms = new WeakMap<MathExpr, SplitTerm>();

export function getMergingInfo(term: MathExpr): SplitTerm {
  const known = knownTerms.get(term);
  if (known) return known;
  const factors = factorsOf(term);
  const coef = productOf(factors.filter(isExactValue));
  const others = factors.filter((factor) => !isExactValue(factor));
  const mergingExpr = others.length > 0 ? product(others) : undefined;
  const split =
    coef === undefined
      ? { coef: 1, mergingExpr: term, key: textWithoutOrder(term) }
      : { coef, mergingExpr, key: mergingExpr ? textWithoutOrder(mergingExpr) : "" };
  knownTerms.set(term, split);
  return split;
}

/** A text that expressions share when only the order of their terms and factors differs. */
export function textWithoutOrder(expr: MathExpr): string {
  const items = isNarySum(expr)
    ? termsOf(expr).map((term) => textWithoutOrder(signed(term)))
    : expr.children.map(textWithoutOrder);
  if (isNaryOperator(expr)) items.sort();
  return items.length > 0 ? `${expr.label}(${items})` : expr.label;
}

/** A number to reckon with. One too large to be exact is handled like a letter. */
const isExactValue = (node: MathExpr): node is MathExprValue =>
  isValue(node) && node.value <= Number.MAX_SAFE_INTEGER;

/** Nothing where there are no values, or where their product can't be held exactly. */
function productOf(values: readonly MathExprValue[]): number | undefined {
  if (values.length < 2) return values[0]?.value;
  const total = new ValueAccumulator(1);
  for (const { value } of values) total.mul(value);
  return total.get();
}

interface LikeTerm extends Term, SplitTerm {}

/** Like terms in groups, both in order of first appearance: by key, since sums can be long. */
function groupLikeTerms(node: Sum): readonly (readonly LikeTerm[])[] {
  const groups = new Map<string, LikeTerm[]>();
  for (const { expr, subtracted } of termsOf(node)) {
    const term = { expr, subtracted, ...getMergingInfo(expr) };
    const group = groups.get(term.key);
    if (group) group.push(term);
    else groups.set(term.key, [term]);
  }
  return [...groups.values()];
}

/** 2x+3+x becomes 2x+x+3. */
export const regroupLikeTerms = loopRule(
  "REGROUP_LIKE_TERMS",
  on(isNarySum, (node) => {
    const groups = groupLikeTerms(node);
    const terms = groups.flat();
    if (terms.every((term, i) => term.expr === node.children[i])) return undefined;
    return {
      node: withTerms(node, terms),
      step: {
        groups: groups.map((group) => ({
          shared: group[0].mergingExpr,
          nodeIds: group.map(({ expr }) => expr.nodeId),
        })),
      },
    };
  }),
);

/** One term in place of like terms, or nothing when their sum can't be held exactly. */
function mergeTerms(terms: readonly LikeTerm[]): Term | undefined {
  const total = new ValueAccumulator(0);
  for (const { coef, subtracted } of terms) {
    total.add(subtracted ? -coef : coef);
  }
  const coef = total.get();
  if (coef === undefined) return undefined;
  const size = Math.abs(coef);
  const subtracted = coef < 0;
  const rest = terms[0].mergingExpr && copy(terms[0].mergingExpr);
  if (!rest || size === 0) return { expr: num(size), subtracted };
  if (size === 1 && !isNarySum(rest)) return { expr: rest, subtracted };
  return { expr: product([num(size), ...factorsOf(rest)]), subtracted };
}

/** 2x+x+3 becomes 3x+3. */
export const mergeLikeTerms = withoutMinusZeros(singlePassRule)(
  "MERGE_LIKE_TERMS",
  on(isNarySum, (node) => {
    const mergings: Merging[] = [];
    const terms = groupLikeTerms(node).flatMap((group): readonly Term[] => {
      const merged = group.length > 1 ? mergeTerms(group) : undefined;
      if (!merged) return group;
      const exprs = group.map((term) => term.expr);
      mergings.push(merging(group[0].mergingExpr, exprs, merged.expr));
      return [merged];
    });
    if (mergings.length === 0) return undefined;
    const result = withTerms(node, terms);
    const isSingleTerm = terms.length === 1;
    const reported = isSingleTerm ? [{ ...mergings[0], resultNodeId: result.nodeId }] : mergings;
    return { node: result, step: mergedItems(node, result, reported) };
  }),
);

const mergedItems = (
  node: MathExpr,
  result: MathExpr,
  mergings: readonly Merging[],
): MergedItemsStep => ({
  processedNodeId: node.nodeId,
  resultNodeId: result.nodeId,
  mergings,
});

/** What a factor is regrouped by: numbers stand together, and signs play no part. */
function regroupingExpr(factor: MathExpr): MathExpr | undefined {
  if (isEvaluableInR(factor)) return undefined;
  if (factor.type === ExprType.UNARY_OP) return factor.expr;
  return factor;
}

/** x·2·x becomes x·x·2. */
export const regroupLikeFactors = loopRule(
  "REGROUP_LIKE_FACTORS",
  on(isNaryProduct, (node) => {
    const factors = node.children.map((expr) => ({ expr, like: regroupingExpr(expr) }));
    const groups = groupItems(factors, ({ like: a }, { like: b }) =>
      a && b ? a.equals(b) : a === b,
    );
    const regrouped = groups.flat().map((factor) => factor.expr);
    if (regrouped.every((factor, i) => factor === node.children[i])) return undefined;
    return {
      node: node.withItems(regrouped),
      step: {
        groups: groups.map((group) => ({
          shared: group[0].like,
          nodeIds: group.map(({ expr }) => expr.nodeId),
        })),
      },
    };
  }),
);

/** The letter of a factor that merges with its like into a power: a variable or i. */
function letterOf(factor: MathExpr): MathExpr | undefined {
  const letter = factor.type === ExprType.UNARY_OP ? factor.expr : factor;
  return isLetter(letter) && !isEvaluableInR(letter) ? letter : undefined;
}

/** Neighbours that may merge: numbers with numbers, a letter with the same letter. */
function cutIntoRuns(factors: readonly MathExpr[]): readonly (readonly MathExpr[])[] {
  const runs: MathExpr[][] = [];
  for (const factor of factors) {
    const run = runs.at(-1);
    if (run && joins(run[0], factor)) run.push(factor);
    else runs.push([factor]);
  }
  return runs;
}

function joins(first: MathExpr, factor: MathExpr): boolean {
  if (isEvaluableInR(first)) return isEvaluableInR(factor);
  const letter = letterOf(first);
  return letter !== undefined && letterOf(factor)?.equals(letter) === true;
}

interface MergedRun {
  readonly factors: readonly MathExpr[];
  readonly merging?: Merging;
}

/** The plain numbers of a run become one, where the first of them stood. */
function mergeNumbers(run: readonly MathExpr[]): MergedRun {
  const numbers = run.filter((factor) => isExactValue(withoutMinus(factor).expr));
  const total = new ValueAccumulator(1);
  for (const factor of numbers) total.mul(numberOf(factor)!);
  const value = total.get();
  if (numbers.length < 2 || value === undefined) return { factors: run };
  const result = num(value);
  return {
    factors: replaceItems(run, numbers, result),
    merging: merging(undefined, numbers, result),
  };
}

function mergeLetters(letter: MathExpr, run: readonly MathExpr[]): MergedRun {
  const raised = power(copy(letter), num(run.length));
  const result = isEven(run.filter(isMinus).length) ? raised : neg(raised);
  return { factors: [result], merging: merging(letter, run, result) };
}

const merging = (
  shared: MathExpr | undefined,
  items: readonly MathExpr[],
  result: MathExpr,
): Merging => ({ shared, nodeIds: nodeIdsOf(items), resultNodeId: result.nodeId });

function mergeRun(run: readonly MathExpr[]): MergedRun {
  if (run.length === 1) return { factors: run };
  const letter = letterOf(run[0]);
  return letter ? mergeLetters(letter, run) : mergeNumbers(run);
}

/** 2·3·x·x becomes 6·x². */
export const mergeLikeFactors = loopRule(
  "MERGE_SIMPLE_LIKE_FACTORS",
  on(isNaryProduct, (node) => {
    const runs = cutIntoRuns(node.children).map(mergeRun);
    const mergings = runs.flatMap((run) => run.merging ?? []);
    if (mergings.length === 0) return undefined;
    const factors = runs.flatMap((run) => run.factors);
    const result = withFactors(node, factors);
    return { node: result, step: mergedItems(node, result, mergings) };
  }),
);
