/*
 * Checks how node ids are followed across the recorded steps of an operation, first with hand-made
 * records, then with a real rule applied to a product. Both tests build the map with changeMapOf
 * and read it back by node id.
 */
import { expect, test } from "vitest";
import { MathExprVariable } from "../../../src/engine/expression/nodes";
import { changeMapOf, updateNodeIds } from "../../../src/engine/records/changeMap";
import { mergeLikeFactors } from "../../../src/engine/rules/likeItems";
import { applyRule } from "../rules/applyRule";

test.each([
  [
    [
      [4, 4],
      [4, 9],
    ],
    { 4: [9] },
  ],
  [
    [
      [3, 7],
      [7, 8],
    ],
    { 3: [8], 7: [8] },
  ],
  [
    [
      [4, 6],
      [4, 2],
    ],
    { 4: [6] },
  ],
])("follows %j through the steps", (changes, expected) => {
  // One expression serves as input and output throughout, so the expected entries can only come
  // from the step records.
  const expr = new MathExprVariable("x");
  const steps = changes.map(([unnecessaryParenthesisNodeId = 0, resultNodeId = 0]) => ({
    record: { unnecessaryParenthesisNodeId, resultNodeId },
    inputExpr: expr,
    outputExpr: expr,
  }));
  const map = changeMapOf({
    operationId: "REMOVE_PARENTHESIS",
    inputExpr: expr,
    outputExpr: expr,
    steps,
  });
  // Links are chained: 3 to 7, then 7 to 8, takes both to 8. The first replacement wins: 4 to 6,
  // then 4 to 2, leaves 4 at 6.
  expect(Object.fromEntries(map.keys().map((key) => [key, map.get(key)]))).toEqual(expected);
});

test("leads from merged factors and their product to what took their place", () => {
  const operation = applyRule(mergeLikeFactors, "x*x")!;
  const { inputExpr, outputExpr, steps } = operation;
  const changes = changeMapOf(operation);
  // The product and both of its x factors must lead to the one node that replaced them.
  for (const node of [inputExpr, ...inputExpr.children]) {
    expect(changes.get(node.nodeId)).toEqual([outputExpr.nodeId]);
  }
  expect(updateNodeIds(steps[0].record, changes).processedNodeId).toBe(outputExpr.nodeId);
});
