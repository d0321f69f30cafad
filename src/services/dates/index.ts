import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { Messages as Dates } from '@/messages/dates';
import { type Dayjs, dayjs } from './dayjs';
import { getServerTimezone, getShopDateFormat, getShopTimeFormat } from './formats';
import { namesOffset } from './timezones';

const DAY = 'YYYY-MM-DD';
const DAY_TIME = 'YYYY-MM-DD HH:mm:ss';

/**
 * A text without an offset is a wall-clock time, and is displayed as it stands. A date is an instant, and is
 * displayed in its own time zone or, by default, the device's.
 */
export type Time = string | Date | Dayjs;

function read(time?: Time | null, pattern?: string) {
  if (!time) return dayjs();
  return typeof time === 'string' && !namesOffset(time) ? dayjs.utc(time, pattern) : dayjs(time);
}

/**
 * Reads a time of the service, which names no time zone, and converts it to the given one or, by default, the
 * service's own.
 */
export const readServerTime = (text: string, timezone?: string) =>
  dayjs.tz(text, getServerTimezone()).tz(timezone);

/** Writes an instant the way the service expects it. */
export const toServerTime = (time: Date | Dayjs) => dayjs(time).tz(getServerTimezone()).format(DAY_TIME);

/** The last day of records made until now: the service dates them by its clock, which may be a day ahead. */
export const lastDayOfRecords = (today = dayjs().format(DAY), now = new Date()) =>
  [today, toServerTime(now).slice(0, DAY.length)].sort().at(-1) ?? today;

/** The offset of a time zone from UTC, such as "+07:00". */
export const getOffsetTimezone = (timezone: string, now = new Date()) => dayjs(now).tz(timezone).format('Z');

const TIMES = '(?:hh|HH):mm:ss|(?:hh|HH|h):mm [Aa]|(?:hh|HH):mm';
const DAYS = '(?:DD|MM)[/-](?:DD|MM)[/-]YYYY|YYYY[/-]MM[/-]DD|DD\\.MM\\.YYYY|D MMM YYYY|L|ll?';
const GENERAL = new RegExp(`\\[.*?\\]|\\b(?:(${TIMES})|${DAYS})\\b`, 'g');

const shopPatterns = new Map<string, string>();

/** Replaces general date and time formats in a pattern by the workplace's own. Text in brackets stays. */
function toShopPattern(pattern: string) {
  const key = `${getShopDateFormat()} ${getShopTimeFormat()} ${pattern}`;
  const known = shopPatterns.get(key);
  if (known) return known;
  const own = pattern.replace(GENERAL, (general: string, time?: string) => {
    if (general.startsWith('[')) return general;
    return time ? getShopTimeFormat() : getShopDateFormat();
  });
  shopPatterns.set(key, own);
  return own;
}

/** Formats the current time if none is given, and nothing if it can't be read. */
export const formatWithShopFormats = (time?: Time | null, pattern?: string) => ({
  format: (wanted: string) => read(time, pattern).format(toShopPattern(wanted)),
});

/** The date as the workplace writes it; empty without one. */
export const writeDate = (date?: Time | null, pattern?: string) =>
  date ? formatWithShopFormats(date, pattern).format('DD/MM/YYYY') : '';

/** Whether the text is a valid date or time, written exactly in this pattern. */
export const isDateValid = (text: string, pattern = getIntl().formatMessage(Messages.date_format)) =>
  dayjs.utc(text, pattern, true).isValid();

/** The mark of a time that falls on a later day than the working day; otherwise empty. */
export const isTomorow = (time?: Time, workingDay?: string) =>
  time && workingDay && read(time).format(DAY) > workingDay
    ? getIntl().formatMessage(Dates.next_day_short)
    : '';

/** The days of that week, from Monday to Sunday. */
export function enumerateDaysOfWeek(day: Time) {
  const monday = read(day).startOf('isoWeek');
  return Array.from({ length: 7 }, (_, at) => monday.add(at, 'day').format(DAY));
}
