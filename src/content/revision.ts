import { state } from "../state";

/** Writes an exam theme's essentials sheet into the conversation: for now a blank one. */
export function writeEssential(_theme: string): void {
  state.MATH_TEXT_CONTROLLER_CONVERSATION.resetText(false);
}

/** Fills the lesson box with an exam theme's videos: none yet. */
export function embedVideos(_theme: string): void {}

/** Fills the past-paper box with an exam theme's videos: none yet. */
export function embedAnnalesVideos(_theme: string): void {}
