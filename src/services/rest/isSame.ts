/** As typed and as stored: the service drops blanks, and writes days, times, numbers and flags in other ways than forms do. */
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
/** Most lists are in the same order, and long ones are compared with each letter that is typed. */
const isWithin = (rows: Rows, others: Rows) =>
  rows.every((row, at) => isSame(row, others[at]) || others.some(other => isSame(row, other)));

/**
 * Whether two values are the same to people. Rows are, if their ids are: some lists know more of them than others. Lists
 * are in any order.
 */
export function isSame(one: unknown, other: unknown): boolean {
  if (Array.isArray(one) && Array.isArray(other))
    return one.length === other.length && isWithin(one, other) && isWithin(other, one);
  const [first, second] = [partsOf(one), partsOf(other)];
  if (!first && !second) return plain(one) === plain(other);
  if ((!first && plain(one)) || (!second && plain(other))) return false;
  const [parts = {}, others = {}] = [first, second];
  if (parts.id !== undefined && others.id !== undefined) return plain(parts.id) === plain(others.id);
  return Object.keys({ ...parts, ...others }).every(name => isSame(parts[name], others[name]));
}
