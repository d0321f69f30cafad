import { storage } from '@/platform/storage';
import { notify } from '@/services/reporting/crashReporter';
import type { ClockStatus, Id } from '@/state';
import type { ClockRequest } from '@/state/clocking';
import { attempt } from '../attempt';
import { getOwner } from './ownEvents';

/** A clock event that was sent and whose outcome nobody knows yet: the service may have it, or not. */
export interface OpenClock {
  readonly payload: Pick<ClockRequest, 'clock_type' | 'shift' | 'note'>;
  /** The service's last clock record before the event was sent. */
  readonly lastId?: Id;
  /** When it was sent, in milliseconds since 1970. If the event is also stored on the device, this links both. */
  readonly triedAt: number;
}

/** What a full device could not store. */
const unstored = new Map<string, OpenClock>();

/** Whether the service has the events whose outcome is known by now, by when they were sent. */
const outcomes = new Map<number, boolean>();

function findKey() {
  const owner = getOwner();
  return owner && `OPEN_CLOCK_${owner.user_id}_${owner.shop_id}`;
}

let writing: Promise<unknown> = Promise.resolve();

/** Changes the storage in turn, because a slow write must not undo a later one. */
function write(work: () => Promise<void>) {
  const written = writing.then(work);
  writing = written.catch(() => {});
  return attempt(() => written);
}

/** It outlives the app, because people tap again after a restart, and mean the same event. */
export async function keepOpenClock(open: OpenClock) {
  const key = findKey();
  if (!key) return;
  unstored.set(key, open);
  await write(async () => {
    await storage.setItem(key, JSON.stringify(open));
    if (unstored.get(key) === open) unstored.delete(key);
  });
}

/** Undefined as long as nobody knows. */
export const findOutcome = ({ triedAt }: Pick<OpenClock, 'triedAt'>) => outcomes.get(triedAt);

async function forget() {
  const key = findKey();
  if (!key) return;
  unstored.delete(key);
  await write(() => storage.removeItem(key));
}

export function closeOpenClock({ triedAt }: OpenClock, isThere: boolean) {
  outcomes.set(triedAt, isThere);
  void forget();
}

export async function findOpenClock(): Promise<OpenClock | undefined> {
  const key = findKey();
  if (!key) return;
  // Waits as long as it takes, also if the phone sleeps in between: without it, the event would count twice.
  const text = await storage.getItem(key).catch(notify);
  const open: OpenClock | undefined = unstored.get(key) ?? (text ? JSON.parse(text) : undefined);
  if (!open || findOutcome(open) === undefined) return open;
  // The device was full when it was closed. After a restart it would seem to be open.
  await forget();
}

/** Nobody clocks in twice in a row, so a newer record of the same type is this event. */
export const hasArrived = ({ payload, lastId }: OpenClock, { timekeeper_log: last }: ClockStatus) =>
  !!last && String(last.id) !== String(lastId) && last.clock_type === payload.clock_type;
