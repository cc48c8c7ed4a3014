import type { MathExpr } from "../engine/expression/nodes";
import { type NodePositions, printWithPositions, type Range } from "../engine/expression/printing";
import { state } from "../state";
import { type Language, languageOf } from "../text/language";
import { TTget } from "../text/translations";

/** A part of a printed expression: what it reads, and where it stands, if it is still there. */
export interface Place {
  readonly text: string;
  readonly range: Range | undefined;
}

type Printings = WeakMap<MathExpr, { text: string; positions: NodePositions }>;

/** AND, OR, TRUE and FALSE are words: each language has printings of its own. */
const printings: Readonly<Record<Language, Printings>> = {
  en: new WeakMap(),
  es: new WeakMap(),
  fr: new WeakMap(),
};

function print(expr: MathExpr) {
  const inLanguage = printings[languageOf(state.preferredLanguage)];
  const known = inLanguage.get(expr);
  if (known) return known;
  const printing = printWithPositions(expr, TTget);
  inLanguage.set(expr, printing);
  return printing;
}

/** An expression as the pupil reads it, AND and OR in his language. */
export const textOf = (expr: MathExpr) => print(expr).text;

/**
 * A printed expression in which the parts of a step are looked up. What another step of the same
 * operation reworked isn't in it: its text is then that of the step's own expression.
 */
export class Places {
  readonly text: string;
  private readonly positions: NodePositions;

  constructor(
    readonly expr: MathExpr,
    private readonly exprOfStep = expr,
  ) {
    const { text, positions } = print(expr);
    this.text = text;
    this.positions = positions;
  }

  /** What the node itself prints. */
  own(nodeId: number): Place {
    const range = this.positions.get(nodeId)?.indicesAlone;
    return range || this.isOfStep ? this.at(range) : this.inStep((step) => step.own(nodeId));
  }

  /** The same with the minus sign and the brackets around it. */
  decorated(nodeId: number): Place {
    const range = this.positions.get(nodeId)?.indicesInParent;
    return range || this.isOfStep ? this.at(range) : this.inStep((step) => step.decorated(nodeId));
  }

  /** A term with the sign that stands before it, if it is one of these, however it was written. */
  signed(nodeId: number, signs = "+-"): Place {
    const place = this.decorated(nodeId);
    const { range } = place;
    if (!range || range[0] === 0 || !signs.includes(this.text[range[0] - 1])) return place;
    return this.at([range[0] - 1, range[1]]);
  }

  /** What runs from the first to the last of several nodes. */
  span(nodeIds: readonly number[]): Place {
    const ranges = nodeIds.map((nodeId) => this.decorated(nodeId).range);
    return ranges.includes(undefined) && !this.isOfStep
      ? this.inStep((step) => step.span(nodeIds))
      : this.at(union(ranges));
  }

  at(range: Range | undefined): Place {
    return { text: range ? this.text.slice(range[0], range[1] + 1) : "", range };
  }

  /** Whether this is the step's own expression: what isn't in it is nowhere. */
  private get isOfStep(): boolean {
    return this.expr === this.exprOfStep;
  }

  private inStep(find: (step: Places) => Place): Place {
    return { text: find(new Places(this.exprOfStep)).text, range: undefined };
  }
}

/** The smallest range that covers all that are there. */
export function union(ranges: readonly (Range | undefined)[]): Range | undefined {
  const found = ranges.filter((range) => range !== undefined);
  if (found.length === 0) return undefined;
  return [Math.min(...found.map(([first]) => first)), Math.max(...found.map(([, last]) => last))];
}

/** Whether a term or factor begins with its minus sign. */
export const hasMinus = ({ text }: Place): boolean => text.startsWith("-");

/** Where a part begins, such as its minus sign or its opening bracket. */
export const firstCharacter = ({ text, range }: Place): Place => ({
  text: text.slice(0, 1),
  range: range && [range[0], range[0]],
});

export const lastCharacter = ({ text, range }: Place): Place => ({
  text: text.slice(-1),
  range: range && [range[1], range[1]],
});
