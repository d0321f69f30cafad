import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { App } from '@/app/App';
import { registerScreens } from '@/app/screens';
import { loadScreen } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { gotoRoute } from '@/services/navigation';
import { actions, type Employee } from '@/state';
import { signIns } from '../../../../dev/service/signIns';
import { createTokens } from '../../../../dev/service/tokens';
import { settle } from '../../../../tests/dialogHost';
import { press } from '../../../../tests/press';
import { returnToApp } from '../../../../tests/returnToApp';
import { useStandIn } from '../../../../tests/standIn';
import { openedScreen, registerBlank, startApp } from '../../../../tests/startApp';

/** Chooses what the dialog begins with. */
jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: {
    open: ({ value, onValueChange }: { value: Date; onValueChange: (event: object, chosen: Date) => void }) =>
      onValueChange({}, value),
  },
}));

const service = useStandIn();
const user = userEvent.setup();
const type = async (label: string, text: string) => {
  const field = await screen.findByLabelText(label);
  await user.clear(field);
  await user.type(field, text);
};

beforeAll(async () => {
  registerScreens();
  registerBlank('TAB_INOUT_SHIFT');
  await Promise.all(
    ['TAB_EMPLOYEES', 'ADD_EMPLOYEE', 'PICKER', 'CHOOSE_COUNTRY', 'DATE_TIME_PICKER', 'GENERAL_FILTER'].map(
      loadScreen,
    ),
  );
});

/** Opens the list of employees as the user with this phone number. */
async function openTab(phone: string = signIns.manager, kept = {}) {
  const store = await startApp({ api_token: createTokens(phone).api_token, kept });
  render(<App store={store} />);
  await user.press(await screen.findByRole('tab', { name: 'Employees' }));
  await screen.findByRole('button', { name: /^Nguyễn Minh An/ });
  await settle();
  return store;
}

const openNew = async () => {
  await press('Add');
  await press('Add employee');
};

/** The fields of the last such call, once it has been made. */
const sent = (call: string) =>
  waitFor(async () => {
    const last = (await service.calls()).findLast(one => one.call === call);
    if (!last) throw new Error(`Not called yet: ${call}`);
    return Object.fromEntries(last.fields);
  });

test('a manager adds somebody, changes and deletes them, and the list follows', async () => {
  await openTab();
  // The employee gets a code all the same.
  await service.next('GET element/get-last-item', { lose: 'request' });
  await openNew();
  await press('Add');
  await screen.findByText('Please enter the full name');
  await type('Full name', 'Lý Mai');
  expect(screen.queryByText('Please enter the full name')).toBeNull();
  await press('Details');
  await press('Region');
  await press('Miền Nam', 'radio');
  await press('Branch');
  await press('Thủ Đức', 'radio');
  await press('Add');
  await press(/^Lý Mai/);
  expect(await sent('POST employee/create-employee')).toMatchObject({
    name: 'Lý Mai',
    identification: 'NV5061',
    region_id: 31,
    branch_id: 12,
    department_id: null,
    group_id: null,
  });

  const countLoads = async () => (await service.calls('GET employee/list')).length;
  const loads = await countLoads();
  await type('Full name', 'Lý Mai Lan');
  await press('Save');
  await press(/^Lý Mai Lan/);
  expect(await countLoads()).toBe(loads);
  await press('Delete employee');
  await press('Agree');
  await waitFor(() => expect(openedScreen().name).toBe('TAB_EMPLOYEES'));
  await waitFor(() => expect(screen.queryByRole('button', { name: /^Lý Mai/ })).not.toBeOnTheScreen());
});

test('who was moved to another branch leaves the list of the old one', async () => {
  await openTab();
  await press('Filter');
  await press('Branch', 'tab');
  await press('Thủ Đức', 'radio');
  await press('Apply Filters');
  await press(/^Hồ Thu Giang/);
  await press(/^Branch/);
  await press('Quận 1', 'radio');
  await press('Save');
  await waitFor(() => expect(openedScreen().name).toBe('TAB_EMPLOYEES'));
  await waitFor(() => expect(screen.queryByRole('button', { name: /^Hồ Thu Giang/ })).not.toBeOnTheScreen());
});

test('two managers who add people at once give each a code of their own, and a lost answer adds nobody twice', async () => {
  await openTab();
  await openNew();
  await type('Full name', 'Lý Mai');
  const headers = {
    Authorization: `Bearer ${service.tokens('manager').api_token}`,
    'Content-Type': 'application/json',
  };
  const body = JSON.stringify({ name: 'Vũ Hà', identification: 'NV5061' });
  await fetch(`${service.url}/api/v4/employee/create-employee`, { method: 'POST', headers, body });

  await service.next('POST employee/create-employee', { lose: 'reply' });
  await service.next('GET employee/list', { delay: 1 });
  await service.next('GET employee/list', { lose: 'request' });
  await press('Add');
  await press('OK');
  await press('Add');
  await screen.findByRole('button', { name: /^Lý Mai/ });
  const added = await service.calls('POST employee/create-employee');
  expect(added.map(({ fields }) => Object.fromEntries(fields).identification)).toEqual(['NV5061', 'NV5062']);
});

