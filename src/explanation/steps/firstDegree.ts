import { comparisonSigns } from "../../engine/expression/comparisonSigns";
import { OpLabel } from "../../engine/expression/nodes";
import type {
  FirstDegreeSteps,
  PassConstantsToOtherSideIfNecessaryStep,
  SolveAXElementCompBStep,
} from "../../engine/records/firstDegree";
import type { Words } from "../../mathtext/script";
import { pow } from "../../mathtext/tags";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained, untold } from "../explained";
import { located, type Places } from "../places";

const isolatedUnknown = (record: SolveAXElementCompBStep, before: Places, after: Places) => ({
  variableStr: record.variableStr,
  buildReciprocalAndMultiplyByIt: record.buildReciprocalAndMultiplyByIt,
  changeInequationOperator: record.changeInequationOperator,
  oldCompOperator: record.oldCompOperator,
  A_is_evaluable_in_R_: record.A_is_evaluable_in_R,
  A_value_str_: record.A_value_str,
  oldAStr: record.oldAStr,
  /** Missing where the unknown part is made of several factors. */
  oldVariableIndices: before.decorated(record.variableNodeId).range,
  ...(record.buildReciprocalAndMultiplyByIt
    ? {
        newLhsElementIndices: after.own(record.newLhsFactorNodeId).range,
        newLhsFactorStr: after.own(record.newLhsFactorNodeId).text,
        newRhsElementIndices: after.decorated(record.newRhsFactorNodeId).range,
      }
    : {
        newLhsElementIndices: after.decorated(record.newLhsDenoNodeId).range,
        newLhsFactorStr: "",
        newRhsElementIndices: after.decorated(record.newRhsDenoNodeId).range,
      }),
});

type IsolatedUnknown = ReturnType<typeof isolatedUnknown>;

const passedConstants = (
  record: PassConstantsToOtherSideIfNecessaryStep,
  before: Places,
  after: Places,
) => ({
  passConstantsFromRightToLeftBecauseOfPolynom: record.passConstantsFromRightToLeftBecauseOfPolynom,
  passConstantsFromRightToLeftBecauseOfFractionalInequation:
    record.passConstantsFromRightToLeftBecauseOfFractionalInequation,
  compOpLabel: record.compOpLabel,
  isInequation: record.isInequation,
  oldConstantsIndices: record.oldConstantsNodeIds.map((nodeId) => before.signed(nodeId).range),
  /** Two a constant: its opposite on the left, then the one on the right. */
  newConstantsPairsIndices: record.newConstantsPairsNodeIds.map(
    (nodeId) => after.signed(nodeId).range,
  ),
});

type PassedConstants = ReturnType<typeof passedConstants>;

/** "the unknown x", but "ln(x)" alone: what holds the unknown isn't the unknown itself. */
const nameUnknown = (xelement: string) =>
  /^\p{L}$/u.test(xelement) ? TTget("SOLVE_AXELEMENT_COMP_B_linconnue") + xelement : xelement;

/** Values are rounded to 5 decimals. One that needs them all is hardly exact. */
const isRounded = (value: string) => /\.\d{5}/.test(value);

const tellGoal = ({ variableStr, oldCompOperator }: IsolatedUnknown) => [
  TTget("SOLVE_AXELEMENT_COMP_B_onsouhaiteavoir"),
  variableStr,
  TTget("SOLVE_AXELEMENT_COMP_B_toutseulduncotedu"),
  TTget(`SOLVE_AXELEMENT_COMP_B_${comparisonSigns[oldCompOperator].name}`),
  ".<br><br>",
];

function whyDivide(step: IsolatedUnknown): Words {
  const { variableStr: xelement, oldAStr: coefficient } = step;
  const alternative = TTget(
    "SOLVE_AXELEMENT_COMP_B_dailleursonpourraittresbienmultiplieragaucheetadroiteparenleveraitledelagaucheaussi",
  );
  return [
    ...tellGoal(step),
    TTget("SOLVE_AXELEMENT_COMP_B_comme"),
    coefficient,
    TTget("SOLVE_AXELEMENT_COMP_B_estenfacteurde"),
    xelement,
    TTget("SOLVE_AXELEMENT_COMP_B_onleagaucheadroitepar"),
    coefficient,
    coefficient === "-1" ? `.<br>${alternative}<br><br>` : ".<br><br>",
    TTget("SOLVE_AXELEMENT_COMP_B_agaucheles"),
    coefficient,
    TTget("SOLVE_AXELEMENT_COMP_B_vontsesimplifieretilneresteraplusque"),
    xelement,
    TTget("SOLVE_AXELEMENT_COMP_B_cestlebutdelamanœuvre"),
    "<br><br>",
    TTget("SOLVE_AXELEMENT_COMP_B_adroiteonretrouvececoefficient"),
    coefficient,
    TTget("SOLVE_AXELEMENT_COMP_B_inverse"),
  ];
}

