/** A local SQL database. Each call is carried out at once and throws when it fails. */
export interface Database {
  exec(sql: string, options?: { bind: readonly string[] }): void;
  selectObjects<Row>(sql: string): Row[];
  /** Undoes everything that the work did when it throws. */
  transaction(work: () => void): void;
}

/**
 * Opens the database that the browser keeps for this page. It comes after everything that the page
 * itself loads, so that no pupil waits for it.
 */
export async function openDatabase(): Promise<Database> {
  // Where the page may keep nothing, this fails before the database's code is fetched.
  localStorage.getItem("");
  if (document.readyState !== "complete") {
    await new Promise((resolve) => window.addEventListener("load", resolve, { once: true }));
  }
  const { default: initSqlite } = await import("@sqlite.org/sqlite-wasm");
  // It would warn at each start of a kind of storage that only workers can use.
  Object.assign(globalThis, { sqlite3ApiConfig: { warn() {} } });
  const { oo1 } = await initSqlite();
  return new oo1.JsStorageDb("local");
}
