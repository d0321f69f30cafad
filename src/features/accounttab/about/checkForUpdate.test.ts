import { act, screen } from '@testing-library/react-native';
import { updates } from '@/platform/app/updates';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { useDialogHost } from '../../../../tests/dialogHost';
import { press } from '../../../../tests/press';
import { useStandIn } from '../../../../tests/standIn';
import { checkForUpdate } from './checkForUpdate';

const service = useStandIn();
useDialogHost();

const store = 'https://store.example/hoxly';
const publish = (versionCode: number) =>
  service.next('POST meta/check-version', { body: { data: { versionCode, url_app: store } } });
/**
 * The check isn't awaited, because with an update it ends only once its dialog is answered, which
 * the tests do afterwards.
 */
const check = () => act(async () => void checkForUpdate());

beforeEach(() => {
  jest.restoreAllMocks();
  // Build 7 makes the published 8 a newer version. The spy has to follow restoreAllMocks, which
  // would remove it.
  jest.spyOn(device, 'getBuildVersion').mockReturnValue('7');
});

test('a newer version in the store comes first, and is opened only if wanted', async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue(true);
  const sync = jest.spyOn(updates, 'sync');
  await publish(8);
  await check();
  await press('Cancel');
  // Refusing the store's version must not lead on to the script update.
  expect([open.mock.calls, sync.mock.calls]).toEqual([[], []]);

  await publish(8);
  await check();
  await press('Agree');
  expect(open).toHaveBeenCalledWith(store);
});

test('without one, the script is brought up to date', async () => {
  const restart = jest.spyOn(updates, 'restart').mockResolvedValue();
  const found = jest.spyOn(updates, 'sync').mockResolvedValueOnce({ mandatory: false });
  await check();
  await press('Skip');
  expect(restart).not.toHaveBeenCalled();
  // The mandatory update must offer no Skip. The null after it is for the last check, which then
  // finds nothing.
  found.mockResolvedValueOnce({ mandatory: true }).mockResolvedValueOnce(null);
  await check();
  await screen.findByRole('button', { name: 'Continue' });
  expect(screen.queryByRole('button', { name: 'Skip' })).toBeNull();
  await press('Continue');
  expect(restart).toHaveBeenCalledTimes(1);
  await check();
  await screen.findByText('Your app is up to date');
});
