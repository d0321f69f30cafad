import { texts } from './catalogue';

/** How well an account is protected, and what protects it. */
export const Messages = texts({
  account_protection: ['Account protection', 'Bảo vệ tài khoản'],
  account_protection_is_not_set: ['Not set', 'Chưa đặt'],
  account_protection_is_set: ['Set', 'Đã đặt'],
  account_protection_lock_screen: ['Screen lock', 'Khóa màn hình'],
  account_protection_lock_screen_detail: [
    'Lock Hoxly when you leave it, so that nothing leaks.',
    'Khóa Hoxly khi bạn rời khỏi để tránh rò rỉ thông tin.',
  ],
  account_protection_lock_screen_sub_detail: [
    'Once on, Hoxly locks itself while it runs in the background. Your PIN unlocks it.',
    'Sau khi được bật, Hoxly sẽ tự động bị khóa khi chạy ẩn và có thể được mở khóa bằng mật khẩu.',
  ],
  account_protection_login_method: ['Login method', 'Phương thức đăng nhập'],
  account_protection_login_method_detail: [
    'Manage your login and verify your phone number or email.',
    'Quản lý đăng nhập và xác thực số điện thoại hoặc email.',
  ],
  account_protection_login_password: ['Login password', 'Mật khẩu đăng nhập'],
  account_protection_login_password_detail: ['Set a login password.', 'Đặt mật khẩu đăng nhập.'],
  account_security_lockscreen_description: [
    'Hoxly has to be unlocked after {number, plural, one {# minute} other {# minutes}} without use.',
    'Hoxly cần được mở khóa sau khi chạy trong nền hơn {number} phút.',
  ],
  account_security_lockscreen_require_password: ['Auto-lock', 'Tự động khóa'],
  account_security_lockscreen_set_digital_password: ['Change PIN', 'Thiết lập mật khẩu'],
  account_security_lockscreen_set_password: ['Set a PIN', 'Đặt mật khẩu màn hình khóa'],
  account_security_lockscreen_set_password_detail: [
    'Please enter a 4-digit PIN for the screen lock',
    'Vui lòng nhập mật khẩu màn hình khóa gồm 4 chữ số',
  ],
  account_security_score: ['Security score', 'Điểm số bảo mật'],
  account_security_welcome: [
    'Hello {name}! Welcome to the Security Center. Here you manage the security settings of your account.',
    'Chào {name}! Xin chào đến với Trung tâm bảo mật. Bạn có thể quản lý những cài đặt bảo mật tài khoản của mình tại đây.',
  ],
  admin_warning_set_email: [
    'Please add your email address in the employee list, under your own name',
    'Vui lòng thêm email của bạn trong danh sách nhân viên, tại mục của chính bạn',
  ],
  admin_warning_set_phone: [
    'Please add your phone number in the employee list, under your own name',
    'Vui lòng thêm số điện thoại của bạn trong danh sách nhân viên, tại mục của chính bạn',
  ],
  after_minutes: ['after {number, plural, one {# minute} other {# minutes}}', 'sau {number} phút'],
  all_devices: ['All devices', 'Tất cả thiết bị'],
  announcement_change_password: [
    'You already have a password. Do you want to change it?',
    'Bạn đã có một mật khẩu. Bạn có muốn thay đổi mật khẩu của bạn?',
  ],
  announcement_login_password: [
    'You have no login password yet. Once it is set, you can use it to sign in to Hoxly.',
    'Bạn chưa đặt mật khẩu đăng nhập. Sau khi thiết lập, bạn có thể sử dụng mật khẩu của mình để đăng nhập vào Hoxly.',
  ],
  change_now: ['Change now', 'Đổi ngay'],
  change_password_notification: ['The password can’t be blank', 'Mật khẩu không được để trống'],
  change_password_successfully: ['Password changed', 'Đổi mật khẩu thành công'],
  change_password_wrong: ['The confirmed password is not the same.', 'Mật khẩu xác nhận không khớp.'],
  confirm_password: ['Confirm password', 'Xác nhận mật khẩu'],
  content_optimize_done: [
    'Your account is safer than those of 99.9% of users. Keep it up!',
    'Điểm bảo mật tài khoản của bạn cao hơn 99,9% người dùng. Hãy duy trì!',
  ],
  current_device: ['Current device', 'Thiết bị hiện tại'],
  device_management: ['Device management', 'Quản lý thiết bị'],
  email_address: ['Email address', 'Địa chỉ email'],
  enter_old_password: ['Enter your current PIN', 'Nhập mật khẩu cũ'],
  global_modal_input_and_otp_confirm: ['Repeat the PIN', 'Xác nhận mật khẩu'],
  global_modal_input_and_otp_failed_confirm: [
    'This is not the PIN that you have just chosen.',
    'Mật khẩu xác nhận không chính xác.',
  ],
  identity_verification: ['Identity verification', 'Xác minh danh tính'],
  identity_verification_text: [
    'To keep your account safe, please prove first that it is yours. Choose a way.',
    'Xác minh danh tính là bắt buộc để bảo mật tài khoản của bạn. Vui lòng chọn một cách để hoàn thành việc xác minh.',
  ],
  immediately: ['Immediately', 'Ngay lập tức'],
  item_optimize: ['Items to optimize: ', 'Mục để tối ưu: '],
  log_out_device: ['Do you want to log this device out?', 'Bạn có muốn đăng xuất thiết bị này không?'],
  log_out_success: ['The device is logged out', 'Đăng xuất thiết bị thành công.'],
  log_out_wrong: ['The device was not logged out', 'Đăng xuất thiết bị thất bại'],
  login_time: ['Login time', 'Đăng nhập lúc'],
  no_devices: ['No devices', 'Chưa có thiết bị nào'],
  no_verification_method: [
    'Your account has neither a phone number nor an email address of its own. Please ask your manager to add one.',
    'Tài khoản của bạn chưa có số điện thoại hoặc email. Vui lòng liên hệ quản lý để thêm.',
  ],
  not_update: ['Not added', 'Chưa cập nhật'],
  number_minutes: ['{number, plural, one {# minute} other {# minutes}}', '{number} phút'],
  old_pasword_failed: ['This is not your current PIN.', 'Mật khẩu cũ không chính xác.'],
  open_password_page: ['Open the page for a new password', 'Mở trang đặt mật khẩu mới'],
  optimize_now: ['Optimize now', 'Tối ưu ngay'],
  password_page_ready: [
    'Your code is correct. Choose your new password on the next page, then sign in with it here.',
    'Mã của bạn chính xác. Hãy đặt mật khẩu mới ở trang tiếp theo, sau đó đăng nhập lại tại đây.',
  ],
  pin_not_stored: [
    'The PIN could not be stored, so the screen lock has not changed. Please try again.',
    'Không lưu được mật khẩu nên khóa màn hình chưa thay đổi. Vui lòng thử lại.',
  ],
  requires_unlock_everytime_hoxly_is_awakened: [
    'Hoxly has to be unlocked whenever you come back to it.',
    'Yêu cầu mở khóa mỗi khi Hoxly được đánh thức',
  ],
  security_level: ['Security level: {level}', 'Mức độ bảo mật: {level}'],
  see_more: ['See more', 'Xem thêm'],
  set_now: ['Set now', 'Tạo ngay'],
  text_login_method_optimize: [
    'Once both are set, you can sign in with your email address and your phone number.',
    'Sau khi thiết lập, bạn có thể đăng nhập bằng email và số điện thoại này.',
  ],
  text_login_password_optimize: [
    'Once it is set, you can sign in with this password.',
    'Sau khi thiết lập, bạn có thể đăng nhập bằng mật khẩu này.',
  ],
  text_optimize: [
    'The security score of your account is {score}. Raise it to protect your account.',
    'Điểm bảo mật tài khoản hiện tại của bạn là {score}. Tối ưu để bảo vệ tài khoản của bạn.',
  ],
  text_optimize_done: ['Everything is optimized', 'Tất cả đã được tối ưu'],
  text_password: ['The password needs at least 8 characters.', 'Mật khẩu phải chứa ít nhất 8 ký tự.'],
  user_warning_set_email: [
    'Please ask your manager to add your email address',
    'Vui lòng liên hệ Quản trị viên để thiết lập email',
  ],
  user_warning_set_phone: [
    'Please ask your manager to add your phone number',
    'Vui lòng liên hệ Quản trị viên để thiết lập số điện thoại',
  ],
});
