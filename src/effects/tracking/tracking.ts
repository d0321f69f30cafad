import { AppState } from 'react-native';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/tracking';
import { config } from '@/platform/config';
import { tracking } from '@/platform/position/tracking';
import { isPermissionGranted, requestLocationPermissionWithCheck } from '@/services/device/position';
import { warn } from '@/services/reporting/warn';
import { isSignedIn } from '@/services/session';
import { getStore } from '@/services/store';
import { selectors } from '@/state';
import { getOwner, readEntries } from '../clock/journal';
import { askForTracking } from './askForTracking';
import { logTracking } from './logTracking';
import { enqueue, forgetPositions, readTrack, shortenTrack, storeTrack } from './storedTrack';
import { decideFollowing, type Following } from './trackingRules';

/** Whether the user is followed, going by the clock status that the app holds, or by another one. */
export async function getFollowing(
  status = selectors.getClockInOutStatus(getStore().getState()),
): Promise<Following> {
  const [entries, track] = await Promise.all([readEntries(), readTrack()]);
  if (!isSignedIn() || !getOwner()) return { is: 'paused' };
  const settings = status?.clock_setting ?? selectors.getClockSettings(getStore().getState());
  return decideFollowing({ status, settings, entries, track }, Date.now());
}

/** Returns whether tracking was off before. */
async function start({ past }: Extract<Following, { is: 'on' }>) {
  const state = getStore().getState();
  const clockIn = selectors.getClockInOutStatus(state)?.timekeeper_log?.id;
  const [isOn, track] = await Promise.all([tracking.isOn(), readTrack()]);
  // The service's record of a clock-in that was made offline comes later.
  const isSame = !clockIn || !track.clockIn || String(clockIn) === String(track.clockIn);
  if (isOn && isSame) await storeTrack({ ...track, clockIn: clockIn ?? track.clockIn, past });
  // Who was clocked out and in again elsewhere has positions of the time between, and nobody knows when they went.
  else await storeTrack({ since: Date.now(), clockIn, past, waiting: isOn ? [] : track.waiting });
  // It goes on by itself, and Android lets nobody start it from there.
  if (isOn && AppState.currentState === 'background') return false;
  const { distance = 50 } = selectors.getClockSettings(state) ?? {};
  const body = getIntl().formatMessage(Messages.notification_tracking_desc);
  await tracking.start({ distance, title: config.APP_DISPLAY_NAME, body });
  if (!isOn) logTracking('started');
  return !isOn;
}

export async function stopTracker() {
  const wasOn = await tracking.isOn();
  await tracking.stop();
  if (wasOn) logTracking('stopped');
}

async function stop({ end, leftAt }: Extract<Following, { is: 'off' }>) {
  try {
    const track = await readTrack();
    const waiting = track.waiting.filter(({ timestamp }) => Date.parse(timestamp) <= end);
    const isNews = leftAt !== (track.leftAt ?? 0) || waiting.length < track.waiting.length;
    if (isNews) await shortenTrack({ ...track, last: undefined, waiting, leftAt });
  } finally {
    await stopTracker();
  }
}

/** Stops tracking if the user isn't followed any more. Comes before each position that is kept. Only within the queue. */
export async function checkFollowing() {
  const following = await getFollowing();
  if (following.is === 'off') await stop(following);
  return following;
}

/** Starts or stops tracking, as `decideFollowing` says. Never rejects. */
export async function updateTracking() {
  try {
    const isAllowed =
      (await getFollowing()).is !== 'on' || isPermissionGranted(await requestLocationPermissionWithCheck());
    if (!isAllowed) logTracking('the permission to read the position is missing');
    // The answer may have taken long.
    const isNew = await enqueue(async () => {
      const following = await checkFollowing();
      return following.is === 'on' && isAllowed && start(following);
    });
    // Nothing has to wait for these answers.
    if (isNew) askForTracking().catch(warn);
  } catch (error) {
    warn('updateTracking', error);
    logTracking(`failed: ${error}`);
  }
}

/** For the end of a session: positions that are still waiting must not be sent as those of the next user. */
export const forgetTracking = () => enqueue(() => Promise.all([forgetPositions(), stopTracker()]));
