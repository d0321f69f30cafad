import { inTurn } from '@/platform/app/inTurn';
import { records } from '@/platform/storage/records';
import type { ClockRecord } from '@/platform/storage/records.types';
import { dayjs } from '@/services/dates/dayjs';
import { getLocalTimezone } from '@/services/dates/formats';
import { notify } from '@/services/reporting/crashReporter';
import { getStore } from '@/services/store';
import { selectors, type TimeSheetData } from '@/state';
import { type Entry, isRetried } from './rules';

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

export function createEntry(at: Date, known: Pick<Entry, 'state'> & Partial<Entry>): Entry {
  const time = dayjs(at).tz(getLocalTimezone());
  return {
    id: String(Date.now()),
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

/** What is still to be written, or could not be because the device is full. Undefined if it is to be deleted. */
const unwritten = new Map<string, Entry | undefined>();

/** In turn, because a slow write must not undo a later one. Without a working storage, the app goes by what it remembers. */
const queue = (work: () => Promise<void>) => inTurn('clock journal', work).catch(notify);

async function write(id: string) {
  if (!unwritten.has(id)) return;
  const entry = unwritten.get(id);
  // What has a photo is in the table, unless another tab has sent it meanwhile.
  const isGone = entry?.image && !(await records.read(id));
  if (!isGone) await (entry ? records.put(toRecord(entry)) : records.deleteForever(id));
  if (unwritten.get(id) === entry) unwritten.delete(id);
}

function change(id: string, entry?: Entry) {
  unwritten.set(id, entry);
  return queue(() => write(id));
}

export const keep = (entry: Entry) => change(entry.id, entry);
export const forget = ({ id }: Pick<Entry, 'id'>) => change(id);

/** Does nothing if the entry was forgotten in the meantime. */
export const update = ({ id }: Pick<Entry, 'id'>, changes: Partial<Entry>) =>
  queue(async () => {
    const { photo, ...record } = (await records.read(id)) ?? {};
    const entry = unwritten.has(id) ? unwritten.get(id) : 'id' in record && toEntry(record);
    if (!entry) return;
    unwritten.set(id, { ...entry, ...changes });
    await write(id);
  });

/** Now that it is known whether the service has an event. Its photo is not needed any more. */
export const settle = ({ entry, state }: Pick<Entry, 'state'> & { readonly entry: Entry }) =>
  state === 'recorded' && entry.image ? forget(entry) : update(entry, { state });

/** For a new entry. Waits for nothing, as people put the phone away. Rejects if the device has no space. */
export const keepWithPhoto = (entry: Entry, photo: string) => records.put(toRecord(entry), photo);

/** The events of this user and workplace, the newest first. People wait for this, so it doesn't wait for what is written. */
export async function readEntries(): Promise<readonly Entry[]> {
  const owner = getOwner();
  if (!owner) return [];
  const before = [...unwritten];
  // The device may have space by now.
  for (const [id] of before) void queue(() => write(id));
  const stored = await records.listByUser(owner.user_id);
  const entries = new Map(stored.map(record => [record.id, toEntry(record)]));
  for (const [id, entry] of [...before, ...unwritten])
    if (entry && (!entry.image || entries.has(id))) entries.set(id, entry);
    else entries.delete(id);
  return [...entries.values()].filter(isOwn).sort((one, other) => other.at - one.at);
}

/** Without a working storage, nothing can wait there. */
export const listEntries = () =>
  readEntries().catch((error): readonly Entry[] => {
    notify(error);
    return [];
  });

/** Once the event is sent or kept, nobody has to hear of earlier tries. What was tapped after `until` isn't one. */
export async function forgetTries(again: Entry, until = Number.POSITIVE_INFINITY) {
  for (const entry of await listEntries())
    if (
      entry.id !== again.id &&
      entry.at <= until &&
      /noted|failed/.test(entry.state) &&
      isRetried(entry, again)
    )
      void forget(entry);
}
