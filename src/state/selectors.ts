import { accountSelectors } from './account';
import { applicationSelectors } from './application';
import { authenticateSelectors } from './authenticate';
import { lockscreenSelectors } from './lockscreen';
import { taskSelectors } from './tasks';
import { userSelectors } from './user';
import { workDaysSelectors } from './workDays';

/** Each reads one field of one slice, as stored. */
export const selectors = {
  ...accountSelectors,
  ...applicationSelectors,
  ...authenticateSelectors,
  ...lockscreenSelectors,
  ...taskSelectors,
  ...userSelectors,
  ...workDaysSelectors,
};
