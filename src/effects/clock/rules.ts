import { readServerTime } from '@/services/dates';
import type { ClockStatus, Id, TimekeeperLog, TimeSheetData } from '@/state';

/**
 * What can become of a clock event:
 *
 *     noted ─> sent ─> recorded          at once, while the service answers
 *       │       └────> failed            no answer, and the service doesn't have it
 *       └─> waiting ─> recorded          kept with its photo, and sent later with its own time
 *
 * It is forgotten as soon as people know what has become of it. Only the last one that was recorded stays: other tabs
 * may not have heard of it.
 */
export type State =
  /** Somebody has tapped. Nothing has left the device. */
  | 'noted'
  /** It has left the device, and there was no answer: the service may have it. It can have a photo by now. */
  | 'sent'
  /** The service has still to hear of it, or refuses it. */
  | 'waiting'
  | 'recorded'
  /** Nothing was recorded, and who has put the phone away doesn't know. */
  | 'failed';

export interface Entry extends Omit<TimeSheetData, 'image' | 'refusal'> {
  readonly state: State;
  /** When people have tapped or taken the photo, in milliseconds since 1970. */
  readonly at: number;
  /** The service's last clock record before this event was sent. */
  readonly last?: Pick<TimekeeperLog, 'id' | 'time'>;
  /** The answers to an event that waits, without it being taken. */
  readonly failure?: Failure;
  readonly image?: TimeSheetData['image'];
}

interface Failure {
  readonly count: number;
  readonly at: number;
  readonly words: string;
  /** Whether the service has given a reason, rather than just having trouble. */
  readonly isFinal: boolean;
}

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** The clocks of phones can be set back. */
const isWithin = (ms: number, one: number, other: number) => Math.abs(one - other) < ms;

/** An error without a reason may pass. An event that keeps causing one must not hold up everything else. */
const MAX_FAILURES = 10;

/** Why the service refuses the event, in its own words. It is asked again later, as it may have changed its mind. */
export function findRefusal({ failure }: Entry, now: number) {
  if (!failure || !(failure.isFinal || failure.count >= MAX_FAILURES)) return;
  return isWithin(failure.isFinal ? 12 * HOUR : 10 * MINUTE, now, failure.at) ? failure.words : undefined;
}

export const isWaiting = (entry: Entry, now: number) => entry.state === 'waiting' && !findRefusal(entry, now);

/** Cameras, other people and the service itself clock too, and their records say so. */
const isFromPhone = ({ device = 'mobile' }: TimekeeperLog) => device === 'mobile' || device === 'image';

/** If a manager removes the last record, an earlier one takes its place. */
const isNewer = ({ id, time }: TimekeeperLog, last: Entry['last']) =>
  String(id) !== String(last?.id) && !(time && last?.time && time < last.time);

/**
 * Nobody clocks in twice in a row, so a newer record of the same type is this event: unless it is of another day,
 * because people forget to clock, or went on with another phone.
 */
export const hasArrived = ({ status, last, at }: Entry, { timekeeper_log: log }: ClockStatus) =>
  !!log &&
  isFromPhone(log) &&
  isNewer(log, last) &&
  log.clock_type === status &&
  (!log.time || isWithin(12 * HOUR, readServerTime(log.time).valueOf(), at));

/** Whether a clock-out at this time would be about another day than the clock-in. Nobody works for so long. */
export const isTooLong = ({ time }: TimekeeperLog, end: number) =>
  !!time && end > readServerTime(time).valueOf() + 18 * HOUR;

/** The shift that was left open on an earlier day, if what waits would seem to end it. */
function findForgotten(
  { need_system_auto_clockout, timekeeper_log: log }: ClockStatus,
  waiting: readonly Entry[],
) {
  if (!need_system_auto_clockout || !log?.time) return;
  const since = readServerTime(log.time).valueOf();
  const next = waiting.filter(({ at }) => at > since).at(-1);
  return next && (next.status === 'clock_in' || isTooLong(log, next.at)) ? log.id : undefined;
}

export type Step =
  | { readonly is: 'ask for the status' }
  | { readonly is: 'settle'; readonly entry: Entry; readonly state: State }
  | { readonly is: 'close a forgotten shift'; readonly id: Id }
  | { readonly is: 'send one of'; readonly entries: readonly Entry[] }
  | { readonly is: 'rest' };

