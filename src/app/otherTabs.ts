import { otherTabs } from '@/platform/app/otherTabs';
import { updates } from '@/platform/app/updates';
import { closeScreens } from '@/services/navigation';
import { showSpinner } from '@/services/notices/overlays';
import { notify } from '@/services/reporting/crashReporter';
import { abandonSession, followOtherTab } from '@/services/session';
import { StorageKeys } from '@/services/storageKeys';
import type { AppStore } from '@/services/store';
import { actions } from '@/state';

/** Time for the other tab to begin a new session, before this one restarts. */
const NEXT_SESSION_MS = 1_000;

/** All tabs of a browser share one session: when another tab renews, ends or begins it, this one follows. */
export function followOtherTabs({ dispatch }: AppStore) {
  let isOver = false;

  async function follow() {
    if (isOver || (await followOtherTab())) return;
    isOver = true;
    showSpinner();
    closeScreens();
    abandonSession();
    dispatch(actions.logoutSuccess());
    setTimeout(() => updates.restart().catch(notify), NEXT_SESSION_MS);
  }
  otherTabs.onChange(StorageKeys.API_TOKEN, follow);
  otherTabs.onChange(StorageKeys.REFRESH_TOKEN, follow);
}
