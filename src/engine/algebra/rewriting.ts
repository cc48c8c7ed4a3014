/** How a rule goes through an expression, and what it leaves behind of each step. */

import { checkAssertion } from "../expression/assertion";
import {
  ExprType,
  type MathExpr,
  type MathExprBinaryComp,
  MathExprImpossible,
  type RuleMark,
  ruleMark,
} from "../expression/nodes";
import type { Operation, OperationType, Step, StepRecords } from "../records/operations";
import type { ReplacedExprStep } from "../records/ReplacedExprStep";
import { isUnaryMinusOfValueZero } from "./predicates";

/** a·X²+b·X+c compared with 0 while its discriminant is worked out; X is the unknown part. */
export interface WaitingQuadratic {
  readonly expr2ndDegree: MathExprBinaryComp;
  readonly xElement: MathExpr;
  readonly aCoeff2ndDegree: MathExpr;
  readonly bCoeff2ndDegree: MathExpr;
}

/** What the rules share while one statement is solved. */
export interface SolveContext {
  /** First in, first out. */
  readonly current2ndDegreeDataFifo: WaitingQuadratic[];
  /** The work done so far, in nodes that rules have looked at or written in vain. */
  work: number;
  /** Simplifies a part on its own, without telling the steps. */
  readonly simplify: (expr: MathExpr) => MathExpr;
}

/** Where a node stands while it is rewritten. */
export interface Surroundings {
  readonly parent: MathExpr | undefined;
  /** The whole expression that the rule was given. */
  readonly totalExpr: MathExpr;
  readonly context: SolveContext;
}

/** The node that takes another's place. Without a step, the change is made silently. */
export interface Rewrite<Record> {
  readonly node: MathExpr;
  readonly step?: Record;
}

/** A step of which the two expressions say it all. */
export const replaceWith = (expr: MathExpr, result: MathExpr): Rewrite<ReplacedExprStep> => ({
  node: result,
  step: { expr, result },
});

/** A kind of node and what becomes of it; a rewrite that finds nothing to do gives nothing. */
interface Pattern<Record> {
  /** Whether nothing but the node and what is below it counts for the rewrite. */
  readonly isLocal: boolean;
  /** Looks at the node and what is below it alone. */
  matches(node: MathExpr): boolean;
  rewrite(node: MathExpr, surroundings: Surroundings): Rewrite<Record> | undefined;
}

/** Pairs a predicate with the rewrite of the nodes that pass it. */
export function on<Node extends MathExpr, Record>(
  matches: (node: MathExpr) => node is Node,
  rewrite: (node: Node) => Rewrite<NoInfer<Record>> | undefined,
): Pattern<Record> {
  return { isLocal: true, matches, rewrite: rewrite as Pattern<Record>["rewrite"] };
}

/** The same where the node's place in the expression counts for the rewrite too. */
export function within<Node extends MathExpr, Record>(
  matches: (node: MathExpr) => node is Node,
  rewrite: (node: Node, surroundings: Surroundings) => Rewrite<NoInfer<Record>> | undefined,
): Pattern<Record> {
  return { isLocal: false, matches, rewrite: rewrite as Pattern<Record>["rewrite"] };
}

/** Rewrites a whole expression. It gives nothing when it finds nothing to change. */
export type Rule<Type extends OperationType = OperationType> = (
  expr: MathExpr,
  context: SolveContext,
) => Operation<Type> | undefined;

/** What one rule looks for, and the expression in which it looks. */
interface Search<Record> extends Omit<Surroundings, "parent"> {
  readonly patterns: readonly Pattern<Record>[];
  /** Marks the parts in which the rule finds nothing, wherever they stand. */
  readonly mark: RuleMark;
}

let markCount = 0;

const newMark = () => ruleMark(markCount++);

/** More than any statement needs; only a rule that undoes its own work gets there. */
const MAX_REWRITES = 9999;

/**
 * A rule that rewrites one node a step, the first one in post-order each time, until no node is
 * left to rewrite.
 */
export function loopRule<Type extends OperationType>(
  type: Type,
  ...patterns: readonly Pattern<StepRecords[Type]>[]
): Rule<Type> {
  const mark = newMark();
  return (expr, context) => {
    let current = expr;
    const steps: Step<Type>[] = [];
    for (let count = 0; ; count++) {
      const search = { patterns, mark, totalExpr: current, context };
      const rewritten = rewriteFirst(current, undefined, search);
      if (!rewritten) break;
      checkAssertion(count < MAX_REWRITES, `${type}: Safety counter reached!`);
      const { node, step } = rewritten;
      if (step) steps.push({ record: step, inputExpr: current, outputExpr: node });
      current = node;
    }
    if (current === expr) return undefined;
    return { operationId: type, inputExpr: expr, outputExpr: current, steps };
  };
}

/**
 * A rule that rewrites every matching node in one pass, save those above a node that changed.
 * What has no solution or no value makes the whole expression impossible.
 */
