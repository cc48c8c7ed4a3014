import { type ComparisonLabel, OpLabel } from "./nodes";

interface ComparisonSign {
  /** The sign that says the same once the two sides have changed places. */
  readonly mirrored: ComparisonLabel;
  /** What the ids of the texts that word this sign end in. */
  readonly name: string;
}

export const comparisonSigns = {
  [OpLabel.EQUALS]: { mirrored: OpLabel.EQUALS, name: "egal" },
  [OpLabel.LESSER_OR_EQUAL]: { mirrored: OpLabel.GREATER_OR_EQUAL, name: "inferieurouegal" },
  [OpLabel.GREATER_OR_EQUAL]: { mirrored: OpLabel.LESSER_OR_EQUAL, name: "superieurouegal" },
  [OpLabel.STRICTLY_GREATER]: { mirrored: OpLabel.STRICTLY_LESSER, name: "superieurstrict" },
  [OpLabel.STRICTLY_LESSER]: { mirrored: OpLabel.STRICTLY_GREATER, name: "inferieurstrict" },
} as const satisfies Record<ComparisonLabel, ComparisonSign>;

export const mirror = (label: ComparisonLabel): ComparisonLabel => comparisonSigns[label].mirrored;

/** Whether a comparison of two numbers is true. */
export function holds(label: ComparisonLabel, left: number, right: number): boolean {
  switch (label) {
    case OpLabel.EQUALS:
      return left === right;
    case OpLabel.LESSER_OR_EQUAL:
      return left <= right;
    case OpLabel.GREATER_OR_EQUAL:
      return left >= right;
    case OpLabel.STRICTLY_GREATER:
      return left > right;
    case OpLabel.STRICTLY_LESSER:
      return left < right;
  }
}
