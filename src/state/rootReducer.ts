import { combineReducers } from 'redux';
import { account } from './account';
import { application, avatar, codepush } from './application';
import { authenticate } from './authenticate';
import { lockscreen } from './lockscreen';
import { task } from './tasks';
import { user } from './user';
import { workDays } from './workDays';

export const rootReducer = combineReducers({
  account,
  application,
  authenticate,
  avatar,
  codepush,
  lockscreen,
  task,
  user,
  workDays,
});

export type RootState = ReturnType<typeof rootReducer>;
