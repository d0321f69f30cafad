import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { openNotification } from '@/services/navigation/openNotification';
import { getRequest, postRequest } from '@/services/rest/restClient';
import type { EmployeeShift } from '@/state';
import { DAY, serverTime } from '../../../../dev/service/company/serverTime';
import { prepareApp } from '../../../../tests/prepareApp';
import { pickTime, press } from '../../../../tests/press';
import { returnToApp } from '../../../../tests/returnToApp';
import { openedScreen, registerBlank } from '../../../../tests/startApp';
import { setWallClock } from '../../../../tests/wallClock';
import { useLeave } from './useLeave';

const { service, start } = prepareApp(
  'CREATE_REQUEST_LEAVE',
  'LEAVE_HISTORY',
  'PICKER',
  'ADD_EMPLOYEE_TO_SHIFT',
  'MODAL_CHOOSE_APPROVER',
);
beforeAll(() => registerBlank('DATE_TIME_PICKER'));

const ADD = 'POST onleave/add';
const sent = async () => (await service.calls(ADD)).map(({ fields }) => Object.fromEntries(fields));
const today = serverTime().format(DAY);

/** Everybody in these tests has a shift today. */
async function fillIn(kind: string, leaveType: RegExp, employee?: RegExp, day = today, shift = /^Ca/) {
  act(() => gotoRoute('CREATE_REQUEST_LEAVE'));
  if (employee) {
    await press(/^Employee/);
    await press(employee);
  }
  await press(/^Type/);
  await press(kind, 'radio');
  await press(/^Time off type/);
  await press(leaveType, 'radio');
  await pickTime(/^(Date|From)/, day);
  await press(/^Select shift/);
  const isPart = kind === 'Half day';
  await press(shift, isPart ? 'radio' : 'checkbox');
  if (!isPart) await press('Save');
  fireEvent.changeText(await screen.findByLabelText('Reason'), ' Con ốm ');
}

const isSent = () => waitFor(() => expect(openedScreen().name).toBe('TAB_INOUT_SHIFT'));

test('leave on a day that has some already is asked about once, and then sent all the same', async () => {
  await start();
  await fillIn('One day', /^Phép năm/);
  await service.next(ADD, { lose: 'reply' });
  await press('Send');
  await isSent();

  await fillIn('Half day', /^Phép năm/);
  await press('Send');
  await screen.findByText(`There was a day off request created on ${serverTime().format('DD/MM/YYYY')}`);
  await press('Cancel');
  expect(openedScreen().name).toBe('CREATE_REQUEST_LEAVE');
  await press('Send');
  await screen.findByText(/^There was a day off request/);
  await press('Send');
  await isSent();
  const all = await sent();
  expect(all).toHaveLength(4);
  expect(all.at(-1)).toMatchObject({
    is_force_create: 1,
    type: 2,
    from_date: today,
    to_date: today,
    start_time: expect.stringMatching(/^\d\d:\d\d$/),
    reason: 'Con ốm',
  });
});

test('unpaid leave is questioned while paid days are left, and goes to the chosen approver as leave', async () => {
  await start();
  await fillIn('One day', /^Nghỉ không lương/, /Hoàng Thu Châu/);
  await press('Send');
  await screen.findByText(/^There are still 37.5 paid days left/);
  expect(await sent()).toEqual([]);
  await press('Send anyway');
  await press('Approver level 1');
  await press(/Trần Thu Bình/);
  await press('Send');
  await isSent();
  const [first, second] = await sent();
  expect(first).toMatchObject({ type: 0, workingday_config_id: 603, user_id: 5016 });
  expect(second).toMatchObject({
    type: 'onleave',
    chosen_approval_process_approvers: [expect.objectContaining({ user_id: 5002 })],
  });
});

test.each([
  ['06:30', undefined, '08:00', '12:00'],
  ['10:00', undefined, '10:00', '14:00'],
  ['19:30', undefined, '08:00', '12:00'],
  ['10:00', '09:00', '09:00', '14:00'],
  ['06:30', '13:00', '13:00', '17:00'],
])(
  'half of a shift from 8 to 16, asked for at %s with the start %s, is %s to %s',
  (time, chosen, start_time, end_time) => {
    setWallClock(Date.parse(`${today}T${time}:00+07:00`));
    const shift = { id: 1, start_time: `${today} 08:00:00`, end_time: `${today} 16:00:00` };
    const { result } = renderHook(useLeave);
    act(() => result.current.chooseKind({ id: 2, name: 'Half day', value: 2, number_day: 0.5 }));
    act(() => result.current.chooseShifts([shift as EmployeeShift]));
    if (chosen) act(() => result.current.chooseStartTime(chosen));
    expect(result.current.values).toMatchObject({ start_time, end_time });
  },
);

test('a form that was left open overnight is for the new day, unless somebody has begun it', async () => {
  const evening = Date.parse('2027-01-05T22:00:00+07:00');
  setWallClock(evening);
  await start();
  act(() => gotoRoute('CREATE_REQUEST_LEAVE'));
  await screen.findByLabelText('Reason');
  setWallClock(evening + 10 * 3_600_000);
  act(returnToApp);
  await press(/^Type/);
  await press('One day', 'radio');
  await screen.findByRole('button', { name: /06\/01\/2027/ });
  setWallClock(evening + 34 * 3_600_000);
  act(returnToApp);
  screen.getByRole('button', { name: /06\/01\/2027/ });
});

test('leave that was begun on Tuesday goes out on Wednesday only if Tuesday is meant', async () => {
  await start();
  await fillIn('One day', /^Phép năm/);
  setWallClock(Date.parse(`${today}T23:00:00+07:00`) + 2 * 3_600_000);
  act(returnToApp);
  await press('Send');
  await screen.findByText(/That day has passed/);
  await press('Cancel');
  expect(await sent()).toEqual([]);
  await press('Send');
  await screen.findByText(/That day has passed/);
  await press('Send');
  await isSent();
  expect(await sent()).toMatchObject([{ from_date: today }]);
});

test('leave from a shift that was taken away meanwhile only goes out if people want that', async () => {
  await start();
  await fillIn('Half day', /^Phép năm/);
  const { data } = await getRequest('shift/list-employee-shift', { user_id: 1002, working_day: today });
  for (const { id } of data ?? []) await postRequest('shift/reject-shift', { user_id: 1002, id });
  await press('Send');
  await screen.findByText(/^No longer found: Ca/);
  await press('Cancel');
  expect(await sent()).toEqual([]);
});

test('leave from a shift that is only suggested goes out without a question', async () => {
  const someday = serverTime().add(90, 'day').format(DAY);
  await start();
  await fillIn('Half day', /^Phép năm/, undefined, someday, /^Ca hành chính/);
  await press('Send');
  await isSent();
  expect(await sent()).toMatchObject([{ is_recommended: 1 }]);
});

test('a notification opens the history of leave, which follows decisions, and in which what still waits can be deleted', async () => {
  await start();
  await fillIn('One day', /^Phép năm/);
  await press('Send');
  await isSent();
  await service.next('GET workingday-config/employee-list', { lose: 'request' });
  act(() => openNotification({ activity: 'LEAVE_HISTORY' }));
  await press('Retry');
  await screen.findByText('1 day, 0 hours');
  const approved = { id: 1, name: 'Phép năm', status: { value: 1, name: 'Đã duyệt' } };
  await service.next('GET workingday-config/employee-list', { body: { data: [approved] } });
  act(returnToApp);
  await screen.findByText('Đã duyệt');
  act(returnToApp);
  await press('Delete');
  await press('Agree');
  await screen.findByText('You have not asked for leave yet');
});
