/*
 * Drives the controller of a text canvas the way a page would: write a tagged script, lay it out,
 * serve animation frames and tap on it. The helper show wires two recording canvases to a
 * controller and keeps the time of the latest frame, which its taps reuse as their own time. Tests
 * then look at what was drawn, at the tagged text with its cursor, or at the events reported. A
 * frame draws only when the controller has asked for it, so the true or false returned by frame is
 * itself checked throughout.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { MATHS } from "../../src/mathtext/fonts";
import { MathTextController } from "../../src/mathtext/MathTextController";
import { recordingCanvas } from "./recordingCanvas";

/**
 * The three callbacks are shared by all the tests, so their recorded calls must be cleared before
 * each one.
 */
const events = { heightChanged: vi.fn(), accordionToggled: vi.fn(), bubbleTapped: vi.fn() };

// The window is made tall enough here for short texts to fit; the last test lowers it. The empty
// Image class lets code construct images without a browser loading them.
beforeEach(() => {
  vi.clearAllMocks();
  vi.stubGlobal("innerHeight", 800);
  vi.stubGlobal("Image", class {});
});

/** A text as the frame loop shows it, from its first frame at the time 1000. */
function show(text: string, { writable = false, width = 400 } = {}) {
  const { canvas, context } = recordingCanvas(width, 20);
  const layer = recordingCanvas(width, 20);
  const controller = new MathTextController(canvas, layer.canvas, writable, events);
  controller.writeTaggedText(MATHS + text);
  // Writing alone shows nothing: the script has to be laid out before a frame asks for a drawing.
  controller.updateModel();

  let now = 0;
  /** Serves one frame; true when it drew. */
  const frame = (time: number) => {
    now = time;
    controller.animate(time);
    const isAsked = controller.redraw.text === true;
    // The requests are read first and emptied before drawing, so one that is raised during the
    // drawing survives until the next frame. Without the reset, each later frame would seem to ask
    // again.
    controller.redraw = {};
    if (isAsked) {
      canvas.clear();
      controller.drawCanvas1(writable);
    }
    return isAsked;
  };
  frame(1000);

  // A tap bears the time of the latest frame, so the durations in the tests below count from that
  // frame and not from the next.
  const tap = (x: number, y: number) => controller.click({ clientX: x, clientY: y + 3 }, now);
  /** Taps so far to the right of where a text was drawn, on the middle of its letters. */
  const tapOn = (drawn: string, right: number) => {
    // The text must equal a whole drawn run, such as 2+x, and the first match is taken. A run that
    // was not drawn makes the destructuring throw.
    const { x, y } = context.texts.find(({ text: found }) => found === drawn)!;
    tap(x + right, y - 8);
  };
  return { controller, canvas, context, layer, frame, tap, tapOn };
}

describe("frames", () => {
  test("the canvas and its layer take the text's height, and rest is not drawn", () => {
    // The canvases start 20 pixels high, so the 123 expected below shows that both were adapted to
    // the text.
    const { canvas, layer, frame, controller } = show("x=2");
    expect([canvas.height, layer.canvas.height]).toEqual([123, 123]);
    expect(events.heightChanged).toHaveBeenCalledExactlyOnceWith(123);
    expect(frame(1016)).toBe(false);
    // Resizing from outside calls for a new drawing, although the text hasn't changed.
    canvas.resize(400, 20);
    expect(frame(1032)).toBe(true);
    controller.resetText();
    expect(frame(1048)).toBe(true);
    expect([canvas.height, layer.canvas.height]).toEqual([0, 0]);
  });

  test("a script is shown once it is laid out", () => {
    const { controller, context, frame } = show("x");
    // This text is added to what was written before, as the drawn x and ln show, but the frame
    // stays idle until updateModel has run.
    controller.writeTaggedText("<br>ln");
    expect(frame(1016)).toBe(false);
    controller.updateModel();
    expect(frame(1032)).toBe(true);
    expect(context.texts.map(({ text }) => text)).toEqual(["x", "ln"]);
  });
});

