/** Makes random numbers that are the same again for the same seed. */
export function createRandom(seed: number) {
  let state = seed;
  /** From 0 up to, but not including, 1. */
  function next() {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }
  const below = (limit: number) => Math.floor(next() * limit);
  return {
    below,
    chance: (share: number) => next() < share,
    pick: <T>(...choices: readonly T[]) => choices[below(choices.length)] as T,
  };
}

export type Random = ReturnType<typeof createRandom>;
