/** A source of numbers from 0 to 1 that gives the same ones in every run, and picks among items. */
export function makeRandom(seed: number) {
  let state = seed;
  const random = () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
  const pick = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)];
  return { random, pick };
}
