import {
  CACHE,
  DOCUMENTS,
  disk,
  FileSystemDirectory,
  FileSystemFile,
  NativeDatabase,
  NativeStatement,
  takePhoto,
  toUri,
  writeFile,
} from './disk';
import { EventEmitter } from './events';
import { openEnded, opened } from './modules';
import { clear, scheduler } from './notifications';
import { later, pass } from './time';

class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}

const nothing = async () => {};
const isAndroid = PLATFORM === 'android';

/** What the system has yet to ask. Whatever it asks for, people allow it. */
export const unasked = new Set<string>();
const answer = (granted: boolean) => ({
  granted,
  canAskAgain: true,
  status: granted ? 'granted' : 'undetermined',
  ...(isAndroid ? { android: { accuracy: 'fine' } } : { ios: { accuracy: 'full' } }),
});
const allow = async () => answer(true);
const check = (facility: string) => async () => answer(!unasked.has(facility));
const ask = (facility: string) => async () => {
  unasked.delete(facility);
  return answer(true);
};
const permissions = { getPermissionsAsync: allow, requestPermissionsAsync: allow };
const camera = { getCameraPermissionsAsync: allow, requestCameraPermissionsAsync: allow };

let ids = 0;
const makeId = () => `00000000-0000-4000-8000-${String(++ids).padStart(12, '0')}`;

const readPosition = async () => ({
  coords: {
    latitude: 10.8,
    longitude: 106.7,
    accuracy: 10,
    altitude: 5,
    altitudeAccuracy: 3,
    heading: 0,
    speed: 0,
  },
  timestamp: Date.now(),
  mocked: false,
});

/** For what the app wants to be woken. */
export const tasks = new Set<string>();
const finished = new Set<string>();

const location = Object.assign(new NativeModule(), {
  getForegroundPermissionsAsync: check('position'),
  requestForegroundPermissionsAsync: ask('position'),
  getBackgroundPermissionsAsync: check('position at any time'),
  requestBackgroundPermissionsAsync: ask('position at any time'),
  getProviderStatusAsync: async () => ({ locationServicesEnabled: true }),
  getCurrentPositionAsync: readPosition,
  async watchPositionImplAsync(watchId: number) {
    const found = await readPosition();
    later(() => location.emit('Expo.locationChanged', { watchId, location: found }));
  },
  removeWatchAsync: nothing,
  async startLocationUpdatesAsync(
    name: string,
    { foregroundService }: { readonly foregroundService?: object },
  ) {
    if (isAndroid && !opened.isShown && foregroundService) throw new Error('The app is in the background');
    tasks.add(name);
  },
});

const taskManager = Object.assign(new NativeModule(), {
  EVENT_NAME: 'task',
  isTaskRegisteredAsync: async (name: string) => tasks.has(name),
  unregisterTaskAsync: async (name: string) => void tasks.delete(name),
  notifyTaskFinishedAsync: async (_: string, { eventId }: { readonly eventId: string }) =>
    void finished.add(eventId),
});

/** Has the app do what it has registered for, and fails if it doesn't come to an end. */
export async function runTask(taskName: string, data: object | null) {
  const eventId = makeId();
  taskManager.emit('task', { data, error: null, executionInfo: { eventId, taskName } });
  for (let waited = 0; waited < 30 && !finished.has(eventId); waited++) await pass(1000);
  if (!finished.has(eventId)) throw new Error(`The task ${taskName} has no end`);
}

interface Keychain {
  readonly keychainService?: string;
}
const keyOf = (key: string, { keychainService = '' }: Keychain = {}) => `${keychainService}/${key}`;
const readSecret = (key: string, options?: Keychain) => disk.secrets.get(keyOf(key, options)) ?? null;
const keepSecret = (value: string, key: string, options?: Keychain) =>
  void disk.secrets.set(keyOf(key, options), value);

/** Pictures aren't changed here, only copied. */
function manipulate() {
  const image = { saveAsync: async () => takePhoto(), release() {} };
  const context = {
    resize: () => context,
    crop: () => context,
    renderAsync: async () => image,
    release() {},
  };
  return context;
}

const choose = async () => ({ canceled: false, assets: [takePhoto()] });

/** Tells an iPhone's script of links. */
export const linking = new NativeModule();

