/*
 * Keeps the realtime connection open for a session and follows the user's channel. A changed
 * organization registers its user's channel, and a message about a changed shift refreshes the
 * clock status.
 */
import { select, take } from 'typed-redux-saga';
import { hoxlySocket } from '@/services/realtime/hoxlySocket';
import type { ApiChangeMessage } from '@/services/realtime/messages';
import { actionTypes, type NotificationData, selectors } from '@/state';
import { refreshClockStatus } from './clockNotice';

function refreshChanged(_: ApiChangeMessage, { sub_name, data }: ApiChangeMessage['data']) {
  if (sub_name === 'subscription-status-shift-change' && data)
    refreshClockStatus('realtime', data as NotificationData);
}

/** Runs until the session ends. */
export function* listenToService() {
  hoxlySocket.onApiChange(refreshChanged);
  hoxlySocket.connect();
  try {
    while (true) {
      const organization = yield* select(selectors.getUserOrganization);
      // Done before waiting, so an organization that is already stored is not missed.
      if (organization) hoxlySocket.registOnApiChange(organization.user_id);
      yield* take(actionTypes.SET_USER_ORGANIZATION);
    }
  } finally {
    // Runs on cancellation too, which is how an endless loop like this one ends.
    hoxlySocket.disconnect();
  }
}
