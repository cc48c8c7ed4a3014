/*
 * Turns a plotted graph into the parts shown to the pupil: words about the curves first, then the
 * graph itself. tellGraph picks the words by the expression, one curve for a plain function and
 * two for a comparison, where tellComparison also says how to read the solutions off the picture.
 * Words about the left side take the left colour and words about the right side the right one, so
 * text and curve can be matched.
 */
import type { MathExpr, MathExprBinaryComp } from "../../engine/expression/nodes";
import { OpLabel } from "../../engine/expression/nodes";
import { toHumanString } from "../../engine/expression/printing";
import { LEFT_FUNCTION_COLOR, RIGHT_FUNCTION_COLOR } from "../../engine/graphTypes";
import { isBinaryComparator } from "../../engine/rules/predicates";
import type { PlottedGraph } from "../../engine/solvedArray";
import type { Emphasis, Part } from "../../mathtext/script";
import { TTget } from "../../text/translations";

type Sentence = readonly (string | Emphasis)[];

/** Curves are named above the graph that shows them; a number line speaks for itself. */
export function tellGraph({ graph, expr }: PlottedGraph): readonly Part[] {
  // Without an expression or a function of one variable there is no curve to name, so the graph
  // comes alone.
  if (!expr || graph.oneVarFunctions.length === 0) return [{ graph }];
  const words = isBinaryComparator(expr) ? tellComparison(expr) : [{ bubble: leftCurve(expr) }];
  return [...words, { graph }];
}

const left = (text: string): Emphasis => ({ text, color: LEFT_FUNCTION_COLOR });
const right = (text: string): Emphasis => ({ text, color: RIGHT_FUNCTION_COLOR });

const leftCurve = (f: MathExpr): Sentence => [
  left(TTget("lacourberose1")),
  TTget("estlacourbedelafonction"),
  left(toHumanString(f)),
  ".",
];

const rightCurve = (f: MathExpr): Sentence => [
  right(TTget("lacourbebleue1")),
  TTget("estlacourbedelafonction"),
  right(toHumanString(f)),
  ".",
];

function tellComparison(comparison: MathExprBinaryComp): readonly Part[] {
  const curves = [...leftCurve(comparison.left), "<br>", ...rightCurve(comparison.right), "<br>"];
  // The first letter counts as the unknown. Further letters of the comparison appear in the
  // formulas of the curves alone.
  const unknown = comparison.subvariables[0];
  if (comparison.label === OpLabel.EQUALS) {
    return [
      { bubble: [...curves, TTget("resoudrecettequestionrevientatrouverlespoints"), "."] },
      {
        accordion: [
          [
            TTget("onappellecespointslespointsdintersection"),
            unknown,
            TTget("solutionsdecetteequationserontlesabscisses"),
          ],
        ],
      },
    ];
  }
  // Strict and non-strict signs read alike: x^2＞3 and x^2≥3 both ask where the left curve is above
  // the right one. Whatever is neither of these nor an equality asks where it is below.
  const isAbove =
    comparison.label === OpLabel.GREATER_OR_EQUAL || comparison.label === OpLabel.STRICTLY_GREATER;
  return [
    {
      bubble: [
        ...curves,
        TTget("resoudrecettequestionrevientatrouverlesintervalles"),
        unknown,
        TTget("ou_graph"),
        left(TTget("lacourberose2")),
        TTget("is_graph"),
        TTget(isAbove ? "audessus_graph" : "endessous_graph"),
        TTget("de_graph"),
        right(TTget("lacourbebleue2")),
        ".",
      ],
    },
  ];
}
