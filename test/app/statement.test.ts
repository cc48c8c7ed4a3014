/*
 * Checks which keys may change the statement, given its tagged text and the place of the cursor in
 * it. The mocked controller hands out whatever text a test sets and records what is written, so a
 * refused key shows as an empty list. The page and the mode are set up anew before each test.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { app } from "../../src/app/mode";
import { pressKeyRandom, writeCharacter } from "../../src/app/statement";
import { RANDOM_STATEMENTS_MAP } from "../../src/services/randomStatements";
import { fakePage } from "./fakePage";

vi.stubGlobal("navigator", { userAgent: "" });

/**
 * Hoisted because the mock factory below runs before the imports, and needs this object by then.
 * getTaggedText reads the text when called, so a test can set it at any time.
 */
const controller = vi.hoisted(() => ({
  text: "",
  getTaggedText: () => controller.text,
  getPureTextString: () => "",
  writeText: vi.fn(),
  resetText: vi.fn(),
  writeTaggedText: vi.fn(),
  updateModel: vi.fn(),
}));
vi.mock("../../src/app/mathTexts", () => ({ mathTextControllerStatement: controller }));

const written = () => controller.writeText.mock.calls.flat();

beforeEach(() => {
  fakePage();
  vi.clearAllMocks();
  controller.text = "<cursor>";
  app.mode = "STATEMENT_WRITING";
});

// The limits are seen from both sides: 499 characters still take a key, 500 don't, and 19 brackets
// pass where 20 fail. Four closed fractions don't count against a new one, four open ones do.
test.each([
  ["1", "x".repeat(499), true],
  ["1", "x".repeat(500), false],
  ["1", "()".repeat(10), false],
  ["ln", `${"()".repeat(9)}(`, true],
  ["1", "×".repeat(20), false],
  ["²", "x<pow>2</pow><cursor>", false],
  ["^", "x<cursor><pow>2</pow>", false],
  ["^", "x<pow><cursor></pow>", false],
  ["exp", "x<pow><cursor></pow>", true],
  ["+", "x<pow>2</pow><cursor>", true],
  // A structure stands only so deep in others of its kind.
  ["/", `${"<frac>".repeat(3)}<cursor>`, true],
  ["/", `${"<frac>".repeat(4)}<cursor>`, false],
  ["/", `${"<frac>".repeat(4)}${"1^2</frac>".repeat(4)}<cursor>`, true],
  ["sqrt", `${"<root>classicalsqrt%".repeat(3)}<cursor>`, false],
  ["²", "x<pow>y<pow>z<cursor>", false],
  ["^", "x<pow>y<pow>z<cursor>", true],
])("the key %j on %j: %j", (key, statement, isAccepted) => {
  controller.text = statement;
  writeCharacter(key);
  expect(written()).toEqual(isAccepted ? [key] : []);
});

test("keys write in writing mode alone", () => {
  app.mode = "DISPLAY_CURRENT_EXPLANATION_STEP";
  writeCharacter("1");
  expect(written()).toEqual([]);
});

test("the random key moves on from the statement that it wrote last", () => {
  fakePage({ math_theme_select: "BACS_suites" });
  const statements = RANDOM_STATEMENTS_MAP.BACS_suites;
  // The very first statement of a run is never the last of its list: 0 is drawn again.
  const draws = [0, 1, 3, 3, 0].map((drawn) => drawn / statements.length);
  for (let press = 0; press < 4; press++) pressKeyRandom(() => draws.shift() as number);
  expect(written()).toEqual([0, 0, 2, 3].map((index) => statements[index]));
});
