import { startStopwatch } from '../dates/stopwatch';

let measure = startStopwatch();

/** Called whenever somebody touches the app, types or scrolls. */
export function noteUse() {
  measure = startStopwatch();
}

export const getIdleMs = () => measure();
