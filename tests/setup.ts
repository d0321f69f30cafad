declare const nodeNetwork: Readonly<Record<string, unknown>>;

for (const [name, value] of Object.entries(nodeNetwork))
  Object.defineProperty(globalThis, name, { value, writable: true, configurable: true });

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
