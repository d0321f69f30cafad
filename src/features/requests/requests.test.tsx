import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { storage } from '@/platform/storage';
import { back, gotoRoute, type ScreenProps } from '@/services/navigation';
import { openNotification } from '@/services/navigation/openNotification';
import { behindSpinner } from '@/services/notices/overlays';
import { getRequest, postRequest } from '@/services/rest/restClient';
import type { WorkDayShift } from '@/state';
import { PAGE } from '../../../dev/service/pages';
import { prepareApp } from '../../../tests/prepareApp';
import { press } from '../../../tests/press';
import { returnToApp } from '../../../tests/returnToApp';
import { openedScreen } from '../../../tests/startApp';
import { setWallClock } from '../../../tests/wallClock';
import { sendDecisions } from './list/sendDecisions';

const { service, openAs } = prepareApp(
  'REQUEST_LIST',
  'REQUEST_DETAIL',
  'LEAVE_APPLICATION_DETAIL',
  'WORKDAY_DETAIL',
  'PROMPT_MODAL',
  'PROMPT_MODAL_DELETE',
);
const user = userEvent.setup();
const bodyOf = async (path: string) =>
  Object.fromEntries((await service.calls(`POST ${path}`)).at(-1)?.fields ?? []);

const openList = () => gotoRoute('REQUEST_LIST');
const openRequest = (id: number, type: string) => () =>
  openNotification({ activity: 'REQUEST_DETAIL', data: { id, type } });

const approveSelected = async () => {
  for (const button of [/^Approve \(\d+\)/, 'Approve', 'Approve']) await press(button);
};

test('a manager approves all pages at once, also after a failure, reads what was refused, and goes on', async () => {
  await openAs('manager', openList);
  await press('Select');
  await press('Select All');
  await postRequest('onleave/confirm', { id: 18_000, status_value: 1 });
  await service.next('POST request/confirm-request-v2', { lose: 'request' });
  await approveSelected();
  await press('OK');
  await screen.findByRole('button', { name: 'Approve (45)' });
  await approveSelected();
  await screen.findByText(/Yêu cầu 7994 đã được người khác duyệt/);
  await press('OK');
  const { status, items } = await bodyOf('request/confirm-request-v2');
  expect(status).toBe(1);
  expect((items as readonly unknown[]).length).toBeGreaterThan(PAGE);
  await waitFor(() => expect(screen.queryAllByRole('checkbox', { checked: true })).toHaveLength(0));
  expect(screen.queryByText('Request list is empty')).toBeNull();
});

test('approving several again after a lost answer does not pass their second level, nor what was denied since', async () => {
  await openAs('leadsBranch', openList);
  const sent = () => service.calls('POST request/confirm-request-v2');
  await press('Select');
  await press('Select All');
  await service.next('POST request/confirm-request-v2', { lose: 'reply' });
  await service.next('GET request/detail', { lose: 'request' });
  await approveSelected();
  await screen.findByText(/it is not known whether this has been done/);
  await press('OK');
  await postRequest('request/confirm-request', { id: 7996, type: 'late-early', status: -1 });
  await approveSelected();
  await screen.findByText(/Denied: Vũ Minh Châu, .* Approved by you, and waiting for your next approval: /);
  expect(await sent()).toHaveLength(1);
  await press('OK');
  await press('Select All');
  await approveSelected();
  await screen.findByText('The request has been approved');
  expect(await sent()).toHaveLength(2);
});

test('several are only decided as they were seen: who has approved by phone, or whose request was changed or withdrawn, reads that', async () => {
  await openAs('leadsBranch', openList);
  await press('Select');
  await press('Select All');
  await postRequest('request/confirm-request', { id: 7996, type: 'late-early', status: 1 });
  await postRequest('request/update-request', { id: 7954, type: 'shift-change', to_user_id: 5011 });
  await postRequest('request/cancel-request', { id: 7982, type: 'quit-work' });
  await service.next('GET request/list-request', { lose: 'request' });
  await approveSelected();
  await screen.findByText(/^Not sent\. The internet connection/);
  await approveSelected();
  await screen.findByText(
    /next approval: Vũ Minh Châu, .* Changed, and still waiting: [^,]+, Đổi ca làm Withdrawn: Hoàng Thanh Giang, [^,]+$/,
  );
  const levelOf = async (id: number) =>
    (await getRequest('request/detail', { id })).data?.approval_process_history?.current_step;
  expect(await Promise.all([7996, 7954, 7989].map(levelOf))).toEqual([1, 0, 1]);
});

