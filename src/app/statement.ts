import { readSolvableStatement } from "../engine/expression/parser";
import { deleteBeforeCursor, depthsOfCursor, moveLeft, moveRight } from "../mathtext/editing";
import { EXPLANATIONS_MATHS_COLOR, EXPLANATIONS_MATHS_FONT } from "../mathtext/fonts";
import {
  MAX_BRACKETS,
  MAX_FRACTION_DEPTH,
  MAX_POWER_DEPTH,
  MAX_ROOT_DEPTH,
  MAX_TEXT_LENGTH,
  MAX_TIMES_SIGNS,
} from "../mathtext/statementLimits";
import { element, setShown } from "../platform/page";
import { triggerVibration } from "../platform/vibration";
import { RANDOM_STATEMENTS_MAP } from "../services/randomStatements";
import { makeFace } from "./coachFace";
import { dim } from "./fading";
import { MATH_TEXT_CONTROLLER_STATEMENT } from "./mathTexts";
import { app, MODE_TYPE } from "./mode";

/** The one entry of every key that writes. A key that the statement can't take changes nothing. */
export function writeCharacter(keystring: string): void {
  if (app.MODE !== MODE_TYPE.STATEMENT_WRITING || isRefused(keystring)) return;
  triggerVibration(50);
  MATH_TEXT_CONTROLLER_STATEMENT.writeText(keystring);
  displayOkButtonStatement();
}

function isRefused(keystring: string): boolean {
  const text = MATH_TEXT_CONTROLLER_STATEMENT.getTaggedText();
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

export function doBackspace(): void {
  triggerVibration(50);
  MATH_TEXT_CONTROLLER_STATEMENT.edit(deleteBeforeCursor);
  displayOkButtonStatement();
}

export function doLeftKey(): void {
  dim("to_left_arrow_image");
  MATH_TEXT_CONTROLLER_STATEMENT.edit(moveLeft);
}

export function doRightKey(): void {
  dim("to_right_arrow_image");
  MATH_TEXT_CONTROLLER_STATEMENT.edit(moveRight);
}

/** Leaves nothing but the cursor, in the maths font. */
export function emptyStatement(): void {
  const controller = MATH_TEXT_CONTROLLER_STATEMENT;
  controller.resetText(false);
  controller.setFontAndColor(EXPLANATIONS_MATHS_FONT, EXPLANATIONS_MATHS_COLOR);
  controller.writeText("");
}

/** What the last random statement was drawn with. */
let CURRENT_RANDOM_INDEX = -1;

/** Replaces the statement by an exercise of the chosen exam theme, or by any where it has none. */
export function pressKeyRandom(random: () => number = Math.random): void {
  const theme = element("math_theme_select").value;
  const statements =
    RANDOM_STATEMENTS_MAP.get(theme) ?? RANDOM_STATEMENTS_MAP.get("GENERAL_SOLVER")!;
  let drawn: number;
  let statement: string | undefined;
  do {
    drawn = Math.floor(statements.length * random());
    statement = statements[(drawn + CURRENT_RANDOM_INDEX) % statements.length];
  } while (statement === undefined);
  CURRENT_RANDOM_INDEX = drawn;

  emptyStatement();
  MATH_TEXT_CONTROLLER_STATEMENT.writeText(statement);
  makeFace("laughing", 16);
  dim("keyrandom");
  displayOkButtonStatement();
}

/** Offers the Ok tick while the statement can be solved. */
export function displayOkButtonStatement(): void {
  const statement = MATH_TEXT_CONTROLLER_STATEMENT.getPureTextString();
  setShown("ok_tick_ask_div", readSolvableStatement(statement) !== undefined);
}
