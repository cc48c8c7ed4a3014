import { SharpCanvas } from "../mathtext/SharpCanvas";
import { element } from "../platform/page";

// The page stands before any module of it runs.
export const CANVAS_STATEMENT = new SharpCanvas(element("canvas_statement"));
export const CANVAS_CONVERSATION = new SharpCanvas(element("canvas_conversation"));
/** Lies over the conversation: the marks on its expressions, and the firework. */
export const CANVAS_FIREWORK = new SharpCanvas(element("canvas_firework"));
