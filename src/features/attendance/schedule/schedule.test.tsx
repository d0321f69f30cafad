/*
 * Drives the schedule screens as a user would, by label and role, and checks both what is shown
 * and what reached the service. `prepareApp` supplies the service and the ways to open the app;
 * `service.next` makes coming calls fail, and `service.calls` lists those that were made. Several
 * tests first write an appointment with `postRequest`, and that call counts in their totals. The
 * clock is set by hand where the passing of time matters.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { postRequest } from '@/services/rest/restClient';
import { prepareApp } from '../../../../tests/prepareApp';
import { pickTime, press } from '../../../../tests/press';
import { returnToApp } from '../../../../tests/returnToApp';
import { registerBlank } from '../../../../tests/startApp';
import { setWallClock } from '../../../../tests/wallClock';

// Neither the map library nor the app's own map is drawn here. Jest lifts these calls above the
// imports, so the screens get the replacements when they load.
jest.mock('react-native-maps', () => ({}));
jest.mock('@/platform/map/MapView', () => ({ MapView: () => null }));

/**
 * The method and the path together name a call, both for making it fail and for counting it.
 */
const LIST = 'GET work-schedule/list';
const UPDATE = 'POST work-schedule/update';

const { service, start, openAs } = prepareApp(
  'WORK_SCHEDULE_LIST',
  'DETAIL_WORK_SCHEDULE',
  'ADD_EMPLOYEE_TO_SHIFT',
);
// This screen is not among those prepared above, yet the form's date field needs it to be
// registered before any test opens it.
beforeAll(() => registerBlank('DATE_TIME_PICKER'));

test('a manager finds what they have arranged for others, only once after a lost answer', async () => {
  await openAs('manager', () => gotoRoute('WORK_SCHEDULE_LIST'));
  await screen.findByRole('button', { name: /^Họp đầu tuần/ });
  await press('Add');
  fireEvent.changeText(screen.getByLabelText('Title'), 'Kiểm kê');
  await pickTime(/^Date/, '2027-03-05');
  await press(/^Employee/);
  await press(/^Lê Gia Châu/, 'checkbox');
  await press('Select');
  // Only the answer is lost, so the service may hold the appointment while the app has not heard
  // of it. A careless repeat would show up as a second row below.
  await service.next('POST work-schedule/create', { lose: 'reply' });
  await press('Create');
  // Nobody has chosen this person in the list: the created record has switched it to her, and to
  // March as well.
  await screen.findByRole('button', { name: 'Appointments: Lê Gia Châu' });
  await screen.findByRole('heading', { name: 'Friday, 05/03/2027' });
  // Counts the rows, since finding one would not reveal a double.
  expect(screen.getAllByRole('button', { name: /^Kiểm kê/ })).toHaveLength(1);

  await press(/^Kiểm kê/);
  await press('Edit');
  await press('Delete');
  await press('Agree');
  // Her only appointment of that month is gone, so the list falls back to its empty state.
  await screen.findByText('This page has no data');
});

test('an employee sees their own appointments, and makes none', async () => {
  await openAs('employee', () => gotoRoute('WORK_SCHEDULE_LIST'));
  await press(/^Họp đầu tuần/);
  await screen.findByText('09:00 - 10:00');
  await press('Back');
  await press('Next month');
  await screen.findByText('This page has no data');
  // `queryByRole` gives null where `getByRole` would throw, so it can prove that something is
  // absent.
  expect(screen.queryByRole('button', { name: 'Add' })).toBeNull();
});

test('a day-long appointment is put off without a question, however long its form was open', async () => {
  await start();
  const appointment = { id: 1, title: 'Kiểm kê', date: '2027-01-05', is_all_day: 1, note: '' };
  // The first of the two updates counted at the end; saving the form makes the second.
  await postRequest('work-schedule/update', { ...appointment, user_ids: [5002] });
  act(() => gotoRoute('DETAIL_WORK_SCHEDULE', { data: appointment }));
  await press('Edit');
  await pickTime(/^Date/, '2027-01-06');
  // `toAppointment` fills in the clock's time even for a day-long appointment. Twenty minutes
  // later that time would come out differently, which must not hold up the save.
  setWallClock(Date.now() + 20 * 60_000);
  await press('Save');
  await waitFor(async () => expect(await service.calls(UPDATE)).toHaveLength(2));
});

