/*
 * Drives the request forms against a service for tests, checking what reaches it and what people
 * are asked beforehand. The helpers turn each entry into a step, a function that does nothing
 * until it is called, so tables can list steps before a form is open. Many tests fill in a form,
 * then change the clock, a record or the next answer behind its back, and press Send. Answers
 * queued with service.next have to be in place before the action that makes the call.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { writeDate } from '@/services/dates';
import { gotoRoute, openScreen, type ScreenId } from '@/services/navigation';
import { getRequest, postRequest } from '@/services/rest/restClient';
import type { EmployeeRequest } from '@/state';
import { DAY, serverTime } from '../../../dev/service/company/serverTime';
import { uniform } from '../../../dev/service/requests/types';
import { prepareApp } from '../../../tests/prepareApp';
import { pickTime, press } from '../../../tests/press';
import { returnToApp } from '../../../tests/returnToApp';
import { openedScreen, registerBlank } from '../../../tests/startApp';
import { setWallClock } from '../../../tests/wallClock';

const { service, openAs, start } = prepareApp('PICKER', 'ADD_EMPLOYEE_TO_SHIFT', 'MODAL_CHOOSE_APPROVER');
beforeAll(() => registerBlank('DATE_TIME_PICKER'));
const user = userEvent.setup();

/**
 * Waits for the field, then types into the last one with that label. In the borrow form, "Loa"
 * thus lands in the second item after "Add: Detail", and is sent as items[0] once item 1 is
 * removed.
 */
const type = (label: string, text: string) => async () => {
  await screen.findAllByLabelText(label);
  fireEvent.changeText(screen.getAllByLabelText(label).at(-1) as never, text);
};
/**
 * The row becomes a pattern anchored at its start, since the name of a row goes on with the value
 * chosen. Lists with checkboxes stay open until "Save", while a radio or a button needs no further
 * press.
 */
const choose = (row: string, option: string | RegExp, role?: string) => async () => {
  await press(new RegExp(`^${row}`));
  await press(option, role ?? 'radio');
  if (role === 'checkbox') await press('Save');
};
/**
 * The time is passed on as written: a full date and time, a day or just hours, depending on the
 * picker.
 */
const pick = (row: string, time: string) => () => pickTime(new RegExp(`^${row}`), time);
type Steps = readonly (() => Promise<unknown>)[];

/**
 * The fields of the latest call to the path, as an object. Without a call it is empty, so a
 * comparison with expected fields fails instead of throwing.
 */
const sentTo = async (path: string) =>
  Object.fromEntries((await service.calls(`POST ${path}`)).at(-1)?.fields ?? []);
const MAKE = 'request/make-request';
const DETAIL = 'GET shift/detail-employee-shift';

const today = serverTime().format(DAY);
/**
 * The spaces around the text are deliberate: the tables expect "Con ốm", which proves that the
 * forms trim it.
 */
const reason = type('Reason', ' Con ốm ');
const shift = choose('Select shift', 'Ca sáng');

