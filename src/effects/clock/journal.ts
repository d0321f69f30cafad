import { inTurn } from '@/platform/app/inTurn';
import { records } from '@/platform/storage/records';
import type { ClockRecord } from '@/platform/storage/records.types';
import { dayjs } from '@/services/dates/dayjs';
import { getLocalTimezone } from '@/services/dates/formats';
import { notify } from '@/services/reporting/crashReporter';
import { getStore } from '@/services/store';
import { selectors, type TimeSheetData } from '@/state';
import type { Entry } from './rules';
import { isRetried, isTry } from './tries';

export type Owner = Pick<TimeSheetData, 'user_id' | 'shop_id'>;

/** The user and the workplace for which events are kept now. Undefined until the membership is known. */
export function getOwner(): Owner | undefined {
  const { user_id, shop_id } = selectors.getUserOrganization(getStore().getState()) ?? {};
  return user_id ? { user_id: String(user_id), shop_id: String(shop_id) } : undefined;
}

/** Other users of the device must neither see nor send an event, nor its own user in another workplace. */
export function isOwn({ user_id, shop_id }: Owner) {
  const owner = getOwner();
  return user_id === owner?.user_id && shop_id === owner.shop_id;
}

/** What was made since the app has started, in this order: the times may jump when the phone's clock is set. */
const made: string[] = [];

export function createEntry(at: Date, known: Pick<Entry, 'state'> & Partial<Entry>): Entry {
  const time = dayjs(at).tz(getLocalTimezone());
  const id = String(Date.now());
  made.push(id);
  return {
    id,
    // As long as nobody knows whose it would be, nobody finds it.
    ...(getOwner() ?? { user_id: '', shop_id: '' }),
    at: at.getTime(),
    date: time.format('DD/MM/YYYY'),
    time: time.format('HH:mm:ss'),
    ...known,
  };
}

const toRecord = ({ state, at, last, failure, ...record }: Entry): ClockRecord => ({
  ...record,
  progress: { state, at, last, failure },
});
const toEntry = ({ progress, ...record }: ClockRecord) => ({ ...record, ...progress }) as Entry;

/** What becomes of a stored entry, or undefined if it is gone. */
type Change = (stored?: Entry) => Entry | undefined;

/** What is still to be written. The app goes by it at once, and on a full device it stays here until there is space. */
const unwritten = new Map<string, Change>();
/** What is changed while somebody reads the table: what they get may be from before or after it. */
const readings = new Set<[id: string, change: Change][]>();

async function write(id: string) {
  const change = unwritten.get(id);
  if (!change) return;
  const { photo, ...record } = (await records.read(id)) ?? {};
  const stored = 'id' in record ? toEntry(record) : undefined;
  const entry = change(stored);
  if (entry) await records.put(toRecord(entry));
  else if (stored) await records.deleteForever(id);
  if (unwritten.get(id) === change) unwritten.delete(id);
}

/** In turn, because a slow write must not undo a later one. Resolves when it is written, or can't be. */
const flush = (id: string) => inTurn(`clock journal ${id}`, () => write(id)).catch(notify);

function apply({ id }: Pick<Entry, 'id'>, change: Change) {
  for (const changes of readings) changes.push([id, change]);
  const before = unwritten.get(id) ?? (stored => stored);
  unwritten.set(id, stored => change(before(stored)));
  return flush(id);
}

export const keep = (entry: Entry) => apply(entry, () => entry);
export const forget = (entry: Pick<Entry, 'id'>) => apply(entry, () => undefined);

/** Does nothing if the entry was forgotten, perhaps by another tab. */
export const update = (entry: Pick<Entry, 'id'>, changes: Partial<Entry>) =>
  apply(entry, held => held && { ...held, ...changes });

/** Unless somebody goes on with it after all. */
export const forgetTry = (entry: Pick<Entry, 'id'>) =>
  apply(entry, held => (held && isTry(held) ? undefined : held));

/**
 * Now that it is known whether the service has an event. Then its photo is not needed any more, and who has tapped again
 * since meant the same.
 */
export function settle({ entry, state }: Pick<Entry, 'state'> & { readonly entry: Entry }) {
  if (state === 'recorded') void forgetTries(entry);
  return state === 'recorded' && entry.image ? forget(entry) : update(entry, { state });
}

/** For a new entry. Waits for nothing, as people put the phone away. Rejects if the device has no space. */
export const keepWithPhoto = (entry: Entry, photo: string) => records.put(toRecord(entry), photo);

/** The events of this user and workplace, the newest first. People wait for this, so it doesn't wait for what is written. */
export async function readEntries(): Promise<readonly Entry[]> {
  const owner = getOwner();
  if (!owner) return [];
  const changes = [...unwritten];
  // The device may have space by now.
  for (const [id] of changes) void flush(id);
  readings.add(changes);
  const stored = await records.listByUser(owner.user_id).finally(() => readings.delete(changes));
  const entries = new Map<string, Entry | undefined>(stored.map(record => [record.id, toEntry(record)]));
  // In this order, they do no harm twice.
  for (const [id, change] of changes) entries.set(id, change(entries.get(id)));
  return [...entries.values()]
    .filter(entry => entry !== undefined)
    .filter(isOwn)
    .sort((one, other) => other.at - one.at);
}

/** Without a working storage, nothing can wait there. */
export const listEntries = () =>
  readEntries().catch((error): readonly Entry[] => {
    notify(error);
    return [];
  });

/** Once the event is sent or kept, nobody has to hear of earlier tries. What was tapped after `until` isn't one. */
export async function forgetTries(again: Entry, until = Number.POSITIVE_INFINITY) {
  const before = made.length;
  const entries = await listEntries();
  const spared = [again.id, ...made.slice(before)];
  for (const entry of entries)
    if (!spared.includes(entry.id) && entry.at <= until && isRetried(entry, again)) void forgetTry(entry);
}