test('hundreds of requests go in portions, the oldest first, and after a failure only those that were not decided go again', async () => {
  await openAs('manager', openList);
  const requests = Array.from({ length: 120 }, (_, at) => ({ id: 120 - at, type: 'meal', status: 0 }));
  const listAgain = async () => requests;
  const path = 'POST request/confirm-request-v2';
  const taken = { body: { error_code: 0, success: 1 } };
  await service.next(path, taken);
  await service.next(path, { body: { error_code: 5, message: 'Hết phiên' } });
  await expect(sendDecisions(requests, 1, listAgain)).rejects.toThrow();
  await service.next('GET request/detail', { body: { error_code: 0, data: { status: 1 } }, times: 50 });
  await service.next(path, taken);
  await service.next(path, { ...taken, delay: 100 });
  const sending = behindSpinner(sendDecisions(requests, 1, listAgain));
  await screen.findByText('100 of 120 requests done');
  await act(() => sending);
  const sent = (await service.calls(path)).map(({ fields }) => Object.fromEntries(fields).items);
  const portions = sent.map(items => (items as readonly { readonly id: number }[]).map(({ id }) => id));
  expect(portions.map(({ length }) => length)).toEqual([50, 50, 50, 20]);
  expect(portions[0]?.[0]).toBe(1);
});

test('a filter narrows the list and the numbers on its tabs alike, and a failure of either can be retried', async () => {
  await service.next('GET request/employee-shift-request-tabs', { lose: 'request' });
  await service.next('GET request/employee-shift-request-tabs', { body: { error_code: 0, data: [] } });
  await openAs('manager', openList);
  await screen.findByRole('button', { name: 'Retry' });
  expect(screen.getByRole('button', { name: 'New request' })).toBeOnTheScreen();
  await press('Retry');
  await press('Retry');
  await screen.findByRole('tab', { name: 'Chờ duyệt, 54' });
  await press('Filter');
  const { onFilter } = openedScreen().props as ScreenProps['GENERAL_FILTER'];
  await service.next('GET request/list-request', { lose: 'request' });
  act(() => {
    onFilter?.({ request_type: { value: 'meal' }, department: [{ id: 41 }, { id: 42 }] });
    back();
  });
  await press('Retry');
  await screen.findAllByText('Suất ăn');
  const asked = (await service.calls()).filter(({ query }) => query.type === 'meal');
  expect(new Set(asked.map(({ call }) => call))).toEqual(
    new Set(['GET request/employee-shift-request-tabs', 'GET request/list-request']),
  );
  for (const { query } of asked)
    expect(query).toMatchObject({ 'department_ids[0]': '41', 'department_ids[1]': '42' });
});

test('who comes back to the list the next day finds what was asked for since, and what is of yesterday named so', async () => {
  const evening = Date.parse('2027-01-05T22:00:00+07:00');
  const ask = (reason: string) =>
    postRequest('request/make-request', { type: 'quit-work', date: '2027-02-01', reason });
  setWallClock(evening);
  await openAs('manager', openList);
  await screen.findByRole('tab', { name: 'Chờ duyệt, 54' });
  await ask('Về quê');
  act(returnToApp);
  await screen.findByText('22:00');
  screen.getByRole('button', { name: '06.12 - 05.01' });
  setWallClock(evening + 10 * 3_600_000);
  await ask('Đi học');
  act(returnToApp);
  await screen.findByText('Đi học');
  expect(screen.queryByText('22:00')).toBeNull();
  screen.getByRole('button', { name: '06.12 - 06.01' });
  await screen.findByRole('tab', { name: 'Chờ duyệt, 56' });
});

test('a new day takes from nobody what they have selected, nor their place in the list', async () => {
  const evening = Date.parse('2027-01-05T22:00:00+07:00');
  setWallClock(evening);
  await openAs('manager', openList);
  await press('Select');
  await press('Select All');
  await screen.findByRole('button', { name: 'Approve (46)' });
  setWallClock(evening + 10 * 3_600_000);
  await postRequest('request/make-request', { type: 'quit-work', date: '2027-02-01', reason: 'Đi học' });
  act(returnToApp);
  await screen.findByRole('button', { name: '06.12 - 06.01' });
  await screen.findByText('Đi học');
  screen.getByRole('button', { name: 'Approve (46)' });
});

