import type { MessageCatalog } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import type { DateTimeChoice } from '@/platform/dialogs/dateTimePicker.types';
import type { Time } from '@/services/dates';
import { type Dayjs, dayjs } from '@/services/dates/dayjs';

export type DateMode = DateTimeChoice['mode'];

/** The date library needs the year first, and a date before any time. */
const fromYear = (text: string) =>
  text.length > 5
    ? text.replace(/^(\d{1,2})\D(\d{1,2})\D(\d{4})/, '$3-$2-$1')
    : `${dayjs().format('YYYY-MM-DD')} ${text}`;

/**
 * Texts may start with the year or with the day, in any language; a short one such as "14:30" is a time of
 * today. Undefined if the value is empty or not a date.
 */
export function readDateTime(value?: Time): Dayjs | undefined {
  const read = dayjs(typeof value === 'string' ? fromYear(value) : value);
  return value && read.isValid() ? read : undefined;
}

/** The format in which a selected date is passed on if the form doesn't name one. */
export function defaultFormat(mode: DateMode, { formatMessage }: MessageCatalog) {
  if (mode === 'time') return 'HH:mm';
  return formatMessage(Messages.date_format) + (mode === 'datetime' ? ' HH:mm:ss' : '');
}
