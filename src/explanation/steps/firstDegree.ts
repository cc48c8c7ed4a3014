import { comparisonSigns } from "../../engine/expression/comparisonSigns";
import { OpLabel } from "../../engine/expression/nodes";
import type { Words } from "../../mathtext/script";
import { pow } from "../../mathtext/tags";
import { TTget } from "../../text/translations";
import type { StepParams } from "../params/operations";
import type { Tellings } from "./tell";

/** "the unknown x", but "ln(x)" alone: what holds the unknown isn't the unknown itself. */
const nameUnknown = (xelement: string) =>
  /^\p{L}$/u.test(xelement) ? TTget("SOLVE_AXELEMENT_COMP_B_linconnue") + xelement : xelement;

/** Values are rounded to 5 decimals. One that needs them all is hardly exact. */
const isRounded = (value: string) => /\.\d{5}/.test(value);

type IsolatedUnknown = StepParams<"SOLVE_AXELEMENT_COMP_B">;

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

type PassedConstants = StepParams<"PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY">;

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

export const firstDegreeSteps = {
  SOLVE_AXELEMENT_COMP_B: (step) => {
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
  FACTOR_LHS_WITH_X_ELEMENT: ({ xelementStr: xelement, oldLhsSumStr: sum }) => ({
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
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT: (step, expression) => {
    const { coeffAStr: coefficient, xelementStr: xelement } = step;
    const isNumber = !Number.isNaN(Number(coefficient));
    const isIsolated = expression.textOf(step.oldRhsIndices) === xelement;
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
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY: (step) => {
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
} satisfies Tellings;
