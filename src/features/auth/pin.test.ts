/*
 * Runs the real PIN functions against a shifted uptime and against slow storage. `pin.ts` keeps
 * its longest pause in module state, so the first test has to run before any other try has doubled
 * it.
 */
import { attempt } from '@/effects/attempt';
import { secureStorage } from '@/platform/storage/secureStorage';
import { getPinPause, isPin, keepPin } from './pin';

jest.mock('@/platform/storage/digest', () => jest.requireActual('../../../tests/digest'));

test('after a start, people wait half a minute at most for what was typed before, and a minute after a typo', async () => {
  await keepPin('2580');
  // Nine wrong tries are five beyond the free four: 30,000 * 2 ** 4 gives 480,000 ms, which the
  // limit after a start cuts to 30,000.
  await secureStorage.setItem('WRONG_PINS', '9');
  expect(await isPin('2580')).toBe(false);
  const uptime = jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 30_000);
  expect(await isPin('1111')).toBe(false);
  // The typo has doubled that limit to 60,000.
  expect(await getPinPause()).toBe(60_000);
  uptime.mockReturnValue(performance.now() + 60_000);
  expect(await isPin('2580')).toBe(true);
});

test('the right PIN is no wrong one because a phone needs long to look it up', async () => {
  await keepPin('2580');
  // The uptime stays real; only the timers are moved by hand.
  jest.useFakeTimers({ doNotFake: ['performance'] });
  const slow =
    <A extends readonly string[], R>(act: (...given: A) => Promise<R>) =>
    async (...given: A) => {
      await new Promise(resolve => setTimeout(resolve, 1500));
      return act(...given);
    };
  const { getItem, setItem, removeItem } = secureStorage;
  jest.spyOn(secureStorage, 'getItem').mockImplementation(slow(getItem));
  jest.spyOn(secureStorage, 'setItem').mockImplementation(slow(setItem));
  jest.spyOn(secureStorage, 'removeItem').mockImplementation(slow(removeItem));
  const entered = attempt(() => isPin('2580'), false);
  // Two parallel reads, a write and a removal take 3 * 1500 = 4500 ms. Reads in sequence would
  // need 6000.
  await jest.advanceTimersByTimeAsync(5000);
  expect(await entered).toBe(true);
});
