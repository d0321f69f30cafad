import { accountSelectors } from './account';
import { applicationSelectors } from './application';
import { authenticateSelectors } from './authenticate';
import { calendarSelectors } from './calendar';
import { chatSelectors } from './chat';
import { employeeSelectors } from './employees';
import { legacySelectors } from './legacy';
import { lockscreenSelectors } from './lockscreen';
import { shiftManagementSelectors } from './shiftManagement';
import { shiftRegisterSelectors } from './shiftRegister';
import { taskSelectors } from './tasks';
import { userSelectors } from './user';
import { workDaysSelectors } from './workDays';
import { workScheduleSelectors } from './workSchedule';

/** Each reads one field of one slice, as stored. */
export const selectors = {
  ...accountSelectors,
  ...applicationSelectors,
  ...authenticateSelectors,
  ...calendarSelectors,
  ...chatSelectors,
  ...employeeSelectors,
  ...legacySelectors,
  ...lockscreenSelectors,
  ...shiftManagementSelectors,
  ...shiftRegisterSelectors,
  ...taskSelectors,
  ...userSelectors,
  ...workDaysSelectors,
  ...workScheduleSelectors,
};
