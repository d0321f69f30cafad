import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { writeDate } from '@/services/dates';
import { back, gotoRoute, type ScreenProps } from '@/services/navigation';
import type { Organization } from '@/state';
import { DAY, serverTime } from '../../../../dev/service/company/serverTime';
import { prepareApp } from '../../../../tests/prepareApp';
import { pickTime, press } from '../../../../tests/press';
import { returnToApp } from '../../../../tests/returnToApp';
import { openedScreen, registerBlank } from '../../../../tests/startApp';
import { setWallClock } from '../../../../tests/wallClock';

// Node's forms take files as browsers do.
jest.mock('@/platform/files/fileSize', () => jest.requireActual('@/platform/files/fileSize.web'));
jest.mock('@/platform/files/formData', () => jest.requireActual('@/platform/files/formData.web'));

const TICK = 'POST shift/check-in-out-shift';
const MONTH = 'GET shift/detail-employee-payroll';
const UNTICK = 'POST shift/uncheckin-uncheckout-shift';
const LIST = 'GET employee/on-working';
const DETAIL = 'GET shift/detail-employee-shift';
const SCAN = 'POST shift/admin-clock-in-out-by-qrcode';

const { service, start } = prepareApp(
  'QUICK_EMPLOYEE_SHIFT_CHECK',
  'FILTER_SHIFT',
  'WORK_DAY',
  'WORK_DAY_EDIT',
  'PROMPT_MODAL',
);
beforeAll(() => registerBlank('CAMERA', 'SCAN_QRCODE', 'GENERAL_FILTER', 'DATE_TIME_PICKER'));

const today = serverTime().format(DAY);
const an = {
  id: '100001',
  name: 'Ca tối',
  working_day: today,
  start_time: `${today} 17:00:00`,
  end_time: `${today} 22:00:00`,
  checkin_time: `${today} 16:58:00`,
  checkout_time: '',
  branch_id: 11,
  employee: { user_id: 5001, name: 'An' },
};

async function openList(membership?: Partial<Organization>, recorded = an, times = 9, listed = [an]) {
  await start(membership);
  await service.next(DETAIL, { body: { data: recorded }, times: 9 });
  await service.next(LIST, { body: { data: { items: listed, meta: { total_pages: 1 } } }, times });
  act(() => gotoRoute('QUICK_EMPLOYEE_SHIFT_CHECK'));
  await press(/^Ca tối/, 'radio');
  await screen.findByText('An');
}

test('a tick is sent at once, and again with a photo as long as the service wants one', async () => {
  await openList();
  const refusal = { error_code: 1, message: ['Ảnh mờ', 'Chụp lại'], is_image: 1 };
  await service.next(TICK, { body: { data: refusal }, times: 2 });
  await press('Clock out, An, --:--', 'checkbox');
  for (const photo of ['first', 'second']) {
    await screen.findByText('Ảnh mờ\nChụp lại');
    expect(screen.getByText('An')).toBeOnTheScreen();
    await press('OK');
    await waitFor(() => expect(openedScreen().name).toBe('CAMERA'));
    const { onCompleted } = openedScreen().props as ScreenProps['CAMERA'];
    const uri = `data:image/jpeg;base64,${btoa(photo)}`;
    act(() => {
      back();
      onCompleted({ mime: 'image/jpeg', path: uri, uri, name: `${photo}.jpg`, takenAt: new Date() });
    });
  }
  await screen.findByRole('checkbox', { name: /^Clock out, An, \d\d:\d\d$/, checked: true });
  const [first, , last] = (await service.calls(TICK)).map(({ fields }) => fields);
  expect(last).toEqual([...(first ?? []), ['image', expect.objectContaining({ name: 'second.jpg' })]]);
  expect(Object.fromEntries(first ?? [])).toMatchObject({ user_id: '5001', is_checkout: '1' });
});

test.each([
  [{ lose: 'reply' }, /^The internet connection/],
  [{ body: {} }, 'Please try again.'],
] as const)('nobody counts as clocked out after %j', async (reply, told) => {
  await openList();
  await service.next(TICK, reply);
  await press('Clock out, An, --:--', 'checkbox');
  await screen.findByText(told);
  await screen.findByRole('checkbox', { name: 'Clock out, An, --:--' });
});

