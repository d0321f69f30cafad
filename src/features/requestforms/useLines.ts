import { useState } from 'react';

type Line<T> = T & { readonly key: number };

export type Lines<T> = ReturnType<typeof useLines<T>>;

/** The things or costs of a form: always at least one. Each keeps its key, and with it what was typed. */
export function useLines<T>(create: () => T) {
  const [lines, setLines] = useState<readonly Line<T>[]>(() => [{ key: 0, ...create() }]);
  return {
    lines,
    add: () => setLines(held => [...held, { key: 1 + Math.max(...held.map(({ key }) => key)), ...create() }]),
    change: (key: number, part: Partial<T>) =>
      setLines(held => held.map(line => (line.key === key ? { ...line, ...part } : line))),
    remove: (key: number) => setLines(held => held.filter(line => line.key !== key)),
  };
}

/** For `useChecks`: which of these fields are empty, by name and line. */
export const findMissing = <T, K extends keyof T & string>(
  lines: readonly Line<T>[],
  names: readonly K[],
): Readonly<Record<`${K} ${number}`, boolean>> =>
  Object.fromEntries(
    lines.flatMap(line => names.map(name => [`${name} ${line.key}`, !line[name]])),
  ) as Record<`${K} ${number}`, boolean>;
