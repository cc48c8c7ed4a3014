import { state } from "../state";
import {
  STORAGE_SPACE_NAME__CONNECTION_TIME,
  STORAGE_SPACE_NAME__STATEMENT,
  type StorageManager,
} from "./StorageManager";

/**
 * Keeps `DATE_OF_FIRST_USE` and `NB_TOTAL_EXPLORED_STATEMENTS`. Made after this start's own
 * connection time is stored, so that the very first start finds itself.
 */
export class UsageCounters {
  constructor(private readonly storage: StorageManager) {
    storage.getFirstEntry(STORAGE_SPACE_NAME__CONNECTION_TIME, ([first]) => {
      if (first) state.DATE_OF_FIRST_USE = Number(first.data);
    });
    this.countStatements();
  }

  /** Call it once for each statement that was solved, with the engine's input string. */
  incrementAndUpdateCurrentTotalNbStatements(statementPureString: string): void {
    this.storage.addEntry(STORAGE_SPACE_NAME__STATEMENT, statementPureString);
    this.countStatements();
  }

  private countStatements(): void {
    this.storage.getAllEntries(STORAGE_SPACE_NAME__STATEMENT, (statements) => {
      state.NB_TOTAL_EXPLORED_STATEMENTS = statements.length;
    });
  }
}
