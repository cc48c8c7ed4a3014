import { SharpCanvas } from "../mathtext/SharpCanvas";
import { element } from "../platform/page";

// The page stands before any module of it runs.
export const canvasStatement = new SharpCanvas(element("canvas_statement"));
export const canvasConversation = new SharpCanvas(element("canvas_conversation"));
/** Lies over the conversation: the marks on its expressions, and the firework. */
export const canvasFirework = new SharpCanvas(element("canvas_firework"));
