/*
 * Turns the records of first-degree solving steps into the sentences and coloured marks shown to a
 * pupil. In `firstDegree`, `locate` looks up the nodes of a record in the expression before and
 * after the step, `tell` words the explanation, and `mark` colours what was located. `tell` also
 * receives the list of steps, so one text can cover several comparisons solved side by side;
 * helpers check whether a detail is the same in them before naming it. The two steps that pass
 * terms across the sign share their located data, examples and marking. No state is kept between
 * calls.
 */
import { factorsOf, neg, numberOf, product, withoutMinus } from "../../engine/algebra/build";
import {
  isFraction,
  isInequation,
  isNarySum,
  isNegative,
  isNeverNegative,
  isNeverPositive,
  isPositive,
  isVariable,
  numericValue,
} from "../../engine/algebra/predicates";
import type { MathExpr } from "../../engine/expression/nodes";
import { toHumanString } from "../../engine/expression/printing";
import type {
  FirstDegreeSteps,
  PassXElementsToLhsIfNecessaryStep,
  SolveAXElementCompBStep,
} from "../../engine/records/firstDegree";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained } from "../explained";
import {
  COLOR_SIMILARS,
  COLOR_TRIAD_DISTRIBUTE_MINUS_SIGN,
  circle,
  circleAll,
  type MarkGroup,
  markChange,
  underline,
} from "../marks";
import type { Places } from "../places";
import { distinct, enumerate, lines, nameKind, paragraphs, sentences, withValue } from "../wording";

/** "the unknown x", but "ln(x)" alone: what holds the unknown isn't the unknown itself. */
function nameUnknown(xElement: MathExpr): string {
  const text = toHumanString(xElement);
  return isVariable(xElement) ? TTget("SOLVE_AXELEMENT_COMP_B_linconnue", text) : text;
}

/**
 * Dividing by a negative coefficient turns an inequation round: -2*x<6 becomes x>-3. An equation
 * has no direction, so it doesn't count as reversed, whatever its coefficient.
 */
const isReversed = ({ comparison, a }: SolveAXElementCompBStep) =>
  isInequation(comparison) && isNeverPositive(a);

/** Names the number that is removed, unless it differs from one comparison to the next. */
function tellIsolation(steps: readonly SolveAXElementCompBStep[], isKnown: boolean): string {
  // The list must not be empty. The first step speaks for the others, which is sound for the
  // number because the check below leaves early when the numbers differ.
  const [{ xElement, newLeft, isMultiplied }] = steps;
  const unknown = nameUnknown(xElement);
  // Numbers are compared by their printed form. For 2*x=4 beside 3*x=9 there is no single number
  // to name, so a general sentence without one is used.
  if (distinct(steps.map((step) => toHumanString(step.newLeft))).length > 1) {
    return isKnown
      ? TTget("SOLVE_AXELEMENT_COMP_B_isolonslinconnuepartout", unknown)
      : TTget("SOLVE_AXELEMENT_COMP_B_onisolelinconnuepartout", unknown);
  }
  const applied = toHumanString(newLeft);
  if (isMultiplied) {
    return isKnown
      ? TTget("SOLVE_AXELEMENT_COMP_B_isolonslinconnuemultiplions", unknown, applied)
      : TTget("SOLVE_AXELEMENT_COMP_B_onisolelinconnueonmultiplie", unknown, applied);
  }
  return isKnown
    ? TTget("SOLVE_AXELEMENT_COMP_B_isolonslinconnue", unknown, applied)
    : TTget("SOLVE_AXELEMENT_COMP_B_onisolelinconnue", unknown, applied);
}

