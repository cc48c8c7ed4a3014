import type { SolvedArray } from "../engine/solvedArray";
import { type Explanation, explain, type ToldBubble } from "../explanation/explain";
import type { MathTextController } from "../mathtext/MathTextController";
import type { Drawing } from "../mathtext/marks";
import { type Part, toTaggedText } from "../mathtext/script";
import { playAudioAllPlatform } from "../services/audio";
import { stepClips } from "../services/sounds";
import { state } from "../state";
import { isFrench, languageOf } from "../text/language";
import { startFirework } from "./firework";

const NOTHING: Explanation = { parts: [], bubbles: [] };

/** The explanation under way: shows it in the conversation, speaks, and knows what to draw. */
export class MathStepByStepExplanation {
  /** Whether every step is shown: only the firework is left. */
  isOver = false;
  private explanation = NOTHING;
  private shownSteps = 0;
  private lastClip: string | undefined;

  /** Forgets the statement. */
  reset(): void {
    this.isOver = false;
    this.explanation = NOTHING;
    this.shownSteps = 0;
  }

  buildExplanations(solvedArray: SolvedArray): void {
    this.reset();
    this.explanation = explain(solvedArray);
  }

  /** Shows the whole explanation at once. */
  triggerAllExplanationSteps(conversation: MathTextController): void {
    this.isOver = true;
    show(this.explanation.parts, conversation);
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
    const { parts } = this.explanation;
    const expressions = parts.flatMap((part, i) => ("expression" in part ? [i] : []));
    const end = expressions[this.shownSteps];
    if (end === undefined) this.triggerAllExplanationSteps(conversation);
    else show(parts.slice(0, end + 1), conversation);
  }

  /** All that he may say at a tap on a bubble. */
  getCurrentArrayOfAudiosId(): string[] {
    return this.explanation.bubbles.flatMap(clipsOf);
  }

  /** What is drawn of the step that a bubble tells, on the expressions around it. */
  drawingOf(bubbleId: number): Drawing {
    return this.explanation.bubbles[bubbleId - 1]?.drawing ?? [];
  }

  playAudioForAccordion(accordionId: number): void {
    const accordions = this.explanation.parts.filter((part) => "accordion" in part);
    const clips = accordions[accordionId]?.clips;
    if (clips && isFrench(state.preferredLanguage)) playAudioAllPlatform(clips);
  }

  /** Says one of the sentences that there are for the step, and another one at the next tap. */
  playAudioWhenClickingBubbleInAllStepsMode(bubbleId: number): void {
    const bubble = this.explanation.bubbles[bubbleId - 1];
    const clips = bubble ? clipsOf(bubble) : [];
    const others = clips.filter((clip) => clip !== this.lastClip);
    const choice = others.length > 0 ? others : clips;
    this.lastClip = choice[Math.floor(choice.length * Math.random())];
    if (this.lastClip) playAudioAllPlatform([this.lastClip]);
  }
}

/** The voice-overs of a kind of step in the pupil's language. */
const clipsOf = ({ voice }: ToldBubble) =>
  voice ? stepClips(voice, languageOf(state.preferredLanguage)) : [];

function show(parts: readonly Part[], conversation: MathTextController): void {
  conversation.resetText();
  for (const part of parts) if ("graph" in part) conversation.addGraphToModel(part.graph);
  conversation.writeTaggedText(parts.map(toTaggedText).join(""));
  conversation.updateModel();
}
