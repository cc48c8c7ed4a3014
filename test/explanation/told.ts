import { MathEngine } from "../../src/engine/MathEngine";
import type { SolvedArrayEntry } from "../../src/engine/solvedArray";
import { MathStepByStepExplanation } from "../../src/explanation/MathStepByStepExplanation";
import type { Words } from "../../src/mathtext/script";
import { state } from "../../src/state";
import { initTranslatedTexts } from "../../src/text/translations";

const textOf = (words: Words): string =>
  typeof words === "string"
    ? words
    : words.map((piece) => (typeof piece === "string" ? piece : piece.text)).join("");

/**
 * What the coach says of the steps of one kind while he tells a statement, each bubble a text, in
 * the order of the conversation.
 */
export function told(
  statement: string,
  type: SolvedArrayEntry["type"],
  language = "fr",
): readonly string[] {
  initTranslatedTexts();
  state.PREFERRED_LANGUAGE = language;
  const engine = new MathEngine();
  engine.buildSolvedArray(statement);
  const explanation = new MathStepByStepExplanation();
  explanation.buildExplanations(
    engine
      .getSolvedArray()
      .filter((entry) => entry.type === type || entry.type === "INTERMEDIATE_EXPRESSION"),
  );
  return explanation.explanationsArray.flatMap((part) => {
    if ("bubble" in part) return [textOf(part.bubble)];
    return "accordion" in part ? part.accordion.map(textOf) : [];
  });
}
