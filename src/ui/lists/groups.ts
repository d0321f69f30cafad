import { useState } from 'react';
import { toggle } from './toggle';

/** Rows that stand together in a list, below a head. There may be none. */
export interface Group<T> {
  readonly key: string;
  readonly rows: readonly T[];
}

/** Puts rows with the same key together, in the order in which the keys first appear. */
export function toGroups<T>(rows: readonly T[], keyOf: (row: T) => string): readonly Group<T>[] {
  const groups = new Map<string, T[]>();
  for (const row of rows) {
    const key = keyOf(row);
    const group = groups.get(key) ?? [];
    groups.set(key, group);
    group.push(row);
  }
  return [...groups].map(([key, members]) => ({ key, rows: members }));
}

/** Lets people fold groups: only the heads of folded ones stay. */
export function useFolds<T>(groups: readonly Group<T>[]) {
  const [folded, setFolded] = useState<readonly string[]>([]);
  const isOpen = (key: string) => !folded.includes(key);
  return {
    groups: groups.map(group => (isOpen(group.key) ? group : { ...group, rows: [] })),
    isOpen,
    toggle: (key: string) => setFolded(toggle(folded, key)),
  };
}
