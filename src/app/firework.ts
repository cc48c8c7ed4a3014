import { setVisible } from "../platform/page";
import { FRAME_MS, ParticleSystem } from "../services/ParticleSystem";
import { canvasFirework } from "./canvases";
import { app } from "./mode";

const particleSystem = new ParticleSystem();

/** After a longer time the firework had stood still, and goes on from there. */
const LONGEST_FRAME_MS = 100;
let previousTime = 0;

/** Lets more particles fly at every tap, and offers to share the app. */
export function startFirework(): void {
  app.mode = "DISPLAY_FINAL_FIREWORK";
  particleSystem.init(canvasFirework.width, canvasFirework.height);
  setVisible("facebook_share_div", true);
}

export function animateFirework(time: number): void {
  const elapsed = time - previousTime;
  previousTime = time;
  const isGoingOn = elapsed >= 0 && elapsed <= LONGEST_FRAME_MS;
  if (!particleSystem.update(isGoingOn ? elapsed : FRAME_MS)) return;
  canvasFirework.clear();
  particleSystem.draw(canvasFirework.context);
}

export function endFirework(): void {
  particleSystem.end();
  canvasFirework.clear();
}
