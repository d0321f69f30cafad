import type { AppAction } from './actions';
import type { SyncProgress } from './clocking';
import type { ClockStatus, EmployeeShift, TimeSheetData } from './clockRecords';
import { slice } from './family';
import type { EmployeeAllowance, EmployeeOvertime, EmployeePayroll, SubAllowance } from './payRecords';
import type { Id } from './records';
import type { RootState } from './rootReducer';
import { withoutRow } from './rows';

interface WorkDaysState {
  readonly clockInOutStatus?: ClockStatus;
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
  readonly listShiftInDay: readonly EmployeeShift[];
  readonly listPunish?: readonly unknown[];
  readonly listTimeWork?: readonly EmployeeOvertime[];
  readonly allowanceSubList?: readonly SubAllowance[];
  readonly employeeAllowance?: readonly EmployeeAllowance[];
  readonly dataTemporarySalary?: EmployeePayroll;
}

const initial: WorkDaysState = {
  isStatusOutdated: false,
  isOffline: false,
  timeSheetData: {},
  syncingRecords: {},
  syncingAll: { isSyncing: false, total: 0, current: 0, percent: 0 },
  listShiftInDay: [],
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

type Entries<T> = readonly T[] | undefined;

const change = <T extends { readonly id: Id }>(list: Entries<T>, id: Id, changed: (entry: T) => T) =>
  list?.map(entry => (entry.id === id ? changed(entry) : entry));

/** Removes one entry only, even if several have this id. */
function remove<T extends { readonly id: Id }>(list: Entries<T>, id: Id) {
  const at = list?.findIndex(entry => entry.id === id) ?? -1;
  return list && withoutRow(list, at);
}

export const workDays = slice<AppAction>()(initial, {
  RESTORED: (state, { stored }) => ({ ...state, ...stored.workDays, isStatusOutdated: true }),
  FETCH_CLOCKED_SHIFT_STATUS_SUCCESS: (state, { result }) => ({
    ...state,
    clockInOutStatus: result.data,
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

  FETCH_CURRENT_EMPLOYEE_SHIFT_FAILED: state => ({ ...state, listShiftInDay: [] }),
  PIN_USER_LOCATION_SUCCESSED: (state, { result: { location, employee_shift_id } }) => ({
    ...state,
    listShiftInDay: state.listShiftInDay.map(shift =>
      shift.id === employee_shift_id
        ? { ...shift, locations: [...(shift.locations ?? []), location] }
        : shift,
    ),
  }),

  FETCH_DATA_PUNISH_SUCCESS: (state, { result }) => ({ ...state, listPunish: result }),
  FETCH_DATA_TIME_WORK_SUCCESS: (state, { result }) => ({ ...state, listTimeWork: result }),
  UPDATE_NEW_TIME_WORK_SUCCESS: (state, { result: { params, data } }) => ({
    ...state,
    listTimeWork: change(state.listTimeWork, params.id, () => data),
  }),
  DELETE_NEW_TIME_WORK_SUCCESS: (state, { result: { params } }) => ({
    ...state,
    listTimeWork: remove(state.listTimeWork, params.id),
  }),
  FETCH_ALLOWANCE_SUB_LIST_SUCCESS: (state, { result }) => ({ ...state, allowanceSubList: result }),
  FETCH_DATA_GET_EMPOYEE_ALLOWANCE_SUCCESS: (state, { result }) => ({ ...state, employeeAllowance: result }),
  ADD_ALLOWANCE_SUCCESS: (state, { result }) => ({
    ...state,
    employeeAllowance: [...(state.employeeAllowance ?? []), result],
  }),
  UPDATE_ALLOWANCE_SUCCESS: (state, { result: { params } }) => ({
    ...state,
    employeeAllowance: change(state.employeeAllowance, params.id, entry => ({
      ...entry,
      quantity: params.quantity,
    })),
  }),
  DELETE_ALLOWANCE_SUCCESS: (state, { result: { params } }) => ({
    ...state,
    employeeAllowance: remove(state.employeeAllowance, params.id),
  }),
  FETCH_DATA_SALARY_DETAIL_SUCCESS: (state, { result }) => ({ ...state, dataTemporarySalary: result }),

  LOGOUT_SUCCESS: () => initial,
});

export const workDaysSelectors = {
  getClockInOutStatus: (state: RootState) => state.workDays.clockInOutStatus,
  isClockStatusOutdated: (state: RootState) => state.workDays.isStatusOutdated,
  getOfflineMode: (state: RootState) => state.workDays.isOffline,
  getOfflineTimeSheetData: (state: RootState) => state.workDays.timeSheetData,
  getSyncingOfflineRecords: (state: RootState) => state.workDays.syncingRecords,
  getSyncingAllStatus: (state: RootState) => state.workDays.syncingAll,
  getCurrentEmployeeShift: (state: RootState) => state.workDays.listShiftInDay,
  getListPunish: (state: RootState) => state.workDays.listPunish,
  getListTimeWork: (state: RootState) => state.workDays.listTimeWork,
  getAllowanceSubList: (state: RootState) => state.workDays.allowanceSubList,
  getEmployeeAllowance: (state: RootState) => state.workDays.employeeAllowance,
  getDataTemporarySalary: (state: RootState) => state.workDays.dataTemporarySalary,
};
