/*
 * Checks which message is offered to the user, and when, by running the manager on an in-memory
 * database with a clock that the tests move by hand. The tests put shown messages and usage
 * numbers in place first, then start a manager, wait for the storage to answer and call update.
 * What was offered is read back from the mocked page. The clock, the usage object and the page are
 * shared, so they are set again for each test.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { MessageToUserManager } from "../../src/services/MessageToUserManager";
import { MESSAGES } from "../../src/services/messages";
import { StorageManager } from "../../src/services/StorageManager";
import { TTget } from "../../src/text/translations";
import { answers, openMemoryDatabase } from "./memoryDatabase";

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const FIRST_USE = 1_000_000;

const usage: ConstructorParameters<typeof MessageToUserManager>[1] = {
  dateOfFirstUse: FIRST_USE,
  nbTotalExploredStatements: null,
};
const page = { offer: vi.fn(), hideBar: vi.fn() };
let storage: StorageManager;
let now: number;

beforeEach(async () => {
  storage = new StorageManager(Promise.resolve(await openMemoryDatabase()));
  page.offer.mockClear();
  usage.dateOfFirstUse = FIRST_USE;
  usage.nbTotalExploredStatements = null;
});

/** A start of the app, so long after the first use. */
async function start(age: number): Promise<MessageToUserManager> {
  // Managers read the time through the closure, so a later change of now also moves the clock of a
  // manager already started.
  now = FIRST_USE + age;
  const manager = new MessageToUserManager(storage, usage, () => now, page);
  await answers();
  return manager;
}

/** The message that is on offer, by its place in the list. */
function offered(): number {
  // Without a call to offer the text is undefined, nothing matches and the result is -1, which the
  // table uses for "nothing due".
  const text = page.offer.mock.lastCall?.[1];
  return MESSAGES.findIndex(({ messageKey }) => TTget(messageKey) === text);
}

test.each([
  { age: 2 * MINUTE, statements: 0, shown: [], due: -1 },
  { age: 2 * MINUTE + 1, statements: 0, shown: [], due: 0 },
  { age: DAY, statements: 2, shown: [0], due: -1 },
  { age: 60 * DAY, statements: null, shown: [0, 1, 3], due: 2 },
  { age: 60 * DAY, statements: 3, shown: [0, 1], due: 11 },
  { age: 60 * DAY, statements: 15, shown: [0, 11], due: 12 },
  { age: 60 * DAY, statements: 99, shown: MESSAGES.keys(), due: -1 },
])("offers message $due to a pupil of $age ms and $statements statements", async (pupil) => {
  for (const id of pupil.shown) {
    storage.addEntry("STORAGE_SPACE_NAME__SHOWN_MESSAGE_TO_USER", String(id));
  }
  usage.nbTotalExploredStatements = pupil.statements;
  (await start(pupil.age)).update();
  expect(offered()).toBe(pupil.due);
});

test("offers nothing before the date of first use is known", async () => {
  usage.dateOfFirstUse = -1;
  (await start(60 * DAY)).update();
  expect(page.offer).not.toHaveBeenCalled();
});

test("shows a message once, and for at least two seconds", async () => {
  const manager = await start(2 * DAY);
  manager.update();
  expect([manager.show(), manager.show()]).toEqual([true, false]);
  now += 1999;
  expect(manager.dismiss()).toBe(false);
  now += 1;
  expect(manager.dismiss()).toBe(true);

  // 2000 + 300,000 - 2001 = 299,999 ms since show, so message 0 is still the last one offered. One
  // more millisecond completes five minutes, counted from show and not from dismiss.
  now += 5 * MINUTE - 2001;
  manager.update();
  expect(offered()).toBe(0);
  now += 1;
  manager.update();
  expect(offered()).toBe(1);

  (await start(2 * DAY)).update();
  expect(offered()).toBe(1);
});
