/**
 * Types a small part of the SQLite package, so that its databases serve directly as the app's own
 * Database.
 */
declare module "@sqlite.org/sqlite-wasm" {
  import type { Database } from "./database";

  export default function initSqlite(options?: { wasmBinary: Uint8Array }): Promise<{
    oo1: {
      DB: new (filename: ":memory:") => Database;
      JsStorageDb: {
        new (storage: "local"): Database & { close(): void };
        clearStorage(storage: "local"): void;
      };
    };
  }>;
}
