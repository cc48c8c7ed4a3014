import { type ComparisonLabel, type MathExpr, OpLabel } from "../../engine/expression/nodes";
import { approximate, roundTo } from "../../engine/expression/numbers";
import { toHumanString } from "../../engine/expression/printing";
import { num, numberOf } from "../../engine/rules/build";
import {
  type Fraction,
  isFraction,
  isParenthesis,
  isPower,
  isSqrt,
  isValueOf,
  isZero,
  lacksValue,
  type Power,
  type Root,
} from "../../engine/rules/predicates";
import type { Accordion, Part } from "../../mathtext/script";
import { TTget } from "../../text/translations";
import { enumerate, wordFor } from "../wording";
import { getExpressionNature, typedFactors, withoutParenthesis } from "./expressionNature";

/**
 * Reminds the pupil what kind of object the statement is, as it was typed. Nothing is said of what
 * stands for no number, such as 3/0, nor of a comparison of numbers.
 */
export function tellNature(typed: MathExpr): readonly Part[] {
  const expr = withoutParenthesis(typed);
  if (lacksValue(expr)) return [];
  if (isFraction(expr)) return tellFraction(expr);
  if (isSqrt(expr)) return tellSquareRoot(expr);
  if (isPower(expr)) return isValueOf(expr.right, 2) ? tellSquare(expr) : [];
  const statement = toHumanString(expr);
  const nature = getExpressionNature(expr);
  switch (nature.nature) {
    case "VALUE":
      return [tellNumber(statement, approximate(expr)!)];
    case "SUM":
      return [tellSum(statement, nature.strMainItems)];
    case "PRODUCT":
      return [tellProduct(statement, nature.strMainItems)];
    case "COMP":
      return [tellComparison(nature.opLabel, nature.variableStr)];
    default:
      return [];
  }
}

const setLetter = (letter: string) => `<b>${letter}</b>`;

function tellNumber(statement: string, value: number): Accordion {
  if (!Number.isInteger(value)) return tellRealNumber(statement);
  return value < 0 ? tellInteger(statement) : tellNaturalNumber(statement);
}

const tellNaturalNumber = (statement: string): Accordion => ({
  accordion: [
    [
      statement,
      TTget("EXPRESSION_NATURE_estunenombreentiernaturel"),
      "<br><br>",
      [
        TTget("EXPRESSION_NATURE_rappelonsquelesnombresentiersnaturelssontlesnombresalafois"),
        TTget("EXPRESSION_NATURE_entierscestadiresansvirgulecommeparexemple3ou4"),
        TTget("EXPRESSION_NATURE_et"),
        TTget("EXPRESSION_NATURE_positifscestadiresuperieursouegala0"),
      ].join("<br>"),
      "<br><br>",
      TTget(
        "EXPRESSION_NATURE_cesnombressappellentlesnaturelscarilsnousserventacompterdanslaviedetouslesjours",
      ),
    ],
    [TTget("EXPRESSION_NATURE_lensembledesnombresentiersnaturelsestnote"), setLetter("N.")],
  ],
  clips: ["counting_numbers_FR_1"],
});

const tellInteger = (statement: string): Accordion => ({
  accordion: [
    [
      statement,
      TTget("EXPRESSION_NATURE_estunenombreentierrelatif"),
      "<br><br>",
      TTget(
        "EXPRESSION_NATURE_rappelonsquelesnombresentiersrelatifssonttouslesnombresentierscommeparexemple3ou0ou42",
      ),
      "<br>",
      TTget("EXPRESSION_NATURE_unnombreentierestunnombresansvirgule"),
    ],
    [TTget("EXPRESSION_NATURE_lensembledesnombresentiersrelatifsestnote"), setLetter("Z.")],
  ],
  clips: ["integers_FR_1"],
});

const tellRealNumber = (statement: string): Accordion => ({
  accordion: [
    [
      statement,
      TTget("EXPRESSION_NATURE_estunenombrereel"),
      "<br><br>",
      TTget(
        "EXPRESSION_NATURE_rappelonsquelesnombresreelssonttouslesnombresavirgulecommeparexemple327ou516987ou",
      ),
      "{2}/{3}.<br>",
      TTget("EXPRESSION_NATURE_lesnombresreelsincluentaussitouslesnombresentiers"),
    ],
    [TTget("EXPRESSION_NATURE_lensembledesnombresreelsestnote"), setLetter("R.")],
  ],
  clips: ["real_FR_1"],
});

const tellSum = (statement: string, terms: readonly string[]): Accordion => ({
  accordion: [
    [
      TTget("EXPRESSION_NATURE_pourrappel"),
      statement,
      TTget("EXPRESSION_NATURE_estunesommecestadireuneadditionentre"),
      String(terms.length),
      TTget("EXPRESSION_NATURE_nombres"),
      "<br>",
      enumerate(terms),
      TTget("EXPRESSION_NATURE_sontappeleslestermesdecettesomme"),
    ],
  ],
  clips: ["sum_nature_FR_1", "sum_nature_FR_2"],
});

const tellProduct = (statement: string, factors: readonly string[]): Accordion => ({
  accordion: [
    [
      TTget("EXPRESSION_NATURE_pourrappel"),
      statement,
      TTget("EXPRESSION_NATURE_estunproduitcestadireunemultiplicationentre"),
      String(factors.length),
      TTget("EXPRESSION_NATURE_nombres"),
      "<br>",
      enumerate(factors),
      TTget("EXPRESSION_NATURE_sontappeleslesfacteursdeceproduit"),
    ],
  ],
  clips: ["product_nature_FR_1", "product_nature_FR_2"],
});

/** A number that was typed, also between brackets. */
const typedNumber = (expr: MathExpr) => numberOf(withoutParenthesis(expr)) ?? Number.NaN;

