/*
 * Drives the screens for planning work against a test service: the time sheet, the forms for
 * shifts and the weekly schedule. The tests press what people press, while postRequest changes
 * data behind an open page, tellCreated and tellRemoved report a change as another view would, and
 * setWallClock moves the time. service.next settles how a coming call is answered, so it has to
 * stand before the step that makes the call, and the recorded calls show what was sent. The day
 * and midnight that several tests share are taken when the module loads, so they stay put when a
 * test moves the clock.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { tellCreated, tellRemoved } from '@/records/stored';
import { writeDate } from '@/services/dates';
import { weekOf } from '@/services/dates/weeks';
import { gotoRoute } from '@/services/navigation';
import { getRequest, postRequest } from '@/services/rest/restClient';
import { nameDay } from '@/subjects/shifts/namedDay';
import { DAY, serverTime } from '../../../dev/service/company/serverTime';
import { settle } from '../../../tests/dialogHost';
import { prepareApp } from '../../../tests/prepareApp';
import { returnToApp } from '../../../tests/returnToApp';
import { openedScreen } from '../../../tests/startApp';
import { setWallClock } from '../../../tests/wallClock';
import type { ShiftBody } from './records';

const { service, start } = prepareApp(
  'TIME_SHEET',
  'WORKDAY_DETAIL',
  'TAB_SHIFT_MANAGEMENT',
  'CREATE_EMPLOYEE_SHIFT',
  'PUBLISH_SHIFT',
  'DETAIL_OPEN_SHIFT',
  'ADD_EMPLOYEE_TO_SHIFT',
  'ADD_SHIFT',
  'ADD_BREAK_TIME',
  'TAB_LIST_SHIFT',
  'FILTER_BRANCH',
  'PICKER',
);
const user = userEvent.setup();
/**
 * Presses the first match, as the same name can occur several times. findAllByRole waits and fails
 * by itself if nothing matches, so the check below is there for the type. Settling afterwards lets
 * what the press has set off take effect before the next step.
 */
const press = async (name: string | RegExp, role = 'button') => {
  const [first] = await screen.findAllByRole(role, { name });
  if (first) await user.press(first);
  await settle();
};
/**
 * Gives the fields of the latest call of that name as an object. If there was no such call the
 * object is empty, so a toMatchObject on it fails instead of throwing here.
 */
const lastSent = async (call: string) =>
  Object.fromEntries((await service.calls()).findLast(one => one.call === call)?.fields ?? []);

const REGISTER = 'POST shift/register-shift';
const PUBLISH = 'POST open-shift/publish';
const today = serverTime().format(DAY);
/**
 * Hour 24 is the end of today, which is 00:00 of the next day. Adding hours to it gives times on
 * the morning after.
 */
const midnight = Date.parse(`${today}T24:00:00+07:00`);

