/*
 * Follows the screens on which people take shifts, give them back and clock them, against a test
 * service. service.next settles how a coming call is answered, so it stands before the step that
 * makes the call. An answer can be refused, replaced or lost; after a lost reply the service has
 * still done the work, and the screen has to find that out from a list. postRequest changes data
 * without the screen knowing, and setWallClock with returnToApp plays somebody coming back later.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { readStatus } from '@/effects/clock/readStatus';
import { gotoRoute } from '@/services/navigation';
import { openNotification } from '@/services/navigation/openNotification';
import { postRequest } from '@/services/rest/restClient';
import { actions } from '@/state';
import { DAY, serverTime } from '../../../../dev/service/company/serverTime';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { returnToApp } from '../../../../tests/returnToApp';
import { openedScreen } from '../../../../tests/startApp';
import { setWallClock } from '../../../../tests/wallClock';

// Jest moves these calls above the imports, so the factories load their modules themselves instead
// of using imported names.
jest.mock('@/platform/files/formData', () => jest.requireActual('@/platform/files/formData.web'));
jest.mock('@/platform/position', () => require('../../../../tests/position'));

const { service, start, openAs } = prepareApp(
  'TAB_REGISTER_SHIFT',
  'DETAIL_OPEN_SHIFT',
  'EMPLOYEES_DAY_SHIFT_LIST',
);
const user = userEvent.setup();

/** The first day's shift of that name, as people read it. */
const findShift = async (name: string) => {
  // The same shift is offered on several days, so several checkboxes can match, and the first is
  // taken. The name goes into the pattern as it is, so it must not hold characters that mean
  // something in a regular expression.
  const [first] = await screen.findAllByRole('checkbox', { name: new RegExp(`^${name}`) });
  if (!first) throw new Error(`There is no ${name}`);
  return first;
};
async function pressShift(name: string, answer: string) {
  await user.press(await findShift(name));
  await press(answer);
}

describe('regular shifts', () => {
  beforeEach(async () => {
    await start();
    act(() => gotoRoute('TAB_REGISTER_SHIFT'));
  });

  test('are taken and given back, and count at once who works in them', async () => {
    await findShift('Ca đêm');
    // A refusal leaves nothing registered: the count must still be 0 once the message is closed.
    await service.next('POST shift/register-shift', { body: { error_code: 5, message: 'Ca đã đủ người' } });
    await pressShift('Ca đêm', 'Yes');
    await press('OK');
    expect(await findShift('Ca đêm')).toHaveTextContent(/0 people/);

    // The registration is made, but its reply gets lost. The screen must learn from the list that
    // the slot is taken, and then show 1 person and a tick as if the reply had come.
    await service.next('POST shift/register-shift', { lose: 'reply' });
    await pressShift('Ca đêm', 'Yes');
    await waitFor(async () => expect(await findShift('Ca đêm')).toHaveTextContent(/1 person/));
    expect(await findShift('Ca đêm')).toBeChecked();
    await screen.findByText('You have selected the shift');
    // The same press on a slot that is taken gives it back, which goes to reject-shift instead of
    // register-shift.
    await pressShift('Ca đêm', 'Yes');
    await waitFor(async () => expect(await findShift('Ca đêm')).not.toBeChecked());
    expect(await service.calls('POST shift/reject-shift')).toHaveLength(1);
  });

  test('are said to be open to doubt if neither the answer nor the list tells who has them', async () => {
    await findShift('Ca đêm');
    await service.next('POST shift/register-shift', { lose: 'reply' });
    // With the list lost as well, there is no way left to tell whether the registration went
    // through, so the screen must say so instead of claiming either.
    await service.next('GET shifts/for-register', { lose: 'reply' });
    await pressShift('Ca đêm', 'Yes');
    await screen.findByText(/not known whether this has been done/);
    await press('OK');
    // The service did register the shift, and a later load of the list brings the tick.
    await waitFor(async () => expect(await findShift('Ca đêm')).toBeChecked());
  });

  test('can’t be changed once they are confirmed, or if they are standard', async () => {
    await user.press(await findShift('Ca tối'));
    await screen.findByText(/has been confirmed/);
    await press('OK');
    expect(await findShift('Ca hành chính')).toBeDisabled();
    expect(await service.calls('POST shift/register-shift')).toEqual([]);
  });
});

test('a shift whose clocks show another time names its time zone', async () => {
  await openAs('employee', () => gotoRoute('TAB_REGISTER_SHIFT'));
  expect(await findShift('Trực tổng đài')).toHaveTextContent(/Asia\/Tokyo \(GMT\+09:00\)/);
  expect(await findShift('Ca đêm')).not.toHaveTextContent(/GMT/);
});

