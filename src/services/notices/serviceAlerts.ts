import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { actions } from '@/state';
import { getStore } from '../store';
import { showSystemAlert } from './overlays';

/** Shows an alert about a failed call, and resolves once the user has closed it. */
export const showFailure = (alert: { readonly title?: string; readonly content: string }) =>
  new Promise<void>(resolve => {
    showSystemAlert({
      ...alert,
      okButtonText: getIntl().formatMessage(Messages.close),
      isSingle: true,
      onPressOkButton: resolve,
    });
  });

/** Closing this alert signs the user out, because only a new sign-in helps. */
export async function showSessionExpired() {
  const { dispatch } = getStore();
  dispatch(actions.hideSpinner());
  await showFailure({ content: getIntl().formatMessage(Messages.token_expired) });
  dispatch(actions.logout({ isForce: true }));
}
