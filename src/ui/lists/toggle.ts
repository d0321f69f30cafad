/** Adds what isn't there yet at the end, and removes what is. */
export const toggle = <T>(
  all: readonly T[],
  one: T,
  isSame: (other: T, one: T) => boolean = (other, same) => other === same,
) => (all.some(other => isSame(other, one)) ? all.filter(other => !isSame(other, one)) : [...all, one]);