// All are sent by the manager, who always has a morning shift today.
test.each<readonly [ScreenId, path: string, Steps, sent: object]>([
  [
    'REQUEST_BUSINESS_TRIP',
    MAKE,
    [
      pick('Start time', `${today} 07:00`),
      pick('End time', `${today} 17:00`),
      pick('Start time', `${today} 08:00`),
      type('Place', 'Đà Nẵng'),
      choose('Select shift', 'Ca sáng', 'checkbox'),
      reason,
    ],
    { from_time: `${today} 08:00`, to_time: `${today} 17:00`, place: 'Đà Nẵng', shift_ids: [101] },
  ],
  [
    'REQUEST_CHANGE_SHIFT',
    MAKE,
    [pick('Date', today), shift, reason],
    { type: 'shift-change', from_shift_id: 101, from_working_day: today, reason: 'Con ốm' },
  ],
  [
    'CREATE_REGISTER_SHIFT_REQUEST',
    MAKE,
    [pick('Date', '2024-12-31'), choose('Shift', 'Ca tối')],
    { shift_week_id: 1210320241231, date: '2024-12-31', note: '' },
  ],
  [
    'CREATE_EMPLOYEE_SHIFT_REQUEST',
    MAKE,
    [pick('Date', today), shift, pick('New clock-out time', '12:30'), reason],
    { working_day: today, checkin_time: `${today} 07:00:00`, checkout_time: `${today} 12:30:00` },
  ],
  [
    'CREATE_OVERTIME_REQUEST',
    'allowance/add-employee-overtime',
    [
      choose('OT type', 'Ngày lễ'),
      pick('Start at', '2026-12-31 22:00'),
      pick('End at', '2027-01-01 02:00'),
      reason,
    ],
    { month: '12', year: '2026', overtime_type_id: 582, user_ids: [1002], reason: 'Con ốm' },
  ],
  [
    'CREATE_MEAL_REQUEST',
    'request/create-meal-request',
    [
      pick('From date', today),
      pick('To date', today),
      shift,
      choose('Type of meal', 'Cơm chay'),
      type('Number of meals', '2.5'),
    ],
    { from_date: today, to_date: today, meal_coefficient: 2, shift_id: 101, meal_type_id: 572 },
  ],
  ['CREATE_WORK_QUIT_REQUEST', MAKE, [reason], { type: 'quit-work', handover_user_id: '' }],
  [
    'CREATE_ADVANCE_REQUEST',
    'allowance/add-allowance-to-employee',
    [choose('Type of advance', 'Ứng lương đột xuất'), type('Amount', '1,500,000'), reason],
    { parent_alias: 'tam-ung', allowance_id: 542, amount: '1500000', reason_content: 'Con ốm' },
  ],
  [
    'CREATE_PAYMENT_REQUEST',
    MAKE,
    [reason],
    { type: 'payment', total_amount: '', payment_type_id: '', bank_account: '1905002', reason: 'Con ốm' },
  ],
  [
    'CREATE_PURCHASE_REQUEST',
    MAKE,
    [type('Product name', 'Giấy'), type('Number', '10')],
    { 'products[0][name]': 'Giấy', 'products[0][amount]': '10', 'products[0][price]': '' },
  ],
  [
    'CREATE_PAYMENT_COST_REQUEST',
    MAKE,
    [type('Cost type', 'Taxi'), type('Amount', '180,000')],
    { type: 'payment-cost', 'costs[0][name]': 'Taxi', 'costs[0][price]': '180000' },
  ],
  [
    'CREATE_BORROW_REQUEST',
    MAKE,
    [
      type('Product name', 'Bàn'),
      press.bind(null, 'Add: Detail'),
      type('Product name', 'Loa'),
      type('Number', '2'),
      press.bind(null, 'Remove item 1'),
    ],
    { 'items[0][name]': 'Loa', 'items[0][amount]': '2', type: 'borrow-items' },
  ],
  [
    'CREATE_BORROW_VEHICLE_REQUEST',
    MAKE,
    [pick('From date', '2099-01-05'), type('Pick-up point', 'Kho'), reason],
    { from_date: '2099-01-05', to_date: '2099-01-05', start_point: 'Kho', end_point: '', amount: '' },
  ],
  [
    'CREATE_GENERAL_REQUEST',
    MAKE,
    [
      choose('Type of request', 'Chi phí sự kiện'),
      choose('Payment type', 'Chuyển khoản'),
      type('Account No', '77'),
      type('Content', 'Hoa'),
      type('Number', '3'),
      type('Price', '33.333'),
      async () => expect(await screen.findAllByText('99,999')).toHaveLength(2),
    ],
    {
      account_number: '77',
      bank_name: 'Ngân hàng Á Châu',
      sub_request_type: 'event',
      payment_type_id: '501',
    },
  ],
  [
    'CREATE_ADVANCE_REIMBURSEMENT_REQUEST',
    MAKE,
    [
      type('Title', 'Chuyến đi'),
      choose('Request type', 'Hoàn ứng'),
      choose('Advances to settle', /7986/, 'checkbox'),
      choose('Payment type', 'Tiền mặt'),
      type('Purpose', 'Mở chi nhánh'),
      type('Content', 'Vé'),
      type('Number', '1'),
    ],
    { 'advance_ids[0]': expect.anything(), sub_request_type: 'reimbursement', 'detail_items[0][price]': '' },
  ],
])('%s sends to %s what was entered, and finds it if the answer is lost', async (form, path, steps, sent) => {
  // The app has to run before a screen can be opened, and the form has to be open before its first
  // step looks for a row.
  await start();
  act(() => openScreen(form));
  for (const step of steps) await step();
  // The request gets through and only its answer is lost, so the app can't tell from the reply
  // whether it was received.
  await service.next(`POST ${path}`, { lose: 'reply' });
  await press('Send');
  // Leaving for this tab shows that the form took the request as sent, although no answer arrived.
  await waitFor(() => expect(openedScreen().name).toBe('TAB_INOUT_SHIFT'));
  // A partial match: fields that a row of the table doesn't name are not checked.
  expect(await sentTo(path)).toMatchObject(sent);
  // Exactly one call, since a second one would leave a duplicate request behind.
  expect(await service.calls(`POST ${path}`)).toHaveLength(1);
});

