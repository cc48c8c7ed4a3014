import type { Operation } from "../engine/records/Operation";
import type { OperationType } from "../engine/records/operations";
import type { SolvedArray, SolvedArrayEntry } from "../engine/solvedArray";
import type { MathTextController } from "../mathtext/MathTextController";
import { type Part, toTaggedText } from "../mathtext/script";
import { playAudioAllPlatform } from "../services/audio";
import { SOUND_PATHS } from "../services/sounds";
import { state } from "../state";
import { isFrench, languageOf } from "../text/language";
import { TTget } from "../text/translations";
import { showFinalButton, startFirework } from "./nextStepButton";
import { tellOperation } from "./steps/operations";
import { tellStatement } from "./steps/statement";

/** A bubble of the conversation, and the step that it tells of. */
interface ToldBubble {
  readonly entry: SolvedArrayEntry;
  /** The expression before the step; the one after it is the next in the script. */
  readonly before: string;
  /** One of these is played when the bubble is tapped. */
  readonly clips: readonly string[];
}

/** Turns a solved array into what the coach says of it, and tells it in the conversation. */
export class MathStepByStepExplanation {
  /** Whether every step is shown: the next tap on the button then starts the firework. */
  isOver = false;
  /** Everything that is said and shown, in order. */
  explanationsArray: readonly Part[] = [];
  private bubbles: ToldBubble[] = [];
  private accordionClips: (readonly string[])[] = [];
  private explanationRepetition = new Set<OperationType>();
  private nbShownSteps = 0;

  /** Forgets the statement. */
  reset(): void {
    this.isOver = false;
    this.explanationsArray = [];
    this.bubbles = [];
    this.accordionClips = [];
    this.explanationRepetition.clear();
    this.nbShownSteps = 0;
  }

  buildExplanations(solvedArray: SolvedArray): void {
    let before = "";
    this.explanationsArray = solvedArray.flatMap((entry): readonly Part[] => {
      if (entry.type === "INTERMEDIATE_EXPRESSION") {
        before = entry.str;
        return [{ expression: entry.str }];
      }
      const parts = "operation" in entry ? this.tellStep(entry.operation) : tellStatement(entry);
      for (const part of parts) this.register(part, entry, before);
      return parts;
    });
    if (solvedArray.length <= 3) {
      this.explanationsArray = [...this.explanationsArray, ...nothingMoreToTell()];
    }
  }

  /** The first step of a kind is told with its reasons, later ones in a few words. */
  private tellStep(operation: Operation): readonly Part[] {
    const telling = tellOperation(operation);
    if (!telling) return [];
    const { bubble, accordion, clips, later } = telling;
    const isRepeated = this.explanationRepetition.has(operation.operationId);
    this.explanationRepetition.add(operation.operationId);
    if (isRepeated && later) return [{ bubble: later }];
    return accordion ? [{ bubble }, { accordion, clips }] : [{ bubble }];
  }

  private register(part: Part, entry: SolvedArrayEntry, before: string): void {
    const count = "bubble" in part ? 1 : "accordion" in part ? part.accordion.length : 0;
    const told: ToldBubble = { entry, before, clips: clipsOf(entry) };
    this.bubbles.push(...Array.from({ length: count }, () => told));
    if ("accordion" in part) this.accordionClips.push(part.clips ?? []);
  }

  /** The voice-overs of all bubbles, to be fetched before the pupil taps one. */
  getCurrentArrayOfAudiosId(): string[] {
    return this.bubbles.flatMap((bubble) => bubble.clips);
  }

  /** Shows the whole explanation at once. */
  triggerAllExplanationSteps(conversation: MathTextController): void {
    this.isOver = true;
    showFinalButton();
    this.show(conversation, this.explanationsArray);
  }

  /** Shows one more step or, after the last one, lets the firework fly. */
  triggerNextExplanationStep(conversation: MathTextController): void {
    if (this.isOver) {
      startFirework();
      return;
    }
    this.nbShownSteps++;
    const ends = this.explanationsArray.flatMap((part, i) => ("expression" in part ? [i] : []));
    const end = ends[this.nbShownSteps];
    if (end === undefined) this.triggerAllExplanationSteps(conversation);
    else this.show(conversation, this.explanationsArray.slice(0, end + 1));
  }

  private show(conversation: MathTextController, parts: readonly Part[]): void {
    conversation.resetText(true);
    for (const part of parts) {
      if ("graph" in part) conversation.addGraphToModel(part.graph);
      conversation.writeTaggedText(toTaggedText(part));
    }
    conversation.updateModel();
  }

  playAudioForAccordion(accordionId: number): void {
    const clips = this.accordionClips[accordionId] ?? [];
    if (clips.length > 0 && isFrench(state.PREFERRED_LANGUAGE)) playAudioAllPlatform(clips);
  }

  /** Says one of the sentences that there are for the step, a different one now and then. */
  playAudioWhenClickingBubbleInAllStepsMode(bubbleId: number, random = Math.random): void {
    const clips = this.bubbles[bubbleId - 1]?.clips ?? [];
    const clip = clips[Math.floor(clips.length * random())];
    if (clip) playAudioAllPlatform([clip]);
  }
}

/** The voice-overs of a kind of step in the pupil's language. */
function clipsOf(entry: SolvedArrayEntry): readonly string[] {
  // They all announce a solution.
  if (entry.type === "FINAL_SOLUTION" && !entry.isAnswer) return [];
  const suffix = (languageOf(state.PREFERRED_LANGUAGE) ?? "en").toUpperCase();
  const clips: string[] = [];
  for (let n = 1; SOUND_PATHS.has(`${entry.type}_${n}_${suffix}`); n++) {
    clips.push(`${entry.type}_${n}_${suffix}`);
  }
  return clips;
}

const nothingMoreToTell = (): readonly Part[] => [
  { remark: TTget("jevoudraistendireplussurcecalcul") },
  { remark: TTget("mescreateursnemontjamaisdonnecelaamanger") },
  { remark: TTget("questcequetumangesaupetitdejeunertoi") },
];
