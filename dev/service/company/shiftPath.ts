/*
 * Makes up a walk for a shift, with a place every five minutes from the clock-in to the clock-out,
 * or to the present while the shift is still open.
 */
import { DAY_TIME, fromZone, SERVER_ZONE, serverTime } from './serverTime';
import type { EmployeeShift } from './shifts';

const STEP_MINUTES = 5;
const MAX_PLACES = 12;
/** Along the street from the workplace, and back. Latitudes and longitudes. */
const street = [
  [10.7743, 106.7034],
  [10.7748, 106.7029],
  [10.7754, 106.7023],
  [10.7759, 106.7028],
  [10.7752, 106.7036],
] as const;

/** The places where somebody was during a shift, the newest first. */
export function shiftPath({ id, checkin_time, checkout_time }: EmployeeShift) {
  if (!checkin_time) return [];
  const start = fromZone(checkin_time, SERVER_ZONE);
  const end = checkout_time ? fromZone(checkout_time, SERVER_ZONE) : serverTime();
  // After 32 minutes there are 1 + 6 = 7 places. With at most 12, the path ends 55 minutes after
  // the clock-in, however long the shift is.
  const count = Math.min(MAX_PLACES, 1 + Math.floor(end.diff(start, 'minute') / STEP_MINUTES));
  // `at` counts from the clock-in, so a place keeps its `uuid` while later ones are added.
  return Array.from({ length: count }, (_, at) => {
    const [latitude, longitude] = street[at % street.length] ?? street[0];
    const time = start.add(at * STEP_MINUTES, 'minute');
    return {
      created_at: time.format(DAY_TIME),
      location: {
        uuid: `${id}-${at}`,
        latitude,
        longitude,
        accuracy: 12,
        speed: 1.2,
        timestamp: time.toISOString(),
      },
    };
  }).reverse();
}
