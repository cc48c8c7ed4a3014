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
  type_: MathAnimannotType = "CIRCLE";
  /** What is marked: from the first place up to the last, which is not marked. */
  elements_triplets_: MarkedPlace[] = [];
  draw_ = false;
  /** How much of it is drawn, 0 to 1. */
  animation_coeff_ = 0;
  elapsed_time_ = 0;
  color_ = "black";
  startdelayinms_ = 0;
  /** What is left of the delay. */
  start_in_x_ms_ = 0;
  unified_circle_points_: Point[] = [];
  /** One path for each line that is underlined. */
  underlines_points_groups_: Point[][] = [];
  unified_clear_points_: Point[] = [];
  /** Shared by an arrow and the marks at its ends. */
  id_arrow_ = -1;
  startdelayinms_arrow_ = 0;
  arrow_startpoint_: Point | null = null;
  arrow_endpoint_: Point | null = null;
  points_arrow_: Point[] = [];
}

/** The finger that points at the mark that is being drawn. */
export class MathFinger {
  readonly image_: ImageCanvas;
  alpha_ = 1;
  alpha_elapsed_time_ = 0;
  previous_image_pos_x_ = 0;
  previous_image_pos_y_ = 0;
  nb_ms_no_move_ = 0;
  elapsed_time_ = 0;

  constructor(annotationLayer: CanvasRenderingContext2D | null) {
    this.image_ = new ImageCanvas(annotationLayer, "img/finger_show.png");
  }
}
