import { readSolvableStatement } from "../engine/expression/parser";
import { deleteBeforeCursor, depthsOfCursor, moveLeft, moveRight } from "../mathtext/editing";
import { MATHS } from "../mathtext/fonts";
import {
  MAX_BRACKETS,
  MAX_FRACTION_DEPTH,
  MAX_POWER_DEPTH,
  MAX_ROOT_DEPTH,
  MAX_TEXT_LENGTH,
  MAX_TIMES_SIGNS,
} from "../mathtext/statementLimits";
import { element, setShown } from "../platform/page";
import { vibrate } from "../platform/vibration";
import { randomStatements } from "../services/randomStatements";
import { makeFace } from "./coachFace";
import { dim } from "./fading";
import { statement } from "./mathTexts";
import { app } from "./mode";

/** The one entry of every key that writes. A key that the statement can't take changes nothing. */
export function writeCharacter(keystring: string): void {
  if (app.mode !== "writing" || isRefused(keystring)) return;
  vibrate(50);
  statement.writeText(keystring);
  offerOkTick();
}

function isRefused(keystring: string): boolean {
  const text = statement.getTaggedText();
  const depths = depthsOfCursor(text);
  const count = (signs: RegExp) => text.match(signs)?.length ?? 0;
  return (
    text.length >= MAX_TEXT_LENGTH ||
    count(/[()]/g) >= MAX_BRACKETS ||
    count(/×/g) >= MAX_TIMES_SIGNS ||
    (keystring === "/" && depths.fractions >= MAX_FRACTION_DEPTH) ||
    (keystring === "sqrt" && depths.roots >= MAX_ROOT_DEPTH) ||
    (keystring === "²" && depths.powers >= MAX_POWER_DEPTH) ||
    (/^[²^]$/.test(keystring) && /<\/pow><cursor>|<cursor><pow>|<pow><cursor><\/pow>/.test(text))
  );
}

export function pressBackspace(): void {
  vibrate(50);
  statement.edit(deleteBeforeCursor);
  offerOkTick();
}

export function pressLeft(): void {
  dim("to_left_arrow_image");
  statement.edit(moveLeft);
}

export function pressRight(): void {
  dim("to_right_arrow_image");
  statement.edit(moveRight);
}

/** Leaves nothing but the cursor, in the maths font. */
export function emptyStatement(): void {
  statement.resetText();
  statement.writeTaggedText(MATHS);
  statement.update();
}

/** What the last random statement was drawn with. */
let lastDrawn = -1;

/** Replaces the statement by an exercise of the chosen exam theme, or by any where it has none. */
export function writeRandomStatement(random: () => number = Math.random): void {
  const theme = element("math_theme_select").value;
  const statements = randomStatements[theme] ?? randomStatements.GENERAL_SOLVER;
  let drawn: number;
  let text: string | undefined;
  do {
    drawn = Math.floor(statements.length * random());
    text = statements[(drawn + lastDrawn) % statements.length];
  } while (text === undefined);
  lastDrawn = drawn;

  emptyStatement();
  statement.writeText(text);
  makeFace("laughing", 16);
  dim("keyrandom");
  offerOkTick();
}

/** Offers the Ok tick while the statement can be solved. */
export function offerOkTick(): void {
  const isSolvable = readSolvableStatement(statement.getEngineText()) !== undefined;
  setShown("ok_tick_ask_div", isSolvable);
}