function whyMultiply(step: IsolatedUnknown): Words {
  const { variableStr: xelement, oldAStr: coefficient, newLhsFactorStr: inverse } = step;
  return [
    ...tellGoal(step),
    TTget("SOLVE_AXELEMENT_COMP_B_pourcelailfautenleverle"),
    coefficient,
    TTget("SOLVE_AXELEMENT_COMP_B_delagaucheenmultipliantparsoninversequiest"),
    inverse,
    " !<br>",
    TTget("SOLVE_AXELEMENT_COMP_B_ilfautmultiplieragaucheadroitepar"),
    inverse,
    TTget("SOLVE_AXELEMENT_COMP_B_passeulementduncotesinononchamboulelequation"),
    "<br><br>",
    TTget("SOLVE_AXELEMENT_COMP_B_agauchele"),
    coefficient,
    TTget("SOLVE_AXELEMENT_COMP_B_etle"),
    inverse,
    TTget("SOLVE_AXELEMENT_COMP_B_vontsesimplifieretilneresteraplusque2"),
    xelement,
    TTget("SOLVE_AXELEMENT_COMP_B_cestlebutdelamanœuvre"),
    "<br><br>",
    TTget("SOLVE_AXELEMENT_COMP_B_adroiteonretrouve"),
    inverse,
    TTget("SOLVE_AXELEMENT_COMP_B_enfois"),
  ];
}

/** Why an inequation was reversed, or wasn't. */
function tellDirection(step: IsolatedUnknown): Words {
  const { A_value_str_: value, buildReciprocalAndMultiplyByIt: isMultiplied } = step;
  const applied = isMultiplied ? step.newLhsFactorStr : step.oldAStr;
  if (step.changeInequationOperator) {
    return [
      TTget("SOLVE_AXELEMENT_COMP_B_attentiontoutdememenoublionspasdechangerlesensdelinegaliteici"),
      "<br><br>",
      TTget(
        "SOLVE_AXELEMENT_COMP_B_laregleestquandonouuneinequationagaucheetadroiteilfautchangerlesens",
      ),
      "<br><br>",
      TTget("SOLVE_AXELEMENT_COMP_B_icicestlecascar"),
      TTget(
        isMultiplied
          ? "SOLVE_AXELEMENT_COMP_B_onmultipliepar"
          : "SOLVE_AXELEMENT_COMP_B_ondivisepar",
      ),
      applied === value ? value : `${applied}${isRounded(value) ? "≈" : "="}${value}`,
      TTget("SOLVE_AXELEMENT_COMP_B_nombrenegatif"),
      ".",
    ];
  }
  if (step.A_is_evaluable_in_R_) {
    return [
      TTget(
        "SOLVE_AXELEMENT_COMP_B_ongardelesensdelinegalitecaronmulitplieoudiviseparunnombrepositificieneffet",
      ),
      applied,
      TTget("SOLVE_AXELEMENT_COMP_B_estpositif"),
    ];
  }
  return [
    TTget("SOLVE_AXELEMENT_COMP_B_attentiononaconservelesensdelinegaliteicicaronaque"),
    applied,
    TTget(
      "SOLVE_AXELEMENT_COMP_B_etaitpositifmaiscestatoideleverifierdanstonexercicesinonilfautchangerlesensdelinegalite",
    ),
  ];
}

function whyPass(step: PassedConstants): Words {
  if (step.passConstantsFromRightToLeftBecauseOfPolynom) return whyPolynomialToLeft(step);
  if (step.passConstantsFromRightToLeftBecauseOfFractionalInequation) {
    return whyFractionsToLeft();
  }
  return whyToRight(step);
}

const whyToRight = ({ compOpLabel: sign }: PassedConstants): Words => [
  TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_lebutestdeplacertoutesleset"),
  "<br><br>",
  TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_exemplexa"),
  sign,
  TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_bpourpasseraadroiteonade"),
  "<br>",
  TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_celadonnexaa"),
  sign,
  TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_bacequidonnerax"),
  `${sign}B-A.<br><br>`,
  TTget(
    "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_onabienreussiapasserleadelagaucheversladroitemaistuvoisque",
  ),
  "<br>",
  TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_leaestdevenua"),
];

