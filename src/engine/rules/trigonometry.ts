/** Sines, cosines and tangents of the angles that pupils know by heart. */

import { fraction, neg, num, sqrt } from "../algebra/build";
import { isSinOrCosOrTan } from "../algebra/predicates";
import { on, replaceWith, singlePassRule } from "../algebra/rewriting";
import { ExprType, type MathExpr, MathExprImpossible } from "../expression/nodes";
import { toHumanString } from "../expression/printing";

/**
 * Replaces the sine, cosine or tangent of certain angles from 0 to π by its exact value. The
 * printed angle is the key to a fixed table, and the label of the node picks the function that
 * builds the value. An angle that isn't in the table is left as it is.
 */
const half = (numerator: MathExpr) => fraction(numerator, num(2));
const rootOverThree = () => fraction(sqrt(num(3)), num(3));

/**
 * The values are functions so that each replacement builds nodes of its own.
 */
type ClassicalValues = Readonly<Record<"cos" | "sin" | "tan", () => MathExpr>>;

/** The values of the angles that pupils learn by heart, by the angle as it is printed. */
const CLASSICAL_VALUES: Readonly<Record<string, ClassicalValues>> = {
  "0": { cos: () => num(1), sin: () => num(0), tan: () => num(0) },
  "{π}/{6}": { cos: () => half(sqrt(num(3))), sin: () => half(num(1)), tan: rootOverThree },
  "{π}/{4}": { cos: () => half(sqrt(num(2))), sin: () => half(sqrt(num(2))), tan: () => num(1) },
  "{π}/{3}": {
    cos: () => half(num(1)),
    sin: () => half(sqrt(num(3))),
    tan: () => sqrt(num(3)),
  },
  "{π}/{2}": { cos: () => num(0), sin: () => num(1), tan: () => new MathExprImpossible() },
  "{2*π}/{3}": {
    // Past π/2 the sine equals that of π minus the angle, while cosine and tangent change sign:
    // cos(2π/3) is -cos(π/3), so -1/2.
    cos: () => neg(half(num(1))),
    sin: () => half(sqrt(num(3))),
    tan: () => neg(sqrt(num(3))),
  },
  "{3*π}/{4}": {
    cos: () => neg(half(sqrt(num(2)))),
    sin: () => half(sqrt(num(2))),
    tan: () => neg(num(1)),
  },
  "{5*π}/{6}": {
    cos: () => neg(half(sqrt(num(3)))),
    sin: () => half(num(1)),
    tan: () => neg(rootOverThree()),
  },
  π: { cos: () => neg(num(1)), sin: () => num(0), tan: () => num(0) },
};

export const giveClassicalValueOfSinCosTan = singlePassRule(
  "GIVE_CLASSICAL_SINCOSTAN_VALUE",
  on(isSinOrCosOrTan, (node) => {
    const { expr: angle } = node;
    if (angle.type === ExprType.VARIABLE) return undefined;
    // The text must match a key exactly, so the keys have to follow any change in how
    // toHumanString prints fractions or π.
    const values = CLASSICAL_VALUES[toHumanString(angle)];
    if (!values) return undefined;
    return replaceWith(node, values[node.label as keyof ClassicalValues]());
  }),
);
