// Prints the coach's whole conversation on statements as text.
//   npm run tell -- fr "2x+3=7" "x^2=9"     in one language, or in "all"
import { loadModules } from "./modules.js";

const { MathEngine, explain, state } = await loadModules("tell", [
  "src/engine/MathEngine.ts",
  "src/explanation/explain.ts",
  "src/state.ts",
]);
const [language = "all", ...statements] = process.argv.slice(2);

/** Writes the roots from the innermost brackets on. Brackets without a root are square meanwhile. */
function writeRoots(statement) {
  const written = statement.replace(/(sqrt)?\(([^()]*)\)/g, (_, root, inside) =>
    root ? `{2}√{${inside}}` : `[${inside}]`,
  );
  if (written !== statement) return writeRoots(written);
  return written.replaceAll("[", "(").replaceAll("]", ")");
}

/** Typed by hand as the solver reads it: x^2, 1/x and sqrt(2) stand for {x}^{2}, {1}/{x} and √. */
const typed = (statement) =>
  writeRoots(statement)
    .replace(/<=/g, "≤")
    .replace(/>=/g, "≥")
    .replace(/</g, "＜")
    .replace(/>/g, "＞");

const indent = (words, mark) =>
  words
    .split("<br>")
    .map((line, i) => `${i === 0 ? mark : "    "} ${line}`)
    .join("\n");

function write(part) {
  if ("expression" in part) return part.expression;
  if ("graph" in part) return "    [graph]";
  if ("remark" in part) return indent(part.remark, "   ");
  if ("bubble" in part) return indent(part.bubble, "  o ");
  return part.accordion.map((words) => indent(words, "  + ")).join("\n");
}

for (const statement of statements) {
  for (const chosen of language === "all" ? ["en", "fr", "es"] : [language]) {
    state.preferredLanguage = chosen;
    const engine = new MathEngine();
    const isRead = engine.buildSolvedArray(typed(statement));
    const parts = isRead ? explain(engine.getSolvedArray()).parts : [{ remark: "(refused)" }];
    console.log(`\n## ${chosen} ${statement}\n${parts.map(write).join("\n")}`);
  }
}
