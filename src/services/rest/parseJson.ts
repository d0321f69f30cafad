import { presentRows } from '@/state/rows';

/** Marks that turn the direction of what follows: with one in a name, the sum beside it would read backwards. */
const TURNS = /[\u202a-\u202e\u2066-\u2069]+/;

/** What people write stays a text, also if it is a number: a project called 2027, or a phone. */
const WRITTEN =
  /^(name|username|title|label|description|html_content|note|reason|address|phone|email|sex|identification|bank_account)$/;

/** Flags, rights and counts are numbers, also if they come as texts: "0" would count as a yes. */
const COUNTED =
  /^(is|has|can|need|allow|show)_|-task|_(count|employees|notification)$|^(approved|auto_confirm_shift|empty_shift|score|share_location|total_register)$/;
const isNumeral = (value: unknown) => typeof value === 'string' && /^-?\d+$/.test(value);

const isRecord = (value: unknown) => typeof value === 'object' && !Array.isArray(value);

/**
 * An empty row among records means nothing, and would break whatever reads them, also if it is the only one. Lists of
 * lists keep their places.
 */
const withoutGaps = (list: readonly unknown[]) =>
  list.some(isRecord) || list.every(value => value === undefined) ? presentRows(list) : list;

/** Databases write a missing date so. */
const NO_DATE = /^0000-00-00( 00:00:00)?$/;
const isMissing = (value: unknown) => value === null || (typeof value === 'string' && NO_DATE.test(value));

/** Keeps the keys, so that a field that was cleared also replaces its former value where records are merged. */
function clean(parent: Record<string, unknown>) {
  for (const [key, value] of Object.entries(parent))
    if (isMissing(value)) parent[key] = undefined;
    else if (typeof value === 'object') {
      clean(value as Record<string, unknown>);
      if (Array.isArray(value)) parent[key] = withoutGaps(value);
    } else if (typeof value === 'number' && WRITTEN.test(key)) parent[key] = String(value);
    else if (isNumeral(value) && COUNTED.test(key)) parent[key] = Number(value);
    else if (typeof value === 'string' && TURNS.test(value)) parent[key] = value.split(TURNS).join('');
}

/** Null becomes undefined, at any depth: the service sends it for whatever has no value. Texts run one way only. */
export function parseJson(text: string): unknown {
  let root: { value: unknown };
  try {
    root = { value: JSON.parse(text) };
  } catch {
    throw new Error('JSON content could not be parsed');
  }
  clean(root);
  return root.value;
}