test('a tick leaves alone who has clocked since the list was read, and asks nothing', async () => {
  await openList({}, { ...an, checkout_time: `${today} 22:03:00` });
  await press('Clock out, An, --:--', 'checkbox');
  await screen.findByRole('checkbox', { name: 'Clock out, An, 22:03', checked: true });
  expect(await service.calls(TICK)).toEqual([]);
});

test('who ticks one after the other waits for none of them', async () => {
  await start();
  act(() => gotoRoute('QUICK_EMPLOYEE_SHIFT_CHECK'));
  await press(/^Ca tối/, 'radio');
  const boxes = await screen.findAllByRole('checkbox', { name: /^Clock in, .*--:--$/ });
  await service.next(TICK, { delay: 300, times: 9 });
  for (const box of boxes.slice(0, 3)) {
    fireEvent.press(box);
    await act(async () => {});
  }
  const ticked = { name: /^Clock in, .*\d$/, checked: true };
  await waitFor(() => expect(screen.getAllByRole('checkbox', ticked)).toHaveLength(3));
});

test('who scrolls on finds nobody there busy with the tick of somebody above', async () => {
  await start();
  const items = Array.from({ length: 100 }, (_, at) => ({
    ...an,
    id: `${at}`,
    employee: { user_id: at, name: `No. ${at}` },
  }));
  await service.next(LIST, { body: { data: { items, meta: { total_pages: 1 } } } });
  await service.next(DETAIL, { delay: 500, body: { data: items[0] } });
  await service.next(TICK, { body: { data: {} } });
  act(() => gotoRoute('QUICK_EMPLOYEE_SHIFT_CHECK'));
  await press(/^Ca tối/, 'radio');
  await press('Clock out, No. 0, --:--', 'checkbox');
  fireEvent.scroll(screen.getByText('No. 9'), {
    nativeEvent: { contentOffset: { x: 0, y: 3000 }, contentSize: {}, layoutMeasurement: {} },
  });
  await screen.findByText('No. 60');
  for (const box of screen.getAllByRole('checkbox', { name: /No\./ })) expect(box).toBeEnabled();
  await waitFor(async () => expect(await service.calls(TICK)).toHaveLength(1));
});

const month = (checkin_time: string) => ({
  body: { data: { shifts: { [today]: [{ ...an, checkin_time: `${today} ${checkin_time}:00` }] } } },
});

/** Corrects the times of a shift for which the service has these when the form opens. */
async function correct(recorded = an) {
  await start();
  await service.next(MONTH, month('16:58'));
  await service.next(DETAIL, { body: { data: recorded } });
  act(() => gotoRoute('WORK_DAY', { employeeInfo: { id: 5001, name: 'An' } }));
  await press('Change the times: Ca tối');
  await pickTime(/^New clock-in time/, '17:21');
  await pickTime(/^New clock-out time/, '21:32');
  fireEvent.changeText(screen.getByLabelText('Reason'), 'Kiểm kê');
}

test('corrected times whose answer was lost are found, and show in the month, which needs no other answer', async () => {
  await correct();
  await service.next(DETAIL, { body: { data: an } });
  await service.next(TICK, { lose: 'reply' });
  const times = { checkin_time: `${today} 17:21:00`, checkout_time: `${today} 21:32:00` };
  await service.next(DETAIL, { body: { data: { ...an, ...times } } });
  await service.next(MONTH, { lose: 'reply' });
  await press('Send');
  await waitFor(() => expect(openedScreen().name).toBe('WORK_DAY'));
  await screen.findByText('17:21');
});

test('a clock-out forgotten on the last of a month is not recorded for a day of the next one', async () => {
  const evening = Date.parse('2027-01-31T20:40:00+07:00');
  const questions = {
    '2027-01-31': 'Clock out this employee?',
    '2027-02-07': '07/02/2027 hasn’t come yet. Clock out this employee?',
  };
  const days = Object.keys(questions).map(day => [day, [{ ...an, name: day, working_day: day }]]);
  setWallClock(evening);
  await start();
  await service.next(MONTH, { body: { data: { shifts: Object.fromEntries(days) } }, times: 9 });
  act(() => gotoRoute('WORK_DAY', { employeeInfo: { id: 5001, name: 'An' } }));
  await screen.findByRole('heading', { name: 'January 2027' });
  setWallClock(evening + 12 * 3_600_000);
  act(() => returnToApp());
  expect(screen.getByRole('heading', { name: 'January 2027' })).toBeOnTheScreen();

  for (const [day, question] of Object.entries(questions)) {
    await press(new RegExp(`^Clock out, ${day}`), 'checkbox');
    await screen.findByText(question);
    await press('Cancel');
  }
});

