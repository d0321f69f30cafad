import { useState } from 'react';
import { toggle } from './toggle';

/** A selection of several rows. It starts empty unless `given` is a list. */
export function useSelection<T>(given: unknown, isSame: (entry: T, row: T) => boolean) {
  const [chosen, setChosen] = useState<readonly T[]>(Array.isArray(given) ? given : []);
  const has = (row: T) => chosen.some(entry => isSame(entry, row));
  return {
    chosen,
    has,
    choose: setChosen,
    toggle: (row: T) => setChosen(toggle(chosen, row, isSame)),
  };
}
