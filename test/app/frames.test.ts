import { beforeEach, expect, test, vi } from "vitest";
import { mainLoop } from "../../src/app/frames";
import { REDRAW_TYPE } from "../../src/mathtext/MathTextController";
import { MODE_TYPE, state } from "../../src/state";
import { fakePage } from "./fakePage";

const nextFrame = vi.fn();
vi.stubGlobal("requestAnimationFrame", nextFrame);
vi.spyOn(console, "error").mockImplementation(() => {});

const fakeController = () => ({
  redraw: REDRAW_TYPE.NO_REDRAW as number,
  animate: vi.fn(),
  getPureTextString: () => "1+1",
});
const explanation = {
  reset: vi.fn(),
  buildExplanations: vi.fn(),
  triggerAllExplanationSteps: vi.fn(),
  getCurrentArrayOfAudiosId: () => [],
};
const engine = { buildSolvedArray: vi.fn(() => true), getSolvedArray: () => ["solved"] };
const counters = { incrementAndUpdateCurrentTotalNbStatements: vi.fn() };

let page: Map<string, HTMLElement>;

beforeEach(() => {
  page = fakePage();
  vi.clearAllMocks();
  Object.assign(state, {
    MATH_TEXT_CONTROLLER_STATEMENT: fakeController(),
    MATH_TEXT_CONTROLLER_CONVERSATION: fakeController(),
    MATH_STEPBYSTEP_EXPLANATION: explanation,
    MATH_ENGINE: engine,
    USAGE_COUNTERS: counters,
  });
});

test("a solved statement is told, counted once, and can be celebrated", () => {
  state.MODE = MODE_TYPE.SOLVE;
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
  state.MODE = MODE_TYPE.SOLVE;
  mainLoop();
  mainLoop();
  expect(state.MODE).toBe(MODE_TYPE.DISPLAY_CURRENT_EXPLANATION_STEP);
  expect(engine.buildSolvedArray).toHaveBeenCalledTimes(1);
  expect(explanation.buildExplanations.mock.calls).toEqual([[[]]]);
  expect(explanation.triggerAllExplanationSteps).toHaveBeenCalledTimes(1);
  expect(counters.incrementAndUpdateCurrentTotalNbStatements).not.toHaveBeenCalled();
  expect(page.get("wait_image")?.hidden).toBe(true);
  expect(page.get("show_next_step_button")?.hidden ?? true).toBe(true);
});

test("after a frame that fails, the next one comes with nothing left to draw", () => {
  const conversation = state.MATH_TEXT_CONTROLLER_CONVERSATION;
  conversation.redraw = REDRAW_TYPE.REDRAW_ONLY_CANVAS1;
  vi.mocked(conversation.animate).mockImplementationOnce(() => {
    throw new Error("<b>lines</b>");
  });
  state.MODE = MODE_TYPE.DISPLAY_CURRENT_EXPLANATION_STEP;
  mainLoop();
  expect(nextFrame).toHaveBeenCalledTimes(1);
  expect(conversation.redraw).toBe(REDRAW_TYPE.NO_REDRAW);
  expect(page.get("error_message")?.textContent).toBe("ERROR in loop <b>lines</b>");
});