describe('the time sheet', () => {
  test('counts drafts of open shifts until they are published or deleted', async () => {
    await start();
    act(() => gotoRoute('TIME_SHEET'));
    await press(/^Add, Monday/);
    await press('Open shift', 'radio');
    fireEvent.changeText(screen.getByLabelText('Number of employees'), '2');
    await press('Manual', 'radio');
    // No working shift has been chosen yet, so the form must stay open.
    await press('Done');
    expect(openedScreen().name).toBe('CREATE_EMPLOYEE_SHIFT');
    await press(/^Working shift/);
    await press('Ca đêm', 'radio');
    await screen.findByRole('button', { name: /^Position, / });
    // The draft is stored but the reply is lost. The form finds a new Ca đêm for 2 people and
    // can't tell whether it is its own or a colleague's, so it asks; the yes counts as success and
    // closes the form.
    await service.next('POST open-shift/create', { lose: 'reply' });
    await press('Done');
    await screen.findByText(/added since: Ca đêm \(2\) Is it yours/);
    await press('Yes');
    await waitFor(() => expect(openedScreen().name).toBe('TIME_SHEET'));
    expect(await lastSent('POST open-shift/create')).toMatchObject({
      shift_id: 104,
      total_employees: '2',
      department_ids: [41, 42, 43],
      is_draft: 1,
    });

    // One draft was there before and one has just been made. Both start out selected, so pressing
    // one takes it out of the selection: one is published and one stays, which the last line
    // counts.
    await press('Publish 2 shifts');
    await press(/^Ca đêm/, 'checkbox');
    await service.next('POST open-shift/publish', { lose: 'reply' });
    await press('Publish');
    await waitFor(() => expect(openedScreen().name).toBe('TIME_SHEET'));
    await screen.findByRole('button', { name: 'Publish 1 shift' });
  });

  test('gives somebody a shift, and shows it, also if the answer and two later ones are lost', async () => {
    await start();
    act(() => gotoRoute('TIME_SHEET'));
    // A name between the two commas means the row of an employee. The row of open shifts has
    // buttons that go straight on to the day, such as "Add, Monday".
    await press(/^Add, [^,]+, \w+day$/);
    await press(/^Working shift/);
    await press(/^Ca đêm/, 'radio');
    await service.next('POST shift/register-shift', { lose: 'reply' });
    // The reply to the registration and the next two loads of the list are lost. The shift must be
    // shown from what the form sent, as no list has confirmed it yet.
    await service.next('GET timesheet/by-department', { lose: 'reply', times: 2 });
    await press('Done');
    await screen.findByText('Added successfully!');
    expect(openedScreen().name).toBe('TIME_SHEET');
    const given = { name: /^[^,]+, \w+day, 22:00 - 06:00/ };
    await screen.findByRole('button', given);

    // It stays until the list is there again, which others may have changed.
    await service.next('GET timesheet/by-department', {
      body: { error_code: 0, data: { items: [{ id: 49, name: 'Kho' }] } },
    });
    act(returnToApp);
    screen.getByRole('button', given);
    await screen.findByRole('button', { name: 'Kho' });
    expect(screen.queryByRole('button', given)).toBeNull();
  });

  test('asks before somebody gets a shift on a day that has passed since the form was opened', async () => {
    await start();
    act(() => gotoRoute('TIME_SHEET'));
    await press(new RegExp(`^Add, [^,]+, ${nameDay(today)}$`));
    await press(/^Working shift/);
    await press(/^Ca đêm/, 'radio');
    // The form was opened for today and now it is the next day. Cancelling must send nothing, and
    // a second attempt that is agreed to must send exactly one registration.
    setWallClock(midnight);
    await press('Done');
    await screen.findByText(
      `The date is ${writeDate(today)}. That day has passed since you opened this page.`,
    );
    await press('Cancel');
    expect(await service.calls(REGISTER)).toEqual([]);
    await press('Done');
    await press('Add');
    await waitFor(async () => expect(await service.calls(REGISTER)).toHaveLength(1));
  });

  test('publishes no open shift unasked that has ended by then, but a night shift also after midnight', async () => {
    await start();
    // A second draft, for tonight from 22:00 to 06:00, joins the one that the service already has.
    // Hence the button counts 2.
    const draft = { shift_id: 104, working_day: today, total_employees: '1', is_draft: 1 } as const;
    await postRequest('open-shift/create', draft);
    act(() => gotoRoute('TIME_SHEET'));
    await press('Publish 2 shifts');
    // At midnight the working day is over but the night shift is not, so the call goes out
    // unasked. The service refuses it, which keeps the page open with its drafts for the next
    // attempt.
    setWallClock(midnight);
    await service.next(PUBLISH, { body: { error_code: 5, message: 'Đang bận' } });
    await press('Publish');
    await press('OK');
    // At 08:00 the night shift has been over for two hours. Now the question must come, and after
    // Cancel the number of calls is still 1.
    setWallClock(midnight + 8 * 3_600_000);
    await press('Publish');
    await screen.findByText(/^The date is .*That day has passed/);
    await press('Cancel');
    expect(await service.calls(PUBLISH)).toHaveLength(1);

    // Whoever opens the page now sees the day.
    await press('Back');
    // Publishing from a page opened after the day had passed needs no question, so the second call
    // follows at once.
    await press('Publish 2 shifts');
    await press('Publish');
    await waitFor(async () => expect(await service.calls(PUBLISH)).toHaveLength(2));
  });

  test('forgets a draft that somebody has deleted while another week was shown', async () => {
    await start();
    act(() => gotoRoute('TIME_SHEET'));
    await screen.findByRole('button', { name: 'Publish 1 shift' });
    await press('Next week');
    await screen.findAllByRole('button', { name: /^Add, Monday/ });
    const { start_date, end_date } = weekOf(serverTime().format(DAY));
    const { data: days = [] } = await getRequest('open-shift/list', {
      start_date,
      end_date,
    });
    // The service answers with a list for each day, hence the flattening. The draft is deleted
    // past the screen while the next week is shown, so going back must not bring up the earlier
    // count of drafts.
    const draft = days.flat().find(({ is_draft }) => is_draft);
    await postRequest('open-shift/delete', { id: draft?.id ?? '' });
    await press('Previous week');
    await waitFor(() => expect(screen.queryByRole('button', { name: /^Publish/ })).not.toBeOnTheScreen());
  });

  test('says when a draft to be published has been deleted meanwhile', async () => {
    await start();
    act(() => gotoRoute('TIME_SHEET'));
    await press('Publish 1 shift');
    await screen.findByRole('checkbox', { name: /^Ca đêm/ });
    // The page still lists this draft when it is deleted. Publishing must then report it, and
    // closing the message must take the draft off the list.
    await postRequest('open-shift/delete', { id: 3 });
    await press('Publish');
    await screen.findByText('Some of these open shifts have been deleted.');
    await press('OK');
    await waitFor(() => expect(screen.queryByRole('checkbox', { name: /^Ca đêm/ })).not.toBeOnTheScreen());
  });

  test('shows all of a department after a change, also if it takes several pages', async () => {
    await start();
    act(() => gotoRoute('TIME_SHEET'));
    await press(/^Add, [^,]+, \w+day$/);
    await press(/^Working shift/);
    await press(/^Ca đêm/, 'radio');
    // Prepares two pages of the same department: page 1 holds Thu with user id 5001, page 2 holds
    // Hà with 5002. Seven free cells give each of them a button for every weekday. If the reload
    // stopped after the first page, Hà would be missing.
    for (const [at, name] of ['Thu', 'Hà'].entries()) {
      const free = { empty_shift: 1, user_id: 5001 + at, name };
      const items = [{ id: 41, name: 'Phục vụ', shifts: [Array(7).fill(free)] }];
      const meta = { current_page: at + 1, total_pages: 2 };
      await service.next('GET timesheet/by-department', { body: { error_code: 0, data: { items, meta } } });
    }
    await press('Done');
    await screen.findByRole('button', { name: 'Add, Thu, Tuesday' });
    screen.getByRole('button', { name: 'Add, Hà, Tuesday' });
  });

  test('takes an open shift that is deleted off everybody, also in other departments', async () => {
    await start();
    const [monday] = weekOf(serverTime().format(DAY)).days;
    const hours = { start_time: `${monday} 07:00:00`, end_time: `${monday} 12:00:00` };
    // Thu holds the open shift in department 42. Its row has a single cell, which stands for
    // Monday.
    const taken = { ...hours, id: 77, user_id: 5002, name: 'Thu', is_open_shift: 1 };
    const departments = [
      { id: 41, name: 'Phục vụ' },
      { id: 42, name: 'Bếp', shifts: [[taken]] },
    ];
    const meta = { current_page: 1, total_pages: 1 };
    const replyWith = (items: readonly object[]) =>
      service.next('GET timesheet/by-department', { body: { error_code: 0, data: { items, meta } } });
    await replyWith(departments);
    act(() => gotoRoute('TIME_SHEET'));
    await screen.findByRole('button', { name: /^Thu, Monday/ });
    await press(/^Open, /);
    await press(/0\/5$/);
    await press('Delete');
    // From here on the service no longer knows of department 42. A reload limited to one
    // department would leave Thu's shift standing there.
    await replyWith(departments.slice(0, 1));
    await press('Agree');
    await waitFor(() => expect(screen.queryByRole('button', { name: /^Thu, Monday/ })).not.toBeOnTheScreen());
  });

  test('says whose shift is about to be deleted', async () => {
    await start();
    const [working_day] = weekOf(serverTime().format(DAY)).days;
    const shift = { id: 77, user_id: 5002, name: 'Thu', shift_name: 'Ca sáng', working_day };
    const items = [{ id: 41, name: 'Phục vụ', shifts: [[shift]] }];
    // The list and the detail describe the same shift, so the name in the heading and in the
    // question can be compared with the cell that was pressed. The detail is prepared for several
    // loads, as opening and deleting may both ask for it.
    await service.next('GET timesheet/by-department', { body: { error_code: 0, data: { items } } });
    await service.next('GET shift/detail-employee-shift', { body: { data: shift }, times: 9 });
    act(() => gotoRoute('TIME_SHEET'));
    await press(/^Thu, Monday/);
    await screen.findByRole('heading', { name: 'Thu' });
    await press('Delete');
    await screen.findByText(/take Thu \(Mon, .*\) off the shift/);
  });

  test('loads all departments again after a change in another view', async () => {
    await start();
    act(() => gotoRoute('TIME_SHEET'));
    await press(/^Add, Monday/);
    await press('Back');
    await service.next('GET timesheet/by-department', {
      body: { error_code: 0, data: { items: [{ id: 49, name: 'Kho' }] } },
    });
    // The form opened before was left without a change and must not narrow the reload to its
    // department. Kho is new in the list, so it can appear only if the departments are loaded
    // again as a whole.
    act(() => tellCreated('employeeShift'));
    await screen.findByRole('button', { name: 'Kho' });
  });

  test('offers employees nothing to change', async () => {
    await start({ client_role: 'EMPLOYEE' });
    act(() => gotoRoute('TIME_SHEET'));
    // Waiting for a department first makes sure that the list has loaded. Otherwise the buttons
    // would be missing simply because nothing is there yet.
    await screen.findByRole('button', { name: 'Phục vụ' });
    expect(screen.queryByRole('button', { name: /^Add/ })).toBeNull();
    expect(screen.queryByRole('button', { name: /^Publish/ })).toBeNull();
  });
});

