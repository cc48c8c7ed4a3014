import { defineConfig } from "vitest/config";

export default defineConfig({
  base: "./",
  build: {
    // A pupil's phone may be of 2021.
    target: ["chrome90", "firefox91", "safari15"],
    rolldownOptions: { input: ["index.html", "start.html", "film.html"] },
  },
  optimizeDeps: { exclude: ["@sqlite.org/sqlite-wasm"] },
  test: {
    include: ["test/**/*.test.ts"],
    // A busy machine may take its time.
    testTimeout: 60_000,
    hookTimeout: 60_000,
  },
});
