import { type Database, openDatabase } from "../platform/database";

/** A storage space has a table of the same name, made by the first row written to it. */
type StorageSpace =
  /** One row for each start of the app: its time. */
  | "STORAGE_SPACE_NAME__CONNECTION_TIME"
  /** One row for each solved statement: the engine's input string. */
  | "STORAGE_SPACE_NAME__STATEMENT"
  /** One row for each message that was shown: its id. */
  | "STORAGE_SPACE_NAME__SHOWN_MESSAGE_TO_USER";

interface StoredEntry {
  id: number;
  data: string;
}

type EntriesCallback = (entries: StoredEntry[]) => void;

/**
 * Lists of texts that outlive the app. Requests return at once and are carried out later, one after
 * another in the order made. One that fails is dropped: it changes nothing, never calls back, and the
 * console tells of it.
 */
export class StorageManager {
  constructor(private readonly opening: Promise<Database> = openDatabase()) {}

  addEntry(space: StorageSpace, data: string): void {
    this.request((db) =>
      db.transaction(() => {
        db.exec(
          `CREATE TABLE IF NOT EXISTS ${space} (id INTEGER NOT NULL PRIMARY KEY AUTOINCREMENT, data TEXT NOT NULL)`,
        );
        db.exec(`INSERT INTO ${space} (data) VALUES (?)`, { bind: [data] });
      }),
    );
  }

  getAllEntries(space: StorageSpace, callback: EntriesCallback): void {
    this.select(`SELECT * FROM ${space}`, callback);
  }

  /** Hands over the first entry ever written to the space, as a list of one. */
  getFirstEntry(space: StorageSpace, callback: EntriesCallback): void {
    this.select(`SELECT * FROM ${space} WHERE id = 1`, callback);
  }

  /** For debugging, as the next one: nothing in the app calls them. */
  dbgDropTable(space: StorageSpace): void {
    this.request((db) => db.exec(`DROP TABLE ${space}`));
  }

  dbgTestTable(space: StorageSpace): void {
    this.getAllEntries(space, (entries) =>
      alert(entries.map(({ id, data }) => `${data} (${id})`).join("\n")),
    );
  }

  private select(sql: string, callback: EntriesCallback): void {
    this.request((db) => db.selectObjects<StoredEntry>(sql), callback);
  }

  private async request<Result>(
    work: (db: Database) => Result,
    callback: (result: Result) => void = () => {},
  ): Promise<void> {
    // Where the page may keep nothing, there is none.
    const db = await this.opening.catch(() => undefined);
    if (!db) return;
    let result: Result;
    try {
      result = work(db);
    } catch (failure) {
      if (!isOfEmptySpace(failure)) console.error(failure);
      return;
    }
    callback(result);
  }
}

/** Whether nothing was ever written to the space that was asked for. */
const isOfEmptySpace = (failure: unknown) =>
  /no such table: STORAGE_SPACE_NAME__/.test(String(failure));
