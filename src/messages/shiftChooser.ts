/*
 * Supplies the English and Vietnamese wording for choosing a shift to clock in to, and for the
 * connection and location shown with it.
 */
import { texts } from './catalogue';

/**
 * In confirm_selected_shift, =0 matches exactly zero and needs its own branch, since zero would
 * otherwise fall under "other". With x = 1 English reads "You have 1 shift to clock in to", while
 * Vietnamese has no "one" form and uses "other".
 */
export const Messages = texts({
  cant_get_wifi_info: ['The Wi-Fi name can’t be read', 'Không lấy được thông tin Wi-Fi hiện tại'],
  cellular: ['Mobile data', 'Dữ liệu di động'],
  confirm_selected_shift: [
    '{x, plural, =0 {You have no shift now. Confirm to clock in to a personal shift} one {You have # shift to clock in to} other {You have # shifts, choose one to clock in to}}',
    '{x, plural, =0 {Bạn chưa có ca làm. Xác nhận để vào ca Cá nhân} other {Bạn đang có # ca làm, chọn ca để Vào ca}}',
  ],
  connection_type_is: ['Connection', 'Kết nối'],
  none: ['None', 'Không có mạng'],
  note_get_location_clockinout: [
    '{app} just uses your location in working hours.',
    'Ứng dụng chỉ lấy vị trí trong thời gian làm việc của bạn theo quyền mà bạn cho phép.',
  ],
  pls_share_location: ['Please share your location', 'Vui lòng chia sẻ vị trí của bạn'],
  recommended_shift_desc: [
    "You don't have any shift currently. You can select the shift from the suggestion list below to continue",
    'Hiện tại bạn chưa có ca làm. Bạn có thể chọn ca từ danh sách gợi ý bên dưới để tiếp tục',
  ],
  wifi: ['Wi-Fi', 'Wi-Fi'],
  yesterday_shift: ['yesterday’s shift', 'Ca hôm qua'],
  yesterday_short: ['yesterday', 'HQ'],
});
