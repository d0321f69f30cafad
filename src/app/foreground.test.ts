import { AppState, type AppStateStatus } from 'react-native';
import { whileAsking } from '@/platform/permissions/whileAsking';
import { actions, actionTypes } from '@/state';
import { listenToForeground } from './foreground';

jest.mock('@/services/session', () => ({ isSignedIn: () => true }));

test('the lock is checked after the user has left, not after a question of the system', async () => {
  const dispatch = jest.fn();
  const listen = jest.spyOn(AppState, 'addEventListener');
  listenToForeground({ dispatch });
  const [, change] = listen.mock.lastCall ?? [];
  const isLockChecked = (...states: readonly AppStateStatus[]) => {
    dispatch.mockClear();
    for (const state of states) change?.(state);
    return dispatch.mock.calls.some(([{ type }]) => type === actionTypes.CHECK_IMMEDIATELY_LOCK_SCREEN);
  };

  expect(isLockChecked('inactive', 'active')).toBe(false);
  expect(isLockChecked('inactive', 'background', 'inactive', 'active')).toBe(true);
  for (const [minutes, locks] of [
    [0.5, false],
    [10, true],
  ] as const) {
    const { promise, resolve } = Promise.withResolvers<void>();
    const asking = whileAsking(promise);
    expect(isLockChecked('background')).toBe(false);
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
    resolve();
    await asking;
    expect(isLockChecked('active')).toBe(locks);
  }
  expect(isLockChecked('background', 'active')).toBe(true);
  expect(dispatch).toHaveBeenCalledWith(actions.getNumberOfNotification());
});
