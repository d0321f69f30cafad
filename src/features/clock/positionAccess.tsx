import { View } from 'react-native';
import { GpsNavigationIllustration } from '@/icons/location';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages as MapTexts } from '@/messages/map';
import { Messages } from '@/messages/positionUse';
import { config } from '@/platform/config';
import { links } from '@/platform/links';
import { checkLocationPermission } from '@/services/device/position';
import { askWhether } from '@/services/notices/ask';
import { showSystemAlert } from '@/services/notices/overlays';
import { theme } from '@/theme';
import { Text } from '@/ui/Text';
import { PositionUse } from './PositionUse';

const app = config.APP_DISPLAY_NAME;

export function explainPositionUse() {
  const { formatMessage } = getIntl();
  showSystemAlert({
    title: formatMessage(MapTexts.share_location_on_hoxly),
    content: <PositionUse />,
    okButtonText: formatMessage(Common.ok),
  });
}

/** Users learn what the location is for before the system asks them. */
function discloseUse() {
  const { formatMessage } = getIntl();
  return askWhether({
    title: formatMessage(Common.location),
    content: (
      <View style={{ alignItems: 'center', gap: theme.space.card }}>
        <GpsNavigationIllustration />
        <Text align="center">{formatMessage(Messages.position_reason, { app })}</Text>
        <Text align="center">{formatMessage(Messages.position_background, { app })}</Text>
      </View>
    ),
    leftButtonText: formatMessage(Messages.authorize),
    rightButtonText: formatMessage(Common.skip),
  });
}

async function offerSettings() {
  const { formatMessage } = getIntl();
  const isAgreed = await askWhether({
    title: `${formatMessage(Messages.share_location)}?`,
    content: formatMessage(Messages.your_timekeeping_may_not_be_performed),
    leftButtonText: formatMessage(Common.ok),
    rightButtonText: formatMessage(Common.no),
    cancelable: false,
  });
  if (isAgreed) await links.openAppSettings();
}

/** Leads to the permission: by the system's prompt or, once that no longer appears, by its settings. */
export async function seekPosition(request: () => Promise<unknown>) {
  if ((await checkLocationPermission()) !== 'denied') return offerSettings();
  if (await discloseUse()) await request();
}
