/*
 * Compares the sound table with the files on disk: each path must exist under public, and the
 * voices must match the lines written in the JSON files. Paths are relative to the folder the
 * tests are run from.
 */
import { existsSync, readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { SOUND_PATHS } from "../../src/services/sounds";

const read = (folder: string, name: string) =>
  JSON.parse(readFileSync(`${folder}/${name}`, "utf8")) as Record<string, string>;

test("every sound has its file, and every voice the line that it says", () => {
  const folder = "art/voices";
  const lines = Object.assign(
    {},
    ...readdirSync(folder)
      .filter((name) => name.endsWith(".json"))
      .map((name) => read(folder, name)),
  );
  const missing = [...SOUND_PATHS.values()].filter((path) => !existsSync(`public/${path}`));
  expect(missing).toEqual([]);
  // Only sounds in a language folder are spoken. Comparing sorted ids catches both a voice without
  // a line and a line without a voice.
  const voices = [...SOUND_PATHS].filter(([, path]) => /\/(FR|EN|ES)\//.test(path));
  expect(voices.map(([id]) => id).sort()).toEqual(Object.keys(lines).sort());
});
