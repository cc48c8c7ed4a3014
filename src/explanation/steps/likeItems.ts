import { TTget } from "../../text/translations";
import { union } from "../params/places";
import type { Telling } from "../Telling";
import type { Tellings } from "./tell";

const isPlainNumber = (text: string) => /^-?\d+(\.\d+)?$/.test(text);

/** Short numbers are for the head, long ones for the calculator. */
function adviseOnNumbers(terms: readonly { readonly str: string }[]): Partial<Telling> {
  const isEasy = terms.filter(({ str }) => str.length <= 2).length >= terms.length - 1;
  const count = [
    TTget("MERGE_LIKE_TERMS_poursimplifiercettesommeiltesuffitdoncdadditionnerles"),
    String(terms.length),
    TTget("MERGE_LIKE_TERMS_termes"),
    "<br>",
  ];
  const bold = (text: string) => ({ text, isBold: true });
  if (isEasy) {
    return {
      accordion: [
        [
          ...count,
          bold(TTget("MERGE_LIKE_TERMS_faisledeteteicicarlecalculestassezsimple")),
          "<br>",
          TTget("MERGE_LIKE_TERMS_cesttoujoursbiendefairecettepetitegymnastiquementale"),
        ],
        TTget("MERGE_LIKE_TERMS_ilnefautpastoujoursutilisertacalculatricepourlemoindrecalcul"),
      ],
      clips: ["mergeTerms_FR_2", "mergeTerms_FR_3", "mergeTerms_FR_4"],
    };
  }
  return {
    accordion: [
      [
        ...count,
        bold(
          TTget(
            "MERGE_LIKE_TERMS_situveuxtupeuxutilisertacalculatricepourcettesommeceseraplusrapide",
          ),
        ),
      ],
      [
        TTget("MERGE_LIKE_TERMS_attentionnutilisepastoujourstacalculatricepourlemoindrecalcul"),
        "<br>",
        TTget("MERGE_LIKE_TERMS_quandlecalculestplussimplefaisledetete"),
      ],
    ],
    clips: ["mergeTerms_FR_2", "mergeTerms_FR_5"],
  };
}

export const likeItemsSteps = {
  REGROUP_LIKE_TERMS: ({ itemCategoriesItems }) => {
    const isAnySubtracted = itemCategoriesItems.flat().some(({ str }) => str.startsWith("-"));
    const reason = TTget(
      "REGROUP_LIKE_TERMS_regroupernestpasobligatoiremaiscelaaideacalculerensuite",
    );
    const warning = {
      text: TTget("REGROUP_LIKE_TERMS_attentiongardebienlesdevantlestermesquienontun"),
      isBold: true,
    };
    return {
      bubble: [
        TTget("REGROUP_LIKE_TERMS_regrouponslestermesquiseressemblent"),
        "<br>",
        TTget("REGROUP_LIKE_TERMS_lesnombressanslettre"),
        "<br>",
        TTget("REGROUP_LIKE_TERMS_lesmultiplesdexetc"),
      ],
      accordion: isAnySubtracted ? [[warning], reason] : [reason],
      clips: isAnySubtracted ? ["regroup_FR_3", "regroup_FR_4"] : ["regroup_FR_4"],
      later: TTget("REGROUP_LIKE_TERMS_onregroupelestermes"),
    };
  },
  REGROUP_LIKE_FACTORS: ({ itemCategoriesItems }, expression) => {
    const product = union(itemCategoriesItems.flat().map((item) => item.oldIndices));
    return {
      bubble: [
        TTget("REGROUP_LIKE_FACTORS_reordonnonslesfacteursdansleproduit"),
        expression.textOf(product),
        " !",
      ],
      accordion: [
        [
          TTget(
            "REGROUP_LIKE_FACTORS_lareglesousjacenteestqueabcacbcelaveutdirequonpeutreordonnerlesfacteurscommeonleveut",
          ),
          "<br>",
          TTget("REGROUP_LIKE_FACTORS_parexemple123132"),
          "<br><br>",
          TTget(
            "REGROUP_LIKE_FACTORS_cenestpasobligatoiredereordonnermaiscafacilitelescalculsparlasuite",
          ),
        ],
      ],
    };
  },
  MERGE_SIMPLE_LIKE_FACTORS: ({ mergedItemLists: [factors], aggregateItems: [result] }) => ({
    bubble: TTget("MERGE_LIKE_FACTORS_faisonslesmultiplicationsfacilesafaire"),
    accordion: [
      [
        TTget("MERGE_LIKE_FACTORS_parexemplenouspouvonsfacilementcalculer"),
        factors.map(({ str }) => str).join("*"),
        " ...<br>",
        TTget("MERGE_LIKE_FACTORS_celadonne"),
        result.str,
        TTget("MERGE_LIKE_FACTORS_nestcepas"),
      ],
    ],
    later: TTget("MERGE_LIKE_FACTORS_onfaitlesmultiplications"),
  }),
  MERGE_LIKE_TERMS: ({ mergedItemLists: [terms] }) => ({
    bubble: TTget("MERGE_LIKE_TERMS_onfaitlesadditions"),
    ...(terms.every(({ str }) => isPlainNumber(str)) ? adviseOnNumbers(terms) : {}),
    later: TTget("MERGE_LIKE_TERMS_faisonslesadditions"),
  }),
} satisfies Tellings;
