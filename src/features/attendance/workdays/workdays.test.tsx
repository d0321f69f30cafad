import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { refresh } from '@/records/refresh';
import { gotoRoute } from '@/services/navigation';
import { getRequest, postRequest } from '@/services/rest/restClient';
import { DAY, serverTime } from '../../../../dev/service/company/serverTime';
import { prepareApp } from '../../../../tests/prepareApp';
import { pickTime, press } from '../../../../tests/press';
import { openedScreen, registerBlank } from '../../../../tests/startApp';
import { setWallClock } from '../../../../tests/wallClock';

const MONTH = 'GET shift/detail-employee-payroll';
const SEND = 'POST request/make-request';

const { service, start } = prepareApp('WORK_DAYS', 'WORKDAY_DETAIL', 'WORK_DAY_EDIT');
beforeAll(() => registerBlank('DATE_TIME_PICKER'));

/** A night shift in Tokyo, at whose end nobody has clocked out. The service is two hours behind. */
const night = {
  id: '100001',
  shift_id: 103,
  name: 'Ca đêm',
  working_day: '2026-12-30',
  start_time: '2026-12-30 20:00:00',
  end_time: '2026-12-31 04:00:00',
  checkin_time: '2026-12-30 19:58:00',
  checkout_time: '',
  timezone: 'Asia/Tokyo',
  status: { name: 'Quên ra ca', color: '#FF0000' },
};

async function openNight() {
  await start();
  await service.next(MONTH, { lose: 'request' });
  await service.next(MONTH, { body: { data: { shifts: { '2026-12-30 00:00:00': [night] } } }, times: 3 });
  await service.next('GET shift/detail-employee-shift', { body: { data: night }, times: 9 });
  act(() => gotoRoute('WORK_DAYS', { date: '2026-12-30' }));
  await press('Retry');
  await press(/^Ca đêm/);
}

test('a forgotten clock-out of a night shift is corrected on the clocks of the shift, and then waits', async () => {
  await openNight();
  await press('Change');
  await pickTime(/^New clock-out time/, '06:07');
  fireEvent.changeText(screen.getByLabelText('Reason'), ' Máy hết pin ');
  expect(screen.getByRole('checkbox', { name: 'End on next day' })).toBeChecked();
  await press('End on next day', 'checkbox');
  await press('Send');
  await screen.findByText('This must be after the clock-in');
  await press('End on next day', 'checkbox');
  await press('Send');
  await waitFor(() => expect(openedScreen().name).toBe('WORKDAY_DETAIL'));

  const sent = await service.calls(SEND);
  expect(sent.map(({ fields }) => fields)).toEqual([
    [
      ['type', 'employee-shift'],
      ['employee_shift_id', '100001'],
      ['reason', 'Máy hết pin'],
      ['working_day', '2026-12-30'],
      ['checkin_time', '2026-12-30 19:58:00'],
      ['checkout_time', '2026-12-31 04:07:00'],
    ],
  ]);
  await screen.findByText('CHANGE REQUESTS');
  await screen.findByText('Pending');
  expect(screen.queryByRole('button', { name: 'Change' })).toBeNull();
});

test('a correction whose answer was lost is found, and shows', async () => {
  await openNight();
  await press('Change');
  await pickTime(/^New clock-out time/, '23:00');
  fireEvent.changeText(screen.getByLabelText('Reason'), 'Máy hết pin');
  await service.next(SEND, { lose: 'reply' });
  await press('Send');
  await screen.findByText('Pending');
});

test('times that a manager has corrected since the list was loaded show', async () => {
  await start();
  await service.next(MONTH, { body: { data: { shifts: { '2026-12-30': [night] } } } });
  const corrected = { ...night, checkout_time: '2026-12-31 04:07:00' };
  await service.next('GET shift/detail-employee-shift', { body: { data: corrected } });
  act(() => gotoRoute('WORK_DAYS', { date: '2026-12-30' }));
  await press(/^Ca đêm/);
  await screen.findByText(/06:07/);
});

