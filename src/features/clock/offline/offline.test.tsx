import { act, screen, waitFor } from '@testing-library/react-native';
import { File, Paths } from 'expo-file-system';
import { records } from '@/platform/storage/records';
import { gotoRoute } from '@/services/navigation';
import { showOfflineSyncingDialog } from '@/services/notices/overlays';
import { actions } from '@/state';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';

jest.mock('@/platform/files/formData', () => require('../../../../tests/phoneForm'));

const { service, start } = prepareApp('OFFLINE_TIMESHEET_LIST', 'OFFLINE_SYNCING_DIALOG');
const OFFLINE_CLOCK = 'POST shift/clock-in-out-shift-offline';
const user_id = '5002';

async function keep(date: string, time: string, status?: string) {
  const photo = new File(Paths.cache, 'photo.jpg');
  photo.write('photo');
  const image = { name: `${date.slice(0, 2)}_${time}.jpg`, mime: 'image/jpeg' };
  const at = Date.parse(`${date.split('/').reverse().join('-')}T${time}+07:00`);
  const kept = { id: image.name, user_id, shop_id: '1', date, time, status, image };
  await records.put({ ...kept, progress: { state: 'waiting', at } }, photo.uri);
}

test('waiting clocks are listed by day, and each can be sent alone or all together', async () => {
  await keep('28/02/2027', '17:00:00', 'clock_out');
  await keep('01/03/2027', '08:00:00', 'clock_in');
  await keep('01/03/2027', '12:00:00');
  await service.next(OFFLINE_CLOCK, { lose: 'request' });
  await service.next(OFFLINE_CLOCK, { delay: 100, times: 3 });
  await start();
  act(() => gotoRoute('OFFLINE_TIMESHEET_LIST'));
  await screen.findByText('12:00');
  const texts = screen.getAllByText(/^\d\d[:/]\d\d/).map(({ props }) => props.children);
  expect(texts).toEqual(['01/03/2027', '12:00', '08:00', '28/02/2027', '17:00']);

  await press('Sync 08:00:00');
  await screen.findByText(/stays on this device/);
  await press('Sync 08:00:00');
  await waitFor(async () => {
    // The list is drawn later than the rest, which otherwise waits for the next press.
    await act(async () => {});
    expect(screen.queryByText('08:00')).toBeNull();
  });
  expect(screen.getByText('12:00')).toBeTruthy();
  await press('Sync All');
  expect(await screen.findByRole('progressbar')).toHaveProp('aria-valuenow', 0);
  await screen.findByText('You have no offline data');
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(await service.clocks()).toHaveLength(3);
});

test('who asks for a sync hears that it has failed, also if the app tries by itself meanwhile', async () => {
  await keep('01/03/2027', '08:00:00', 'clock_in');
  await service.next(OFFLINE_CLOCK, { lose: 'request', delay: 200, times: 2 });
  const { dispatch } = await start();
  act(() => gotoRoute('OFFLINE_TIMESHEET_LIST'));
  await screen.findByText('08:00');
  await press('Sync All');
  act(() => void dispatch(actions.syncOfflineTimeSheet({ isAll: true, isBackgroundTask: true })));
  await screen.findByText(/stays on this device/);
  for (const { id } of await records.listByUser(user_id)) await records.deleteForever(id);
});

test.each([
  ['Later', 0],
  ['Sync All', 1],
])('the dialog goes with "%s"', async (answer, sent) => {
  await keep('01/03/2027', '08:00:00', 'clock_in');
  await start();
  act(() => showOfflineSyncingDialog());
  await press(answer);
  expect(screen.queryByText('Sync Data')).toBeNull();
  await waitFor(async () => expect(await service.clocks()).toHaveLength(sent));
  for (const { id } of await records.listByUser(user_id)) await records.deleteForever(id);
});
