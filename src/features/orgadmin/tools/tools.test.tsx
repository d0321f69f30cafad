import { act, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { clipboard } from '@/platform/device/clipboard';
import { links } from '@/platform/links';
import { connectivity } from '@/platform/network/connectivity';
import * as wifi from '@/services/device/wifi';
import { gotoRoute } from '@/services/navigation';
import { isSignedIn } from '@/services/session';
import { actions } from '@/state';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { openedScreen, registerBlank } from '../../../../tests/startApp';

const { service, start } = prepareApp('TAB_ACCOUNT_MANAGE_TOOL', 'LIST_MENU');

afterEach(() => jest.restoreAllMocks());

async function openTools() {
  const store = await start();
  act(() => gotoRoute('TAB_ACCOUNT_MANAGE_TOOL'));
  await screen.findByRole('button', { name: 'Company' });
  return store;
}

test('both menus show what the user has a right to', async () => {
  const store = await openTools();
  const keys = { AccountToolCompany: 1, AccountToolWebAdmin: 0, AccountCompanyDeparment: 1 };
  act(() => void store.dispatch(actions.getPrivilegesSuccess({ keys })));
  expect(screen.queryByRole('button', { name: 'Web admin' })).toBeNull();
  await press('Company');
  await screen.findByRole('button', { name: 'Departments' });
  expect(screen.queryByRole('button', { name: 'Regions' })).toBeNull();
});

test('the times of whoever is picked are changed', async () => {
  registerBlank('TAB_EMPLOYEES', 'WORK_DAY');
  await openTools();
  await press('Change Time');
  const { name, props } = openedScreen();
  expect({ name, props }).toMatchObject({ name: 'TAB_EMPLOYEES', props: { isNormalList: true } });
  const employee = { id: 5001, name: 'An' };
  act(() => (props as { onItemSelect(picked: object): void }).onItemSelect(employee));
  expect(openedScreen()).toEqual({ name: 'WORK_DAY', props: { employeeInfo: employee } });
});

test('an address that nothing opens is told', async () => {
  jest.spyOn(links, 'open').mockResolvedValue(false);
  await openTools();
  await press('Web admin');
  await screen.findByText('The action failed.');
});

test.each([
  ['cellular', /connected to the 3G network/],
  ['none', /^Please connect to the network using Wi-Fi/],
  ['wifi', /Please share your location/],
  ['unknown', /Please share your location/],
])('with the connection %s there is no network to name', async (type, notice) => {
  jest.spyOn(connectivity, 'current').mockResolvedValue(type);
  jest.spyOn(wifi, 'getSSID').mockResolvedValue(null);
  jest.spyOn(wifi, 'getBssid').mockResolvedValue(null);
  await openTools();
  await press('Internet connection');
  await screen.findByText(notice);
});

test('the Wi-Fi is shown and copied', async () => {
  jest.spyOn(connectivity, 'current').mockResolvedValue('wifi');
  jest.spyOn(wifi, 'getSSID').mockResolvedValue('May Trang');
  jest.spyOn(wifi, 'getBssid').mockResolvedValue('0a:1b:2c:3d:4e:5f');
  const copy = jest.spyOn(clipboard, 'copy').mockResolvedValue();
  await openTools();
  await press('Internet connection');
  await screen.findByText('Wi-Fi name: May Trang\nBSSID: 0a:1b:2c:3d:4e:5f');
  await press('Copy');
  await screen.findByText('Copied');
  expect(copy).toHaveBeenCalledWith('Wi-Fi name:May Trang\nBSSID:0a:1b:2c:3d:4e:5f');
});

test('only its root user deletes the company, on iPhones, and is signed out once it is gone', async () => {
  const store = await openTools();
  const { organization } = store.getState().user;
  if (!organization) throw new Error('The workplace is missing');
  const makeRoot = (is_root: number) =>
    act(() => void store.dispatch(actions.setUserOrganization({ ...organization, is_root })));
  const deletion = () => screen.queryByRole('button', { name: 'Delete Account' });

  makeRoot(1);
  expect(deletion()).toBeNull();
  jest.replaceProperty(Platform, 'OS', 'ios');
  makeRoot(0);
  expect(deletion()).toBeNull();
  makeRoot(1);

  await service.next('POST shop/deactive', { status: 500 });
  await press('Delete Account');
  await press('Agree');
  await press('OK');
  expect(isSignedIn()).toBe(true);

  await press('Delete Account');
  await press('Agree');
  await screen.findByText('Your account is deleted.');
  await press('Close');
  await waitFor(() => expect(isSignedIn()).toBe(false));
});
