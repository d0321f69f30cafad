import { AppState } from 'react-native';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/tracking';
import { config } from '@/platform/config';
import { tracking } from '@/platform/position/tracking';
import { isPermissionGranted, requestLocationPermissionWithCheck } from '@/services/device/position';
import { warn } from '@/services/reporting/warn';
import { isSignedIn } from '@/services/session';
import { getStore } from '@/services/store';
import { type ClockStatus, selectors } from '@/state';
import { askForTracking } from './askForTracking';
import { readEntries } from './journal';
import type { Entry } from './rules';
import { enqueue, readTrack, removeTrack, storeTrack } from './storedTrack';
import { decideFollowing, type Following } from './trackingRules';

/** Decides with the clock status that is held, or with a newer one. */
export async function decide(told?: ClockStatus): Promise<Following> {
  const [kept, track] = await Promise.all([readEntries(), readTrack()]);
  if (!isSignedIn()) return { is: 'off', end: 0 };
  const entries = [...kept, ...(track?.clockOut ? [track.clockOut] : [])];
  const state = getStore().getState();
  const known = {
    status: told ?? selectors.getClockInOutStatus(state),
    settings: told?.clock_setting ?? selectors.getClockSettings(state),
    entries: entries.sort((one, other) => other.at - one.at),
  };
  return decideFollowing(known, Date.now());
}

const withoutDetails = (clockOut?: Entry): Entry | undefined =>
  clockOut && { ...clockOut, state: 'failed', data: undefined, shift: undefined, image: undefined };

async function end({ end, clockOut }: Extract<Following, { is: 'off' }>) {
  const [isOn, track] = await Promise.all([tracking.isOn(), readTrack()]);
  const isKnown = !isOn && track?.clockOut?.id === clockOut?.id;
  try {
    if (!track || isKnown) return;
    const waiting = track.waiting.filter(({ timestamp }) => !isOn || Date.parse(timestamp) <= end);
    // A full phone has to forget all.
    await storeTrack({ ...track, waiting, clockOut: withoutDetails(clockOut) }).catch(removeTrack);
  } finally {
    if (isOn) await tracking.stop();
  }
}

/** Ends tracking if the user isn't followed any more. Comes before each position that is kept. Only within the queue. */
export async function checkFollowing() {
  const following = await decide();
  if (following.is === 'off') await end(following);
  return following;
}

/** Starts tracking, or updates its settings. Returns whether it was off before. */
async function start() {
  const [wasOn, track] = await Promise.all([tracking.isOn(), readTrack()]);
  // It goes on by itself, and Android lets nobody start it from there.
  if (wasOn && track && AppState.currentState === 'background') return false;
  if (!wasOn || !track) await storeTrack({ since: Date.now(), waiting: track?.waiting ?? [] });
  const { distance = 50 } = selectors.getClockSettings(getStore().getState()) ?? {};
  const body = getIntl().formatMessage(Messages.notification_tracking_desc);
  await tracking.start({ distance, title: config.APP_DISPLAY_NAME, body });
  return !wasOn;
}

/**
 * Starts or ends tracking, as `decideFollowing` says. Runs whenever the clock status is new or in doubt, wherever that
 * comes from. Never rejects.
 */
export async function followShift() {
  if (!tracking.isAvailable) return;
  try {
    const isAllowed =
      (await decide()).is !== 'on' || isPermissionGranted(await requestLocationPermissionWithCheck());
    // The answer may have taken long.
    const isNew = await enqueue(async () => (await checkFollowing()).is === 'on' && isAllowed && start());
    // Nothing has to wait for these answers.
    if (isNew) askForTracking().catch(warn);
  } catch (error) {
    warn('followShift', error);
  }
}

async function forgetTrack() {
  const track = await readTrack().catch(() => undefined);
  await removeTrack();
  if (track?.clockOut) await storeTrack({ since: 0, waiting: [], clockOut: track.clockOut });
}

/**
 * For the end of a session: positions that are still waiting must not be sent as those of the next user. Who has left
 * and signs in again at home is still not followed.
 */
export const forgetTracking = () => enqueue(() => Promise.all([forgetTrack(), tracking.stop()]));
