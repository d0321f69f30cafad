import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { getIntl } from '@/messages/catalogue';
import { updates } from '@/platform/app/updates';
import { getDeviceLocale } from '@/platform/device/locale';
import { links } from '@/platform/links';
import { getShown, listen } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { secureStorage } from '@/platform/storage/secureStorage';
import { gotoRoute } from '@/services/navigation';
import { readStoredTokens } from '@/services/session';
import { actions, selectors } from '@/state';
import { useStandIn } from '../../tests/standIn';
import { registerBlank, shownScreens, startApp } from '../../tests/startApp';
import { openAtHome, watchHome } from './openAtHome';

jest.mock('@/platform/device/locale', () => ({
  getDeviceLocale: jest.fn(() => 'en'),
  getDeviceTimezone: () => 'Asia/Tokyo',
  showLanguage: () => {},
}));

const service = useStandIn();
const intro = ['INTRO'];
const signIn = ['INTRO', 'INPUT_PHONE_EMAIL'];
const home = ['TAB_INOUT_SHIFT', 'WORK_TASK', 'TAB_CALENDAR', 'TAB_ACCOUNT'];

const employee = {
  organization: { organization_id: 1001, user_id: 'user1', shop_id: 1, client_role: 'EMPLOYEE' },
  user: { _id: 'user1', name: 'An' },
};
const rights = { privileges: { tabs: { WORK_TASK: 1, TAB_CALENDAR: 1 } } };
const state = (application: object, user: object = {}) => ({ STATE: JSON.stringify({ application, user }) });

beforeAll(() => registerBlank(...signIn, ...home, 'SPINNER', 'MODAL_LOCKSCREEN_CONFIRM'));
beforeEach(() => secureStorage.setItem('LOCKSCREEN_PASS', 'salt digest'));
afterEach(() => void jest.useRealTimers());

const settle = (screens: readonly string[]) => waitFor(() => expect(shownScreens()).toEqual(screens));
const sent = async () => (await service.calls()).map(({ call }) => call);

describe('without a session', () => {
  test.each([
    ['a new device', {}, intro],
    ['a device that has had a user', { IS_FIRST_TIME: '1' }, signIn],
    ['a broken state', { STATE: '{"application":{"loc' }, intro],
    ['a state that was restored without its tokens', state(rights, employee), intro],
  ])('%s', async (_, kept, screens) => {
    const store = await startApp({ kept });
    await settle(screens);
    expect(selectors.getUserOrganization(store.getState())).toBeUndefined();
    expect(selectors.getPrivilege(store.getState())).toBeUndefined();
    await waitFor(async () => expect(await sent()).toEqual(['POST meta/check-version']));
  });

  test('a lock that was left behind does not keep out whoever signs in', async () => {
    await startApp({ kept: { ...state(rights, employee), IS_LOCK_SCREEN: 'true' } });
    await settle(intro);
    await waitFor(async () => expect(await storage.getItem('IS_LOCK_SCREEN')).toBeNull());
  });

  test('the link that has opened a device without its tokens waits for the sign-in', async () => {
    watchHome();
    const open = jest.fn();
    openAtHome('link', open);
    await startApp({ kept: state(rights, employee) });
    await settle(intro);
    gotoRoute('Home', rights.privileges);
    await waitFor(() => expect(open).toHaveBeenCalledTimes(1));
  });

  test.each([
    ['vi', null, 'vi'],
    ['fr', null, 'en'],
    ['en', 'vi', 'vi'],
  ])('a device in "%s" with "%s" chosen by hand shows "%s"', async (device, manual, locale) => {
    jest.mocked(getDeviceLocale).mockReturnValueOnce(device);
    const store = await startApp({
      kept: { ...state({ locale: 'en' }), ...(manual && { MANUAL_LOCALE: manual }) },
    });
    await settle(intro);
    expect([getIntl().locale, selectors.getLocale(store.getState())]).toEqual([locale, locale]);
  });

  test('a language chosen by hand is stored before the app restarts', async () => {
    const kept = new Promise(resolve => {
      jest
        .spyOn(updates, 'restart')
        .mockImplementation(async () => resolve(storage.getItem('MANUAL_LOCALE')));
    });
    const store = await startApp();
    await settle(intro);
    store.dispatch(actions.setLocaleManual('vi'));
    expect(await kept).toBe('vi');
  });

  test('who was invited through the store is remembered, and not taken for whoever uses the phone next', async () => {
    const installed = jest.spyOn(links, 'getInstallReferrer');
    installed.mockResolvedValueOnce('utm_source=site&userReferrerId=a%20b');
    const first = await startApp();
    await waitFor(() => expect(selectors.getUserReferrerId(first.getState())).toBe('a%20b'));
    const next = await startApp({ kept: { INSTALL_REFERRER_READ: '1' } });
    await settle(intro);
    expect(selectors.getUserReferrerId(next.getState())).toBe('');
    expect(installed).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['hoxly://sign-up?x&userReferrerId=a%20b=c&y=1?z', 'a%20b'],
    ['hoxly://userReferrerId/?x=1', ''],
    [null, ''],
  ])('the link %s names the referrer "%s"', async (link, referrer) => {
    jest.spyOn(links, 'getLaunchLink').mockResolvedValueOnce(link);
    const store = await startApp();
    await settle(intro);
    await waitFor(() => expect(selectors.getUserReferrerId(store.getState())).toBe(referrer));
  });

  test.each([
    [undefined, 1],
    ['7', 8],
    ['seven', 3],
  ])('a stored avatar version of %s becomes %d', async (version, next) => {
    const store = await startApp({ kept: version ? { AVATAR_VERSION: version } : {} });
    await settle(intro);
    expect(selectors.getAvatarVersion(store.getState())).toBe(next);
  });
});

