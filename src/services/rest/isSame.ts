/** Texts as typed and as stored: the service drops blanks, and writes days and times longer than forms do. */
const plain = (value: unknown) =>
  `${value ?? ''}`
    .normalize('NFC')
    .replace(/\s+/g, ' ')
    .trim()
    .replace(/^(\d{4}-\d\d-\d\d \d\d:\d\d):00$/, '$1')
    .replace(/^(\d{4}-\d\d-\d\d) 00:00$/, '$1');

type Parts = Readonly<Record<string, unknown>>;
const partsOf = (value: unknown) =>
  typeof value === 'object' && value !== null ? (value as Parts) : undefined;

/** Whether two values are the same to people. Rows are, if their ids are: some lists know more of them than others. */
export function isSame(one: unknown, other: unknown): boolean {
  const [first, second] = [partsOf(one), partsOf(other)];
  if (!first && !second) return plain(one) === plain(other);
  if ((!first && plain(one)) || (!second && plain(other))) return false;
  const [parts = {}, others = {}] = [first, second];
  if ('id' in parts && 'id' in others) return plain(parts.id) === plain(others.id);
  return Object.keys({ ...parts, ...others }).every(name => isSame(parts[name], others[name]));
}
