import { secureStorage } from '@/platform/storage/secureStorage';
import { getPinPause, isPin, keepPin } from './pin';

jest.mock('@/platform/storage/digest', () => jest.requireActual('../../../tests/digest'));

test('after a start, nobody waits longer than half a minute for what was typed before', async () => {
  await keepPin('2580');
  await secureStorage.setItem('WRONG_PINS', '9');
  expect(await isPin('2580')).toBe(false);
  const uptime = jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 30_000);
  expect(await isPin('1111')).toBe(false);
  expect(await getPinPause()).toBe(5 * 60_000);
  uptime.mockReturnValue(performance.now() + 5 * 60_000);
  expect(await isPin('2580')).toBe(true);
});
