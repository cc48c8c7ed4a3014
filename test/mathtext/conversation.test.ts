/*
 * Checks how a text with accordions, bubbles and graph slots becomes numbered lines, and how those
 * lines change as blocks open and close. A test builds a model with mathText, flips a block with
 * toggle, then passes milliseconds to animate until the change is complete and it returns false. A
 * later updateModel lays the text out again but keeps what is open, whereas resetText forgets it.
 */
import { expect, test } from "vitest";
import type { Graph } from "../../src/engine/graphTypes";
import { Foldable } from "../../src/mathtext/elements";
import type { MathTextModel } from "../../src/mathtext/MathTextModel";
import { bubble, frac } from "../../src/mathtext/tags";
import { mathText, outline } from "./mathText";

const accordion = (text: string) => `<accordion>${text}</accordion><br>`;

/** Opens or closes what stands on a line; true when it is now open. */
function toggle(model: MathTextModel, line: number) {
  const [block] = model.lines[line].elements;
  if (block instanceof Foldable) block.toggle();
  return block instanceof Foldable && block.isOpen;
}

/**
 * Strips the position from the outline, so that the expectations are about structure and scale.
 */
const summary = (text: string) =>
  mathText(text).lines.map(({ elements, withinAccordion, withinBubble, scale }) => [
    outline(elements).replace(/@\d+/, ""),
    withinAccordion,
    withinBubble,
    scale,
  ]);

// An accordion's content follows its icon line and has scale 0 while it is closed. Bubbles count
// from 1 through the whole text, and 0 means none; b and c share the number 2 because one bubble
// holds both.
test("numbers accordions and bubbles, and folds accordions below their icons", () => {
  const text = `${accordion(`${bubble("a")}<br>${bubble("b<br>c")}`)}d<br>${bubble("e")}<br>`;
  expect(summary(text)).toEqual([
    ["accordion[]", false, 0, 1],
    ["a", true, 1, 0],
    ["b", true, 2, 0],
    ["c", true, 2, 0],
    ["d", false, 0, 1],
    ["e", false, 3, 1],
    ["|", false, 0, 1],
  ]);
});

test("draws bubbles around their lines", () => {
  const model = mathText(`${bubble("a<br>bcd")}<br>e<br>${accordion(bubble("f"))}`);
  const [first, last] = model.lines;
  const [{ y, h }] = model.bubbles;
  expect([y < first.posY - 20, y + h > last.posY + 0.35 * 27]).toEqual([true, true]);
  // The width follows the widest line: bcd is three characters of 13.5 pixels, so 40.5. Within the
  // accordion the bubble starts 10 pixels further right, and it isn't shown while that is closed.
  expect(model.bubbles).toEqual([
    { x: 33, y, w: 40.5, h, color: "#ffe862", show: true },
    expect.objectContaining({ x: 43, color: "#ff7067", show: false }),
  ]);
});

test("opens and closes an accordion in 300 ms, and remembers it", () => {
  const model = mathText(`${accordion("a<br>b")}c`);
  const frame = () => {
    const moved = model.animate(100);
    // False once nothing moves; otherwise the scale of b, which passes 1 on opening (1.13 after
    // 200 ms) before it settles.
    return moved && Math.round(model.lines[2].scale * 100) / 100;
  };
  const baseline = () => Math.round(model.lines[3].posY);
  const closed = baseline();
  const opened = closed + Math.round(2 * 1.25 * 27);
  expect(frame()).toBe(false);
  expect(toggle(model, 0)).toBe(true);
  expect([frame(), frame(), frame(), frame()]).toEqual([1, 1.13, 1, false]);
  expect(baseline()).toBe(opened);

  model.updateModel();
  expect(baseline()).toBe(opened);
  expect(toggle(model, 0)).toBe(false);
  expect([frame(), frame(), frame(), frame()]).toEqual([0.86, 0.63, 0, false]);
  expect(baseline()).toBe(closed);
});

test("what an accordion holds is as good as new however often it opens", () => {
  const model = mathText(accordion(`abc def ghi ${frac("1", "2")}`), { width: 200 });
  const opened = () => {
    toggle(model, 0);
    model.animate(100);
    model.animate(200);
    return model.lines.map(({ elements, posY, width }) => [outline(elements), posY, width]);
  };
  const first = opened();
  expect(first.map(([shown]) => shown)).toEqual([
    "accordion[]",
    "abc def @27",
    "ghi @27 frac[1@25, 2@25]",
    "|@27",
  ]);
  expect(opened()).not.toEqual(first);
  expect(opened()).toEqual(first);
  // The third call left the accordion open and the update keeps that, so the next call closes it
  // and the one after opens it.
  model.updateModel();
  expect(opened()).not.toEqual(first);
  expect(opened()).toEqual(first);
});

test("a new text forgets what was open", () => {
  const model = mathText(accordion("a"));
  toggle(model, 0);
  const text = model.textString;
  model.resetText();
  model.textString = text;
  model.updateModel();
  expect(model.lines[1].scale).toBe(0);
});

test("a graph grows to nearly the canvas width in five frames", () => {
  const model = mathText("");
  model.addGraphToModel({} as Graph);
  model.insertTaggedText("a<br><graph><br>b");
  model.updateModel();
  const [slot] = model.lines[1].elements;
  // The slot grows around its centre: 142.5 + 115 / 2 and 10 + 380 / 2 are both 200.
  expect(slot).toMatchObject({ posX: 142.5, posY: 96.75, width: 115, height: 80 });

  expect(toggle(model, 1)).toBe(true);
  const frames = Array.from({ length: 6 }, () => model.animate(16));
  expect(frames).toEqual([true, true, true, true, true, false]);
  expect(slot).toMatchObject({ posX: 10, posY: 96.75, width: 380, height: 152 });
});

test("a slot needs its graph", () => {
  expect(() => mathText("<graph><br>")).toThrow("No graph was added for the slot 0");
});
