import { expect, test, vi } from "vitest";
import type { Graph } from "../../src/engine/graphTypes";
import { GraphDrawing } from "../../src/mathtext/GraphDrawing";
import { bubble } from "../../src/mathtext/tags";
import { mathText, outline } from "./mathText";

const accordion = (text: string) => `<accordion>${text}</accordion><br>`;

const summary = (text: string) =>
  mathText(text).lines.map(({ elements, withinAccordion, withinBubble, heightPercentage }) => [
    outline(elements).replace(/@\d+/, ""),
    withinAccordion,
    withinBubble,
    heightPercentage,
  ]);

test("numbers accordions and bubbles, and folds accordions below their icons", () => {
  const text = `${accordion(`${bubble("a")}<br>${bubble("b<br>c")}`)}d<br>${bubble("e")}<br>`;
  expect(summary(text)).toEqual([
    ["accordion[]", 0, 0, 1],
    ["a", 1, 1, 0],
    ["b", 2, 2, 0],
    ["c", 3, 2, 0],
    ["d", 0, 0, 1],
    ["e", 0, 3, 1],
    ["|", 0, 0, 1],
  ]);
});

test("draws bubbles around their lines", () => {
  const model = mathText(`${bubble("a<br>bcd")}<br>e<br>${accordion(bubble("f"))}`);
  const [first, last] = model.lines;
  const [{ y, h }] = model.bubbles;
  expect([y < first.posY - 20, y + h > last.posY + 0.35 * 27]).toEqual([true, true]);
  expect(model.bubbles).toEqual([
    { x: 33, y, w: 40.5, h, color1: "#ffe862", show: true },
    expect.objectContaining({ x: 43, color1: "#ff7067", show: false }),
  ]);
});

test("opens and closes an accordion in 300 ms, and remembers it", () => {
  const model = mathText(`${accordion("a<br>b")}c`);
  const frame = () => {
    const moved = model.incrementAnimationCoeffsofAccordionsAndUpdateWhatsNecessary(100);
    return moved && Math.round(model.lines[2].heightPercentage * 100) / 100;
  };
  const baseline = () => Math.round(model.lines[3].posY);
  const closed = baseline();
  const opened = closed + Math.round(2 * 1.25 * 27);
  expect(frame()).toBe(false);
  expect(model.onOffAccordion(0)).toBe(true);
  expect([frame(), frame(), frame(), frame()]).toEqual([1, 1.13, 1, false]);
  expect(baseline()).toBe(opened);

  model.update();
  expect(baseline()).toBe(opened);
  expect(model.onOffAccordion(0)).toBe(false);
  expect([frame(), frame(), frame(), frame()]).toEqual([0.86, 0.63, 0, false]);
  expect(baseline()).toBe(closed);
});

test("only a new statement forgets what was open", () => {
  const model = mathText(accordion("a"));
  const rewrite = (keep?: boolean) => {
    const text = model.textString;
    model.resetText(keep);
    model.textString = text;
    model.update();
    return model.lines[1].heightPercentage;
  };
  model.onOffAccordion(0);
  expect([rewrite(true), rewrite(), rewrite(false)]).toEqual([1, 1, 0]);
});

test("a graph grows to nearly the canvas width in five frames, and has graduations only then", () => {
  const graph = new GraphDrawing({} as Graph);
  const placed = vi.spyOn(graph, "updateRectangleInCanvas");
  const graduated = vi.spyOn(graph, "addScalingAnnots").mockImplementation(() => {});
  const model = mathText("");
  model.addGraph(graph);
  model.insertTaggedText("a<br><graph><br>b");
  model.update();
  expect(placed).toHaveBeenLastCalledWith(142.5, 115, 96.75, 80);

  expect(model.onOffGraph(0)).toBe(true);
  const frames = Array.from({ length: 6 }, () => {
    const moved = model.incrementAnimationCoeffsofGraphsAndUpdateWhatsNecessary();
    return [moved, graduated.mock.calls.length];
  });
  expect(frames).toEqual([
    [true, 0],
    [true, 0],
    [true, 0],
    [true, 0],
    [true, 1],
    [false, 1],
  ]);
  expect(placed).toHaveBeenLastCalledWith(10, 380, 96.75, 152);
});

test("a slot needs its graph", () => {
  expect(() => mathText("<graph><br>")).toThrow("No graph was added for the slot 0");
});
