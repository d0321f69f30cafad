import type { Call } from './route';

/** The values that a query holds under `name[0]`, `name[1]` and so on. */
export const listed = (query: Call['query'], name: string) =>
  Object.entries(query).flatMap(([key, value]) => (key.startsWith(`${name}[`) ? [value] : []));
