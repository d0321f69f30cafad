import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { connectivity } from '@/platform/network/connectivity';
import { wifi } from '@/platform/network/wifi';
import { position } from '@/platform/position';
import { gotoRoute } from '@/services/navigation';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { openedScreen } from '../../../../tests/startApp';

const { service, start } = prepareApp(
  'QR_LIST_SCREEN',
  'QR_FORM_SCREEN',
  'WIFI_FORM_SCREEN',
  'ADD_EMPLOYEE_TO_SHIFT',
);
const user = userEvent.setup();

async function sentTo(path: string) {
  const sent = (await service.calls(`POST ${path}`)).at(-1);
  return Object.fromEntries(sent?.fields ?? []);
}

test('whoever adds one person to a place keeps the others, and what a colleague has changed', async () => {
  const place = { id: 601, name: 'Cổng sau', branch_id: 11, user_ids: [5003, 5001], type: 'qrcode' };
  await start();
  await service.next('GET wifi/list-wifi', { body: { data: [place] } });
  act(() => gotoRoute('QR_LIST_SCREEN'));
  await press('Cổng sau');
  await press('Employee, 2 employees');
  const others = await screen.findAllByRole('checkbox', { checked: false });
  if (others[0]) await user.press(others[0]);
  await press('Select');
  await press('Employee, 3 employees');
  await press('Back');
  const byOthers = { ...place, other_info: 'Cạnh bãi xe' };
  await service.next('GET wifi/list-wifi', { body: { data: [byOthers] } });
  await press('Save');
  await waitFor(() => expect(openedScreen().name).toBe('QR_LIST_SCREEN'));
  const { user_ids, other_info } = await sentTo('wifi/update-wifi');
  expect(other_info).toBe('Cạnh bãi xe');
  expect(user_ids).toHaveLength(3);
  expect(user_ids).toEqual(expect.arrayContaining([5001, 5003]));
});

test('a place opens whose code is a number', async () => {
  await start();
  const item = { id: 601, name: 'Cổng sau', qrcode_data: { qrcode_id: 12345 } };
  act(() => gotoRoute('QR_FORM_SCREEN', { item }));
  await screen.findByLabelText('Cổng sau');
});

test('the choice of how to recognise a network outlives the reading of its name', async () => {
  await start();
  jest.spyOn(connectivity, 'current').mockResolvedValue('wifi');
  jest.spyOn(position.permission, 'check').mockResolvedValue('granted');
  const network = { ssid: 'Kho 1', bssid: '00:1a:2b:03:4c:5d' };
  const read = () => new Promise<typeof network>(resolve => setTimeout(resolve, 200, network));
  jest.spyOn(wifi, 'read').mockImplementation(read);
  act(() => gotoRoute('WIFI_FORM_SCREEN'));
  await press('Get current Wi-Fi information');
  await press('Wi-Fi name and BSSID', 'radio');
  await screen.findByDisplayValue('Kho 1');
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('Wi-Fi name and BSSID');
});
