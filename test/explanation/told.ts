import { MathEngine } from "../../src/engine/MathEngine";
import type { SolvedArrayEntry } from "../../src/engine/solvedArray";
import { explain } from "../../src/explanation/explain";
import type { Words } from "../../src/mathtext/script";
import { state } from "../../src/state";

const plain = (words: Words) => words.replace(/<\/?(b|pink|blue)>/g, "");

/**
 * What the coach says of the steps of one kind while he tells a statement, each bubble a text, in
 * the order of the conversation.
 */
export function told(
  statement: string,
  type: SolvedArrayEntry["type"],
  language = "fr",
): readonly string[] {
  state.preferredLanguage = language;
  const engine = new MathEngine();
  engine.buildSolvedArray(statement, state.definitionDomainForExpressionsAndFunctionsEnabled);
  const { parts } = explain(
    engine
      .getSolvedArray()
      .filter((entry) => entry.type === type || entry.type === "INTERMEDIATE_EXPRESSION"),
  );
  return parts.flatMap((part) => {
    if ("bubble" in part) return [plain(part.bubble)];
    return "accordion" in part ? part.accordion.map(plain) : [];
  });
}
