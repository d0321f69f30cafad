import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { refresh } from '@/records/refresh';
import { dayjs } from '@/services/dates/dayjs';
import { gotoRoute } from '@/services/navigation';
import { openNotification } from '@/services/navigation/openNotification';
import { postRequest } from '@/services/rest/restClient';
import { goBack } from '../../../../tests/dialogHost';
import { prepareApp } from '../../../../tests/prepareApp';
import { pickTime, press } from '../../../../tests/press';
import { returnToApp } from '../../../../tests/returnToApp';
import { openedScreen, registerBlank } from '../../../../tests/startApp';
import { setWallClock } from '../../../../tests/wallClock';
import { changeTimes, countHours, readTimes, toPeriod } from './overtime';

const ADD = 'POST allowance/add-employee-allowance';
const { service, start } = prepareApp(
  'ALLOWANCE',
  'ADD_ALLOWANCE',
  'ADD_TIME_WORK',
  'ADD_NEW_TIME_WORK',
  'PICKER',
  'MODAL_CHOOSE_APPROVER',
  'ADD_EMPLOYEE_TO_SHIFT',
);
beforeAll(() => registerBlank('DATE_TIME_PICKER'));
const user = userEvent.setup();
const month = { employeeInfo: { id: 5001 }, currMonth: dayjs().month(), currYear: dayjs().year() };

async function openKind(id: number) {
  await start();
  act(() =>
    openNotification({ activity: 'ALLOWANCE', data: { ...month, data: { id, allowance_name: 'Khác' } } }),
  );
  await screen.findByRole('heading', { name: 'Khác' });
}
async function fillIn() {
  await press('Add');
  await press(/^Reason/);
  await press('Đồng phục', 'radio');
}

test('going back does not throw away the reason of a new allowance', async () => {
  await openKind(702);
  await fillIn();
  goBack();
  await press('Keep editing');
  expect(openedScreen().name).toBe('ADD_ALLOWANCE');
});

test('an allowance is only entered for a day that has passed meanwhile if that day is meant', async () => {
  await openKind(702);
  await fillIn();
  setWallClock(dayjs().endOf('day').add(1, 'hour').valueOf());
  await press('Add');
  await screen.findByText(/That day has passed/);
  expect(await service.calls(ADD)).toEqual([]);
  await press('Add');
  await waitFor(() => expect(openedScreen().name).toBe('ALLOWANCE'));
});

test('an allowance whose answer is lost is entered once, unless it is a colleague’s that has come', async () => {
  await openKind(702);
  await fillIn();
  await service.next(ADD, { lose: 'reply' });
  await press('Add');
  await screen.findByText(/added since: Đồng phục × 1 Is it yours/);
  await press('Yes');
  await waitFor(() => expect(openedScreen().name).toBe('ALLOWANCE'));
  expect(await service.calls(ADD)).toHaveLength(1);

  // There is one like it already, but it is not this one.
  await fillIn();
  await service.next(ADD, { lose: 'request' });
  await press('Add');
  await screen.findByText(/^Your last try got no answer, and is not in the list/);
  await press('Cancel');

  // A colleague enters another one.
  const { employeeInfo, currMonth, currYear } = month;
  const own = { user_id: employeeInfo.id, month: currMonth + 1, year: currYear };
  await service.next('GET allowance/employee-allowance', {
    body: { data: [{ ...own, id: 99_999, allowance_name: 'Mũ', quantity: 1 }] },
    times: 2,
  });
  await press('Add');
  await screen.findByText(/added since: Mũ × 1 Is it yours/);
  await press('No, send mine');
  await waitFor(() => expect(openedScreen().name).toBe('ALLOWANCE'));
  expect(await service.calls(ADD)).toHaveLength(3);
});

test('what a colleague has entered too is only entered a second time if the manager wants both', async () => {
  const user_id = month.employeeInfo.id;
  const day = dayjs().format('YYYY-MM-DD');
  const own = { user_id, month: month.currMonth + 1, year: month.currYear };
  const times = { start_time: `${day} 18:00`, end_time: `${day} 20:00` };

  async function checkAsks(path: string, name: RegExp) {
    const count = async () => (await service.calls(`POST ${path}`)).length;
    const before = await count();
    await press('Add');
    await screen.findByText(name);
    await press('Cancel');
    expect(await count()).toBe(before);
    await press('Add');
    await press('Send');
    await waitFor(async () => expect(await count()).toBe(before + 1));
  }
  await openKind(702);
  await fillIn();
  await postRequest('allowance/add-employee-allowance', {
    ...own,
    allowance_id: 721,
    quantity: 1,
    amount: 180_000,
    allowance_day: day,
  });
  await checkAsks('allowance/add-employee-allowance', /already been added: Đồng phục × 1 Do you/);

  act(() => gotoRoute('ADD_NEW_TIME_WORK', { employeeInfo: month.employeeInfo }));
  await pickTime(/^Start at/, '19:30');
  await pickTime(/^End at/, '21:00');
  await postRequest('allowance/add-employee-overtime', { user_id, ...times, status_value: 0 });
  await checkAsks('allowance/add-employee-overtime', /already been added: 18:00 - 20:00, /);
});

