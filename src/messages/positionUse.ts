import { texts } from './catalogue';

/** How the app uses the location, and what it asks for. Words between asterisks are bold. */
export const Messages = texts({
  clock_using_location_desc: [
    'Clocking in and out may not work while the location permission or precise location is off',
    'Chấm công có thể không hoạt động khi quyền Vị trí hoặc chế độ Vị trí chính xác bị tắt',
  ],
  position_background: [
    'If location tracking during working time is enabled, {app} will use your location in the background, even when the app is closed, to show your path on a map.',
    'Nếu doanh nghiệp bật tính năng theo dõi vị trí trong giờ làm, {app} sẽ dùng vị trí của bạn, kể cả khi ứng dụng chạy nền hoặc đã đóng, để hiển thị lộ trình di chuyển trên bản đồ.',
  ],
  position_reason: [
    'To validate your position during working time, {app} needs to access your location.',
    '{app} cần thông tin vị trí của bạn để xác thực Chấm công. Bạn vui lòng cấp quyền cho phép {app} lấy vị trí hiện tại của bạn.',
  ],
  position_use: [
    '{app} respects the privacy of an individual when sharing location. The requested permissions are explained below:',
    '{app} tôn trọng quyền riêng tư của mỗi cá nhân khi chia sẻ vị trí. Dưới đây là chi tiết về xin quyền:',
  ],
  position_use_1: [
    '{app} only asks for location when your organization uses GPS to clock in/out. If you deny the right to the location, you will not be able to Clock in/out by this method.',
    '{app} chỉ xin vị trí khi doanh nghiệp của bạn sử dụng chấm công bằng GPS. Nếu bạn từ chối quyền cho vị trí, bạn sẽ không chấm công được bằng hình thức này.',
  ],
  position_use_2: [
    '{app} takes your location when you press *Clock in*, *Clock out* or *Pin*, and uses it for attendance.',
    '{app} lấy vị trí của bạn khi bạn nhấn *Vào ca*, *Ra ca* hoặc *Ghim*, và dùng để chấm công.',
  ],
  position_use_3: [
    'Your location when sharing will sometimes deviate from the actual location due to your device and GPS location being inconsistent with Google Maps.',
    'Vị trí của bạn khi chia sẻ đôi lúc sẽ bị lệch so với vị trí thực tế do thiết bị của bạn và định vị GPS không đồng nhất với bản đồ của Google.',
  ],
  position_use_4: [
    '{app} does not track your location outside working hours. You can check it by viewing the alert from your phone (the blue line at the top).',
    '{app} không theo dõi vị trí của bạn ngoài giờ làm việc. Bạn có thể kiểm tra bằng cách xem cảnh báo từ điện thoại của bạn (dòng xanh phía trên cùng).',
  ],
  position_use_5: [
    'If your company tracks locations during shifts, {app} also uses yours in the background, in working hours only, to show your path on a map.',
    'Nếu doanh nghiệp bật theo dõi vị trí trong ca làm, {app} cũng dùng vị trí ở chế độ nền, chỉ trong giờ làm việc, để hiển thị lộ trình của bạn trên bản đồ.',
  ],
  position_use_more: [
    'You can read more about privacy on our website.',
    'Bạn có thể xem chi tiết về Quyền cá nhân và Bảo mật trên Website.',
  ],
  privacy: ['Privacy', 'Quyền riêng tư'],
  refresh_location: ['Refresh Location', 'Làm mới vị trí'],
  share_location: ['Share location', 'Chia sẻ vị trí'],
  your_timekeeping_may_not_be_performed: [
    'Please allow the location permission and turn on precise location.',
    'Vui lòng cho phép quyền Vị trí và bật chế độ Vị trí chính xác.',
  ],
});
