/*
 * Runs `updates.sync` against a fake update service whose state each case changes. It checks the
 * answer, the number of downloads, the progress told and that no listener is left behind.
 */
import { updates } from './updates';

const mockService = {
  isEnabled: true,
  available: true,
  extra: {},
  downloads: 0,
};
const mockListeners = new Set<(event: object) => void>();

jest.mock('expo-updates', () => ({
  // A getter reads the state at each access, so a case can still switch updates off after the
  // module was loaded.
  get isEnabled() {
    return mockService.isEnabled;
  },
  checkForUpdateAsync: async () => ({ isAvailable: mockService.available }),
  fetchUpdateAsync: async () => {
    mockService.downloads++;
    // Tells progress in the middle of the download, when `sync` should be listening.
    for (const tell of mockListeners) tell({ context: { downloadProgress: 0.5 } });
    return { isNew: true, manifest: { id: 'a', extra: { expoClient: { extra: mockService.extra } } } };
  },
  addUpdatesStateChangeListener: (listener: (event: object) => void) => {
    mockListeners.add(listener);
    return { remove: () => mockListeners.delete(listener) };
  },
}));

test.each([
  ['a mandatory one', { extra: { update: { mandatory: true } } }, { mandatory: true }],
  ['an optional one', { extra: { update: { mandatory: false } } }, { mandatory: false }],
  ['one that says nothing of itself', { extra: {} }, { mandatory: false }],
  ['none', { available: false }, null],
  ['a build without updates', { isEnabled: false }, null],
])('%s', async (_, state, answer) => {
  // The case's own state comes last and so wins over the defaults.
  Object.assign(mockService, { isEnabled: true, available: true, downloads: 0 }, state);
  const progress: number[] = [];
  expect(await updates.sync((received, total) => progress.push(received / total))).toEqual(answer);
  expect(mockService.downloads).toBe(answer ? 1 : 0);
  // The service tells 0.5 and `sync` passes it on as 0.5 of 1, which gives 0.5 here.
  expect(progress).toEqual(answer ? [0.5] : []);
  expect(mockListeners.size).toBe(0);
});