export function singlePassRule<Type extends OperationType>(
  type: Type,
  ...patterns: readonly Pattern<StepRecords[Type]>[]
): Rule<Type> {
  const mark = newMark();
  return (expr, context) => {
    const records: StepRecords[Type][] = [];
    const search = { patterns, mark, totalExpr: expr, context };
    const output = rewriteAll(expr, undefined, search, records);
    if (output === expr) return undefined;
    const steps = records.map((record) => ({ record, inputExpr: expr, outputExpr: output }));
    return { operationId: type, inputExpr: expr, outputExpr: output, steps };
  };
}

/** A change that needs no explanation, made to every node, children before their parent. */
export function silentPass(change: (node: MathExpr) => MathExpr): (expr: MathExpr) => MathExpr {
  const mark = newMark();
  return function visit(expr) {
    if (expr.isSettledFor(mark)) return expr;
    const children = expr.children.map(visit);
    const isUntouched = children.every((child, i) => child === expr.children[i]);
    const result = change(isUntouched ? expr : expr.rebuild(children));
    if (result === expr) expr.settleFor(mark);
    return result;
  };
}

/** A minus over 0 is 0. */
const replaceMinusZeroWithZero = silentPass((node) =>
  isUnaryMinusOfValueZero(node) ? node.expr : node,
);

/** Makes rules that leave no minus over 0, also where they find nothing else to do. */
export const withoutMinusZeros =
  (makeRule: typeof loopRule): typeof loopRule =>
  (type, ...patterns) => {
    const rule = makeRule(type, ...patterns);
    return (expr, context) => {
      const operation = rule(expr, context);
      const result = operation?.outputExpr ?? expr;
      const output = replaceMinusZeroWithZero(result);
      if (output === result) return operation;
      const steps = operation?.steps ?? [];
      return { operationId: type, inputExpr: expr, outputExpr: output, steps };
    };
  };

/** Rewrites the first node, children before their parent, for which a pattern finds something. */
function rewriteFirst<Record>(
  node: MathExpr,
  parent: MathExpr | undefined,
  search: Search<Record>,
): Rewrite<Record> | undefined {
  const { patterns, mark, totalExpr, context } = search;
  context.work++;
  const { children } = node;
  let isSettled = true;
  for (let i = 0; i < children.length; i++) {
    const child = children[i];
    if (child.isSettledFor(mark)) continue;
    const rewritten = rewriteFirst(child, node, search);
    if (rewritten) {
      const others = children.map((other) => (other === child ? rewritten.node : other));
      return { node: node.rebuild(others), step: rewritten.step };
    }
    isSettled &&= child.isSettledFor(mark);
  }
  for (const pattern of patterns) {
    if (!pattern.matches(node)) continue;
    const rewritten = pattern.rewrite(node, { parent, totalExpr, context });
    if (rewritten) return rewritten;
    isSettled &&= pattern.isLocal;
  }
  if (isSettled) node.settleFor(mark);
  return undefined;
}

/**
 * Rewrites every node, children before their parent, save those above a node that changed. Most nodes
 * stay: children are copied only where one changes, which takes a tenth off every solve.
 */
function rewriteAll<Record>(
  node: MathExpr,
  parent: MathExpr | undefined,
  search: Search<Record>,
  records: Record[],
): MathExpr {
  const { patterns, mark, totalExpr, context } = search;
  context.work++;
  let children: MathExpr[] | undefined;
  let isImpossible = false;
  let isSettled = true;
  for (let i = 0; i < node.children.length; i++) {
    const child = node.children[i];
    if (child.isSettledFor(mark)) continue;
    const result = rewriteAll(child, node, search, records);
    if (result.type === ExprType.IMPOSSIBLE) {
      isImpossible = true;
      // What follows in a sum or product is no step any more.
      if (node.type === ExprType.NARY_OP) break;
    }
    if (result !== child) {
      children ??= [...node.children];
      children[i] = result;
    }
    isSettled &&= child.isSettledFor(mark);
  }
  if (isImpossible) return new MathExprImpossible();
  if (children) return node.rebuild(children);

  let current = node;
  for (const pattern of patterns) {
    if (!pattern.matches(current)) continue;
    const rewritten = pattern.rewrite(current, { parent, totalExpr, context });
    isSettled &&= pattern.isLocal && !rewritten;
    if (!rewritten) continue;
    current = rewritten.node;
    if (rewritten.step) records.push(rewritten.step);
  }
  if (isSettled) node.settleFor(mark);
  return current;
}

/** Puts items that belong together in groups, both in order of first appearance. */
export function groupItems<Item>(
  items: readonly Item[],
  belongTogether: (first: Item, other: Item) => boolean,
): readonly (readonly Item[])[] {
  const groups: Item[][] = [];
  for (const item of items) {
    const group = groups.find(([first]) => belongTogether(first, item));
    if (group) group.push(item);
    else groups.push([item]);
  }
  return groups;
}
