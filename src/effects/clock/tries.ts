import { readServerTime } from '@/services/dates';
import type { ClockStatus } from '@/state';
import { type Entry, HOUR, hasArrived, isFromPhone, isUpToDate, isWithin, MINUTE } from './rules';

/** Who comes clocks in once a shift, but may leave later than planned. Some come again in the evening. */
const sameFor = ({ status }: Entry) => (status === 'clock_out' ? HOUR : 8 * HOUR);

/** Whether people mean the same event when they tap again. */
function isSame(entry: Entry, now: number) {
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
  now: number,
  tapped: Pick<Entry, 'id' | 'status' | 'shift'>,
  shown?: ClockStatus,
): { readonly recorded?: Entry; readonly open?: Entry } {
  const last = entries.find(entry => !isTry(entry));
  // What is stored on the device was shown.
  if (!last || last.image || !isSame(last, now)) return {};
  if (last.state === 'sent') return { open: last };
  const isRecent = isWithin(5 * MINUTE, last.at, now);
  // The answer may have come behind the spinner, or home may have forgotten it at once, as it couldn't load more.
  const isHidden = shown?.clock_type ? !!shown.timekeeper_log && !isUpToDate(shown, [last]) : isRecent;
  // Home may have gone on behind a question.
  const isAgain = isRecent && tapped.status === last.status && shown?.clock_type !== last.status;
  const isOther = !!tapped.shift && !!last.shift && String(tapped.shift.id) !== String(last.shift.id);
  return last.id === tapped.id || isHidden || (isAgain && !isOther) ? { recorded: last } : {};
}

/** Whether it has come to nothing so far. */
export const isTry = ({ state }: Entry) => state === 'noted' || state === 'failed' || state === 'unknown';

/** Whether people have done the same again. Then nobody has to hear that it failed at first. */
export const isRetried = ({ status, at }: Entry, again: Entry) =>
  isWithin(HOUR, at, again.at) && (!status || status === again.status);

/**
 * The same, with another phone. Who is clocked in by somebody else doesn't need it either. A later clock is another
 * event: some come twice a day, and all must know of the time that isn't paid.
 */
function isOutdone({ status, at }: Entry, { timekeeper_log: log }: ClockStatus) {
  if (!log?.time || !(status === 'clock_in' || isFromPhone(log))) return false;
  const recordedAt = readServerTime(log.time).valueOf();
  // The offline button doesn't say which event it is for: just after one without an answer, that one.
  const isMeant = status ? log.clock_type === status : recordedAt > at - 5 * MINUTE;
  return isMeant && isWithin(HOUR, recordedAt, at);
}

/** Whether people have put the phone away, and may take it for done. Nobody takes so long to answer all questions. */
export const isLeft = ({ state, at }: Entry, now: number) =>
  !isWithin(state === 'noted' ? 15 * MINUTE : MINUTE, now, at);

/** Whether it has just left, and may still reach the service: after a reload, nobody waits for the answer. */
export const mayArrive = (entry: Entry, status: ClockStatus, now: number) =>
  entry.state === 'failed' && !!entry.data && !isLeft(entry, now) && !hasArrived(entry, status);

/** What people who come back have to be told of, and what has settled itself. */
export function reviewTries(entries: readonly Entry[], status: ClockStatus, now: number) {
  const tries = entries.filter(isTry);
  // What somebody is just making may still come to nothing.
  const made = entries.filter(entry => !isTry(entry) || isLeft(entry, now));
  const isSettled = (entry: Entry) =>
    isOutdone(entry, status) || made.some(again => again.at > entry.at && isRetried(entry, again));
  return {
    settled: tries.filter(isSettled),
    untold: tries.filter(entry => isLeft(entry, now) && !isSettled(entry)),
  };
}
