import type { ClockStatus, ClockType, EmployeeShift, TimeSheetData } from './clockRecords';
import { action } from './family';
import type { Id } from './records';

/** What comes after each clock event. */
export const opposite = { clock_in: 'clock_out', clock_out: 'clock_in' } as const;

interface StatusReply {
  readonly data?: ClockStatus;
}

interface StatusQuery {
  /** Loads in the background, without a spinner. */
  readonly isInitial?: boolean;
  readonly isShowButton?: boolean;
  /** The clock record that a notification was about. */
  readonly timekeeperlog_id?: Id;
  /** What the user has tapped on, if they are just clocking. */
  readonly tapped?: ClockType;
  readonly successCallback?: (reply: StatusReply) => void;
  readonly failedCallback?: (error: unknown) => void;
}

export interface ClockRequest {
  /** Missing if the employee clocks without a scheduled shift. */
  readonly shift?: { readonly shift: EmployeeShift };
  readonly clock_type?: ClockType;
  readonly note?: string;
  /** The tap that it began with. */
  readonly tap?: object;
  readonly onRetry?: () => void;
  readonly successCallback?: () => void;
}

/** Fields that are left out stay as they are. `count` is added to the number of events still to send. */
export interface SyncProgress {
  readonly isSyncing?: boolean;
  readonly total?: number;
  readonly current?: number;
  readonly count?: number;
}

/** `onEnd` is called however it has ended, because a clock without an answer may count as well. */
const clockOfShift = (shift: EmployeeShift, onEnd?: () => void) => ({ shift, onEnd });

export const clockingActions = {
  fetchCurrentEmployeeShift: action('FETCH_CURRENT_EMPLOYEE_SHIFT'),
  requestEmployeeCheckinShift: action('REQUEST_EMPLOYEE_CHECKIN', clockOfShift),
  requestEmployeeCheckoutShift: action('REQUEST_EMPLOYEE_CHECKOUT', clockOfShift),

  fetchClockedShiftStatusRequest: action(
    'FETCH_CLOCKED_SHIFT_STATUS_REQUEST',
    (payload: StatusQuery = {}) => ({ payload }),
  ),
  fetchClockedShiftStatusSuccess: action('FETCH_CLOCKED_SHIFT_STATUS_SUCCESS', (result: StatusReply) => ({
    result,
  })),
  /** The shown status may be untrue until the next one has been loaded. */
  outdateClockStatus: action('OUTDATE_CLOCK_STATUS'),
  clockShiftRequest: action('CLOCK_SHIFT_REQUEST', (payload: ClockRequest) => ({ payload })),

  changeOfflineMode: action('CHANGE_OFFLINE_MODE', (value: boolean, error?: unknown) => ({ value, error })),
  changeOfflineModeReducer: action('CHANGE_OFFLINE_MODE_REDUCER', (payload: boolean) => ({ payload })),
  doOfflineTimeSheet: action('DO_OFFLINE_TIMESHEET', (payload: ClockRequest = {}) => ({ payload })),
  queryOfflineDataTimeSheet: action('QUERY_OFFLINE_DATA_TIMESHEET'),
  queryOfflineDataTimeSheetSuccess: action(
    'QUERY_OFFLINE_DATA_TIMESHEET_SUCCESS',
    (payload: Readonly<Record<string, readonly TimeSheetData[]>>) => ({ payload }),
  ),
  syncOfflineTimeSheet: action(
    'SYNC_OFFLINE_TIMESHEET',
    (
      payload:
        | { readonly record: TimeSheetData }
        | { readonly isAll: true; readonly isBackgroundTask?: boolean },
    ) => ({ payload }),
  ),
  changeSyncStatus: action(
    'CHANGE_SYNC_STATUS',
    (payload: { readonly record: TimeSheetData; readonly isSyncing: boolean }) => ({ payload }),
  ),
  /** A sync that stops early must end with `{ isSyncing: false }`, or it would seem to go on for ever. */
  changeSyncAll: action('CHANGE_SYNC_ALL', (payload: SyncProgress) => ({ payload })),
  doBackgroundTask: action('DO_BACKGROUND_TASK', ({ taskId }: { readonly taskId: string }) => ({ taskId })),
};