const whyPolynomialToLeft = ({ compOpLabel: sign, isInequation }: PassedConstants): Words => [
  TTget(
    "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_commeilyadespuissancesaudessusdelinconnuelebutestde",
  ),
  "<br>",
  TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_commececionobtiendraune"),
  TTget(
    isInequation
      ? "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_inequation"
      : "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_equation",
  ),
  TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_polynomialeaveczeroadroite"),
  "<br><br>",
  TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_exemplex"),
  `${pow("2")}+X${sign}`,
  TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_bpourpasserbagaucheonsoustraitbde"),
  "<br>",
  TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_celadonnex"),
  `${pow("2")}+X-B${sign}`,
  TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_bbcequidonnerax"),
  `${pow("2")}+X-B${sign}0.<br><br>`,
  ...tellChangedSign(),
];

/** But for the rule in the middle, these words are French in every language. */
const whyFractionsToLeft = (): Words => [
  "Puisqu'il y a des fractions avec l'inconnue au dénominateur, le but est de TOUT passer à gauche ET de TOUT METTRE AU MÊME DÉNOMINATEUR à gauche.<br>",
  "Avec un zéro à droite, on pourra ensuite étudier le signe de l'expression de gauche.<br><br>",
  "Commençons par passer les constantes à gauche !<br><br>",
  "Exemple {1}/{X}+3＞",
  TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_bpourpasserbagaucheonsoustraitbde"),
  "<br>{1}/{X}+3 - B＞B - B. Ce qui donne à la fin {1}/{X}+3 - B＞0.<br><br>",
  ...tellChangedSign(),
];

const tellChangedSign = () => [
  TTget(
    "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_onabienreussiapasserlebdeladroiteverslagauchemaisattentiontuvoisque",
  ),
  "<br>",
  TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_lebestdevenub"),
];