test('nobody whom a colleague has added meanwhile is added again without a question', async () => {
  await openTab();
  await openNew();
  await type('Full name', 'Lý Mai');
  await type('Email', 'mai@example.com');
  const mai = { name: 'Lý Mai', email: 'mai@example.com', identification: 'NV5061' };
  await service.postAs('leadsBranch', 'employee/create-employee', mai);
  await press('Add');
  await screen.findByText(/already been added:\s+Lý Mai/);
  await press('Cancel');
  expect(await service.calls('POST employee/create-employee')).toHaveLength(1);
});

test('nobody is asked about somebody who only has the same name', async () => {
  await openTab();
  await service.postAs('leadsBranch', 'employee/create-employee', {
    name: 'Lý Mai',
    identification: 'NV5061',
  });
  await openNew();
  await type('Full name', 'Lý Mai');
  await press('Add');
  await waitFor(() => expect(openedScreen().name).toBe('TAB_EMPLOYEES'));
  expect(await service.calls('POST employee/create-employee')).toHaveLength(2);
});

const record = {
  id: 5001,
  name: 'Nguyễn Minh An',
  identification: 'NV1001',
  phone: '+84901000001',
  phone_code: 84,
  email: 'an@example.com',
  birthday: '1981-05-12 00:00:00',
  branch_obj: { id: 11, name: 'Quận 1' },
  salary: 0,
  identify: { identify_card: '079', identify_date: '2020-01-02 00:00:00' },
  other_info: { religion: 'Không', is_married: 1, educational_level_obj: { id: 4 } },
  payroll_config_obj: { id: 8 },
  bank: { id: 9, bank_account: '0011' },
  time_keeper: { mobile: [{ id: 3, name: 'Galaxy A54', os: 'Android' }] },
};

test('a save sends back the whole record as it is by then, with only the edited fields changed', async () => {
  await openTab();
  await service.next('GET employee/detail', { lose: 'request' });
  await press(/^Nguyễn Minh An/);
  await screen.findByRole('button', { name: 'Retry' });
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();

  await service.next('GET employee/detail', { body: { data: record } });
  await press('Retry');
  await type('Address', '5 Lê Lợi');
  const byOthers = { ...record, email: 'moi@example.com', address: 'Elsewhere' };
  await service.next('GET employee/detail', { body: { data: byOthers }, times: 2 });
  await service.next('POST employee/update-employee', { body: { message: 'OK' } });
  await press('Save');
  await screen.findByText(/Elsewhere/);
  await press('Replace');
  expect(await sent('POST employee/update-employee')).toMatchObject({
    id: 5001,
    identification: 'NV1001',
    phone: '901000001',
    phone_code: '84',
    email: 'moi@example.com',
    address: '5 Lê Lợi',
    birthday: '1981-05-12 00:00:00',
    branch_id: 11,
    region_id: 31,
    salary: null,
    identify_card: '079',
    identify_date: '2020-01-02',
    religion: 'Không',
    is_married: 1,
    educational_level_id: 4,
    payroll_config_id: 8,
    bank_account: '0011',
  });
  await waitFor(() => expect(openedScreen().name).toBe('TAB_EMPLOYEES'));
  await settle();
});

test('who has left their only change to others closes the form without a question', async () => {
  await openTab();
  await service.next('GET employee/detail', { body: { data: record } });
  await press(/^Nguyễn Minh An/);
  await type('Address', '5 Lê Lợi');
  const byOthers = { ...record, address: 'Elsewhere' };
  await service.next('GET employee/detail', { body: { data: byOthers }, times: 2 });
  await press('Save');
  await press('Keep theirs');
  await screen.findByDisplayValue('Elsewhere');
  await press('Back');
  await waitFor(() => expect(openedScreen().name).toBe('TAB_EMPLOYEES'));
});

test.each([
  ['a code that was cleared is not replaced', 'NV1001', ''],
  ['whoever has had none gets one', '', 'NV5061'],
])('%s', async (_, identification, saved) => {
  await openTab();
  await service.next('GET employee/detail', { body: { data: { ...record, identification } }, times: 2 });
  await press(/^Nguyễn Minh An/);
  await type('Address', '5 Lê Lợi');
  if (identification) await user.clear(screen.getByLabelText('ID'));
  await press('Save');
  expect(await sent('POST employee/update-employee')).toMatchObject({ identification: saved });
});

test('a generated phone number stays hidden when another country is chosen for the real one', async () => {
  await openTab();
  await service.next('GET employee/detail', { body: { data: { ...record, phone: '+841112345678901' } } });
  await press(/^Nguyễn Minh An/);
  expect((await screen.findByLabelText('Phone number')).props.value).toBe('');
  await press(/\+84/);
  await press(/^Afghanistan/);
  expect(screen.getByLabelText('Phone number').props.value).toBe('');
});