test('people are asked once about overtime that overlaps, also if they have to say who approves it', async () => {
  const OVERTIME = 'allowance/add-employee-overtime';
  const day = dayjs().format('YYYY-MM-DD');
  const times = { start_time: `${day} 18:00`, end_time: `${day} 20:00` };
  await start();
  await postRequest(OVERTIME, { user_id: 5001, ...times, status_value: 0 });
  act(() => gotoRoute('ADD_NEW_TIME_WORK', { employeeInfo: month.employeeInfo }));
  await pickTime(/^Start at/, '19:30');
  await pickTime(/^End at/, '21:00');
  await service.next(`POST ${OVERTIME}`, {
    body: { data: { is_choosing_approvers_required: 1, steps: [{ step_index: 0 }] } },
  });
  await press('Add');
  await screen.findByText(/already been added: 18:00 - 20:00, /);
  await press('Send');
  await press(/^Approver level 1/);
  await press(/Trần Thu Bình/);
  await service.next(`POST ${OVERTIME}`, { lose: 'reply' });
  await press('Send');
  await waitFor(() => expect(openedScreen().name).toBe('TAB_INOUT_SHIFT'));
  expect(await service.calls(`POST ${OVERTIME}`)).toHaveLength(3);
});

test('only how often an entry counts can be changed, and the sum follows', async () => {
  await openKind(702);
  await press(/^Đồng phục/);
  await press('More');
  await press('Edit');
  await user.clear(screen.getByLabelText('Times'));
  await user.type(screen.getByLabelText('Times'), '2.5');
  expect(screen.getByText('360,000')).toBeOnTheScreen();
  await press('Save');
  await waitFor(() => expect(screen.getAllByText('- 360,000')).toHaveLength(2));
  const [update] = await service.calls('POST allowance/update-employee-allowance');
  expect(update?.fields).toEqual([
    ['id', expect.any(Number)],
    ['quantity', 2],
  ]);
});

test('an entry that doesn’t say how often it counts does so once, and leaves the total to the others', async () => {
  const entry = { allowance_name: 'Mũ', amount: 50_000, month: 1, year: 2027 };
  await service.next('GET allowance/employee-allowance', {
    body: {
      data: [
        { ...entry, id: 1, quantity: 2 },
        { ...entry, id: 2, quantity: null },
      ],
    },
  });
  await openKind(701);
  await screen.findByText('1/2027 · Times: 1');
  expect(screen.getByText('150,000')).toBeOnTheScreen();
});

test('an entry that was recorded with a half keeps it, unless another number is typed', async () => {
  const { employeeInfo, currMonth, currYear } = month;
  await openKind(702);
  const body = {
    allowance_id: 721,
    quantity: 2.5,
    amount: 180_000,
    allowance_day: '2026-12-30',
    user_id: employeeInfo.id,
    month: currMonth + 1,
    year: currYear,
  } as const;
  await postRequest('allowance/add-employee-allowance', body);
  act(refresh);
  await press(/450,000/);
  expect(screen.getAllByText('450,000')).toHaveLength(1);
  await press('More');
  await press('Edit');
  await press('Save');
  await waitFor(() => expect(openedScreen().name).toBe('ALLOWANCE'));
  const [update] = await service.calls('POST allowance/update-employee-allowance');
  expect(update?.fields).toContainEqual(['quantity', 2.5]);
});

test('overtime whose answer is lost is entered once, and is then in the list, from which it can be deleted', async () => {
  await start();
  act(() => openNotification({ activity: 'ADD_TIME_WORK', data: month }));
  await screen.findByText(`${month.currMonth + 1}/${month.currYear}`);
  await press('Add');
  await press('Add');
  expect(screen.getAllByText('End time must be later than start time')).toHaveLength(2);
  await pickTime(/^Start at/, '18:00');
  await pickTime(/^End at/, '20:45');
  await service.next('POST allowance/add-employee-overtime', { lose: 'reply' });
  await press('Add');
  await press(/18:00 - 20:45/);
  expect(await service.calls('POST allowance/add-employee-overtime')).toHaveLength(1);
  await press('More');
  await press('Delete');
  await press('Agree');
  await waitFor(() => expect(screen.queryByText(/18:00 - 20:45/)).not.toBeOnTheScreen());
});

