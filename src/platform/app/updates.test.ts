import { updates } from './updates';

const mockService = {
  isEnabled: true,
  available: true,
  extra: {},
  downloads: 0,
};

jest.mock('expo-updates', () => ({
  get isEnabled() {
    return mockService.isEnabled;
  },
  checkForUpdateAsync: async () => ({ isAvailable: mockService.available }),
  fetchUpdateAsync: async () => {
    mockService.downloads++;
    return { isNew: true, manifest: { id: 'a', extra: { expoClient: { extra: mockService.extra } } } };
  },
}));

test.each([
  ['a mandatory one', { extra: { update: { mandatory: true } } }, { mandatory: true }],
  ['an optional one', { extra: { update: { mandatory: false } } }, { mandatory: false }],
  ['one that says nothing of itself', { extra: {} }, { mandatory: false }],
  ['none', { available: false }, null],
  ['a build without updates', { isEnabled: false }, null],
])('%s', async (_, state, answer) => {
  Object.assign(mockService, { isEnabled: true, available: true, downloads: 0 }, state);
  expect(await updates.sync()).toEqual(answer);
  expect(mockService.downloads).toBe(answer ? 1 : 0);
});
