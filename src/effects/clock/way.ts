import type { TrackedFix } from '@/platform/tracking.types';
import { distance } from '@/services/distance';
import type { EmployeeShift } from '@/state';

/** One position as the service takes it. */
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

/** Where somebody has been during a shift. */
export interface Way {
  readonly shift: Pick<EmployeeShift, 'id' | 'start_time' | 'end_time'>;
  readonly last?: TrackerLocation;
  /** Not taken by the service yet. */
  readonly waiting: readonly TrackerLocation[];
  /** The workplace wants to find it in the log too. */
  readonly isLogged: boolean;
}

/** In metres a second: whoever seems faster has been misplaced. */
const FASTEST = 30;
/** What the platforms say themselves where they can't tell. */
const UNKNOWN = -1;

const toPoint = (fix: TrackedFix, shift: Way['shift'], odometer: number): TrackerLocation => ({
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

/** Metres since the last position; nothing when this one is no newer, or too far away to be true. */
function stepTo({ latitude, longitude, timestamp }: TrackedFix, last: TrackerLocation) {
  const metres = 1000 * distance(last.latitude, last.longitude, latitude, longitude);
  const seconds = (timestamp - Date.parse(last.timestamp)) / 1000;
  return seconds > 0 && metres / seconds <= FASTEST ? metres : undefined;
}

export function lengthen(way: Way, fix: TrackedFix): Way {
  const { shift, last, waiting } = way;
  const step = last ? stepTo(fix, last) : 0;
  if (step === undefined) return way;
  const point = toPoint(fix, shift, (last?.odometer ?? 0) + step);
  return { ...way, last: point, waiting: [...waiting, point] };
}
