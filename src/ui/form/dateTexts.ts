import type { MessageCatalog } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import type { DateTimeChoice } from '@/platform/dateTimePicker.types';
import type { Time } from '@/services/dates';
import { type Dayjs, dayjs } from '@/services/dayjs';

export type DateMode = DateTimeChoice['mode'];

/** The date library reads a text from the year on. */
const fromYear = (text: string) =>
  text.length > 5
    ? text.replace(/^(\d{1,2})\D(\d{1,2})\D(\d{4})/, '$3-$2-$1')
    : `${dayjs().format('YYYY-MM-DD')} ${text}`;

/**
 * Texts begin with the year or with the day, whatever the language; one as short as "14:30" is a time of today.
 * Undefined for what is empty or no date.
 */
export function readDateTime(value?: Time): Dayjs | undefined {
  const read = dayjs(typeof value === 'string' ? fromYear(value) : value);
  return value && read.isValid() ? read : undefined;
}

/** The layout in which a chosen date is handed on when its form names none. */
export function defaultFormat(mode: DateMode, { formatMessage }: MessageCatalog) {
  if (mode === 'time') return 'HH:mm';
  return formatMessage(Messages.date_format) + (mode === 'datetime' ? ' HH:mm:ss' : '');
}
