import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/clockPlaces';
import type { ClockPlace } from '../props';

interface Kind {
  readonly title: MessageEntry;
  /** How the service tells the kinds apart. Wi-Fi networks have none. */
  readonly type?: ClockPlace['type'];
  readonly form: 'ADD_LOCATION_SCREEN' | 'WIFI_FORM_SCREEN' | 'QR_FORM_SCREEN' | 'WAN_IP_FORM_SCREEN';
}

export const kinds = {
  location: { title: Messages.location_list, type: 'location', form: 'ADD_LOCATION_SCREEN' },
  wifi: { title: Messages.wifi_list, form: 'WIFI_FORM_SCREEN' },
  qrcode: { title: Messages.qr_list, type: 'qrcode', form: 'QR_FORM_SCREEN' },
  'wan-ip': { title: Messages.wan_ip_list, type: 'wan-ip', form: 'WAN_IP_FORM_SCREEN' },
} as const satisfies Record<string, Kind>;

export type PlaceKind = keyof typeof kinds;

export const typeOf = (kind: PlaceKind): Pick<ClockPlace, 'type'> => {
  const { type }: Kind = kinds[kind];
  return type ? { type } : {};
};
