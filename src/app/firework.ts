import { setVisible } from "../platform/page";
import { ParticleSystem } from "../services/ParticleSystem";
import { canvasFirework } from "./canvases";
import { app } from "./mode";

const particleSystem = new ParticleSystem();

/** Lets more particles fly at every tap, and offers to share the app. */
export function startFirework(): void {
  app.mode = "DISPLAY_FINAL_FIREWORK";
  particleSystem.init(canvasFirework.width, canvasFirework.height);
  setVisible("facebook_share_div", true);
}

export function animateFirework(): void {
  if (!particleSystem.update()) return;
  canvasFirework.clear();
  particleSystem.draw(canvasFirework.context);
}

export function endFirework(): void {
  particleSystem.end();
  canvasFirework.clear();
}
