import { isWhole } from "./numbers";

/** A divisor and how many times it divides. */
interface PrimePower {
  readonly divisor: number;
  readonly power: number;
}

/** No exact whole number has more than two prime divisors above this one. */
const CUBE_ROOT = 208_064;

/**
 * The prime divisors of a whole number in ascending order, after -1 for a negative one. Together
 * they make the number again; 0, and what is not whole or too large to be exact, stays undivided.
 */
export function getIntegerPrimeDivisorArray(value: number): readonly PrimePower[] {
  if (value === 0 || !isWhole(value)) return [{ divisor: value, power: 1 }];
  const divisors: PrimePower[] = value < 0 ? [{ divisor: -1, power: 1 }] : [];
  let rest = Math.abs(value);
  for (let divisor = 2; divisor <= CUBE_ROOT; divisor += divisor === 2 ? 1 : 2) {
    if (divisor * divisor > rest) break;
    let power = 0;
    // A remainder would say the same, ten times slower.
    while (Number.isInteger(rest / divisor)) {
      rest /= divisor;
      power++;
    }
    if (power > 0) divisors.push({ divisor, power });
  }
  if (rest > 1) divisors.push(...divideLargeNumber(rest));
  return divisors;
}

/** The same for a number that is a prime or the product of two primes. */
function divideLargeNumber(value: number): readonly PrimePower[] {
  if (value < CUBE_ROOT ** 2 || isPrime(BigInt(value))) return [{ divisor: value, power: 1 }];
  const divisor = findDivisor(BigInt(value));
  const other = value / divisor;
  if (divisor === other) return [{ divisor, power: 2 }];
  const primes = [divisor, other].sort((a, b) => a - b);
  return primes.map((prime) => ({ divisor: prime, power: 1 }));
}

/** No other number below 3·10^18 passes the test below for all of these. */
const WITNESSES = [2n, 3n, 5n, 7n, 11n, 13n, 17n, 19n, 23n];

/** The test of Miller and Rabin, for odd numbers above the witnesses. */
function isPrime(value: bigint): boolean {
  let odd = value - 1n;
  while (odd % 2n === 0n) odd /= 2n;
  return WITNESSES.every((witness) => {
    let power = raiseModulo(witness, odd, value);
    if (power === 1n) return true;
    for (let exponent = odd; exponent < value - 1n; exponent *= 2n) {
      if (power === value - 1n) return true;
      power = (power * power) % value;
    }
    return false;
  });
}

function raiseModulo(base: bigint, exponent: bigint, modulus: bigint): bigint {
  if (exponent === 0n) return 1n;
  const root = raiseModulo(base, exponent / 2n, modulus);
  return (root * root * (exponent % 2n === 0n ? 1n : base)) % modulus;
}

/** Pollard's rho: two walks through the remainders meet modulo a divisor long before the number. */
function findDivisor(value: bigint): number {
  for (let step = 1n; ; step++) {
    const walk = (place: bigint) => (place * place + step) % value;
    let [slow, fast, divisor] = [2n, 2n, 1];
    while (divisor === 1) {
      slow = walk(slow);
      fast = walk(walk(fast));
      divisor = greatestCommonDivisor([Number(slow - fast), Number(value)]);
    }
    if (divisor < value) return divisor;
  }
}

/** The greatest number that divides all of these whole numbers; 0 where there is none but 0. */
export function greatestCommonDivisor(values: readonly number[]): number {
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
