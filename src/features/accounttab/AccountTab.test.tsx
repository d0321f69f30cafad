import { act, render, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { App } from '@/app/App';
import { registerScreens } from '@/app/screens';
import { createEntry, keep } from '@/effects/clock/journal';
import { updates } from '@/platform/app/updates';
import { loadScreen } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { records } from '@/platform/storage/records';
import { isSignedIn } from '@/services/session';
import { actions, type Organization } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { openedScreen, registerBlank, startApp } from '../../../tests/startApp';

// Restarts are only counted here, and the language test relies on that number.
jest.mock('@/platform/app/updates', () => ({
  updates: { restart: jest.fn(async () => {}), getLabel: () => '', sync: async () => null },
}));

const service = useStandIn();
const user = userEvent.setup();

beforeAll(async () => {
  registerScreens();
  await loadScreen('TAB_ACCOUNT');
});

/** Signs in as the manager of the made-up company, who may see every row. */
async function openTab(membership: Partial<Organization> = {}) {
  const store = await startApp({ api_token: service.tokens('manager').api_token });
  render(<App store={store} />);
  await user.press(await screen.findByRole('tab', { name: 'More' }));
  const { organization } = store.getState().user;
  if (!organization) throw new Error('The workplace is missing');
  // This comes after the tab is open, because the loaded workplace has to be there to be spread;
  // the given fields win over the loaded ones.
  act(() => void store.dispatch(actions.setUserOrganization({ ...organization, ...membership })));
  return store;
}

const press = (name: string) => user.press(screen.getByRole('button', { name }));
/**
 * Reads the first text of each button, which for a row is its title and not its value. A button
 * without text gives undefined.
 */
const rows = () =>
  screen.getAllByRole('button').map(row => within(row).queryAllByText(/./)[0]?.props.children);

test('a row shows to those who hold its right', async () => {
  const store = await openTab();
  expect(rows()).toEqual(expect.arrayContaining(['Payslip', 'KPI', 'Security Center']));

  // A right of 0 hides its row just as a missing one would. Security Center has no key in this
  // list and still shows.
  act(() => void store.dispatch(actions.getPrivilegesSuccess({ keys: { PayslipButton: 0, KPIButton: 1 } })));
  expect(rows()).toEqual(expect.arrayContaining(['KPI', 'Security Center']));
  expect(rows()).not.toContain('Payslip');
});

test('the card names the user and hides most of the contact', async () => {
  await openTab({ group: 'Sales', user: { _id: '1', name: 'Lê Bảo', phone: '+84901000002' } });
  expect(screen.getByRole('heading', { name: 'Lê Bảo' })).toBeTruthy();
  // The number is first brought to its national form, 0901000002, and then all but the first three
  // and the last two digits are masked.
  expect(screen.getByText('Sales  •  090*****02')).toBeTruthy();
});

test.each([
  ['MANAGER', 'TAB_REPORT'],
  ['branch', 'TAB_EMPLOYEES'],
  ['EMPLOYEE', 'EMPLOYEE_REPORT'],
])('for the role %s the report is %s', async (client_role, name) => {
  registerBlank('TAB_REPORT', 'TAB_EMPLOYEES', 'EMPLOYEE_REPORT');
  await openTab({ client_role });
  await press('Report');
  expect(openedScreen()).toMatchObject({ name });
});

// All three end up as 901000002: the country code or the leading zero goes, also where a plus
// stands before the zero and no phone_code is known.
test.each([
  ['+84901000002', 84],
  ['0901000002', 84],
  ['+0901000002', undefined],
])('another workplace is looked up by the national number of %s', async (phone, phone_code) => {
  registerBlank('SELECT_SHOP_PRE_LOGIN');
  await openTab({ phone, phone_code, email: 'bao@example.com' });
  await press('Switch Workplace');
  expect(openedScreen()).toEqual({
    name: 'SELECT_SHOP_PRE_LOGIN',
    props: { is_switch: 1, email: 'bao@example.com', phone: '901000002', phone_code },
  });
});

test('a chosen language is kept, and the app starts anew in it', async () => {
  await openTab();
  await press('Language');
  await user.press(await screen.findByText('Cancel'));
  // The cancelled list must leave the count at 0, so that the single restart further down can only
  // come from the real choice.
  expect(updates.restart).not.toHaveBeenCalled();

  await press('Language');
  await user.press(await screen.findByText('Vietnamese'));
  await screen.findByText('Đăng xuất');
  await waitFor(() => expect(updates.restart).toHaveBeenCalledTimes(1));
  expect(await storage.getItem('MANUAL_LOCALE')).toBe('vi');
});

test('logging out is asked about, and the back key is no answer', async () => {
  await openTab();
  await press('Log out');
  // If the back key closed the question, the next line would find no Cancel to press.
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await press('Cancel');
  expect(isSignedIn()).toBe(true);

  // By another tab.
  await keep(createEntry(new Date(), { state: 'waiting', image: { name: '1.jpg', mime: 'image/jpeg' } }));
  // Holds the next reading of the records open, so that the time between the press and the
  // question can be looked at. The original function is taken out before the spy is set and still
  // does the reading.
  const reading = Promise.withResolvers<void>();
  const { listByUser } = records;
  jest.spyOn(records, 'listByUser').mockImplementationOnce(id => reading.promise.then(() => listByUser(id)));
  await press('Log out');
  // A second press would ask twice.
  expect(screen.queryByRole('button', { name: 'Log out' })).toBeNull();
  reading.resolve();
  await screen.findByText(/still holds clock-ins/);
  await press('Agree');
  await waitFor(() => expect(openedScreen().name).toBe('INPUT_PHONE_EMAIL'));
  expect(isSignedIn()).toBe(false);
});
