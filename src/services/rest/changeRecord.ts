import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { formatWithShopFormats } from '../dates';
import { closeNotice } from '../notices';
import { askWhether } from '../notices/ask';
import { NotSent } from '../notices/failures';
import { withoutSpinner } from '../notices/overlays';
import { getDecodeUriContent, isSameText } from '../words/text';
import { textOf } from '../words/textOf';
import type { Path, QueryOf, ReplyOf } from './endpoints';
import { getRequest } from './restClient';
import { isUnclear, markTold } from './restError';

interface Change<T, Reply> {
  /** What the form has shown of the record. */
  readonly shown: T;
  /** What was touched since. */
  readonly changes: Partial<NoInfer<T>>;
  /** Reads the record as it is now, in the same shape. */
  readonly read: () => Promise<T | undefined>;
  /** Writes all of it. */
  readonly write: (values: T) => Promise<Reply>;
}

/** For `read`, where the service has a call for the single record. */
export const readAs =
  <P extends Path, T>(path: P, query: QueryOf<P>, toValues: (record: NonNullable<ReplyOf<'GET', P>>) => T) =>
  async () => {
    const { data } = await getRequest(path, query, { quiet: true });
    return data ? toValues(data) : undefined;
  };

/** Rows count by their ids, as some lists know more of them than others. */
const keyOf = (value: unknown): string =>
  JSON.stringify(value ?? '', (_, part) => (part?.id === undefined ? part : String(part.id)));
/** Long texts come encoded, and some days with a time. */
const plain = (value: unknown) => getDecodeUriContent(`${value ?? ''}`).replace(/ 00:00:00$/, '');
const isSame = (one: unknown, other: unknown) =>
  typeof one === 'object' ? keyOf(one) === keyOf(other) : isSameText(plain(one), plain(other));

/** A value as people read it. */
function write(value: unknown): string {
  if (typeof value === 'object' && value) {
    const { name } = value as { readonly name?: string };
    return name ?? Object.values(value).map(write).filter(Boolean).join(', ');
  }
  const text = plain(value);
  const [day, time] = /^\d{4}-\d\d-\d\d( \d\d:\d\d)?/.exec(text) ?? [];
  return day ? formatWithShopFormats(text).format(time ? 'HH:mm DD/MM/YYYY' : 'DD/MM/YYYY') : textOf(text);
}

function askToReplace(now: string) {
  const { formatMessage } = getIntl();
  return askWhether({
    title: formatMessage(Messages.announcement),
    content: formatMessage(Messages.recorded_meanwhile, { now }),
    leftButtonText: formatMessage(Messages.replace),
    rightButtonText: formatMessage(Messages.keep),
    cancelable: false,
  });
}

/** What is recorded now, and what is to replace it. Asks again if it has changed while people read. */
async function settle<T extends object>(
  change: Change<T, unknown>,
  agreed?: string,
): Promise<{ readonly now: T; readonly changes: Partial<T> }> {
  const { shown, changes, read } = change;
  const now = await read();
  if (!now) throw new NotSent(getIntl().formatMessage(Messages.something_wrong));
  const fields = Object.keys(changes) as (keyof T)[];
  const newer = fields.filter(
    field => !isSame(now[field], shown[field]) && !isSame(now[field], changes[field]),
  );
  // What an id stands for has its name beside it: "branch_id" and "branch_obj".
  const nameOf = (field: keyof T) => `${String(field)}`.replace(/_ids?$/, '_obj') as keyof T;
  const told = newer.map(field => write(now[nameOf(field)] ?? now[field]) || '–').join('\n');
  if (!told || told === agreed) return { now, changes };
  if (await withoutSpinner(() => askToReplace(told))) return settle(change, told);
  const left = Object.entries(changes).filter(([field]) => !newer.includes(field as keyof T));
  if (!left.length) throw markTold(new Error('Nothing is left to be changed'));
  return settle({ ...change, changes: Object.fromEntries(left) as Partial<T> });
}

/**
 * Changes a record of which the service only takes all at once, and which others may have changed since the form opened.
 * It is read again just before: what nobody has touched here stays as it is by now, and people are asked before anything
 * newer than what they have seen is replaced. If no clear answer comes, it is read once more, and `reply` is missing if
 * all that was entered is recorded then. `values` is what the record holds now.
 */
export async function changeRecord<T extends object, Reply>(
  change: Change<T, Reply>,
): Promise<{ readonly values: T; readonly reply?: Reply }> {
  const { now, changes } = await settle(change);
  const values = { ...now, ...changes };
  try {
    return { values, reply: await change.write(values) };
  } catch (error) {
    const stored = isUnclear(error) ? await change.read().catch(() => undefined) : undefined;
    const isStored = (field: string) => isSame(stored?.[field as keyof T], values[field as keyof T]);
    if (!stored || !Object.keys(changes).every(isStored)) throw error;
    // It may still say that the network is too slow.
    closeNotice();
    return { values: stored };
  }
}
