/*
 * Gathers the films of the lesson files and past papers, then checks their ids against the page
 * and their pictures against the image folder.
 */
import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { pastPapers } from "../../src/content/pastPapers";
import type { Film, Lesson } from "../../src/content/theme";

const files = import.meta.glob<Record<string, Lesson[]>>("../../src/content/lessons/*.ts", {
  eager: true,
});
/**
 * The path is cut down to the file's name, under which the lessons must be exported. With another
 * name the lookup gives undefined, and reading the film's id would throw.
 */
const lessons = Object.entries(files).flatMap(
  ([path, file]) => file[path.replace(/.*\/|\.ts$/g, "")],
);
const films: Film[] = [...new Set([...lessons, ...(Object.values(pastPapers) as Film[])])];

test("each film has an id of its own, which no element of the page has", () => {
  const ids = films.map(({ video }) => video);
  const page = readFileSync("index.html", "utf8");
  expect(ids.filter((id) => !/^[\w-]{11}$/.test(id) || page.includes(`id="${id}"`))).toEqual([]);
  expect(new Set(ids).size).toBe(ids.length);
});

test("the descriptions show every picture that is drawn for them, and no other", () => {
  const shown = films.flatMap(({ description = "" }) => description.match(/\w+\.png/g) ?? []);
  expect([...new Set(shown)].sort()).toEqual(readdirSync("public/img/BACS").sort());
});