test('a correction leaves the other time as a manager has corrected it by then', async () => {
  await start();
  const DETAIL = 'GET shift/detail-employee-shift';
  const closed = { ...night, checkout_time: '2026-12-31 04:01:00' };
  await service.next(MONTH, { body: { data: { shifts: { '2026-12-30': [closed] } } } });
  await service.next(DETAIL, { body: { data: { ...closed, checkin_time: '2026-12-30 20:31:00' } } });
  act(() => gotoRoute('WORK_DAYS', { date: '2026-12-30' }));
  await press(/^Ca đêm/);
  await screen.findByText(/22:31/);
  // The form may be filled in before it has heard of anything new.
  await service.next(DETAIL, { lose: 'request' });
  await service.next(DETAIL, { body: { data: { ...closed, checkin_time: '2026-12-30 20:34:00' } } });
  await press('Change');
  await pickTime(/^New clock-out time/, '06:07');
  fireEvent.changeText(screen.getByLabelText('Reason'), 'Máy hết pin');
  await press('Send');
  await waitFor(async () => expect(await service.calls(SEND)).toHaveLength(1));
  const [sent] = await service.calls(SEND);
  expect(Object.fromEntries(sent?.fields ?? [])).toMatchObject({
    checkin_time: '2026-12-30 20:34:00',
    checkout_time: '2026-12-31 04:07:00',
  });
});

test('a correction asks before it replaces the time that a manager has recorded since the form opened', async () => {
  await start();
  const DETAIL = 'GET shift/detail-employee-shift';
  const recorded = (checkout_time: string) => ({ body: { data: { ...night, checkout_time } } });
  await service.next(MONTH, { body: { data: { shifts: { '2026-12-30': [night] } } } });
  await service.next(DETAIL, { ...recorded('2026-12-31 04:01:00'), times: 2 });
  act(() => gotoRoute('WORK_DAYS', { date: '2026-12-30' }));
  await press(/^Ca đêm/);
  await press('Change');
  await pickTime(/^New clock-out time/, '05:20');
  fireEvent.changeText(screen.getByLabelText('Reason'), 'Máy hết pin');
  await service.next(DETAIL, { ...recorded('2026-12-31 03:45:00'), times: 9 });
  await press('Send');
  await screen.findByText(/Clock out: 05:45 next day.*Yours: 05:20 next day/s);
  await press('Keep theirs');
  await screen.findByRole('button', { name: /^New clock-out time.*05:45/ });
  expect(await service.calls(SEND)).toEqual([]);
  await pickTime(/^New clock-out time/, '05:50');
  await press('Send');
  await waitFor(async () => expect(await service.calls(SEND)).toHaveLength(1));
});

test('nobody is kept from correcting a shift that the service tells of in the month only', async () => {
  await start();
  const shifts = { '2026-12-30': [{ ...night, user_id: 1001 }] };
  await service.next(MONTH, { body: { data: { shifts } } });
  await service.next('GET shift/detail-employee-shift', { body: { data: {} }, times: 9 });
  await service.next('GET shift/list-employee-shift', { body: { data: [] }, times: 9 });
  act(() => gotoRoute('WORK_DAYS', { date: '2026-12-30' }));
  await press(/^Ca đêm/);
  await press('Change');
  await pickTime(/^New clock-out time/, '05:50');
  fireEvent.changeText(screen.getByLabelText('Reason'), 'Máy hết pin');
  await press('Send');
  await screen.findByText(/^No longer found: Ca đêm/);
  await press('Send');
  await waitFor(async () => expect(await service.calls(SEND)).toHaveLength(1));
});

test('a shift that is deleted while its page is open no longer shows', async () => {
  await start();
  const own = { user_id: 1002, working_day: serverTime().format(DAY) };
  const { data } = await getRequest('shift/list-employee-shift', own);
  const [shift] = data ?? [];
  if (!shift) throw new Error('Nothing is planned for the manager');
  act(() => gotoRoute('WORKDAY_DETAIL', { shift, isDeleteable: true }));
  await screen.findByText('SHIFT INFORMATION');
  await postRequest('shift/reject-shift', { user_id: 1002, id: shift.id });
  act(refresh);
  await screen.findByText('This is no longer there.');
  expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
});

test('the times of a shift can be corrected as soon as it is over, also on a page that was open before', async () => {
  const end = Date.parse('2026-12-31T04:00:00+07:00');
  setWallClock(end - 600_000);
  await openNight();
  await screen.findByText('SHIFT INFORMATION');
  expect(screen.queryByRole('button', { name: 'Change' })).toBeNull();
  setWallClock(end + 1000);
  await screen.findByRole('button', { name: 'Change' }, { timeout: 3000 });
});

test('earlier corrections that can neither be loaded nor drawn leave room for a new one', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  const REQUESTS = 'GET request/get-request';
  const odd = { id: 7, status: 2, checkin_time: '08:00', checkin_datetime: 5 };
  await service.next(REQUESTS, { status: 500 });
  await service.next(REQUESTS, { body: { data: [odd] } });
  await openNight();
  await screen.findByText('CHANGE REQUESTS');
  expect(screen.queryByRole('button', { name: 'Change' })).toBeNull();
  await press('Retry');
  await press('Change');
  expect(openedScreen().name).toBe('WORK_DAY_EDIT');
});
