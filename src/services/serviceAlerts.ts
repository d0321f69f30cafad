import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { actions } from '@/state';
import { showSystemAlert } from './overlays';
import { getStore } from './store';

/** Tells of a failed call, and settles once the user has closed the alert. */
export const showFailure = (alert: { readonly title?: string; readonly content: string }) =>
  new Promise<void>(resolve => {
    showSystemAlert({
      ...alert,
      okButtonText: getIntl().formatMessage(Messages.close),
      isSingle: true,
      onPressOkButton: resolve,
    });
  });

/** Closing it signs the user out: the only way on is to sign in again. */
export async function showSessionExpired() {
  await showFailure({ content: getIntl().formatMessage(Messages.token_expired) });
  getStore().dispatch(actions.logout({ isForce: true }));
}
