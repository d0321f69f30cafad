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

// Nothing has a size in these tests, but the list only draws rows for which there is room.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const sizeOf = (height: number) => () => ({ x: 0, y: 0, width: 400, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: sizeOf(900),
    measureFirstChildLayout: sizeOf(900),
    measureItemLayout: sizeOf(60),
  };
});

// The real modules throw when they are imported outside a built app.
jest.mock('expo-audio', () => ({}));
jest.mock('expo-intent-launcher', () => ({}));
jest.mock('expo-notifications', () => ({
  SchedulableTriggerInputTypes: {},
  scheduleNotificationAsync: async () => {},
  cancelScheduledNotificationAsync: async () => {},
  cancelAllScheduledNotificationsAsync: async () => {},
  dismissAllNotificationsAsync: async () => {},
  getExactAlarmPermissionsAsync: async () => ({ granted: true }),
}));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const mockDatabases = new Map();
jest.mock('expo-sqlite', () => require('./sqlite').createSqlite(mockDatabases));