test('overtime that a colleague has corrected is only replaced if the manager says so', async () => {
  await start();
  const entry = { id: 27_000, start_time: '2026-12-30 18:00:00', end_time: '2026-12-30 20:00:00' };
  const byOthers = { ...entry, end_time: '2026-12-30 22:00:00' };
  act(() => gotoRoute('ADD_NEW_TIME_WORK', { employeeInfo: { id: 5001 }, itemTimeWork: entry }));
  await press('More');
  await press('Edit');
  await pickTime(/^Start at/, '17:00');
  await service.next('GET allowance/list-employee-overtime', { body: { data: [byOthers] } });
  await service.next('POST allowance/update-employee-overtime', { body: { data: byOthers } });
  await press('Save');
  await screen.findByText(/Time: 18:00 - 22:00, 30\/12\/2026/);
  await press('Keep theirs');
  await screen.findByRole('button', { name: /^End at, 22:00/ });
  await pickTime(/^Start at/, '17:00');
  await service.next('GET allowance/list-employee-overtime', { body: { data: [byOthers] } });
  await press('Save');
  await waitFor(() => expect(openedScreen().name).not.toBe('ADD_NEW_TIME_WORK'));
  const [update] = await service.calls('POST allowance/update-employee-overtime');
  const times = { start_time: '2026-12-30 17:00', end_time: '2026-12-30 22:00' };
  expect(Object.fromEntries(update?.fields ?? [])).toMatchObject(times);
});

test('overtime that has moved to another month without an answer is still there to be saved', async () => {
  await start();
  const day = dayjs().format('YYYY-MM-DD');
  const body = {
    user_id: 5001,
    start_time: `${day} 18:00`,
    end_time: `${day} 20:00`,
    status_value: 0,
  } as const;
  await postRequest('allowance/add-employee-overtime', body);
  act(() => openNotification({ activity: 'ADD_TIME_WORK', data: month }));
  await press(/18:00 - 20:00/);
  await press('More');
  await press('Edit');
  await pickTime(/^Date/, '2026-03-02');
  await service.next('POST allowance/update-employee-overtime', { lose: 'reply' });
  await press('Save');
  await waitFor(() => expect(openedScreen().name).toBe('ADD_TIME_WORK'));
});

test('overtime of which only the type was chosen before midnight stays that of the evening', async () => {
  const evening = Date.parse('2027-01-05T22:00:00+07:00');
  setWallClock(evening);
  await start();
  act(() => gotoRoute('ADD_NEW_TIME_WORK', { employeeInfo: { id: 5001 } }));
  await press(/^OT type/);
  await press(/^Ngày thường/, 'radio');
  setWallClock(evening + 10 * 3_600_000);
  act(returnToApp);
  screen.getByRole('button', { name: /^Date, 05\/01\/2027/ });
  screen.getByRole('button', { name: /^Start at, 22:00/ });
});

test('overtime that was not entered can be entered in another month', async () => {
  await start();
  act(() => gotoRoute('ADD_NEW_TIME_WORK', { employeeInfo: { id: 5001 } }));
  await pickTime(/^Start at/, '18:00');
  await pickTime(/^End at/, '20:45');
  await service.next('POST allowance/add-employee-overtime', { lose: 'request' });
  await press('Add');
  await press('Cancel');
  await pickTime(/^Date/, '2026-03-02');
  await press('Add');
  await press('Send');
  await waitFor(() => expect(openedScreen().name).not.toBe('ADD_NEW_TIME_WORK'));
  expect(await service.calls('POST allowance/add-employee-overtime')).toHaveLength(2);
});

test('a notification that doesn’t say whose entries it means opens nothing', async () => {
  await start();
  const before = openedScreen().name;
  act(() => openNotification({ activity: 'ALLOWANCE', data: { ...month, employeeInfo: undefined } }));
  act(() => openNotification({ activity: 'ADD_TIME_WORK', data: { ...month, currMonth: 12 } }));
  expect(openedScreen().name).toBe(before);
  act(() => gotoRoute('pop'));
});

const night = { id: 1, start_time: '2026-12-30 22:00:00', end_time: '2026-12-31 01:00:00', overtime_hour: 3 };
test.each([
  ['an evening counts in whole hours', '18:00', '20:45', undefined, '2027-01-05 20:45', 2],
  ['half an hour is none', '18:00', '18:30', undefined, '2027-01-05 18:30', 0],
  ['a new entry can’t pass midnight', '22:00', '01:00', undefined, '2027-01-05 01:00', 0],
  ['a night stays one on another day', '22:00', '01:00', night, '2027-01-06 01:00', 3],
  ['a night with another end doesn’t', '22:00', '23:30', night, '2027-01-05 23:30', 1],
])('overtime: %s', (_, from, to, entry, end_time, hours) => {
  const recorded = readTimes(entry);
  const times = changeTimes(recorded, { day: '2027-01-05', start: from, end: to }, recorded);
  expect(toPeriod(times)).toEqual({ start_time: `2027-01-05 ${from}`, end_time });
  expect(countHours(times, entry)).toBe(hours);
});
