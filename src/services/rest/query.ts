type QueryValue = string | number | boolean | readonly (string | number)[];

/** Undefined values are left out. */
export type Query = Readonly<Record<string, QueryValue | undefined>>;

type Pair = readonly [key: string, value: QueryValue | undefined];

const indexed = ([key, value]: Pair): readonly Pair[] =>
  typeof value === 'object' ? value.map((one, at) => [`${key}[${at}]`, one]) : [[key, value]];

/** The parameters as text, to be appended to a URL that already has a query. A list is joined by commas. */
const getParamsFromObj = (params: Query = {}) =>
  Object.entries(params)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `&${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
    .join('');

/** With `areListsIndexed`, each element of a list has a key of its own: `ids[0]`, `ids[1]`. */
export function withQuery(path: string, params: Query = {}, areListsIndexed = false) {
  const pairs = getParamsFromObj(
    areListsIndexed ? Object.fromEntries(Object.entries(params).flatMap(indexed)) : params,
  );
  return path + (path.includes('?') ? pairs : pairs.replace('&', '?'));
}
