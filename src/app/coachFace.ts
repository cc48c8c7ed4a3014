import { element } from "../platform/page";

export const FACES = {
  happy: "img/coachimage_heureux_transparent.png",
  neutral: "img/coachimage_neutre_transparent.png",
  laughing: "img/coachimage_rire_transparent.png",
  thinking: "img/coachimage_pensant_transparent.png",
  thinkingInProfile: "img/coachimage_pensant_profile_transparent.png",
};

type Face = keyof typeof FACES;

/** The faces still to be shown, a frame each, the next one last. */
const coming: Face[] = [];

/** Lets the coach make a face for that many frames; then the face that he had before returns. */
export function makeFace(face: Face, frames: number): void {
  if (coming.length === 0) coming.push("happy");
  for (let frame = 0; frame < frames; frame++) coming.push(face);
}

/** Runs once a frame, in every mode. */
export function updateFace(): void {
  const face = coming.pop();
  if (face) element("coachimage").src = FACES[face];
}
