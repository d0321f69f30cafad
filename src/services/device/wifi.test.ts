import { getBssid, getSSID } from './wifi';

const mockAsk = jest.fn();
jest.mock('expo-location', () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: () => mockAsk(),
  requestForegroundPermissionsAsync: () => mockAsk(),
}));

jest.mock('../notices/ask', () => ({ ask: async () => true }));

const mockState = jest.fn();
jest.mock('@react-native-community/netinfo', () => ({
  NetInfoStateType: { wifi: 'wifi' },
  fetch: () => mockState(),
}));

const connected = (ssid: string, bssid: string) =>
  mockState.mockResolvedValue({ type: 'wifi', details: { ssid, bssid } });

beforeEach(() => mockAsk.mockResolvedValue({ granted: true, canAskAgain: true }));

test.each([
  ['0:1a:2b:3:4c:5d', '00:1a:2b:03:4c:5d'],
  ['10:1a:2b:33:4c:5d', '10:1a:2b:33:4c:5d'],
  ['02:00:00:00:00:00', null],
])('the access point %s is returned as %s', async (bssid, told) => {
  connected('Office', bssid);
  expect(await getBssid()).toBe(told);
});

test('there is no network name without permission for the position, nor after a failure', async () => {
  connected('Office', '10:1a:2b:33:4c:5d');
  expect(await getSSID()).toBe('Office');
  mockAsk.mockResolvedValue({ granted: false, canAskAgain: true });
  expect(await getSSID()).toBeNull();
  mockAsk.mockResolvedValue({ granted: true, canAskAgain: true });
  mockState.mockRejectedValue(new Error('broken'));
  expect(await getSSID()).toBeNull();
});
