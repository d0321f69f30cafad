import type { TrackedFix } from '@/platform/position/tracking.types';
import { distance } from '@/services/device/distance';
import type { EmployeeShift, Id } from '@/state';

/** A position in the service's format. */
export interface TrackerLocation {
  readonly uuid: string;
  readonly accuracy: number;
  readonly is_moving: boolean;
  readonly mocked: boolean;
  readonly latitude: number;
  readonly longitude: number;
  /** Metres since the tracking began. */
  readonly odometer: number;
  readonly speed: number;
  readonly heading: number;
  readonly altitude_accuracy: number;
  readonly altitude: number;
  readonly activity_type: string;
  readonly activity_confidence: string;
  readonly battery_level: string;
  readonly timestamp: string;
  readonly shiftId: EmployeeShift['id'];
  readonly shiftStartTime?: string;
  readonly shiftEndTime?: string;
}

/** Where the user has been while they were followed. */
export interface Track {
  /** When that began, in milliseconds since 1970. */
  readonly since: number;
  /** The service's record of the clock-in that it began with. */
  readonly clockIn?: Id;
  /** The ids of the clock-outs from before that. The journal may still hold them. */
  readonly past?: readonly string[];
  /** When they told the app that they leave, until they clock in again. */
  readonly leftAt?: number;
  readonly last?: TrackerLocation;
  /** The positions that the service doesn't have yet, which may be of earlier times. */
  readonly waiting: readonly TrackerLocation[];
}

/** In metres per second. If somebody seems to be faster, the position is wrong. */
const MAX_SPEED = 30;
/** What the platforms themselves return for an unknown value. */
const UNKNOWN = -1;

const toPoint = (fix: TrackedFix, shift: EmployeeShift, odometer: number): TrackerLocation => ({
  uuid: fix.uuid,
  accuracy: fix.accuracy ?? UNKNOWN,
  is_moving: true,
  mocked: fix.mocked,
  latitude: fix.latitude,
  longitude: fix.longitude,
  odometer,
  speed: fix.speed ?? UNKNOWN,
  heading: fix.course ?? UNKNOWN,
  altitude_accuracy: fix.altitudeAccuracy ?? UNKNOWN,
  altitude: fix.altitude ?? UNKNOWN,
  activity_type: 'unknown',
  activity_confidence: '0',
  battery_level: String(fix.batteryLevel),
  timestamp: new Date(fix.timestamp).toISOString(),
  shiftId: shift.id,
  shiftStartTime: shift.start_time,
  shiftEndTime: shift.end_time,
});

/** The metres since the last position. Undefined if this one is not newer, or too far away to be true. */
function stepTo({ latitude, longitude, timestamp }: TrackedFix, last: TrackerLocation) {
  const metres = 1000 * distance(last.latitude, last.longitude, latitude, longitude);
  const seconds = (timestamp - Date.parse(last.timestamp)) / 1000;
  return seconds > 0 && metres / seconds <= MAX_SPEED ? metres : undefined;
}

export function addFix(track: Track, fix: TrackedFix, shift: EmployeeShift, now: number): Track {
  const { since, last, waiting } = track;
  // A time that is still to come is from before the phone's clock was set back. That of satellites may be a bit ahead.
  const isPast = (time: number) => time <= now + 60_000;
  // Phones begin with the last position that they remember, which may be the user's home.
  if (fix.timestamp < since && isPast(since)) return track;
  const step = last && isPast(Date.parse(last.timestamp)) ? stepTo(fix, last) : 0;
  if (step === undefined) return track;
  const point = toPoint(fix, shift, (last?.odometer ?? 0) + step);
  return { ...track, last: point, waiting: [...waiting, point] };
}
