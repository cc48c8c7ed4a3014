import { element } from "../platform/page";

export const COACH_IMAGES_SRC = {
  happy: "img/coachimage_heureux_transparent.png",
  neutral: "img/coachimage_neutre_transparent.png",
  laughing: "img/coachimage_rire_transparent.png",
  thinking: "img/coachimage_pensant_transparent.png",
  thinkingInProfile: "img/coachimage_pensant_profile_transparent.png",
};

type CoachFace = keyof typeof COACH_IMAGES_SRC;

/** The faces still to be shown, the next one last; the first is the face at rest. */
const COACH_IMAGES_SEQUENCE: CoachFace[] = ["happy"];
let UPDATE_COACH_IMAGE = true;

/** Lets the coach make a face for that many frames; then the face that he had before returns. */
export function makeFace(face: CoachFace, frames: number): void {
  for (let frame = 0; frame < frames; frame++) COACH_IMAGES_SEQUENCE.push(face);
}

/** Runs once a frame, in every mode. */
export function updateCoachImage(): void {
  const face = COACH_IMAGES_SEQUENCE[COACH_IMAGES_SEQUENCE.length - 1];
  if (UPDATE_COACH_IMAGE) element("coachimage").src = COACH_IMAGES_SRC[face];
  UPDATE_COACH_IMAGE = COACH_IMAGES_SEQUENCE.length > 1;
  if (UPDATE_COACH_IMAGE) COACH_IMAGES_SEQUENCE.pop();
}
