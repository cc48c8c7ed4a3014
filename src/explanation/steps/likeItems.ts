import { isRoot, isValue } from "../../engine/algebra/predicates";
import { ExprType, type MathExpr } from "../../engine/expression/nodes";
import type {
  LikeItemsSteps,
  MergedItemsStep,
  RegroupedItemsStep,
} from "../../engine/records/likeItems";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained, type Telling } from "../explained";
import { COLOR_TRIADS, circleAll, type MarkGroup } from "../marks";
import { hasMinus, type Place, type Places, textOf } from "../places";
import { enumerate, lines } from "../wording";

/** Items that go together, and what they make afterwards. */
interface LikeItems {
  /** What they have in common, as x in 2x+x; numbers have nothing. */
  readonly shared: MathExpr | undefined;
  readonly items: readonly Place[];
  readonly result: Place;
}

interface MergedItems extends LikeItems {
  /** The result as it is quoted: 3+4 gives 7, also in 8-(3+4), where -7 is left. */
  readonly value: string;
  /** Whether the line holds no other number, nor brackets: nobody could wonder which numbers are meant. */
  readonly areAllNumbers: boolean;
}

const regroupedItems = (record: RegroupedItemsStep, before: Places, after: Places) =>
  record.groups.map(
    ({ shared, nodeIds }): LikeItems => ({
      shared,
      items: nodeIds.map((nodeId) => before.decorated(nodeId)),
      result: after.span(nodeIds),
    }),
  );