// The same entries are refused while the shift runs and accepted later, so only the clock makes
// the difference.
test('nobody asks for a clock-out that lies ahead along with another clock-in, but may once the shift is over', async () => {
  await openAs('openShift');
  act(() => openScreen('CREATE_EMPLOYEE_SHIFT_REQUEST'));
  await choose('Select shift', /^Ca/)();
  await pick('New clock-in time', '11:30')();
  await reason();
  await press('Send');
  expect(await screen.findAllByText(/^This shift isn’t over yet/)).not.toEqual([]);
  // Proves that the message stopped the request, and didn't just accompany it.
  expect(await service.calls(`POST ${MAKE}`)).toEqual([]);
  // Ten minutes to midnight keeps the day the same, so the shift is over without the question
  // about a day that has passed.
  setWallClock(Date.parse(`${today}T23:50:00+07:00`));
  // Coming back to the app follows the change of the clock, before Send is pressed again.
  act(returnToApp);
  await press('Send');
  await waitFor(async () => expect(await service.calls(`POST ${MAKE}`)).toHaveLength(1));
});

// The form opens on the first record, and a different one is served only when the request is about
// to go out.
test('a correction asks before it replaces the time that a manager has recorded since the shift was chosen', async () => {
  await start();
  act(() => openScreen('CREATE_EMPLOYEE_SHIFT_REQUEST'));
  await shift();
  await pick('New clock-out time', '12:30')();
  await reason();
  // The clock-out of 12:45 differs from the 12:30 entered, while the clock-in stays at 07:00. That
  // leaves one time in conflict.
  const recorded = { id: 1, checkin_time: `${today} 07:00:00`, checkout_time: `${today} 12:45:00` };
  // Queued after the shift was chosen, as an earlier answer could have become the form's starting
  // point. It is repeated so that further reads agree with the first.
  await service.next(DETAIL, { body: { data: recorded }, times: 9 });
  await press('Send');
  await screen.findByText(/Clock out: 12:45.*Yours: 12:30/s);
  await press('Keep theirs');
  // Keeping theirs puts 12:45 into the row and sends nothing: people see the new value before they
  // decide again.
  await screen.findByRole('button', { name: /^New clock-out time.*12:45/ });
  expect(await service.calls(`POST ${MAKE}`)).toEqual([]);
});

/**
 * Shared by several tables. The steps hold no state, so each test can run them afresh on its own
 * form.
 */
const period = [pick('Start time', `${today} 07:00`), pick('End time', `${today} 17:00`)];
/**
 * The reason is left out here because the test adds it after these steps.
 */
