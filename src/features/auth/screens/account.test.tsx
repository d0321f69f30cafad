import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { App } from '@/app/App';
import { registerScreens } from '@/app/screens';
import { otherTabs } from '@/platform/app/otherTabs';
import { loadScreen } from '@/platform/navigation';
import { gotoRoute } from '@/services/navigation';
import { actions, selectors } from '@/state';
import { press } from '../../../../tests/press';
import { useStandIn } from '../../../../tests/standIn';
import { openedScreen, startApp } from '../../../../tests/startApp';

const service = useStandIn();
const user = userEvent.setup();

// Loads the screens ahead, so that the tests don't spend their waiting time on it.
beforeAll(async () => {
  registerScreens();
  const names = ['TAB_ACCOUNT', 'VERIFY_ACCOUNT_MODAL', 'INPUT_OTP_MODAL', 'SELECT_SHOP_PRE_LOGIN'];
  await Promise.all([...names, 'INPUT_PHONE_EMAIL', 'CHOOSE_COUNTRY'].map(loadScreen));
});

/**
 * Starts signed in as somebody with two workplaces and opens the tab with the account. The store
 * is returned for tests that change or read the state.
 */
async function start() {
  const store = await startApp({ api_token: service.tokens('twoWorkplaces').api_token });
  render(<App store={store} />);
  await user.press(await screen.findByRole('tab', { name: 'More' }));
  return store;
}

test('a number is verified with a code, under the dial code of the account', async () => {
  const store = await start();
  const { organization } = store.getState().user;
  if (!organization) throw new Error('The workplace is missing');
  act(() => {
    // The app's dial code is 1 while the account's number begins with 84. The requests have to
    // follow the account, which the check at the end shows.
    store.dispatch(actions.setDialCode('1'));
    store.dispatch(actions.setUserOrganization({ ...organization, phone: '+84901000003' }));
    gotoRoute('VERIFY_ACCOUNT_MODAL', { need_validate_field: 'phone' });
  });
  await press('Verify now');
  await screen.findByText('Enter the verification code sent to your phone: 901000003');
  fireEvent.changeText(screen.getByLabelText('Enter the verification code'), '11111');
  await screen.findByText('This code is not correct.');
  await press('Close');
  fireEvent.changeText(screen.getByLabelText('Enter the verification code'), '12345');
  await screen.findByText('Your account is verified');
  await press('Done');
  expect(openedScreen().name).toBe('TAB_ACCOUNT');

  const calls = await service.calls('POST auth/verification');
  for (const { fields } of calls)
    expect(Object.fromEntries(fields)).toMatchObject({ phone: '901000003', phone_code: '84', shop_id: 1 });
});

test('another workplace is entered anew, by what it knows the person by', async () => {
  await start();
  // The first request for the list fails, so the test passes through Retry as well.
  await service.next('GET shop/list-shop', { status: 500 });
  await press('Switch Workplace');
  await press('Retry');
  expect(await screen.findByRole('button', { name: /Cà phê/ })).toBeDisabled();
  // Holds for one call, which is the one that this switch makes when it gathers the costs.
  jest.spyOn(otherTabs, 'areOpen').mockResolvedValueOnce(true);
  await press(/Tiệm bánh/);
  await screen.findByText(/^Your other tabs switch too/);
  await press('Agree');
  await screen.findByRole('heading', { name: 'Switch Workplace to \nTiệm bánh Hạt Dẻ' });
  // The number is carried over because the one at the other workplace contains it.
  expect(screen.getByLabelText('Phone number').props.value).toBe('901000003');
});

test('a country found by its name gives all numbers its dial code', async () => {
  const store = await start();
  act(() => gotoRoute('INPUT_PHONE_EMAIL', { mode: 'signup', defautl_sign_type: 'phone' }));
  await press('Country code +84');
  fireEvent.changeText(await screen.findByPlaceholderText('Search'), 'por');
  // "por" is found in Portugal, whereas Poland shares just its first two letters.
  expect(screen.queryByText('Poland')).toBeNull();
  await press(/Portugal/);
  await waitFor(() => expect(openedScreen().name).toBe('INPUT_PHONE_EMAIL'));
  await screen.findByRole('button', { name: 'Country code +351' });
  // The choice has to reach the store, from which other pages take the dial code, and not just
  // this field.
  expect(selectors.getDialCodeByLocation(store.getState())).toBe('351');
});
