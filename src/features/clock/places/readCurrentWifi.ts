import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/clockPlaces';
import { Messages as Tools } from '@/messages/managerTools';
import { getConnectionType } from '@/services/device/connection';
import { getBssid, getSSID } from '@/services/device/wifi';
import { showBriefMessage } from '@/services/notices';

const tell = (message: MessageEntry) => showBriefMessage(getIntl().formatMessage(message));

/** The network that this device uses. Undefined if it can't be read, which the user is told. */
export async function readCurrentWifi() {
  const connection = getConnectionType();
  if (connection === 'cellular') return tell(Tools.warning_using_3g);
  if (connection === 'none') return tell(Tools.pls_connect_wifi);
  const [name, bssid] = [await getSSID(), await getBssid()];
  if (!name || !bssid) return tell(Tools.can_not_get_wifi_info);
  tell(Messages.get_wifi_info_success);
  return { name, bssid };
}
