import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tracking';
import { config } from '@/platform/config';
import { tracking } from '@/platform/tracking';
import { askWhether } from '@/services/ask';
import { isIgnoringBatteryOptimizations, showBatteryGuide } from '@/services/battery';
import { isPermissionGranted, requestLocationPermissionWithCheck } from '@/services/position';
import { isSignedIn } from '@/services/session';
import { warn } from '@/services/warn';
import type { ClockStatus, EmployeeShift } from '@/state';
import { inTurn, keepWay, readWay, removeWay } from './keptWay';

/** What the workplace asks for; the status brings it as `clock_setting`. */
export type TrackingSettings = NonNullable<ClockStatus['clock_setting']>;

/** Gives whether this was the beginning. */
async function follow(
  { id, start_time, end_time }: EmployeeShift,
  { distance = 50, debug, logLevel }: TrackingSettings,
) {
  // The user may have signed out while the permission was asked for.
  if (!isSignedIn()) return false;
  const [wasOn, way] = await Promise.all([tracking.isOn(), readWay()]);
  await keepWay({
    shift: { id, start_time, end_time },
    last: wasOn ? way?.last : undefined,
    waiting: way?.waiting ?? [],
    isLogged: !!(debug || logLevel),
  });
  const body = getIntl().formatMessage(Messages.notification_tracking_desc);
  await tracking.start({ distance, title: config.APP_DISPLAY_NAME, body });
  return !wasOn;
}

/** Without these two the way may end when the phone is put away. */
async function askForMore() {
  const { formatMessage } = getIntl();
  const isAskable = (await tracking.permission.check()) === 'denied';
  const isAgreed =
    isAskable &&
    (await askWhether({
      title: formatMessage(Messages.background_location, { app: config.APP_DISPLAY_NAME }),
      content: formatMessage(Messages.always_needed),
      leftButtonText: formatMessage(Messages.allow_always),
      rightButtonText: formatMessage(Common.cancel),
    }));
  if (isAgreed) await tracking.permission.request();
  if (!(await isIgnoringBatteryOptimizations())) await showBatteryGuide();
}

/**
 * Follows the user through this shift, if the workplace wants it. Called again it goes on for the shift and
 * with the settings that are given then. Never rejects.
 */
export async function startTracking(shift: EmployeeShift, settings: TrackingSettings) {
  if (!tracking.isAvailable || !settings.is_location_tracking) return;
  try {
    if (!isPermissionGranted(await requestLocationPermissionWithCheck())) return;
    const isNew = await inTurn(() => follow(shift, settings));
    // Nobody waits for these answers: the clock is done.
    if (isNew) askForMore().catch(warn);
  } catch (error) {
    warn('startTracking', error);
  }
}

/** Never rejects. */
export const stopTracking = () => inTurn(tracking.stop).catch(warn);

/** Ends it with the session: what is still waiting must not be sent in the name of the next user. */
export const forgetTracking = () =>
  inTurn(async () => {
    await removeWay();
    await tracking.stop();
  });
