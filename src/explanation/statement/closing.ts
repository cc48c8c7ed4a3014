import { numberOf } from "../../engine/algebra/build";
import { isEvaluableInC, isPower, isRoot, isSqrt } from "../../engine/algebra/predicates";
import { isAnswer } from "../../engine/algebra/unknowns";
import { ExprType, type MathExpr } from "../../engine/expression/nodes";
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
    const isOfOperation = withoutParenthesis(expr.left).children.length > 1;
    return isOfNumbers || (isOfOperation && numberOf(expr.right) !== undefined);
  }
  return isOfNumbers && (expr.type === ExprType.FUNCTION || (isRoot(expr) && !isSqrt(expr)));
}

/**
 * The coach owns up where he worked nothing out, unless he said something of the statement and nothing in
 * it is open, as in 5, x+1, x=5 and -(2x). To take its brackets away or to find its domain works nothing
 * out, but something is said.
 */
export function tellClosing(solvedArray: SolvedArray): readonly Part[] {
  const endOfDomain = solvedArray.map(({ type }) => type).lastIndexOf("DEFINITION_DOMAIN_RESULT");
  const isWorkedOut = solvedArray
    .slice(endOfDomain + 1)
    .some((entry) => "operation" in entry && entry.type !== "REMOVE_PARENTHESIS");
  if (isWorkedOut) return [];
  const isAnythingSaid = solvedArray.some(
    (entry) =>
      entry.type === "DEFINITION_DOMAIN" ||
      entry.type === "REMOVE_PARENTHESIS" ||
      (entry.type === "EXPRESSION_NATURE" && tellNature(entry.expr).length > 0),
  );
  const statement = solvedArray.filter((entry) => entry.type === "INTERMEDIATE_EXPRESSION").at(-1);
  const isOpen = !statement || !isAnswer(statement.expr) || isAnythingLeft(statement.expr);
  if (isAnythingSaid && !isOpen) return [];
  return [
    { remark: TTget("jevoudraistendireplussurcecalcul") },
    { remark: TTget("mescreateursnemontjamaisdonnecelaamanger") },
    { remark: TTget("questcequetumangesaupetitdejeunertoi") },
  ];
}
