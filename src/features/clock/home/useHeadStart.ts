import { useEffect } from 'react';
import { afterSending } from '@/effects/clock/underWay';
import { loadScreen } from '@/platform/navigation';
import { savesData } from '@/platform/network/savesData';
import { notify } from '@/services/reporting/crashReporter';

/** Whatever else home loads comes first. */
const PAUSE_MS = 1000;
/** For who saves data: most of them have left by then. */
const LONG_PAUSE_MS = 60_000;

/** The chooser of shifts, the question for a reason, and the events that wait on the device. */
const SCREENS = ['SHIFT_SELECT_MODAL', 'PROMPT_MODAL', 'OFFLINE_TIMESHEET_LIST'];

/**
 * Once home has what it shows, fetches all that clocking without a network may need, and with it the scripts that most
 * screens share, so that the first tap needn't wait. A clock that is being sent has the network for itself.
 */
export function useHeadStart(isReady: boolean) {
  useEffect(() => {
    if (!isReady) return;
    const load = () =>
      void afterSending(async () => {})
        // Another tab may be stuck with one.
        .catch(notify)
        .then(() => {
          for (const screen of SCREENS) void loadScreen(screen);
        });
    const timer = setTimeout(load, savesData() ? LONG_PAUSE_MS : PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isReady]);
}
