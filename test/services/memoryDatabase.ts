import { readFileSync } from "node:fs";
import { vi } from "vitest";
import type { Database } from "../../src/platform/database";

/** The same SQLite as in the browser, kept in memory. */
export async function openMemoryDatabase(): Promise<Database> {
  vi.stubGlobal("self", globalThis);
  vi.stubGlobal("location", new URL("http://localhost/"));
  vi.stubGlobal("sqlite3ApiConfig", { warn() {} });
  const { default: initSqlite } = await import("@sqlite.org/sqlite-wasm");
  const path = "node_modules/@sqlite.org/sqlite-wasm/sqlite-wasm/jswasm/sqlite3.wasm";
  const { oo1 } = await initSqlite({ wasmBinary: readFileSync(path) });
  return new oo1.DB(":memory:");
}

/** Lets every request made so far be answered. */
export const answers = () => new Promise((resolve) => setTimeout(resolve));