const modules: Readonly<Record<string, object>> = {
  ExponentConstants: { manifest: '{"name":"Hoxly","slug":"hoxly","extra":{}}', executionEnvironment: 'bare' },
  ExpoUpdates: {
    isEnabled: false,
    isEmbeddedLaunch: true,
    manifest: undefined,
    manifestString: undefined,
    commitTime: undefined,
    localAssets: {},
  },
  ExpoApplication: {
    applicationId: 'com.hoxly.app',
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: '1',
    androidId: '0123456789abcdef',
    getInstallReferrerAsync: async () => 'utm_source=google-play&utm_medium=organic',
  },
  ExpoDevice: {
    isDevice: true,
    manufacturer: isAndroid ? 'Google' : 'Apple',
    osName: isAndroid ? 'Android' : 'iOS',
    osVersion: isAndroid ? '16' : '26.0',
    modelId: isAndroid ? null : 'iPhone18,1',
    designName: 'phone',
    deviceName: 'Điện thoại',
  },
  ExpoLocalization: {
    getLocales: () => [{ languageCode: 'en', languageTag: 'en-VN', regionCode: 'VN' }],
    getCalendars: () => [{ timeZone: 'Asia/Ho_Chi_Minh' }],
  },
  ExpoSecureStore: {
    getValueWithKeySync: readSecret,
    setValueWithKeySync: keepSecret,
    getValueWithKeyAsync: async (key: string, options?: Keychain) => readSecret(key, options),
    setValueWithKeyAsync: async (value: string, key: string, options?: Keychain) =>
      keepSecret(value, key, options),
    deleteValueWithKeyAsync: async (key: string, options?: Keychain) =>
      void disk.secrets.delete(keyOf(key, options)),
  },
  ExpoLocation: location,
  ExpoTaskManager: taskManager,
  ExpoLinking: linking,
  ExpoBackgroundTask: {
    getStatusAsync: async () => 2,
    registerTaskAsync: async (name: string) => void tasks.add(name),
  },
  ExpoSQLite: {
    defaultDatabaseDirectory: `${DOCUMENTS}SQLite`,
    NativeDatabase,
    NativeStatement,
    ensureDatabasePathExistsAsync: nothing,
  },
  FileSystem: {
    documentDirectory: DOCUMENTS,
    cacheDirectory: CACHE,
    FileSystemFile,
    FileSystemDirectory,
    async downloadFileAsync(url: string, { uri }: FileSystemFile) {
      writeFile(uri, url);
      return uri;
    },
    info(uri: string) {
      const found = [toUri(uri), `${toUri(uri)}/`].find(one => disk.files.has(one));
      return { exists: !!found, isDirectory: !!found && disk.files.get(found) === null };
    },
  },
  ExpoCrypto: {
    randomUUID: makeId,
    getRandomValues: (bytes: Uint8Array) => bytes.fill(++ids),
    digestStringAsync: async (_: string, text: string) => `digest of ${text}`,
  },
  ExpoCamera: { ...camera, ViewPrototypes: { ExpoCamera: { takePicture: async () => takePhoto() } } },
  ExponentImagePicker: { ...camera, launchCameraAsync: choose, launchImageLibraryAsync: choose },
  ExpoDocumentPicker: { getDocumentAsync: choose },
  ExpoImageManipulator: { manipulate },
  ExpoMediaLibrary: { ...permissions, saveToLibraryAsync: nothing },
  ExpoContactsNext: {
    ...permissions,
    Contact: Object.assign(class {}, {
      getAllDetails: async () => [
        { id: '1', fullName: 'Đỗ Thị Én', phones: [{ number: '0987 654 321' }], emails: [] },
      ],
    }),
  },
  ExpoAudio: {
    setAudioModeAsync: nothing,
    AudioPlayer: class extends SharedObject {
      seekTo = nothing;
      play() {}
    },
  },
  ExpoAsset: { downloadAsync: async (url: string) => url },
  ExpoFontLoader: { loadAsync: nothing, getLoadedFonts: () => [] },
  ExpoBattery: {
    getBatteryLevelAsync: async () => 0.8,
    isBatteryOptimizationEnabledAsync: async () => false,
  },
  ExpoSplashScreen: { preventAutoHideAsync: nothing, hideAsync: nothing, hide() {} },
  ExpoClipboard: { setStringAsync: async () => true },
  ExpoNotificationPermissionsModule: {
    ...permissions,
    getExactAlarmPermissionsAsync: allow,
    requestExactAlarmPermissionsAsync: allow,
  },
  ExpoNotificationChannelManager: { setNotificationChannelAsync: async () => null },
  ExpoNotificationPresenter: {
    dismissNotificationAsync: nothing,
    dismissAllNotificationsAsync: async () => clear(),
  },
  ExpoNotificationScheduler: scheduler,
};

/** Not on this phone, or not in this build. */
const absent = /^(ExpoGo|ExpoAppleAuthentication|EXDevLauncher|ExponentKernel|DevLauncher)/;
const made = new Map<string, object>();

function findModule(name: string) {
  if (absent.test(name)) return undefined;
  const known = modules[name] ?? {};
  const module = known instanceof NativeModule ? known : Object.assign(new NativeModule(), known);
  const found = made.get(name) ?? openEnded(name, module);
  made.set(name, found);
  return found;
}

const events = ['CameraReady', 'BarcodeScanned', 'MountError', 'Load', 'Error'];

/** What Expo's native side puts there before the app's script runs. */
export const expo = {
  EventEmitter,
  NativeModule,
  SharedObject,
  SharedRef: class extends SharedObject {},
  uuidv4: makeId,
  uuidv5: makeId,
  reloadAppAsync: nothing,
  getViewConfig: () => ({
    validAttributes: { source: true, cachePolicy: true, facing: true },
    directEventTypes: Object.fromEntries(
      events.map(name => [`top${name}`, { registrationName: `on${name}` }]),
    ),
  }),
  modules: new Proxy(
    {},
    { get: (_, name) => (typeof name === 'string' ? findModule(name) : undefined), has: () => true },
  ),
};
