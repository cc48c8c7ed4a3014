import { beforeEach, expect, test, vi } from "vitest";
import { mainLoop } from "../../src/app/frames";
import { app } from "../../src/app/mode";
import { fakePage } from "./fakePage";

/**
 * Records the callbacks without running them, so a loop that asks for its next frame doesn't go on
 * by itself.
 */
const nextFrame = vi.fn();
vi.stubGlobal("requestAnimationFrame", nextFrame);
vi.spyOn(console, "error").mockImplementation(() => {});

/**
 * The mock factories are moved above the imports, so what they use must be hoisted too.
 */
const { statement, conversation, explanation, engine, usage } = vi.hoisted(() => {
  const fakeController = () => ({ redraw: {}, animate: vi.fn(), getPureTextString: () => "1+1" });
  return {
    statement: fakeController(),
    conversation: fakeController(),
    explanation: {
      buildExplanations: vi.fn(),
      triggerAllExplanationSteps: vi.fn(),
      getCurrentArrayOfAudiosId: () => [],
      ownsUp: false,
    },
    engine: { buildSolvedArray: vi.fn(() => true), getSolvedArray: () => ["solved"] },
    usage: { incrementAndUpdateCurrentTotalNbStatements: vi.fn() },
  };
});
vi.mock("../../src/app/canvases", () => ({}));
vi.mock("../../src/app/mathTexts", () => ({
  mathStepByStepExplanation: explanation,
  mathTextControllerStatement: statement,
  mathTextControllerConversation: conversation,
}));
vi.mock("../../src/app/usage", () => ({ usageCounters: usage }));
// Instances share the hoisted functions, so a test can change the outcome of a solve from outside.
vi.mock("../../src/engine/MathEngine", () => ({
  MathEngine: class {
    buildSolvedArray = engine.buildSolvedArray;
    getSolvedArray = engine.getSolvedArray;
  },
}));

let page: Map<string, HTMLElement>;

beforeEach(() => {
  page = fakePage();
  // Clears the recorded calls but keeps the default implementations.
  vi.clearAllMocks();
});

test("a solved statement is told, counted once, and can be celebrated", () => {
  // Faked before the loop runs, so that its timeouts can be run at once below.
  vi.useFakeTimers({ toFake: ["setTimeout"] });
  app.mode = "SOLVE";
  mainLoop();
  mainLoop();
  expect(usage.incrementAndUpdateCurrentTotalNbStatements).not.toHaveBeenCalled();
  // The counting waits in deferred work. The loop itself is skipped, as running it would start
  // another frame.
  for (const [work] of nextFrame.mock.calls) if (work !== mainLoop) work();
  vi.runAllTimers();
  vi.useRealTimers();
  expect(explanation.buildExplanations.mock.calls).toEqual([[["solved"]]]);
  expect(explanation.triggerAllExplanationSteps.mock.calls).toEqual([[conversation]]);
  expect(usage.incrementAndUpdateCurrentTotalNbStatements.mock.calls).toEqual([["1+1"]]);
  expect(page.get("show_next_step_button")?.hidden).toBe(false);
});

test("no firework waits where the coach owns up", () => {
  explanation.ownsUp = true;
  app.mode = "SOLVE";
  mainLoop();
  expect(explanation.triggerAllExplanationSteps).toHaveBeenCalledTimes(1);
  expect(page.get("show_next_step_button")?.hidden).toBe(true);
  // A plain field, which clearing the mocks doesn't reset.
  explanation.ownsUp = false;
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
  // Applies to one call; a second attempt would succeed, and the call count below would show it.
  engine.buildSolvedArray.mockImplementationOnce(solve);
  app.mode = "SOLVE";
  mainLoop();
  mainLoop();
  expect(app.mode).toBe("DISPLAY_CURRENT_EXPLANATION_STEP");
  expect(engine.buildSolvedArray).toHaveBeenCalledTimes(1);
  // One call, whose single argument is an empty array.
  expect(explanation.buildExplanations.mock.calls).toEqual([[[]]]);
  expect(explanation.triggerAllExplanationSteps.mock.calls).toEqual([[conversation]]);
  expect(usage.incrementAndUpdateCurrentTotalNbStatements).not.toHaveBeenCalled();
  expect(page.get("wait_image")?.hidden).toBe(true);
  // The button may not have been asked for at all, which counts as hidden.
  expect(page.get("show_next_step_button")?.hidden ?? true).toBe(true);
});

test("after a frame that fails, the next one comes with nothing left to draw", () => {
  conversation.redraw = { text: true };
  conversation.animate.mockImplementationOnce(() => {
    throw new Error("<b>lines</b>");
  });
  app.mode = "DISPLAY_CURRENT_EXPLANATION_STEP";
  mainLoop();
  expect(nextFrame).toHaveBeenCalledTimes(1);
  expect(conversation.redraw).toEqual({});
  // The tags stay literal characters in textContent.
  expect(page.get("error_message")?.textContent).toBe("ERROR in loop <b>lines</b>");
});
