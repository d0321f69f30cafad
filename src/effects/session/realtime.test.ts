/*
 * Runs the app against a test service and checks which realtime channels are heard, by whom and
 * for how long. Most tests sign in, wait with heardBy until the service counts the expected
 * subscribers, then disturb the connection or the session and count again. The socket is one
 * shared object, so a test that needs a certain state of it connects or disconnects it first.
 */
import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { push } from '@/platform/notifications/push';
import { hoxlySocket, realtimeCall } from '@/services/realtime/hoxlySocket';
import { setApiToken, setRefreshToken } from '@/services/session';
import { getStore } from '@/services/store';
import { actions, selectors } from '@/state';
import type { SignIn } from '../../../dev/service/signIns';
import { useStandIn } from '../../../tests/standIn';
import { registerBlank, shownScreens, startApp } from '../../../tests/startApp';

const service = useStandIn();
const channelOf = (userId: number) => `${userId}/subscription-api-change`;
const EMPLOYEE = channelOf(5001);
const MANAGER = channelOf(5002);
const notice = { sub_name: 'ACTIVE_EMPLOYEE', data: { employee_shift_id: 7 } };
/** Reconnecting starts with a pause of up to two seconds. */
const patiently = { timeout: 4_000 };

beforeAll(() => registerBlank('INTRO', 'INPUT_PHONE_EMAIL'));

/**
 * Resolves once the socket is connected, which doesn't yet mean that the service has handled the
 * subscriptions; tests that depend on those wait with heardBy as well.
 */
async function signIn(who: SignIn) {
  const store = await startApp();
  await waitFor(() => expect(shownScreens()).toEqual(['INTRO']));
  store.dispatch(actions.loginSuccess(service.tokens(who)));
  await waitFor(() => expect(hoxlySocket.isConnected).toBe(true));
  return store;
}

/**
 * Sends the notice again at each try until the number of receivers is right, so a listener may
 * hear it more than once. Its sub_name is not the one refreshChanged reacts to, so no clock record
 * is read because of it.
 */
const heardBy = (count: number, name: string) =>
  waitFor(async () => expect(await service.tell(name, notice)).toBe(count), patiently);

test('a changed clock record is read again, once', async () => {
  await signIn('employee');
  await heardBy(1, EMPLOYEE);
  // Spied on after the channel is up, so that the actions of the sign-in don't count towards the
  // single call expected below.
  const dispatch = jest.spyOn(getStore(), 'dispatch');
  const data = { data: { data: { id: 31 } } };
  await service.tell(EMPLOYEE, { sub_name: 'subscription-status-shift-change', data });
  const payload = { timekeeperlog_id: 31, isInitial: true };
  await waitFor(() => expect(dispatch).toHaveBeenCalledWith(actions.fetchClockedShiftStatusRequest(payload)));
  expect(dispatch).toHaveBeenCalledTimes(1);
});

test('a lost connection comes back with a fresh token and every subscription, each listener once', async () => {
  await signIn('employee');
  const [own, project, returned] = [jest.fn(), jest.fn(), jest.fn()];
  hoxlySocket.onReturn(returned);
  hoxlySocket.onApiChange(own);
  hoxlySocket.subscribe('5001/task_bundle_701', project);
  const { api_token, refresh_token } = service.expiredTokens('employee');
  // The open connection is not affected by these stored tokens. They matter when it is set up
  // again, which then needs a refresh first, as the recorded call to auth/token/refresh shows.
  await Promise.all([setApiToken(api_token), setRefreshToken(refresh_token)]);

  await service.cut();
  await waitFor(() => expect(hoxlySocket.isConnected).toBe(false));
  expect(returned).not.toHaveBeenCalled();
  await waitFor(() => expect(hoxlySocket.isConnected).toBe(true), patiently);
  expect(returned).toHaveBeenCalledTimes(1);
  // Once this is answered, the server has also handled the subscriptions, which were sent earlier.
  await realtimeCall('getApiToken', { shop_username: 'maytrang' });
  expect((await service.calls()).map(({ call }) => call)).toContain('POST auth/token/refresh');
  // A count of 1 shows that the service holds one subscription for the name, and the listener
  // counts below show that no callback was added twice by the reconnection.
  expect(await service.tell(EMPLOYEE, notice)).toBe(1);
  expect(await service.tell('5001/task_bundle_701', notice)).toBe(1);
  await waitFor(() => expect(project).toHaveBeenCalledTimes(1));
  expect(own).toHaveBeenCalledTimes(1);
  expect(own).toHaveBeenCalledWith({ eventName: EMPLOYEE, data: notice }, notice);
});

test('what has changed before a first connection that comes late is read again', async () => {
  await signIn('employee');
  const returned = jest.fn();
  const stop = hoxlySocket.onReturn(returned);
  const broken = { close() {}, onclose() {} };
  // The next socket is an object that never opens. The real WebSocket is restored before onclose
  // is called, so that the attempt which follows the failure can succeed.
  const open = jest.spyOn(globalThis, 'WebSocket').mockReturnValue(broken as unknown as WebSocket);
  hoxlySocket.connect();
  await waitFor(() => expect(open).toHaveBeenCalledTimes(1));
  open.mockRestore();
  broken.onclose();
  await waitFor(() => expect(hoxlySocket.isConnected).toBe(true), patiently);
  expect(returned).toHaveBeenCalledTimes(1);
  hoxlySocket.connect();
  await waitFor(() => expect(hoxlySocket.isConnected).toBe(true), patiently);
  // The connection before this one came up without a failed attempt, so nothing was missed and the
  // count stays at 1.
  expect(returned).toHaveBeenCalledTimes(1);
  stop();
});

