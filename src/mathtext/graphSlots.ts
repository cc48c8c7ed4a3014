import { CHECK_ASSERTION } from "../engine/expression/assertion";
import { GRAPH_SMALL_HEIGHT_IN_PX, type GraphSmall, MathElementType } from "./elements";
import type { GraphDrawing } from "./GraphDrawing";
import type { MathLine } from "./MathLine";

const GRAPH_SMALL_WIDTH_IN_PX = 115;
const GRAPH_BIG_COEFF_FROM_CANVAS_WIDTH = 0.95;
const GRAPH_BIG_HEIGHT_FROM_WIDTH = 0.4;

export function graphSlots(lines: MathLine[]): GraphSmall[] {
  return lines
    .map(({ elements }) => elements[0])
    .filter((element) => element.type === MathElementType.GRAPH_SMALL);
}

/** Gives each slot its size: between small and nearly the canvas width while it moves. */
export function updateGraphsWidthAndHeight(slots: GraphSmall[], canvasWidth: number): void {
  const bigWidth = GRAPH_BIG_COEFF_FROM_CANVAS_WIDTH * canvasWidth;
  const bigHeight = GRAPH_BIG_HEIGHT_FROM_WIDTH * bigWidth;
  for (const slot of slots) {
    const coeff = slot.graphAnimationCoeff;
    const growth = slot.graphTriggeredOrNot ? coeff : 1 - coeff;
    slot.graphWidth = GRAPH_SMALL_WIDTH_IN_PX + growth * (bigWidth - GRAPH_SMALL_WIDTH_IN_PX);
    slot.graphHeight = GRAPH_SMALL_HEIGHT_IN_PX + growth * (bigHeight - GRAPH_SMALL_HEIGHT_IN_PX);
  }
}

/** Tells the graphs where their slots are. */
export function updateGraphsRectangleInCanvas(slots: GraphSmall[], graphs: GraphDrawing[]): void {
  for (const slot of slots) {
    const { graphPosX, graphWidth, graphPosY, graphHeight } = slot;
    const graph = graphs[slot.graphId];
    CHECK_ASSERTION(graph !== undefined, `No graph was added for the slot ${slot.graphId}`);
    graph.updateRectangleInCanvas(graphPosX, graphWidth, graphPosY, graphHeight);
  }
}

/** Only a graph that is big and at rest has graduations. */
export function updateGraduations(slots: GraphSmall[], graphs: GraphDrawing[]): void {
  for (const slot of slots) {
    const graph = graphs[slot.graphId];
    graph.resetScalingAnnots();
    if (slot.graphTriggeredOrNot && slot.graphAnimationCoeff === 1) graph.addScalingAnnots();
  }
}

/** Grows or shrinks the graphs that were tapped, in five frames; true when one did. */
export function moveGraphs(slots: GraphSmall[]): boolean {
  const moving = slots.filter(({ graphAnimationCoeff }) => graphAnimationCoeff < 1);
  for (const slot of moving) {
    slot.graphAnimationCoeff = Math.min(1, slot.graphAnimationCoeff + 0.2);
  }
  return moving.length > 0;
}