function warnOfReversal(steps: readonly SolveAXElementCompBStep[]): string | undefined {
  // Equations and inequations that keep their direction give no warning at all.
  if (!steps.some(isReversed)) return undefined;
  // When each step is reversed, the warning can be given flatly. When some are not, it has to
  // point to the places where the divisor is negative, or the pupil would turn the others round
  // too.
  return steps.every(isReversed)
    ? TTget("SOLVE_AXELEMENT_COMP_B_attentionondoitchangerlesensdelinegaliteici")
    : TTget("SOLVE_AXELEMENT_COMP_B_attentionlaouondiviseparunnombrenegatif");
}

/** The coefficient of x/3 and that of -x aren't to be seen. */
function showCoefficient({ comparison, a, xElement }: SolveAXElementCompBStep) {
  // Compares the term as it is printed with the same term written as a product: for -x that is
  // -1*x, for x/3 it is 1/3*x. Inside this function `product` is a string and hides the imported
  // builder of that name.
  const term = toHumanString(comparison.left);
  const product = `${toHumanString(a)}*${toHumanString(xElement)}`;
  // The minus is taken off before the test for a fraction, so -1/3 counts as hidden just as 1/3
  // does. Comparing the two texts afterwards avoids telling a pupil that something equals itself.
  const isHidden = numberOf(a) === -1 || isFraction(withoutMinus(a).expr);
  return (
    isHidden && term !== product && TTget("SOLVE_AXELEMENT_COMP_B_cestpareilque", term, product)
  );
}

/**
 * Explains a single step in full, so the caller picks one representative for division and one for
 * multiplication. A coefficient of -1 adds the remark that multiplying works as well: from -x=3,
 * dividing or multiplying both sides by -1 gives x=-3.
 */
function explainIsolation(step: SolveAXElementCompBStep): string {
  const unknown = toHumanString(step.xElement);
  const coefficient = toHumanString(step.a);
  return paragraphs(
    showCoefficient(step),
    TTget("SOLVE_AXELEMENT_COMP_B_onsouhaiteavoir", unknown, step.comparison.label),
    step.isMultiplied
      ? TTget(
          "SOLVE_AXELEMENT_COMP_B_pourcelailfautenleverle",
          unknown,
          coefficient,
          toHumanString(step.newLeft),
        )
      : TTget("SOLVE_AXELEMENT_COMP_B_comme", unknown, coefficient),
    numberOf(step.a) === -1 &&
      TTget(
        "SOLVE_AXELEMENT_COMP_B_dailleursonpourraittresbienmultiplieragaucheetadroiteparenleveraitledelagaucheaussi",
      ),
  );
}

/** Of a coefficient with letters, nobody can say which sign it has, nor that it isn't 0. */
function warnOfCoefficient({ comparison, a, newLeft }: SolveAXElementCompBStep) {
  // A plain number, or letters whose sign is certain, need no condition. The order matters: past
  // this line the coefficient contains letters and might be 0 or have either sign.
  if (a.subvariables.length === 0 || isPositive(a) || isNegative(a)) return undefined;
  // An inequation whose coefficient may have either sign was solved without turning it round,
  // which holds on a condition about `newLeft`. This warning comes first, and the one about 0
  // below is then not given.
  if (isInequation(comparison) && !isNeverNegative(a) && !isNeverPositive(a)) {
    return TTget(
      "SOLVE_AXELEMENT_COMP_B_attentiononaconservelesensdelinegaliteicicaronaque",
      toHumanString(newLeft),
    );
  }
  // What must differ from 0 is the numerator without its minus: for -m/3 the condition is on m.
  // For 2/m the numerator is 2, which has no letters, so the result is false and no condition is
  // told.
  const { expr } = withoutMinus(a);
  const divisor = isFraction(expr) ? expr.left : expr;
  return (
    divisor.subvariables.length > 0 &&
    TTget("SOLVE_AXELEMENT_COMP_B_seulementsidifferentdezero", toHumanString(divisor))
  );
}

