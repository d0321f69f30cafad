import type { AppAction } from './actions';
import type { SyncProgress } from './clocking';
import type { ClockStatus, ShiftChoice, TimeSheetData } from './clockRecords';
import { slice } from './family';
import type { RootState } from './rootReducer';

interface WorkDaysState {
  readonly clockInOutStatus?: ClockStatus;
  /** As the workplace has last told them. Not every status repeats them, and some are lost with a failed load. */
  readonly clockSettings?: ClockStatus['clock_setting'];
  readonly isStatusOutdated: boolean;
  readonly isOffline: boolean;
  /** The clock events kept on the device, keyed by day, newest first. */
  readonly timeSheetData: Readonly<Record<string, readonly TimeSheetData[]>>;
  readonly syncingRecords: Readonly<Record<string, boolean>>;
  readonly syncingAll: {
    readonly isSyncing: boolean;
    readonly total: number;
    /** The number of events still to send. */
    readonly current: number;
    readonly percent?: number;
  };
}

const initial: WorkDaysState = {
  isStatusOutdated: false,
  isOffline: false,
  timeSheetData: {},
  syncingRecords: {},
  syncingAll: { isSyncing: false, total: 0, current: 0, percent: 0 },
};

function progress(
  held: WorkDaysState['syncingAll'],
  { isSyncing = held.isSyncing, total = held.total, current = held.current, count = 0 }: SyncProgress,
) {
  const left = current + count;
  return {
    isSyncing: isSyncing && left > 0,
    total,
    current: left,
    percent: total > 0 ? (100 * (total - left)) / total : undefined,
  };
}

/** A choice without its shift could be neither shown nor clocked into. */
const withKnownShifts = (status: ClockStatus): ClockStatus => ({
  ...status,
  employee_shifts: Array.isArray(status.employee_shifts)
    ? status.employee_shifts.filter(({ shift }: Partial<ShiftChoice>) => shift)
    : undefined,
});

export const workDays = slice<AppAction>()(initial, {
  RESTORED: (state, { stored }) => ({ ...state, ...stored.workDays, isStatusOutdated: true }),
  FETCH_CLOCKED_SHIFT_STATUS_SUCCESS: (state, { result }) => ({
    ...state,
    clockInOutStatus: result.data && withKnownShifts(result.data),
    clockSettings: result.data?.clock_setting ?? state.clockSettings,
    isStatusOutdated: !result.data,
  }),
  OUTDATE_CLOCK_STATUS: state => ({ ...state, isStatusOutdated: true }),
  CHANGE_OFFLINE_MODE_REDUCER: (state, { payload }) => ({ ...state, isOffline: payload }),
  QUERY_OFFLINE_DATA_TIMESHEET_SUCCESS: (state, { payload }) => ({ ...state, timeSheetData: payload }),
  CHANGE_SYNC_STATUS: (state, { payload: { record, isSyncing } }) => ({
    ...state,
    syncingRecords: { ...state.syncingRecords, [record.id]: isSyncing },
  }),
  CHANGE_SYNC_ALL: (state, { payload }) => ({ ...state, syncingAll: progress(state.syncingAll, payload) }),

  LOGOUT_SUCCESS: () => initial,
});

export const workDaysSelectors = {
  getClockInOutStatus: (state: RootState) => state.workDays.clockInOutStatus,
  getClockSettings: (state: RootState) => state.workDays.clockSettings,
  isClockStatusOutdated: (state: RootState) => state.workDays.isStatusOutdated,
  getOfflineMode: (state: RootState) => state.workDays.isOffline,
  getOfflineTimeSheetData: (state: RootState) => state.workDays.timeSheetData,
  hasWaitingClocks: (state: RootState) => Object.keys(state.workDays.timeSheetData).length > 0,
  getSyncingOfflineRecords: (state: RootState) => state.workDays.syncingRecords,
  getSyncingAllStatus: (state: RootState) => state.workDays.syncingAll,
};