test('who comes back to a request reads what others have decided', async () => {
  await openAs('manager', openRequest(8000, 'onleave'));
  await screen.findByRole('button', { name: 'Approve' });
  await postRequest('onleave/confirm', { id: 18_000, status_value: 1 });
  act(returnToApp);
  await screen.findAllByText('Approved');
});

test('a request goes its way: sent, approved by the first approver, denied by the second, read by who has asked', async () => {
  await openAs('employee', openList);
  await postRequest('request/make-request', { type: 'quit-work', date: '2027-02-01', reason: 'Về quê' });
  screen.unmount();

  const open = openRequest(9001, 'quit-work');
  await openAs('leadsBranch', open);
  await press('Approve');
  await press('Approve');
  await waitFor(() => expect(openedScreen().name).toBe('TAB_INOUT_SHIFT'));
  screen.unmount();

  await openAs('manager', open);
  await press('More');
  await press('Deny request');
  await user.type(await screen.findByPlaceholderText('Type a reason'), 'Chưa có người thay');
  await press('Deny');
  await waitFor(() => expect(openedScreen().name).toBe('TAB_INOUT_SHIFT'));
  expect(await bodyOf('request/confirm-request')).toEqual({
    id: 9001,
    type: 'quit-work',
    status: -1,
    confirm_reason: 'Chưa có người thay',
  });
  screen.unmount();

  await openAs('employee', open);
  await screen.findByText('Chưa có người thay');
  expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
});

test.each([
  ['onleave', 8000, 'onleave/confirm', { id: 18_000, status_value: 1 }],
  ['overtime', 7997, 'allowance/confirm-employee-overtime', { id: 7997, status_value: 1 }],
  ['advance', 7992, 'allowance/confirm-employee-allowance', { id: 37_992, status: 1 }],
  [
    'uniform',
    7981,
    'request/confirm-request',
    { id: 7981, type: 'uniform', status: 1, is_custom_request: 1 },
  ],
])('a notification about %s has all that a decision needs', async (type, id, path, body) => {
  await openAs('manager', openRequest(id, type));
  await press('Approve');
  await press('Approve');
  await waitFor(async () => expect(await bodyOf(path)).toEqual({ ...body, confirm_reason: '' }));
});

test('the list below follows a decision on a request that a notification has opened', async () => {
  await openAs('manager', openList);
  await screen.findByRole('tab', { name: 'Chờ duyệt, 54' });
  act(openRequest(8000, 'onleave'));
  await press('Approve');
  await press('Approve');
  await screen.findByRole('tab', { name: 'Chờ duyệt, 53' });
  expect(openedScreen().name).toBe('REQUEST_LIST');
});

test('nobody approves a change of shifts whose receiver they have not seen', async () => {
  await openAs('leadsBranch', openRequest(7954, 'shift-change'));
  await press('Approve');
  await postRequest('request/update-request', { id: 7954, type: 'shift-change', to_user_id: 5009 });
  await press('Approve');
  await screen.findByText(/Somebody else has changed this in the meantime/);
  expect(await service.calls('POST request/confirm-request')).toEqual([]);
  await press('OK');
  await press('Approve');
  await press('Approve');
  await screen.findByText('The request has been approved');
});

test('who has approved by phone does not pass the second level on the computer', async () => {
  await openAs('leadsBranch', openRequest(7996, 'late-early'));
  await press('Approve');
  await postRequest('request/confirm-request', { id: 7996, type: 'late-early', status: 1 });
  await press('Approve');
  await screen.findByText(/Somebody else has changed this in the meantime/);
});

test('nobody approves without the comment that came while the request was open, but for their own', async () => {
  const comment = (text: string) => {
    const content = encodeURIComponent(JSON.stringify(text));
    return service.postAs('employee', 'comment/add', { source: 'request', object_id: 8000, content });
  };
  await openAs('manager');
  await comment('Xin duyệt sớm');
  act(openRequest(8000, 'onleave'));
  await screen.findByText('Xin duyệt sớm');
  await press('Approve');
  await comment('Số tiền sai, đừng duyệt');
  await press('Approve');
  await screen.findByText(/new comment: Nguyễn Minh An: Số tiền sai, đừng duyệt$/);
  await press('OK');
  expect(await service.calls('POST onleave/confirm')).toEqual([]);
  await screen.findByText('Số tiền sai, đừng duyệt');
  await user.type(screen.getByPlaceholderText('Write a comment'), 'Đã sửa');
  await service.next('POST comment/add', { delay: 500 });
  await press('Send');
  await press('Approve');
  await screen.findByText('Đã sửa', { includeHiddenElements: true });
  await press('Approve');
  await screen.findByText('The request has been approved');
});

