import { execSync } from "node:child_process";
import { existsSync } from "node:fs";

const run = (command) => execSync(command, { stdio: "inherit" });

/** Brings in the packages of the lock file where they are missing, also those that build the app. */
export function installPackages() {
  if (!existsSync("node_modules/vite/package.json")) run("npm ci --include=dev");
}

/** The Chromium that the page's tests use: a setting, or one found on the PATH. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of ["chromium", "chromium-browser", "google-chrome"]) {
    for (const folder of (process.env.PATH ?? "").split(":")) {
      if (existsSync(`${folder}/${name}`)) return `${folder}/${name}`;
    }
  }
  return undefined;
}

/** Installs Chromium from the system's packages where they allow it. */
export function installChromium() {
  if (findChromium() || process.getuid?.() !== 0 || !existsSync("/usr/bin/apt-get")) return;
  run("apt-get update -qq");
  run("DEBIAN_FRONTEND=noninteractive apt-get install -y -qq chromium > /dev/null");
}
