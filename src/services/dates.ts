import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { type Dayjs, dayjs } from './dayjs';
import { getServerTimezone, getShopDateFormat, getShopTimeFormat } from './formats';
import { namesOffset } from './timezones';

const DAY = 'YYYY-MM-DD';
const DAY_TIME = 'YYYY-MM-DD HH:mm:ss';

/** A text is what some clock showed and stays as it is; a date is an instant, in its own zone or the device's. */
export type Time = string | Date | Dayjs;

function read(time?: Time | null, pattern?: string) {
  if (!time) return dayjs();
  return typeof time === 'string' && !namesOffset(time) ? dayjs.utc(time, pattern) : dayjs(time);
}

/** The service's times name no zone: this shows one on the clock of a record's zone, or else of the service's. */
export const readServerTime = (text: string, timezone?: string) =>
  dayjs.tz(text, getServerTimezone()).tz(timezone);

/** An instant as the service takes it. */
export const toServerTime = (time: Date | Dayjs) => dayjs(time).tz(getServerTimezone()).format(DAY_TIME);

/** How far a zone is ahead of UTC, such as "+07:00". */
export const getOffsetTimezone = (timezone: string, now = new Date()) => dayjs(now).tz(timezone).format('Z');

const TIMES = '(?:hh|HH):mm:ss|(?:hh|HH|h):mm [Aa]|(?:hh|HH):mm';
const DAYS = '(?:DD|MM)[/-](?:DD|MM)[/-]YYYY|YYYY[/-]MM[/-]DD|DD\\.MM\\.YYYY|D MMM YYYY|L|ll?';
const GENERAL = new RegExp(`\\[.*?\\]|\\b(?:(${TIMES})|${DAYS})\\b`, 'g');

const shopPatterns = new Map<string, string>();

/** A pattern with the workplace's formats in place of the general ones. Words in brackets stay. */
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

/** Shows now when there is no time. */
export const formatWithShopFormats = (time?: Time | null, pattern?: string) => ({
  format: (wanted: string) => read(time, pattern).format(toShopPattern(wanted)),
});

/** Whether a text is a real day or time, written exactly so. */
export const isDateValid = (text: string, pattern = getIntl().formatMessage(Messages.date_format)) =>
  dayjs.utc(text, pattern, true).isValid();

/** The mark of a time that falls on a later day than the working day. */
export const isTomorow = (time?: Time, workingDay?: string) =>
  time && workingDay && read(time).format(DAY) > workingDay ? 'HS' : '';

/** Monday to Sunday. */
export function enumerateDaysOfWeek(day: Time) {
  const monday = read(day).startOf('isoWeek');
  return Array.from({ length: 7 }, (_, at) => monday.add(at, 'day').format(DAY));
}
