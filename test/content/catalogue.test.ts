/*
 * Holds the catalogue against what has to agree with it: the tabs on offer, the page, the picture
 * files and their texts. The sheets are also laid out at several widths, to see that their lines
 * fit. The films are gathered from lessons and past papers into a set, which the last two tests
 * share.
 */
import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { EXAM_THEMES } from "../../src/app/examThemes";
import { catalogue, type ThemeId } from "../../src/content/catalogue";
import { pictureTexts } from "../../src/content/pictureTexts";
import { toTaggedSheet } from "../../src/content/sheet";
import { TEXT_POS_X_INI } from "../../src/mathtext/layout";
import { mathText } from "../mathtext/mathText";

const themes = Object.entries(catalogue);
/** One lesson stands in two themes. */
const films = [
  ...new Set(themes.flatMap(([, { lessons, pastPaper }]) => [...lessons, pastPaper ?? []].flat())),
];

test("a sheet counts its bubbles, and numbers them from where it says", () => {
  const sheet = toTaggedSheet({ introduction: "Lis bien.", bubbles: ["a", "b"], firstLabel: 0 });
  // The match runs to the nearest "/font>" and leaves the size alone, so the check covers sizes
  // and texts but no other detail of the font tag.
  expect(sheet.replace(/<font=(\d+)px.*?\/font>/g, "[$1]")).toBe(
    "[26]2 bulles<br><br>[18]Lis bien.<br>" +
      "<bubble>[18]0) a</bubble><br><br><bubble>[18]1) b</bubble><br><br>",
  );
});

const sheets = themes.flatMap(([id, { essential }]) => (essential ? [{ id, essential }] : []));

test.each(sheets)("the sheet of $id fits every width", ({ essential }) => {
  for (const width of [150, 345, 900]) {
    const { lines, bubbles } = mathText(toTaggedSheet(essential), { width });
    expect(bubbles).toHaveLength(essential.bubbles.length);
    // The margin counts on both sides, so the widest line is held to the width less twice the
    // margin.
    expect(Math.max(...lines.map((line) => line.width))).toBeLessThanOrEqual(
      width - 2 * TEXT_POS_X_INI,
    );
  }
});

// One id contains U+0441, a Cyrillic letter that looks like a Latin c. Typed with the Latin letter
// it would be another key.
test.each<[ThemeId, number, number]>([
  ["BACS_reussir", 7, 7],
  ["BACS_exp", 12, 9],
  ["BACS_ln", 11, 10],
  ["BACS_limitesfonctions", 7, 21],
  ["BACS_derivation", 7, 12],
  ["BACS_suites", 18, 8],
  ["BACS_trigo", 7, 4],
  ["BACS_integration", 11, 14],
  ["BACS_nombrescomplexes", 12, 9],
  ["BACS_geometriecomplexe", 5, 5],
  ["BACS_espace", 15, 7],
  ["BACS_probasdiscretes", 14, 7],
  ["BACS_probabilites\u0441ontinues", 16, 19],
  ["BACS_algo", 0, 1],
  ["BACS_SPE_arithmetique", 0, 3],
  ["BACS_SPE_matrices", 0, 1],
])("%s has a sheet of %i bubbles and %i lessons", (theme, bubbles, lessons) => {
  expect(catalogue[theme].essential?.bubbles.length ?? 0).toBe(bubbles);
  expect(catalogue[theme].lessons).toHaveLength(lessons);
});

// Arrays are compared, so EXAM_THEMES must also keep the order of the catalogue.
test("the themes offer the tabs for which they have texts", () => {
  const offered = EXAM_THEMES.map(({ id, tabs }) => [
    id,
    tabs.includes("essential"),
    tabs.includes("annales"),
  ]);
  const held = themes.map(([id, { essential, pastPaper }]) => [id, !!essential, !!pastPaper]);
  expect(offered).toEqual(held);
});

test("each film has an id of its own, which no element of the page has", () => {
  const ids = films.map(({ video }) => video);
  const page = readFileSync("index.html", "utf8");
  // Filtering for the ids that break the rule makes a failure name them. The paths here are
  // relative, so the tests must run from the project's root.
  expect(ids.filter((id) => !/^[\w-]{11}$/.test(id) || page.includes(`id="${id}"`))).toEqual([]);
  // A lesson used in two themes passes because the set above merges it, which works as long as
  // both hold the same object.
  expect(new Set(ids).size).toBe(ids.length);
});

test("the descriptions show every picture that is drawn for them, and each has its words", () => {
  const shown = films.flatMap(({ description = "" }) => description.match(/\w+\.png/g) ?? []);
  const drawn = readdirSync("public/img/BACS").sort();
  // Compared as sorted lists without repeats, so a missing picture fails as much as a superfluous
  // one.
  expect([...new Set(shown)].sort()).toEqual(drawn);
  expect(Object.keys(pictureTexts).sort()).toEqual(drawn);
});