/** The coefficients a and 2a ask the same. */
function warnOfCoefficients(steps: readonly SolveAXElementCompBStep[]) {
  // Reduces a coefficient to what matters for its warning. The factors without letters are
  // dropped, so a and 2*a both give a.
  const lettersOf = ({ comparison, a }: SolveAXElementCompBStep) => {
    const { expr, negative } = withoutMinus(a);
    const letters = product(factorsOf(expr).filter((factor) => factor.subvariables.length > 0));
    // The sign is kept for inequations, because a>0 and -a>0 are opposite conditions. For
    // equations a≠0 and -a≠0 say the same, so the minus may go.
    return negative && isInequation(comparison) ? neg(letters) : letters;
  };
  const areSame = (a: SolveAXElementCompBStep, b: SolveAXElementCompBStep) =>
    lettersOf(a).equals(lettersOf(b));
  // One step is kept from each group of equal conditions, which stops the same warning from
  // appearing twice. Entries may be undefined or false where a coefficient calls for no warning.
  return distinct(steps, areSame).map(warnOfCoefficient);
}

/** Why inequations were reversed, or not. */
function explainDirection(steps: readonly SolveAXElementCompBStep[]): string | false {
  // One reversed inequation is enough for this explanation, and it is illustrated with the number
  // of the first one found. The reason for keeping the direction is then left out, even if other
  // steps kept theirs.
  const reversed = steps.find(isReversed);
  if (reversed) {
    return TTget(
      "SOLVE_AXELEMENT_COMP_B_attentiontoutdememenoublionspasdechangerlesensdelinegaliteici",
      withValue(reversed.newLeft),
    );
  }
  // From here on no step is reversed, and the first one supplies the number. If a coefficient drew
  // a warning, nothing is said, since claiming a positive number would contradict the doubt about
  // its sign. The sign of a sum such as √2-1 isn't plain from its printed form, hence its separate
  // treatment.
  const [{ comparison, newLeft }] = steps;
  return (
    isInequation(comparison) &&
    !steps.some(warnOfCoefficient) &&
    TTget(
      "SOLVE_AXELEMENT_COMP_B_ongardelesensdelinegalitecaronmulitplieoudiviseparunnombrepositificieneffet",
      isNarySum(newLeft) ? withValue(newLeft) : toHumanString(newLeft),
    )
  );
}

/** The parts of a coefficient that are marked: its factors and, below them, its denominator. */
const piecesOf = (a: MathExpr): readonly MathExpr[] =>
  isFraction(a) ? [...factorsOf(a.left), a.right] : factorsOf(a);

/**
 * A passed term stands once before the step and its opposite twice after it: in x+3=5 the 3 is
 * found in `before`, and the two -3 of x+3-3=5-3 in `after`. That is why each term carries three
 * places.
 */
const passedTerms = (record: PassXElementsToLhsIfNecessaryStep, before: Places, after: Places) => ({
  comparison: record.comparison,
  terms: record.passed.map(({ expr, subtracted, newLeft, newRight }) => ({
    expr,
    subtracted,
    old: before.signed(expr.nodeId),
    onLeft: after.signed(newLeft.nodeId),
    onRight: after.signed(newRight.nodeId),
  })),
});

type PassedTerms = ReturnType<typeof passedTerms>;

/** What is done to both sides, unless it differs from one comparison to the next. */
function tellOperations(steps: readonly PassedTerms[]): string | undefined {
  // Each comparison gives one joined text, and equal texts fall together. If x+1=4 and 2*x+1=7
  // both subtract 1, that is told once; if a second text remains, the result is undefined. A
  // subtracted term is undone by adding it: x-3=5 calls for adding 3.
  const [operations, ...others] = distinct(
    steps.map(({ terms }) =>
      terms
        .map(({ expr, subtracted }) =>
          subtracted
            ? TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_onajoute", toHumanString(expr))
            : TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_onsoustrait", toHumanString(expr)),
        )
        .join(" "),
    ),
  );
  return others.length === 0 ? operations : undefined;
}

