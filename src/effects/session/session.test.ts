/*
 * Drives sign-in, change of workplace, logout and change of environment through the whole app, and
 * checks screens, store and storage after each. The helpers build on one another: startSignedOut
 * starts the app at INTRO, and signInAs goes on from there with a reply that already holds
 * workplace and rights. Much of what is checked concerns order, such as what is stored first and
 * what must be gone before the next session begins.
 */
import { waitFor } from '@testing-library/react-native';
import { updates } from '@/platform/app/updates';
import { getShown, navigation } from '@/platform/navigation';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { storage } from '@/platform/storage';
import { secureStorage } from '@/platform/storage/secureStorage';
import { getShopDateFormat, setDateFormat } from '@/services/dates/formats';
import { gotoRoute } from '@/services/navigation';
import { announce } from '@/services/notices/announce';
import { ask, askWhether } from '@/services/notices/ask';
import { type SystemAlert, showSystemAlert, showSystemConfirm } from '@/services/notices/overlays';
import { showFailure } from '@/services/notices/serviceAlerts';
import { EnvironmentConfig } from '@/services/rest/environment';
import { isSignedIn, readStoredTokens } from '@/services/session';
import { actions, type Privileges, rootReducer, selectors } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { registerBlank, shownScreens, startApp } from '../../../tests/startApp';

const service = useStandIn();
const signIn = ['INTRO', 'INPUT_PHONE_EMAIL'];
const [first, last] = ['TAB_INOUT_SHIFT', 'TAB_ACCOUNT'];
const usual = [first, 'WORK_TASK', 'TAB_CALENDAR', last];
const managers = [first, 'WORK_TASK', 'TAB_EMPLOYEES', 'TAB_CALENDAR', last];
const { api_token, refresh_token } = service.tokens('manager');

beforeAll(() => registerBlank(...signIn, ...managers, 'CUSTOM_ALERT_MODAL'));

const settle = (screens: readonly string[]) => waitFor(() => expect(shownScreens()).toEqual(screens));
const sent = async () => (await service.calls()).map(({ call }) => call);
/**
 * Opens the home tabs as the app's own sign-in screens would have to, so the tabs appear only if
 * the sign-in gets as far as calling back. It is shared by the tests, which is why startSignedOut
 * clears it.
 */
const callback = jest.fn((privileges?: Privileges) => gotoRoute('Home', privileges ?? {}));

async function startSignedOut() {
  const store = await startApp();
  await settle(['INTRO']);
  callback.mockClear();
  return store;
}

async function signInAs(organization_id = 1002) {
  const store = await startSignedOut();
  const organization = {
    organization_id,
    user_id: 5002,
    shop_id: 1,
    client_role: 'MANAGER',
    user: { _id: '5002' },
  };
  store.dispatch(
    actions.loginSuccess({
      api_token,
      refresh_token,
      callback,
      remoteOrganization: organization,
      remotePrivileges: { tabs: { WORK_TASK: 1 } },
    }),
  );
  // The rights name WORK_TASK alone; the first and the last tab are shown with it.
  await settle([first, 'WORK_TASK', last]);
  return store;
}

describe('a sign-in', () => {
  test('whose reply tells workplace and rights asks for neither', async () => {
    const store = await signInAs();
    expect(callback).toHaveBeenCalledWith({ tabs: { WORK_TASK: 1 } });
    // A request of the new session has to be seen first. Checked right after the sign-in, the
    // absence of the other two would prove little.
    await waitFor(async () => expect(await sent()).toContain('GET shop/onboarding-steps'));
    expect(await sent()).not.toContain('GET menu/list-mobile');
    expect(await sent()).not.toContain('GET auth/organization');
    // The reply had no keys, so the empty object was filled in on the way to the store.
    expect(selectors.getPrivilege(store.getState())).toEqual({ tabs: { WORK_TASK: 1 }, keys: {} });
    expect(await storage.getItem('IS_FIRST_TIME')).toBe('1');
  });

  test('with tokens alone fetches both before the home tabs open', async () => {
    const store = await startSignedOut();
    store.dispatch(actions.loginSuccess({ api_token, callback }));
    await settle(managers);
    expect(selectors.getUserOrganization(store.getState())).toMatchObject({ client_role: 'MANAGER' });
    // The callback gets the rights as the store holds them, which shows that they were loaded
    // before it ran.
    expect(callback).toHaveBeenCalledWith(selectors.getPrivilege(store.getState()));
  });

  test.each([{ tabs: null }, null])('opens the usual tabs if the rights are %j', async rights => {
    await service.next('GET menu/list-mobile', { body: { error_code: 0, data: rights } });
    const store = await startSignedOut();
    store.dispatch(actions.loginSuccess({ api_token, callback }));
    await settle(usual);
  });

  test('of somebody who belongs to no workplace ends where it began', async () => {
    const store = await startSignedOut();
    // The data has a name but no organization_id, which fetchUserOrganization takes as belonging
    // to no workplace. It logs out, so the callback that would open the home tabs is never
    // reached.
    await service.next('GET auth/organization', { body: { error_code: 0, data: { name: 'An' } } });
    store.dispatch(actions.loginSuccess({ api_token, callback }));
    await settle(signIn);
    expect(callback).not.toHaveBeenCalled();
    expect(isSignedIn()).toBe(false);
  });
});