test('weeks end at the workplace’s limit, which is asked for again if it is missing', async () => {
  await start();
  // The first request for the limit fails. The refusal further down can name a last week only if
  // the setting was asked for again.
  await service.next('GET setup/clock-setting', { status: 500 });
  act(() => gotoRoute('TAB_REGISTER_SHIFT'));
  await findShift('Ca đêm');
  await press('Previous week');
  await screen.findByText(/earlier week/);
  // Four presses start from the first week. Three of them lead to new weeks and the last is
  // refused, so the list is asked for four different weeks, not five.
  for (let week = 2; week <= 5; week++) {
    await press('Next week');
    await findShift('Ca đêm');
  }
  await screen.findByText(/only register up to week/);
  const weeks = (await service.calls('GET shifts/for-register')).map(({ query }) => query.week_of_year);
  expect(new Set(weeks).size).toBe(4);
});

test('who comes back finds the shifts as planned by then, and on Monday those of the week after', async () => {
  // One minute before Monday. The open shifts begin with the running week, 4 to 10 January, the
  // regular ones with the week after, 11 to 17 January.
  const sunday = Date.parse('2027-01-10T23:59:00+07:00');
  setWallClock(sunday);
  await start();
  act(() => gotoRoute('TAB_REGISTER_SHIFT'));
  await press('Open shifts', 'tab');
  await screen.findByText('4 - 10 Jan, 2027');
  await press('Regular shifts', 'tab');
  expect(await findShift('Ca đêm')).not.toBeChecked();
  const [asked] = await service.calls('GET shifts/for-register');
  const slot = { shift_id: 104, working_day: '2027-01-11' };
  // Registers the slot past the screen, as another device would. The query of the screen's own
  // list call is reused so that the user, branch and week are the same.
  await postRequest('shift/register-shift', { ...asked?.query, ...slot });
  act(returnToApp);
  await waitFor(async () => expect(await findShift('Ca đêm')).toBeChecked());

  screen.getByText('11 - 17 Jan, 2027');
  // Two minutes later it is 00:01 on Monday, so both tabs move on by a week: the regular shifts to
  // 18 January, the open ones to 11 January.
  setWallClock(sunday + 120_000);
  act(returnToApp);
  screen.getByText('18 - 24 Jan, 2027');
  await press('Open shifts', 'tab');
  screen.getByText('11 - 17 Jan, 2027');
});

test('whoever takes an open shift, even without an answer, is named to managers, who may delete it', async () => {
  await start();
  const working_day = serverTime().add(1, 'day').format(DAY);
  const data = {
    id: 2,
    working_day,
    start_time: `${working_day} 07:00`,
    end_time: `${working_day} 12:00`,
  };
  // With the list failing, the page has just the data of the notification to show. From 07:00 to
  // 12:00 it can still work out 5 h, but it knows no number of employees and must leave that out.
  await service.next('GET open-shift-registeration/list', { status: 500 });
  act(() => void openNotification({ activity: 'DETAIL_OPEN_SHIFT', data, is_register: 1 }));
  await screen.findByText('5 h');
  expect(screen.queryByText('Number of employees')).toBeNull();
  // The request is carried out and its reply lost; the page must close all the same.
  await service.next('POST open-shift-registeration/create', { lose: 'reply' });
  await press('Shift request');
  await waitFor(() => expect(openedScreen().name).not.toBe('DETAIL_OPEN_SHIFT'));

  // Opened without is_register, the same shift shows the side of managers, with the names of those
  // registered and the button to delete it. The name found here proves that the request above was
  // carried out.
  act(() => gotoRoute('DETAIL_OPEN_SHIFT', { data }));
  await screen.findByText('Trần Thu Bình');
  await press('Delete');
  await screen.findByText(/1 employee has registered/);
  await press('Agree');
  await waitFor(() => expect(openedScreen().name).not.toBe('DETAIL_OPEN_SHIFT'));
});

test('an open shift is not deleted before one has read who has taken it since it was opened', async () => {
  await start();
  const working_day = serverTime().format(DAY);
  act(() => gotoRoute('DETAIL_OPEN_SHIFT', { data: { id: 1, working_day, start_time: '', end_time: '' } }));
  await screen.findByText('0 / 5');
  await press('Delete');
  // Somebody takes the shift while the question is open. What was agreed to was a shift with
  // nobody on it, so the deletion must be refused, the count go from 0 to 1, and the next question
  // mention the employee.
  await postRequest('open-shift-registeration/create', { open_shift_id: 1 });
  await press('Agree');
  await screen.findByText(/^Somebody else has changed this/);
  await press('OK');
  await screen.findByText('1 / 5');
  await press('Delete');
  await screen.findByText(/1 employee has registered/);
});

