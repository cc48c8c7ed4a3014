import type { MathStepByStepExplanation } from "./app/MathStepByStepExplanation";
import type { MathEngine } from "./engine/MathEngine";
import type { MathTextController } from "./mathtext/MathTextController";
import type { SharpCanvas } from "./mathtext/SharpCanvas";
import type { MessageToUserManager } from "./services/MessageToUserManager";
import type { ParticleSystem } from "./services/ParticleSystem";
import type { StorageManager } from "./services/StorageManager";
import type { UsageCounters } from "./services/UsageCounters";

/** The app's modes. Exactly one is current; the frame loop does its work. */
export const MODE_TYPE = {
  START_SCREEN: 0,
  STATEMENT_WRITING: 1,
  STATEMENT_CLICK_OK: 2,
  STATEMENT_ASK_FOR_VALIDATION: 3,
  STATEMENT_VALIDATED: 4,
  GET_ERRORS_AND_SUGGESTIONS_IN_STATEMENT: 5,
  SOLVE: 6,
  TRIGGER_NEXT_EXPLANATION_STEP: 7,
  DISPLAY_CURRENT_EXPLANATION_STEP: 8,
  DISPLAY_FINAL_FIREWORK: 9,
  DISPLAY_MESSAGE_TO_USER: 10,
  VIDEOS: 11,
  ESSENTIAL_LOADING: 12,
  ESSENTIAL_WRITE: 13,
  ESSENTIAL: 14,
  ANNALES: 15,
} as const;

export type Mode = (typeof MODE_TYPE)[keyof typeof MODE_TYPE];

/** Made once, before the first frame, tap or key, and kept for the whole run. */
interface LongLived {
  PARTICLE_SYSTEM: ParticleSystem;
  CANVAS_STATEMENT: SharpCanvas;
  CANVAS_CONVERSATION: SharpCanvas;
  /** Lies over the conversation: the marks on its expressions, and the firework. */
  CANVAS_FIREWORK: SharpCanvas;
  MATH_TEXT_CONTROLLER_STATEMENT: MathTextController;
  MATH_TEXT_CONTROLLER_CONVERSATION: MathTextController;
  MATH_ENGINE: MathEngine;
  MATH_STEPBYSTEP_EXPLANATION: MathStepByStepExplanation;
  STORAGE_MANAGER: StorageManager;
  MESSAGE_TO_USER_MANAGER: MessageToUserManager;
  USAGE_COUNTERS: UsageCounters;
}

/** What the whole run shares. Nothing of it is stored: each start begins with these values. */
export const state = {
  MODE: undefined as Mode | undefined,
  /** For developers: whether the parser and the solver check themselves at the start. */
  ENABLE_UNIT_TESTS: false,
  /** The language as the device or the menu gave it: "fr-FR", "en", ... */
  PREFERRED_LANGUAGE: null as string | null,
  SOUND_ENABLED: true,
  VIBRATION_ENABLED: true,
  DEFINITION_DOMAIN_FOR_EXPRESSIONS_AND_FUNCTIONS_ENABLED: false,
  /** How deep in structures the cursor has stood since it was last placed by a tap. */
  CURRENT_FRACTION_DEPTH: 0,
  CURRENT_ROOT_DEPTH: 0,
  CURRENT_POWER_DEPTH: 0,
  /** In milliseconds since 1970; -1 until the database has answered. */
  DATE_OF_FIRST_USE: -1,
  /** How many statements were ever solved here; null until the database has answered. */
  NB_TOTAL_EXPLORED_STATEMENTS: null as number | null,
  /** Heading of the statement's panel. */
  CANVAS_STATEMENT_TITLE: "",
  ...({} as LongLived),
};
