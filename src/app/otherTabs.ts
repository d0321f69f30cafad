import { attempt } from '@/effects/attempt';
import { afterSending } from '@/effects/clock/underWay';
import { otherTabs } from '@/platform/app/otherTabs';
import { updates } from '@/platform/app/updates';
import { untilAllIsSaved } from '@/platform/navigation';
import { closeScreens } from '@/services/navigation';
import { leaveDialogs, showSpinner } from '@/services/notices/overlays';
import { notify } from '@/services/reporting/crashReporter';
import { abandonSession, followOtherTab } from '@/services/session';
import { StorageKeys } from '@/services/storageKeys';
import type { AppStore } from '@/services/store';
import { actions } from '@/state';

/** Time for the other tab to begin a new session, before this one restarts. */
const NEXT_SESSION_MS = 1_000;
const LONGEST_SENDING_MS = 30_000;

/** A restart would break off what is on its way, such as a clock event. */
const restart = () =>
  attempt(() => afterSending(async () => {}).then(untilAllIsSaved), undefined, LONGEST_SENDING_MS)
    .then(updates.restart)
    .catch(notify);

/** All tabs of a browser share one session: when another tab renews, ends or begins it, this one follows. */
function followSession({ dispatch }: AppStore) {
  let isOver = false;

  async function follow() {
    if (isOver || (await followOtherTab())) return;
    isOver = true;
    showSpinner();
    closeScreens();
    abandonSession();
    leaveDialogs();
    dispatch(actions.logoutSuccess());
    setTimeout(restart, NEXT_SESSION_MS);
  }
  otherTabs.onChange(StorageKeys.API_TOKEN, follow);
  otherTabs.onChange(StorageKeys.REFRESH_TOKEN, follow);
}

/** They share the lock too. Only the PIN turns it off, so then no tab has to ask for it any more. */
function followLock({ dispatch }: AppStore) {
  otherTabs.onChange(StorageKeys.IS_LOCK_SCREEN, isOn =>
    dispatch(isOn === 'false' ? actions.hideModalLockScreen() : actions.checkShowLockScreeen()),
  );
  otherTabs.onChange(StorageKeys.LOCKSCREEN_MINUTES, () => dispatch(actions.checkShowLockScreeen()));
}

export function followOtherTabs(store: AppStore) {
  otherTabs.announce();
  followSession(store);
  followLock(store);
}
