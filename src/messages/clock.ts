import { texts } from './catalogue';

export const Messages = texts({
  clock_begun_already: [
    'Not sent: you have already begun to clock in or out. Please finish that first, or close it.',
    'Chưa gửi được: bạn đang chấm công dở ở màn hình khác. Vui lòng hoàn tất hoặc đóng lại trước.',
  ],
  clock_in_removed: [
    'Your clock-in is no longer recorded. Please ask your manager to enter when you came and when you leave.',
    'Giờ vào ca của bạn không còn được ghi nhận. Vui lòng nhờ quản lý nhập giờ vào ca và giờ ra ca của bạn.',
  ],
  clock_inout_unsuccess: ['Clock in/out failed', 'Chấm công không thành công'],
  clock_inout_never_known: [
    'It is not known whether this was recorded. Please check your work days.',
    'Không rõ lần chấm công này đã được ghi nhận hay chưa. Vui lòng kiểm tra ngày công của bạn.',
  ],
  clock_inout_unknown: [
    'No response was received, so it is not known whether your clock in/out was recorded. Please try again: the app checks first, so nothing is recorded twice.',
    'Chưa nhận được phản hồi nên không rõ lần chấm công này đã được ghi nhận hay chưa. Hãy thử lại: ứng dụng sẽ kiểm tra trước để không ghi nhận hai lần.',
  ],
  clock_refused: ['Your clock in/out was not accepted.', 'Lần chấm công này không được chấp nhận.'],
  clock_out_forgotten: ['I forgot', 'Tôi đã quên'],
  clock_out_late: [
    'Are you leaving only now, or did you forget to clock out?',
    'Bây giờ bạn mới ra ca, hay trước đó bạn đã quên chấm ra ca?',
  ],
  clock_out_now: ['Clock out now', 'Ra ca bây giờ'],
  clocked_in_already: ['You were clocked in already.', 'Bạn đã được vào ca từ trước.'],
  clocked_out_already: ['You were clocked out already.', 'Bạn đã được ra ca từ trước.'],
  clockin_late_continue_clock_in: [
    "You're clocking in late. Please enter a reason",
    'Bạn vào ca muộn. Vui lòng nhập lý do',
  ],
  clockout_soon_continue_clock_out: [
    "You're clocking out early. Please enter a reason",
    'Bạn ra ca sớm. Vui lòng nhập lý do',
  ],
  confirm_continue_clock_in: ['Do you want to go ahead and clock in?', 'Bạn muốn tiếp tục Vào ca?'],
  confirm_continue_clock_out: ['Do you want to go ahead and clock out?', 'Bạn muốn tiếp tục Ra ca?'],
  gps_check_again: ['Please check and try again:', 'Vui lòng kiểm tra và thử lại:'],
  gps_press_here: ['Press here', 'Nhấn vào đây'],
  gps_step_1: ['Step 1:', 'Bước 1:'],
  gps_step_1_check: [
    'to check the location again with Google Maps, then try again.',
    'để kiểm tra lại vị trí bằng Google Maps và thử lại.',
  ],
  gps_step_1_switch: [
    'Turn off/on the GPS setting (location service) on your device or',
    'Tắt/bật thiết lập định vị GPS (dịch vụ vị trí) trên thiết bị hoặc',
  ],
  gps_step_2: ['Step 2:', 'Bước 2:'],
  gps_step_2_restart: ['Restart {app} and check in/out again.', 'Khởi động lại {app} và chấm công lại.'],
  noti_auto_clock_out: [
    'You have been set to automatically clock out.',
    'Bạn đã được thiết lập tự động ra ca.',
  ],
  offline_timesheet: ['Offline Timesheet', 'Chấm công ngoại tuyến'],
  offline_timesheet_confirm: [
    'Your internet connection is slow or disconnected. Would you like to continue recording your timekeeping in Offline mode?',
    'Kết nối internet của bạn đang chậm hoặc bị gián đoạn. Bạn có muốn tiếp tục chấm công ở chế độ ngoại tuyến không?',
  ],
  offline_timesheet_explain: [
    'Offline timekeeping is used when your connection to the system is unstable, so the timekeeping data will be temporarily stored on your device.\nYour timekeeping data will be synchronized to our system when the connection is stable.',
    'Chấm công ngoại tuyến được dùng khi kết nối đến hệ thống không ổn định; dữ liệu chấm công sẽ được lưu tạm trên thiết bị của bạn.\nDữ liệu này sẽ được đồng bộ lên hệ thống khi kết nối ổn định trở lại.',
  ],
  offline_timesheet_more_info: ['More about Offline Timesheet', 'Tìm hiểu thêm về chấm công ngoại tuyến'],
  personal_shift: [
    'You have no shift now. Do you want to clock in to a personal shift?',
    'Hiện tại bạn chưa có Ca làm. Bạn có muốn tiếp tục vào ca Cá nhân?',
  ],
  retry_clock_inout: ['Please try again.', 'Vui lòng thử lại.'],
  verify_failed_message_1: ['Your face recognition for the shift:', 'Xác thực nhận diện khuôn mặt cho ca:'],
  verify_failed_message_2: [', time:', ', lúc:'],
  verify_failed_message_3: [' has failed. Please verify again!', ' không thành công. Vui lòng xác thực lại!'],
  working_place: ['Your workplace', 'Nơi làm việc của bạn'],
});