describe("drawing", () => {
  // Plain objects inherit a property named constructor, so a lookup keyed by the text could find
  // it by mistake and shift the line.
  test("a text stands on its line whatever it reads", () => {
    const heightOf = (text: string) => show(text).context.texts[0].y;
    expect(heightOf("constructor")).toBe(heightOf("x"));
  });

  test("structures show where to write when they are edited", () => {
    expect(show("<frac>1^23</frac>").context.fills).toHaveLength(0);
    // The colours are those of the backgrounds behind the editable places. The same fraction has
    // none of them when the text is read only.
    const colors = (text: string) =>
      show(text, { writable: true }).context.fills.map(({ color }) => color);
    expect(colors("<frac>1^23</frac>").slice(0, 2)).toEqual(["#F5FFFF", "#FFFBF5"]);
    expect(colors("x<pow><cursor></pow>")[0]).toBe("#E4F5FA");
  });

  test("the bars of neighbours don't meet the sign between them", () => {
    const [left, right] = show("<frac>1^2</frac>-<frac>1^3</frac>").context.strokes;
    const signWidth = 13.5;
    // The gap runs from the right end of the first bar to the left end of the second, and must
    // exceed the sign's own width by more than 6 pixels.
    expect(right.points[0][0] - left.points[1][0]).toBeGreaterThan(signWidth + 6);
  });

  test("the wide signs of a text are drawn as the plain ones that the font has", () => {
    expect(show("1＜x").context.texts[0].text).toBe("1<x");
  });

  test("≤ and ≥ are the font's own signs, raised over a bar", () => {
    const { texts, strokes } = show("1≤x≥").context;
    expect(texts.map(({ text }) => text)).toEqual(["1", "<", "x", ">"]);
    const [one, sign, x] = texts;
    // A smaller y is higher up: the sign is raised above the baseline of the 1, and its bar lies
    // below the sign.
    expect(sign.y).toBeLessThan(one.y);
    const [left, right] = strokes[0].points;
    expect(left[0]).toBeGreaterThan(sign.x);
    expect(right[0]).toBeLessThan(x.x + 2);
    expect(left[1]).toBeGreaterThan(sign.y);
  });

  test("brackets mirror each other and are no letters", () => {
    const { context } = show("(x)");
    expect(context.texts.map(({ text }) => text)).toEqual(["x"]);
    // The middle point of each stroke is the outermost bend of the bracket. The text starts at 33
    // with letters 13.5 wide, so 0.7 and 2.3 letters are equally far from the centre of (x) at
    // 1.5.
    const [opening, closing] = context.strokes.map(({ points }) => points[1]);
    expect(opening[0]).toBeCloseTo(33 + 0.7 * 13.5);
    expect(closing[0]).toBeCloseTo(33 + 2.3 * 13.5);
    expect(closing[1]).toBeCloseTo(opening[1]);
  });
});

describe("taps on the statement", () => {
  // A letter is 13.5 wide, so its middle is at 6.75: a tap at 6 puts the cursor before the 2 and
  // one at 8 after it. Taps beyond the ends go to the nearest end. Beside a fraction or a root,
  // the distance decides between a place inside and one outside: 10 pixels left of the numerator
  // is still inside, 28 is before the whole fraction.
  test.each([
    ["2+x", "2+x", 6, "<cursor>2+x"],
    ["2+x", "2+x", 8, "2<cursor>+x"],
    ["2+x", "2+x", 300, "2+x<cursor>"],
    ["2+x", "2+x", -20, "<cursor>2+x"],
    ["<frac>1^x</frac>=5", "x", 10, "<frac>1^x<cursor></frac>=5"],
    ["<frac>1^x</frac>=5", "1", -10, "<frac><cursor>1^x</frac>=5"],
    ["<frac>1^x</frac>=5", "1", 20, "<frac>1<cursor>^x</frac>=5"],
    ["<frac>1^x</frac>=5", "1", -28, "<cursor><frac>1^x</frac>=5"],
    ["3<root>classicalsqrt%x</root>", "x", -30, "3<cursor><root>classicalsqrt%x</root>"],
    ["3<root>classicalsqrt%x</root>", "x", -10, "3<root>classicalsqrt%<cursor>x</root>"],
    ["<root>4%x</root>", "4", 4, "<root>4<cursor>%x</root>"],
    ["x<pow>2</pow>+1", "2", 1, "x<pow><cursor>2</pow>+1"],
    ["<frac>1^<frac>a^b</frac></frac>", "b", 1, "<frac>1^<frac>a^<cursor>b</frac></frac>"],
  ])("%s tapped at %s + %f px", (text, drawn, right, expected) => {
    const { controller, tapOn } = show(text, { writable: true });
    tapOn(drawn, right);
    expect(controller.getTaggedText()).toBe(MATHS + expected);
  });

  test("below the text, a tap means its end; above it, nothing", () => {
    const { controller, tap } = show("2+x", { writable: true });
    // The x of 36 is close to the first letter, yet below the text only the height counts.
    tap(36, 120);
    expect(controller.getTaggedText()).toBe(`${MATHS}2+x<cursor>`);
    // This tap moves the cursor to the start, so that the next one can prove it does nothing: at
    // x=45 it would otherwise put the cursor after the 2.
    tap(36, 70);
    tap(45, 20);
    expect(controller.getTaggedText()).toBe(`${MATHS}<cursor>2+x`);
  });

  test("right of a line that was broken at a blank, the cursor stays on that line", () => {
    const { controller, tap } = show("aaaa bbbb", { writable: true, width: 160 });
    // The blank where the line breaks could place the cursor on either line. It must go before the
    // blank, because after it the cursor would jump to the second line.
    tap(150, 70);
    expect(controller.getTaggedText()).toBe(`${MATHS}aaaa<cursor> bbbb`);
  });
});

