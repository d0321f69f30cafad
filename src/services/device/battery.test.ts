import { isIgnoringBatteryOptimizations } from './battery';

const mockDevice = { manufacturer: '', osVersion: '' };
jest.mock('expo-device', () => ({
  get manufacturer() {
    return mockDevice.manufacturer;
  },
  get osVersion() {
    return mockDevice.osVersion;
  },
}));
const mockIsSaved = jest.fn();
jest.mock('expo-battery', () => ({ isBatteryOptimizationEnabledAsync: () => mockIsSaved() }));

test.each([
  ['SAMSUNG', '9', true, false],
  ['SAMSUNG', '9', false, true],
  ['SAMSUNG', '5', true, true],
  ['Google', '14', true, true],
])('%s with version %s, saved: %s', async (manufacturer, osVersion, isSaved, answer) => {
  Object.assign(mockDevice, { manufacturer, osVersion });
  mockIsSaved.mockResolvedValue(isSaved);
  expect(await isIgnoringBatteryOptimizations()).toBe(answer);
});

test('a phone that can’t tell counts as exempt', async () => {
  Object.assign(mockDevice, { manufacturer: 'OPPO', osVersion: '12' });
  mockIsSaved.mockRejectedValue(new Error('unknown'));
  expect(await isIgnoringBatteryOptimizations()).toBe(true);
});
