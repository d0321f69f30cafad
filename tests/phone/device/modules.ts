import { disk, takePhoto } from './disk';
import { tell } from './events';
import { connection, networking, takeBlob, webSockets } from './network';
import { oneSignal } from './notifications';
import { frameOf, newestOf, parentOf, type View, WINDOW } from './screen';
import { crash, later, precise } from './time';

type Callback = (...given: readonly unknown[]) => void;

const wait = <T>(value: T) => new Promise<T>(resolve => later(() => resolve(value)));
const dimensions = { width: 1080, height: 2400, scale: 3, fontScale: 1, densityDpi: 480 };
const points = { ...WINDOW, scale: 3, fontScale: 1 };

/** How people have opened the app, and whether they see it. */
export const opened = { link: null as string | null, isShown: true };
const getState = () => (opened.isShown ? 'active' : 'background');

/** What modules know from the start. */
const constants: Readonly<Record<string, object>> = {
  PlatformConstants: {
    isTesting: false,
    reactNativeVersion: { major: 0, minor: 88, patch: 1 },
    // Android
    Version: 36,
    Release: '16',
    Brand: 'google',
    uiMode: 'normal',
    // iPhones
    osVersion: '26.0',
    systemName: 'iOS',
    interfaceIdiom: 'phone',
  },
  DeviceInfo: {
    Dimensions: {
      windowPhysicalPixels: dimensions,
      screenPhysicalPixels: dimensions,
      window: points,
      screen: points,
    },
    isEdgeToEdge: true,
  },
  SourceCode: { scriptURL: 'file://index.bundle' },
  AppState: {
    get initialAppState() {
      return getState();
    },
  },
  I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_VN' },
  StatusBarManager: { HEIGHT: 24 },
  BlobModule: { BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' },
  RNCSafeAreaContext: {
    initialWindowMetrics: {
      insets: { top: 24, right: 0, bottom: 24, left: 0 },
      frame: { x: 0, y: 0, ...WINDOW },
    },
  },
};

const storage = {
  multiGet: (keys: readonly string[], done: Callback) =>
    void later(() =>
      done(
        null,
        keys.map(key => [key, disk.values.get(key) ?? null]),
      ),
    ),
  multiSet(pairs: readonly (readonly [string, string])[], done: Callback) {
    if (disk.isFull) return void later(() => done([{ message: 'database or disk is full' }]));
    for (const [key, value] of pairs) disk.values.set(key, value);
    later(() => done(null));
  },
  multiRemove(keys: readonly string[], done: Callback) {
    for (const key of keys) disk.values.delete(key);
    later(() => done(null));
  },
};

interface Motion {
  readonly frames?: readonly number[];
  readonly toValue?: number;
}

/** The system moves things by itself, and only tells the end. */
const animated = {
  queueAndExecuteBatchedOperations: undefined,
  startAnimatingNode(_: number, __: number, { frames, toValue }: Motion, done: Callback) {
    later(() => done({ finished: true, value: toValue }), (frames?.length ?? 18) * 16);
  },
};

function boxOf(view: View) {
  const { x, y, width, height } = frameOf(view);
  return [x, y, width, height] as const;
}

const dom = {
  measure: (view: View, done: Callback) => done(...boxOf(view), ...boxOf(view).slice(0, 2)),
  measureInWindow: (view: View, done: Callback) => done(...boxOf(view)),
  measureLayout: (view: View, _: View, __: Callback, done: Callback) => done(...boxOf(view)),
  getBoundingClientRect: boxOf,
  compareDocumentPosition: (one: View, other: View) => (one.tag < other.tag ? 4 : 2),
  getParentNode: (view: View) => parentOf(view)?.handle,
  getChildNodes: (view: View) => newestOf(view).children.map(({ handle }) => handle),
};

/** People take the day or the time that the dialog offers. */
const offer = (action: string) => ({
  open: ({ value }: { readonly value: number }) => wait({ action, timestamp: value, utcOffset: 420 }),
});

const links = {
  getInitialURL: () => wait(opened.link),
  canOpenURL: () => wait(true),
  openURL: () => wait(true),
  openSettings: () => wait(null),
  sendIntent: () => wait(null),
};

const modules: Readonly<Record<string, object>> = {
  Networking: networking,
  WebSocketModule: webSockets,
  RNCNetInfo: { getCurrentState: () => wait(connection()) },
  RNCAsyncStorage: storage,
  NativeAnimatedModule: animated,
  NativeAnimatedTurboModule: animated,
  NativeDOMCxx: dom,
  NativeMicrotasksCxx: {
    queueMicrotask: (work: () => void) => void Promise.resolve().then(work).catch(crash),
  },
  NativePerformanceCxx: { now: precise, mark() {}, measure() {} },
  AppState: { getCurrentAppState: (done: Callback) => done({ app_state: getState() }) },
  IntentAndroid: links,
  LinkingManager: links,
  FileReaderModule: {
    readAsText: ({ blobId }: { readonly blobId: string }) => wait(takeBlob(blobId)),
  },
  BlobModule: { addNetworkingHandler() {}, createFromParts() {}, release() {} },
  RNCDatePicker: offer('dateSetAction'),
  RNCTimePicker: offer('timeSetAction'),
  ActionSheetManager: {
    showActionSheetWithOptions: (_: object, done: Callback) => void later(() => done(0)),
  },
  StatusBarManager: { getHeight: (done: Callback) => done({ height: 59 }) },
  ShareModule: { share: () => wait({ action: 'sharedAction' }) },
  // The systems tell it in different forms.
  ImageLoader: {
    getSize: () => wait(PLATFORM === 'android' ? { width: 1200, height: 1600 } : [1200, 1600]),
  },
  OneSignal: oneSignal,
  // iPhones only tell the path.
  RNViewShot: {
    captureRef: async () => takePhoto().uri.replace(PLATFORM === 'ios' ? 'file://' : '', ''),
  },
};

/** Expo's modules also hold classes, which libraries extend as soon as they are loaded. */
class Unknown {}

/** All that this system is asked for and doesn't know. Nothing answers such a call. */
export const unanswered = new Set<string>();

export const openEnded = (name: string, known: object) =>
  new Proxy(known, {
    get(target, key) {
      if (key in target || typeof key === 'symbol' || key === 'then') return Reflect.get(target, key);
      if (/^[A-Z][a-z]/.test(key)) return Unknown;
      return () => {
        unanswered.add(`${name}.${key}`);
        return new Promise(() => {});
      };
    },
    has: () => true,
  });

/** Only in Expo's own apps, in those of developers, or with keys that this build has none of. */
const absent =
  /^(EXDevLauncher|ExpoGo|ExponentKernel|NativeRNFB|RNFB|DevSettings|DevLoadingView|LogBox|NativeFantom|JSCHeapCapture|PlatformLocalStorage|RNC_Async)/;

/** All are as React Native has them by default. */
const flags = new Proxy({}, { get: () => () => undefined });
const ignored = { addListener() {}, removeListeners() {} };
const made = new Map<string, object>([['NativeReactNativeFeatureFlagsCxx', flags]]);

export function findModule(name: string) {
  if (absent.test(name)) return null;
  const own = constants[name];
  const module =
    made.get(name) ??
    openEnded(name, { getConstants: () => own ?? {}, ...ignored, ...own, ...modules[name] });
  made.set(name, module);
  return module;
}

/** People turn to the app, or away from it. */
export function show(isShown: boolean) {
  opened.isShown = isShown;
  tell('appStateDidChange', { app_state: getState() });
}

/** The button or the gesture that leads back on Android. */
export const goBack = () => tell('hardwareBackPress');
