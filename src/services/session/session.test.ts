import { renderHook, waitFor } from '@testing-library/react-native';
import { createStore } from 'redux';
import { getShown, registerLoaded } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { secureStorage } from '@/platform/storage/secureStorage';
import { actions, rootReducer } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { closeNotice, useNotice } from '../notices';
import { announce } from '../notices/announce';
import type { SystemAlert } from '../notices/overlays';
import { uncheckedPath } from '../rest/endpoints';
import { EnvironmentConfig } from '../rest/environment';
import { getRequest, postRequest } from '../rest/restClient';
import { setStore } from '../store';
import { clearTokens, getApiToken, readStoredTokens, setApiToken, setRefreshToken } from '.';

const service = useStandIn();
const REFRESH = 'POST auth/token/refresh';
const refusal = { body: { error_code: 401, message: 'No' } };

const store = createStore(rootReducer);
const dispatch = jest.spyOn(store, 'dispatch');

beforeAll(() => {
  setStore(store);
  registerLoaded('CUSTOM_ALERT_MODAL', () => null);
});
afterEach(clearTokens);
afterEach(closeNotice);

const refreshes = () => service.calls(REFRESH);

async function signInLongAgo() {
  const { api_token, refresh_token } = service.expiredTokens('employee');
  await setApiToken(api_token);
  await setRefreshToken(refresh_token);
  return { api_token, refresh_token };
}

const expiringIn = (seconds: number) => ({ exp: Date.now() / 1000 + seconds });
const jwt = (claims: object) => `x.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.y`;

test.each([
  ['ran out half a second ago', jwt(expiringIn(-0.5)), 1],
  ['is still good', jwt(expiringIn(5)), 0],
  ['never ends', jwt({ name: 'Nguyễn Văn Ánh' }), 0],
  ['is no web token', 'some text', 0],
  ['is missing', '', 0],
])('a token that %s', async (_, token, calls) => {
  await service.next(REFRESH, { body: { error_code: 0 } });
  await setApiToken(token);
  expect(await getApiToken()).toBe(token);
  expect(await refreshes()).toHaveLength(calls);
});

test('an expired token is renewed once for all calls that wait', async () => {
  const old = await signInLongAgo();
  const shop = uncheckedPath('shop/detail');
  await service.next('POST shop/detail', { body: { error_code: 0 } });
  await Promise.all([getRequest(shop), getRequest(shop), postRequest(shop)]);

  expect(await refreshes()).toMatchObject([
    {
      fields: [
        ['token', old.api_token],
        ['refresh_token', old.refresh_token],
      ],
    },
  ]);
  const renewed = await getApiToken();
  expect(renewed).not.toBe(old.api_token);
  expect(await readStoredTokens()).toMatchObject({ api_token: renewed });
});

test('a refresh refused once is tried again', async () => {
  const old = await signInLongAgo();
  await service.next(REFRESH, refusal);
  expect(await getApiToken()).not.toBe(old.api_token);
});

test.each([
  ['in the service’s own words', refusal],
  ['with a bare status', { status: 401, body: { message: 'Unauthenticated' } }],
])(
  'a refresh refused twice %s ends the session, and is told once, whatever else is shown',
  async (_, reply) => {
    dispatch.mockClear();
    await signInLongAgo();
    announce('Something else');
    await service.next(REFRESH, { ...reply, times: 2 });
    const waiting = [getApiToken(), getApiToken()];
    await waitFor(() => expect(getShown().overlays).toHaveLength(2));
    // `showSystemAlert` made these props.
    const [other, alert] = getShown().overlays.map(({ props }) => props as SystemAlert);
    expect(alert?.content).toBe('Your login session has expired. Please log in again.');
    alert?.onPressOkButton?.();
    other?.onPressOkButton?.();
    await Promise.all(waiting);
    expect(dispatch.mock.calls.filter(([{ type }]) => type === 'logout')).toEqual([[actions.logout()]]);
    expect(await refreshes()).toHaveLength(2);
  },
);

test('a refresh that is refused because another tab was faster does not end the session', async () => {
  const renewed = jwt(expiringIn(60));
  await setApiToken(jwt(expiringIn(-60)));
  await service.next(REFRESH, { ...refusal, times: 2, delay: 100 });
  const token = getApiToken();
  await secureStorage.setItem('API_TOKEN', renewed);
  expect(await token).toBe(renewed);
  expect(getShown().overlays).toEqual([]);
});

test.each([
  ['no answer', { lose: 'request' }],
  ['a lost answer', { lose: 'reply' }],
  ['an overloaded gateway', { status: 502, body: '<html>' }],
  ['a service in trouble', { status: 503, body: { error_code: 503, message: 'Busy' } }],
  ['the page of a public Wi-Fi', { body: '<html>' }],
  ['a firewall', { status: 403, body: { message: 'Blocked' } }],
] as const)('a refresh that gets %s keeps the old token, and the next call tries again', async (_, reply) => {
  const old = await signInLongAgo();
  await service.next(REFRESH, reply);
  EnvironmentConfig.DEV_MODE = 'staging';
  expect(await getApiToken()).toBe(old.api_token);
  expect(renderHook(useNotice).result.current?.text).toBe('refreshing TOKEN ...');
  EnvironmentConfig.DEV_MODE = 'production';
  expect(getShown().overlays).toEqual([]);
  expect(await getApiToken()).not.toBe(old.api_token);
});

test('a clock that is days ahead does not renew the token for every call', async () => {
  await signInLongAgo();
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 9 * 86_400_000);
  for (let call = 0; call < 3; call++) await getApiToken();
  jest.mocked(Date.now).mockRestore();
  expect(await refreshes()).toHaveLength(1);
});

test.each([
  ['accepted', {}],
  ['refused', refusal],
])('a refresh that is %s after a logout changes nothing', async (_, reply) => {
  await signInLongAgo();
  await service.next(REFRESH, { ...reply, delay: 100 });
  const token = getApiToken();
  await waitFor(async () => expect(await refreshes()).toHaveLength(1));
  await clearTokens();
  expect(await token).toBe('');
  expect(await readStoredTokens()).toEqual({ api_token: '', refresh_token: '', token: '' });
  expect(await refreshes()).toHaveLength(1);
  expect(getShown().overlays).toEqual([]);
});

test('tokens of earlier versions move from plain to secure storage', async () => {
  await storage.setItem('API_TOKEN', 'api');
  await storage.setItem('USER_TOKEN', 'user');
  expect(await readStoredTokens()).toEqual({ api_token: 'api', refresh_token: '', token: 'user' });
  expect(await secureStorage.getItem('API_TOKEN')).toBe('api');
  expect(await storage.getItem('API_TOKEN')).toBeNull();
});

test('the other tokens are removed even if one cannot be', async () => {
  await signInLongAgo();
  jest.spyOn(secureStorage, 'removeItem').mockRejectedValueOnce(new Error('Locked'));
  await clearTokens();
  expect(await getApiToken()).toBe('');
  expect(await readStoredTokens()).toMatchObject({ refresh_token: '' });
});
