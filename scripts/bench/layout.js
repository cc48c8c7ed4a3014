import { median } from "../measure.js";
import { loadModules } from "../modules.js";

const { MathEngine, explain, MathTextModel, toTaggedText } = await loadModules("layout", [
  "src/engine/MathEngine.ts",
  "src/explanation/explain.ts",
  "src/mathtext/MathTextModel.ts",
  "src/mathtext/script.ts",
]);

const engine = new MathEngine();
engine.buildSolvedArray("{x}/{2}+{x}/{3}=5*(2-x)");
const { parts } = explain(engine.getSolvedArray());
const plain = parts.filter((part) => !("graph" in part));
const bare = plain.map((part) => ("expression" in part ? { ...part, marks: [] } : part));

/** Every character is half as wide as high. */
const view = {
  canvas: { width: 345 },
  // Reads the size at the start of the font: at 20 pixels, 3 characters are 30 wide.
  measureText: (font, text) => (Number.parseInt(font, 10) / 2) * text.length,
};

function layOut(script) {
  const model = new MathTextModel(view, false);
  for (const part of script) model.insertTaggedText(toTaggedText(part));
  model.updateModel();
  return model;
}

/** The middle one of many layouts of each script, taken in turn, in milliseconds. */
function compare(scripts, times) {
  const durations = scripts.map(() => []);
  for (let i = 0; i < times; i++) {
    for (const [k, script] of scripts.entries()) {
      const start = performance.now();
      layOut(script);
      durations[k].push(performance.now() - start);
    }
  }
  return durations.map(median);
}

// These results are dropped: the run warms the code up, so that compiling it weighs less on the
// timings below.
compare([plain, bare], 100);
const [marked, unmarked] = compare([plain, bare], 300);
const count = plain.flatMap((part) => part.marks ?? []).length;
/**
 * For example, 3 ms with marks against 2 ms without gives 50.
 */
const growth = Math.round(100 * (marked / unmarked - 1));
console.log(
  `laying out ${layOut(plain).lines.length} lines: ${unmarked.toFixed(2)} ms, with ${count} marks ${growth} % more`,
);
