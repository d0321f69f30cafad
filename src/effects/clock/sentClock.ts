import { storage } from '@/platform/storage';
import { readServerTime } from '@/services/dates';
import { notify } from '@/services/reporting/crashReporter';
import type { ClockStatus, Id, TimekeeperLog } from '@/state';
import type { ClockRequest } from '@/state/clocking';
import { attempt } from '../attempt';
import { getOwner, type Owner } from './ownEvents';

/** The last clock event that was sent at once. Another tab may be the first to find out what became of it. */
export interface SentClock {
  /** Whose it is. When the answer comes, somebody else may have signed in. */
  readonly owner?: Owner;
  readonly payload: Pick<ClockRequest, 'clock_type' | 'shift' | 'note'>;
  /** The service's last clock record before the event was sent. */
  readonly lastId?: Id;
  /** When that was made, as the service says. */
  readonly lastTime?: string;
  /** When it was sent, in milliseconds since 1970. If the event is also stored on the device, this links both. */
  readonly triedAt: number;
  /** Whether the service has it. Missing as long as nobody knows: then it is open. */
  readonly isThere?: boolean;
}

/** What a full device could not store. */
const unstored = new Map<string, SentClock>();

const keyOf = ({ user_id, shop_id }: Owner) => `OPEN_CLOCK_${user_id}_${shop_id}`;

/** What reads or writes the storage, in turn: a slow write must not undo a later one, nor escape a reader. */
let turn: Promise<unknown> = Promise.resolve();

function queue<T>(work: () => Promise<T>) {
  const done = turn.then(work);
  turn = done.catch(() => {});
  return done;
}

/** It outlives the app, because people tap again after a restart, and mean the same event. */
export async function keepClock(clock: SentClock) {
  if (!clock.owner) return;
  const key = keyOf(clock.owner);
  unstored.set(key, clock);
  const written = queue(async () => {
    if (unstored.get(key) !== clock) return;
    await storage.setItem(key, JSON.stringify(clock)).catch(async error => {
      // Browsers can delete when they are full. Other tabs must not take a closed one for open.
      await storage.removeItem(key);
      throw error;
    });
    if (unstored.get(key) === clock) unstored.delete(key);
  });
  await attempt(() => written);
}

export const closeClock = (clock: SentClock, isThere: boolean) => keepClock({ ...clock, isThere });

export async function findLastClock(): Promise<SentClock | undefined> {
  const owner = getOwner();
  if (!owner) return;
  const key = keyOf(owner);
  // Waits as long as it takes, also if the phone sleeps in between: without it, the event would count twice.
  const text = await queue(() => storage.getItem(key)).catch(notify);
  const held = unstored.get(key);
  // The device may have space by now.
  if (held) void keepClock(held);
  return held ?? (text ? { ...JSON.parse(text), owner } : undefined);
}

export async function findOpenClock() {
  const last = await findLastClock();
  return last?.isThere === undefined ? last : undefined;
}

/** Cameras, other people and the service itself clock too, and their records say so. */
const isFromPhone = ({ device = 'mobile' }: TimekeeperLog) => device === 'mobile' || device === 'image';

/** The clocks of phones are rarely so wrong. Two days' events are further apart. */
const HALF_A_DAY_MS = 12 * 3_600_000;

/** If a manager removes the last record, an earlier one takes its place. */
const isNewer = ({ id, time }: TimekeeperLog, { lastId, lastTime }: SentClock) =>
  String(id) !== String(lastId) && !(time && lastTime && time < lastTime);

/**
 * Nobody clocks in twice in a row, so a newer record of the same type is this event: unless it is of another day,
 * because people forget to clock, or went on with another phone.
 */
export const hasArrived = (clock: SentClock, { timekeeper_log: last }: ClockStatus) =>
  !!last &&
  isFromPhone(last) &&
  isNewer(last, clock) &&
  last.clock_type === clock.payload.clock_type &&
  (!last.time || Math.abs(readServerTime(last.time).valueOf() - clock.triedAt) < HALF_A_DAY_MS);
