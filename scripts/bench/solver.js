/*
 * Times the solver on the engine's own check cases and on two heavy statements. One engine serves
 * all the solves, and each figure is the median of repeated runs. The cases are solved once
 * untimed in the report, then measured and sorted to find the slowest.
 */
import { median } from "../measure.js";
import { loadModules } from "../modules.js";

const { MathEngine, engineCases } = await loadModules("solver", [
  "src/engine/MathEngine.ts",
  "src/engine/selfCheckCases.ts",
]);

const engine = new MathEngine();

/** What a solve usually takes, in milliseconds. */
function measure(statement, times) {
  const durations = Array.from({ length: times }, () => {
    const start = performance.now();
    engine.buildSolvedArray(statement);
    return performance.now() - start;
  });
  return median(durations);
}

/**
 * Numbers the terms from 1: a count of 2 that writes the number and x, joined by a plus, gives
 * 1x+2x.
 */
const repeat = (count, write, joiner) =>
  Array.from({ length: count }, (_, i) => write(i + 1)).join(joiner);

/** As long, as many times signs and as many brackets as the keyboard lets a pupil write. */
const largest = repeat(20, (i) => `${i}*(x+${i + 10})-{{x}^{2}}/{${i}}`, "+").padEnd(499, "+7x");

// Warms the code up; the times are thrown away.
for (const [statement] of engineCases) measure(statement, 10);
const durations = engineCases
  .map(([statement]) => ({ statement, ms: measure(statement, 21) }))
  .sort((a, b) => a.ms - b.ms);
/**
 * The sort is ascending, so the last one is the slowest.
 */
const slowest = durations.at(-1);
const show = (ms) => `${ms.toFixed(2)} ms`;

console.log(
  `solve, median of ${durations.length} statements: ${show(median(durations.map(({ ms }) => ms)))}`,
);
console.log(`solve, slowest: ${show(slowest.ms)} (${slowest.statement})`);
console.log(`solve, a statement of ${largest.length} characters: ${show(measure(largest, 5))}`);
const hard = repeat(12, (i) => `{1}/{x+${i}}`, "+");
console.log(`solve, a sum of 12 different fractions: ${show(measure(hard, 5))}`);
