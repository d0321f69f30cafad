import { Messages } from '@/messages/common';
import { loadScreen } from '@/platform/navigation';
import { gotoPhoneInput, gotoRoute } from '@/services/navigation';
import { homeTabs } from '@/services/navigation/homeTabs';
import { hideSpinner, showSpinner } from '@/services/notices/overlays';
import { getStore } from '@/services/store';
import { actions, type Privileges, type Taken } from '@/state';
import type { LoginSuccessPayload } from '@/state/user';
import { showSignInAlert } from '../signin/signInAlert';
import { leaveWorkplace } from './logout';

/** Starts loading the first tab while the service is still checking the sign-in. */
export function prepareHome() {
  const [first] = homeTabs();
  if (first) void loadScreen(first.name);
}

/** The spinner stays until the home tabs open, because data that was missing in the reply is loaded first. */
async function enter(payload: LoginSuccessPayload) {
  const store = getStore();
  showSpinner();
  await leaveWorkplace(store);
  const callback = (privileges: Privileges = {}) => {
    hideSpinner();
    gotoRoute('Home', privileges);
  };
  store.dispatch(actions.loginSuccess({ ...payload, callback }));
  // The countdown to the lock has ended with the former session.
  store.dispatch(actions.checkShowLockScreeen());
}

export const enterNew = (token: string, refresh_token?: string) =>
  void enter({ api_token: token, token, refresh_token, is_registered: true });

/** The last step of every sign-in, which takes the final reply of the service. */
export function verifyFirebaseToken({ payload }: Pick<Taken<'VERIFY_FIREBASE_TOKEN'>, 'payload'>) {
  const { organization, mobile_menu, api_token, refresh_token, token } = payload;
  if (!organization || !api_token) {
    showSignInAlert({ title: Messages.verify_failed });
    return gotoPhoneInput({ type: 'replace' });
  }
  getStore().dispatch(actions.changeAvatarVersion());
  const remote = { remoteOrganization: organization, remotePrivileges: mobile_menu };
  void enter({ api_token, refresh_token, token, ...remote });
}