export const firstDegree = {
  SOLVE_AXELEMENT_COMP_B: explained({
    locate: isolatedUnknown,
    tell: (step) => {
      const unknown = nameUnknown(step.variableStr);
      const warning = step.changeInequationOperator
        ? ["<br>", TTget("SOLVE_AXELEMENT_COMP_B_attentionondoitchangerlesensdelinegaliteici")]
        : [];
      const reason = step.buildReciprocalAndMultiplyByIt ? whyMultiply(step) : whyDivide(step);
      const isEquation = step.oldCompOperator === OpLabel.EQUALS;
      return {
        bubble: [TTget("SOLVE_AXELEMENT_COMP_B_onisolelinconnue"), unknown, ".", ...warning],
        accordion: isEquation ? [reason] : [reason, tellDirection(step)],
        later: [TTget("SOLVE_AXELEMENT_COMP_B_isolonslinconnue"), unknown, ".", ...warning],
      };
    },
  }),
  FACTOR_LHS_WITH_X_ELEMENT: explained({
    locate: (record, before, after) => ({
      /** One list a term: what of its coefficient is written. */
      oldACoeffsIndicesArrays: record.oldACoeffsNodeIdsArrays.map((pieces) =>
        located(pieces.map((nodeId) => before.decorated(nodeId).range)),
      ),
      oldXElementsIndicesArray: located(
        record.oldXElementsNodeIds.map((nodeId) => before.own(nodeId).range),
      ),
      oldLhsSumStr: before.decorated(record.oldLhsSumNodeId).text,
      newXElementIndices: after.decorated(record.newXElementNodeId).range,
      xelementStr: after.decorated(record.newXElementNodeId).text,
      newACoeffsIndicesArray: record.newACoeffsNodeIds.map((nodeId) => after.own(nodeId).range),
    }),
    tell: ({ xelementStr: xelement, oldLhsSumStr: sum }) => ({
      bubble: [TTget("FACTOR_LHS_WITH_X_ELEMENT_factorisonspar"), xelement, "."],
      accordion: [
        [
          TTget("FACTOR_LHS_WITH_X_ELEMENT_agauchenousavonslasomme"),
          sum,
          ".<br>",
          TTget("FACTOR_LHS_WITH_X_ELEMENT_nousvoyons"),
          xelement,
          TTget("FACTOR_LHS_WITH_X_ELEMENT_danstermedecettesommeoncestadirequoncreeununfois"),
          xelement,
          TTget("FACTOR_LHS_WITH_X_ELEMENT_comme1erfacteur"),
          "<br><br>",
          TTget(
            "FACTOR_LHS_WITH_X_ELEMENT_le2emefacteurcestdonclaparenthesealinterieuriltesuffitdemettrelesrestesdechaquetermeicientouresen",
          ),
        ],
        [
          TTget(
            "FACTOR_LHS_WITH_X_ELEMENT_verificationtupeuxtoujourstafactorisationenappliquantladistributivite",
          ),
          "<br>",
          TTget("FACTOR_LHS_WITH_X_ELEMENT_situdistribues"),
          xelement,
          TTget(
            "FACTOR_LHS_WITH_X_ELEMENT_avecchaquetermedanslesparenthesestuvasretrouverlemembredegauchededepart",
          ),
          sum,
          " !",
        ],
      ],
      later: [TTget("FACTOR_LHS_WITH_X_ELEMENT_onfactorisepar"), xelement, "."],
    }),
  }),
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT: explained({
    locate: (record, before, after) => ({
      coeffAStr: record.coeffAStr,
      xelementStr: record.xelementStr,
      isThereCompOpInversion: record.isThereCompOpInversion,
      oldLhsIndices: before.decorated(record.oldLhsNodeId).range,
      oldRhsIndices: before.decorated(record.oldRhsNodeId).range,
      oldRhsStr: before.decorated(record.oldRhsNodeId).text,
      newLhsIndices: after.decorated(record.oldRhsNodeId).range,
      newRhsIndices: after.decorated(record.oldLhsNodeId).range,
    }),
    tell: (step) => {
      const { coeffAStr: coefficient, xelementStr: xelement } = step;
      const isNumber = !Number.isNaN(Number(coefficient));
      const isIsolated = step.oldRhsStr === xelement;
      const outlook = [
        TTget(
          "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_eneffetnotreinconnueestadroiteetsoncoefficientestpositifcest",
        ),
        isRounded(coefficient) ? `≈${coefficient}` : coefficient,
        TTget("SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_onvapouvoirisoler"),
        xelement,
        TTget("SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_facilementparlasuite"),
        "<br><br>",
      ];
      return {
        bubble: TTget("SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_onchangelesmembresdecote"),
        accordion: [
          [
            TTget("SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_celapermetdavoirlinconnue"),
            nameUnknown(xelement),
            TTget("SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_agauche"),
            "<br>",
            TTget(
              "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_cenestpasobligatoiremaiscestinteressantdelefaire",
            ),
            "<br><br>",
            ...(isNumber && !isIsolated ? outlook : []),
            TTget(
              "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_cenestpasungroschangementonnechangerienenfaitonjustel",
            ),
            TTget(
              step.isThereCompOpInversion
                ? "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_inequation"
                : "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_equation",
            ),
            TTget("SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_danslautresens"),
          ],
        ],
        later: TTget("SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_changeonslesmembresdecote"),
      };
    },
  }),
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY: explained({
    locate: passedConstants,
    tell: (step) => {
      const isToLeft =
        step.passConstantsFromRightToLeftBecauseOfPolynom ||
        step.passConstantsFromRightToLeftBecauseOfFractionalInequation;
      const isOne = step.oldConstantsIndices.length === 1;
      const side = TTget(
        isToLeft
          ? "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_gauche"
          : "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_droite",
      );
      const note = TTget(
        "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_anoterqueajouterousoustraireunnombredechaquecoteduneinegalitenechangepassonsens",
      );
      const first = TTget(
        isOne
          ? "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_passonslaconstantea"
          : "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_passonslesconstantesa",
      );
      const later = TTget(
        isOne
          ? "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_onpasselaconstantea"
          : "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_onpasselesconstantesa",
      );
      return {
        bubble: [first, side, "."],
        accordion: step.isInequation ? [whyPass(step), note] : [whyPass(step)],
        later: [later, side, "."],
      };
    },
  }),
  PASS_XELEMENTS_TO_LHS_IF_NECESSARY: explained({
    locate: (record, before, after) => ({
      compOpLabel: record.compOpLabel,
      isInequation: record.isInequation,
      oldAxIndices: record.oldAxNodeIds.map((nodeId) => before.signed(nodeId).range),
      /** Two a term: its opposite on the left, then the one on the right. */
      newAxPairsIndices: record.newAxPairsNodeIds.map((nodeId) => after.signed(nodeId).range),
    }),
    tell: untold,
  }),
} satisfies ExplainedSteps<FirstDegreeSteps>;
