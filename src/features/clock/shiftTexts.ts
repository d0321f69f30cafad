import type { MessageCatalog } from '@/messages/catalogue';
import { Messages } from '@/messages/shiftChooser';
import { formatWithShopFormats, getOffsetTimezone, readServerTime } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import { getServerTimezone } from '@/services/dates/formats';
import type { ShiftChoice } from '@/state';

/** The service sends flags as numbers. */
const isYesterday = ({ is_yesterday }: ShiftChoice) => Number(is_yesterday) === 1;
const endsNextDay = ({ is_end_next_day }: ShiftChoice) => Number(is_end_next_day) === 1;

export function nameShift(choice: ShiftChoice, { formatMessage }: MessageCatalog) {
  const { name = '' } = choice.shift;
  return isYesterday(choice) ? `${name} (${formatMessage(Messages.yesterday_shift)})` : name;
}

/** The hours of a shift, in the workplace's time zone. */
export function formatTimes(choice: ShiftChoice, { formatMessage }: MessageCatalog) {
  const { start_time, end_time, timezone } = choice.shift;
  if (!start_time || !end_time) return '';
  const [start, end] = [start_time, end_time].map(time =>
    formatWithShopFormats(readServerTime(time, timezone)).format('HH:mm'),
  );
  if (isYesterday(choice)) return `${start} ${formatMessage(Messages.yesterday_short)} - ${end}`;
  return endsNextDay(choice)
    ? `${start} - ${end} ${formatMessage(Messages.next_day_short)}`
    : `${start} - ${end}`;
}

export function formatHours(choice: ShiftChoice, intl: MessageCatalog) {
  const times = formatTimes(choice, intl);
  return times && `(${times})`;
}

/** Whether any of these shifts is in a time zone other than the device's. */
export function isOtherTimezone(choices: readonly ShiftChoice[]) {
  const here = dayjs().format('Z');
  return choices.some(({ shift }) => getOffsetTimezone(shift.timezone || getServerTimezone()) !== here);
}
