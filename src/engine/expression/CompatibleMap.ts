const isIntegerLike = (key: string) => /^(0|[1-9]\d{0,9})$/.test(key) && Number(key) < 4294967295;

/**
 * A map with text keys; a number stands for its decimal text. Whole-number keys are visited first,
 * in ascending order, then the others in the order in which they were first set. Nothing calls `has`,
 * `size` and `empty` yet.
 */
export class CompatibleMap<Value> {
  private readonly storage = new Map<string, Value>();

  has(key: string | number): boolean {
    return this.storage.has(String(key));
  }

  get(key: string | number): Value | undefined {
    return this.storage.get(String(key));
  }

  set(key: string | number, value: Value): void {
    this.storage.set(String(key), value);
  }

  remove(key: string | number): void {
    this.storage.delete(String(key));
  }

  size(): number {
    return this.storage.size;
  }

  empty(): boolean {
    return this.storage.size === 0;
  }

  keys(): string[] {
    const keys = [...this.storage.keys()];
    const whole = keys.filter(isIntegerLike).sort((a, b) => Number(a) - Number(b));
    return [...whole, ...keys.filter((key) => !isIntegerLike(key))];
  }

  values(): Value[] {
    return this.keys().map((key) => this.storage.get(key) as Value);
  }

  forEach(visit: (value: Value, key: string, map: this) => void): void {
    for (const key of this.keys()) visit(this.storage.get(key) as Value, key, this);
  }
}
