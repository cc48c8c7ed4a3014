import { element } from "../platform/page";

export const COACH_IMAGES_SRC = {
  happy: "img/coachimage_heureux_transparent.png",
  neutral: "img/coachimage_neutre_transparent.png",
  laughing: "img/coachimage_rire_transparent.png",
  thinking: "img/coachimage_pensant_transparent.png",
  thinkingInProfile: "img/coachimage_pensant_profile_transparent.png",
};

type Face = keyof typeof COACH_IMAGES_SRC;

/** The faces still to be shown, a frame each, the next one last. */
const coachImagesSequence: Face[] = [];

/** Lets the coach make a face for that many frames; then the face that he had before returns. */
export function makeFace(face: Face, frames: number): void {
  if (coachImagesSequence.length === 0) coachImagesSequence.push("happy");
  for (let frame = 0; frame < frames; frame++) coachImagesSequence.push(face);
}

/** Runs once a frame, in every mode. */
export function updateCoachImage(): void {
  const face = coachImagesSequence.pop();
  if (face) element("coachimage").src = COACH_IMAGES_SRC[face];
}
