import { AppState, type AppStateStatus } from 'react-native';

/** The user comes back from another app, or wakes the phone. */
export const returnToApp = () => {
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls)
    listener('active' satisfies AppStateStatus);
};