/** The letters of an example: A goes from one side of the start to the other. */
interface Example {
  readonly passed: string;
  /**
   * Decides which side is named as the start and which as the goal in the sentences around the
   * equations. It has to agree with the equations that `write` returns.
   */
  readonly isToRight: boolean;
  /** The equation with the term, with its opposite on both sides, and without it. */
  readonly write: (sign: "+" | "-", opposite: "+" | "-") => readonly [string, string, string];
}

/** An example for an added term, for a subtracted one, or for both: those that were passed. */
function giveExamples(steps: readonly PassedTerms[], example: Example): readonly string[] {
  const left = TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_gauche");
  const right = TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_droite");
  const [from, to] = example.isToRight ? [left, right] : [right, left];
  const terms = steps.flatMap((step) => step.terms);
  // The set holds at most true and false, so there are one or two examples, in the order in which
  // the kinds first appear among the terms. Without passed terms the list is empty. The longer
  // remark about what was achieved goes with the first example alone.
  return [...new Set(terms.map((term) => term.subtracted))].map((subtracted, i) => {
    const { passed } = example;
    // `sign` is the one the term has at the start, `opposite` the one that cancels it. For a
    // subtracted A these are - and +, giving X-A=B, then X-A+A=B+A, then X=B+A.
    const [sign, opposite] = subtracted ? (["-", "+"] as const) : (["+", "-"] as const);
    const equations = example.write(sign, opposite);
    return paragraphs(
      subtracted
        ? TTget(
            "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_exemplexmoinsa",
            passed,
            to,
            ...equations,
          )
        : TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_exemplexa", passed, to, ...equations),
      i === 0 &&
        TTget(
          "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_onabienreussiapasserleadelagaucheversladroitemaistuvoisque",
          sign + passed,
          from,
          to,
          opposite + passed,
        ),
    );
  });
}

/**
 * A single inequation among the comparisons is enough for this note. With equations alone the
 * result is false, as there is no direction to keep.
 */
const keepDirection = (steps: readonly PassedTerms[]) =>
  steps.some(({ comparison }) => isInequation(comparison)) &&
  TTget(
    "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_anoterqueajouterousoustraireunnombredechaquecoteduneinegalitenechangepassonsens",
  );

/** The example in the direction of the step, with its comparison sign. */
function exampleOfConstant({ comparison, comparedWithZero }: PassedConstants): Example {
  // The example borrows the sign of the pupil's own comparison, so for an inequation it reads
  // X+A<B rather than X+A=B.
  const { label: sign } = comparison;
  if (!comparedWithZero) {
    return {
      passed: "A",
      isToRight: true,
      // For an added A and the sign =, this gives X+A=B, X+A-A=B-A and X=B-A. The term stays
      // visible in the middle line, so that the pupil sees it cancel.
      write: (own, opposite) => [
        `X${own}A${sign}B`,
        `X${own}A${opposite}A${sign}B${opposite}A`,
        `X${sign}B${opposite}A`,
      ],
    };
  }
  // The left side imitates the exercise, with a power or with the unknown in a denominator. The
  // example runs the other way here: B leaves the right side, where 0 remains.
  const left = comparedWithZero === "polynomial" ? "{X}^{2}+X" : "{1}/{X}";
  return {
    passed: "B",
    isToRight: false,
    write: (own, opposite) => {
      // B comes first on its side, so a plus isn't written but a minus is. For a subtracted B the
      // lines are {1}/{X}=-B, {1}/{X}+B=-B+B and {1}/{X}+B=0.
      const right = own === "-" ? "-B" : "B";
      return [
        `${left}${sign}${right}`,
        `${left}${opposite}B${sign}${right}${opposite}B`,
        `${left}${opposite}B${sign}0`,
      ];
    },
  };
}

