import { later, type Workflows } from '../watch';

const clock = () => import('.');

export const sessionWorkflows: Workflows = {
  FETCH_CLOCKED_SHIFT_STATUS_REQUEST: ['every', later(clock, 'fetchClockedShiftStatusWorker')],
  FETCH_CLOCKED_SHIFT_STATUS_SUCCESS: ['latest', later(clock, 'followShift')],
  OUTDATE_CLOCK_STATUS: ['latest', later(clock, 'followShift')],
  CLOCK_SHIFT_REQUEST: ['latest', later(clock, 'clockInOutShiftWorker')],
  DO_OFFLINE_TIMESHEET: ['every', later(clock, 'doOfflineTimeSheetWorker')],
  CHANGE_OFFLINE_MODE: ['latest', later(clock, 'changeOfflineMode')],
  QUERY_OFFLINE_DATA_TIMESHEET: ['latest', later(clock, 'showStoredEvents')],
  SYNC_OFFLINE_TIMESHEET: ['every', later(clock, 'syncOfflineEvents')],
  DO_BACKGROUND_TASK: ['latest', later(clock, 'runBackgroundTask')],
  FETCH_CURRENT_EMPLOYEE_SHIFT: ['latest', later(clock, 'remindOfShifts')],
  REQUEST_EMPLOYEE_CHECKIN: ['every', later(clock, 'employeeCheckInWorker')],
  REQUEST_EMPLOYEE_CHECKOUT: ['every', later(clock, 'employeeCheckOutWorker')],
};