test('who turns to another month while a tick is on its way finds what is recorded there', async () => {
  await start();
  await service.next(MONTH, month('16:58'));
  act(() => gotoRoute('WORK_DAY', { employeeInfo: { id: 5001, name: 'An' } }));
  await press(/^Clock out, Ca tối/, 'checkbox');
  await service.next(DETAIL, { delay: 300, body: { data: an } });
  await service.next(TICK, { body: { data: {} } });
  await service.next(MONTH, { ...month('17:21'), delay: 900, times: 9 });
  await press('Confirm');
  await press('Previous month');
  await waitFor(async () => expect(await service.calls(TICK)).toHaveLength(1));
  await screen.findByText('17:21', {}, { timeout: 3000 });
});

test('a month that the service is still preparing can be loaded again', async () => {
  await start();
  await service.next(MONTH, { body: { data: { meta: { type: 'need_building_shift' }, shifts: {} } } });
  await service.next(MONTH, month('17:21'));
  act(() => gotoRoute('WORK_DAY', { employeeInfo: { id: 5001, name: 'An' } }));
  await press('Refresh');
  await screen.findByText('17:21');
});

/** Once as what is recorded, and once as what is wanted. */
const seesTwice = (time: string) => waitFor(() => expect(screen.getAllByText(time)).toHaveLength(2));

test('after lost answers the form shows the times as they are by now, which can be taken back', async () => {
  const closed = { ...an, checkout_time: `${today} 22:00:00` };
  await correct(closed);
  await service.next(DETAIL, { body: { data: closed } });
  await service.next(TICK, { lose: 'reply' });
  await service.next(DETAIL, { lose: 'request' });
  const times = { checkin_time: `${today} 17:21:00`, checkout_time: `${today} 21:32:00` };
  await service.next(DETAIL, { body: { data: { ...closed, ...times } }, times: 9 });
  await press('Send');
  await seesTwice('17:21');

  await pickTime(/^New clock-in time/, '16:58');
  await pickTime(/^New clock-out time/, '22:00');
  await press('Send');
  await waitFor(() => expect(openedScreen().name).toBe('WORK_DAY'));
  const last = (await service.calls(TICK)).at(-1);
  expect(Object.fromEntries(last?.fields ?? [])).toMatchObject({
    checkin_time: closed.checkin_time,
    checkout_time: closed.checkout_time,
  });
});

test('who leaves one time to somebody else still corrects the other', async () => {
  await correct();
  const checkout_time = `${today} 22:03:00`;
  await service.next(DETAIL, { body: { data: { ...an, checkout_time } }, times: 9 });
  await press('Send');
  await screen.findByText(/Clock out, An: 22:03/);
  await press('Keep theirs');
  await waitFor(() => expect(openedScreen().name).toBe('WORK_DAY'));
  const [sent] = await service.calls(TICK);
  expect(Object.fromEntries(sent?.fields ?? [])).toMatchObject({
    checkin_time: `${today} 17:21:00`,
    checkout_time,
  });
});

test('a recorded time is only removed after a question that names it', async () => {
  await openList();
  await press('Clock in, An, 16:58', 'checkbox');
  await screen.findByText('Remove the clock-in 16:58 of An?');
  await press('Cancel');
  expect(await service.calls(UNTICK)).toEqual([]);

  await press('Clock in, An, 16:58', 'checkbox');
  await service.next(UNTICK, { lose: 'reply' });
  await press('Agree');
  await screen.findByText(/^The internet connection/);
  await waitFor(async () => expect((await service.calls(LIST)).length).toBeGreaterThan(1));
});

