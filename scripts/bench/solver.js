import { build } from "vite";

const folder = "dist/bench";
await build({
  configFile: false,
  logLevel: "error",
  build: {
    ssr: true,
    outDir: folder,
    copyPublicDir: false,
    rollupOptions: {
      input: { MathEngine: "src/engine/MathEngine.ts", cases: "src/engine/selfCheckCases.ts" },
    },
  },
});
const { MathEngine } = await import(`../../${folder}/MathEngine.js`);
const { engineCases } = await import(`../../${folder}/cases.js`);

const engine = new MathEngine();

/** The middle one of several solves, in milliseconds. */
function measure(statement, times) {
  const durations = Array.from({ length: times }, () => {
    const start = performance.now();
    engine.buildSolvedArray(statement);
    return performance.now() - start;
  });
  return durations.sort((a, b) => a - b)[Math.floor(times / 2)];
}

const repeat = (count, write, joiner) =>
  Array.from({ length: count }, (_, i) => write(i + 1)).join(joiner);

/** As long, as many times signs and as many brackets as the keyboard lets a pupil write. */
const largest = repeat(20, (i) => `${i}*(x+${i + 10})-{{x}^{2}}/{${i}}`, "+").padEnd(499, "+7x");

for (const [statement] of engineCases) measure(statement, 10);
const durations = engineCases
  .map(([statement]) => ({ statement, ms: measure(statement, 21) }))
  .sort((a, b) => a.ms - b.ms);
const median = durations[Math.floor(durations.length / 2)];
const slowest = durations.at(-1);
const show = (ms) => `${ms.toFixed(2)} ms`;

console.log(`solve, median of ${durations.length} statements: ${show(median.ms)}`);
console.log(`solve, slowest: ${show(slowest.ms)} (${slowest.statement})`);
console.log(`solve, a statement of ${largest.length} characters: ${show(measure(largest, 5))}`);
const hard = repeat(12, (i) => `{1}/{x+${i}}`, "+");
console.log(`solve, a sum of 12 different fractions: ${show(measure(hard, 5))}`);
