import { setVisible } from "../platform/page";
import { ParticleSystem } from "../services/ParticleSystem";
import { overlay } from "./canvases";
import { app } from "./mode";

const particles = new ParticleSystem();

/** Lets more particles fly at every tap, and offers to share the app. */
export function startFirework(): void {
  app.mode = "celebrating";
  particles.launch(overlay.width, overlay.height);
  setVisible("facebook_share_div", true);
}

export function animateFirework(): void {
  if (!particles.update()) return;
  overlay.clear();
  particles.draw(overlay.context);
}

export function endFirework(): void {
  particles.end();
  overlay.clear();
}