const exampleOfUnknown = ({ comparison: { label: sign } }: PassedTerms): Example => ({
  passed: "X",
  isToRight: false,
  // With an added X: 7*X=5+X, then 7*X-X=5+X-X, then 6*X=5. With a subtracted one, X is added to
  // both sides and 7 becomes 8. The numbers in the last line depend on the 7 of the first.
  write: (own, opposite) => [
    `7*X${sign}5${own}X`,
    `7*X${opposite}X${sign}5${own}X${opposite}X`,
    `${own === "-" ? 8 : 6}*X${sign}5`,
  ],
});

type PassedConstants = PassedTerms & {
  /**
   * When set, the constants go left so that the right side becomes 0, and the value tells why.
   * When undefined, the constants go right and the unknown stays on the left.
   */
  readonly comparedWithZero: "polynomial" | "fraction" | undefined;
};

/** "the constant", "the constants", or the letters that move. */
function nameConstants(steps: readonly PassedTerms[]): string {
  // The terms of the comparisons are pooled. As soon as one has letters, they are listed with
  // their signs, numbers included: a and -3 for x+a-3=0. Otherwise they are just counted, so two
  // comparisons that pass one number each get the plural.
  const terms = steps.flatMap((step) => step.terms);
  if (terms.some(({ expr }) => expr.subvariables.length > 0)) {
    return enumerate(
      distinct(terms.map(({ expr, subtracted }) => (subtracted ? "-" : "") + toHumanString(expr))),
    );
  }
  return terms.length === 1
    ? TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_laconstante")
    : TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_lesconstantes");
}

/** To a pupil, a letter is no constant. */
function explainLetter(steps: readonly PassedTerms[]) {
  // The first term with letters serves as the example and is printed without the minus of a
  // subtraction. With numbers alone the result is undefined.
  const letter = steps
    .flatMap((step) => step.terms)
    .find(({ expr }) => expr.subvariables.length > 0);
  return (
    letter &&
    TTget(
      "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_comptecommeuneconstante",
      toHumanString(letter.expr),
    )
  );
}

function explainGoal({ comparedWithZero, comparison }: PassedConstants): string {
  if (comparedWithZero === "polynomial") {
    return TTget(
      "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_commeilyadespuissancesaudessusdelinconnuelebutestde",
      nameKind(comparison),
    );
  }
  return comparedWithZero
    ? TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_puisquilyadesfractions")
    : TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_lebutestdeplacertoutesleset");
}

/** Each term, then its opposites on both sides; a row of shades for what stood and for what comes. */
const markPassedTerms =
  (rowBefore: number, rowAfter: number, shift: number) =>
  ({ terms }: PassedTerms): readonly MarkGroup[] =>
    terms.map(({ old, onLeft, onRight }, i) => {
      // The term takes its shade from (i+1)%3 and both opposites share (i+shift)%3. With a shift
      // of 2, the first term has shade 1 before and shade 2 after, the second has 2 and 0. The
      // shades repeat from the fourth term on.
      const color = COLOR_SIMILARS[rowAfter][(i + shift) % 3];
      return {
        before: [circle(old, COLOR_SIMILARS[rowBefore][(i + 1) % 3])],
        after: [circle(onLeft, color), circle(onRight, color)],
      };
    });

