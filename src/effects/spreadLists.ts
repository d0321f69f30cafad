import type { Id } from '@/state';

type Value = Id | undefined;

/** In a query, the service expects one key for each element of a list: `ids[0]`, `ids[1]`. */
export const spreadLists = (query: Readonly<Record<string, Value | readonly Id[]>>) =>
  Object.fromEntries(
    Object.entries(query).flatMap(([key, value]): (readonly [string, Value])[] =>
      typeof value === 'object' ? value.map((one, at) => [`${key}[${at}]`, one]) : [[key, value]],
    ),
  );
