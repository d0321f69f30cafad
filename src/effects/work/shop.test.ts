import { waitFor } from '@testing-library/react-native';
import { getShown } from '@/platform/navigation';
import { crashReporter } from '@/platform/reporting/crashReporter';
import { getShopDateFormat, getShopTimeFormat } from '@/services/dates/formats';
import { setApiToken } from '@/services/session';
import { actions, type Shop, selectors } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { registerBlank, shownScreens, startApp } from '../../../tests/startApp';

const service = useStandIn();
const DETAIL = 'GET shop/detail';

beforeAll(() =>
  registerBlank(
    'INTRO',
    'UPDATE_COMPANY_INFO',
    'MODAL_ORGANIZATION_HOXLY',
    'VERIFY_ACCOUNT_MODAL',
    'MODAL_SURVEY',
    'CUSTOM_ALERT_MODAL',
  ),
);

async function startAs(client_role: string) {
  const store = await startApp();
  await waitFor(() => expect(shownScreens()).toEqual(['INTRO']));
  await setApiToken(service.tokens('manager').api_token);
  store.dispatch(actions.setUserOrganization({ organization_id: 1, user_id: 1, shop_id: 1, client_role }));
  return store;
}

/**
 * Only the fifth step, at index 4, decides on the set-up screen: steps(1, 1, 1, 1, 0) opens it,
 * while steps(0, 0, 0, 0) has no fifth and is passed over.
 */
const steps = (...done: readonly number[]) => done.map(is_done => ({ code: 'STEP', is_done }));
const verify = { need_verify_phone: 1, need_verify_email: 1 };
const survey = [
  { template_type: 'popup', code: 'A' },
  { template_type: 'modal', code: 'B' },
];

// The manager rows also carry duties of lower rank, so they prove the order: the empty
// need_field_update is still truthy and wins over an open fifth step and both verifications.
test.each<[string, string, Shop, object[]]>([
  [
    'a manager who owes company details',
    'MANAGER',
    { need_field_update: [], setup_steps: steps(0, 0, 0, 0, 0), ...verify },
    [{ name: 'UPDATE_COMPANY_INFO' }],
  ],
  [
    'a manager who has not ended the set-up',
    'MANAGER',
    { setup_steps: steps(1, 1, 1, 1, 0), ...verify },
    [{ name: 'MODAL_ORGANIZATION_HOXLY' }],
  ],
  [
    'a manager whose phone and address are not verified',
    'MANAGER',
    { setup_steps: steps(0, 0, 0, 0), ...verify },
    [{ name: 'VERIFY_ACCOUNT_MODAL', props: { need_validate_field: 'phone' } }],
  ],
  [
    'an employee with a survey',
    'EMPLOYEE',
    { need_field_update: ['email'], ...verify, surveys: survey },
    [{ name: 'MODAL_SURVEY', props: { survey_code: 'B' } }],
  ],
  ['an employee with a popup survey only', 'EMPLOYEE', { surveys: survey.slice(0, 1) }, []],
])('%s', async (_, role, shop, opened) => {
  const store = await startAs(role);
  await service.next(DETAIL, { body: { error_code: 0, data: shop } });
  store.dispatch(actions.getShopRequest());
  // The steps are requested last, after the screens were opened. Without this wait, the row that
  // expects no screen could pass before the load had run.
  await waitFor(() => expect(selectors.getOnBoardingStep(store.getState())).not.toEqual([]));
  expect([...getShown().layouts.values()].slice(1)).toMatchObject(opened);
});

test.each([
  ['got lost', { lose: 'reply' } as const],
  ['was that of a proxy', { status: 502 }],
])('a founder is led to the set-up also if the first answer %s', async (_, failure) => {
  const store = await startAs('MANAGER');
  // The 5-second pause before the second try passes in faked time. The three exceptions stay real
  // so that the requests themselves can go on.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  await service.next(DETAIL, failure);
  await service.next(DETAIL, { body: { error_code: 0, data: { need_field_update: ['email'] } } });
  store.dispatch(actions.getShopRequest());
  await waitFor(() => expect(shownScreens()).toContain('UPDATE_COMPANY_INFO'), { timeout: 30_000 });
  jest.useRealTimers();
});

test('the last known workplace and its formats hold while a load runs, and after it failed', async () => {
  const store = await startAs('EMPLOYEE');
  const shop = { dateFormat: 'YYYY/MM/DD', timeFormat: '12hour', clock_setting: { is_clock_offline: 1 } };
  await service.next(DETAIL, { body: { error_code: 0, data: shop } });
  // This error code counts as a refusal, so unlike a lost reply it ends the load at once instead
  // of being tried again.
  await service.next(DETAIL, { body: { error_code: 5 } });
  store.dispatch(actions.getShopRequest());
  await waitFor(() => expect(selectors.getShop(store.getState())).toEqual(shop));
  expect([getShopDateFormat(), getShopTimeFormat()]).toEqual(['YYYY/MM/DD', 'hh:mm a']);

  const reported = jest.spyOn(crashReporter, 'notify');
  store.dispatch(actions.getShopRequest());
  await waitFor(() => expect(reported).toHaveBeenCalled());
  expect(selectors.getShop(store.getState())).toEqual(shop);

  store.dispatch(actions.getShopRequest());
  await waitFor(() => expect(selectors.getShop(store.getState())).toHaveProperty('name'));
});

test('days and times look as at the last run before the service has answered', async () => {
  // The time format 'h:mm a' is neither of the two that a load can set, so finding it proves that
  // it came from storage.
  await startApp({ kept: { SHOP_DATE_FORMAT: 'DD.MM.YYYY', SHOP_TIME_FORMAT: 'h:mm a' } });
  await waitFor(() => expect(shownScreens()).toEqual(['INTRO']));
  expect([getShopDateFormat(), getShopTimeFormat()]).toEqual(['DD.MM.YYYY', 'h:mm a']);
});
