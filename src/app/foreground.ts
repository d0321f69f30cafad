import { AppState } from 'react-native';
import { isAsking } from '@/platform/permissions/whileAsking';
import { startStopwatch } from '@/services/dates/stopwatch';
import { isSignedIn } from '@/services/session';
import type { AppStore } from '@/services/store';
import { actions } from '@/state';

/** Who needs longer for a question of the system has left the app with it. */
const LONGEST_ANSWER_MS = 60_000;

/** Catches up when the user returns. Only asks for the PIN after they have left, not after a system dialog. */
export function listenToForeground({ dispatch }: Pick<AppStore, 'dispatch'>) {
  let last = AppState.currentState;
  let hasLeft = () => false;
  AppState.addEventListener('change', next => {
    const returned = next === 'active' && (last === 'inactive' || last === 'background');
    last = next;
    if (next === 'background') {
      const isAsked = isAsking();
      const getAwayMs = startStopwatch();
      hasLeft = () => !isAsked || getAwayMs() > LONGEST_ANSWER_MS;
    }
    if (!returned) return;
    dispatch(actions.queryOfflineDataTimeSheet());
    dispatch(actions.checkCodePushUpdate());
    const isBack = hasLeft();
    hasLeft = () => false;
    if (!isBack) return;
    dispatch(actions.checkImmediatelyClockScreen());
    dispatch(actions.fetchCurrentEmployeeShift());
    if (isSignedIn()) dispatch(actions.getNumberOfNotification());
  });
}
