import { toServerTime } from '@/services/dates';
import { getRequest } from '@/services/rest/restClient';
import type { Id } from '@/state';

/** Where somebody was, as their phone has reported it. */
export interface TrackedPlace {
  readonly latitude: number | string;
  readonly longitude: number | string;
  /** In metres. */
  readonly accuracy?: number | string;
  readonly speed?: number | string;
  /** An instant, as a text, a number or a date. */
  readonly timestamp?: string | number | Date;
  readonly uuid?: string;
  /** The same instant, as the service writes times. */
  readonly created_at?: string;
}

export interface PlaceEntry {
  readonly location?: TrackedPlace;
  readonly created_at?: string;
}

/** With the time of the position, which may stand beside it or only within it as an instant. */
export function datePlace(location: TrackedPlace, created_at = location.created_at): TrackedPlace {
  const { timestamp } = location;
  return {
    ...location,
    created_at: created_at ?? (timestamp === undefined ? undefined : toServerTime(new Date(timestamp))),
  };
}

/** An entry without a position leaves the others as they are. */
export const toPlaces = (entries: readonly (PlaceEntry | undefined)[]) =>
  entries.flatMap(entry => (entry?.location ? datePlace(entry.location, entry.created_at) : []));

/** The places where an employee was during a shift, the newest first. */
export async function fetchShiftPath(employee_shift_id: Id) {
  const { data } = await getRequest(
    'employee/employee-shift-path',
    { employee_shift_id, created_at: '' },
    { quiet: true },
  );
  return data?.locations && toPlaces(data.locations);
}
