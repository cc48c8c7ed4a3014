import { ExprType, type MathExpr } from "../../engine/expression/nodes";
import { numberOf } from "../../engine/rules/build";
import { isEvaluableInC, isPower, isRoot, isSqrt } from "../../engine/rules/predicates";
import { isAnswer } from "../../engine/rules/unknowns";
import type { SolvedArray } from "../../engine/solvedArray";
import type { Part } from "../../mathtext/script";
import { TTget } from "../../text/translations";
import { withoutParenthesis } from "./expressionNature";
import { tellNature } from "./nature";

/**
 * Whether a part is still to be worked out: a function, power or root of numbers, as in ln(5)+1, or a
 * power of what stands in brackets, as (x+1)^5. A square root that is left is as simple as can be.
 */
function isAnythingLeft(expr: MathExpr): boolean {
  if (expr.children.some(isAnythingLeft)) return true;
  const isOfNumbers = isEvaluableInC(expr);
  if (isPower(expr)) {
    const isOfOperation = withoutParenthesis(expr.left).type === ExprType.BINARY_OP;
    return isOfNumbers || (isOfOperation && numberOf(expr.right) !== undefined);
  }
  return isOfNumbers && (expr.type === ExprType.FUNCTION || (isRoot(expr) && !isSqrt(expr)));
}

/**
 * The coach owns up where he worked nothing out, unless he said what the statement is and nothing in
 * it is open, as in 5, x+1 and x=5.
 */
export function tellClosing(solvedArray: SolvedArray): readonly Part[] {
  if (solvedArray.some(({ type }) => type === "FINAL_SOLUTION")) return [];
  const nature = solvedArray.find((entry) => entry.type === "EXPRESSION_NATURE");
  const statement = solvedArray.filter((entry) => entry.type === "INTERMEDIATE_EXPRESSION").at(-1);
  const isItsOwnAnswer =
    nature &&
    statement &&
    tellNature(nature.expr).length > 0 &&
    isAnswer(statement.expr) &&
    !isAnythingLeft(statement.expr);
  if (isItsOwnAnswer) return [];
  return [
    { remark: TTget("jevoudraistendireplussurcecalcul") },
    { remark: TTget("mescreateursnemontjamaisdonnecelaamanger") },
    { remark: TTget("questcequetumangesaupetitdejeunertoi") },
  ];
}
