import { isWhole } from "./numbers";

/** A divisor and how many times it divides. */
export interface PrimePower {
  readonly divisor: number;
  readonly power: number;
}

/**
 * The prime divisors of a whole number in ascending order, after -1 for a negative one. Together
 * they make the number again; 0, and what is not whole or too large to be exact, stays undivided.
 */
export function getIntegerPrimeDivisorArray(value: number): readonly PrimePower[] {
  if (value === 0 || !isWhole(value)) return [{ divisor: value, power: 1 }];
  const divisors: PrimePower[] = value < 0 ? [{ divisor: -1, power: 1 }] : [];
  let rest = Math.abs(value);
  for (let divisor = 2; divisor * divisor <= rest; divisor += divisor === 2 ? 1 : 2) {
    let power = 0;
    // A remainder would say the same, ten times slower.
    while (Number.isInteger(rest / divisor)) {
      rest /= divisor;
      power++;
    }
    if (power > 0) divisors.push({ divisor, power });
  }
  if (rest > 1) divisors.push({ divisor: rest, power: 1 });
  return divisors;
}

/** The greatest number that divides all of these whole numbers; 0 where there is none but 0. */
export function getPGCD(values: readonly number[]): number {
  return values.reduce((divisor, value) => {
    let [a, b] = [Math.abs(value), divisor];
    while (b !== 0) [a, b] = [b, a % b];
    return a;
  }, 0);
}

/** The whole square root of a perfect square. */
export function wholeRootOf(value: number): number | undefined {
  const root = Math.sqrt(value);
  return isWhole(value) && isWhole(root) && root * root === value ? root : undefined;
}
