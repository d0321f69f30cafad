import { useState } from 'react';
import { useUnsaved } from '../useUnsaved';
import { toText } from './options';

/** A selection of several rows, of any number. It starts empty unless `given` is a list. */
export function useSelection<T>(given: unknown, identityOf: (row: T) => unknown) {
  const [start] = useState<readonly T[]>(Array.isArray(given) ? given : []);
  const [chosen, setChosen] = useState(start);
  const keyOf = (row: T) => toText(identityOf(row));
  const keys = new Set(chosen.map(keyOf));
  const has = (row: T) => keys.has(keyOf(row));
  useUnsaved(chosen.length !== start.length || !start.every(has));
  return {
    chosen,
    has,
    choose: setChosen,
    toggle: (row: T) =>
      setChosen(has(row) ? chosen.filter(other => keyOf(other) !== keyOf(row)) : [...chosen, row]),
  };
}
