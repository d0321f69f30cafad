import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/clock';
import type { ClockStatus, ClockType } from '@/state';
import { findClockIn, findClockOut, writeTime } from './clockTimes';
import { type Entry, isBefore } from './rules';
import type { Tap } from './tap';

/** Somebody else or another device was faster. People must hear which time counts: it may not be theirs. */
export function tellRecorded(tap: Tap, tapped: ClockType, status: ClockStatus, last: Entry['last']) {
  const { formatMessage } = getIntl();
  const isLeaving = tapped === 'clock_out';
  const time = isLeaving ? findClockOut(status) : findClockIn(status);
  const { timekeeper_log: log } = status;
  // A manager has removed the clock-in, or the shift around it. Who is there again has left before.
  const isRemoved = isLeaving && status.clock_type !== tapped && (!log || !time || isBefore(log, last));
  if (isRemoved) return tap.tellWhy(formatMessage(Messages.clock_in_removed));
  const written = time && writeTime(time, status);
  tap.tellWhy(formatMessage(isLeaving ? Messages.clocked_out_already : Messages.clocked_in_already), written);
}
