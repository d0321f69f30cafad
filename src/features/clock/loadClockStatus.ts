import type { AppStore } from '@/services/store';
import { actions, type Taken } from '@/state';

type Query = Omit<
  Taken<'FETCH_CLOCKED_SHIFT_STATUS_REQUEST'>['payload'],
  'successCallback' | 'failedCallback'
>;

/** Resolves to whether the clock status could be loaded. */
export const loadClockStatus = ({ dispatch }: Pick<AppStore, 'dispatch'>, query: Query = {}) =>
  new Promise<boolean>(resolve => {
    dispatch(
      actions.fetchClockedShiftStatusRequest({
        ...query,
        successCallback: () => resolve(true),
        failedCallback: () => resolve(false),
      }),
    );
  });