function tellFraction(fraction: Fraction): readonly Part[] {
  if (typedFactors(fraction.right).some(isZero)) return [];
  const [statement, numerator, denominator] = [fraction, ...fraction.children].map(toHumanString);
  const reminder = [
    TTget("EXPRESSION_NATURE_pourrappel"),
    statement,
    TTget("EXPRESSION_NATURE_estunefractioncestadireunedivisionentre2nombres"),
    "<br>",
    numerator,
    TTget("EXPRESSION_NATURE_estappelenumerateurdelafractionet"),
    denominator,
    TTget("EXPRESSION_NATURE_estsondenominateur"),
  ];
  const clips = ["fraction_nature_FR_1", "fraction_nature_FR_2"];
  const [above, below] = fraction.children.map(typedNumber);
  const value = tellValue(statement, above / below);
  const isRational = Number.isInteger(above) && Number.isInteger(below);
  if (!isRational) return [{ accordion: [reminder], clips }, ...value];
  const whyRational = [
    TTget("EXPRESSION_NATURE_cettefractionestaussiunnombrerationnelcar"),
    numerator,
    TTget("EXPRESSION_NATURE_estunnombreentieret"),
    denominator,
    TTget("EXPRESSION_NATURE_aussi"),
  ];
  const rationalSet = [
    TTget("EXPRESSION_NATURE_lensembledesnombresrationnelsestnote"),
    setLetter("Q."),
  ];
  return [
    {
      accordion: [reminder, whyRational, rationalSet],
      clips: [...clips, "rational_number_nature_FR_1", "rational_number_nature_FR_2"],
    },
    ...value,
  ];
}

function tellSquareRoot(root: Root): readonly Part[] {
  const [statement, radicand] = [root, root.right].map(toHumanString);
  const reminder = [
    TTget("EXPRESSION_NATURE_cenombreseditracinecarreede"),
    radicand,
    ".<br>",
    TTget("EXPRESSION_NATURE_pourrappelquandonmetcenombreaucarreleresultatest"),
    radicand,
    TTget("EXPRESSION_NATURE_autrementdit"),
    `{${statement}}^{2} = ${radicand}.`,
  ];
  return [
    { accordion: [reminder], clips: ["sqrt_FR_1", "sqrt_FR_2"] },
    ...tellValue(statement, Math.sqrt(typedNumber(root.right))),
  ];
}

function tellSquare(square: Power): readonly Part[] {
  const [statement, base] = [square, square.left].map(toHumanString);
  const reminder = [
    TTget("EXPRESSION_NATURE_cenombresedit"),
    `${base} `,
    isParenthesis(square.left) ? TTget("EXPRESSION_NATURE_letout") : "",
    TTget("EXPRESSION_NATURE_aucarreonditaussique"),
    statement,
    TTget("EXPRESSION_NATURE_estlecarrede"),
    `${base}'.<br>`,
    TTget("EXPRESSION_NATURE_pourrappellecarredunnombreestcenombrefoiscenombredonc"),
    `${statement} = ${base}*${base}.`,
  ];
  return [{ accordion: [reminder] }, ...tellValue(statement, typedNumber(square.left) ** 2)];
}

/** The decimal form of a number, if the statement is one and 3 decimals are enough to show it. */
function tellValue(statement: string, value: number): readonly Part[] {
  const shown = roundTo(value, 3);
  if (Number.isNaN(value) || (shown === 0 && value !== 0)) return [];
  const isExact = Math.abs(value - shown) <= 1e-12 * Math.abs(value);
  const text = toHumanString(num(shown));
  const isEqualTo = isExact
    ? TTget("EXPRESSION_NATURE_estegala")
    : TTget("EXPRESSION_NATURE_estapproximativementegala");
  const formula = `${statement} ${isExact ? "=" : "≈"} ${text}`;
  return [{ bubble: [statement, isEqualTo, text, " : ", formula] }];
}

function tellComparison(sign: ComparisonLabel, unknown: string): Accordion {
  const isEquation = sign === OpLabel.EQUALS;
  const kind = isEquation
    ? TTget("EXPRESSION_NATURE_equation")
    : TTget("EXPRESSION_NATURE_inequation");
  const remark = isEquation
    ? [
        TTget(
          "EXPRESSION_NATURE_onrappellequeleprefixeequaveutdireegaldoncquandtudisquetuasuneequationverifiebienquilyaun",
        ),
      ]
    : [
        TTget("EXPRESSION_NATURE_lesymbole"),
        sign,
        TTget("EXPRESSION_NATURE_sedit"),
        wordFor(sign),
        "'.",
      ];
  const goal = unknown === "" ? [] : explainGoal(kind, unknown);
  return { accordion: [[TTget("EXPRESSION_NATURE_cestune"), kind, ".<br>", ...remark, ...goal]] };
}

const explainGoal = (kind: string, unknown: string): readonly string[] => [
  "<br><br>",
  TTget("EXPRESSION_NATURE_linconnueest"),
  unknown,
  TTget("EXPRESSION_NATURE_ainsiresoudrecette"),
  kind,
  TTget("EXPRESSION_NATURE_veutdirequeloncherchelaoulesvaleursdelinconnue"),
  `${unknown}.<br>`,
  TTget("EXPRESSION_NATURE_onveutsavoirquellessontlessolutionspour"),
  unknown,
  TTget("EXPRESSION_NATURE_cestadirequelestleoulesnombresque"),
  unknown,
  TTget("EXPRESSION_NATURE_doitvaloir"),
  "<br><br>",
  TTget("EXPRESSION_NATURE_parfoisilnyapasdesolutionl"),
  kind,
  TTget("EXPRESSION_NATURE_estalorsditeimpossible"),
];
