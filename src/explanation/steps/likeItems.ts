import type {
  LikeItemsSteps,
  MergedItemsStep,
  RegroupedItemsStep,
} from "../../engine/records/likeItems";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained, type Telling } from "../explained";
import { COLOR_TRIADS, circleAll, type MarkGroup } from "../marks";
import { hasMinus, type Place, type Places } from "../places";
import { enumerate, lines } from "../wording";

/** Items of one category, and what they make together afterwards. */
interface LikeItems {
  readonly category: string;
  readonly items: readonly Place[];
  readonly result: Place;
}

const regroupedItems = (record: RegroupedItemsStep, before: Places, after: Places) =>
  [...record.catItemsMap].map(
    ([category, nodeIds]): LikeItems => ({
      category,
      items: nodeIds.map((nodeId) => before.decorated(nodeId)),
      result: after.span(nodeIds),
    }),
  );

/** A merged term shows its sign; a merged factor is the number or power alone. */
const mergedItems =
  (placeOfResult: "own" | "decorated") =>
  (record: MergedItemsStep, before: Places, after: Places) =>
    record.catResItemsArray.map(
      ({ category, mergedNodeIds, resultNodeId }): LikeItems => ({
        category,
        items: mergedNodeIds.map((nodeId) => before.decorated(nodeId)),
        result: after[placeOfResult](resultNodeId),
      }),
    );

/** Numbers, multiples of x and all others differ in colour; so do terms and factors. */
const markLikeItems =
  (firstRow: 0 | 1) =>
  (categories: readonly LikeItems[], index: number): readonly MarkGroup[] =>
    categories.map(({ category, items, result }) => {
      const column = category === "" ? 0 : category === "x" ? 1 : 2;
      return circleAll(items, [result], COLOR_TRIADS[firstRow + (index % 2)][column]);
    });

/** Names what goes together: numbers, then the multiples of each letter. */
function nameCategories(categories: readonly LikeItems[]): string {
  const letters = categories.map(({ category }) => category).filter((category) => category !== "");
  return lines(
    letters.length < categories.length && TTget("REGROUP_LIKE_TERMS_lesnombressanslettre"),
    TTget("REGROUP_LIKE_TERMS_lesmultiplesdexetc", enumerate(letters)),
  );
}

const product = (factors: readonly Place[]) => factors.map(({ text }) => text).join("*");

/** Long numbers are for the calculator. */
const isEasyProduct = ({ category, items }: LikeItems) =>
  category !== "" ||
  (items.every(({ text }) => text.length <= 2) &&
    items.filter(({ text }) => text.length > 1).length <= 1);

const sum = ([first, ...others]: readonly Place[]) =>
  first.text + others.map((term) => (hasMinus(term) ? "" : "+") + term.text).join("");

/** Short numbers and opposite ones are for the head, long ones for the calculator. */
function adviseOnNumbers({ items, result }: LikeItems, isOnlySum: boolean): Partial<Telling> {
  const whatToAdd = isOnlySum
    ? TTget(
        "MERGE_LIKE_TERMS_poursimplifiercettesommeiltesuffitdoncdadditionnerles",
        String(items.length),
      )
    : TTget("MERGE_LIKE_TERMS_parexemple", sum(items), result.text);
  const isEasy =
    result.text === "0" || items.filter(({ text }) => text.length <= 2).length >= items.length - 1;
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
    tell: (categories) => {
      const isAnySubtracted = categories.some(({ items }) => items.some(hasMinus));
      return {
        bubble: lines(
          TTget("REGROUP_LIKE_TERMS_regrouponslestermesquiseressemblent"),
          nameCategories(categories),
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
      product: before.span([...record.catItemsMap.values()].flat()),
      categories: regroupedItems(record, before, after),
    }),
    tell: ({ product }) => ({
      bubble: TTget("REGROUP_LIKE_FACTORS_reordonnonslesfacteursdansleproduit", product.text),
      accordion: [
        TTget(
          "REGROUP_LIKE_FACTORS_lareglesousjacenteestqueabcacbcelaveutdirequonpeutreordonnerlesfacteurscommeonleveut",
        ),
      ],
    }),
    mark: ({ categories }, index) => markLikeItems(1)(categories, index),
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
      const areNumbers = sums.flat().every(({ category }) => category === "");
      return {
        bubble: TTget(
          areNumbers
            ? "MERGE_LIKE_TERMS_onadditionnelesnombres"
            : "MERGE_LIKE_TERMS_onfaitlesadditions",
        ),
        ...(merging.category === "" ? adviseOnNumbers(merging, sums.length === 1) : {}),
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