test('whoever has taken an open shift is told so, also if nothing could be found out at first', async () => {
  await start();
  act(() => gotoRoute('TAB_REGISTER_SHIFT', { initTab: 1 }));
  await press(/^Ca tối/);
  await service.next('POST open-shift-registeration/create', { lose: 'reply' });
  // The first look at who is registered fails too, so the page can't settle the matter at once and
  // has to find it out by asking again.
  await service.next('GET open-shift-registeration/registered-employee-list', { lose: 'request' });
  await press('Shift request');
  await screen.findByText('You are registered for this shift');
});

test('an open shift that others have filled meanwhile is not offered any more', async () => {
  await start();
  act(() => gotoRoute('TAB_REGISTER_SHIFT', { initTab: 1 }));
  await press(/^Ca tối/);
  await screen.findByText(/^0 \/ \d/);
  const noneLeft = { error_code: 0, data: { items: [], meta: { current_page: 1, total_pages: 1 } } };
  await service.next('POST open-shift-registeration/create', {
    body: { error_code: 1, message: 'Đủ người' },
  });
  // Both the refusal and the empty list are needed: the refusal alone doesn't say that the shift
  // is gone. Two list calls get the empty page, and afterwards the list behind this page must be
  // empty too.
  await service.next('GET open-shift-registeration/list', { body: noneLeft, times: 2 });
  await press('Shift request');
  await press('OK');
  await screen.findByText('This shift can no longer be taken');
  expect(screen.queryByText(/^0 \/ \d/)).toBeNull();
  await press('Back');
  await screen.findByText('List is empty');
});

test('who takes an open shift that has ended is asked, for a night shift only once it is over', async () => {
  // At 00:30 the working day of the shift, 5 January, is over, but its hours run until 06:00. The
  // first request must therefore go out unasked; the service refuses it, which leaves the shift
  // free for the next attempts.
  const night = Date.parse('2027-01-06T00:30:00+07:00');
  setWallClock(night);
  await start();
  const hours = { start_time: '2027-01-05 22:00:00', end_time: '2027-01-06 06:00:00' };
  const items = [{ id: 1, shift_name: 'night', working_day: '2027-01-05', ...hours }];
  const meta = { current_page: 1, total_pages: 1 };
  await service.next('GET open-shift-registeration/list', { body: { data: { items, meta } }, times: 9 });
  const TAKE = 'POST open-shift-registeration/create';
  await service.next(TAKE, { body: { error_code: 5, message: 'Đang bận' } });
  act(() => gotoRoute('TAB_REGISTER_SHIFT', { initTab: 1 }));
  await press(/^night/);
  await press('Shift request');
  await press('OK');
  // Now it is 06:30, half an hour after the end, so the question must come. Cancelling it leaves
  // the number of calls at 1.
  setWallClock(night + 6 * 3_600_000);
  await press('Shift request');
  await screen.findByText(/^This shift has ended/);
  await press('Cancel');
  expect(await service.calls(TAKE)).toHaveLength(1);
  // The first press brings the question back and the second agrees to it, which sends the second
  // call.
  await press('Shift request');
  await press('Shift request');
  await waitFor(async () => expect(await service.calls(TAKE)).toHaveLength(2));
});

test('a shift of today is clocked from the list, which shows the time also after a lost answer', async () => {
  await start();
  const day = serverTime().format(DAY);
  // The listed shift takes the id that the clock status has for today, so that both speak of the
  // same shift.
  const { data } = await readStatus();
  const id = data?.employee_shifts?.[0]?.shift.id;
  const shift = { id, name: 'Ca sáng', start_time: `${day} 07:00:00`, end_time: `${day} 12:00:00` };
  const reply = (record: object) => ({ body: { error_code: 0, data: [record] } });
  const LIST = 'GET shift/list-employee-shift';
  await service.next(LIST, reply(shift));
  act(() => gotoRoute('EMPLOYEES_DAY_SHIFT_LIST'));
  await screen.findByText('Ca sáng (07:00 - 12:00)');
  await service.next('POST shift/check-in-shift', { lose: 'reply' });
  // This list is what the screen gets after the lost reply. The check-in time of 06:58 can come
  // from nowhere else, and with it the button to check in must go.
  await service.next(LIST, reply({ ...shift, checkin_time: `${day} 06:58:00` }));
  await press('Check in');
  await press('Agree');
  await screen.findByText('06:58');
  expect(screen.queryByRole('button', { name: 'Check in' })).toBeNull();
});

