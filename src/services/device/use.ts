import { startStopwatch } from '../dates/stopwatch';

let measure = startStopwatch();

/** Called whenever somebody touches the app or types. */
export function noteUse() {
  measure = startStopwatch();
}

export const getIdleMs = () => measure();
