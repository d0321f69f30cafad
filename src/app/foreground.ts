import { AppState } from 'react-native';
import { isAsking } from '@/platform/permissions/whileAsking';
import { isSignedIn } from '@/services/session';
import type { AppStore } from '@/services/store';
import { actions } from '@/state';

/** Catches up when the user returns. Only asks for the PIN after they have left, not after a system dialog. */
export function listenToForeground({ dispatch }: Pick<AppStore, 'dispatch'>) {
  let last = AppState.currentState;
  let hasLeft = false;
  AppState.addEventListener('change', next => {
    const returned = next === 'active' && (last === 'inactive' || last === 'background');
    last = next;
    if (next === 'background' && !isAsking()) hasLeft = true;
    if (!returned) return;
    dispatch(actions.queryOfflineDataTimeSheet());
    dispatch(actions.checkCodePushUpdate());
    if (!hasLeft) return;
    hasLeft = false;
    dispatch(actions.checkImmediatelyClockScreen());
    dispatch(actions.fetchCurrentEmployeeShift());
    if (isSignedIn()) dispatch(actions.getNumberOfNotification());
  });
}
