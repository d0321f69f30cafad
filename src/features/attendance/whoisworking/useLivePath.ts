/*
 * Keeps two lists, the loaded path and the places that came in over the channel since, and merges
 * them on each render. `joinPaths` sorts them oldest first and drops doubles by uuid, so a place
 * may be in both.
 */
import { useState } from 'react';
import { useOwnChannel } from '@/records/useChannel';
import { useLoad } from '@/records/useLoad';
import type { Id } from '@/state';
import { isSameId } from '@/state/rows';
import { datePlace, fetchShiftPath, type TrackedPlace } from '../shiftPath';
import { joinPaths, withoutJumps } from './path';

interface NewPlace {
  readonly employee_shift_id?: Id;
  readonly location?: TrackedPlace;
}

/** Where an employee has been during a shift, and every new place as soon as their phone reports it. */
export function useLivePath(id: Id) {
  const [added, setAdded] = useState<readonly TrackedPlace[]>([]);
  // `withoutJumps` takes the newest first, so it has to run before `joinPaths` puts the oldest
  // first.
  const load = useLoad(async () => withoutJumps((await fetchShiftPath(id)) ?? []), String(id));
  useOwnChannel(({ sub_name, data }) => {
    // An event without data becomes an empty object, which the missing location then turns away
    // below.
    const { employee_shift_id, location } = (data ?? {}) as NewPlace;
    if (sub_name !== 'ACTIVE_EMPLOYEE' || !location || !isSameId(employee_shift_id, id)) return;
    // The updater form adds to the latest list, so events in quick succession don't overwrite one
    // another.
    setAdded(places => [...places, datePlace(location)]);
  }, load.retry);
  return { ...load, path: joinPaths(load.data ?? [], added) };
}