const aboutAShift: readonly (readonly [ScreenId, Steps])[] = [
  [
    'REQUEST_BUSINESS_TRIP',
    [...period, type('Place', 'Đà Nẵng'), choose('Select shift', 'Ca sáng', 'checkbox')],
  ],
  ['CREATE_LATE_SOON_REQUEST', [...period, shift]],
  ['REQUEST_CHANGE_SHIFT', [shift]],
  ['CREATE_EMPLOYEE_SHIFT_REQUEST', [shift, pick('New clock-out time', '12:30')]],
];

// Cancelling must leave the form as it was, so the second Send has to raise the same question
// again.
test.each(aboutAShift)(
  '%s only goes out for a shift that was deleted since it was chosen if people want that',
  async (form, steps) => {
    await start();
    act(() => openScreen(form));
    for (const step of [...steps, reason]) await step();
    // Looks the shift up by the name that the steps choose, because the rejection needs its id.
    const { data } = await getRequest('shift/list-employee-shift', { user_id: 1002, working_day: today });
    const chosen = data?.find(({ name }) => name === 'Ca sáng');
    // Goes straight to the service, so the open form still holds the shift that no longer exists.
    await postRequest('shift/reject-shift', { user_id: 1002, id: chosen?.id });
    await press('Send');
    await screen.findByText(/^No longer found: Ca sáng \(.*\)\./);
    await press('Cancel');
    expect(await service.calls(`POST ${MAKE}`)).toEqual([]);
    // Asked anew, since the cancelled attempt didn't count as consent. The next press of Send
    // gives it, and one request goes out.
    await press('Send');
    await screen.findByText(/^No longer found/);
    await press('Send');
    await waitFor(async () => expect(await service.calls(`POST ${MAKE}`)).toHaveLength(1));
  },
);

// Neither answer says that the shift is gone. As it is still in the list, the form must not ask
// whether it was deleted.
test.each([
  ['answers with an empty record', { body: { data: {} } }],
  ['refuses to show it', { status: 403 }],
])('a shift that is listed can be given up although the service %s', async (_, answer) => {
  await start();
  act(() => openScreen('REQUEST_CHANGE_SHIFT'));
  await shift();
  await reason();
  await service.next(DETAIL, { ...answer, times: 9 });
  await press('Send');
  await waitFor(async () => expect(await service.calls(`POST ${MAKE}`)).toHaveLength(1));
});

// Two days are involved: the requester's own lies three days ahead, the colleague's is today. Only
// the second passes when the clock moves.
test('a swap only goes out for a day of the colleague’s that has passed meanwhile if that day is meant', async () => {
  await openAs('employee');
  act(() => openScreen('REQUEST_CHANGE_SHIFT'));
  await pick('Date', serverTime().add(3, 'day').format(DAY))();
  await choose('Select shift', /^Ca/)();
  await reason();
  await choose('Employee', /^Phạm Ngọc Dương/, 'button')();
  // The $ skips the row filled in above, whose name no longer ends with the label, and finds the
  // colleague's empty one.
  await choose('Select shift$', /^Ca/)();
  // 23:00 plus 2 × 3,600,000 ms is 01:00 on the next day, so today has become yesterday.
  setWallClock(Date.parse(`${today}T23:00:00+07:00`) + 2 * 3_600_000);
  await press('Send');
  // The text names today's date, which shows that the question is about the colleague's day and
  // not the requester's.
  await screen.findByText(`The date is ${writeDate(today)}. That day has passed since you opened this page.`);
  expect(await service.calls(`POST ${MAKE}`)).toEqual([]);
});

