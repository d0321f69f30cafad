declare const nodeNetwork: Readonly<Record<string, unknown>>;

for (const [name, value] of Object.entries(nodeNetwork))
  Object.defineProperty(globalThis, name, { value, writable: true, configurable: true });

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);

jest.mock('expo-secure-store', () => {
  const kept = new Map<string, string>();
  return {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => void kept.set(key, value),
    getItemAsync: async (key: string) => kept.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void kept.set(key, value),
    deleteItemAsync: async (key: string) => void kept.delete(key),
  };
});

// The real one throws as soon as it is imported outside a built app.
jest.mock('expo-notifications', () => ({ cancelAllScheduledNotificationsAsync: async () => {} }));