test('nothing of the former workplace is left when another session begins, even if the app is killed in between', async () => {
  const store = await signInAs();
  // The former workplace must really be in storage before the change, or the test could pass
  // without anything to clear.
  await waitFor(async () => expect(await storage.getItem('STATE')).toContain('WORK_TASK'));
  store.dispatch(actions.changeOfflineModeReducer(true));
  await setDateFormat('MM/DD/YYYY');
  // The shop's details come back empty, so the date format expected at the end is not one that the
  // service has sent.
  await service.next('GET shop/detail', { body: { data: {} }, times: 9 });

  const next = service.tokens('employee').api_token;
  const organization = { organization_id: 7, user_id: 7, shop_id: 7, client_role: 'EMPLOYEE' };
  store.dispatch(actions.verifyFirebaseToken({ organization, api_token: next, mobile_menu: { tabs: {} } }));
  const ages = new Map([
    [api_token, 'old'],
    [next, 'new'],
  ]);
  // Collects each pair of workplace and token seen in storage, as an app that was killed at that
  // moment would find them on its next start. For example, "1002, new" would be the former
  // workplace with the next user's token.
  const kept = new Set<string>();
  await waitFor(
    async () => {
      const [state, token] = [await storage.getItem('STATE'), await secureStorage.getItem('API_TOKEN')];
      const workplace = JSON.parse(state ?? '{}').user?.organization?.organization_id;
      kept.add(`${workplace}, ${ages.get(token ?? '') ?? 'none'}`);
      // Fails until the new session is completely stored, which keeps the polling going, at
      // intervals of 1 ms so that short-lived pairs are seen too.
      expect(kept).toContain('7, new');
    },
    { interval: 1 },
  );
  expect(kept).not.toContain('1002, new');
  expect(kept).not.toContain('7, old');
  expect(store.getState().workDays.isOffline).toBe(false);
  expect(getShopDateFormat()).toBe('DD/MM/YYYY');
});

test('when the rights no longer fit the home tabs, the user is told and the app restarts', async () => {
  const restart = jest.spyOn(updates, 'restart').mockResolvedValue();
  const store = await signInAs();
  // An open message must not hold back the prompt. It takes the first place among the overlays, so
  // the alert under test is the one at index 1.
  announce('Another message is still open');
  // The former rights are given as having no tabs, so the comparison is between an empty string
  // and the tabs the service sends. They differ, and the second argument asks for a restart in
  // that case.
  store.dispatch(actions.getPrivilegesRequest({ tabs: {} }, true));
  await waitFor(() => expect(getShown().overlays).toHaveLength(2));
  const alert = getShown().overlays[1]?.props as SystemAlert;
  expect(alert.content).toBe(
    'Your organization has just updated the privilege configurations. Press OK to update',
  );
  alert.onPressOkButton?.();
  expect(restart).toHaveBeenCalledTimes(1);
});

