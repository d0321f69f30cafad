import type { ConfigType, Dayjs, FormatObject, ManipulateType, PluginFunc } from 'dayjs';
import type {} from 'dayjs/plugin/timezone';
import { getServerTimezone } from './formats';

const MINUTE = 60_000;
const QUARTER = 15 * MINUTE;
const DAY = 24 * 60 * MINUTE;
const WEEK = 7 * DAY;
/** In minutes. The server's zone has no summer time, so that most phones never need a formatter. */
const SERVER_OFFSET = 7 * 60;

const clocks = new Map<string, Intl.DateTimeFormat>();
const offsets = new Map<string, number>();

function makeClock(timeZone: string): Intl.DateTimeFormat {
  try {
    return new Intl.DateTimeFormat('en-US', {
      timeZone,
      hour12: false,
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
    });
  } catch {
    // Phones with an old system may not know the zone.
    return makeClock(getServerTimezone());
  }
}

function readClock(instant: number, zone: string) {
  const clock = clocks.get(zone) ?? makeClock(zone);
  clocks.set(zone, clock);
  const [month = 0, day, year = 0, hour = 0, minute] = clock.format(instant).match(/\d+/g)?.map(Number) ?? [];
  // Some engines call midnight 24.
  return Date.UTC(year, month - 1, day, hour % 24, minute);
}

/** How many minutes the zone is ahead of UTC at the start of the day, week or other span of the instant. */
function offsetAtStart(instant: number, span: number, zone: string) {
  const start = Math.floor(instant / span) * span;
  const key = `${zone} ${start}`;
  const offset = offsets.get(key) ?? (readClock(start, zone) - start) / MINUTE;
  offsets.set(key, offset);
  return offset;
}

/**
 * Formatting a date is slow on phones, so one offset serves a whole week. Only in a week in which clocks
 * change is it looked up for each quarter of an hour. Clocks never change within one, nor twice in a week.
 */
function offsetAt(instant: number, zone: string) {
  if (Number.isNaN(instant) || zone === getServerTimezone()) return SERVER_OFFSET;
  const offset = offsetAtStart(instant, WEEK, zone);
  const isSteady = offset === offsetAtStart(instant + WEEK, WEEK, zone);
  return isSteady ? offset : offsetAtStart(instant, QUARTER, zone);
}

/** The offset at a wall-clock time: the expected one, unless the clocks have changed in between. */
function offsetOf(wall: number, expected: number, zone: string) {
  const offset = offsetAt(wall - expected * MINUTE, zone);
  return offset === expected ? offset : offsetAt(wall - offset * MINUTE, zone);
}

/** Whether the text names its offset, like "2024-03-10T01:00:00Z". Otherwise it is a wall-clock time. */
export const namesOffset = (text: string) => /\dT\d.+(Z|[+-]\d\d:?\d\d)$/.test(text);

/**
 * The library's private fields of a date. In our dates with a zone, `$d` holds the zone's wall-clock time as
 * if it were UTC.
 */
interface InternalDate extends Dayjs {
  readonly $d: Date;
  readonly $L: string;
  readonly $x?: { readonly zone?: string; readonly offset: number };
}

const offsetIn = ({ $d, $x }: InternalDate) =>
  $x?.zone ? offsetOf($d.getTime(), $x.offset, $x.zone) : undefined;

/** Units up to the hour, which are added as elapsed time. Days and longer units follow the calendar. */
const CLOCK_UNIT = /^(h|mi|s|ms?$)/;

/**
 * Adds `dayjs.tz(text, zone)` and `date.tz(zone)`, whose zone defaults to the server's. The library's own
 * plugin converts by way of the device's zone, and is an hour off when the clocks change there. It also makes
 * a new formatter for each date, which is slow, and relies on a date format that not every engine can parse.
 */
export const timezones: PluginFunc = (_, { prototype }, dayjs) => {
  const { valueOf: toInstant, utcOffset, toDate, add } = prototype;

  function show(instant: number, zone: string, locale?: string) {
    const offset = offsetAt(instant, zone);
    const kept = { utc: true, locale, x: { zone, offset } };
    return dayjs(instant + offset * MINUTE, kept as FormatObject);
  }

  /**
   * When the clocks go back, a time that occurs twice means the first one. When they go forward, a time that
   * is skipped becomes an hour later.
   */
  const read = (wall: number, zone: string) =>
    show(wall - offsetOf(wall, offsetAt(wall - DAY, zone), zone) * MINUTE, zone);

  Object.assign(dayjs, {
    tz(time: ConfigType, ...names: readonly [zone?: string] | readonly [pattern: string, zone?: string]) {
      const [pattern, zone] = names.length === 2 ? names : [undefined, names[0]];
      if (typeof time !== 'string' || namesOffset(time)) return dayjs(time).tz(zone);
      return read(dayjs.utc(time, pattern).valueOf(), zone || getServerTimezone());
    },
  });

  Object.assign(prototype, {
    tz(this: InternalDate, zone?: string, keepsClock = false) {
      const named = zone || getServerTimezone();
      if (keepsClock) return read(this.valueOf() + this.utcOffset() * MINUTE, named);
      return show(this.valueOf(), named, this.$L);
    },
    valueOf(this: InternalDate) {
      const offset = offsetIn(this);
      return offset === undefined ? toInstant.call(this) : this.$d.getTime() - offset * MINUTE;
    },
    utcOffset(this: InternalDate, to?: number, keepsClock?: boolean) {
      const offset = to === undefined ? offsetIn(this) : undefined;
      return offset ?? Reflect.apply(utcOffset, this, [to, keepsClock]);
    },
    /** The library passes "s" to get the wall-clock time instead of the instant. */
    toDate(this: InternalDate, type?: 's') {
      return type && this.$x?.zone ? new Date(this.$d) : Reflect.apply(toDate, this, [type]);
    },
    add(this: InternalDate, count: number, unit?: ManipulateType) {
      const zone = this.$x?.zone;
      if (!zone || !CLOCK_UNIT.test(unit ?? 'ms')) return add.call(this, count, unit);
      return show(dayjs(this.valueOf()).add(count, unit).valueOf(), zone, this.$L);
    },
  });
};
