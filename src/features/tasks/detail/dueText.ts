import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { formatWithShopFormats } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import type { DueDate } from '../props';

/** Until when the task is to be done: "01/01/2027, 20:00", or "1 Jan - 5 Jan, 20:00" with a start. */
export function dueText({ start_date, deadline_date, deadline_time }: DueDate) {
  if (!deadline_date) return '';
  const due = dayjs(`${deadline_date} ${deadline_time ?? '00:00'}`);
  const days = start_date
    ? `${dayjs(start_date).format('D MMM')} - ${due.format('D MMM')}`
    : formatWithShopFormats(due).format(getIntl().formatMessage(Common.date_format));
  return deadline_time ? `${days}, ${formatWithShopFormats(due).format('HH:mm')}` : days;
}