/**
 * What comes next for the events that are kept, the newest first. `status` was read since the last one was sent;
 * it is null if the service only answers with errors.
 */
export function decide(entries: readonly Entry[], status: ClockStatus | null | undefined, now: number): Step {
  const open = entries.find(({ state }) => state === 'sent');
  const waiting = entries.filter(entry => isWaiting(entry, now));
  if (!open && waiting.length === 0) return { is: 'rest' };
  // Only the service's last record can tell whether an event has arrived, and any other one would hide it.
  if (status === undefined) return { is: 'ask for the status' };
  const isThere = !!open && !!status && hasArrived(open, status);
  if (isThere) return { is: 'settle', entry: open, state: 'recorded' };
  if (open?.image)
    return status ? { is: 'settle', entry: open, state: 'waiting' } : { is: 'send one of', entries: [open] };
  if (open && (status || waiting.length > 0)) return { is: 'settle', entry: open, state: 'failed' };
  if (waiting.length === 0) return { is: 'rest' };
  const forgotten = status ? findForgotten(status, waiting) : undefined;
  if (forgotten) return { is: 'close a forgotten shift', id: forgotten };
  return { is: 'send one of', entries: waiting };
}

/** What comes next for the event that somebody has just made. The service has told the status since the last one. */
export function decideNow(
  type: Entry['status'],
  entries: readonly Entry[],
  status: ClockStatus,
  now: number,
) {
  // An earlier try has arrived after all, or another device was faster.
  if (status.clock_type !== type) return 'done';
  return entries.some(entry => isWaiting(entry, now) || (entry.state === 'sent' && entry.image))
    ? 'wait'
    : 'send';
}

/** Whether home's status still counts: another tab may have clocked since it was read, or nobody knows. */
export const isUpToDate = ({ timekeeper_log: log }: ClockStatus, entries: readonly Entry[]) =>
  !entries.some(
    ({ state, last }) => state === 'sent' || (state === 'recorded' && String(last?.id) === String(log?.id)),
  );

/** Who comes clocks in once a shift, but may leave later than planned. */
const sameFor = ({ status }: Entry) => (status === 'clock_out' ? HOUR : 12 * HOUR);

/** Whether people mean the same event when they tap again. */
export function isSame(entry: Entry, now: number) {
  const { status, shift, at } = entry;
  const end = status === 'clock_in' && shift?.end_time;
  const isOver = !!end && now > readServerTime(end).valueOf();
  return !isOver && isWithin(sameFor(entry), now, at);
}

/**
 * What was sent at once before, without people being told what became of it: `recorded`, or `open` if the service may not
 * have it. When they try again, they mean that one.
 */
export function findUnanswered(
  entries: readonly Entry[],
  isUntold: (entry: Entry) => boolean,
  now: number,
): { readonly recorded?: Entry; readonly open?: Entry } {
  const last = entries.find(({ state }) => state !== 'noted' && state !== 'failed');
  // What is stored on the device was shown.
  if (!last || last.image) return {};
  if (last.state === 'sent') return isSame(last, now) ? { open: last } : {};
  return isUntold(last) ? { recorded: last } : {};
}

/** Longer than anybody takes to answer all questions. */
const LONGEST_MS = 15 * MINUTE;

/** Whether people have put the phone away, and may take the event for done. */
export const isLeft = ({ state, at }: Entry, now: number) =>
  (state === 'failed' && !isWithin(MINUTE, now, at)) || (state === 'noted' && !isWithin(LONGEST_MS, now, at));

/** Whether people have done the same again. Then nobody has to hear that it failed at first. */
export const isRetried = ({ status, at }: Entry, again: Entry) =>
  isWithin(HOUR, at, again.at) && (!status || status === again.status);

/**
 * The same, with another phone. Who is clocked in by somebody else doesn't need it either. A later clock is another
 * event: some come twice a day, and all must know of the time that isn't paid.
 */
export function isOutdone(entry: Entry, { timekeeper_log: log }: ClockStatus) {
  const { status, at } = entry;
  if (!log?.time || log.clock_type !== status || !(status === 'clock_in' || isFromPhone(log))) return false;
  return isWithin(HOUR, readServerTime(log.time).valueOf(), at);
}
