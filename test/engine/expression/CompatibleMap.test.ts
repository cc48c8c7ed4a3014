/*
 * Pins down the order of visits of a map whose number and text keys are one, so that 12 and "12"
 * meet.
 */
import { expect, test } from "vitest";
import { CompatibleMap } from "../../../src/engine/expression/CompatibleMap";

test("visits whole numbers first, in ascending order, then texts as they came", () => {
  const map = new CompatibleMap<number>();
  // 4294967295 is 2^32-1, one more than the largest array index, so it is placed among the texts.
  const keys = [12, "07", "b", 3, "constructor", 4294967295, "a", 7, -1, "__proto__"];
  for (const [i, key] of keys.entries()) map.set(key, i);
  map.set("b", 20);
  map.remove("07");
  // Removed and set again, "07" goes last, whereas "b" kept its place.
  map.set("07", 30);
  const texts = ["b", "constructor", "4294967295", "a", "-1", "__proto__", "07"];
  expect(map.keys()).toEqual(["3", "7", "12", ...texts]);
  expect(map.values()).toEqual([3, 7, 0, 20, 4, 5, 6, 8, 9, 30]);
  expect([map.get("12"), map.has(7), map.has("toString"), map.size()]).toEqual([
    0,
    true,
    false,
    10,
  ]);
});
