import { Messages } from '@/messages/common';
import { loadScreen } from '@/platform/navigation';
import { homeTabs } from '@/services/homeTabs';
import { gotoPhoneInput, gotoRoute } from '@/services/navigation';
import { hideSpinner, showSpinner } from '@/services/overlays';
import { getStore } from '@/services/store';
import { actions, type Privileges, type Taken } from '@/state';
import type { LoginSuccessPayload } from '@/state/user';
import { showSignInAlert } from '../signin/signInAlert';
import { leaveWorkplace } from './logout';

/** Fetches the first tab while the service still checks the sign-in. */
export function prepareHome() {
  const [first] = homeTabs();
  if (first) void loadScreen(first.name);
}

/** The spinner stays until the home tabs open: what the reply lacked is asked for first. */
async function enter(payload: LoginSuccessPayload) {
  showSpinner();
  await leaveWorkplace(getStore());
  const callback = (privileges: Privileges = {}) => {
    hideSpinner();
    // Somebody new begins with the tabs that everybody has.
    gotoRoute('Home', payload.is_registered ? {} : privileges);
  };
  getStore().dispatch(actions.loginSuccess({ ...payload, callback }));
}

export const enterNew = (token: string, refresh_token?: string) =>
  void enter({ api_token: token, token, refresh_token, is_registered: true });

/** Every sign-in ends here, with the last reply of the service. */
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
