import { all, call, delay, put, select } from 'typed-redux-saga';
import { appLocales, DEFAULT_LOCALE } from '@/messages/catalogue';
import { getDeviceLocale } from '@/platform/device/locale';
import { storage } from '@/platform/storage';
import { restoreFormats } from '@/services/dates/formats';
import { getCurrentComponent, gotoIntro, gotoPhoneInput, gotoRoute } from '@/services/navigation';
import { hideSpinner, showModalLockScreen, showSpinner } from '@/services/notices/overlays';
import { isSignedIn, readStoredTokens } from '@/services/session';
import { StorageKeys } from '@/services/storageKeys';
import { actions, type Privileges, selectors } from '@/state';
import { attempt } from '../attempt';
import { readLock } from '../session/appLock';
import { prepareHome } from '../session/enterSession';
import { forgetLock } from '../session/logout';
import { rememberReferrer } from './referrer';
import { hideSplash } from './splash';

const read = (key: string) => attempt(() => storage.getItem(key), null);

async function readDevice() {
  const [tokens, avatarVersion, manualLocale, lock, firstTime] = await Promise.all([
    attempt(readStoredTokens),
    read(StorageKeys.AVATAR_VERSION),
    read(StorageKeys.MANUAL_LOCALE),
    readLock(),
    read(StorageKeys.IS_FIRST_TIME),
    attempt(restoreFormats),
  ]);
  return { tokens, avatarVersion, manualLocale, isLocked: lock.isOn, hadUser: firstTime !== null };
}

type Device = Awaited<ReturnType<typeof readDevice>>;
type Tokens = NonNullable<Device['tokens']>;
let ahead: Promise<Device> | undefined;

/** Reads while the state is still being restored: the first screen only waits for the slower of the two. */
export async function readAhead() {
  ahead = readDevice();
  const { tokens } = await ahead;
  if (tokens?.api_token) prepareHome();
}

/** Chooses the language and opens the first screen. */
export function* loadInitialState() {
  const device = yield* call(() => ahead ?? readDevice());
  ahead = undefined;

  const avatarVersion = Number(device.avatarVersion) + 1;
  if (Number.isInteger(avatarVersion)) yield* put(actions.changeAvatarVersion(avatarVersion));
  const locale = chooseLocale(device.manualLocale);
  yield* put(actions.setLocale(locale));
  yield* put(actions.hideSpinner());

  yield* all([call(hideSplash), call(openFirst, device), call(rememberReferrer)]);
}

function* openFirst(device: Device) {
  const tokens = device.tokens ?? (yield* findTokens(device));
  if (!tokens) return;
  const user = yield* select(selectors.getUser);
  const api_token = tokens.api_token || user?.apiToken;
  // Where the tokens couldn't be read at first, the lock may not have been either.
  if (api_token) yield* resume(device.tokens ? device : yield* call(readDevice), { ...tokens, api_token });
  else yield* openSignedOut(device);
}

const PAUSES_MS = [250, 500, 1_000];
const LONG_PAUSE_MS = 5_000;

const readQuietly = () => attempt(() => readStoredTokens().catch(() => undefined));

/**
 * Some phones can't read their secure storage until they have been unlocked once, or for other reasons that
 * pass. Nobody counts as signed out because of that. Returns undefined if somebody has signed in meanwhile.
 */
function* findTokens(device: Device) {
  showSpinner();
  for (const pause of PAUSES_MS) {
    yield* delay(pause);
    const tokens = yield* call(readQuietly);
    if (tokens) return tokens;
  }
  openEntry(device);
  while (!isSignedIn()) {
    yield* delay(LONG_PAUSE_MS);
    const tokens = yield* call(readQuietly);
    if (tokens && !isSignedIn()) return tokens;
  }
}

function chooseLocale(manual: string | null) {
  const wanted = manual || getDeviceLocale().slice(0, 2);
  return appLocales.find(locale => locale === wanted) ?? DEFAULT_LOCALE;
}

function* resume({ isLocked }: Device, tokens: Tokens) {
  if (isLocked) showModalLockScreen();
  yield* put(actions.loginSuccess({ ...tokens, callback: openHome }));
  // Without a stored workplace, the home tabs have to wait for the service.
  if (!getCurrentComponent()) showSpinner();
}

function openHome(privileges: Privileges = {}) {
  hideSpinner();
  gotoRoute('Home', privileges);
}

function* openSignedOut(device: Device) {
  // A phone that was restored from a backup has the state, but not the tokens. Nobody must inherit the rights of the
  // former user, or their PIN.
  if (device.isLocked) yield* call(forgetLock);
  if (yield* select(selectors.getUserOrganization)) yield* put(actions.logoutSuccess());
  openEntry(device);
}

function openEntry({ hadUser }: Device) {
  hideSpinner();
  if (hadUser) gotoPhoneInput();
  else gotoIntro();
}
