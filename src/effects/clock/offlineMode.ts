import { call, put, select } from 'typed-redux-saga';
import { connectivity } from '@/platform/network/connectivity';
import { actions, selectors, type Taken } from '@/state';

/** The number of events and status loads that have failed in a row. A logout doesn't reset it. */
let failures = 0;
const MAX_FAILURES = 2;

function* leave() {
  failures = 0;
  const wasOffline = yield* select(selectors.getOfflineMode);
  yield* put(actions.changeOfflineModeReducer(false));
  if (wasOffline) yield* put(actions.syncOfflineTimeSheet({ isAll: true, isBackgroundTask: true }));
}

/**
 * Without a connection, the workplace decides whether there is an offline mode. If there is a connection but
 * calls keep failing, it always begins, as the only way left to clock in or out.
 */
export function* changeOfflineMode({ value }: Taken<'CHANGE_OFFLINE_MODE'>) {
  if (!value) return yield* leave();
  const { clock_setting } = yield* select(selectors.getShop);
  const isDisconnected = (yield* call(connectivity.current)) === 'none';
  if (isDisconnected && !clock_setting?.is_clock_offline) return;
  if (isDisconnected || failures >= MAX_FAILURES) yield* put(actions.changeOfflineModeReducer(true));
  if (failures < MAX_FAILURES) failures += 1;
}