test('a time that a colleague has corrected is not removed with those of all by who has not seen it', async () => {
  await start();
  const list = (time: string) => {
    const items = [{ ...an, checkout_time: `${today} ${time}:00` }];
    return { body: { data: { items, meta: { total_pages: 1, is_all_checkout: 1 } } } };
  };
  await service.next(LIST, list('22:00'));
  act(() => gotoRoute('QUICK_EMPLOYEE_SHIFT_CHECK'));
  await press(/^Ca tối/, 'radio');
  await press('All: Clock out, Clock out', 'checkbox');
  await service.next(LIST, { ...list('18:45'), times: 9 });
  await press('Agree');
  await screen.findByText(/^Somebody else has changed this/);
  await press('OK');
  await screen.findByRole('checkbox', { name: 'Clock out, An, 18:45' });
  expect(await service.calls('POST employee/on-working')).toEqual([]);
  await press('All: Clock out, Clock out', 'checkbox');
  await press('Agree');
  await waitFor(async () => expect(await service.calls('POST employee/on-working')).toHaveLength(1));
});

test('the scanner takes the next code once the answer was read, and closes when there is none', async () => {
  await openList();
  await press('Scan QR');
  await waitFor(() => expect(openedScreen().name).toBe('SCAN_QRCODE'));
  const { onSuccess } = openedScreen().props as ScreenProps['SCAN_QRCODE'];
  const body = { data: { user: { name: 'An' }, shift: { name: 'Ca tối' } } };
  await service.next(SCAN, { body });
  let taken: unknown;
  act(() => void onSuccess('code of An'));
  act(() => {
    taken = onSuccess('code of Châu');
  });
  expect(taken).toBe(false);
  await screen.findByText(/^Clock in: 16:58 Name: An/);
  await press('Continue');
  await service.next(SCAN, { body: { error_code: 400, message: 'Không có ca' } });
  act(() => void onSuccess('code of Dung'));
  await screen.findByText('Không có ca');
  await service.next(SCAN, { lose: 'reply' });
  await press('Close');
  act(() => void onSuccess('code of Châu'));
  await screen.findByText(/not known whether/);
  await waitFor(() => expect(openedScreen().name).toBe('QUICK_EMPLOYEE_SHIFT_CHECK'));
  expect(await service.calls(SCAN)).toHaveLength(3);
});

test('who still holds up their phone after the next one was scanned is not clocked out again', async () => {
  await openList();
  await press('Scan QR');
  await waitFor(() => expect(openedScreen().name).toBe('SCAN_QRCODE'));
  const { onSuccess } = openedScreen().props as ScreenProps['SCAN_QRCODE'];
  for (const name of ['Châu', 'Dung']) {
    await service.next(SCAN, { body: { data: { user: { name } } } });
    act(() => void onSuccess(`code of ${name}`));
    await screen.findByText(new RegExp(name));
    await press('Continue');
  }
  expect(onSuccess('code of Châu')).toBe(false);
  expect(await service.calls(SCAN)).toHaveLength(2);
});

test.each([400, 5])('the scanner takes no other code until a refusal %d was read', async error_code => {
  await openList();
  await press('Scan QR');
  await waitFor(() => expect(openedScreen().name).toBe('SCAN_QRCODE'));
  const { onSuccess } = openedScreen().props as ScreenProps['SCAN_QRCODE'];
  await service.next(SCAN, { body: { error_code, message: 'Không có ca' } });
  act(() => void onSuccess('code of Dung'));
  await screen.findByText('Không có ca');
  expect(onSuccess('code of Châu')).toBe(false);
  await press('Close');
  await service.next(SCAN, { body: { data: { user: { name: 'Châu' } } } });
  act(() => void onSuccess('code of Châu'));
  await screen.findByText(/Châu/);
});

test('nobody of another shift can be ticked while the chosen one loads', async () => {
  await openList();
  await service.next(LIST, { body: { data: { items: [] } }, delay: 500 });
  await press('Filter');
  await waitFor(() => expect(openedScreen().name).toBe('GENERAL_FILTER'));
  const { onFilter } = openedScreen().props as ScreenProps['GENERAL_FILTER'];
  act(() => {
    onFilter?.({ shifts: { id: 2, shift_key: 'early', name: 'Ca sớm' } });
    back();
  });
  await screen.findByText('Ca sớm');
  expect(screen.queryByText('An')).toBeNull();
});

