/** As typed and as stored: the service drops blanks, and writes days, times, numbers and flags in its own way. */
const plain = (value: unknown) =>
  `${typeof value === 'boolean' ? Number(value) : (value ?? '')}`
    .normalize('NFC')
    .replace(/\s+/g, ' ')
    .trim()
    .replace(/^(\d{4}-\d\d-\d\d )?(\d\d:\d\d):00$/, '$1$2')
    .replace(/^(\d{4}-\d\d-\d\d) 00:00$/, '$1')
    .replace(/^(-?\d+)(?:\.0*|(\.\d*[1-9])0*)$/, '$1$2');

type Parts = Readonly<Record<string, unknown>>;
const partsOf = (value: unknown) =>
  typeof value === 'object' && value !== null ? (value as Parts) : undefined;

type Rows = readonly unknown[];

const markOf = (row: unknown) => {
  const parts = partsOf(row);
  const mark = parts ? parts.id : row;
  return mark === undefined ? undefined : plain(mark);
};

/** For looking up many rows in a list: with thousands of people, comparing each with each blocks the screen. */
export function isAmong(rows: Rows = []) {
  const marks = new Set(rows.map(markOf));
  return (row: unknown) => {
    const mark = markOf(row);
    return mark === undefined ? rows.some(one => isSame(one, row)) : marks.has(mark);
  };
}

/**
 * Whether two values are the same to people. Rows are, if their ids are: some lists know more of them than others. Lists
 * are in any order.
 */
export function isSame(one: unknown, other: unknown): boolean {
  // Long lists are compared with each letter that is typed.
  if (one === other) return true;
  if (Array.isArray(one) && Array.isArray(other))
    return one.length === other.length && one.every(isAmong(other)) && other.every(isAmong(one));
  const [first, second] = [partsOf(one), partsOf(other)];
  if (!first && !second) return plain(one) === plain(other);
  if ((!first && plain(one)) || (!second && plain(other))) return false;
  const [parts = {}, others = {}] = [first, second];
  if (parts.id !== undefined && others.id !== undefined) return plain(parts.id) === plain(others.id);
  return Object.keys({ ...parts, ...others }).every(name => isSame(parts[name], others[name]));
}
