import { beforeEach, expect, test, vi } from "vitest";
import { mainLoop } from "../../src/app/frames";
import { app, MODE_TYPE } from "../../src/app/mode";
import { REDRAW_TYPE } from "../../src/mathtext/MathTextController";
import { fakePage } from "./fakePage";

const nextFrame = vi.fn();
vi.stubGlobal("requestAnimationFrame", nextFrame);
vi.spyOn(console, "error").mockImplementation(() => {});

const { statement, conversation, explanation, engine, counters } = vi.hoisted(() => {
  const fakeController = () => ({ redraw: 0, animate: vi.fn(), getPureTextString: () => "1+1" });
  return {
    statement: fakeController(),
    conversation: fakeController(),
    explanation: {
      reset: vi.fn(),
      buildExplanations: vi.fn(),
      triggerAllExplanationSteps: vi.fn(),
      getCurrentArrayOfAudiosId: () => [],
    },
    engine: { buildSolvedArray: vi.fn(() => true), getSolvedArray: () => ["solved"] },
    counters: { incrementAndUpdateCurrentTotalNbStatements: vi.fn() },
  };
});
vi.mock("../../src/app/canvases", () => ({}));
vi.mock("../../src/app/mathTexts", () => ({
  MATH_STEPBYSTEP_EXPLANATION: explanation,
  MATH_TEXT_CONTROLLER_STATEMENT: statement,
  MATH_TEXT_CONTROLLER_CONVERSATION: conversation,
}));
vi.mock("../../src/app/usage", () => ({ USAGE_COUNTERS: counters }));
vi.mock("../../src/engine/MathEngine", () => ({
  MathEngine: class {
    buildSolvedArray = engine.buildSolvedArray;
    getSolvedArray = engine.getSolvedArray;
  },
}));

let page: Map<string, HTMLElement>;

beforeEach(() => {
  page = fakePage();
  vi.clearAllMocks();
});

test("a solved statement is told, counted once, and can be celebrated", () => {
  app.MODE = MODE_TYPE.SOLVE;
  mainLoop();
  mainLoop();
  expect(explanation.buildExplanations.mock.calls).toEqual([[["solved"]]]);
  expect(counters.incrementAndUpdateCurrentTotalNbStatements.mock.calls).toEqual([["1+1"]]);
  expect(page.get("show_next_step_button")?.hidden).toBe(false);
});

test.each([
  [
    "fails",
    () => {
      throw new Error("No rule knows this");
    },
  ],
  ["is refused", () => false],
])("a solve that %s is tried once, and ends in the coach's closing words", (_, solve) => {
  engine.buildSolvedArray.mockImplementationOnce(solve);
  app.MODE = MODE_TYPE.SOLVE;
  mainLoop();
  mainLoop();
  expect(app.MODE).toBe(MODE_TYPE.DISPLAY_CURRENT_EXPLANATION_STEP);
  expect(engine.buildSolvedArray).toHaveBeenCalledTimes(1);
  expect(explanation.buildExplanations.mock.calls).toEqual([[[]]]);
  expect(explanation.triggerAllExplanationSteps).toHaveBeenCalledTimes(1);
  expect(counters.incrementAndUpdateCurrentTotalNbStatements).not.toHaveBeenCalled();
  expect(page.get("wait_image")?.hidden).toBe(true);
  expect(page.get("show_next_step_button")?.hidden ?? true).toBe(true);
});

test("after a frame that fails, the next one comes with nothing left to draw", () => {
  conversation.redraw = REDRAW_TYPE.REDRAW_ONLY_CANVAS1;
  conversation.animate.mockImplementationOnce(() => {
    throw new Error("<b>lines</b>");
  });
  app.MODE = MODE_TYPE.DISPLAY_CURRENT_EXPLANATION_STEP;
  mainLoop();
  expect(nextFrame).toHaveBeenCalledTimes(1);
  expect(conversation.redraw).toBe(REDRAW_TYPE.NO_REDRAW);
  expect(page.get("error_message")?.textContent).toBe("ERROR in loop <b>lines</b>");
});