test('who has worked at night ends last night’s shift from the list of today’s, not tonight’s', async () => {
  setWallClock(Date.parse('2027-01-02T06:05:00+07:00'));
  const store = await start();
  const night = (id: number, from: string, to: string) => ({
    id,
    name: 'Ca đêm',
    working_day: from,
    start_time: `${from} 22:00:00`,
    end_time: `${to} 06:00:00`,
  });
  // At 06:05 the shift that ended at 06:00 is still clocked in. It is put into the store as the
  // current shift, while the list of the day holds just tonight's, with id 78.
  const current_employee_shift = night(77, '2027-01-01', '2027-01-02');
  const timekeeper_log = { id: 1, clock_type: 'clock_in', time: '2027-01-01 21:58:00' } as const;
  const data = { clock_type: 'clock_out', current_employee_shift, timekeeper_log } as const;
  act(() => void store.dispatch(actions.fetchClockedShiftStatusSuccess({ data })));
  const tonight = night(78, '2027-01-02', '2027-01-03');
  await service.next('GET shift/list-employee-shift', { body: { error_code: 0, data: [tonight] } });
  act(() => gotoRoute('EMPLOYEES_DAY_SHIFT_LIST'));
  // The time 21:58 stands in the clock status and not in the list, so seeing it shows that last
  // night's shift has joined the list.
  await screen.findByText('21:58');
  const [first] = screen.getAllByRole('button', { name: 'Check out' });
  if (first) await user.press(first);
  await screen.findByText('Ca đêm, Fri, 01/01/2027');
  await press('Agree');
  // The id sent must be 77. Both shifts have the same name and hours, so the id and the date in
  // the question are what tells them apart.
  await waitFor(async () =>
    expect((await service.calls('POST shift/check-out-shift')).map(({ fields }) => fields)).toEqual([
      expect.arrayContaining([['id', '77']]),
    ]),
  );
});

test('who comes back to the shifts of today finds what was clocked elsewhere, and at midnight those of the new day', async () => {
  await start();
  const LIST = 'GET shift/list-employee-shift';
  const reply = (shift: object) => ({
    body: { error_code: 0, data: [{ id: 77, name: 'Ca sáng', ...shift }] },
  });
  await service.next(LIST, reply({}));
  const lateEvening = Date.parse('2027-01-01T23:59:59+07:00');
  setWallClock(lateEvening);
  act(() => gotoRoute('EMPLOYEES_DAY_SHIFT_LIST'));
  await screen.findByRole('button', { name: 'Check in' });
  await service.next(LIST, reply({ checkin_time: '2027-01-01 06:58:00' }));
  act(returnToApp);
  await screen.findByText('06:58');
  expect(screen.queryByRole('button', { name: 'Check in' })).toBeNull();
  // The answer for the new day has to be ready before the clock passes midnight. Two seconds take
  // it from 23:59:59 to 00:00:01, and nobody returns to the app here: the open page must notice
  // the new day by itself.
  await service.next(LIST, reply({ name: 'Ca hôm nay' }));
  setWallClock(lateEvening + 2000);
  await screen.findByText(/Ca hôm nay/);
});

test('who comes back to the shifts of today finds those of the new day, and no question from before', async () => {
  const lateEvening = Date.parse('2027-01-01T23:58:00+07:00');
  setWallClock(lateEvening);
  await start();
  const LIST = 'GET shift/list-employee-shift';
  const reply = (id: number, name: string) => ({ body: { error_code: 0, data: [{ id, name }] } });
  await service.next(LIST, reply(77, 'Ca hôm qua'));
  act(() => gotoRoute('EMPLOYEES_DAY_SHIFT_LIST'));
  await press('Check in');
  await screen.findByText(/Do you want to check in/);
  await service.next(LIST, reply(78, 'Ca hôm nay'));
  setWallClock(lateEvening + 180_000);
  act(returnToApp);
  // These are looked for without waiting, right after the return at 00:01. The question and
  // yesterday's shift must be gone before the new list arrives, or somebody could still agree to
  // check in to the wrong day.
  expect(screen.queryByText(/Do you want to check in/)).toBeNull();
  expect(screen.queryByText(/Ca hôm qua/)).toBeNull();
  await screen.findByText(/Ca hôm nay/);
});
