import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { formatWithShopFormats } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import type { DueDate } from '../props';

/** Until when the task is to be done, in full: "01/01/2027, 20:00", or from when to when. */
export function dueText({ start_date, deadline_date, deadline_time }: DueDate) {
  if (!deadline_date) return '';
  const due = dayjs(`${deadline_date} ${deadline_time ?? '00:00'}`);
  if (start_date) return `${dayjs(start_date).format('D MMM')} - ${due.format('D MMM')}`;
  const day = formatWithShopFormats(due).format(getIntl().formatMessage(Common.date_format));
  return deadline_time ? `${day}, ${formatWithShopFormats(due).format('HH:mm')}` : day;
}