describe("taps on an explanation", () => {
  const flashed = "#4BC3EB";

  test("a bubble flashes for 600 ms, and the last one tapped alone", () => {
    const { context, frame, tapOn } = show("<bubble>one</bubble><br>x<br><bubble>two</bubble><br>");
    const colors = () => context.fills.map(({ color }) => color);
    // The resting colour is read from the first drawing, so the test doesn't depend on its exact
    // value.
    const [plain] = colors();
    // The x stands between the bubbles, so tapping it asks for no drawing.
    tapOn("x", 5);
    expect(frame(1016)).toBe(false);
    tapOn("one", 5);
    expect(events.bubbleTapped).toHaveBeenLastCalledWith(1);
    frame(1032);
    expect(colors()).toEqual([flashed, plain]);
    // This tap counts from 1032 and ends the flash of the first bubble at once. At 1631 only 599
    // ms have passed, so the colour holds; at 1632 it is gone.
    tapOn("two", 5);
    expect(events.bubbleTapped).toHaveBeenLastCalledWith(2);
    frame(1048);
    expect(colors()).toEqual([plain, flashed]);
    frame(1631);
    expect(colors()).toEqual([plain, flashed]);
    frame(1632);
    expect(colors()).toEqual([plain, plain]);
    expect(frame(1648)).toBe(false);
  });

  test("an accordion opens over 300 ms and closes again", () => {
    const { canvas, context, frame, tap } = show("<accordion>in</accordion><br>out");
    const texts = () => context.texts.map(({ text }) => text);
    const closedHeight = canvas.height;
    expect(texts()).toEqual(["out"]);
    tap(200, 70);
    // Accordions are numbered from 0, whereas the bubbles above are reported as 1 and 2. The
    // second argument tells whether it is now open.
    expect(events.accordionToggled).toHaveBeenLastCalledWith(0, true);
    // The tap counts from 1000, so the frame at 1300 still draws the final state; only the one
    // after it is at rest.
    for (const time of [1100, 1200, 1300]) expect(frame(time)).toBe(true);
    expect(texts()).toEqual(["in", "out"]);
    expect(canvas.height).toBe(closedHeight + 34);
    expect(frame(1400)).toBe(false);
    tap(200, 70);
    expect(events.accordionToggled).toHaveBeenLastCalledWith(0, false);
    frame(1700);
    expect(texts()).toEqual(["out"]);
  });
});

test("what the window doesn't show is drawn once an accordion rests", () => {
  // The low window must be in place before the text is shown. It hides most of the 20 lines.
  vi.stubGlobal("innerHeight", 200);
  const { context, frame, tap } = show(`<accordion>in</accordion>${"<br>out".repeat(20)}`);
  tap(200, 70);
  frame(1300);
  // While the accordion moves, lines outside the window are skipped to save work. The next frame
  // draws the complete text, 20 times out and once in, so that scrolling finds it there.
  expect(context.texts.length).toBeLessThan(10);
  expect(frame(1316)).toBe(true);
  expect(context.texts).toHaveLength(21);
});