// Sending the blank form first reveals the required fields. The time and the place aren't in that
// message, so they are optional.
test('a type that the company has added asks for its own fields, and says which are missing', async () => {
  await start();
  act(() => gotoRoute('REQUEST_FORM', { type_obj: uniform }));
  await press('Send');
  await screen.findByText('Please enter : Cỡ áo\nPlease enter : Số lượng\nPlease enter : Cần trước ngày');
  await choose('Cỡ áo', 'XL')();
  await type('Số lượng', '1.125')();
  await pick('Cần trước ngày', '2027-02-03')();
  await pick('Giờ đến nhận', '08:30')();
  // A text that looks like a date, to show that it goes out unchanged, as text.
  await type('Nơi nhận', '2027-02-04')();
  await service.next(`POST ${MAKE}`, { lose: 'reply' });
  await press('Send');
  await waitFor(() => expect(openedScreen().name).toBe('TAB_INOUT_SHIFT'));
  // The whole body is compared, so a field too many fails as well. The size is sent as the
  // option's value "4", not its label "XL", and 08:30 gains its seconds.
  expect(await sentTo(MAKE)).toEqual({
    size: '4',
    pieces: '1.125',
    needed_on: '2027-02-03',
    collected_at: '08:30:00',
    place: '2027-02-04',
    user_id: '1002',
    type: 'uniform',
    is_custom_request: '1',
  });
});

// The first Send leads to the choice of an approver, and the second goes to the general path. That
// one needs the type in the body, which the advance's own path does without in the table above.
test('an advance whose approver has to be chosen is sent again to another place, with its type', async () => {
  await start();
  act(() => gotoRoute('CREATE_ADVANCE_REQUEST'));
  await choose('Employee', /Hoàng Thu Châu/, 'button')();
  await reason();
  await press('Send');
  await choose('Approver level 1', /Trần Thu Bình/, 'button')();
  await press('Send');
  await waitFor(() => expect(openedScreen().name).toBe('TAB_INOUT_SHIFT'));
  expect(await sentTo(MAKE)).toMatchObject({ type: 'advance', parent_alias: 'tam-ung', user_id: 5016 });
});

// None of the steps here moves a day beyond today, so each form is left with a day that passes at
// midnight.
test.each<readonly [ScreenId, string, Steps]>([
  ['CREATE_ADVANCE_REQUEST', 'allowance/add-allowance-to-employee', [reason]],
  ['CREATE_PURCHASE_REQUEST', MAKE, [type('Product name', 'Giấy'), type('Number', '10')]],
  ['CREATE_LATE_SOON_REQUEST', MAKE, [...period, shift, reason]],
])('%s only goes out for a day that has passed meanwhile if that day is meant', async (form, path, steps) => {
  await start();
  act(() => openScreen(form));
  for (const step of steps) await step();
  // 23:00 plus two hours, which is 01:00 on the following day.
  setWallClock(Date.parse(`${today}T23:00:00+07:00`) + 2 * 3_600_000);
  await press('Send');
  await screen.findByText(/That day has passed/);
  expect(await service.calls(`POST ${path}`)).toEqual([]);
  // A second press confirms that the day is meant, and the request goes out once.
  await press('Send');
  await waitFor(async () => expect(await service.calls(`POST ${path}`)).toHaveLength(1));
});

test('who names somebody past midnight is only asked whether the day that has passed is meant', async () => {
  const evening = Date.parse('2027-01-05T22:00:00+07:00');
  // Set before the app opens, so the form begins on the evening of 5 January.
  setWallClock(evening);
  await openAs('leadsBranch');
  const { data } = await getRequest('request/detail', { id: 7954 });
  // Opened with an existing request and this type, the form names a receiver: its button reads
  // "Update" and it posts to another path.
  act(() => gotoRoute('REQUEST_CHANGE_SHIFT', { type: 'update-receiver', data: data as EmployeeRequest }));
  await choose('Employee', /^Nguyễn Minh An/, 'button')();
  await choose('Select shift', /^Ca/)();
  // Ten hours after 22:00 is 08:00 on 6 January, so the shift's day lies in the past.
  setWallClock(evening + 10 * 3_600_000);
  act(returnToApp);
  await press('Update');
  await screen.findByText(/^The date is 05\/01\/2027\. That day has passed/);
  await press('Update');
  await waitFor(() => expect(openedScreen().name).toBe('TAB_INOUT_SHIFT'));
  // The day stays 5 January: confirming must not move it to the new today.
  expect(await sentTo('request/update-request')).toMatchObject({ to_working_day: '2027-01-05' });
});

