import { texts } from './catalogue';

export const Messages = texts({
  account_security_lockscreen_logout: ['Forgot your PIN? Log out', 'Quên mật khẩu, đăng xuất?'],
  hello_name: ['Hello, {name}!', 'Chào, {name}!'],
  lock_screen_password_not_correct: ['The PIN is not correct', 'Mật khẩu không chính xác'],
  pin_pause: ['Too many wrong PINs. Next try in {time}', 'Sai mật khẩu quá nhiều lần. Thử lại sau {time}'],
  pls_enter_pass_to_unlock: ['Please enter your PIN to unlock', 'Vui lòng nhập mật khẩu để mở khóa'],
});
