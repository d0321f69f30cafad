import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/managerTools';
import { clipboard } from '@/platform/device/clipboard';
import { connectivity } from '@/platform/network/connectivity';
import { getBssid, getSSID } from '@/services/device/wifi';
import { showBriefMessage } from '@/services/notices';
import { askWhether } from '@/services/notices/ask';

const tell = (message: MessageEntry) => showBriefMessage(getIntl().formatMessage(message));

/** Shows the name and the BSSID of the current network, which the company's Wi-Fi settings ask for. */
export async function showWifiInfo() {
  const type = await connectivity.current();
  if (type === 'cellular') return tell(Messages.warning_using_3g);
  // Most browsers don't report the type.
  if (type !== 'wifi' && type !== 'unknown') return tell(Messages.pls_connect_wifi);
  const ssid = await getSSID();
  const bssid = await getBssid();
  if (!ssid && !bssid) return tell(Messages.can_not_get_wifi_info);

  const { formatMessage } = getIntl();
  const lines = [
    [formatMessage(Messages.wifi_name), ssid ?? ''],
    ['BSSID:', bssid ?? ''],
  ];
  const isWanted = await askWhether({
    title: formatMessage(Messages.wifi_information),
    content: lines.map(line => line.join(' ')).join('\n'),
    leftButtonText: formatMessage(Common.copy),
    rightButtonText: formatMessage(Common.close),
  });
  if (!isWanted) return;
  await clipboard.copy(lines.map(line => line.join('')).join('\n')).then(
    () => tell(Messages.copied),
    () => tell(Common.action_fail),
  );
}
