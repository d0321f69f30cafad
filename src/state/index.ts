export { type AppAction, actions, actionTypes, type Taken } from './actions';
export type { StoredState } from './application';
export type * from './records';
export { type RootState, rootReducer } from './rootReducer';
export { selectors } from './selectors';
