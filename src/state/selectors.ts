import { accountSelectors } from './account';
import { applicationSelectors } from './application';
import { authenticateSelectors } from './authenticate';
import { chatSelectors } from './chat';
import { employeeSelectors } from './employees';
import { legacySelectors } from './legacy';
import { lockscreenSelectors } from './lockscreen';
import { taskSelectors } from './tasks';
import { userSelectors } from './user';
import { workDaysSelectors } from './workDays';

/** Each reads one field of one slice, as stored. */
export const selectors = {
  ...accountSelectors,
  ...applicationSelectors,
  ...authenticateSelectors,
  ...chatSelectors,
  ...employeeSelectors,
  ...legacySelectors,
  ...lockscreenSelectors,
  ...taskSelectors,
  ...userSelectors,
  ...workDaysSelectors,
};