describe('a logout', () => {
  test('leaves nothing to the next user, also when the device fails', async () => {
    const store = await signInAs();
    await storage.setItem('MANUAL_LOCALE', 'vi');
    store.dispatch(actions.setDialCode('1'));
    await waitFor(async () => expect(await storage.getItem('STATE')).toContain('WORK_TASK'));
    // One failing step of the clean-up must not keep the others from running, so everything below
    // is expected in spite of it.
    jest.spyOn(localNotifications, 'cancelAll').mockRejectedValueOnce(new Error('Not available'));

    store.dispatch(actions.logout());
    await settle(signIn);
    expect(isSignedIn()).toBe(false);
    expect(await readStoredTokens()).toEqual({ api_token: '', refresh_token: '', token: '' });
    expect(await storage.getItem('MANUAL_LOCALE')).toBeFalsy();
    const { application, user } = store.getState();
    // A reducer called with undefined gives its initial state, so the action passed here serves
    // only to get that.
    expect(user).toEqual(rootReducer(undefined, actions.hideSpinner()).user);
    // The dial code is kept on purpose through the logout, while the rights are not.
    expect(application).toMatchObject({ privileges: undefined, dialCodeByLocation: '1' });
    await waitFor(async () =>
      expect(JSON.parse(String(await storage.getItem('STATE')))).toEqual(
        JSON.parse(JSON.stringify({ application, user, workDays: {} })),
      ),
    );
  });

  test('takes along what is open, without anybody having answered it, but for what concerns everybody', async () => {
    const store = await signInAs();
    // One mock stands behind all the handlers, so a single check tells whether the logout has
    // pressed a button or gone back in any of the dialogs.
    const press = jest.fn();
    showSystemAlert({ content: 'You clocked in at 08:02', onPressOkButton: press });
    showSystemConfirm({ content: 'Lend An 5,000,000 ₫?', onPressLeftButton: press, onGoBack: press });
    showSystemConfirm({ content: 'Update now', onGoBack: press, isForAll: true });
    const waiting = [askWhether({ content: 'Sure?' }), ask('PERIOD'), showFailure({ content: 'Failed' })];

    store.dispatch(actions.logout());
    await settle(signIn);
    // Whoever waits for an answer still gets one, so no caller hangs: askWhether gives false, the
    // other two give undefined.
    expect(await Promise.all(waiting)).toEqual([false, undefined, undefined]);
    expect(getShown().overlays).toMatchObject([{ props: { content: 'Update now' } }]);
    expect(press).not.toHaveBeenCalled();
    // The dialog marked isForAll has survived the logout with its handler intact, so going back
    // closes it and calls press for the first time.
    navigation.back();
    expect(press).toHaveBeenCalledTimes(1);
    expect(getShown().overlays).toEqual([]);
  });

  test('ends what the session began: a late reply changes nothing', async () => {
    const store = await signInAs();
    await service.next('GET auth/organization', { delay: 300 });
    store.dispatch(actions.fetchUserOrganization());
    // The request must have left before the logout, or there would be no late reply to test.
    // signInAs doesn't ask for the organization itself, so this call is the one made above.
    await waitFor(async () => expect(await sent()).toContain('GET auth/organization'));
    store.dispatch(actions.logout());
    await settle(signIn);
    // The reply is delayed by 300 ms and the wait is 400 ms, so it would have arrived by the time
    // the store is checked.
    await new Promise(resolve => setTimeout(resolve, 400));
    expect(selectors.getUserOrganization(store.getState())).toBeUndefined();
  });
});

describe('another environment', () => {
  afterEach(() => {
    // The environment is a property of a shared object and would otherwise carry over to the tests
    // that follow.
    EnvironmentConfig.DEV_MODE = 'production';
  });

  test('is chosen at once by somebody signed out, and holds after a restart', async () => {
    const store = await startSignedOut();
    store.dispatch(actions.changeDevMode('qa'));
    await waitFor(() => expect(EnvironmentConfig.DEV_MODE).toBe('qa'));
    expect(shownScreens()).toEqual(['INTRO']);

    // Resolves with the stored state once it contains the choice, so the second start gets exactly
    // what the first one had saved.
    const state = await waitFor(async () => {
      const kept = String(await storage.getItem('STATE'));
      expect(kept).toContain('"qa"');
      return kept;
    });
    // Set back by hand, so that "qa" after the second start can come only from the stored state.
    EnvironmentConfig.DEV_MODE = 'production';
    await startApp({ kept: { STATE: state } });
    await waitFor(() => expect(EnvironmentConfig.DEV_MODE).toBe('qa'));
  });

  test('signs out first', async () => {
    const store = await signInAs();
    store.dispatch(actions.changeDevMode('staging'));
    // Still the old environment right after the dispatch, because the switch waits for the logout.
    expect(selectors.envDevMode(store.getState())).toBe('production');
    await waitFor(() => expect(EnvironmentConfig.DEV_MODE).toBe('staging'));
    expect(isSignedIn()).toBe(false);
    await settle(signIn);
  });
});
