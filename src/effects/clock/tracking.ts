import { Platform } from 'react-native';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages as PositionUse } from '@/messages/positionUse';
import { Messages } from '@/messages/tracking';
import { config } from '@/platform/config';
import { links } from '@/platform/links';
import { tracking } from '@/platform/position/tracking';
import { readServerTime } from '@/services/dates';
import { isIgnoringBatteryOptimizations, showBatteryGuide } from '@/services/device/battery';
import { isPermissionGranted, requestLocationPermissionWithCheck } from '@/services/device/position';
import { askWhether } from '@/services/notices/ask';
import { warn } from '@/services/reporting/warn';
import { isSignedIn } from '@/services/session';
import { getStore } from '@/services/store';
import { type ClockStatus, type EmployeeShift, selectors } from '@/state';
import { getFollowedShift } from './openShift';
import { enqueue, readTrack, removeTrack, storeTrack } from './storedTrack';

const getStatus = () => selectors.getClockInOutStatus(getStore().getState());

/** Starts tracking, or updates the shift and the settings. Returns whether it was off before. */
async function follow(
  { id, start_time, end_time }: EmployeeShift,
  { distance = 50, debug, logLevel }: ClockStatus['clock_setting'] = {},
) {
  const [wasOn, track] = await Promise.all([tracking.isOn(), readTrack()]);
  await storeTrack({
    shift: { id, start_time, end_time },
    last: wasOn ? track?.last : undefined,
    waiting: track?.waiting ?? [],
    isLogged: !!(debug || logLevel),
  });
  const body = getIntl().formatMessage(Messages.notification_tracking_desc);
  await tracking.start({ distance, title: config.APP_DISPLAY_NAME, body });
  return !wasOn;
}

/** Somebody else may have closed the shift hours ago. Where the user was since then is not sent. */
async function stop({ timekeeper_log: last }: ClockStatus = {}) {
  if (!(await tracking.isOn())) return;
  await tracking.stop();
  const track = await readTrack();
  if (!track || last?.clock_type !== 'clock_out' || !last.time) return;
  const end = readServerTime(last.time).valueOf();
  const waiting = track.waiting.filter(({ timestamp }) => Date.parse(timestamp) <= end);
  await storeTrack({ ...track, waiting });
}

/** Returns whether tracking has just begun. The status is read here, as another may have come since the question. */
async function adjust() {
  const status = getStatus();
  const shift = isSignedIn() ? getFollowedShift(status) : undefined;
  if (shift) return follow(shift, status?.clock_setting);
  await stop(status);
  return false;
}

/** Asks for two permissions without which tracking may stop when the phone is put away. */
async function askForMore() {
  const { formatMessage } = getIntl();
  const app = config.APP_DISPLAY_NAME;
  const status = await tracking.permission.check();
  // Apple wants everybody to reach its question, and nothing before it that speaks for an answer.
  const isPlain = Platform.OS === 'ios' && status === 'denied';
  const isAgreed =
    status !== 'granted' &&
    (await askWhether({
      title: isPlain ? formatMessage(Common.location) : formatMessage(Messages.background_location, { app }),
      content: formatMessage(PositionUse.position_background, { app }),
      note: isPlain ? undefined : formatMessage(Messages.always_needed),
      leftButtonText: formatMessage(isPlain ? Common.continue : Messages.allow_always),
      rightButtonText: isPlain ? undefined : formatMessage(Common.cancel),
      cancelable: !isPlain,
    }));
  if (isAgreed) await (status === 'blocked' ? links.openAppSettings() : tracking.permission.request());
  if (!(await isIgnoringBatteryOptimizations())) await showBatteryGuide();
}

/**
 * Tracks the user exactly while a shift is open in which the workplace wants that, as far as this phone knows. Runs with
 * each clock status, wherever it comes from. Never rejects.
 */
export async function followShift() {
  if (!tracking.isAvailable) return;
  try {
    if (getFollowedShift(getStatus()) && !isPermissionGranted(await requestLocationPermissionWithCheck()))
      return;
    // Nothing has to wait for these answers.
    if (await enqueue(adjust)) askForMore().catch(warn);
  } catch (error) {
    warn('followShift', error);
  }
}

/** For the end of a session: positions that are still waiting must not be sent as those of the next user. */
export const forgetTracking = () => enqueue(() => Promise.all([removeTrack(), tracking.stop()]));
