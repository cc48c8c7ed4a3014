import { spawnSync } from "node:child_process";
import { findChromium, installChromium, installPackages } from "./install.js";

installPackages();
installChromium();
const chromium = findChromium();
const env = chromium ? { ...process.env, CHROMIUM: chromium } : process.env;

const steps = [
  ["biome", "check", "--error-on-warnings", "."],
  ["tsc", "--noEmit"],
  ["vite", "build", "--logLevel", "warn"],
  ["vitest", "run"],
];
for (const [tool, ...options] of steps) {
  const { status } = spawnSync(`node_modules/.bin/${tool}`, options, { stdio: "inherit", env });
  if (status !== 0) process.exit(status ?? 1);
}
