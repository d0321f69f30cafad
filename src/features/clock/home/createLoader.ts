import { startStopwatch } from '@/services/dates/stopwatch';

/** Coming back may cause several events, such as "foreground" and then "online", within this time. */
const SAME_RETURN_MS = 3_000;
/** No load takes so long while the phone is awake. What arrives then may be from before. */
const SLEPT_MS = 60_000;

interface Loader {
  /** Resolves to whether it succeeded; never rejects. */
  readonly send: () => Promise<boolean>;
  /** Whether what is shown is known to be out of date, however recent it is. */
  readonly isOutdated: () => boolean;
  /** Reloads everything else that may be out of date. */
  readonly onReturn: () => void;
}

/** Runs one request at a time. Calls in the meantime share its result, or repeat it if it fails or is too old. */
export function createLoader({ send, isOutdated, onReturn }: Loader) {
  let isRunning = false;
  let isWanted = false;
  let getAge = () => Number.POSITIVE_INFINITY;

  async function load() {
    isWanted = isRunning;
    if (isRunning) return;
    isRunning = true;
    const getDuration = startStopwatch();
    const isLoaded = await send();
    isRunning = false;
    if (isLoaded && getDuration() < SLEPT_MS) getAge = startStopwatch();
    else if (isLoaded || isWanted) reloadIfStale();
  }

  /** For when changes may have been missed. */
  function reloadIfStale() {
    if (getAge() < SAME_RETURN_MS && !isOutdated()) return;
    if (!isRunning) onReturn();
    void load();
  }

  return { load, reloadIfStale };
}
