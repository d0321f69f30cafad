import { texts } from './catalogue';

export const Messages = texts({
  clock_offline_note: [
    'The connection is down. You can still clock in or out: it is saved on this device and sent later.',
    'Kết nối đang gián đoạn. Bạn vẫn chấm công được: dữ liệu được lưu trên thiết bị và gửi đi sau.',
  ],
  clock_status_outdated: ['Not up to date', 'Chưa cập nhật'],
  clock_status_updating: ['Updating…', 'Đang cập nhật…'],
  clocked_in_now: ['Clocked in', 'Đã vào ca'],
  clocked_out_at: ['Clocked out at {time}', 'Đã ra ca lúc {time}'],
  clocked_offline: ['{what} at {time}, not sent yet', '{what} lúc {time}, chưa gửi đi'],
  fetch_status_clock_in_out_failed: [
    'Tap to reload your clock status',
    'Vui lòng nhấn vào để tải lại trạng thái',
  ],
  ignore_battery_warn: [
    'Your location may not be stable due to "Optimize battery usage" when using {app}. Press here to turn off this setting',
    'Vị trí của bạn có thể không ổn định do tính năng "Tối ưu hóa sử dụng pin" khi dùng {app}. Nhấn vào đây để tắt tính năng này',
  ],
  more_shifts: ['{n, plural, one {and # more shift} other {and # more shifts}}', 'và {n} ca khác'],
  no_shift_now: ['No shift now', 'Hiện chưa có ca làm'],
  not_clocked_in: ['Not clocked in', 'Chưa vào ca'],
  notifications: ['Notifications', 'Thông báo'],
  pin_location: ['Pin your location', 'Ghim vị trí'],
  recorded: ['Recorded', 'Đã chấm công'],
  share_location_desc: [
    'Shows you on the map of who is working',
    'Hiển thị bạn trên bản đồ những người đang làm việc',
  ],
});
