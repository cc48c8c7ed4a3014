import type { MathExpr } from "../../engine/expression/nodes";
import {
  type NodePositions,
  printWithPositions,
  type Range,
} from "../../engine/expression/printing";

/** A printed expression in which nodes are looked up. What isn't in it has no range and no text. */
export class Places {
  readonly text: string;
  private readonly positions: NodePositions;

  constructor(expr: MathExpr) {
    const printed = printWithPositions(expr);
    this.text = printed.text;
    this.positions = printed.positions;
  }

  /** What the node itself prints. */
  own(nodeId: number): Range | undefined {
    return this.positions.get(nodeId)?.indicesAlone;
  }

  /** The same with the minus sign and the brackets around it. */
  decorated(nodeId: number): Range | undefined {
    return this.positions.get(nodeId)?.indicesInParent;
  }

  /** A term with the sign that stands before it, if it is one of these, however it was written. */
  signed(nodeId: number, signs = "+-"): Range | undefined {
    const range = this.decorated(nodeId);
    if (!range || range[0] === 0 || !signs.includes(this.text[range[0] - 1])) return range;
    return [range[0] - 1, range[1]];
  }

  /** The decorated ranges of several nodes. Those that aren't there are left out. */
  allDecorated(nodeIds: readonly number[]): readonly Range[] {
    return located(nodeIds.map((nodeId) => this.decorated(nodeId)));
  }

  ownText(nodeId: number): string {
    return this.textOf(this.own(nodeId));
  }

  decoratedText(nodeId: number): string {
    return this.textOf(this.decorated(nodeId));
  }

  textOf(range: Range | undefined): string {
    return range ? this.text.slice(range[0], range[1] + 1) : "";
  }
}

/** The ranges of the parts that are there. */
export const located = (ranges: readonly (Range | undefined)[]): readonly Range[] =>
  ranges.filter((range) => range !== undefined);

/** The smallest range that covers all the others. */
export function union(ranges: readonly (Range | undefined)[]): Range | undefined {
  const found = located(ranges);
  if (found.length === 0) return undefined;
  return [Math.min(...found.map(([first]) => first)), Math.max(...found.map(([, last]) => last))];
}

/** Says where the parts of a step stand before and after it, and what the texts quote of them. */
export type Locate<Record> = (record: Record, before: Places, after: Places) => object;

/** One for each step of a family. */
export type FamilyParams<Steps> = { readonly [Type in keyof Steps]: Locate<Steps[Type]> };