describe('with a session', () => {
  const { api_token } = service.tokens('employee');
  const signedIn = state(rights, employee);

  test('the home tabs open before anything is sent, and what they show is then refreshed', async () => {
    const slowly = new Promise(resolve => setTimeout(resolve, 50));
    jest.spyOn(secureStorage, 'getItem').mockImplementationOnce(() => slowly.then(() => api_token));
    const fetched = jest.spyOn(globalThis, 'fetch');
    let before: number | undefined;
    const stop = listen(event => {
      if (event.type === 'command') before ??= fetched.mock.calls.length;
    });
    await startApp({ kept: signedIn });
    await settle(home);
    stop();
    fetched.mockRestore();

    expect(before).toBe(0);
    const refreshed = ['GET menu/list-mobile', 'GET auth/organization', 'GET shop/detail'];
    await waitFor(async () => expect(await sent()).toEqual(expect.arrayContaining(refreshed)));
  });

  test('a token in the user record of an older version counts, and is not written there again', async () => {
    const user = { ...employee, user: { ...employee.user, apiToken: api_token } };
    await service.next('GET auth/organization', { lose: 'request' });
    await startApp({ kept: state(rights, user) });
    await settle(home);
    await waitFor(async () => {
      expect(await storage.getItem('STATE')).toContain('"_id":"user1"');
      expect(await storage.getItem('STATE')).not.toContain(api_token);
    });
    expect(await readStoredTokens()).toMatchObject({ api_token });
  });

  test('a token that cannot be read yet is waited for, and costs neither the workplace nor the lock', async () => {
    jest.spyOn(console, 'warn').mockReturnValue();
    const broken = jest.spyOn(secureStorage, 'getItem').mockRejectedValue(new Error('Not unlocked yet'));
    const { getItem } = storage;
    storage.getItem = async key => (key === 'IS_LOCK_SCREEN' ? Promise.reject(new Error()) : getItem(key));
    await startApp({ kept: { ...signedIn, IS_FIRST_TIME: '1', IS_LOCK_SCREEN: 'true' }, api_token });
    await settle(signIn);
    expect(await storage.getItem('STATE')).toContain('WORK_TASK');
    storage.getItem = getItem;
    broken.mockRestore();
    await settle(home);
    expect(getShown().overlays.map(({ name }) => name)).toEqual(['MODAL_LOCKSCREEN_CONFIRM']);
  });

  test('an iPhone that starts the app before it is unlocked forgets neither the workplace, the lock nor the language', async () => {
    jest.spyOn(console, 'warn').mockReturnValue();
    for (const call of ['GET auth/organization', 'GET menu/list-mobile'])
      await service.next(call, { lose: 'request' });
    const { getItem } = storage;
    const { currentState } = AppState;
    const refuse = () => Promise.reject(new Error('Not unlocked yet'));
    const broken = jest.spyOn(secureStorage, 'getItem').mockImplementation(refuse);
    storage.getItem = refuse;
    Object.assign(AppState, { currentState: 'background' });
    const kept = { ...signedIn, IS_LOCK_SCREEN: 'true', MANUAL_LOCALE: 'vi' };
    const store = await startApp({ kept, api_token });
    await new Promise(resolve => setTimeout(resolve, 300));
    storage.getItem = getItem;
    broken.mockRestore();
    Object.assign(AppState, { currentState });

    await settle(home);
    expect(getShown().overlays.map(({ name }) => name)).toEqual(['MODAL_LOCKSCREEN_CONFIRM']);
    expect(selectors.getUserOrganization(store.getState())).toMatchObject({ shop_id: 1 });
    expect(getIntl().locale).toBe('vi');
  });

  test.each([
    ['lies over the home tabs', 'salt digest', ['MODAL_LOCKSCREEN_CONFIRM']],
    ['stays off without a PIN that would open it', '', []],
  ])('the app lock %s', async (_, pin, overlays) => {
    if (!pin) await secureStorage.removeItem('LOCKSCREEN_PASS');
    await startApp({ kept: { ...signedIn, IS_LOCK_SCREEN: 'true' }, api_token });
    await settle(home);
    expect(getShown().overlays.map(({ name }) => name)).toEqual(overlays);
  });

  test('the app lock is on if only its PIN can be read', async () => {
    jest.spyOn(console, 'warn').mockReturnValue();
    const { getItem } = storage;
    storage.getItem = async key => (key === 'IS_LOCK_SCREEN' ? Promise.reject(new Error()) : getItem(key));
    await startApp({ kept: { ...signedIn, IS_LOCK_SCREEN: 'true' }, api_token });
    await settle(home);
    storage.getItem = getItem;
    expect(getShown().overlays.map(({ name }) => name)).toEqual(['MODAL_LOCKSCREEN_CONFIRM']);
  });

  test('without a stored workplace and a network the home tabs open all the same', async () => {
    for (const call of ['GET auth/organization', 'GET menu/list-mobile'])
      await service.next(call, { lose: 'request', delay: 1000 });
    await startApp({ api_token });
    await waitFor(() => expect(getShown().overlays.map(({ name }) => name)).toEqual(['SPINNER']));
    await settle(home);
    expect(getShown().overlays).toEqual([]);
  });
});

test('a state that is slow to read delays the first screen only briefly, and is not lost', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  let answer = (_: string) => {};
  const reading = new Promise<string>(resolve => {
    answer = resolve;
  });
  const { getItem } = storage;
  storage.getItem = async key => (key === 'STATE' ? reading : getItem(key));
  const written = jest.spyOn(storage, 'setItem');
  const store = await startApp();
  await jest.advanceTimersByTimeAsync(5_000);
  expect(shownScreens()).toEqual(intro);

  const change = ['STATE', expect.stringContaining('"dialCodeByLocation":"1"')];
  store.dispatch(actions.setDialCode('1'));
  await jest.advanceTimersByTimeAsync(1_000);
  expect(written).not.toHaveBeenCalledWith(...change);

  answer(state(rights, employee).STATE);
  await jest.advanceTimersByTimeAsync(1_000);
  expect(written).toHaveBeenCalledWith(...change);
  expect(await getItem('STATE')).toContain('"shop_id":1');
  storage.getItem = getItem;
});
