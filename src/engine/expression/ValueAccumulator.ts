/** A decimal number as whole digits over a power of ten. */
interface Decimal {
  readonly digits: bigint;
  readonly decimals: number;
}

function toDecimal(value: number): Decimal {
  const [mantissa = "0", exponent = "0"] = String(value).split("e");
  const [whole = "0", fraction = ""] = mantissa.split(".");
  const decimals = fraction.length - Number(exponent);
  const digits = BigInt(whole + fraction);
  return decimals >= 0
    ? { digits, decimals }
    : { digits: digits * 10n ** BigInt(-decimals), decimals: 0 };
}

const scale = ({ digits, decimals }: Decimal, to: number) => digits * 10n ** BigInt(to - decimals);

const LARGEST = BigInt(Number.MAX_SAFE_INTEGER);
const MAX_DECIMALS = 100;

/**
 * A decimal number with as many digits as a calculator shows, or nothing where that would need a power
 * of ten.
 */
export function toCalculatorPrecision(value: number): number | undefined {
  const size = Math.abs(value);
  return 1e-9 <= size && size < 1e12 ? Number(value.toPrecision(12)) : undefined;
}

/** Adds and multiplies decimal numbers without the drift of floating-point arithmetic. */
export class ValueAccumulator {
  private total: Decimal;

  constructor(value: number) {
    this.total = toDecimal(value);
  }

  add(value: number): this {
    const addend = toDecimal(value);
    const decimals = Math.max(this.total.decimals, addend.decimals);
    this.total = { digits: scale(this.total, decimals) + scale(addend, decimals), decimals };
    return this;
  }

  mul(value: number): this {
    const factor = toDecimal(value);
    this.total = {
      digits: this.total.digits * factor.digits,
      decimals: this.total.decimals + factor.decimals,
    };
    return this;
  }

  /**
   * The total, rounded where it has more decimals than a number can hold; nothing where it is whole
   * and too large.
   */
  get(): number | undefined {
    let { digits, decimals } = this.total;
    while (decimals > 0 && digits % 10n === 0n) {
      digits /= 10n;
      decimals--;
    }
    const isExact = digits <= LARGEST && digits >= -LARGEST && decimals <= MAX_DECIMALS;
    const value = Number(`${digits}e-${decimals}`);
    if (isExact) return value;
    return decimals > 0 ? toCalculatorPrecision(value) : undefined;
  }
}
