import { Platform } from 'react-native';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages as PositionUse } from '@/messages/positionUse';
import { Messages } from '@/messages/tracking';
import { config } from '@/platform/config';
import { links } from '@/platform/links';
import { tracking } from '@/platform/position/tracking';
import { isIgnoringBatteryOptimizations, showBatteryGuide } from '@/services/device/battery';
import { askWhether } from '@/services/notices/ask';
import { logTracking } from './logTracking';

/** Asks for two permissions without which tracking may stop when the phone is put away. */
export async function askForTracking() {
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
  if ((await tracking.permission.check()) !== 'granted')
    logTracking('the permission to read the position in the background is missing');
  if (!(await isIgnoringBatteryOptimizations())) await showBatteryGuide();
}
