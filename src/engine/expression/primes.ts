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
    while (Number.isInteger(rest / divisor)) {
      rest /= divisor;
      power++;
    }
    if (power > 0) divisors.push({ divisor, power });
  }
  if (rest > 1) divisors.push({ divisor: rest, power: 1 });
  return divisors;
}
