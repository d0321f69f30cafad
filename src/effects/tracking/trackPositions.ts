import { tracking } from '@/platform/position/tracking';
import type { TrackedFix } from '@/platform/position/tracking.types';
import { notify } from '@/services/reporting/crashReporter';
import { isSignedIn, readStoredTokens } from '@/services/session';
import { getStore } from '@/services/store';
import { selectors } from '@/state';
import { attempt } from '../attempt';
import { logTracking } from './logTracking';
import { sendDue } from './sendTrack';
import { enqueue, readTrack, storeTrack } from './storedTrack';
import { addFix, type TrackerLocation } from './track';
import { checkFollowing, stopTracker, updateTracking } from './tracking';

const MAX_AGE_MS = 5 * 86_400_000;
/** Android can't read back much more from its storage. */
const MAX_KEPT = 3000;
const isFresh = ({ timestamp }: TrackerLocation) => Date.now() - Date.parse(timestamp) < MAX_AGE_MS;

async function keep(fixes: readonly TrackedFix[]) {
  const following = await checkFollowing();
  if (following.is !== 'on') return;
  const track = await readTrack();
  const longer = fixes.reduce((before, fix) => addFix(before, fix, following.shift, Date.now()), track);
  const waiting = longer.waiting.filter(isFresh).slice(-MAX_KEPT);
  await storeTrack({ ...longer, waiting });
  const { debug, logLevel } = selectors.getClockSettings(getStore().getState()) ?? {};
  if (debug || logLevel) logTracking(`${fixes.length} came, ${waiting.length} wait`);
}

/** Runs whenever the clock status is new or in doubt, wherever that comes from. */
export async function followShift() {
  if (!tracking.isAvailable) return;
  await updateTracking();
  // After work, no further position comes that would take the last ones along.
  await sendDue();
}

const LONGEST_START_MS = 10_000;

/** The system may have started the script just for these positions, and the session is restored later. */
const waitForSession = () =>
  attempt(
    () =>
      new Promise<void>(resolve => {
        const check = () => {
          if (!isSignedIn()) return;
          stop();
          resolve();
        };
        const stop = getStore().subscribe(check);
        check();
      }),
    undefined,
    LONGEST_START_MS,
  );

/** Resolves when there is nothing left to do, because the system then suspends the app. */
export async function trackPositions(fixes: readonly TrackedFix[]) {
  await waitForSession();
  if (!isSignedIn()) {
    // The app has ended in the middle of a logout. As long as the session may be restored, whose they are is not known.
    if (!(await readStoredTokens()).api_token) await stopTracker();
    return;
  }
  // A full phone can still send what it has.
  await enqueue(() => keep(fixes)).catch(notify);
  await sendDue();
}
