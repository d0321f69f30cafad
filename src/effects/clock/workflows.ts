import { takeEvery, takeLatest } from 'typed-redux-saga';
import { later, type Workflows } from '../watch';

const clock = () => import('.');

export const sessionWorkflows: Workflows = {
  FETCH_CLOCKED_SHIFT_STATUS_REQUEST: [takeEvery, later(clock, 'fetchClockedShiftStatusWorker')],
  CLOCK_SHIFT_REQUEST: [takeLatest, later(clock, 'clockInOutShiftWorker')],
  DO_OFFLINE_TIMESHEET: [takeLatest, later(clock, 'doOfflineTimeSheetWorker')],
  CHANGE_OFFLINE_MODE: [takeLatest, later(clock, 'changeOfflineMode')],
  QUERY_OFFLINE_DATA_TIMESHEET: [takeLatest, later(clock, 'queryOfflineEvents')],
  SYNC_OFFLINE_TIMESHEET: [takeLatest, later(clock, 'syncOfflineEvents')],
  DO_BACKGROUND_TASK: [takeLatest, later(clock, 'runBackgroundTask')],
  FETCH_CURRENT_EMPLOYEE_SHIFT: [takeLatest, later(clock, 'remindOfShifts')],
  REQUEST_EMPLOYEE_CHECKIN: [takeLatest, later(clock, 'employeeCheckInWorker')],
  REQUEST_EMPLOYEE_CHECKOUT: [takeLatest, later(clock, 'employeeCheckOutWorker')],
};
