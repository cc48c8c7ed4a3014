/*
 * Runs the checks in order and stops at the first that fails, passing on its exit code.
 */
import { spawnSync } from "node:child_process";
import { installChromium, installPackages } from "./install.js";

installPackages();
installChromium();

const steps = [
  ["biome", "check", "--error-on-warnings", "."],
  ["tsc", "--noEmit"],
  ["vite", "build", "--logLevel", "warn"],
  ["vitest", "run"],
];
for (const [tool, ...options] of steps) {
  const { status } = spawnSync(`node_modules/.bin/${tool}`, options, { stdio: "inherit" });
  // The status is null when a tool could not start or was killed by a signal, which counts as 1.
  if (status !== 0) process.exit(status ?? 1);
}
