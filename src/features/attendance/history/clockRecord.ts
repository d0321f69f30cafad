/*
 * Decides how a clock record is described, for the row in the list and for the detail page alike.
 * labelOf tries the device first and then the shift, and lets otherDay add the working day where
 * the date alone would mislead.
 */
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/clockRecords';
import { Messages as Common } from '@/messages/common';
import { writeDate } from '@/services/dates';
import { formatShiftHours, inBrackets, toShiftDay, zoneOfRecord } from '@/services/dates/shiftTimes';
import type { TimekeeperLog } from '@/state';
import { deviceOf } from './devices';

/**
 * Both 1 and '1' count. Without a log_status the comparison is with NaN, so such a record is not
 * invalid.
 */
export const isInvalid = ({ log_status }: TimekeeperLog) => Number(log_status?.error_code) === 1;

/** The working day, if somebody has clocked out of a shift on another day than the shift's own clock-out. */
function otherDay(record: TimekeeperLog) {
  const { clock_type, time, employee_shift } = record;
  const { checkout_time, working_day } = employee_shift ?? {};
  if (clock_type !== 'clock_out' || !time || !checkout_time || !working_day) return '';
  // Days are compared, not moments, and both in the zone of the record. With a usual clock-out on
  // 31 December, one at 00:10 on 1 January adds the working day, " (30/12/2026)"; one at 06:07 on
  // the 31st adds nothing.
  const [day, usualDay] = [time, checkout_time].map(clock => toShiftDay(clock, zoneOfRecord(record)));
  return day !== usualDay ? ` (${writeDate(working_day)})` : '';
}

/** What has happened, and in which shift or by which device. */
export function labelOf(record: TimekeeperLog) {
  const { formatMessage } = getIntl();
  const { device, clock_type, employee_shift_id, employee_shift: shift } = record;
  // The two directions must be handled before the general labels, because camera_ai has one of
  // those too and it would hide them.
  if (device === 'camera_ai' && clock_type === 'clock_in') return formatMessage(Messages.clock_in_camera_ai);
  if (device === 'camera_ai' && clock_type === 'clock_out')
    return formatMessage(Messages.clock_out_camera_ai);
  const label = deviceOf(device)?.label;
  if (label) return formatMessage(label);
  // Reached by devices without a label of their own, such as mobile or pc, and by unknown ones.
  if (!employee_shift_id || !shift) return formatMessage(Messages.clock_in_out_mobile);
  const event = formatMessage(clock_type === 'clock_out' ? Common.clock_out : Common.clock_in);
  const hours = inBrackets(formatShiftHours({ ...shift, timezone: zoneOfRecord(record) }));
  return `${[event, shift.name].filter(Boolean).join(' - ')} ${hours}${otherDay(record)}`;
}
