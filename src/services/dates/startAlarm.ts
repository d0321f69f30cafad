import { AppState } from 'react-native';
import { startStopwatch } from './stopwatch';

/**
 * Calls back after this time, at the latest on the return to the app: timers don't run in the background. Returns a
 * function that turns it off.
 */
export function startAlarm(ms: number, onEnd: () => void) {
  const getAge = startStopwatch();
  const timer = setTimeout(onEnd, ms);
  const watch = AppState.addEventListener('change', state => {
    if (state === 'active' && getAge() >= ms) onEnd();
  });
  return () => {
    clearTimeout(timer);
    watch.remove();
  };
}