test('the own channel is heard again after the server had ended it', async () => {
  const send = jest.spyOn(WebSocket.prototype, 'send');
  await signIn('employee');
  await heardBy(1, EMPLOYEE);
  const sent = send.mock.calls.map(([text]) => JSON.parse(String(text)));
  // The id under which the client subscribed is needed, because the nosub message names the
  // subscription by id and not by channel.
  const { id } = sent.find(({ name }) => name === EMPLOYEE);
  const ended = { data: JSON.stringify({ msg: 'nosub', id }) };
  // The message is handed to the client's socket directly, so the service still counts the old
  // subscription. After the cut, a count of 1 can come only from a new one.
  send.mock.contexts[0]?.onmessage?.(ended as MessageEvent);
  await service.cut();
  await heardBy(1, EMPLOYEE);
});

test.each([
  ['silence', () => jest.advanceTimersByTimeAsync(45_000)],
  [
    'a return to the app',
    () => {
      const watchers = jest.mocked(AppState.addEventListener).mock.calls;
      // Calls the listener that was registered last, as the platform would when the app becomes
      // active. A dead connection is then given up within 15 seconds, where silence alone takes up
      // to 45.
      watchers.at(-1)?.[1]('active');
      return jest.advanceTimersByTimeAsync(15_000);
    },
  ],
])('a connection that died without a word is given up after %s', async (_, pass) => {
  await signIn('employee');
  await heardBy(1, EMPLOYEE);
  // The three functions left real let promises and network events go on while the timers stand
  // still.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  // Connect again, now with fake timers.
  hoxlySocket.connect();
  await waitFor(() => expect(hoxlySocket.isConnected).toBe(true));
  await service.cut(true);
  await pass();
  jest.useRealTimers();
  await heardBy(1, EMPLOYEE);
});

test('another sign-in ends the connection of the first, and a logout the last', async () => {
  const store = await signIn('employee');
  await heardBy(1, EMPLOYEE);
  store.dispatch(actions.loginSuccess(service.tokens('manager')));
  await heardBy(1, MANAGER);
  // The manager's channel is already heard here, so a 0 shows that the first user's connection was
  // ended and not merely joined by another.
  expect(await service.tell(EMPLOYEE, notice)).toBe(0);

  store.dispatch(actions.logout());
  await heardBy(0, MANAGER);
  await waitFor(() => expect(selectors.getUser(store.getState())).toBeUndefined());
  expect(hoxlySocket.isConnected).toBe(false);
});

test('push messages and notices follow a refresh that brings another user', async () => {
  const store = await signIn('employee');
  await heardBy(1, EMPLOYEE);
  const identified = jest.spyOn(push, 'setExternalUserId');
  // User 6001 differs from the 5001 who signed in, so fetchUserOrganization identifies the user
  // anew, and storing the organization makes listenToService register the new channel.
  const data = { organization_id: 1, user_id: 6001, shop_id: 3, client_role: 'EMPLOYEE' };
  await service.next('GET auth/organization', { body: { error_code: 0, data } });
  store.dispatch(actions.fetchUserOrganization());
  await heardBy(1, channelOf(6001));
  expect(await service.tell(EMPLOYEE, notice)).toBe(0);
  // The id arrives as a string, and once: the spy was set after the sign-in.
  expect(identified.mock.calls).toEqual([['6001']]);
});

test('one of two who listen to a name can leave', async () => {
  await signIn('employee');
  const [first, second] = [jest.fn(), jest.fn()];
  hoxlySocket.subscribe('name', first);
  hoxlySocket.subscribe('name', second);
  hoxlySocket.unsubscribe('name', first);
  // Still 1 after the first listener has left, because the name stays subscribed while the second
  // one listens. It drops to 0 when that one leaves too.
  await heardBy(1, 'name');
  await waitFor(() => expect(second).toHaveBeenCalled());
  expect(first).not.toHaveBeenCalled();
  hoxlySocket.unsubscribe('name', second);
  await heardBy(0, 'name');
});

test('a method call waits for the connection, and fails as the server says or with the connection', async () => {
  hoxlySocket.disconnect();
  await setApiToken(service.tokens('employee').api_token);
  // Made while disconnected, so the promise has to stay pending until connect has done its work.
  const token = realtimeCall('getApiToken', { shop_username: 'hatde' });
  hoxlySocket.connect();
  await expect(token).resolves.toContain('.');
  await expect(realtimeCall('unknown')).rejects.toThrow("Method 'unknown' not found");
  const lost = realtimeCall('getApiToken', { shop_username: 'hatde' });
  // Follows in the same turn as the call, so no reply can arrive before the connection ends.
  hoxlySocket.disconnect();
  await expect(lost).rejects.toThrow('The realtime connection was lost');
});
