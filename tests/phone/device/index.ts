import './time';
import './intl';
import { callable, EventEmitter, register } from './events';
import { expo, linking, runTask } from './expo';
import { findModule, openEnded, opened, show } from './modules';
import { forgetViews, renderer } from './screen';
import { crash, dropTimers, pass, report, run, skip } from './time';

const noConstants = () => ({});

Object.assign(globalThis, {
  global: globalThis,
  window: globalThis,
  RN$Bridgeless: true,
  RN$registerCallableModule: register,
  RN$LegacyInterop_UIManager_getConstants: noConstants,
  RN$LegacyInterop_UIManager_getConstantsForViewManager: noConstants,
  RN$LegacyInterop_UIManager_getDefaultEventTypes: noConstants,
  RN$handleException(error: unknown, isFatal: boolean) {
    (isFatal ? crash : report)(error);
    return true;
  },
  __turboModuleProxy: findModule,
  nativeModuleProxy: new Proxy(
    {},
    { get: (_, name) => (typeof name === 'string' ? findModule(name) : undefined) },
  ),
  nativeFabricUIManager: openEnded('nativeFabricUIManager', renderer),
  __nativeComponentRegistry__hasComponent: () => true,
  nativeLoggingHook() {},
  expo,
});

HermesInternal.enablePromiseRejectionTracker({
  allRejections: true,
  onUnhandled: (_, error) => report(error),
  onHandled() {},
});

/** Runs the script from its beginning. What the disk holds is still there, and all else is gone. */
async function start() {
  dropTimers();
  forgetViews();
  EventEmitter.forget();
  // Otherwise the bundle would go on with the modules of its last run.
  Reflect.deleteProperty(globalThis, '__d');
  runApp();
  await pass(0);
}

const ROOT = 1;

async function openWindow() {
  callable('AppRegistry').runApplication?.('main', { rootTag: ROOT, initialProps: {}, fabric: true });
  await pass(100);
}

/** A tap on the app's icon or on a link, also after the system has ended the app. */
export async function launch(link: string | null = null) {
  Object.assign(opened, { link, isShown: true });
  await start();
  await openWindow();
}

/** People have closed the app, but the script goes on. Then they tap something that opens a new window. */
export async function reopen(link: string | null, tap = () => {}) {
  show(false);
  await run(() => RN$stopSurface(ROOT));
  await pass(1000);
  tap();
  // An iPhone's script can only ask for the link that has started it.
  if (PLATFORM === 'android') opened.link = link;
  else if (link) linking.emit('onURLReceived', { url: link });
  show(true);
  await openWindow();
}

/** The system starts the script without a window, has it do this, and waits for its answer. */
export async function wake(taskName: string, data: object | null = null) {
  Object.assign(opened, { link: null, isShown: false });
  await start();
  await runTask(taskName, data);
}

/** The phone lies in a pocket, where the system lets no script run. */
export async function putAway(ms: number) {
  show(false);
  await pass(1000);
  skip(ms);
  show(true);
  await pass(100);
}
