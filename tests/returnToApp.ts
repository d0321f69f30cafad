import { AppState, type AppStateStatus } from 'react-native';
import * as use from '@/services/device/use';

/** The user comes back from another app, or wakes the phone, by default after an hour. */
export const returnToApp = (awayMs = 3_600_000) => {
  const idle = jest.spyOn(use, 'getIdleMs').mockReturnValue(awayMs);
  const { calls, results } = jest.mocked(AppState.addEventListener).mock;
  for (const [at, [, listener]] of calls.entries()) {
    // What earlier tests had opened has stopped listening.
    const hasStopped = jest.mocked(results[at]?.value.remove).mock.calls.length > 0;
    if (!hasStopped) listener('active' satisfies AppStateStatus);
  }
  idle.mockRestore();
};
