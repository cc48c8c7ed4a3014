import { ImageCanvas, type Point } from "./drawing";

/** Time in which a mark is drawn, and in which the finger glides from one to the next. */
export const NB_MS_ANIMATION_ANIMANOTT = 1000;
export const NB_MS_ANIMATION_TRAJECTORY_FINGER_NOT_GUIDED = 400;
/** Every mark waits this long, so that the tapped bubble flashes first. */
export const ANIMATION_GLOBAL_DELAY_IN_MS = 600;

type MathAnimannotType =
  | "CIRCLE"
  | "UNDERLINE"
  | "CIRCLE_AND_ARROW_START"
  | "CIRCLE_AND_ARROW_END"
  | "UNDERLINE_AND_ARROW_START"
  | "UNDERLINE_AND_ARROW_END"
  | "CLEAR"
  | "ARROW_COMPLETE";

/** Line or part, element, and character; within a structure, places in its part. */
type MarkedPlace = readonly [part: number, element: number, character: number | MarkedPlace[]];

/** A mark that is drawn over an expression while a step is told again. */
export class MathAnimannot {
  type: MathAnimannotType = "CIRCLE";
  /** What is marked: from the first place up to the last, which is not marked. */
  elementsTriplets: MarkedPlace[] = [];
  draw = false;
  /** How much of it is drawn, 0 to 1. */
  animationCoeff = 0;
  elapsedTime = 0;
  color = "black";
  startdelayinms = 0;
  /** What is left of the delay. */
  startInXMs = 0;
  unifiedCirclePoints: Point[] = [];
  /** One path for each line that is underlined. */
  underlinesPointsGroups: Point[][] = [];
  unifiedClearPoints: Point[] = [];
  /** Shared by an arrow and the marks at its ends. */
  idArrow = -1;
  startdelayinmsArrow = 0;
  arrowStartpoint: Point | null = null;
  arrowEndpoint: Point | null = null;
  pointsArrow: Point[] = [];
}

/** The finger that points at the mark that is being drawn. */
export class MathFinger {
  readonly image: ImageCanvas;
  alpha = 1;
  alphaElapsedTime = 0;
  previousImagePosX = 0;
  previousImagePosY = 0;
  nbMsNoMove = 0;
  elapsedTime = 0;

  constructor(annotationLayer: CanvasRenderingContext2D | null) {
    this.image = new ImageCanvas(annotationLayer, "img/finger_show.png");
  }
}
