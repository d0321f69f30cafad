import type { MessageCatalog } from '@/messages/catalogue';
import { Messages } from '@/messages/shiftChooser';
import { formatShiftHours, formatShiftTime, inBrackets } from '@/services/dates/shiftTimes';
import type { ShiftChoice } from '@/state';
import { isSet } from '@/state/rows';

/** The service sends flags as numbers. */
const isYesterday = ({ is_yesterday }: ShiftChoice) => isSet(is_yesterday);

export function nameShift(choice: ShiftChoice, { formatMessage }: MessageCatalog) {
  const { name = '' } = choice.shift;
  return isYesterday(choice) ? `${name} (${formatMessage(Messages.yesterday_shift)})` : name;
}

/** From when to when the shift is, and which of its ends is not today. */
export function formatTimes(choice: ShiftChoice, { formatMessage }: MessageCatalog) {
  const { start_time, end_time, timezone } = choice.shift;
  if (!start_time || !end_time) return '';
  if (!isYesterday(choice)) return formatShiftHours({ start_time, end_time, timezone });
  const [start, end] = [start_time, end_time].map(time => formatShiftTime(time, { timezone }));
  return `${start} ${formatMessage(Messages.yesterday_short)} - ${end}`;
}

export function formatHours(choice: ShiftChoice, intl: MessageCatalog) {
  const times = formatTimes(choice, intl);
  return times && inBrackets(times);
}
