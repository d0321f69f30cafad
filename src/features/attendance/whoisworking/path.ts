import { distance } from '@/services/device/distance';
import type { TrackedPlace } from '../shiftPath';

const MAX_INACCURACY = 500;
/** In metres per second. */
const MAX_SPEED = 40;

const timeOf = ({ timestamp = 0 }: TrackedPlace) => new Date(timestamp).getTime();

const metresBetween = (one: TrackedPlace, other: TrackedPlace) =>
  distance(Number(one.latitude), Number(one.longitude), Number(other.latitude), Number(other.longitude)) *
  1000;

/** Whether somebody can have been at a place before they were at the next one. */
function isPossible(place: TrackedPlace, next: TrackedPlace) {
  const seconds = Math.floor((timeOf(next) - timeOf(place)) / 1000);
  const isAccurate = place.accuracy !== undefined && Number(place.accuracy) < MAX_INACCURACY;
  return isAccurate && seconds !== 0 && metresBetween(place, next) / seconds <= MAX_SPEED;
}

/** Leaves out positions that are too inaccurate, or too far from the others for the time between. The newest is first. */
export function withoutJumps(places: readonly TrackedPlace[]) {
  let next: TrackedPlace | undefined;
  return places.filter(place => {
    const isKept = !next || isPossible(place, next);
    if (isKept && place.uuid) next = place;
    return isKept;
  });
}

/** Each position once, in the order of time, however the lists have arrived. */
export function joinPaths(...paths: readonly (readonly TrackedPlace[])[]) {
  const places = new Map(paths.flat().map(place => [place.uuid ?? place, place]));
  return [...places.values()].sort((one, other) => timeOf(one) - timeOf(other));
}
