import type { MathExpr, MathExprBinaryComp } from "../../engine/expression/nodes";
import { OpLabel } from "../../engine/expression/nodes";
import { toHumanString } from "../../engine/expression/printing";
import { isBinaryComparator } from "../../engine/rules/predicates";
import type { PlottedGraph } from "../../engine/solvedArray";
import type { Part } from "../../mathtext/script";
import { TTget } from "../../text/translations";

/** Curves are named above the graph that shows them; a number line speaks for itself. */
export function tellGraph({ graph, expr }: PlottedGraph): readonly Part[] {
  if (!expr || graph.oneVarFunctions.length === 0) return [{ graph }];
  const words = isBinaryComparator(expr) ? tellComparison(expr) : [{ bubble: leftCurve(expr) }];
  return [...words, { graph }];
}

const left = (text: string) => `<pink>${text}</pink>`;
const right = (text: string) => `<blue>${text}</blue>`;

const leftCurve = (f: MathExpr): readonly string[] => [
  left(TTget("lacourberose1")),
  TTget("estlacourbedelafonction"),
  left(toHumanString(f)),
  ".",
];

const rightCurve = (f: MathExpr): readonly string[] => [
  right(TTget("lacourbebleue1")),
  TTget("estlacourbedelafonction"),
  right(toHumanString(f)),
  ".",
];

function tellComparison(comparison: MathExprBinaryComp): readonly Part[] {
  const curves = [...leftCurve(comparison.left), "<br>", ...rightCurve(comparison.right), "<br>"];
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
