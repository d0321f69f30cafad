import { texts } from './catalogue';

/** What users are asked about themselves and their sign-in. */
export const Messages = texts({
  change_password: ['Change password', 'Đổi mật khẩu'],
  create_password: ['Create password', 'Tạo mật khẩu'],
  create_password_successfully: ['Password created', 'Tạo mật khẩu thành công'],
  dial_code: ['Country code +{code}', 'Mã quốc gia +{code}'],
  enter_your_phone_number: ['Enter the phone number', 'Nhập số điện thoại'],
  hide_password: ['Hide', 'Ẩn'],
  is_not_phone_number: ['This is not a valid phone number.', 'Số điện thoại không hợp lệ.'],
  new_password: ['New password', 'Mật khẩu mới'],
  new_password_invalid: ['New password invalid', 'Mật khẩu mới không hợp lệ'],
  old_password: ['Old password', 'Mật khẩu cũ'],
  old_password_wrong: ['Old password incorrect', 'Mật khẩu cũ không đúng'],
  password_exists: [
    'This email has a password already. You can change it here.',
    'Email này đã có mật khẩu. Bạn có thể đổi mật khẩu tại đây.',
  ],
  password_length: ['The password needs at least 6 characters.', 'Mật khẩu cần ít nhất 6 ký tự.'],
  please_enter_required_field: ['Please enter the required fields', 'Vui lòng nhập các thông tin bắt buộc'],
  re_enter_password: ['Re-enter password', 'Nhập lại mật khẩu'],
  re_enter_password_incorrect: ['Re-entered password incorrect', 'Mật khẩu nhập lại không khớp'],
  show_password: ['Show', 'Hiện'],
  update_password_success: ['Password updated', 'Cập nhật mật khẩu thành công'],
});
