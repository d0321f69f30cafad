import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/managerTools';
import { readCurrentWifi } from '@/services/device/currentWifi';
import { askWhether } from '@/services/notices/ask';
import { copyText } from '@/ui/cards/copyText';

/** Shows the name and the BSSID of the current network, which the company's Wi-Fi settings ask for. */
export async function showWifiInfo() {
  const network = await readCurrentWifi();
  if (!network) return;
  const { formatMessage } = getIntl();
  const lines = [
    [formatMessage(Messages.wifi_name), network.name],
    ['BSSID:', network.bssid],
  ];
  const isWanted = await askWhether({
    title: formatMessage(Messages.wifi_information),
    content: lines.map(line => line.join(' ')).join('\n'),
    leftButtonText: formatMessage(Common.copy),
    rightButtonText: formatMessage(Common.close),
  });
  if (isWanted) await copyText(lines.map(line => line.join('')).join('\n'));
}
