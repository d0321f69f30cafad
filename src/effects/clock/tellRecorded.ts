import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/clock';
import { formatWithShopFormats } from '@/services/dates';
import { toShiftClock, zoneOfRecord } from '@/services/dates/shiftTimes';
import type { ClockStatus, ClockType } from '@/state';
import { isBefore } from './rules';
import type { Tap } from './tap';

/** Somebody else or another device was faster. People must hear which time counts: it may not be theirs. */
export function tellRecorded(
  tap: Tap,
  tapped: ClockType,
  { timekeeper_log: log }: ClockStatus,
  shownBefore?: ClockStatus,
) {
  const { formatMessage } = getIntl();
  const isLeaving = tapped === 'clock_out';
  const { checkin_time, checkout_time } = log?.employee_shift ?? {};
  const time =
    (isLeaving ? checkout_time : checkin_time) || (log?.clock_type === tapped ? log.time : undefined);
  // A manager has removed the clock-in, or the shift around it.
  const isRemoved = isLeaving && (!log || !time || isBefore(log, shownBefore?.timekeeper_log));
  if (isRemoved) return tap.tellWhy(formatMessage(Messages.clock_in_removed));
  const written =
    log && time && formatWithShopFormats(toShiftClock(time, zoneOfRecord(log))).format('HH:mm DD/MM/YYYY');
  tap.tellWhy(formatMessage(isLeaving ? Messages.clocked_out_already : Messages.clocked_in_already), written);
}
