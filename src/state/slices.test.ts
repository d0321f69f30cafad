import { type AppAction, actions } from './actions';
import { type RootState, rootReducer } from './rootReducer';

const start = rootReducer(undefined, actions.hideSpinner());
const fold = (taken: readonly AppAction[]) => taken.reduce<RootState>(rootReducer, start);

const begin = { total: 3, current: 3, isSyncing: true };
const sent = { count: -1 };

test.each([
  ['begins', [begin], { isSyncing: true, total: 3, current: 3, percent: 0 }],
  ['has sent one', [begin, sent], { isSyncing: true, total: 3, current: 2, percent: 100 / 3 }],
  ['has sent all', [begin, sent, sent, sent], { isSyncing: false, total: 3, current: 0, percent: 100 }],
  [
    'stops early',
    [begin, sent, { isSyncing: false }],
    { isSyncing: false, total: 3, current: 2, percent: 100 / 3 },
  ],
  ['finds nothing', [{ total: 0, current: 0, isSyncing: true }], { isSyncing: false, total: 0, current: 0 }],
])('a sync that %s', (_, changes, expected) => {
  expect(fold(changes.map(actions.changeSyncAll)).workDays.syncingAll).toEqual(expected);
});

const one = { id: 1, quantity: 1 };
const text = { id: '1', quantity: 1 };
const two = { id: 2, quantity: 1 };
const update = actions.updateAllowanceSuccess({ params: { id: 1, quantity: 5 }, data: null });
const remove = (id: number) => actions.deleteAllowanceSuccess({ params: { id }, data: null });

test.each([
  [
    'a change applies to every entry with the id',
    [text, one, two, one],
    update,
    [text, { ...one, quantity: 5 }, two, { ...one, quantity: 5 }],
  ],
  ['a deletion removes only the first entry with the id', [text, two, one, one], remove(1), [text, two, one]],
  ['a deletion of an unknown entry changes nothing', [two], remove(1), [two]],
  ['a deletion changes nothing before the list is loaded', undefined, remove(1), undefined],
  ['an addition starts the list if none is loaded', undefined, actions.addAllowanceSuccess(two), [two]],
])('allowances: %s', (_, held, change, expected) => {
  const loaded = held ? [actions.fetchDataGetEmpoyeeAllowanceSuccess(held)] : [];
  expect(fold([...loaded, change]).workDays.employeeAllowance).toEqual(expected);
});

const choose = (username: string) => actions.selectContact({ id: 1, username });

test('one tap selects a contact, and the next deselects it', () => {
  const { chat } = fold([choose('an'), choose('binh'), choose('an')]);
  expect(Object.keys(chat.selectedContacts ?? {})).toEqual(['binh']);
});

test('a logout leaves neither the new PIN nor the clock status to the next user', () => {
  const left = [
    actions.changeLockScreenPassword('1234'),
    choose('an'),
    actions.fetchClockedShiftStatusSuccess({ data: { clock_type: 'clock_out' } }),
    actions.changeOfflineModeReducer(true),
  ];
  expect(fold([...left, actions.logoutSuccess()])).toEqual(start);
});
