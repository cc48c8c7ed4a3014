import { setVisible } from "../platform/page";
import { ParticleSystem } from "../services/ParticleSystem";
import { CANVAS_FIREWORK } from "./canvases";
import { app } from "./mode";

const PARTICLE_SYSTEM = new ParticleSystem();

/** Lets more particles fly at every tap, and offers to share the app. */
export function startFirework(): void {
  app.MODE = "DISPLAY_FINAL_FIREWORK";
  PARTICLE_SYSTEM.init(CANVAS_FIREWORK.width, CANVAS_FIREWORK.height);
  setVisible("facebook_share_div", true);
}

export function animateFirework(): void {
  if (!PARTICLE_SYSTEM.update()) return;
  CANVAS_FIREWORK.clear();
  PARTICLE_SYSTEM.draw(CANVAS_FIREWORK.context);
}

export function endFirework(): void {
  PARTICLE_SYSTEM.end();
  CANVAS_FIREWORK.clear();
}
