import { Accuracy, type LocationObject, watchPositionAsync } from 'expo-location';

const PRECISE_M = 20;
/** The first position that iOS reports may be one that it remembers from another place. */
const FRESH_MS = 15_000;

const radiusOf = ({ coords }: LocationObject) => coords.accuracy ?? Number.POSITIVE_INFINITY;

/**
 * Resolves to the first precise position, or to the best one when the time is up. Asked for a single position,
 * iOS is silent until it is sure of it, which often takes ten seconds.
 */
export const readBest = (timeoutMs: number) =>
  new Promise<LocationObject>((resolve, reject) => {
    let best: LocationObject | undefined;

    function end(error: unknown) {
      clearTimeout(timer);
      watching.then(watch => watch.remove()).catch(() => {});
      if (best) resolve(best);
      else reject(error);
    }

    const timer = setTimeout(() => end(new Error('No position in time')), timeoutMs);
    const watching = watchPositionAsync(
      { accuracy: Accuracy.High },
      reading => {
        const isValid = radiusOf(reading) >= 0 && Date.now() - reading.timestamp < FRESH_MS;
        if (!isValid || (best && radiusOf(best) < radiusOf(reading))) return;
        best = reading;
        if (radiusOf(best) <= PRECISE_M) end(undefined);
      },
      reason => end(new Error(reason)),
    );
    watching.catch(end);
  });
