import { useEffect } from 'react';
import { afterSending } from '@/effects/clock/underWay';
import { loadScreen } from '@/platform/navigation';
import { savesData } from '@/platform/network/savesData';
import { notify } from '@/services/reporting/crashReporter';

/** Whatever else home loads comes first. */
const PAUSE_MS = 1000;

/**
 * Once home has what it shows, fetches the chooser of shifts, and with it the scripts that most screens share, so that
 * the first tap needn't wait, and the question for a reason: a clock-in without a network may need both. A clock that is
 * being sent has the network for itself.
 */
export function useHeadStart(isReady: boolean) {
  useEffect(() => {
    if (!isReady || savesData()) return;
    const load = () =>
      void afterSending(async () => {})
        // Another tab may be stuck with one.
        .catch(notify)
        .then(() => {
          for (const screen of ['SHIFT_SELECT_MODAL', 'PROMPT_MODAL']) void loadScreen(screen);
        });
    const timer = setTimeout(load, PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isReady]);
}
