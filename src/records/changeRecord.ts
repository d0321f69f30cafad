import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { closeNotice } from '@/services/notices';
import { askWhich } from '@/services/notices/ask';
import { NotSent } from '@/services/notices/failures';
import { withoutSpinner } from '@/services/notices/overlays';
import { isUnclear, markRepeatable, markTold } from '@/services/rest/restError';
import { textOf } from '@/services/words/textOf';
import { isSet } from '@/state/rows';
import { isAmong, isSame } from './isSame';
import { readPresent } from './readFrom';

/**
 * How people are asked about each value of a form: by its label, and as they read it there. What belongs together, such
 * as a start and its end, is one value. Nobody is asked about a `list`: rows are added to it and removed from it.
 */
export type Fields<T> = {
  readonly [Name in keyof T]-?:
    | Asked<T[Name]>
    | (NonNullable<T[Name]> extends readonly unknown[] ? 'list' : never);
};
type Asked<Value> = readonly [
  label: MessageEntry | string,
  write: (value: Value) => string | null | undefined,
];

export const asText = (value?: string | number) => textOf(`${value ?? ''}`);
export const asName = (row?: { readonly name?: string } | null) => row?.name;

export const asFlag = (flag?: boolean | number) =>
  getIntl().formatMessage(isSet(flag) ? Messages.yes : Messages.no);

/** What people have seen of a record, and what they have touched since. */
export interface Seen<T> {
  readonly shown: T;
  readonly changes: Partial<T>;
  /** What was sent without an answer. It may be recorded, or may yet be. */
  readonly sent?: readonly T[];
}

/** The same with what `useEdits` adds. */
export interface Edits<T> extends Seen<T> {
  /** The checks of the form, for what is about to be written. */
  readonly check?: (values: T) => boolean;
  /** Takes what others have recorded into the form, where it doesn't count as touched. */
  readonly show?: (seen: Seen<T>) => void;
}

interface Wish<T, Kept> extends Edits<T> {
  readonly fields: Fields<T>;
  /** Reads the record as it is now. */
  readonly read: () => Promise<Kept | undefined>;
  readonly toValues: (kept: Kept) => T;
  /** Something else is sent along, such as files, and goes out even if none of the values do. */
  readonly hasMore?: boolean;
}

export interface Change<T, Kept> extends Wish<T, Kept> {
  /** Writes all of it, and resolves to the record if the service answers with it. */
  readonly write: (values: T, kept: Kept) => Promise<Kept | undefined>;
}

/** People have left to others all that they had changed. They know it, so nobody is told, and the form stays open. */
export class LeftToOthers extends NotSent {
  constructor() {
    super('Nothing is left to be changed');
    markTold(this);
  }
}

const namesOf = <T extends object>(part: Partial<T>) => Object.keys(part) as (keyof T)[];

type Rows = readonly unknown[] | undefined;

/** The list as it is now, with what was added to a list that people know, and without what was removed from one. */
function joinLists(now: Rows = [], known: readonly Rows[], changed: Rows = []) {
  const isKnown = known.map(isAmong);
  const isWanted = isAmong(changed);
  const left = now.filter(row => isWanted(row) || !isKnown.some(has => has(row)));
  const isLeft = isAmong(left);
  const added = changed.filter(row => !isLeft(row) && !isKnown.every(has => has(row)));
  return [...left, ...added];
}

function askToReplace<T>(fields: Fields<T>, name: keyof T, values: T, changes: Partial<T>) {
  const { formatMessage } = getIntl();
  const [label, write] = fields[name] as Asked<T[keyof T]>;
  const called = typeof label === 'string' ? label : formatMessage(label);
  const now = `${called}: ${write(values[name]) || '–'}`;
  const mine = write(changes[name] as T[keyof T]) || '–';
  return askWhich({
    title: formatMessage(Messages.announcement),
    content: formatMessage(Messages.recorded_meanwhile, { now, mine }),
    leftButtonText: formatMessage(Messages.replace),
    rightButtonText: formatMessage(Messages.keep),
    cancelable: false,
  });
}

/** Reads the record until nobody else has changed what is to be written, or people have decided about it. */
async function askAboutOthers<T extends object, Kept>(wish: Wish<T, Kept>) {
  const { fields, read, toValues, show, hasMore, sent = [] } = wish;
  let { shown, changes } = wish;
  for (;;) {
    const kept = await readPresent(read);
    const now = toValues(kept);
    const known = [shown, ...sent];
    const left = { ...changes };
    let isAsked = false;
    for (const name of namesOf(changes)) {
      if (fields[name] === 'list') {
        const lists = known.map(one => one[name] as Rows);
        left[name] = joinLists(now[name] as Rows, lists, changes[name] as Rows) as T[keyof T];
      } else if (![...known, changes].some(one => isSame(one[name], now[name]))) {
        isAsked = true;
        const isMine = await withoutSpinner(() => askToReplace(fields, name, now, changes));
        if (isMine === undefined) throw markTold(new NotSent('The session has ended'));
        if (!isMine) delete left[name];
      }
    }
    if (!isAsked) return { kept, now, changes: left };
    [shown, changes] = [now, left];
    show?.({ shown, changes, sent });
    if (!namesOf(changes).length && !hasMore) throw new LeftToOthers();
  }
}

/**
 * What a record is to become that others may have changed since the form opened:
 *
 * 1. It is read again. What nobody has touched here stays as it is by now.
 * 2. Where others have changed the same value, people choose, and what they leave to others shows in the form.
 * 3. What comes out of that has to pass the checks of the form, as nobody may have seen it together.
 *
 * `changeRecord` writes it. By itself this is for what somebody else has to approve.
 */
export async function settle<T extends object, Kept>(wish: Wish<T, Kept>) {
  const { check, show, sent } = wish;
  const { kept, now, changes } = await askAboutOthers(wish);
  const values = { ...now, ...changes };
  if (check && !check(values)) {
    show?.({ shown: now, changes, sent });
    throw new NotSent(getIntl().formatMessage(Messages.changed_meanwhile));
  }
  return { kept, now, changes, values };
}

/**
 * Changes a record of which the service only takes all at once, as far as people `settle` it with what others have
 * changed. If no clear answer comes, the record tells whether it was written. So does another try, which does no harm.
 *
 * Resolves to what is recorded now, with the record itself if the service has told it.
 */
export async function changeRecord<T extends object, Kept>(
  change: Change<T, Kept>,
): Promise<{ readonly values: T; readonly kept?: Kept }> {
  const { read, toValues, write, show, hasMore, sent = [] } = change;
  const { kept, now, changes, values } = await settle(change);
  let stored: Kept | undefined;
  try {
    stored = await write(values, kept);
  } catch (error) {
    if (!isUnclear(error)) throw error;
    stored = hasMore ? undefined : await read().catch(() => undefined);
    const found = stored && toValues(stored);
    if (!found || !namesOf(changes).every(name => isSame(found[name], values[name]))) {
      show?.({ shown: now, changes, sent: [...sent, values] });
      throw markRepeatable(error as Error);
    }
    // It may still say that the network is too slow.
    closeNotice();
  }
  show?.({ shown: values, changes: {} });
  return { values, kept: stored };
}
