import { SharpCanvas } from "../mathtext/SharpCanvas";
import { element } from "../platform/page";
import { ParticleSystem } from "../services/ParticleSystem";

// The page stands before any module of it runs.
export const CANVAS_STATEMENT = new SharpCanvas(element("canvas_statement"));
export const CANVAS_CONVERSATION = new SharpCanvas(element("canvas_conversation"));
/** Lies over the conversation: the marks on its expressions, and the firework. */
export const CANVAS_FIREWORK = new SharpCanvas(element("canvas_firework"));

/** The final firework. */
export const PARTICLE_SYSTEM = new ParticleSystem();
