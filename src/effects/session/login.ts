import { all, call, put, retry, select } from 'typed-redux-saga';
import { storage } from '@/platform/storage';
import { beginSession } from '@/services/session';
import { StorageKeys } from '@/services/storageKeys';
import { actions, type Organization, type Privileges, selectors, type Taken } from '@/state';
import { attempt } from '../attempt';
import { identifyUser } from './identity';
import { fetchUserOrganization } from './organization';
import { loadPrivileges } from './privileges';

function* findOrganization(remote?: Organization) {
  if (remote?.organization_id) {
    yield* put(actions.setUserOrganization(remote));
    return { organization: remote, isStale: false };
  }
  const held = yield* select(selectors.getUserOrganization);
  if (held) return { organization: held, isStale: true };
  return { organization: yield* fetchUserOrganization(), isStale: false };
}

function* findPrivileges(remote?: Privileges) {
  if (remote) {
    yield* put(actions.getPrivilegesSuccess(remote));
    return { privileges: remote, isStale: false };
  }
  const held = yield* select(selectors.getPrivilege);
  if (held && Object.keys(held).length > 0) return { privileges: held, isStale: true };
  const loaded = yield* loadPrivileges();
  return { privileges: loaded ?? held, isStale: !loaded };
}

const RETRY_MS = 30_000;
const LONGEST_ASKING_MS = 500;
const loadRealtime = () => import('./realtime');

/** Home then has to wait less for the reply. It isn't worth waiting long for the call itself. */
const askForClock = () =>
  attempt(async () => (await import('../clock')).askEarly(), undefined, LONGEST_ASKING_MS);

/**
 * Runs at the beginning of every session, including a start of the app with stored tokens. If the workplace
 * and the rights are known from before, the home tabs open at once, and both are refreshed afterwards.
 */
export function* loginSuccess({ payload }: Taken<'LOGIN_SUCCESS'>) {
  if (!beginSession(payload.api_token, payload.refresh_token)) return;
  const { workplace, rights } = yield* all({
    workplace: call(findOrganization, payload.remoteOrganization),
    rights: call(findPrivileges, payload.remotePrivileges),
  });
  const { organization } = workplace;
  const { privileges } = rights;
  if (organization && !(yield* select(selectors.getClockInOutStatus))) yield* call(askForClock);
  payload.callback?.(privileges);
  if (!rights.isStale) yield* put(actions.getShopRequest());
  if (!organization || !(privileges || payload.is_registered)) return;

  yield* identifyUser(organization);
  if (rights.isStale) yield* put(actions.getPrivilegesRequest(privileges, true));
  if (workplace.isStale) yield* put(actions.fetchUserOrganization());
  void attempt(() => storage.setItem(StorageKeys.IS_FIRST_TIME, '1'));
  yield* put(actions.fetchCurrentEmployeeShift());
  yield* put(actions.getNumberOfNotification());
  yield* put(actions.queryOfflineDataTimeSheet());
  const { listenToService } = yield* retry(Number.POSITIVE_INFINITY, RETRY_MS, loadRealtime);
  yield* listenToService();
}