test('a form that was left open overnight is for the new day, or asks about the old one if somebody had begun it', async () => {
  await start();
  act(() => gotoRoute('DETAIL_WORK_SCHEDULE'));
  await screen.findByRole('button', { name: 'Date, 05/01/2027' });
  // Eight in the morning at +07:00 is one o'clock UTC of the same day, so the date is the 6th in
  // both.
  setWallClock(Date.parse('2027-01-06T08:00:00+07:00'));
  await act(async () => returnToApp());
  // Nothing has been typed yet, so the form follows the clock to the new day.
  await screen.findByRole('button', { name: 'Date, 06/01/2027' });
  // From here on the form counts as begun, and the next night must not move its date.
  fireEvent.changeText(screen.getByLabelText('Title'), 'Kiểm kê');
  setWallClock(Date.parse('2027-01-07T08:00:00+07:00'));
  await act(async () => returnToApp());
  // This is a check too: `getByRole` throws if the date has moved to the 7th.
  screen.getByRole('button', { name: 'Date, 06/01/2027' });
  await press('Create');
  await screen.findByText(/^The date is 06\/01\/2027. That day has passed/);
  await press('Cancel');
  // Cancelling the question must leave nothing at the service.
  expect(await service.calls('POST work-schedule/create')).toEqual([]);
});

test('an address whose spelling is corrected keeps its pin', async () => {
  await start();
  const place = { address: '12 Tràng Tiền', latitude: 21.02, longitude: 105.85 };
  const appointment = { id: 1, title: 'Họp', date: '2027-01-05', note: '', ...place };
  await postRequest('work-schedule/update', { ...appointment, user_ids: [5002] });
  act(() => gotoRoute('DETAIL_WORK_SCHEDULE', { data: appointment }));
  await press('Edit');
  fireEvent.changeText(screen.getByLabelText('Address'), '14 Tràng Tiền');
  await press('Save');
  await waitFor(async () => expect(await service.calls(UPDATE)).toHaveLength(2));
  // The last update is the one from the form; the first only put the appointment there.
  const sent = (await service.calls(UPDATE)).at(-1);
  // The sent fields are pairs, made into an object for comparison. The address must be the new
  // one, while latitude and longitude stay at 21.02 and 105.85.
  expect(Object.fromEntries(sent?.fields ?? [])).toMatchObject({ ...place, address: '14 Tràng Tiền' });
});

test('a cancelled appointment says that it is gone, without a look into the schedule of each of its many people', async () => {
  await start();
  // Two hundred people, with ids from 7000 to 7199.
  const user_obj = Array.from({ length: 200 }, (_, at) => ({ id: 7000 + at, name: `An ${at}` }));
  act(() => gotoRoute('DETAIL_WORK_SCHEDULE', { data: { id: 99, title: 'Tất niên', user_obj } }));
  await screen.findByText('This is no longer there.');
  expect(screen.queryByText('Tất niên')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Edit' })).toBeNull();
  // A call for each person would make 200 or more, far above this limit, while a few repeats still
  // pass.
  expect((await service.calls(LIST)).length).toBeLessThan(30);
});

test('nobody is uninvited by a manager whose notification does not say who takes part', async () => {
  await start();
  await postRequest('work-schedule/update', {
    id: 1,
    title: 'Họp',
    date: '2027-01-05',
    note: '',
    user_ids: [5001],
  });
  // The form opens without knowing the people: the data below has none, and the read that could
  // supply them fails.
  await service.next(LIST, { lose: 'request' });
  act(() => gotoRoute('DETAIL_WORK_SCHEDULE', { data: { id: 1, title: 'Họp' } }));
  await press('Edit');
  fireEvent.changeText(screen.getByLabelText('Title'), 'Họp tuần');
  await press('Save');
  await screen.findByText('This is no longer there.');
  // The one update is the preparation above. Saving has sent none, so person 5001 was not dropped
  // by an empty list.
  expect(await service.calls(UPDATE)).toHaveLength(1);
});

test('an appointment that could not be read again says so, as it may have been put off', async () => {
  await start();
  // Nine failures in a row, so that repeated attempts do not quietly succeed.
  await service.next(LIST, { lose: 'request', times: 9 });
  act(() => gotoRoute('DETAIL_WORK_SCHEDULE', { data: { id: 1, title: 'Họp', start_time: '09:00' } }));
  // What was handed over stays visible beside the offer to retry.
  await screen.findByText('Họp');
  await screen.findByRole('button', { name: 'Retry' });
});

test('a link in a note ends before the full stop', async () => {
  await start();
  // The bracket and the full stop after the address must stay out of the link, but its question
  // mark and query belong to it.
  const note = 'Xem (https://hoxly.example/a?b=1).';
  await postRequest('work-schedule/update', {
    id: 1,
    title: 'Họp',
    date: '2027-01-05',
    note,
    user_ids: [5002],
  });
  // Only the id is handed over, so the note has to come from the service.
  act(() => gotoRoute('DETAIL_WORK_SCHEDULE', { data: { id: 1 } }));
  await press('https://hoxly.example/a?b=1', 'link');
  await screen.findByText('Go to https://hoxly.example/a?b=1?');
});
