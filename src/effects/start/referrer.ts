import { call, put } from 'typed-redux-saga';
import { links } from '@/platform/links';
import { storage } from '@/platform/storage';
import { StorageKeys } from '@/services/storageKeys';
import { actions } from '@/state';
import { attempt } from '../attempt';

/** The id is not decoded, because sign-up has to send it exactly as it was in the link. */
const findReferrer = (query = '') =>
  query
    .split('&')
    .map(pair => pair.split('='))
    .find(([name]) => name === 'userReferrerId')?.[1];

/** Only at the first start: who signs up with this phone later has not come through that link. */
async function readInstallReferrer() {
  if (await storage.getItem(StorageKeys.INSTALL_REFERRER_READ)) return;
  const query = await links.getInstallReferrer();
  await storage.setItem(StorageKeys.INSTALL_REFERRER_READ, '1');
  return query;
}

/** The link that opened the app, or through which it was installed, may say who recommended it. */
export function* rememberReferrer() {
  const [link, installed] = yield* call(() =>
    Promise.all([attempt(links.getLaunchLink), attempt(readInstallReferrer)]),
  );
  const userReferrerId = findReferrer(link?.split('?')[1]) || findReferrer(installed);
  if (userReferrerId) yield* put(actions.setUserReferrerId({ userReferrerId }));
}
