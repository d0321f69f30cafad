import { all, call, put, select } from 'typed-redux-saga';
import { appLocales, DEFAULT_LOCALE } from '@/messages/catalogue';
import { getDeviceLocale } from '@/platform/device/locale';
import { storage } from '@/platform/storage';
import { restoreFormats } from '@/services/dates/formats';
import { getCurrentComponent, gotoIntro, gotoPhoneInput, gotoRoute } from '@/services/navigation';
import { hideSpinner, showModalLockScreen, showSpinner } from '@/services/notices/overlays';
import { readStoredTokens } from '@/services/session';
import { StorageKeys } from '@/services/storageKeys';
import { actions, type Privileges, selectors } from '@/state';
import { attempt } from '../attempt';
import { prepareHome } from '../session/enterSession';
import { rememberReferrer } from './referrer';
import { hideSplash } from './splash';

const read = (key: string) => attempt(() => storage.getItem(key), null);

async function readDevice() {
  const [tokens, avatarVersion, manualLocale, lock, firstTime] = await Promise.all([
    attempt(readStoredTokens),
    read(StorageKeys.AVATAR_VERSION),
    read(StorageKeys.MANUAL_LOCALE),
    read(StorageKeys.IS_LOCK_SCREEN),
    read(StorageKeys.IS_FIRST_TIME),
    attempt(restoreFormats),
  ]);
  return { tokens, avatarVersion, manualLocale, isLocked: lock === 'true', hadUser: firstTime !== null };
}

type Device = Awaited<ReturnType<typeof readDevice>>;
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
  yield* put(actions.setSuggestLocale(locale));
  yield* put(actions.hideSpinner());

  const user = yield* select(selectors.getUser);
  const api_token = device.tokens?.api_token || user?.apiToken;
  if (api_token) yield* resume(device, api_token);
  else yield* openSignedOut(device);
  yield* all([call(hideSplash), call(rememberReferrer)]);
}

function chooseLocale(manual: string | null) {
  const wanted = manual || getDeviceLocale().slice(0, 2);
  return appLocales.find(locale => locale === wanted) ?? DEFAULT_LOCALE;
}

function* resume({ tokens, isLocked }: Device, api_token: string) {
  if (isLocked) showModalLockScreen();
  yield* put(actions.loginSuccess({ ...tokens, api_token, callback: openHome }));
  // Without a stored workplace, the home tabs have to wait for the service.
  if (!getCurrentComponent()) showSpinner();
}

function openHome(privileges: Privileges = {}) {
  hideSpinner();
  gotoRoute('Home', privileges);
}

function* openSignedOut({ hadUser }: Device) {
  // A phone that was restored from a backup has the state, but not the tokens. Nobody must inherit the rights
  // of the former user.
  if (yield* select(selectors.getUserOrganization)) yield* put(actions.logoutSuccess());
  if (hadUser) gotoPhoneInput();
  else gotoIntro();
}
