/*
 * Tests the storage and the usage counters built on it against an in-memory SQLite database, new
 * for each test. Writes and reads are queued without waiting, and their results are there only
 * after answers() has been awaited. A restart of the app is played by putting new objects on the
 * same database.
 */
import { beforeEach, expect, test, vi } from "vitest";
import type { Database } from "../../src/platform/database";
import { StorageManager } from "../../src/services/StorageManager";
import { UsageCounters } from "../../src/services/UsageCounters";
import { answers, openMemoryDatabase } from "./memoryDatabase";

let db: Database;

beforeEach(async () => {
  db = await openMemoryDatabase();
});

const storageOf = (database: Database) => new StorageManager(Promise.resolve(database));

/** A start of the app at that time. */
function start(time: number, database = db): UsageCounters {
  const storage = storageOf(database);
  storage.addEntry("STORAGE_SPACE_NAME__CONNECTION_TIME", String(time));
  return new UsageCounters(storage);
}

test("gives back what was written, unchanged and in order", async () => {
  const storage = storageOf(db);
  // The quotes would break a statement pasted together from strings, and the third text is a
  // beginning of the first, so a match by prefix would show.
  const texts = ["x'); DROP TABLE STORAGE_SPACE_NAME__STATEMENT; --", '{"x"}＜2', "x'); DROP"];
  for (const text of texts) storage.addEntry("STORAGE_SPACE_NAME__STATEMENT", text);

  const all = vi.fn();
  const first = vi.fn();
  storage.getAllEntries("STORAGE_SPACE_NAME__STATEMENT", all);
  storage.getFirstEntry("STORAGE_SPACE_NAME__STATEMENT", first);
  expect(all).not.toHaveBeenCalled();
  await answers();
  expect(all).toHaveBeenCalledWith(texts.map((data, i) => ({ id: i + 1, data })));
  expect(first).toHaveBeenCalledWith([{ id: 1, data: texts[0] }]);
});

test("never answers for a space without entries, nor without a database", async () => {
  const error = vi.spyOn(console, "error");
  const callback = vi.fn();
  storageOf(db).getAllEntries("STORAGE_SPACE_NAME__STATEMENT", callback);
  // With a rejected database promise, writes and reads must both end silently: no callback, no
  // console error and no unhandled rejection.
  const closed = new StorageManager(Promise.reject(new Error("no storage here")));
  closed.addEntry("STORAGE_SPACE_NAME__STATEMENT", "x=1");
  closed.getAllEntries("STORAGE_SPACE_NAME__STATEMENT", callback);
  await answers();
  expect(callback).not.toHaveBeenCalled();
  expect(error).not.toHaveBeenCalled();
});

test("counts solved statements from the very first start on", async () => {
  const counters = start(1000);
  await answers();
  expect(counters).toMatchObject({ dateOfFirstUse: 1000, nbTotalExploredStatements: null });
  counters.incrementAndUpdateCurrentTotalNbStatements("x=1");
  counters.incrementAndUpdateCurrentTotalNbStatements("x=2");
  await answers();
  expect(counters.nbTotalExploredStatements).toBe(2);

  const later = start(5000);
  // Called before the stored total has been awaited, yet it must give 2 + 1 = 3 and not start
  // again from nothing.
  later.incrementAndUpdateCurrentTotalNbStatements("x=3");
  await answers();
  expect(later).toMatchObject({ dateOfFirstUse: 1000, nbTotalExploredStatements: 3 });
});

test("doesn't count a statement that could not be stored, and tells the console", async () => {
  const error = vi.spyOn(console, "error").mockReturnValue();
  start(1000).incrementAndUpdateCurrentTotalNbStatements("x=1");
  await answers();
  // SQLite now refuses writes on this connection but still reads, so the second start finds the
  // one stored statement and the total stays 1.
  db.exec("PRAGMA query_only = 1");
  const counters = start(2000);
  counters.incrementAndUpdateCurrentTotalNbStatements("x=2");
  await answers();
  expect(counters.nbTotalExploredStatements).toBe(1);
  expect(error.mock.lastCall?.join()).toContain("readonly");
});