/** A merged term shows its sign; a merged factor is the number or power alone. */
const mergedItems =
  (placeOfResult: "own" | "decorated") =>
  (record: MergedItemsStep, before: Places, after: Places) =>
    record.mergings.map(({ shared, nodeIds, resultNodeId }): MergedItems => {
      const others = before.text.replace(before.span(nodeIds).text, "");
      const result = after[placeOfResult](resultNodeId);
      const isAlone = resultNodeId === record.resultNodeId;
      return {
        shared,
        items: nodeIds.map((nodeId) => before.decorated(nodeId)),
        result,
        value: isAlone ? after.own(resultNodeId).text : result.text,
        areAllNumbers: !/[\d(]/.test(others),
      };
    });

/** Numbers, multiples of x and all others differ in colour; so do terms and factors. */
const markLikeItems =
  (firstRow: 0 | 1) =>
  (groups: readonly LikeItems[], index: number): readonly MarkGroup[] =>
    groups.map(({ shared, items, result }) => {
      const column = !shared ? 0 : shared.label === "x" ? 1 : 2;
      return circleAll(items, [result], COLOR_TRIADS[firstRow + (index % 2)][column]);
    });

/** Fractions and powers of numbers are numbers too. Roots and functions of them stay what they are. */
const isNumber = (expr: MathExpr): boolean =>
  isValue(expr) ||
  (expr.children.length > 0 &&
    expr.type !== ExprType.FUNCTION &&
    !isRoot(expr) &&
    expr.children.every(isNumber));

/** Names what goes together: numbers, then the multiples of each letter. */
function nameGroups(groups: readonly LikeItems[]): string {
  const letters = groups.flatMap(({ shared }) =>
    shared && !isNumber(shared) ? [textOf(shared)] : [],
  );
  return lines(
    letters.length < groups.length && TTget("REGROUP_LIKE_TERMS_lesnombressanslettre"),
    letters.length > 0 && TTget("REGROUP_LIKE_TERMS_lesmultiplesdexetc", enumerate(letters)),
  );
}

const product = (factors: readonly Place[]) => factors.map(({ text }) => text).join("*");

/** How many digits a number has to multiply by: one for 0.5 and 300, two for 12 and 1.5. */
const digits = ({ text }: Place) => text.replace(".", "").replace(/^0+|0+$/g, "").length;

/** A factor that only moves the point of the others. */
const isPowerOfTen = ({ text }: Place) => /^10+$/.test(text);

/** Long numbers are for the calculator. */
function isEasyProduct({ shared, items, result }: LikeItems): boolean {
  const factors = items.filter((item) => !isPowerOfTen(item));
  if (shared || factors.length < 2) return true;
  return (
    digits(result) <= 3 &&
    factors.every((factor) => digits(factor) <= 2) &&
    factors.filter((factor) => digits(factor) > 1).length <= 1
  );
}

const sum = ([first, ...others]: readonly Place[]) =>
  first.text + others.map((term) => (hasMinus(term) ? "" : "+") + term.text).join("");

/** Short numbers and opposite ones are for the head, long ones for the calculator. */
function adviseOnNumbers({ items, value }: MergedItems, isAll: boolean): Partial<Telling> {
  const whatToAdd = isAll
    ? TTget(
        "MERGE_LIKE_TERMS_poursimplifiercettesommeiltesuffitdoncdadditionnerles",
        String(items.length),
      )
    : TTget("MERGE_LIKE_TERMS_parexemple", sum(items), value);
  const isEasy =
    value === "0" || items.filter(({ text }) => text.length <= 2).length >= items.length - 1;
  return isEasy
    ? {
        accordion: [
          lines(whatToAdd, TTget("MERGE_LIKE_TERMS_faisledeteteicicarlecalculestassezsimple")),
          TTget("MERGE_LIKE_TERMS_ilnefautpastoujoursutilisertacalculatricepourlemoindrecalcul"),
        ],
        clips: ["mergeTerms_FR_2", "mergeTerms_FR_3", "mergeTerms_FR_4"],
      }
    : {
        accordion: [
          lines(
            whatToAdd,
            TTget(
              "MERGE_LIKE_TERMS_situveuxtupeuxutilisertacalculatricepourcettesommeceseraplusrapide",
            ),
          ),
          TTget("MERGE_LIKE_TERMS_attentionnutilisepastoujourstacalculatricepourlemoindrecalcul"),
        ],
        clips: ["mergeTerms_FR_2", "mergeTerms_FR_5"],
      };
}

export const likeItems = {
  REGROUP_LIKE_TERMS: explained({
    locate: regroupedItems,
    tell: (groups) => {
      const isAnySubtracted = groups.some(({ items }) => items.some(hasMinus));
      return {
        bubble: lines(
          TTget("REGROUP_LIKE_TERMS_regrouponslestermesquiseressemblent"),
          nameGroups(groups),
        ),
        accordion: [
          isAnySubtracted &&
            TTget("REGROUP_LIKE_TERMS_attentiongardebienlesdevantlestermesquienontun"),
          TTget("REGROUP_LIKE_TERMS_regroupernestpasobligatoiremaiscelaaideacalculerensuite"),
        ],
        clips: isAnySubtracted ? ["regroup_FR_3", "regroup_FR_4"] : ["regroup_FR_4"],
        later: TTget("REGROUP_LIKE_TERMS_onregroupelestermes"),
      };
    },
    mark: markLikeItems(0),
  }),
  REGROUP_LIKE_FACTORS: explained({
    locate: (record, before, after) => ({
      product: before.span(record.groups.flatMap(({ nodeIds }) => nodeIds)),
      groups: regroupedItems(record, before, after),
    }),
    tell: ({ product }) => ({
      bubble: TTget("REGROUP_LIKE_FACTORS_reordonnonslesfacteursdansleproduit", product.text),
      accordion: [
        TTget(
          "REGROUP_LIKE_FACTORS_lareglesousjacenteestqueabcacbcelaveutdirequonpeutreordonnerlesfacteurscommeonleveut",
        ),
      ],
    }),
    mark: ({ groups }, index) => markLikeItems(1)(groups, index),
  }),
  MERGE_SIMPLE_LIKE_FACTORS: explained({
    locate: mergedItems("own"),
    tell: ([merging]) => {
      const isEasy = isEasyProduct(merging);
      return {
        bubble: TTget(
          isEasy
            ? "MERGE_LIKE_FACTORS_faisonslesmultiplicationsfacilesafaire"
            : "MERGE_LIKE_FACTORS_faisonslesmultiplications",
        ),
        accordion: [
          TTget(
            isEasy
              ? "MERGE_LIKE_FACTORS_parexemplenouspouvonsfacilementcalculer"
              : "MERGE_LIKE_FACTORS_avectacalculatrice",
            product(merging.items),
            merging.result.text,
          ),
        ],
        later: TTget("MERGE_LIKE_FACTORS_onfaitlesmultiplications"),
      };
    },
    mark: markLikeItems(1),
  }),
  MERGE_LIKE_TERMS: explained({
    locate: mergedItems("decorated"),
    tell: ([merging], sums) => {
      const areNumbers = sums.flat().every(({ shared }) => !shared);
      return {
        bubble: TTget(
          areNumbers
            ? "MERGE_LIKE_TERMS_onadditionnelesnombres"
            : "MERGE_LIKE_TERMS_onfaitlesadditions",
        ),
        ...(merging.shared
          ? {}
          : adviseOnNumbers(merging, merging.areAllNumbers && sums.flat().length === 1)),
        later: TTget(
          areNumbers
            ? "MERGE_LIKE_TERMS_additionnonslesnombres"
            : "MERGE_LIKE_TERMS_faisonslesadditions",
        ),
      };
    },
    mark: markLikeItems(0),
  }),
} satisfies ExplainedSteps<LikeItemsSteps>;
