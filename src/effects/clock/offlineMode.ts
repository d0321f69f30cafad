import { call, put, select } from 'typed-redux-saga';
import { connectivity } from '@/platform/connectivity';
import { actions, selectors, type Taken } from '@/state';
import { forgetUnanswered } from './unanswered';

/** Failed clocks and status loads since the last that went well. A logout doesn't end the count. */
let failures = 0;
const MOST_FAILURES = 2;

function* leave() {
  failures = 0;
  forgetUnanswered();
  const wasOffline = yield* select(selectors.getOfflineMode);
  yield* put(actions.changeOfflineModeReducer(false));
  if (wasOffline) yield* put(actions.syncOfflineTimeSheet({ isAll: true, isBackgroundTask: true }));
}

/** Without a connection the workplace decides; with one that fails again and again there is no other way to clock. */
export function* changeOfflineMode({ value }: Taken<'CHANGE_OFFLINE_MODE'>) {
  if (!value) return yield* leave();
  const { clock_setting } = yield* select(selectors.getShop);
  const isDisconnected = (yield* call(connectivity.current)) === 'none';
  if (isDisconnected && !clock_setting?.is_clock_offline) return;
  if (isDisconnected || failures >= MOST_FAILURES) yield* put(actions.changeOfflineModeReducer(true));
  if (failures < MOST_FAILURES) failures += 1;
}