test.each([
  ['TIME_SHEET', /^4 - 10 Jan, 2027/, /^11 - 17 Jan, 2027/],
  ['TAB_SHIFT_MANAGEMENT', '10/01/2027', '17/01/2027'],
] as const)(
  '%s moves on to the new week overnight, also if another view has led there, unless another one was chosen',
  async (id, old, current) => {
    // One minute before the end of the week from 4 to 10 January. The two screens write that week
    // differently, one as a range and the other by its last day.
    const sunday = Date.parse('2027-01-10T23:59:00+07:00');
    setWallClock(sunday);
    await start();
    // The day passed along lies in the running week. Being led there by another view must not
    // count as a choice that holds the week fast.
    act(() => gotoRoute(id, { day: '2027-01-04' }));
    await screen.findByText(old);
    setWallClock(sunday + 120_000);
    act(returnToApp);
    await screen.findByText(current);
    await press('Previous week');
    await screen.findByText(old);
    // From Sunday 23:59, 25 hours lead to Tuesday 00:59, so another day has begun. The week was
    // chosen by hand this time and must stay.
    setWallClock(sunday + 25 * 3_600_000);
    act(returnToApp);
    await screen.findByText(old);
  },
);

describe('a shift', () => {
  test('is made with its breaks and weekdays, heads the list, and is offered on its days', async () => {
    await start();
    act(() => gotoRoute('TAB_LIST_SHIFT'));
    await press('Add');
    fireEvent.changeText(await screen.findByLabelText('Shift name'), 'Ca gãy cuối tuần');
    await press('Create');
    await screen.findByText('Please select branch');
    // A row carries its value in its name once it is set, hence "Start at: Hour, 07" in the last
    // step. The steps make 07:00 to 08:30 and then move the start to 22:00, which is later than
    // the end and brings up the error. Choosing 06 of the next day mends it: 22:00 to 06:30.
    for (const [row, item] of [
      ['Start at: Hour', '07'],
      ['End at: Hour', '08'],
      ['Start at: Minute', '00'],
      ['End at: Minute', '30'],
      ['Start at: Hour, 07', '22'],
    ] as const) {
      await press(row);
      await press(item, 'radio');
    }
    await screen.findByText('End time must be later than start time');
    await press(/^End at: Hour, 08/);
    await press('06 next day', 'radio');
    await press(/^Branch/);
    await press('Thủ Đức', 'checkbox');
    await press('Quận 1', 'checkbox');
    await press('Save');
    await press('Sat', 'checkbox');
    await press(/^Breaks/);
    await press('Meal break (unpaid)', 'radio');
    await press('Save');
    await press('Create');
    await screen.findByText('22:00 - 06:30 next day');
    // The key is made from the name, without accents and with underscores for spaces. Branches
    // keep the order in which they were ticked, and the weekdays begin with Monday, so Saturday is
    // the sixth.
    expect(await lastSent('POST shift/create-shift-and-assign-shift')).toMatchObject({
      shift: { shift_key: 'CA_GAY_CUOI_TUAN', coefficient: '1', branch_ids: [12, 11] },
      shift_assignment: { assignments: [0, 0, 0, 0, 0, 1, 0] },
      break_times: [{ start_hour_id: 300, end_minute_id: 400, type: 'meal' }],
    });
  });

  test('can’t be saved before all of it has loaded, and then keeps what the form doesn’t show', async () => {
    await start();
    act(() => gotoRoute('TAB_LIST_SHIFT'));
    const DETAIL = 'GET shift/list-shift-assignment-with-shift-v2';
    await screen.findByRole('button', { name: /^Ca hành chính/ });
    // Without the details, saving would overwrite weekdays and breaks that the form has not
    // received. So Save stays disabled until the retry has brought them.
    await service.next(DETAIL, { status: 500 });
    await press(/^Ca hành chính/);
    expect(await screen.findByRole('button', { name: 'Save' })).toBeDisabled();
    await press('Retry');
    const name = await screen.findByLabelText('Shift name');
    fireEvent.changeText(name, 'Hành chính');
    await press('Save');
    await screen.findByText('Shift updated');
    const UPDATE = 'shift/update-shift-assignment-with-shift';
    const sent = (await lastSent(`POST ${UPDATE}`)) as unknown as ShiftBody;
    // Just the name was changed, yet the weekdays and the break must be sent along, as the update
    // carries the whole shift.
    expect(sent).toMatchObject({
      shift: { id: 105, shift_key: 'HANH_CHINH', branch_ids: [11, 12] },
      shift_assignment: { assignments: [1, 1, 1, 1, 1, 0, 0] },
      break_times: [{ type: 'meal' }],
    });

    // A colleague adds the Saturday, while this form is still open.
    const assignments = [1, 1, 1, 1, 1, 1, 0] as const;
    await postRequest(UPDATE, { ...sent, shift_assignment: { ...sent.shift_assignment, assignments } });
    fireEvent.changeText(name, 'Văn phòng');
    // The form was loaded before the Saturday was added. It must save the new name together with
    // the colleague's six days instead of putting back its own five.
    await press('Save');
    await press('Back');
    await screen.findByRole('button', { name: /^Văn phòng/ });
    expect(await lastSent(`POST ${UPDATE}`)).toMatchObject({ shift_assignment: { assignments } });
  });

  test('is deleted as one has saved it, but not with what a colleague has changed since', async () => {
    await start();
    act(() => gotoRoute('TAB_LIST_SHIFT'));
    const change = async (name: string) =>
      fireEvent.changeText(await screen.findByLabelText('Shift name'), name);
    await press(/^Ca hành chính/);
    await change('Hành chính');
    await press('Save');
    await screen.findByText('Shift updated');
    // The form's own save has changed the shift since it was loaded. That must not be taken for
    // somebody else's change, so the deletion goes through at the first attempt.
    await press('Delete');
    await press('Agree');
    await screen.findByText('Shift deleted');
    expect(screen.queryByRole('button', { name: /^(Ca h|H)ành chính/ })).toBeNull();

    await press(/^Ca sáng/);
    await change('Ca sớm');
    await press('Delete');
    const UPDATE = 'shift/update-shift-assignment-with-shift';
    const { shift, ...sent } = (await lastSent(`POST ${UPDATE}`)) as unknown as ShiftBody;
    // Plays a colleague who renames the shift while the question is open. The body is borrowed
    // from the earlier save of another shift, with the id and name replaced, because this form has
    // sent nothing yet.
    await postRequest(UPDATE, { ...sent, shift: { ...shift, id: 101, name: 'Ca mở cửa' } });
    await press('Agree');
    await screen.findByText(/^Somebody else has changed this/);
    await press('OK');
    // After the refusal the colleague's version is known, so a second attempt may delete it.
    await press('Delete');
    await press('Agree');
    await waitFor(() => expect(openedScreen().name).toBe('TAB_LIST_SHIFT'));
  });
});

