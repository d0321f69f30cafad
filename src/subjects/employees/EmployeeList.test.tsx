/*
 * Opens the employee list as a real screen and checks what it asks the service for and what it
 * lets the user select. The membership given to `open` sets the role, the props set what the list
 * is opened for, and `lastQuery` reads the request that followed. Together they cover the limits
 * of each role, lists with an `api` of their own, and selection.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { gotoRoute, type ScreenProps } from '@/services/navigation';
import type { Organization } from '@/state';
import { settle } from '../../../tests/dialogHost';
import { prepareApp } from '../../../tests/prepareApp';

const { service, start } = prepareApp('ADD_EMPLOYEE_TO_SHIFT', 'GENERAL_FILTER');
const user = userEvent.setup();

async function press(role: 'button' | 'radio' | 'checkbox', name: string | RegExp) {
  await user.press(await screen.findByRole(role, { name }));
  await settle();
}

async function open(props: ScreenProps['ADD_EMPLOYEE_TO_SHIFT'], membership?: Partial<Organization>) {
  await start(membership);
  act(() => gotoRoute('ADD_EMPLOYEE_TO_SHIFT', props));
  await screen.findAllByText(/Phục vụ|Quản lý/);
  await settle();
}

/**
 * Takes the latest call, because a filter or a search loads the list again. Without a call it
 * gives undefined.
 */
async function lastQuery(path: string) {
  const { query } = (await service.calls(`GET ${path}`)).at(-1) ?? {};
  return query;
}

// The role's limit is laid over the units that were asked for. An employee of branch 13 who asks
// for 12 gets 13, while a region leader gets region 31 and keeps branch 12. An empty
// `branch_plus_ids` still counts as leading several branches, as only a missing list limits the
// user to `branch_id`.
test.each<[string, Partial<Organization>, object]>([
  [
    'a manager sees the branch that was asked for',
    { client_role: 'MANAGER' },
    { branch_id: '12', region_id: '' },
  ],
  ['an employee their own', { client_role: 'EMPLOYEE', branch_id: 13 }, { branch_id: '13' }],
  ['who leads a branch their own', { client_role: 'BRANCH', branch_id: 13 }, { branch_id: '13' }],
  [
    'who leads several branches the one that was asked for',
    { client_role: 'BRANCH', branch_id: 13, branch_plus_ids: [] },
    { branch_id: '12' },
  ],
  [
    'who leads a region no other',
    { client_role: 'REGION', region_id: 31 },
    { branch_id: '12', region_id: '31' },
  ],
])('%s', async (_, membership, query) => {
  await open({ selectedBranch: { id: 12 } }, membership);
  expect(await lastQuery('employee/list')).toMatchObject(query);
});

// Clearing empties the chosen units, so branch 12 goes. The region comes from the role and is
// added again on each render, so it stays in the query.
test('clearing the filter opens no more than the role may see', async () => {
  await open({ selectedBranch: { id: 12 } }, { client_role: 'REGION', region_id: 31 });
  await press('button', 'Filter');
  await press('button', 'Clear Filters');
  await press('button', 'Apply Filters');
  await screen.findByText('Nguyễn Minh An');
  await settle();
  expect(await lastQuery('employee/list')).toMatchObject({ branch_id: '', region_id: '31' });
});

// With `api` or `params` the query has no shop or units, which is why the whole query is compared
// here. The excluded id is a string on purpose: ids are compared with `isSameId`, whatever their
// type.
test('a list of its own takes no filter, and leaves out who is not wanted', async () => {
  await open({
    api: 'employee-list/list-by-shift-assignment',
    params: { shift_id: 101 },
    onePage: true,
    excludes: [{ user_id: '5001' }],
  });
  expect(screen.queryByRole('button', { name: 'Filter' })).toBeNull();
  expect(screen.getByText('Trần Thu Bình')).toBeTruthy();
  expect(screen.queryByText('Nguyễn Minh An')).toBeNull();
  expect(await lastQuery('employee-list/list-by-shift-assignment')).toEqual({
    page: '1',
    shift_id: '101',
    keyword: '',
    'filter[name]': '',
  });
});

// The first reply says that there are two pages, so the list has to fetch the second although
// `onePage` is set. Vũ Hà is from the first, Nguyễn Minh An from the second.
test('whoever may approve can be found, also if they come in pages', async () => {
  const api = 'request/approver-list-for-choosing';
  const data = { items: [{ id: 1, name: 'Vũ Hà', position: 'Quản lý' }], meta: { total_pages: 2 } };
  await service.next(`GET ${api}`, { body: { data } });
  await open({ api, params: {}, onePage: true });
  await screen.findByText('Nguyễn Minh An');
  expect(screen.getByText('Vũ Hà')).toBeTruthy();
});

// The first press deselects 5001 and leaves one person. The second would leave nobody, so it shows
// the message instead.
test('the last leader of a project stays chosen', async () => {
  await open({ multiSelect: true, keepTheLastItem: true, selectedEmployees: [{ id: 5001 }, { id: 5002 }] });
  await press('checkbox', /^Nguyễn Minh An/);
  await press('checkbox', /^Trần Thu Bình/);
  expect(screen.getByRole('checkbox', { name: /^Trần Thu Bình/ })).toBeChecked();
  expect(screen.getByText("You can't delete the last project manager")).toBeTruthy();
});
