import { texts } from './catalogue';

/** The screens for signing in. */
export const Messages = texts({
  accept_the_invite: [
    'Accept the invite email from your manager to sign up',
    'Chấp nhận email mời từ quản lý để đăng ký',
  ],
  account_exists: ['This phone already exists', 'Số điện thoại này đã tồn tại'],
  account_exists_desc: [
    'Your phone is registered or included in {num, plural, =1 {[{name}]} other {# companies}}. Do you want to sign in?',
    'Số điện thoại của bạn đã được đăng ký hoặc thuộc {num, plural, =1 {[{name}]} other {# công ty}}. Bạn có muốn đăng nhập không?',
  ],
  choose_verification_method_to_get_password: [
    'Choose a way to verify yourself and set a new password.',
    'Chọn một phương thức xác thực để lấy lại mật khẩu của bạn.',
  ],
  choose_your_shop: ['Select your workplace', 'Chọn doanh nghiệp của bạn'],
  confirm_phone_number: [
    'Please confirm this phone number is correct ',
    'Vui lòng xác nhận số điện thoại này là chính xác',
  ],
  congratulation_on_successful_registration: [
    'Congratulations on your successful registration',
    'Chúc mừng bạn đã đăng ký thành công',
  ],
  content_go_home: ['Press Agree to go to the main screen', 'Nhấn Đồng ý để vào màn hình chính'],
  content_register_success: [
    'Hoxly offers comprehensive time and attendance solutions for businesses.',
    'Hoxly mang đến giải pháp chấm công toàn diện cho doanh nghiệp.',
  ],
  content_resend_vertification_code_1: [
    'You asked to resend the verification code to',
    'Bạn yêu cầu gửi lại mã xác thực tới số',
  ],
  content_resend_vertification_code_2: [
    'An SMS message with the code will be sent to you after you press Confirm. Are you sure?',
    'Tin nhắn SMS chứa mã sẽ được gửi cho bạn sau khi nhấn Xác nhận. Bạn có chắc chắn?',
  ],
  continue_signup: ['Continue signing up', 'Tiếp tục đăng ký'],
  create_your_business: ['Create your workplace', 'Tạo doanh nghiệp của bạn'],
  do_you_want_create_business: [
    'Do you want to add a new workplace?',
    'Bạn có muốn thêm doanh nghiệp mới không?',
  ],
  dont_have_account: ["Don't have an account?", 'Bạn chưa có tài khoản?'],
  enter_email_placeholder: ['Enter email', 'Nhập email'],
  enter_verification_code_sent_to: [
    'Enter the verification code sent to your {provider}: {contact}',
    'Nhập mã xác thực đã gửi tới {provider}: {contact}',
  ],
  input_enter_vertification_code: ['Enter the OTP code sent to ', 'Nhập mã OTP đã gửi đến số '],
  login_verify: ['Enter the verification code', 'Nhập mã xác thực'],
  need_enter_phone: [
    'Please enter your phone number to continue',
    'Vui lòng nhập số điện thoại của bạn để tiếp tục',
  ],
  need_enter_verify_code: ['Please enter your verification code', 'Vui lòng nhập mã xác thực của bạn'],
  or: ['Or', 'Hoặc'],
  otp_not_empty: ['Please enter the verification code.', 'Vui lòng nhập mã xác thực.'],
  otp_verification: ['OTP Verification', 'Xác thực OTP'],
  password: ['Password', 'Mật khẩu'],
  password_not_empty: ['Please enter the password.', 'Vui lòng nhập mật khẩu.'],
  phone: ['phone', 'số điện thoại'],
  please_enter_email: ['Please enter email', 'Vui lòng nhập email'],
  receive_verification_code_through: [
    'Receive the verification code at {contact}',
    'Nhận mã xác thực qua {contact}',
  ],
  referral_code: ['Referral code', 'Mã giới thiệu'],
  resend_otp_message: [
    'The verification code is sent. Please wait for a few seconds',
    'Mã xác thực đã được gửi. Vui lòng đợi trong giây lát',
  ],
  resend_vertification_code: ['Resend verification code', 'Gửi lại mã xác thực'],
  sign_in_enter_your_password: ['Enter your password', 'Nhập mật khẩu'],
  sign_in_or_verify_by: ['Or verify by', 'Hoặc, xác thực bằng'],
  sign_in_request_password: ['Forgot your password?', 'Quên mật khẩu?'],
  sign_in_resend_in: ['Resend in {num, plural, one {# second} other {# seconds}}', 'Gửi lại sau {num} giây'],
  sign_in_send_verification_code_detail: [
    'A {num}-digit code has been sent to {contact}. It is valid for {minutes} minutes.',
    'Một mã gồm {num} chữ số đã được gửi đến {contact}. Mã có hiệu lực trong vòng {minutes} phút.',
  ],
  sign_in_to_hoxly: ['Sign in to Hoxly', 'Đăng nhập Hoxly'],
  sig_up_welcome: ['Let Hoxly know about you', 'Hãy cho Hoxly biết về bạn'],
  sign_up: ['Register', 'Đăng ký'],
  sign_up_description: [
    'Choose how to sign up, then tell us about your business.',
    'Chọn cách đăng ký, sau đó cho chúng tôi biết về doanh nghiệp của bạn.',
  ],
  sign_up_with: ['Sign up with', 'Đăng ký bằng'],
  switch_business_to: ['Switch Workplace to', 'Chuyển sang'],
  switch_clocks_wait: [
    'This device still holds clock-ins or clock-outs that have not been sent. They are only sent after you switch back.',
    'Thiết bị này còn dữ liệu chấm công chưa gửi. Dữ liệu chỉ được gửi đi sau khi bạn quay lại doanh nghiệp này.',
  ],
  switch_other_tabs: [
    'Your other tabs switch too, and what you have begun to write there is lost.',
    'Các tab khác cũng sẽ chuyển theo, và những gì bạn đang viết dở ở đó sẽ bị mất.',
  ],
  verification_success: ['Your account is verified', 'Xác thực thành công'],
  verify: ['Verify', 'Xác thực'],
  verify_email: ['Verify your email', 'Xác thực email'],
  verify_now: ['Verify now', 'Xác thực ngay'],
  verify_phone_number: ['Verify your phone number', 'Xác thực số điện thoại'],
  you_forgot_password: ['Have you forgotten your password?', 'Bạn đã quên mật khẩu?'],
  you_have_referral_code: ['Do you have a referral code?', 'Bạn có mã giới thiệu?'],
  your_email_not_verified: ['Your email is not verified yet', 'Email của bạn chưa được xác thực'],
  your_phone_not_verified: [
    'Your phone number is not verified yet',
    'Số điện thoại của bạn chưa được xác thực',
  ],
});
