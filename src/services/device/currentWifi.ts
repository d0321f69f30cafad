import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/managerTools';
import { connectivity } from '@/platform/network/connectivity';
import { wifi } from '@/platform/network/wifi';
import { showBriefMessage } from '../notices';
import { isLocationGranted } from './position';
import { getBssid, getSSID } from './wifi';

const tell = (message: MessageEntry) => showBriefMessage(getIntl().formatMessage(message));

/** The network that this device uses. Undefined if it can't be read, which the user is told. */
export async function readCurrentWifi() {
  const type = await connectivity.current();
  if (type === 'cellular') return tell(Messages.warning_using_3g);
  // Most browsers don't report the type.
  if (type !== 'wifi' && type !== 'unknown') return tell(Messages.pls_connect_wifi);
  const [name, bssid] = [await getSSID(true), await getBssid()];
  if (name && bssid) return { name, bssid };
  const isHidden = wifi.needsPosition && !(await isLocationGranted().catch(() => false));
  return tell(isHidden ? Messages.wifi_needs_location : Messages.can_not_get_wifi_info);
}
