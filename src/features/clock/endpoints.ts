import type { PositionFields } from '@/effects/clock/form';
import type { Files } from '@/services/rest/endpoints';
import type { Id } from '@/state';
import type { ClockPlace } from './props';

declare module '@/services/rest/endpoints' {
  interface Endpoints {
    /** The code by which others clock the user in. */
    'GET employee/get-user-qrcode': { query: { user_id?: Id }; reply: string };
    /** Leaves a photo or a position while a shift goes on. */
    'POST shift/pin-shift': {
      body: PositionFields &
        Files<'images[]'> & {
          timekeeper_log_id: Id;
          pin_type: 'image' | 'location';
          note: string;
        };
    };

    /** The Wi-Fi networks, positions, addresses and QR codes with which people may clock. */
    'GET wifi/list-wifi': { query: Pick<ClockPlace, 'type'>; reply: readonly ClockPlace[] };
    'POST wifi/add-wifi': { body: Omit<ClockPlace, 'id'>; reply: ClockPlace };
    'POST wifi/update-wifi': { body: ClockPlace; reply: ClockPlace };
    'POST wifi/delete-wifi': { body: Pick<ClockPlace, 'id' | 'type'> };
  }
}
