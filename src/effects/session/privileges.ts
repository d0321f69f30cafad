/*
 * Loads the user's rights into the store and decides what follows from them. getPrivileges takes
 * the former rights from the action or the store, lets loadPrivileges fetch the new ones, and
 * compares the tabs of both. Changed tabs lead to a restart prompt if the action forces it;
 * otherwise the shop is requested next.
 */
import { call, put, select } from 'typed-redux-saga';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/workflows';
import { updates } from '@/platform/app/updates';
import { untilAllIsSaved } from '@/platform/navigation';
import { showSystemAlert } from '@/services/notices/overlays';
import { notify } from '@/services/reporting/crashReporter';
import { getRequest } from '@/services/rest/restClient';
import { actions, type Privileges, selectors, type Taken } from '@/state';
import { attempt } from '../attempt';

const fetchPrivileges = () => getRequest('menu/list-mobile', {}, { quiet: true });

/**
 * Values don't count but order does: { A: 1, B: 0 } gives "A,B", and missing rights or tabs give
 * an empty string.
 */
const tabsOf = (privileges?: Privileges) => Object.keys(privileges?.tabs ?? {}).join();

function* restartForNewTabs() {
  yield* call(untilAllIsSaved);
  const intl = getIntl();
  showSystemAlert({
    title: intl.formatMessage(Common.announcement),
    content: intl.formatMessage(Messages.tabs_config_changed),
    okButtonText: intl.formatMessage(Common.ok),
    onPressOkButton: () => void attempt(updates.restart),
  });
}

/** Returns the user's rights, or undefined if they can't be loaded. */
export function* loadPrivileges() {
  try {
    const { data } = yield* call(fetchPrivileges);
    if (data) yield* put(actions.getPrivilegesSuccess(data));
    return data;
  } catch (error) {
    notify(error);
  }
}

/** With `forceUpdateChange`, the home tabs are already open, so the app has to restart to change them. */
export function* getPrivileges({ privileges, forceUpdateChange }: Taken<'GET_PRIVILEGES_REQUEST'>) {
  // This has to be read before loadPrivileges, which replaces the stored rights, or both sides of
  // the comparison would be the same.
  const before = privileges ?? (yield* select(selectors.getPrivilege));
  const now = yield* loadPrivileges();
  if (now && forceUpdateChange && tabsOf(before) !== tabsOf(now)) yield* restartForNewTabs();
  else yield* put(actions.getShopRequest());
}
