/*
 * Puts the days and the time of a task into words, leaving out whichever part is missing.
 */
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { formatWithShopFormats } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import type { DueDate } from '../props';

function daysOf({ start_date, deadline_date }: DueDate) {
  const { formatMessage } = getIntl();
  const [start, end] = [start_date, deadline_date].map(day => day && dayjs(day).format('D MMM'));
  // With a start the days are short and carry no year; a deadline alone uses the full date format.
  if (start) return end ? `${start} - ${end}` : `${formatMessage(Common.start_date)}: ${start}`;
  return (
    deadline_date && formatWithShopFormats(dayjs(deadline_date)).format(formatMessage(Common.date_format))
  );
}

/** Until when the task is to be done: "01/01/2027, 20:00", or "1 Jan - 5 Jan, 20:00" with a start. */
export function dueText(due: DueDate) {
  const { deadline_date, deadline_time } = due;
  // A time alone needs some day to be parsed. Today serves for that and never shows, as only hours
  // and minutes are formatted.
  const day = deadline_date ?? dayjs().format('YYYY-MM-DD');
  const time = deadline_time && formatWithShopFormats(dayjs(`${day} ${deadline_time}`)).format('HH:mm');
  return [daysOf(due), time].filter(Boolean).join(', ');
}
