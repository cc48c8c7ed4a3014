import type { StorageManager } from "./StorageManager";

/**
 * How long and how much the app has been used. Made after this start's own connection time is
 * stored, so that the very first start finds itself.
 */
export class UsageCounters {
  /** In milliseconds since 1970; -1 until the database has answered. */
  dateOfFirstUse = -1;
  /** How many statements were ever solved here; null until the database has answered. */
  nbTotalExploredStatements: number | null = null;

  constructor(private readonly storage: StorageManager) {
    storage.getFirstEntry("STORAGE_SPACE_NAME__CONNECTION_TIME", ([first]) => {
      if (first) this.dateOfFirstUse = Number(first.data);
    });
    this.countStatements();
  }

  /** Call it once for each statement that was solved, with the engine's input string. */
  incrementAndUpdateCurrentTotalNbStatements(statement: string): void {
    this.storage.addEntry("STORAGE_SPACE_NAME__STATEMENT", statement);
    this.countStatements();
  }

  private countStatements(): void {
    this.storage.getAllEntries("STORAGE_SPACE_NAME__STATEMENT", (statements) => {
      this.nbTotalExploredStatements = statements.length;
    });
  }
}
