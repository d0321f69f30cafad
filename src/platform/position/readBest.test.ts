import { type LocationCallback, watchPositionAsync } from 'expo-location';
import { readBest } from './readBest';

jest.mock('expo-location', () => ({ Accuracy: {}, watchPositionAsync: jest.fn() }));

const NOW = 1_800_000_000_000;
const mockRemove = jest.fn();
let report: (accuracy: number, age?: number) => void;

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  mockRemove.mockClear();
  jest.mocked(watchPositionAsync).mockImplementation(async (_, tell: LocationCallback) => {
    report = (accuracy, age = 0) =>
      tell({ coords: { accuracy }, timestamp: Date.now() - age } as Parameters<LocationCallback>[0]);
    return { remove: mockRemove };
  });
});
afterEach(() => jest.useRealTimers());

test('a precise position ends the search at once, unless it is an old one', async () => {
  const reading = readBest(5000);
  report(5, 60_000);
  report(65);
  report(20);
  expect((await reading).coords.accuracy).toBe(20);
  await jest.advanceTimersByTimeAsync(0);
  expect(mockRemove).toHaveBeenCalled();
});

test('when the time is up, the best position counts, if there is any', async () => {
  const found = readBest(5000);
  report(-1);
  report(65);
  report(120);
  const missed = expect(readBest(5000)).rejects.toThrow('No position in time');
  await jest.advanceTimersByTimeAsync(5000);
  expect((await found).coords.accuracy).toBe(65);
  await missed;
});

test('when the phone cannot find its position, the search ends', async () => {
  jest.mocked(watchPositionAsync).mockRejectedValue(new Error('Location services are off'));
  await expect(readBest(5000)).rejects.toThrow('Location services are off');
});