test('nobody approves other clock times for a shift that a manager has corrected meanwhile', async () => {
  await openAs('manager', openRequest(7999, 'employee-shift'));
  await press('Approve');
  const { data } = await getRequest('request/detail', { id: 7999 });
  const shift = data?.employee_shift_obj;
  const corrected = { ...shift, checkout_datetime: `${shift?.working_day} 12:20:00` };
  await service.next('GET request/detail', { body: { data: { ...data, employee_shift_obj: corrected } } });
  await press('Approve');
  await screen.findByText(/Somebody else has changed this in the meantime/);
});

test('what was just approved also appears among the approved', async () => {
  await openAs('manager', openList);
  await press('Đã duyệt, 10', 'tab');
  const leave = /Bệnh viện Nhi/;
  expect(await screen.findAllByText(leave)).toHaveLength(1);
  act(openRequest(8000, 'onleave'));
  await press('Approve');
  await press('Approve');
  await waitFor(() => expect(screen.getAllByText(leave)).toHaveLength(2));
  expect(openedScreen().name).toBe('REQUEST_LIST');
});

test('a shift shows the clock times that were just approved', async () => {
  await openAs('manager');
  const { data: request } = await getRequest('request/detail', { id: 7999 });
  const id = request?.employee_shift_obj?.id ?? '';
  const { data: shift } = await getRequest('shift/detail-employee-shift', { id });
  act(() => gotoRoute('WORKDAY_DETAIL', { shift: shift as WorkDayShift }));
  await screen.findAllByText('12:00');
  expect(screen.queryByText('12:08')).toBeNull();
  act(openRequest(7999, 'employee-shift'));
  await press('Approve');
  await press('Approve');
  await screen.findByText('12:08');
  expect(openedScreen().name).toBe('WORKDAY_DETAIL');
});

test('a request that somebody else has to approve next stays in the list of those that wait', async () => {
  await openAs('leadsBranch', openList);
  const waiting = { name: /Vũ Minh Châu/ };
  await screen.findByRole('button', waiting);
  act(openRequest(7996, 'late-early'));
  // The next level is theirs as well, but this was only the first.
  await service.next('POST request/confirm-request', { lose: 'reply' });
  await press('Approve');
  await press('Approve');
  await waitFor(() => expect(openedScreen().name).toBe('REQUEST_LIST'));
  expect(await screen.findByRole('button', waiting)).toBeOnTheScreen();
});

test('the reason for a decision outlives a failure', async () => {
  await openAs('manager', openRequest(8000, 'onleave'));
  await service.next('POST onleave/confirm', { status: 500 });
  const openPrompt = async () => {
    await press('More');
    await press('Deny request');
    return screen.findByPlaceholderText('Type a reason');
  };
  await user.type(await openPrompt(), 'Thiếu người');
  await press('Deny');
  await press('OK');
  expect(await openPrompt()).toHaveProp('value', 'Thiếu người');
});

test('the approval that the guide asks for completes its step, and leads back to the guide', async () => {
  await openAs('manager', openRequest(8000, 'onleave'));
  await storage.setItem('BROWSE_JOB_REQUEST', '1');
  await press('Approve');
  await press('Approve');
  await waitFor(async () =>
    expect(await bodyOf('onleave/confirm')).toMatchObject({ onboarding_code: 'BROWSE_JOB_REQUEST' }),
  );
  await waitFor(() => expect(openedScreen().name).toBe('TAB_INOUT_SHIFT'));
  expect(await storage.getItem('BROWSE_JOB_REQUEST')).toBeFalsy();
});

test('a notification that leads to a tab ends the selection, and asks before a half-written comment is gone', async () => {
  const openCalendar = () => void openNotification({ activity: 'CALENDAR' });
  await openAs('manager', openList);
  await press('Select');
  act(openCalendar);
  expect(openedScreen().name).toBe('TAB_CALENDAR');
  act(openRequest(8000, 'onleave'));
  await user.type(await screen.findByPlaceholderText('Write a comment'), 'Nhớ bàn giao');
  act(openCalendar);
  await press('Keep editing');
  expect(screen.getByDisplayValue('Nhớ bàn giao')).toBeOnTheScreen();
  act(openCalendar);
  await press('Discard');
  expect(openedScreen().name).toBe('TAB_CALENDAR');
});

