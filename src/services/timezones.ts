import type { ConfigType, Dayjs, FormatObject, ManipulateType, PluginFunc } from 'dayjs';
import type {} from 'dayjs/plugin/timezone';
import { getServerTimezone } from './formats';

const MINUTE = 60_000;
const QUARTER = 15 * MINUTE;
const DAY = 24 * 60 * MINUTE;
const WEEK = 7 * DAY;
/** The server's zone has no summer time, so that most phones need no formatter at all. */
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
    // A phone learns of new zones only when its system is updated.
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

/** How many minutes a zone is ahead of UTC at the start of a span of time. */
function offsetAtStart(instant: number, span: number, zone: string) {
  const start = Math.floor(instant / span) * span;
  const key = `${zone} ${start}`;
  const offset = offsets.get(key) ?? (readClock(start, zone) - start) / MINUTE;
  offsets.set(key, offset);
  return offset;
}

/** Reading a clock is slow on phones. They are changed on the quarter hour, and never twice in a week. */
function offsetAt(instant: number, zone: string) {
  if (Number.isNaN(instant) || zone === getServerTimezone()) return SERVER_OFFSET;
  const offset = offsetAtStart(instant, WEEK, zone);
  const isSteady = offset === offsetAtStart(instant + WEEK, WEEK, zone);
  return isSteady ? offset : offsetAtStart(instant, QUARTER, zone);
}

/** The offset of a wall clock: the expected one, unless the clock was changed. */
function offsetOf(wall: number, expected: number, zone: string) {
  const offset = offsetAt(wall - expected * MINUTE, zone);
  return offset === expected ? offset : offsetAt(wall - offset * MINUTE, zone);
}

/** An instant, such as "2024-03-10T01:00:00Z", not what some clock showed. */
export const namesOffset = (text: string) => /\dT\d.+(Z|[+-]\d\d:?\d\d)$/.test(text);

/** What the library keeps in a date. Ours with a zone hold the zone's wall clock in the fields of UTC. */
interface Kept extends Dayjs {
  readonly $d: Date;
  readonly $L: string;
  readonly $x?: { readonly zone?: string; readonly offset: number };
}

const offsetIn = ({ $d, $x }: Kept) => ($x?.zone ? offsetOf($d.getTime(), $x.offset, $x.zone) : undefined);

/** Hours and less count real time; days and more count on the calendar. */
const CLOCK_UNIT = /^(h|mi|s|ms?$)/;

/**
 * `dayjs.tz(text, zone)` and `date.tz(zone)`, with the server's zone where none is named. The library's own
 * plugin goes by way of the device's zone, and is an hour off when clocks change there. It also makes a new
 * formatter for each date, and has the engine parse a text that not every engine knows.
 */
export const timezones: PluginFunc = (_, { prototype }, dayjs) => {
  const { valueOf: toInstant, utcOffset, toDate, add } = prototype;

  function show(instant: number, zone: string, locale?: string) {
    const offset = offsetAt(instant, zone);
    const kept = { utc: true, locale, x: { zone, offset } };
    return dayjs(instant + offset * MINUTE, kept as FormatObject);
  }

  /** An hour that comes twice is the first; one that is left out counts on from the hour before. */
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
    tz(this: Kept, zone?: string, keepsClock = false) {
      const named = zone || getServerTimezone();
      if (keepsClock) return read(this.valueOf() + this.utcOffset() * MINUTE, named);
      return show(this.valueOf(), named, this.$L);
    },
    valueOf(this: Kept) {
      const offset = offsetIn(this);
      return offset === undefined ? toInstant.call(this) : this.$d.getTime() - offset * MINUTE;
    },
    utcOffset(this: Kept, to?: number, keepsClock?: boolean) {
      const offset = to === undefined ? offsetIn(this) : undefined;
      return offset ?? Reflect.apply(utcOffset, this, [to, keepsClock]);
    },
    /** The library asks for the clock itself with an "s". */
    toDate(this: Kept, type?: 's') {
      return type && this.$x?.zone ? new Date(this.$d) : Reflect.apply(toDate, this, [type]);
    },
    add(this: Kept, count: number, unit?: ManipulateType) {
      const zone = this.$x?.zone;
      if (!zone || !CLOCK_UNIT.test(unit ?? 'ms')) return add.call(this, count, unit);
      return show(dayjs(this.valueOf()).add(count, unit).valueOf(), zone, this.$L);
    },
  });
};
