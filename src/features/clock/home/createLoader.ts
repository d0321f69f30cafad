import { startStopwatch } from '@/services/dates/stopwatch';

/** Coming back may cause several events, such as "foreground" and then "online", within this time. */
const SAME_RETURN_MS = 3_000;

interface Loader {
  /** Resolves to whether it succeeded; never rejects. */
  readonly send: () => Promise<boolean>;
  /** Whether what is shown is known to be out of date, however recent it is. */
  readonly isOutdated: () => boolean;
  /** Reloads everything else that may be out of date. */
  readonly onReturn: () => void;
}

/**
 * Runs one request at a time. Calls in the meantime share its result, or repeat it if it fails or was sent long before
 * them: a phone that slept may still get the answer of then.
 */
export function createLoader({ send, isOutdated, onReturn }: Loader) {
  let isRunning = false;
  let isWanted = false;
  let isTooEarly = false;
  let getAge = () => Number.POSITIVE_INFINITY;
  let getDuration = startStopwatch();

  async function load() {
    if (isRunning) {
      isWanted = true;
      isTooEarly ||= getDuration() > SAME_RETURN_MS;
      return;
    }
    [isRunning, isWanted, isTooEarly] = [true, false, false];
    getDuration = startStopwatch();
    const isLoaded = await send();
    isRunning = false;
    if (isLoaded && !isTooEarly) getAge = startStopwatch();
    else if (isWanted) reloadIfStale();
  }

  /** For when changes may have been missed. */
  function reloadIfStale() {
    if (getAge() < SAME_RETURN_MS && !isOutdated()) return;
    if (!isRunning) onReturn();
    void load();
  }

  return { load, reloadIfStale };
}
