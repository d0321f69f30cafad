import { configure } from '@testing-library/react-native';
import { configureStore } from '@/app/store';
import { getShown, listen, navigation, registerLoaded, topScreen } from '@/platform/navigation';
import { emit } from '@/platform/navigation/shown';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { closeNotice } from '@/services/notices';
import { hoxlySocket } from '@/services/realtime/hoxlySocket';
import { clearTokens } from '@/services/session';
import { StorageKeys } from '@/services/storageKeys';

// Screens and workers are compiled when they are first needed, which takes a while on a busy machine.
configure({ asyncUtilTimeout: 15_000 });

interface Device {
  /** What lies in the key-value storage, and nothing else does. */
  readonly kept?: Readonly<Record<string, string>>;
  readonly api_token?: string;
}

/** No host draws here: what a command shows appears at once. */
listen(event => {
  if (event.type !== 'command' || !event.layout) return;
  const { id, name } = event.layout;
  setTimeout(() => emit({ type: 'didAppear', id, name }));
});

/** Replies that are under way end here: without the service they would be told as a lost network for seconds. */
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

/** Starts the store and its workflows as a new start of the app on this device would. */
export async function startApp(device: Device = {}) {
  hoxlySocket.disconnect();
  navigation.setRoot({ stack: [] });
  for (const { id } of getShown().overlays) navigation.dismissOverlay(id);
  await prepareDevice(device);
  return configureStore();
}

/** These screens exist and show nothing. */
export const registerBlank = (...names: readonly string[]) => {
  for (const name of names) registerLoaded(name, () => null);
};

/** The screens of the present root, from the bottom up. */
export const shownScreens = () => [...getShown().layouts.values()].map(({ name }) => name);

/** The screen that the user is on, with what it was opened with. */
export function openedScreen() {
  const shown = getShown();
  const { name, props } = shown.layouts.get(topScreen(shown) ?? '') ?? {};
  return { name, props };
}
