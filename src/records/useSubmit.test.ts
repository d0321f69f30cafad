import { fetch, type NetInfoState } from '@react-native-community/netinfo';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createStore } from 'redux';
import { getShown, registerLoaded, untilAllIsSaved } from '@/platform/navigation';
import { watchConnection } from '@/services/device/connection';
import { closeNotice, useNotice } from '@/services/notices';
import type { SystemAlert } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { clearTokens, setApiToken } from '@/services/session';
import { setStore } from '@/services/store';
import { rootReducer } from '@/state';
import type { Plan } from '../../dev/service/controls';
import { useStandIn } from '../../tests/standIn';
import { useRefresh } from './refresh';
import { useSubmit } from './useSubmit';

const service = useStandIn();
const CALL = 'POST request/make-request';
const send = () => postRequest('request/make-request', { days: 1 });

beforeAll(() => {
  setStore(createStore(rootReducer));
  registerLoaded('CUSTOM_ALERT_MODAL', () => null);
});
afterEach(closeNotice);
afterEach(clearTokens);

const render = () => renderHook(useSubmit).result;

/** Reads and closes each alert in turn, until the form can be sent again. */
async function readAlerts(form: ReturnType<typeof render>) {
  const read: unknown[] = [];
  await waitFor(() => {
    for (const { props } of getShown().overlays) {
      // `showSystemAlert` passed these props.
      const { content, onPressOkButton } = props as SystemAlert;
      read.push(content);
      act(() => onPressOkButton?.());
    }
    expect(form.current.busy).toBe(false);
  });
  return read;
}

test('a second press sends nothing while the first is on its way, and the next one does', async () => {
  await service.next(CALL, { body: { data: 7 }, delay: 100, times: 2 });
  const form = render();
  const onSent = jest.fn();
  const press = () => act(() => void form.current.submit(send, { onSent }));

  press();
  press();
  expect(form.current.busy).toBe(true);
  await waitFor(() => expect(form.current.busy).toBe(false));
  expect(onSent.mock.calls).toEqual([[{ data: 7 }]]);
  expect(await service.calls()).toHaveLength(1);

  press();
  await waitFor(() => expect(onSent).toHaveBeenCalledTimes(2));
  await waitFor(() => expect(form.current.busy).toBe(false));
});

test('nothing closes the app without a question until there is an answer', async () => {
  const form = render();
  const answer = Promise.withResolvers<void>();
  const offerRestart = jest.fn();
  act(() => void form.current.submit(() => answer.promise, { onSent: () => {} }));
  const offering = untilAllIsSaved().then(offerRestart);
  await act(async () => {});
  expect(offerRestart).not.toHaveBeenCalled();
  answer.resolve();
  await act(() => offering);
});

interface Failure {
  readonly what: string;
  readonly reply: Omit<Plan, 'call'>;
  readonly isRepeatable?: boolean;
  readonly alerts: readonly unknown[];
  readonly notice?: unknown;
}
const unknown = expect.stringContaining('not known whether');
const noNetwork = expect.stringContaining('internet connection');

test.each<Failure>([
  {
    what: 'a refusal in its own words',
    reply: { body: { error_code: 5, message: 'Too late' } },
    alerts: ['Too late'],
  },
  {
    what: 'a refusal that the REST client has told',
    reply: { body: { error_code: 403, message: 'No' } },
    alerts: ['No'],
  },
  {
    what: 'a lost reply as unknown, without asking for another try',
    reply: { lose: 'reply' },
    alerts: [unknown],
  },
  { what: 'a gateway without an answer as unknown', reply: { status: 504 }, alerts: [unknown] },
  { what: 'an answer that makes no sense as unknown', reply: { body: '<html>' }, alerts: [unknown] },
  {
    what: 'a lost reply to what may be sent twice as a missing network',
    reply: { lose: 'reply' },
    isRepeatable: true,
    alerts: [],
    notice: noNetwork,
  },
  {
    what: 'a broken service to whoever may try again',
    reply: { status: 500 },
    isRepeatable: true,
    alerts: [expect.stringContaining('try again')],
  },
])('it tells $what, once, and what is open loads again', async ({ reply, isRepeatable, alerts, notice }) => {
  await setApiToken(service.tokens('employee').api_token);
  await service.next(CALL, reply);
  const form = render();
  const onSent = jest.fn();
  const reload = jest.fn();
  renderHook(() => useRefresh(reload));
  act(() => void form.current.submit(send, { onSent, isRepeatable }));
  expect(await readAlerts(form)).toEqual(alerts);
  expect(getShown().overlays).toEqual([]);
  expect(renderHook(useNotice).result.current?.text).toEqual(notice);
  expect(reload).toHaveBeenCalledTimes(1);
  expect(onSent).not.toHaveBeenCalled();
});

test('what never left the device is told as not sent, and may be sent again', async () => {
  jest.mocked(fetch).mockResolvedValueOnce({ type: 'none' } as NetInfoState);
  watchConnection();
  await service.next(CALL, { lose: 'request' });
  await service.next(CALL, { body: { data: 7 } });
  const form = render();
  const onSent = jest.fn();
  const press = () => act(() => void form.current.submit(send, { onSent }));
  press();
  expect(await readAlerts(form)).toEqual([]);
  expect(renderHook(useNotice).result.current?.text).toMatch(/^Not sent\. The internet/);
  watchConnection();
  press();
  await waitFor(() => expect(onSent).toHaveBeenCalled());
});

test('what the service has accepted is never told as failed', async () => {
  await service.next(CALL, { body: { data: 7 } });
  const form = render();
  const onSent = () => {
    throw new Error('The next screen is broken');
  };
  act(() => void form.current.submit(send, { onSent }));
  expect(await readAlerts(form)).toEqual([]);
});
