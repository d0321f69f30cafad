import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tracking';
import { config } from '@/platform/config';
import { links } from '@/platform/links';
import { tracking } from '@/platform/position/tracking';
import { isIgnoringBatteryOptimizations, showBatteryGuide } from '@/services/device/battery';
import { isPermissionGranted, requestLocationPermissionWithCheck } from '@/services/device/position';
import { askWhether } from '@/services/notices/ask';
import { warn } from '@/services/reporting/warn';
import { isSignedIn } from '@/services/session';
import type { ClockStatus, EmployeeShift } from '@/state';
import { enqueue, readTrack, removeTrack, storeTrack } from './storedTrack';

/** The workplace's settings, which are a part of the clock status. */
export type TrackingSettings = NonNullable<ClockStatus['clock_setting']>;

/** Starts tracking, or updates the shift and the settings. Returns whether it was off before. */
async function follow(
  { id, start_time, end_time }: EmployeeShift,
  { distance = 50, debug, logLevel }: TrackingSettings,
) {
  // The user may have signed out while they were being asked for permission.
  if (!isSignedIn()) return false;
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

/** Asks for two permissions without which tracking may stop when the phone is put away. */
async function askForMore() {
  const { formatMessage } = getIntl();
  const status = await tracking.permission.check();
  const isAgreed =
    status !== 'granted' &&
    (await askWhether({
      title: formatMessage(Messages.background_location, { app: config.APP_DISPLAY_NAME }),
      content: formatMessage(Messages.always_needed),
      leftButtonText: formatMessage(Messages.allow_always),
      rightButtonText: formatMessage(Common.cancel),
    }));
  if (isAgreed) await (status === 'blocked' ? links.openAppSettings() : tracking.permission.request());
  if (!(await isIgnoringBatteryOptimizations())) await showBatteryGuide();
}

/**
 * Tracks the user during this shift, if the workplace wants that. If tracking is already on, it goes on with
 * this shift and these settings. Never rejects.
 */
export async function startTracking(shift: EmployeeShift, settings: TrackingSettings) {
  if (!tracking.isAvailable || !settings.is_location_tracking) return;
  try {
    if (!isPermissionGranted(await requestLocationPermissionWithCheck())) return;
    const isNew = await enqueue(() => follow(shift, settings));
    // Nothing has to wait for these answers.
    if (isNew) askForMore().catch(warn);
  } catch (error) {
    warn('startTracking', error);
  }
}

/** Never rejects. */
export const stopTracking = () => enqueue(tracking.stop).catch(warn);

/** For the end of a session: positions that are still waiting must not be sent as those of the next user. */
export const forgetTracking = () =>
  enqueue(async () => {
    await removeTrack();
    await tracking.stop();
  });
