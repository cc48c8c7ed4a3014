import { CHECK_ASSERTION } from "../engine/expression/assertion";
import { GRAPH_SMALL_HEIGHT_IN_PX, type GraphSmall, MathElementType } from "./elements";
import type { GraphDrawing } from "./GraphDrawing";
import type { MathLine } from "./MathLine";

const GRAPH_SMALL_WIDTH_IN_PX = 115;
const GRAPH_BIG_COEFF_FROM_CANVAS_WIDTH = 0.95;
const GRAPH_BIG_HEIGHT_FROM_WIDTH = 0.4;

export function graphSlots(lines: MathLine[]): GraphSmall[] {
  return lines
    .map(({ elements_ }) => elements_[0])
    .filter((element) => element.type_ === MathElementType.GRAPH_SMALL);
}

/** Gives each slot its size: between small and nearly the canvas width while it moves. */
export function updateGraphsWidthAndHeight(slots: GraphSmall[], canvasWidth: number): void {
  const bigWidth = GRAPH_BIG_COEFF_FROM_CANVAS_WIDTH * canvasWidth;
  const bigHeight = GRAPH_BIG_HEIGHT_FROM_WIDTH * bigWidth;
  for (const slot of slots) {
    const coeff = slot.graph_animation_coeff_;
    const growth = slot.graph_triggered_or_not_ ? coeff : 1 - coeff;
    slot.graph_width_ = GRAPH_SMALL_WIDTH_IN_PX + growth * (bigWidth - GRAPH_SMALL_WIDTH_IN_PX);
    slot.graph_height_ = GRAPH_SMALL_HEIGHT_IN_PX + growth * (bigHeight - GRAPH_SMALL_HEIGHT_IN_PX);
  }
}

/** Tells the graphs where their slots are. */
export function updateGraphsRectangleInCanvas(slots: GraphSmall[], graphs: GraphDrawing[]): void {
  for (const slot of slots) {
    const { graph_pos_x_, graph_width_, graph_pos_y_, graph_height_ } = slot;
    const graph = graphs[slot.graph_id_];
    CHECK_ASSERTION(graph !== undefined, `No graph was added for the slot ${slot.graph_id_}`);
    graph.updateRectangleInCanvas(graph_pos_x_, graph_width_, graph_pos_y_, graph_height_);
  }
}

/** Only a graph that is big and at rest has graduations. */
export function updateGraduations(slots: GraphSmall[], graphs: GraphDrawing[]): void {
  for (const slot of slots) {
    const graph = graphs[slot.graph_id_];
    graph.resetScalingAnnots();
    if (slot.graph_triggered_or_not_ && slot.graph_animation_coeff_ === 1) graph.addScalingAnnots();
  }
}

/** Grows or shrinks the graphs that were tapped, in five frames; true when one did. */
export function moveGraphs(slots: GraphSmall[]): boolean {
  const moving = slots.filter(({ graph_animation_coeff_ }) => graph_animation_coeff_ < 1);
  for (const slot of moving) {
    slot.graph_animation_coeff_ = Math.min(1, slot.graph_animation_coeff_ + 0.2);
  }
  return moving.length > 0;
}
