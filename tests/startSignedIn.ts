/*
 * Brings a test to a signed-in app: it waits for the INTRO screen, stores the person's token,
 * fetches the organization, and returns the store once that has arrived.
 */
import { waitFor } from '@testing-library/react-native';
import { setApiToken } from '@/services/session';
import { actions, selectors } from '@/state';
import type { SignIn } from '../dev/service/signIns';
import { tokensOf } from './control';
import { registerBlank, shownScreens, startApp } from './startApp';

/** Starts the app and signs this person in, without opening any screen after the sign-in. */
export async function startSignedIn(who: SignIn) {
  registerBlank('INTRO', 'SPINNER', 'CUSTOM_ALERT_MODAL', 'CUSTOM_CONFIRM_MODAL');
  const store = await startApp();
  await waitFor(() => expect(shownScreens()).toEqual(['INTRO']));
  // Awaited, so that the token is stored before the fetch below starts.
  await setApiToken(tokensOf(who).api_token);
  store.dispatch(actions.fetchUserOrganization());
  await waitFor(() => expect(selectors.getUserOrganization(store.getState())).toBeDefined());
  return store;
}