test('who returns to the app later clocks people as they are by then', async () => {
  const next = { ...an, id: '100002', checkin_time: '' };
  await openList({}, next, 1);
  // The lists of earlier tests hear of the return too.
  await service.next(LIST, { body: { data: { items: [next] } }, times: 99 });
  act(returnToApp);
  await press('Clock in, An, --:--', 'checkbox');
  await waitFor(async () => expect(await service.calls(TICK)).toHaveLength(1));
  const [sent] = await service.calls(TICK);
  expect(Object.fromEntries(sent?.fields ?? [])).toMatchObject({ id: next.id });
});

test('who returns without a network clocks nobody in a list that may be out of date', async () => {
  await openList({}, an, 1);
  await service.next(LIST, { lose: 'request' });
  act(returnToApp);
  await screen.findByRole('button', { name: 'Retry' });
  expect(screen.getByRole('checkbox', { name: 'Clock out, An, --:--' })).toBeDisabled();
  expect(screen.getByRole('checkbox', { name: /^All: Clock out/ })).toBeDisabled();
});

test('who works at night is clocked out in the morning, for the day shown and after a question', async () => {
  const midnight = Date.parse(`${today}T24:00:00+07:00`);
  const tomorrow = serverTime().add(1, 'day').format(DAY);
  setWallClock(midnight - 60_000);
  await openList({}, an, 1);
  const binh = { ...an, id: '100002', working_day: tomorrow, employee: { user_id: 5002, name: 'Bình' } };
  await service.next(LIST, { body: { data: { items: [binh] } }, times: 99 });
  setWallClock(midnight + 6 * 3_600_000);
  act(() => returnToApp());
  const out = 'Clock out, An, --:--';
  await press(out, 'checkbox');
  await screen.findByText(`Clock out An now, for ${writeDate(today)}?`);
  await press('Cancel');
  expect(await service.calls(TICK)).toEqual([]);
  await press(out, 'checkbox');
  await press('Clock out');
  await screen.findByRole('checkbox', { name: /^Clock out, An, 06:00/, checked: true });
  const [sent] = await service.calls(TICK);
  expect(Object.fromEntries(sent?.fields ?? [])).toMatchObject({ id: an.id, working_day: today });

  await press('All: Clock out, Clock out', 'checkbox');
  await screen.findByText(`${writeDate(today)} is over. Clock these people one by one.`);
  await press('OK');
  expect(await service.calls('POST employee/on-working')).toEqual([]);
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'binh');
  await waitFor(() => expect(screen.queryByText('An')).toBeNull());
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'an');
  await screen.findByText('An');

  await press('Reload');
  await waitFor(() => expect(screen.getByRole('checkbox', { name: /^Clock in, Bình/ })).toBeEnabled());
  expect(screen.getByText(writeDate(tomorrow))).toBeOnTheScreen();
});

test('the night crew is clocked out without a question about when its shift ends', async () => {
  const tomorrow = serverTime().add(1, 'day').format(DAY);
  const night = { ...an, start_time: `${today} 22:00:00`, end_time: `${tomorrow} 06:00:00` };
  const binh = { ...night, id: '100002', employee: { user_id: 5002, name: 'Bình' } };
  await openList({}, night, 1, [night, binh]);
  setWallClock(Date.parse(`${tomorrow}T06:05:00+07:00`));
  act(() => returnToApp());
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'an');
  await waitFor(() => expect(screen.queryByText('Bình')).toBeNull());
  await press('Clock out, An, --:--', 'checkbox');
  await screen.findByRole('checkbox', { name: /^Clock out, An, 06:05/, checked: true });
  const [sent] = await service.calls(TICK);
  expect(Object.fromEntries(sent?.fields ?? [])).toMatchObject({ id: an.id, working_day: today });
});

test('heads of a branch clock their own people only, also after they have cleared the filter', async () => {
  await openList({ client_role: 'branch', branch_id: 11 });
  await press('Filter');
  await waitFor(() => expect(openedScreen().name).toBe('GENERAL_FILTER'));
  const { onFilter } = openedScreen().props as ScreenProps['GENERAL_FILTER'];
  act(() => {
    onFilter?.({ branch: { id: 11 }, department: { id: 42, name: 'Kho' } });
    back();
  });
  await waitFor(async () => {
    const last = (await service.calls(LIST)).at(-1);
    expect(last?.query).toMatchObject({ department_id: '42', branch_id: '11' });
  });
  await screen.findByRole('button', { name: 'Filter: Kho' });
});
