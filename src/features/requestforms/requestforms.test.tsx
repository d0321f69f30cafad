import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { DAY, serverTime } from '../../../dev/service/company/serverTime';
import { prepareApp } from '../../../tests/prepareApp';
import { pickTime, press } from '../../../tests/press';
import { openedScreen, registerBlank } from '../../../tests/startApp';

const FORM = 'CREATE_LATE_SOON_REQUEST';
const CHOOSER = 'MODAL_CHOOSE_APPROVER';
const SEND = 'POST request/make-request';
const LIST = 'GET region/list';
const REQUESTS = 'GET request/list-request';

const { service, start } = prepareApp(FORM, CHOOSER, 'PICKER', 'ADD_EMPLOYEE_TO_SHIFT', 'REGION_LIST_SCREEN');
beforeAll(() => registerBlank('DATE_TIME_PICKER'));

async function choose(row: string | RegExp, employee: string) {
  await press(row);
  await press(new RegExp(employee));
}

async function fillIn(employee: string) {
  const today = serverTime().format(DAY);
  await start();
  act(() => gotoRoute('REGION_LIST_SCREEN'));
  await screen.findByRole('button', { name: 'Miền Trung' });
  act(() => gotoRoute(FORM, { type_obj: { label: 'Đi muộn', value: 'late-soon' } }));
  await choose(/^Employee/, employee);
  await pickTime(/^End time/, `${today} 08:00`);
  await pickTime(/^Start time/, `${today} 09:00`);
  await press(/^Select shift/);
  await press('Ca linh hoạt', 'radio');
  fireEvent.changeText(screen.getByLabelText('Reason'), ' Kẹt xe ');
}

const hasClosed = () => waitFor(() => expect(openedScreen().name).toBe('REGION_LIST_SCREEN'));

/** The calls that create requests or load the list below the form, in order, and the last request. */
async function sent() {
  const calls = (await service.calls()).filter(
    ({ call, query }) => call === SEND || (call === LIST && query.page === '1'),
  );
  const last = calls.findLast(({ call }) => call === SEND);
  return { order: calls.map(({ call }) => call), last: Object.fromEntries(last?.fields ?? []) };
}

test('a request whose approvers are known is created at once', async () => {
  await fillIn('Nguyễn Minh An');
  await press('Send');
  await hasClosed();
  expect((await sent()).last).toMatchObject({
    type: 'late-soon',
    status: 0,
    reason: 'Kẹt xe',
    from_time: expect.stringContaining('09:00'),
    to_time: expect.stringContaining('09:00'),
    user_id: 5001,
    employee_shift_ids: [expect.anything()],
    shift_ids: [100],
  });
});

test('without any approver the form stays, and sends again for somebody else with a shift of theirs', async () => {
  await fillIn('Phạm Minh Bình');
  await press('Send');
  await screen.findByText('Yêu cầu này chưa có người duyệt.');
  await press('OK');
  await choose(/^Employee/, 'Nguyễn Minh An');
  await press('Send');
  await screen.findByText('Please fill in all fields.');
  await press(/^Select shift/);
  await press('Ca linh hoạt', 'radio');
  await press('Send');
  await hasClosed();
});

test('a request whose answers are lost is made once, and people are asked while it is in no list', async () => {
  await fillIn('Phan Gia Dương');
  await service.next(SEND, { lose: 'reply' });
  await press('Send');
  await screen.findByText(/^Your last try got no answer, and is not in the list so far/);
  await press('Cancel');
  expect(screen.getByLabelText('Reason').props.value).toBe(' Kẹt xe ');
  await press('Send');
  await screen.findByText(/^Your last try got no answer/);
  await press('Send');

  await choose('Approver level 2', 'Trần Thu Bình');
  await press('Send');
  await screen.findByText('Please choose all approvers');
  await choose('Approver level 1', 'Nguyễn Minh An');
  await service.next(SEND, { lose: 'reply' });
  await press('Send');
  await hasClosed();

  const { order, last } = await sent();
  expect(order).toEqual([LIST, SEND, LIST, SEND, SEND]);
  expect(last.chosen_approval_process_approvers).toEqual([
    { step_index: 1, process_id: 7, user_id: 5002 },
    { step_index: 0, process_id: 7, user_id: 5001 },
  ]);
});

test('a form that was changed after its answer was lost stays open, as the service has it without the change', async () => {
  await fillIn('Nguyễn Minh An');
  await service.next(SEND, { lose: 'reply' });
  await service.next(REQUESTS, { delay: 1, times: 3 });
  await service.next(REQUESTS, { lose: 'request' });
  await press('Send');
  await press('OK');
  fireEvent.changeText(screen.getByLabelText('Reason'), 'Xe hỏng');
  await press('Send');
  await screen.findByText(/^Your last try has arrived by now/);
  await press('Cancel');
  expect(openedScreen().name).toBe(FORM);
  expect(screen.getByLabelText('Reason').props.value).toBe('Xe hỏng');
});

test('whoever steps back to the form after a lost answer sends no second request', async () => {
  await fillIn('Hoàng Thu Châu');
  await press('Send');
  await choose('Approver level 1', 'Trần Thu Bình');
  await service.next(SEND, { lose: 'reply' });
  await service.next(REQUESTS, { delay: 1, times: 3 });
  await service.next(REQUESTS, { lose: 'request' });
  await press('Send');
  await press('OK');
  await press('Back');
  await press('Discard');
  const { order } = await sent();
  await press('Send');
  await hasClosed();
  expect((await sent()).order).toEqual(order);
});

test('whoever goes back from the choice of one approver finds the form as it was, and can send it again', async () => {
  await fillIn('Hoàng Thu Châu');
  await press('Send');
  await screen.findByText('Choose approver');
  await press('Back');
  await press('Send');
  await choose('Approver level 1', 'Trần Thu Bình');
  await press('Send');
  await hasClosed();
});
