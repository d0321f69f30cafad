import type { MessageCatalog } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import type { DateTimeChoice } from '@/platform/dialogs/dateTimePicker.types';
import type { Time } from '@/services/dates';
import { type Dayjs, dayjs } from '@/services/dates/dayjs';
import { getToday } from '../calendar/period';

export type DateMode = DateTimeChoice['mode'];

/** The date library needs the year first, and a date before any time. */
const fromYear = (text: string) =>
  text.length > 5 ? text.replace(/^(\d{1,2})\D(\d{1,2})\D(\d{4})/, '$3-$2-$1') : `${getToday()} ${text}`;

/**
 * Texts may start with the year or with the day, in any language; a short one such as "14:30" is a time of
 * today. Undefined if the value is empty or not a date.
 */
export function readDateTime(value?: Time): Dayjs | undefined {
  const read = dayjs(typeof value === 'string' ? fromYear(value) : value);
  return value && read.isValid() ? read : undefined;
}

/** How the date reads, which may be a time that the device's clock skips in spring. */
export const toShown = (value: Time) => (typeof value === 'string' ? fromYear(value) : value);

/** The same time on a day on which no clocks change, so that each time can be chosen. */
export const onSteadyDay = (value: Time) =>
  `2000-01-01 ${typeof value === 'string' ? value.split(/[ T]/).at(-1) : dayjs(value).format('HH:mm')}`;

/** The format in which a selected date is passed on if the form doesn't name one. */
export function defaultFormat(mode: DateMode, { formatMessage }: MessageCatalog) {
  if (mode === 'time') return 'HH:mm';
  return formatMessage(Messages.date_format) + (mode === 'datetime' ? ' HH:mm:ss' : '');
}
