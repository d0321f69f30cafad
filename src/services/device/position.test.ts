import { beginSession } from '../session';
import { executeGetUserLocation, requestLocationPermissionWithCheck, setCurrentLocation } from './position';

const fine = { granted: true, canAskAgain: true, android: { accuracy: 'fine' } };
const coarse = { granted: true, canAskAgain: true, android: { accuracy: 'coarse' } };
const full = { granted: true, canAskAgain: true, ios: { accuracy: 'full' } };
const reduced = { granted: true, canAskAgain: true, ios: { accuracy: 'reduced' } };
const unasked = { granted: false, canAskAgain: true };
const refused = { granted: false, canAskAgain: false };

const mockDevice = { held: fine as object, asked: fine as object, read: jest.fn() };

jest.mock('expo-location', () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: async () => mockDevice.held,
  requestForegroundPermissionsAsync: async () => mockDevice.asked,
  getCurrentPositionAsync: () => mockDevice.read(),
}));

const mockDisclose = jest.fn();
jest.mock('../notices/ask', () => ({ ask: () => mockDisclose() }));

const mockAskForPrecise = jest.fn();
jest.mock('expo-location/next', () => ({
  Location: { requestForegroundPermissions: () => mockAskForPrecise() },
}));

const NOW = 1_800_000_000_000;
const readingAt = (timestamp: number, mocked?: boolean) => ({
  coords: { latitude: 10.8, longitude: 106.7, altitude: null },
  timestamp,
  mocked,
});

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  jest.spyOn(console, 'warn').mockImplementation();
  mockDevice.held = fine;
  mockDisclose.mockReset().mockResolvedValue(true);
  mockDevice.read.mockReset().mockResolvedValue(readingAt(NOW, true));
  setCurrentLocation();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['allowed', fine, undefined, 'granted'],
  ['asked and allowed', unasked, fine, 'granted'],
  ['asked and allowed approximately', unasked, coarse, 'blocked'],
  ['asked and refused for good', unasked, refused, 'blocked'],
  ['refused for good earlier', refused, undefined, 'blocked'],
])('permission: %s', async (_, held, asked, answer) => {
  mockDevice.held = held;
  mockDevice.asked = asked ?? {};
  expect(await requestLocationPermissionWithCheck()).toBe(answer);
});

test('Android asks nobody who has not agreed to the use, and they are not pressed', async () => {
  mockDevice.held = unasked;
  mockDevice.asked = fine;
  mockDisclose.mockResolvedValue(undefined);
  expect([await requestLocationPermissionWithCheck(), await requestLocationPermissionWithCheck()]).toEqual([
    'denied',
    'denied',
  ]);
  expect(mockDisclose).toHaveBeenCalledTimes(1);
  mockDisclose.mockResolvedValue(true);
  expect(await requestLocationPermissionWithCheck(true)).toBe('granted');
});

test('who signs in after somebody who has skipped the question is asked', async () => {
  mockDevice.held = unasked;
  mockDevice.asked = fine;
  mockDisclose.mockResolvedValueOnce(undefined);
  expect(await requestLocationPermissionWithCheck(true)).toBe('denied');
  beginSession('token of the next');
  expect(await requestLocationPermissionWithCheck()).toBe('granted');
});

test('Android is asked once more for the precise position', async () => {
  await jest.isolateModulesAsync(async () => {
    const { requestLocationPermissionWithCheck: request } = await import('./position');
    mockDevice.held = mockDevice.asked = coarse;
    expect([await request(), await request()]).toEqual(['blocked', 'blocked']);
    expect(mockDisclose).toHaveBeenCalledTimes(1);
  });
});

test.each([
  ['lends the precise position', full, 'granted'],
  ['keeps it back, and is asked only once', reduced, 'blocked'],
])('an iPhone that allows approximate positions %s', async (_, answered, status) => {
  await jest.isolateModulesAsync(async () => {
    const { requestLocationPermissionWithCheck: request } = await import('./position');
    mockDevice.held = mockDevice.asked = reduced;
    mockAskForPrecise.mockReset().mockImplementation(async () => {
      mockDevice.held = answered;
    });
    expect([await request(), await request()]).toEqual([status, status]);
    expect(mockAskForPrecise).toHaveBeenCalledTimes(1);
  });
});

test('a position that a map has shown within the last two minutes is reused', async () => {
  const shown = { latitude: 1, longitude: 2, mocked: false };
  setCurrentLocation({ ...shown, timestamp: NOW - 119_000 });
  expect(await executeGetUserLocation()).toMatchObject(shown);
  setCurrentLocation({ ...shown, timestamp: NOW - 121_000 });
  expect(await executeGetUserLocation()).toMatchObject({ latitude: 10.8, timestamp: NOW, mocked: true });
});

test('there is no position without permission, nor five seconds after the first call', async () => {
  mockDevice.read.mockReturnValue(new Promise(() => {}));
  const first = executeGetUserLocation();
  await jest.advanceTimersByTimeAsync(3000);
  const second = executeGetUserLocation();
  await jest.advanceTimersByTimeAsync(2000);
  expect(await Promise.all([first, second])).toEqual([undefined, undefined]);
  mockDevice.held = unasked;
  setCurrentLocation({ latitude: 1, longitude: 2, mocked: false, timestamp: NOW });
  expect(await executeGetUserLocation()).toBeUndefined();
});
