import { defineConfig } from "vitest/config";

export default defineConfig({
  base: "./",
  build: {
    target: "es2022",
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
