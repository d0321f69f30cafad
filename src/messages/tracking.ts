/*
 * Texts about using the location, each in English and then Vietnamese: what to grant, and why it
 * is used. `{app}` is a placeholder that both languages must keep.
 */
import { texts } from './catalogue';

export const Messages = texts({
  allow_always: ['Change to “Always allow”', 'Chuyển sang “Luôn cho phép”'],
  always_needed: [
    'Please agree to the location permission “Always allow”',
    'Vui lòng đồng ý quyền truy cập vị trí “Luôn cho phép”',
  ],
  background_location: [
    'Allow {app} to access this device’s location in the background?',
    'Cho phép {app} truy cập vị trí thiết bị ở nền?',
  ],
  notification_tracking_desc: [
    'Hoxly uses your location during your shift',
    'Hoxly sử dụng vị trí của bạn trong ca làm',
  ],
});
