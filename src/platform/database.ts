/** A local SQL database. Each call is carried out at once and throws when it fails. */
export interface Database {
  exec(sql: string, options?: { bind: readonly string[] }): void;
  selectObjects<Row>(sql: string): Row[];
  /** Undoes everything that the work did when it throws. */
  transaction(work: () => void): void;
}

/**
 * Opens the database that the browser keeps for this page. It comes after everything that the page
 * itself loads, so that no pupil waits for it. A damaged one gives way to an empty one.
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
  const database = new oo1.JsStorageDb("local");
  if (!isDamaged(database)) return database;
  console.warn("The stored data were damaged: they begin anew");
  database.close();
  oo1.JsStorageDb.clearStorage("local");
  return new oo1.JsStorageDb("local");
}

/** SQLite's words for a file that is corrupt, or no database. Any other failure may pass. */
const DAMAGE = /result code (11|26):/;

function isDamaged(database: Database): boolean {
  try {
    const [answer] = database.selectObjects<{ quick_check: string }>("PRAGMA quick_check(1)");
    return answer.quick_check !== "ok";
  } catch (failure) {
    return DAMAGE.test(String(failure));
  }
}