export const firstDegree = {
  SOLVE_AXELEMENT_COMP_B: explained({
    // The unknown is looked up in the expression before the step, while `newLeft` and `newRight`
    // are the numbers it writes on the two sides, so they are looked up after it.
    locate: (record, before, after) => ({
      ...record,
      unknown: before.decorated(record.xElement.nodeId),
      // A factor in front is marked without its brackets.
      onLeft: after[record.isMultiplied ? "own" : "decorated"](record.newLeft.nodeId),
      onRight: after.decorated(record.newRight.nodeId),
    }),
    tell: (_, steps) => {
      const warning = warnOfReversal(steps);
      // Comparisons solved together may need different operations. The first of each kind is
      // explained; a kind that doesn't occur stays undefined and adds no explanation.
      const divided = steps.find((step) => !step.isMultiplied);
      const multiplied = steps.find((step) => step.isMultiplied);
      return {
        bubble: lines(tellIsolation(steps, false), warning),
        accordion: [
          divided && explainIsolation(divided),
          multiplied && explainIsolation(multiplied),
          explainDirection(steps),
        ],
        later: lines(tellIsolation(steps, true), warning),
        toCheck: warnOfCoefficients(steps),
      };
    },
    mark: ({ unknown, onLeft, onRight }, index) => {
      // Both new numbers keep the same shade, because they are one operation done to both sides.
      // The underline of the unknown changes with the index of the step instead.
      const color = COLOR_TRIAD_DISTRIBUTE_MINUS_SIGN[1];
      return [
        {
          before: [underline(unknown, COLOR_TRIAD_DISTRIBUTE_MINUS_SIGN[index % 3])],
          after: [circle(onLeft, color), circle(onRight, color)],
        },
      ];
    },
  }),
  FACTOR_LHS_WITH_X_ELEMENT: explained({
    // `newCoefficients` must run parallel to `terms`, since each result is found by the index of
    // its term. An x or -x has a coefficient of 1 or -1, which calls for the remark about the 1
    // left in the brackets: a*x+x becomes x*(a+1).
    locate: ({ oldSum, terms, newXElement, newCoefficients }, before, after) => ({
      sum: before.decorated(oldSum.nodeId).text,
      unknown: after.decorated(newXElement.nodeId),
      oldUnknowns: terms.map(({ xElement }) => before.own(xElement.nodeId)),
      hasUnknownAlone: terms.some(({ a }) => numberOf(withoutMinus(a).expr) === 1),
      coefficients: terms.map(({ a }, i) => ({
        pieces: piecesOf(a).map((piece) => before.decorated(piece.nodeId)),
        result: after.own(newCoefficients[i].nodeId),
      })),
    }),
    tell: ({ sum, unknown: { text: unknown }, hasUnknownAlone }) => ({
      bubble: TTget("FACTOR_LHS_WITH_X_ELEMENT_factorisonspar", unknown),
      accordion: [
        paragraphs(
          TTget("FACTOR_LHS_WITH_X_ELEMENT_agauchenousavonslasomme", sum, unknown),
          hasUnknownAlone && TTget("FACTOR_LHS_WITH_X_ELEMENT_ilreste1", unknown),
        ),
        TTget(
          "FACTOR_LHS_WITH_X_ELEMENT_verificationtupeuxtoujourstafactorisationenappliquantladistributivite",
          unknown,
          sum,
        ),
      ],
      later: TTget("FACTOR_LHS_WITH_X_ELEMENT_onfactorisepar", unknown),
    }),
    // The first group ties the many old unknowns to the single one in front. The others each tie
    // the pieces of one coefficient to its place in the brackets, with shades from another row
    // that repeat after three.
    mark: ({ unknown, oldUnknowns, coefficients }) => [
      circleAll(oldUnknowns, [unknown], COLOR_SIMILARS[1][0]),
      ...coefficients.map(({ pieces, result }, i) =>
        circleAll(pieces, [result], COLOR_SIMILARS[3][i % 3]),
      ),
    ],
  }),
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT: explained({
    // Swapping keeps the nodes of both sides, so the same id finds a side before and after. The
    // order is that of the old comparison: left first, then right.
    locate: (record, before, after) => ({
      ...record,
      sides: [record.comparison.left, record.comparison.right].map(({ nodeId }) => ({
        old: before.decorated(nodeId),
        result: after.decorated(nodeId),
      })),
    }),
    tell: ({ comparison, swapped, a, xElement }) => {
      // The remark about a positive coefficient is for numbers that can be seen: a 1 isn't
      // written, and letters have no numeric value. The sign itself isn't tested here, and the
      // local name hides the imported predicate.
      const isPositive = numberOf(a) !== 1 && numericValue(a) !== undefined;
      // Both whole comparisons are shown side by side, since the sign is where the two cases
      // differ: 3<x becomes x>3, while 3=x simply becomes x=3.
      const sides = [toHumanString(comparison), toHumanString(swapped)] as const;
      return {
        bubble: TTget("SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_onchangelesmembresdecote"),
        accordion: [
          paragraphs(
            TTget(
              "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_celapermetdavoirlinconnue",
              nameUnknown(xElement),
            ),
            isPositive &&
              TTget(
                "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_eneffetnotreinconnueestadroiteetsoncoefficientestpositifcest",
                toHumanString(xElement),
                toHumanString(a),
              ),
            isInequation(comparison)
              ? TTget("SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_lesignesetourneaussi", ...sides)
              : TTget(
                  "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_cenestpasungroschangementonnechangerienenfaitonjustel",
                  ...sides,
                ),
          ),
        ],
        later: TTget("SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT_changeonslesmembresdecote"),
      };
    },
    // The names follow the order set by `locate`: the old left side holds the constant, the old
    // right side the unknown.
    mark: ({ sides: [constant, unknown] }) => [
      markChange(unknown.old, unknown.result, COLOR_SIMILARS[1][0]),
      markChange(constant.old, constant.result, COLOR_SIMILARS[0][0]),
    ],
  }),
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY: explained({
    locate: (record, before, after) => ({
      ...passedTerms(record, before, after),
      comparedWithZero: record.comparedWithZero,
    }),
    // Side, goal and example are taken from the first step, whereas the names of the constants and
    // the operations are drawn from the whole list.
    tell: (first, steps) => {
      const constants = nameConstants(steps);
      const side = first.comparedWithZero
        ? TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_gauche")
        : TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_droite");
      const operations = tellOperations(steps);
      // The first example joins the goal in one accordion entry. A second exists when both added
      // and subtracted terms were passed, and it gets an entry of its own.
      const [example, ...others] = giveExamples(steps, exampleOfConstant(first));
      return {
        bubble: sentences(
          TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_passonslaconstantea", constants, side),
          operations,
        ),
        accordion: [
          paragraphs(explainGoal(first), explainLetter(steps), example),
          ...others,
          keepDirection(steps),
        ],
        later: sentences(
          TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_onpasselaconstantea", constants, side),
          operations,
        ),
      };
    },
    mark: markPassedTerms(3, 1, 2),
  }),
  PASS_XELEMENTS_TO_LHS_IF_NECESSARY: explained({
    locate: passedTerms,
    tell: (first, steps) => {
      // The singular needs one comparison with one passed term. Two comparisons that pass one term
      // each are told in the plural.
      const isOneTerm = steps.length === 1 && first.terms.length === 1;
      const operations = tellOperations(steps);
      const [example, ...others] = giveExamples(steps, exampleOfUnknown(first));
      return {
        bubble: sentences(
          isOneTerm
            ? TTget("PASS_XELEMENTS_TO_LHS_IF_NECESSARY_passonsletermeaveclinconnueagauche")
            : TTget("PASS_XELEMENTS_TO_LHS_IF_NECESSARY_passonslestermesaveclinconnueagauche"),
          operations,
        ),
        accordion: [
          paragraphs(
            TTget(
              "PASS_XELEMENTS_TO_LHS_IF_NECESSARY_5plusdinconnueadroiteonlesaregroupeesagauche",
            ),
            example,
          ),
          ...others,
          keepDirection(steps),
        ],
        later: sentences(
          isOneTerm
            ? TTget("PASS_XELEMENTS_TO_LHS_IF_NECESSARY_onpasseletermeaveclinconnueagauche")
            : TTget("PASS_XELEMENTS_TO_LHS_IF_NECESSARY_onpasselestermesaveclinconnueagauche"),
          operations,
        ),
      };
    },
    mark: markPassedTerms(2, 0, 1),
  }),
} satisfies ExplainedSteps<FirstDegreeSteps>;
