import type { SolvedArray } from "../engine/solvedArray";
import { type Explanation, explain, type ToldBubble } from "../explanation/explain";
import type { MathTextController } from "../mathtext/MathTextController";
import type { Drawing } from "../mathtext/marks";
import { type Part, toTaggedText } from "../mathtext/script";
import { playAudioAllPlatform } from "../services/audio";
import { stepClips } from "../services/sounds";
import { state } from "../state";
import { isFrench, languageOf } from "../text/language";
import { showFinalButton, startFirework } from "./nextStepButton";

const NOTHING: Explanation = { parts: [], bubbles: [] };

/** The explanation under way: shows it in the conversation, and lets the coach speak. */
export class MathStepByStepExplanation {
  /** Whether every step is shown: the next tap on the button then starts the firework. */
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
    this.explanation = explain(solvedArray);
  }

  /** The voice-overs of all bubbles, to be fetched before the pupil taps one. */
  getCurrentArrayOfAudiosId(): string[] {
    return this.explanation.bubbles.flatMap(clipsOf);
  }

  /** Shows the whole explanation at once. */
  triggerAllExplanationSteps(conversation: MathTextController): void {
    this.isOver = true;
    showFinalButton();
    show(conversation, this.explanation.parts);
  }

  /** Shows one more step or, after the last one, lets the firework fly. */
  triggerNextExplanationStep(conversation: MathTextController): void {
    if (this.isOver) {
      startFirework();
      return;
    }
    this.shownSteps++;
    const { parts } = this.explanation;
    const ends = parts.flatMap((part, i) => ("expression" in part ? [i] : []));
    const end = ends[this.shownSteps];
    if (end === undefined) this.triggerAllExplanationSteps(conversation);
    else show(conversation, parts.slice(0, end + 1));
  }

  /** What is drawn of the step that a bubble tells, on the expressions around it. */
  drawingOf(bubbleId: number): Drawing {
    return this.explanation.bubbles[bubbleId - 1]?.drawing ?? [];
  }

  playAudioForAccordion(accordionId: number): void {
    const accordions = this.explanation.parts.filter((part) => "accordion" in part);
    const clips = accordions[accordionId]?.clips;
    if (clips && isFrench(state.PREFERRED_LANGUAGE)) playAudioAllPlatform(clips);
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
  voice ? stepClips(voice, languageOf(state.PREFERRED_LANGUAGE)) : [];

function show(conversation: MathTextController, parts: readonly Part[]): void {
  conversation.resetText(true);
  for (const part of parts) if ("graph" in part) conversation.addGraphToModel(part.graph);
  conversation.writeTaggedText(parts.map(toTaggedText).join(""));
  conversation.updateModel();
}
