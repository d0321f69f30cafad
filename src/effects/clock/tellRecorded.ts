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
  const begun = tapped === 'clock_out' ? shownBefore?.timekeeper_log : undefined;
  const isRemoved = begun && (!log || isBefore(log, begun));
  if (isRemoved) return tap.tellWhy(getIntl().formatMessage(Messages.clock_in_removed));
  const [text, ofShift] =
    tapped === 'clock_in'
      ? [Messages.clocked_in_already, log?.employee_shift?.checkin_time]
      : [Messages.clocked_out_already, log?.employee_shift?.checkout_time];
  const time = ofShift || (log?.clock_type === tapped ? log.time : undefined);
  const written =
    log && time && formatWithShopFormats(toShiftClock(time, zoneOfRecord(log))).format('HH:mm DD/MM/YYYY');
  tap.tellWhy(getIntl().formatMessage(text), written);
}
