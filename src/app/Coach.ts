import type { SolvedArray } from "../engine/solvedArray";
import { type Explanation, explain, type ToldBubble } from "../explanation/explain";
import type { MathTextController } from "../mathtext/MathTextController";
import type { Drawing } from "../mathtext/marks";
import { toTaggedText } from "../mathtext/script";
import { playSounds } from "../services/audio";
import { stepClips } from "../services/sounds";
import { state } from "../state";
import { isFrench, languageOf } from "../text/language";

/** Explains a statement: writes into the conversation, speaks, and knows what to draw. */
export class Coach {
  private explanation: Explanation = { parts: [], bubbles: [] };
  private lastClip: string | undefined;

  /** Writes the whole explanation into the conversation. */
  explain(solvedArray: SolvedArray, conversation: MathTextController): void {
    this.explanation = explain(solvedArray);
    const { parts } = this.explanation;
    conversation.resetText();
    for (const part of parts) if ("graph" in part) conversation.addGraph(part.graph);
    conversation.writeTaggedText(parts.map(toTaggedText).join(""));
    conversation.update();
  }

  /** All that he may say at a tap on a bubble. */
  clips(): string[] {
    return this.explanation.bubbles.flatMap(clipsOf);
  }

  /** What is drawn of the step that a bubble tells, on the expressions around it. */
  drawingOf(bubbleId: number): Drawing {
    return this.explanation.bubbles[bubbleId - 1]?.drawing ?? [];
  }

  speakOfAccordion(accordionId: number): void {
    const accordions = this.explanation.parts.filter((part) => "accordion" in part);
    const clips = accordions[accordionId]?.clips;
    if (clips && isFrench(state.PREFERRED_LANGUAGE)) playSounds(clips);
  }

  /** Says one of the sentences that there are for the step, and another one at the next tap. */
  speakOfBubble(bubbleId: number): void {
    const bubble = this.explanation.bubbles[bubbleId - 1];
    const clips = bubble ? clipsOf(bubble) : [];
    const others = clips.filter((clip) => clip !== this.lastClip);
    const choice = others.length > 0 ? others : clips;
    this.lastClip = choice[Math.floor(choice.length * Math.random())];
    if (this.lastClip) playSounds([this.lastClip]);
  }
}

/** The voice-overs of a kind of step in the pupil's language. */
const clipsOf = ({ voice }: ToldBubble) =>
  voice ? stepClips(voice, languageOf(state.PREFERRED_LANGUAGE)) : [];
