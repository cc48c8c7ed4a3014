import type { SolvedArray } from "../engine/solvedArray";
import { explain } from "../explanation/explain";
import type { MathTextController } from "../mathtext/MathTextController";
import type { Drawing } from "../mathtext/marks";
import { type Part, replaysOf, toTaggedText } from "../mathtext/script";
import { playAudioAllPlatform } from "../services/audio";
import { startFirework } from "./firework";

/** The explanation under way: shows it in the conversation, speaks, and knows what to draw. */
export class MathStepByStepExplanation {
  /** Whether every step is shown: only the firework is left. */
  isOver = false;
  /** Whether the coach owns up that he got no further: then no firework waits. */
  ownsUp = false;
  private parts: readonly Part[] = [];
  private shownSteps = 0;
  private lastClip: string | undefined;

  /** Forgets the statement. */
  reset(): void {
    this.isOver = false;
    this.ownsUp = false;
    this.parts = [];
    this.shownSteps = 0;
  }

  buildExplanations(solvedArray: SolvedArray): void {
    this.reset();
    const { parts, ownsUp } = explain(solvedArray);
    this.parts = parts;
    this.ownsUp = ownsUp;
  }

  /** Shows the whole explanation at once. */
  triggerAllExplanationSteps(conversation: MathTextController): void {
    this.isOver = true;
    show(this.parts, conversation);
  }

  /**
   * Shows one more step or, after the last one, lets the firework fly. The app shows all steps at once
   * so far, and gets to the firework alone: the rest is for explanations that unfold step by step.
   */
  triggerNextExplanationStep(conversation: MathTextController): void {
    if (this.isOver) {
      startFirework();
      return;
    }
    this.shownSteps++;
    const expressions = this.parts.flatMap((part, i) => ("expression" in part ? [i] : []));
    const end = expressions[this.shownSteps];
    if (end === undefined) this.triggerAllExplanationSteps(conversation);
    else show(this.parts.slice(0, end + 1), conversation);
  }

  /** All that he may say at a tap on a bubble. */
  getCurrentArrayOfAudiosId(): string[] {
    return replaysOf(this.parts).flatMap(({ voices = [] }) => voices);
  }

  /** What is drawn of the step that a bubble tells, on the expressions around it. */
  drawingOf(bubbleId: number): Drawing {
    return replaysOf(this.parts)[bubbleId - 1]?.drawing ?? [];
  }

  playAudioForAccordion(accordionId: number): void {
    const accordions = this.parts.filter((part) => "accordion" in part);
    const { clips = [] } = accordions[accordionId] ?? {};
    if (clips.length > 0) playAudioAllPlatform(clips);
  }

  /** Says one of the sentences that there are for the step, and another one at the next tap. */
  playAudioWhenClickingBubbleInAllStepsMode(bubbleId: number): void {
    const { voices = [] } = replaysOf(this.parts)[bubbleId - 1] ?? {};
    const others = voices.filter((clip) => clip !== this.lastClip);
    const choice = others.length > 0 ? others : voices;
    this.lastClip = choice[Math.floor(choice.length * Math.random())];
    if (this.lastClip) playAudioAllPlatform([this.lastClip]);
  }
}

function show(parts: readonly Part[], conversation: MathTextController): void {
  conversation.resetText();
  for (const part of parts) if ("graph" in part) conversation.addGraphToModel(part.graph);
  conversation.writeTaggedText(parts.map(toTaggedText).join(""));
  conversation.updateModel();
}