test('nobody is named for a shift once the request to give it up was decided', async () => {
  await openAs('leadsBranch');
  const { data } = await getRequest('request/detail', { id: 7954 });
  act(() => gotoRoute('REQUEST_CHANGE_SHIFT', { type: 'update-receiver', data: data as EmployeeRequest }));
  await choose('Employee', /^Nguyễn Minh An/, 'button')();
  await choose('Select shift', /^Ca/)();
  // Decided after the choices were made, so the form still shows the request as open and has to
  // find out on its own.
  await postRequest('request/confirm-request', { id: 7954, type: 'shift-change', status: -1 });
  await press('Update');
  await screen.findByText('This request has been decided already.');
  expect(await service.calls('POST request/update-request')).toEqual([]);
});

test('whoever asks for meals reads what is going on while the service makes a request for each day', async () => {
  await start();
  act(() => gotoRoute('CREATE_MEAL_REQUEST', {}));
  await shift();
  await choose('Type of meal', 'Cơm chay')();
  // Keeps the reply back for a second, otherwise the message could vanish before it is found.
  await service.next('POST request/create-meal-request', { delay: 1000 });
  await press('Send');
  await screen.findByText(/^The requests from .* are being created/);
  await waitFor(() => expect(openedScreen().name).toBe('TAB_INOUT_SHIFT'));
});

test('whoever asks for the overtime of others can take themselves out, and reads for whom there is none', async () => {
  await start();
  act(() => gotoRoute('CREATE_OVERTIME_REQUEST', {}));
  await press(/^Employee/);
  // The requester is ticked from the start, so pressing the row takes them out.
  const self = await screen.findByRole('checkbox', { name: /Trần Thu Bình/ });
  expect(self).toBeChecked();
  await user.press(self);
  await press(/Nguyễn Minh An/, 'checkbox');
  await press('Select');
  await choose('OT type', 'Ngày lễ')();
  await pick('Start at', '2026-12-31 18:00')();
  await pick('End at', '2026-12-31 20:00')();
  // A break that runs from 19:30 to 19:00 ends before it begins and is refused. Moving its start
  // to 18:30 makes it valid within the overtime from 18:00 to 20:00.
  await press('Add a break');
  await pick('Break from', '2026-12-31 19:30')();
  await pick('Break until', '2026-12-31 19:00')();
  await reason();
  await press('Send');
  await screen.findAllByText('End time must be later than start time');
  await pick('Break from', '2026-12-31 18:30')();
  // The call succeeds and yet names somebody without overtime, so the form has to read the body
  // even when nothing failed.
  await service.next('POST allowance/add-employee-overtime', {
    body: { data: { error_user: 'Not for An' } },
  });
  await press('Send');
  // Only the colleague's id is sent, which shows that the requester was really removed.
  await waitFor(async () =>
    expect(await sentTo('allowance/add-employee-overtime')).toMatchObject({ user_ids: [5001] }),
  );
  await screen.findByText('Not for An');
  await press('OK');
});

test('no money is asked for to an account that nobody has named', async () => {
  // Queued before the start, so the employee's details never arrive and can't fill in the account.
  await service.next('GET employee/detail', { lose: 'request' });
  await start();
  act(() => openScreen('CREATE_ADVANCE_REIMBURSEMENT_REQUEST'));
  await choose('Payment type', 'Chuyển khoản')();
  await press('Send');
  // The press of Send marks the empty field instead of sending, since a transfer needs an account
  // number.
  expect(screen.getByLabelText('Account No')).toHaveProp('accessibilityHint', 'Please fill this in');
});
