import { useState } from 'react';

/** Several rows, each chosen and given up with a press. Anything but a list chooses none at first. */
export function useSelection<T>(given: unknown, isSame: (entry: T, row: T) => boolean) {
  const [chosen, setChosen] = useState<readonly T[]>(Array.isArray(given) ? given : []);
  const has = (row: T) => chosen.some(entry => isSame(entry, row));
  return {
    chosen,
    has,
    toggle: (row: T) => setChosen(has(row) ? chosen.filter(entry => !isSame(entry, row)) : [...chosen, row]),
  };
}
