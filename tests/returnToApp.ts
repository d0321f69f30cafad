import { AppState, type AppStateStatus } from 'react-native';

/** The user comes back from another app, or wakes the phone. */
export const returnToApp = () => {
  const { calls, results } = jest.mocked(AppState.addEventListener).mock;
  for (const [at, [, listener]] of calls.entries()) {
    // What earlier tests had opened has stopped listening.
    const hasStopped = jest.mocked(results[at]?.value.remove).mock.calls.length > 0;
    if (!hasStopped) listener('active' satisfies AppStateStatus);
  }
};
