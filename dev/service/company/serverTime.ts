import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

export const SERVER_ZONE = 'Asia/Ho_Chi_Minh';
/** In minutes. The zone has no summer time. */
const AHEAD = 7 * 60;
export const DAY = 'YYYY-MM-DD';
export const DAY_TIME = 'YYYY-MM-DD HH:mm:ss';

/** Without the library's time zones: they would replace the app's own in tests that run both. */
export const serverTime = (now = new Date()) => dayjs(now).utcOffset(AHEAD);

function aheadIn(zone: string, instant: number) {
  if (zone === SERVER_ZONE) return AHEAD;
  // Swedish dates are those that the library reads.
  const clock = new Date(instant).toLocaleString('sv', { timeZone: zone });
  return dayjs.utc(clock).diff(instant, 'minute');
}

/** Converts a wall-clock time in another time zone. */
export function fromZone(time: string, zone: string) {
  const wall = dayjs.utc(time);
  const guess = wall.subtract(aheadIn(zone, wall.valueOf()), 'minute');
  return wall.subtract(aheadIn(zone, guess.valueOf()), 'minute').utcOffset(AHEAD);
}
