import { texts } from './catalogue';

/** Signing in and up, and what can go wrong there. */
export const Messages = texts({
  apple: ['Apple ID', 'Apple ID'],
  azure: ['Azure', 'Azure'],
  email_not_exist: ['Email does not exist', 'Email không tồn tại'],
  error_code: ['Error code', 'Mã lỗi'],
  error_verification: ['Validation error', 'Lỗi xác thực'],
  facebook: ['Facebook', 'Facebook'],
  gmail: ['Gmail', 'Gmail'],
  invalid_verification_code: ['Invalid verification code', 'Mã xác thực không hợp lệ'],
  login_failed: ['Login Failed', 'Đăng nhập thất bại'],
  other_method: ['Other method', 'Phương thức khác'],
  please_try_again: ['An error has occurred, please try again.', 'Đã xảy ra lỗi, vui lòng thử lại.'],
  require_regist_account: [
    'It seems your phone is not registered! Please contact your admin or register a new workplace.',
    'Số điện thoại của bạn chưa được đăng ký! Vui lòng liên hệ quản trị viên hoặc đăng ký doanh nghiệp mới.',
  ],
  require_shop_username: ['Workplace not found.', 'Không tìm thấy doanh nghiệp.'],
  resend: ['Resend', 'Gửi lại'],
  reset_password_sent: [
    'The password reset email was sent. Click on the link in it to reset your password.',
    'Đã gửi email đặt lại mật khẩu. Nhấn vào liên kết trong email để đặt lại mật khẩu.',
  ],
  sign_in: ['Sign In', 'Đăng nhập'],
  signed_in_other_credential: [
    'Looks like you have already signed in with this email, try again with {provider_name}',
    'Có vẻ bạn đã từng đăng nhập bằng email này, hãy thử lại với {provider_name}',
  ],
  signup_an_error_occured: [
    'An error occurred, please try again',
    'Đăng ký không thành công, vui lòng thử lại',
  ],
  too_many_requests: [
    'Too many requests. Please try again later.',
    'Bạn đã gửi quá nhiều yêu cầu. Vui lòng thử lại sau.',
  ],
  user_not_belong_to_shop: ["You don't belong to this workplace.", 'Bạn không thuộc doanh nghiệp này.'],
  verification_email_resent: ['Verification email has been sent again', 'Đã gửi lại email xác thực'],
  verification_error_content: [
    'Something went wrong when sending the verification code. Please try again!',
    'Đã xảy ra lỗi khi gửi mã xác thực. Vui lòng thử lại!',
  ],
  verification_failed: ['Verification failed', 'Xác thực không thành công'],
  what_your_full_name: ['What’s your full name?', 'Họ và tên của bạn là gì?'],
  wrong_verification_code: [
    'Invalid authentication code! Please try again',
    'Mã xác thực không đúng! Vui lòng thử lại',
  ],
  your_email_not_verify: [
    'Your email has not been verified. Please click on the verification link sent to your email address or click on the resend button below to resend the verification link.',
    'Email của bạn chưa được xác thực. Vui lòng nhấn vào liên kết xác thực đã gửi tới email của bạn, hoặc nhấn nút gửi lại bên dưới để nhận liên kết mới.',
  ],
  your_phone_number: ['Your phone number', 'Số điện thoại của bạn'],
});
