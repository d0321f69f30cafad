import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages as MapTexts } from '@/messages/map';
import { Messages } from '@/messages/positionUse';
import { links } from '@/platform/links';
import { checkLocationPermission } from '@/services/device/position';
import { askWhether } from '@/services/notices/ask';
import { showSystemAlert } from '@/services/notices/overlays';
import { PositionUse } from './PositionUse';

export function explainPositionUse() {
  const { formatMessage } = getIntl();
  showSystemAlert({
    title: formatMessage(MapTexts.share_location_on_hoxly),
    content: <PositionUse />,
    okButtonText: formatMessage(Common.ok),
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
  await ((await checkLocationPermission()) === 'denied' ? request() : offerSettings());
}
