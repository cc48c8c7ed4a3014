declare module "@sqlite.org/sqlite-wasm" {
  import type { Database } from "./database";

  export default function initSqlite(): Promise<{
    oo1: { JsStorageDb: new (storage: "local") => Database };
  }>;
}
