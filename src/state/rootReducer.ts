import { combineReducers } from 'redux';
import { account } from './account';
import { application, avatar, codepush, general } from './application';
import { authenticate } from './authenticate';
import { active_employee_list, detail_employee } from './employees';
import { lockscreen } from './lockscreen';
import { task } from './tasks';
import { user } from './user';
import { workDays } from './workDays';

export const rootReducer = combineReducers({
  account,
  active_employee_list,
  application,
  authenticate,
  avatar,
  codepush,
  detail_employee,
  general,
  lockscreen,
  task,
  user,
  workDays,
});

export type RootState = ReturnType<typeof rootReducer>;
