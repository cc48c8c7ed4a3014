/** What a factor is made of: primes, polynomials, and what can't be taken apart. */

import { copy, factorsOf, num, numberOf, power, product, sum, termsOf } from "../algebra/build";
import { Polynomial, readPolynomial } from "../algebra/Polynomial";
import {
  type IntPower,
  isNarySum,
  isPositiveIntPow,
  isRoot,
  isWholeValue,
} from "../algebra/predicates";
import { CompatibleMap } from "../expression/CompatibleMap";
import { isMinus, type MathExpr } from "../expression/nodes";
import { isWhole } from "../expression/numbers";
import {
  getIntegerPrimeDivisorArray,
  greatestCommonDivisor,
  wholeRootOf,
} from "../expression/primes";
import { getMergingInfo, textWithoutOrder } from "./likeItems";

/** A divisor that is not taken apart any further, and how many times it divides. */
export interface Divisor {
  /** The same divisor always has the same key. */
  readonly key: string;
  readonly content: number | Polynomial | MathExpr;
  readonly power: number;
}

const valueDivisor = (divisor: number, power = 1): Divisor => ({
  key: String(divisor),
  content: divisor,
  power,
});

const polynomialDivisor = (polynomial: Polynomial): Divisor => ({
  key: polynomial.toString(),
  content: polynomial,
  power: 1,
});

const exprDivisor = (expr: MathExpr): Divisor => ({
  key: textWithoutOrder(expr),
  content: expr,
  power: 1,
});

const primes = (value: number) =>
  getIntegerPrimeDivisorArray(value).map(({ divisor, power }) => valueDivisor(divisor, power));

/** Takes a factor apart, as far as whole numbers and polynomials with whole coefficients go. */
export function decomposeFactor(factor: MathExpr): readonly Divisor[] {
  if (isMinus(factor)) return [...decomposeFactor(factor.expr), valueDivisor(-1)];
  if (isPositiveIntPow(factor) && factor.right.value > 0 && !isRoot(factor.left)) {
    return decomposePower(factor);
  }
  if (isWholeValue(factor) && factor.value !== 0) {
    return primes(factor.value);
  }
  const polynomial = factor.subvariables.length === 1 ? readPolynomial(factor) : undefined;
  if (polynomial) return decomposePolynomial(polynomial);
  return isNarySum(factor) ? decomposeSum(factor) : [exprDivisor(factor)];
}

function decomposePower({ left: base, right: exponent }: IntPower): readonly Divisor[] {
  const times = exponent.value;
  const isTooLarge = !isWhole((numberOf(base) ?? 0) ** times);
  const divisors = isTooLarge ? [exprDivisor(base)] : decomposeFactor(base);
  return divisors.map((each) => ({ ...each, power: each.power * times }));
}

/** 2x+4 is 2 times 2+x; the sign goes with the number. */
function splitContent(polynomial: Polynomial): readonly Divisor[] {
  const { content } = polynomial;
  if (Math.abs(content) <= 1) return [polynomialDivisor(polynomial)];
  return [...primes(content), polynomialDivisor(polynomial.dividedBy(content))];
}

/** A polynomial of the second degree with rational roots is a product of two of the first. */
function decomposePolynomial(polynomial: Polynomial): readonly Divisor[] {
  const [c, b, a] = polynomial.coefficients as [number, number, number];
  const isExact = polynomial.degree === 2 && isWhole(b * b) && isWhole(4 * a * c);
  const rootOfDiscriminant = isExact ? wholeRootOf(b * b - 4 * a * c) : undefined;
  if (rootOfDiscriminant === undefined) return splitContent(polynomial);

  /** Of the first degree, with this leading coefficient and this root over 2a. */
  const binomial = (coefficient: number, root: number) =>
    new Polynomial(polynomial.variableStr, [(-coefficient * root) / (2 * a), coefficient]);
  const roots = [-b - rootOfDiscriminant, -b + rootOfDiscriminant];
  const whole = roots.filter((root) => isWhole(root / (2 * a)));
  if (whole.length === 2) {
    return [...primes(a), ...whole.map((root) => polynomialDivisor(binomial(1, root)))];
  }
  const factors =
    whole.length === 1
      ? [binomial(a, roots.find((root) => root !== whole[0])!), binomial(1, whole[0])]
      : roots.map((root) => binomial(Math.sqrt(a), root));
  const haveWholeCoefficients = factors.every((factor) => factor.coefficients.every(isWhole));
  return haveWholeCoefficients ? factors.flatMap(splitContent) : splitContent(polynomial);
}

/** 6+4π is 2 times 3+2π. A sum with a decimal coefficient stays whole. */
function decomposeSum(expr: MathExpr): readonly Divisor[] {
  const terms = termsOf(expr).map((term) => ({ ...term, ...getMergingInfo(term.expr) }));
  const coefficients = terms.map((term) => term.coef);
  const divisor = coefficients.every(isWhole) ? greatestCommonDivisor(coefficients) : 1;
  if (divisor <= 1) return [exprDivisor(expr)];
  const quotient = sum(
    terms.map(({ coef, mergingExpr, subtracted }) => ({
      expr: product([
        ...(mergingExpr && coef === divisor ? [] : [num(coef / divisor)]),
        ...(mergingExpr ? factorsOf(mergingExpr) : []),
      ]),
      subtracted,
    })),
  );
  return [...primes(divisor), exprDivisor(quotient)];
}

/** The divisors of several factors together, whole numbers first, in ascending order. */
export function accumulateDivisors(
  factors: readonly (readonly Divisor[])[],
): CompatibleMap<Divisor> {
  const total = new CompatibleMap<Divisor>();
  for (const divisor of factors.flat()) {
    const power = divisor.power + (total.get(divisor.key)?.power ?? 0);
    total.set(divisor.key, { ...divisor, power });
  }
  return total;
}

/**
 * New factors that make up these divisors: the numbers before the others, as one number where that
 * can be held exactly.
 */
export function generateExpressionsForInputDivisorPowers(
  divisors: readonly Divisor[],
): readonly MathExpr[] {
  const numbers: MathExpr[] = [];
  const others: MathExpr[] = [];
  let total = 1;
  for (const { content, power: times } of divisors) {
    if (typeof content === "number") {
      const value = content ** times;
      total *= value;
      numbers.push(isWhole(value) ? num(value) : power(num(content), num(times)));
      continue;
    }
    const expr = content instanceof Polynomial ? content.toExpr() : copy(content);
    others.push(times === 1 ? expr : power(expr, num(times)));
  }
  const joined = isWhole(total) ? [num(total)] : numbers;
  return [...joined.filter((value) => numberOf(value) !== 1), ...others];
}
