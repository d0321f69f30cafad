import { type AppAction, actions } from './actions';
import { type RootState, rootReducer } from './rootReducer';

const start = rootReducer(undefined, actions.hideSpinner());
const fold = (taken: readonly AppAction[]) => taken.reduce<RootState>(rootReducer, start);

const begin = { total: 3, current: 3, isSyncing: true };

test.each([
  ['begins', [begin], { isSyncing: true, total: 3, current: 3, percent: 0 }],
  ['has sent one', [begin, { current: 2 }], { isSyncing: true, total: 3, current: 2, percent: 100 / 3 }],
  ['has sent all', [begin, { current: 0 }], { isSyncing: false, total: 3, current: 0, percent: 100 }],
  [
    'stops early',
    [begin, { current: 2 }, { isSyncing: false }],
    { isSyncing: false, total: 3, current: 2, percent: 100 / 3 },
  ],
  ['finds nothing', [{ total: 0, current: 0, isSyncing: true }], { isSyncing: false, total: 0, current: 0 }],
])('a sync that %s', (_, changes, expected) => {
  expect(fold(changes.map(actions.changeSyncAll)).workDays.syncingAll).toEqual(expected);
});

test('a logout leaves neither the new PIN nor the clock status to the next user', () => {
  const left = [
    actions.changeLockScreenPassword('1234'),
    actions.fetchClockedShiftStatusSuccess({ data: { clock_type: 'clock_out' } }),
    actions.changeOfflineModeReducer(true),
  ];
  expect(fold([...left, actions.logoutSuccess()])).toEqual(start);
});
