import { readSolvableStatement } from "../engine/expression/parser";
import { deleteBeforeCursor, depthsOfCursor, moveLeft, moveRight } from "../mathtext/editing";
import { MATHS } from "../mathtext/fonts";
import {
  MAX_FRACTION_DEPTH,
  MAX_NB_BRACKETS_MODEL,
  MAX_NB_TIMES_OPERATOR_MODEL,
  MAX_NB_TOTAL_CHARACTERS_MODEL,
  MAX_POWER_DEPTH,
  MAX_ROOT_DEPTH,
} from "../mathtext/statementLimits";
import { element, setShown } from "../platform/page";
import { triggerVibration } from "../platform/vibration";
import { RANDOM_STATEMENTS_MAP } from "../services/randomStatements";
import { makeFace } from "./coachFace";
import { dim } from "./fading";
import { mathTextControllerStatement } from "./mathTexts";
import { app } from "./mode";

/** The one entry of every key that writes. A key that the statement can't take changes nothing. */
export function writeCharacter(keystring: string): void {
  if (app.mode !== "STATEMENT_WRITING" || isRefused(keystring)) return;
  triggerVibration(50);
  mathTextControllerStatement.writeText(keystring);
  displayOkButtonStatement();
}

function isRefused(keystring: string): boolean {
  const text = mathTextControllerStatement.getTaggedText();
  const depths = depthsOfCursor(text);
  const count = (signs: RegExp) => text.match(signs)?.length ?? 0;
  return (
    text.length >= MAX_NB_TOTAL_CHARACTERS_MODEL ||
    count(/[()]/g) >= MAX_NB_BRACKETS_MODEL ||
    count(/×/g) >= MAX_NB_TIMES_OPERATOR_MODEL ||
    (keystring === "/" && depths.fractions >= MAX_FRACTION_DEPTH) ||
    (keystring === "sqrt" && depths.roots >= MAX_ROOT_DEPTH) ||
    (keystring === "²" && depths.powers >= MAX_POWER_DEPTH) ||
    (/^[²^]$/.test(keystring) && /<\/pow><cursor>|<cursor><pow>|<pow><cursor><\/pow>/.test(text))
  );
}

export function doBackspace(): void {
  triggerVibration(50);
  mathTextControllerStatement.edit(deleteBeforeCursor);
  displayOkButtonStatement();
}

export function doLeftKey(): void {
  dim("to_left_arrow_image");
  mathTextControllerStatement.edit(moveLeft);
}

export function doRightKey(): void {
  dim("to_right_arrow_image");
  mathTextControllerStatement.edit(moveRight);
}

/** Leaves nothing but the cursor, in the maths font. */
export function emptyStatement(): void {
  mathTextControllerStatement.resetText();
  mathTextControllerStatement.writeTaggedText(MATHS);
  mathTextControllerStatement.updateModel();
}

/** What the last random statement was drawn with. */
let currentRandomIndex = -1;

/** Replaces the statement by an exercise of the chosen exam theme, or by any where it has none. */
export function pressKeyRandom(random: () => number = Math.random): void {
  const theme = element("math_theme_select").value;
  const statements = RANDOM_STATEMENTS_MAP[theme] ?? RANDOM_STATEMENTS_MAP.GENERAL_SOLVER;
  let drawn: number;
  let text: string | undefined;
  do {
    drawn = Math.floor(statements.length * random());
    text = statements[(drawn + currentRandomIndex) % statements.length];
    // At -1, which only the first press can draw, there is none.
  } while (text === undefined);
  currentRandomIndex = drawn;

  emptyStatement();
  mathTextControllerStatement.writeText(text);
  makeFace("laughing", 16);
  dim("keyrandom");
  displayOkButtonStatement();
}

/** Offers the Ok tick while the statement can be solved. */
export function displayOkButtonStatement(): void {
  const isSolvable =
    readSolvableStatement(mathTextControllerStatement.getPureTextString()) !== undefined;
  setShown("ok_tick_ask_div", isSolvable);
}
