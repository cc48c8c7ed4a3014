import { fillRounded } from "../mathtext/drawing";
import type { SharpCanvas } from "../mathtext/SharpCanvas";
import { TTget } from "../text/translations";
import { canvasConversation, canvasFirework, canvasStatement } from "./canvases";
import { mathTextControllerConversation, mathTextControllerStatement } from "./mathTexts";
import { app } from "./mode";

const CORNER_RADIUS = 10;
const HEADER_HEIGHT = 30;
/** From the panel's edges to the white zone in which the pupil writes. */
const WHITE_ZONE_MARGIN = 8;
const TITLE_FONT = "400 1.45em/125% 'Bangers' , Helvetica, Sans-serif";

/** A card with a coloured header, over the whole canvas. */
function drawPanel({ context, width, height }: SharpCanvas, headerColor: string): void {
  fillRounded(context, headerColor, 0, 0, width, height, CORNER_RADIUS);
  fillRounded(context, "#f8f8f8", 0, HEADER_HEIGHT, width, height - HEADER_HEIGHT, CORNER_RADIUS);
  context.fillRect(0, HEADER_HEIGHT, width, CORNER_RADIUS);
}

/** The remove cross lies at the end of the statement's header: a long title is drawn narrower. */
function drawTitle({ context, width }: SharpCanvas, title: string): void {
  context.font = TITLE_FONT;
  context.textAlign = "left";
  context.fillStyle = "white";
  context.fillText(title, 20, 23, width - 70);
}

export function drawStatementPanel(drawCursor: boolean): void {
  const canvas = canvasStatement;
  const margin = WHITE_ZONE_MARGIN;
  canvas.clear();
  drawPanel(canvas, "#6dc5dd");
  fillRounded(
    canvas.context,
    "white",
    margin,
    HEADER_HEIGHT + margin,
    canvas.width - 2 * margin,
    canvas.height - HEADER_HEIGHT - 2 * margin,
    CORNER_RADIUS,
  );
  drawTitle(canvas, app.canvasStatementTitle || TTget("tape_ton_calcul_ici"));
  mathTextControllerStatement.drawCanvas1(drawCursor);
}

/** The title follows the language: it is looked up each time. */
export function drawConversationPanel(title = TTget("etapes_de_resolution")): void {
  const canvas = canvasConversation;
  canvas.clear();
  drawPanel(canvas, "#8a8a8a");
  mathTextControllerConversation.drawCanvas1(false);
  drawTitle(canvas, title);
}

export function drawAnnotationLayer(): void {
  canvasFirework.clear();
  mathTextControllerConversation.drawCanvas2();
}