test('somebody of 70 keeps their birthday when it is only confirmed', async () => {
  await openTab();
  await service.next('GET employee/detail', {
    body: { data: { ...record, birthday: '1956-05-12 00:00:00' } },
  });
  await press(/^Nguyễn Minh An/);
  await press('Birthday, 12/05/1956');
  await screen.findByRole('button', { name: 'Birthday, 12/05/1956' });
});

test('who saves an employee whom somebody has deleted is told once', async () => {
  await openTab();
  await press(/^Nguyễn Minh An/);
  await type('Address', '5 Lê Lợi');
  await service.next('GET employee/detail', { status: 404 });
  await press('Save');
  await screen.findByText('This is no longer there.');
  await press('OK');
  expect(screen.queryByText(/no longer there/)).toBeNull();
  expect(openedScreen().name).toBe('ADD_EMPLOYEE');

  await service.next('GET employee/detail', { status: 404 });
  act(returnToApp);
  await screen.findByText('This is no longer there.');
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();
  await press('Back');
  await screen.findByRole('tab', { name: 'Employees' });
});

test('a removed phone leaves the list, and what was typed stays', async () => {
  await openTab();
  await service.next('GET employee/detail', { body: { data: record } });
  await press(/^Nguyễn Minh An/);
  await type('Address', '5 Lê Lợi');
  await press('Devices', 'tab');
  await service.next('POST employee/delete-mobile-timekeeper', { body: {} });
  await service.next('GET employee/detail', {
    body: { data: { ...record, email: 'new@example.com', address: 'Elsewhere', time_keeper: null } },
  });
  await press('Delete: Galaxy A54');
  await press('Agree');
  await screen.findByText('No login devices');
  await press('Information', 'tab');
  await screen.findByDisplayValue('new@example.com');
  expect(screen.getByLabelText('Address').props.value).toBe('5 Lê Lợi');
});

test('whoever has not come yet is invited again once', async () => {
  await openTab();
  await press(/^Phạm Ngọc Dương/);
  await service.next('POST employee/send-invitation-email', { status: 500 });
  await press('Invite again');
  await screen.findByText(/^Something went wrong while connecting/);
  await press('Invite again');
  await screen.findByText('Invitation sent again');
  expect(screen.getByRole('button', { name: 'Invite again' })).toBeDisabled();
});

test('who leads a branch sees and adds only its people', async () => {
  await openTab(signIns.leadsBranch);
  expect(screen.queryByRole('button', { name: /^Trần Thu Bình/ })).toBeNull();
  await openNew();
  await press('Details');
  expect(screen.queryByRole('button', { name: 'Branch' })).toBeNull();
  await type('Full name', 'Lý Mai');
  await press('Add');
  await screen.findByRole('button', { name: /^Lý Mai/ });
  expect(await sent('POST employee/create-employee')).toMatchObject({ region_id: 31, branch_id: 11 });
});

test('an employee only reads', async () => {
  const store = await openTab();
  const { organization } = store.getState().user;
  if (!organization) throw new Error('The workplace is missing');
  act(() => void store.dispatch(actions.setUserOrganization({ ...organization, client_role: 'EMPLOYEE' })));
  await press(/^Nguyễn Minh An/);
  expect(await screen.findByLabelText('Full name')).toBeDisabled();
  expect(screen.getByRole('button', { name: /^Access group/ })).toBeDisabled();
  for (const name of ['Save', 'Delete employee', /^Region/, /^Branch/])
    expect(screen.queryByRole('button', { name })).toBeNull();
});

test('the first new employee of a workplace counts as one of its first steps', async () => {
  await openTab(signIns.manager, { ADD_NEW_EMPLOYEE: '1' });
  await openNew();
  await type('Full name', 'Lý Mai');
  await press('Add');
  await waitFor(() => expect(openedScreen().name).toBe('TAB_INOUT_SHIFT'));
  expect(await sent('POST employee/create-employee')).toMatchObject({ onboarding_code: 'ADD_NEW_EMPLOYEE' });
  expect(await storage.getItem('ADD_NEW_EMPLOYEE')).toBeNull();
});

test('several are handed over by ascending id, whatever the order of the presses', async () => {
  await openTab();
  const chosen: (readonly Employee[])[] = [];
  const onMultiSelectDone = (employees: readonly Employee[]) => void chosen.push(employees);
  act(() => gotoRoute('ADD_EMPLOYEE_TO_SHIFT', { multiSelect: true, onMultiSelectDone }));
  await press(/^Lê Gia Châu/, 'checkbox');
  await press(/^Nguyễn Minh An/, 'checkbox');
  await press('Select');
  expect(chosen.map(employees => employees.map(({ id }) => id))).toEqual([[5001, 5003]]);
});

test('whoever waits to be let in shows above the list to managers', async () => {
  registerBlank('APPROVAL_SHARE_LINK_REQUEST');
  await openTab();
  await press(/^2 invite link requests/);
  expect(openedScreen().name).toBe('APPROVAL_SHARE_LINK_REQUEST');
});
