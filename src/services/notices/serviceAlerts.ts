import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { actions } from '@/state';
import { getStore } from '../store';
import { type SystemAlert, showSystemAlert } from './overlays';

/** Shows an alert about a failed call, and resolves once the user has closed it, or the session is over. */
export const showFailure = (alert: Pick<SystemAlert, 'title' | 'content' | 'isSingle'>) =>
  new Promise<void>(resolve => {
    showSystemAlert({
      isSingle: true,
      ...alert,
      okButtonText: getIntl().formatMessage(Messages.close),
      onPressOkButton: resolve,
      onLeft: resolve,
    });
  });

/** Shown whatever other alert is open, because nobody should be signed out without a word. */
export function showSessionExpired() {
  getStore().dispatch(actions.hideSpinner());
  return showFailure({ content: getIntl().formatMessage(Messages.token_expired), isSingle: false });
}
