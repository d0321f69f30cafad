const mockDisk = new Map<string, string>();
const mockKeychain = new Map<string, string>();

jest.mock('.', () => ({
  storage: {
    getItem: async (key: string) => mockDisk.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockDisk.set(key, value),
  },
}));
jest.mock('expo-secure-store', () => {
  const at = (key: string, { keychainService = '' }) => `${keychainService}/${key}`;
  return {
    getItemAsync: async (key: string, options: object) => mockKeychain.get(at(key, options)) ?? null,
    setItemAsync: async (key: string, value: string, options: object) =>
      void mockKeychain.set(at(key, options), value),
  };
});

function restart(): typeof import('./secureStorage') {
  jest.resetModules();
  return require('./secureStorage');
}

test('what was kept outlives a restart, but not the removal of the app, although the keychain does', async () => {
  await restart().secureStorage.setItem('API_TOKEN', 'secret');
  expect(await restart().secureStorage.getItem('API_TOKEN')).toBe('secret');

  mockDisk.clear();
  const later = Date.now() + 1;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  expect(await restart().secureStorage.getItem('API_TOKEN')).toBeNull();
});
