import type { AppAction } from './actions';
import { action, slice } from './family';
import type { Id } from './records';
import type { RootState } from './rootReducer';

/** A tab of the request list: a status, and the number of requests that have it. */
export interface RequestTab {
  /** The query that lists these requests: "?status=0". */
  readonly key: string;
  readonly hash?: string;
  readonly name: string;
  readonly color?: string;
  readonly textColor?: string;
  readonly number_of_request: number;
}

export type RequestFilter = Readonly<Record<string, Id | readonly Id[] | undefined>>;

export const workScheduleActions = {
  getDataRequestTabsRequest: action('GET_DATA_REQUEST_TABS_REQUEST', (payload: RequestFilter = {}) => ({
    payload,
  })),
  getDataRequestTabsSuccess: action('GET_DATA_REQUEST_TABS_SUCCESS', (result: readonly RequestTab[]) => ({
    result,
  })),
  getDataRequestTabsFailed: action('GET_DATA_REQUEST_TABS_FAILED', (error: unknown) => ({ error })),
};

interface WorkScheduleState {
  readonly tabs: readonly RequestTab[] | null;
}

const initial: WorkScheduleState = { tabs: null };

export const work_schedule = slice<AppAction>()(initial, {
  GET_DATA_REQUEST_TABS_SUCCESS: (_, { result }) => ({ tabs: result }),
  LOGOUT_SUCCESS: () => initial,
});

export const workScheduleSelectors = {
  getRequestTabs: (state: RootState) => state.work_schedule.tabs,
};