test('a half-written comment outlives the decision', async () => {
  await openAs('manager', openRequest(8000, 'onleave'));
  await user.type(await screen.findByPlaceholderText('Write a comment'), 'Nhớ bàn giao');
  await press('Approve');
  await press('Approve');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Approve' })).not.toBeOnTheScreen());
  expect(await screen.findByDisplayValue('Nhớ bàn giao')).toBeOnTheScreen();
});

test('a decision whose answer is lost counts if the service has it', async () => {
  await openAs('manager', openRequest(8000, 'onleave'));
  await service.next('POST onleave/confirm', { lose: 'reply' });
  await press('Approve');
  await press('Approve');
  await screen.findByText('The request has been approved');
  expect(openedScreen().name).not.toBe('LEAVE_APPLICATION_DETAIL');
});

test('approving in the list what was approved on its page without an answer does not pass the second level', async () => {
  await openAs('leadsBranch', openList);
  await screen.findByRole('button', { name: /Vũ Minh Châu/ });
  act(openRequest(7996, 'late-early'));
  await service.next('POST request/confirm-request', { lose: 'reply' });
  // It is looked at before it is sent.
  await service.next('GET request/detail', {});
  await service.next('GET request/detail', { lose: 'request', times: 2 });
  await press('Approve');
  await press('Approve');
  await press('OK');
  await press('Back');
  await press('Select');
  await press('Select All');
  await approveSelected();
  await screen.findByText(/waiting for your next approval: Vũ Minh Châu/);
});

test('nobody is kept from approving others by a request whose answer was lost, and which they can’t read any more', async () => {
  await openAs('leadsBranch', openList);
  await screen.findByRole('button', { name: /Vũ Minh Châu/ });
  const requests = [7996, 7989].map(id => ({ id, type: 'late-early', status: 0 }));
  const [lost, other] = requests;
  const listAgain = async () => requests;
  await service.next('POST request/confirm-request-v2', { lose: 'request' });
  await service.next('GET request/detail', { lose: 'request' });
  await expect(sendDecisions([lost] as never, 1, listAgain)).rejects.toThrow();
  await service.next('GET request/detail', { body: { error_code: 3, message: 'Không có quyền' }, times: 9 });
  await sendDecisions([other] as never, 1, listAgain);
  await expect(sendDecisions([lost] as never, 1, listAgain)).rejects.toThrow('Không có quyền');
});

test.each([
  ['finds one’s own approval, and blames nobody else', 'manager', 8000, 'onleave', 'onleave/confirm'],
  ['does not pass the second level', 'leadsBranch', 7996, 'late-early', 'request/confirm-request'],
] as const)('approving again after a lost answer %s', async (_, person, id, type, call) => {
  await openAs(person, openRequest(id, type));
  const { name } = openedScreen();
  await service.next(`POST ${call}`, { lose: 'reply' });
  // It is looked at before it is sent.
  await service.next('GET request/detail', {});
  await service.next('GET request/detail', { lose: 'request', times: 2 });
  await press('Approve');
  await press('Approve');
  await screen.findByText(/it is not known whether this has been done/);
  await press('OK');
  await press('Approve');
  await press('Approve');
  await waitFor(() => expect(openedScreen().name).not.toBe(name));
  expect(await service.calls(`POST ${call}`)).toHaveLength(1);
});

test('whoever comes too late sees how the request stands, or that it is gone', async () => {
  await openAs('manager', openRequest(8000, 'onleave'));
  await press('Approve');
  await postRequest('onleave/confirm', { id: 18_000, status_value: 1 });
  await press('Approve');
  await press('OK');
  await screen.findAllByText('Approved');
  expect(screen.queryByRole('button', { name: 'Approve' })).toBeNull();

  await postRequest('onleave/delete', { id: 17_981 });
  const requestInfo = { id: 7981, type: 'uniform', status: 0, user_obj: { id: 1, name: 'An' } };
  act(() => gotoRoute('REQUEST_DETAIL', { requestInfo }));
  await screen.findByText('This is no longer there.');
  expect(screen.queryByText('Pending')).toBeNull();
});