describe('the weekly schedule', () => {
  const open = () => act(() => gotoRoute('TAB_SHIFT_MANAGEMENT', {}));

  test('takes two employees off a day at once, beside days without anybody', async () => {
    const [first, second] = weekOf(serverTime().format(DAY)).days;
    const monday = { id: 1, shift_id: 101, working_day: first };
    const tuesday = { id: 2, shift_id: 101, working_day: second, employees: null };
    const names = ['An', 'Bình', 'Châu', 'Dương', 'Giang'];
    // The ids run from 71 for An to 75 for Giang. The null among the employees, the null day and
    // the day without a list must all be passed over.
    const employees = names.map((name, at) => ({ id: 71 + at, user_id: 5001 + at, name }));
    const accepted = { error_code: 0 };
    await service.next('GET shift/history-employee-shift', {
      body: { ...accepted, data: [null, { ...monday, employees: [null, ...employees] }, tuesday] },
    });
    // The first answer is held back, so the second removal can overtake it. Neither answer may
    // bring back the person whom the other has taken off.
    await service.next('POST shift/reject-shift', { delay: 300, body: accepted });
    await service.next('POST shift/reject-shift', { body: accepted });
    await start();
    open();
    for (const name of ['An', 'Châu']) {
      await press(`Delete: ${name}, Monday`);
      await press('Agree');
    }
    // A spinner hides them all.
    await waitFor(() => {
      screen.getByText('Bình');
      expect(screen.queryByText(/^(An|Châu)$/)).toBeNull();
    });
    // Two answers may also come at once.
    act(() => {
      // 74 and 75 are Dương and Giang. Both are reported within one act, so the second removal
      // must build on the result of the first; Bình alone remains.
      for (const id of [74, 75]) tellRemoved('employeeShift', id);
    });
    expect(screen.queryByText(/^(An|Châu|Dương|Giang)$/)).toBeNull();
    screen.getByText('Bình');
  });

  test('adds employees to a day, again after they were taken off, and keeps their list open after a refusal', async () => {
    await start();
    open();
    const choose = async () => {
      await press('Add: Monday');
      await press(/^Đặng Minh Linh/, 'checkbox');
    };
    const expectListed = (times: number) =>
      waitFor(() =>
        expect(screen.queryAllByRole('button', { name: 'Delete: Đặng Minh Linh, Monday' })).toHaveLength(
          times,
        ),
      );
    await press(/^Ca đêm/, 'tab');
    await choose();
    // After the refusal the list of employees stays open with its choice. The next press on Select
    // therefore succeeds without ticking anybody again.
    await service.next('POST shift/register-shift', { body: { error_code: 5, message: 'Ca đã đủ người' } });
    await press('Select');
    await press('OK');
    expect(openedScreen().name).toBe('ADD_EMPLOYEE_TO_SHIFT');
    await press('Select');
    await expectListed(1);
    expect(openedScreen().name).toBe('TAB_SHIFT_MANAGEMENT');

    // The question has to admit that the clock-in could not be looked up, rather than pass over it
    // in silence.
    await service.next('GET shift/detail-employee-shift', { status: 500 });
    await press('Delete: Đặng Minh Linh, Monday');
    await screen.findByText('It is not known whether they have clocked in.');
    await press('Cancel');
    const clocked = { id: 1, checkin_time: `${serverTime().format(DAY)} 08:03:00` };
    await press('Delete: Đặng Minh Linh, Monday');
    // They come while the question is open.
    await service.next('GET shift/detail-employee-shift', {
      body: { error_code: 0, data: clocked },
      times: 3,
    });
    // The question was asked before the clock-in at 08:03 was known, so agreeing to it must not
    // delete. The next question names the time, and then the removal goes through.
    await press('Agree');
    await screen.findByText(/^Their clock-in has changed/);
    await press('OK');
    await press('Delete: Đặng Minh Linh, Monday');
    screen.getByText(/^Clocked in at 08:03/);
    await press('Agree');
    await expectListed(0);
    await choose();
    // The same person is added again and the reply is lost. The schedule must show them once:
    // neither hidden by the earlier removal nor listed twice.
    await service.next('POST shift/register-shift', { lose: 'reply' });
    await press('Select');
    await expectListed(1);
  });

  test('asks before employees are added to a day that has passed since the page was opened', async () => {
    await start();
    open();
    await press(/^Ca đêm/, 'tab');
    await press(`Add: ${nameDay(today)}`);
    await press(/^Đặng Minh Linh/, 'checkbox');
    // The employees were ticked for today, and the day ends before Select is pressed. Cancel must
    // keep the list open and send no registration.
    setWallClock(midnight);
    await press('Select');
    await screen.findByText(
      `The date is ${writeDate(today)}. That day has passed since you opened this page.`,
    );
    await press('Cancel');
    expect(openedScreen().name).toBe('ADD_EMPLOYEE_TO_SHIFT');
    expect(await service.calls(REGISTER)).toEqual([]);
  });

  test('shows what was changed in another view', async () => {
    const monday = { id: 1, shift_id: 101, working_day: weekOf(serverTime().format(DAY)).days[0] };
    const replyWith = (name: string) =>
      service.next('GET shift/history-employee-shift', {
        body: { error_code: 0, data: [{ ...monday, employees: [{ id: 71, user_id: 5001, name }] }] },
      });
    await replyWith('An');
    await start();
    open();
    await screen.findByText('An');
    await press('Type of schedule');
    await press('By department', 'radio');
    // The new answer is prepared while the view by department is in front. The change is reported
    // there, and the schedule behind it must load again, so that going back shows Bình instead of
    // An.
    await replyWith('Bình');
    act(() => tellCreated('employeeShift'));
    await press('Back');
    await screen.findByText('Bình');
  });

  test('shows employees their own branch, and nothing to change', async () => {
    await start({ client_role: 'EMPLOYEE' });
    open();
    // The tab and the day must be there first, so that the missing buttons are not just a page
    // that is still loading.
    await screen.findByRole('tab', { name: /^Ca sáng/ });
    await screen.findByText(/^Monday/);
    expect(screen.queryByRole('button', { name: /^(Add|Delete)/ })).toBeNull();
  });
});
