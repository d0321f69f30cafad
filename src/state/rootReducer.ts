import { combineReducers } from 'redux';
import { application, avatar, codepush, general } from './application';
import { user } from './user';

export const rootReducer = combineReducers({ application, avatar, codepush, general, user });

export type RootState = ReturnType<typeof rootReducer>;
