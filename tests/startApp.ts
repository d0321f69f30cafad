import { configure } from '@testing-library/react-native';
import { configureStore } from '@/app/store';
import { getShown, listen, navigation, registerLoaded, topScreen } from '@/platform/navigation';
import { emit } from '@/platform/navigation/shown';
import { storage } from '@/platform/storage';
import { secureStorage } from '@/platform/storage/secureStorage';
import { closeNotice } from '@/services/notices';
import { hoxlySocket } from '@/services/realtime/hoxlySocket';
import { clearTokens } from '@/services/session';
import { StorageKeys } from '@/services/storageKeys';

// Screens and workflows are compiled when they are first needed, which takes a while on a busy machine.
configure({ asyncUtilTimeout: 15_000 });

interface Device {
  /** The whole content of the key-value storage. */
  readonly kept?: Readonly<Record<string, string>>;
  readonly api_token?: string;
}

/** There is no host that draws the screens, so report each one as shown at once. */
listen(event => {
  if (event.type !== 'command' || !event.layout) return;
  const { id, name } = event.layout;
  setTimeout(() => emit({ type: 'didAppear', id, name }));
});

/**
 * Waits for replies that are still to come. After the service has stopped, they would be reported as a lost
 * network for seconds.
 */
afterAll(async () => {
  hoxlySocket.disconnect();
  await new Promise(resolve => setTimeout(resolve, 200));
  closeNotice();
});

async function prepareDevice({ kept = {}, api_token }: Device) {
  await clearTokens();
  for (const key of Object.values(StorageKeys)) await storage.removeItem(key);
  for (const [key, value] of Object.entries(kept)) await storage.setItem(key, value);
  if (api_token) await secureStorage.setItem(StorageKeys.API_TOKEN, api_token);
}

/** Starts the store and its workflows, just like a new start of the app on this device. */
export async function startApp(device: Device = {}) {
  hoxlySocket.disconnect();
  navigation.setRoot({ stack: [] });
  for (const { id } of getShown().overlays) navigation.dismissOverlay(id);
  await prepareDevice(device);
  return configureStore();
}

/** Registers blank screens with these names. */
export const registerBlank = (...names: readonly string[]) => {
  for (const name of names) registerLoaded(name, () => null);
};

/** The names of all open screens, from the bottom up. */
export const shownScreens = () => [...getShown().layouts.values()].map(({ name }) => name);

/** The screen that the user is on, and the props with which it was opened. */
export function openedScreen() {
  const shown = getShown();
  const { name, props } = shown.layouts.get(topScreen(shown) ?? '') ?? {};
  return { name, props };
}
