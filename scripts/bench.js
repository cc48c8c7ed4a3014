/*
 * Runs the benchmarks in name order, each awaited so that their timings don't overlap.
 */
import { readdirSync } from "node:fs";
import { installChromium, installPackages } from "./install.js";

installPackages();
installChromium();
for (const file of readdirSync("scripts/bench").sort()) {
  if (file.endsWith(".js")) await import(`./bench/${file}`);
}
