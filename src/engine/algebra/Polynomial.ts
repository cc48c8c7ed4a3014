/*
 * Converts between expression trees and arrays of whole coefficients, where the index of a
 * coefficient is its exponent. Reading goes term by term and gives up with undefined at the first
 * term that doesn't fit, so callers get a complete polynomial or nothing. Instances are not
 * changed after construction: division builds a new one, and writing back to an expression makes
 * new nodes.
 */
import { type MathExpr, newLetter } from "../expression/nodes";
import { isWhole } from "../expression/numbers";
import { greatestCommonDivisor } from "../expression/primes";
import { num, power, product, sum, type Term, termsOf } from "./build";
import { isNaryProduct, isNarySum, isPower, isValue } from "./predicates";

/** A polynomial in one letter with whole coefficients, which stand in increasing powers. */
export class Polynomial {
  constructor(
    readonly variableStr: string,
    readonly coefficients: readonly number[],
  ) {}

  get degree(): number {
    return this.coefficients.length - 1;
  }

  /** The same polynomial always has the same text. */
  toString(): string {
    return `${this.variableStr}:${this.coefficients.map((coefficient) => coefficient + 0)}`;
  }

  /** A new expression of the polynomial, the lowest power first. */
  toExpr(): MathExpr {
    const terms = this.coefficients.flatMap((coefficient, exponent): Term[] => {
      if (coefficient === 0) return [];
      const size = Math.abs(coefficient);
      const variable = newLetter(this.variableStr);
      const letter = exponent > 1 ? power(variable, num(exponent)) : variable;
      // A coefficient of 1 is left out before a letter but must be written for the constant: [1,
      // -1, 3] gives 1 - x + 3x^2.
      const factors = exponent === 0 ? [num(size)] : size === 1 ? [letter] : [num(size), letter];
      return [{ expr: product(factors), subtracted: coefficient < 0 }];
    });
    return sum(terms);
  }

  /** The greatest number that divides every coefficient, negative where the highest power is. */
  get content(): number {
    const divisor = greatestCommonDivisor(this.coefficients);
    return this.coefficients.at(-1)! < 0 ? -divisor : divisor;
  }

  /**
   * The division is exact only if the divisor divides every coefficient, as content does:
   * -4+6x-2x^2 has content -2 and becomes 2-3x+x^2.
   */
  dividedBy(divisor: number): Polynomial {
    return new Polynomial(
      this.variableStr,
      this.coefficients.map((coefficient) => coefficient / divisor),
    );
  }
}

/** Reads a letter, or a sum of its powers with whole coefficients, each power standing once. */
export function readPolynomial(expr: MathExpr): Polynomial | undefined {
  const letters = [...expr.subvariables, ...expr.subconstants];
  // Constants count as letters here, so a sum holding both x and π is refused, as is a plain
  // number.
  if (letters.length !== 1) return undefined;
  if (expr.children.length > 0 && !isNarySum(expr)) return undefined;
  const coefficients: number[] = [];
  for (const { expr: term, subtracted } of termsOf(expr)) {
    const monomial = readMonomial(term);
    // A filled slot means that this power was already read, so 2x+3x is refused rather than added
    // up.
    if (!monomial || coefficients[monomial.exponent] !== undefined) return undefined;
    coefficients[monomial.exponent] = subtracted ? -monomial.coefficient : monomial.coefficient;
  }
  // Powers that were skipped leave holes, which Array.from visits and turns into 0: x^2-4 gives
  // [-4, 0, 1].
  return new Polynomial(
    letters[0],
    Array.from(coefficients, (coefficient) => coefficient ?? 0),
  );
}

/**
 * Bounds the length of the coefficient array, which grows with the exponent and not with the
 * number of terms.
 */
const MAX_DEGREE = 100;

function readMonomial(term: MathExpr): { coefficient: number; exponent: number } | undefined {
  if (isValue(term)) return readCoefficient(term.value, 0);
  if (term.children.length === 0) return { coefficient: 1, exponent: 1 };
  if (isPower(term) && term.left.children.length === 0 && isValue(term.right)) {
    const exponent = term.right.value;
    const isReadable = isWhole(exponent) && exponent > 1 && exponent <= MAX_DEGREE;
    return isReadable && !isValue(term.left) ? { coefficient: 1, exponent } : undefined;
  }
  if (!isNaryProduct(term) || term.children.length !== 2) return undefined;
  // The number has to come first: 3x is read, x*3 is not.
  const [value, letter] = term.children;
  const exponent = readMonomial(letter)?.exponent;
  if (!isValue(value) || (exponent !== 1 && exponent !== 2)) return undefined;
  return readCoefficient(value.value, exponent);
}

const readCoefficient = (coefficient: number, exponent: number) =>
  coefficient !== 0 && isWhole(coefficient) ? { coefficient, exponent } : undefined;
