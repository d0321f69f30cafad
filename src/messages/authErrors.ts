import { texts } from './catalogue';

const again = ['Something went wrong. Please try again.', 'Đã xảy ra lỗi. Vui lòng thử lại.'] as const;
const misconfigured = [
  'This sign-in method is not set up correctly. Please contact support.',
  'Phương thức đăng nhập này chưa được thiết lập đúng. Vui lòng liên hệ bộ phận hỗ trợ.',
] as const;
const notHere = [
  'This sign-in method is not available here. Please choose another one.',
  'Không thể dùng phương thức đăng nhập này ở đây. Vui lòng chọn phương thức khác.',
] as const;
const expiredLink = [
  'This link is invalid or has expired. Please request a new one.',
  'Liên kết không hợp lệ hoặc đã hết hạn. Vui lòng yêu cầu liên kết mới.',
] as const;
const signInAgain = [
  'Your sign-in has expired. Please sign in again.',
  'Phiên đăng nhập đã hết hạn. Vui lòng đăng nhập lại.',
] as const;
const noSecondFactor = [
  'The second step of this sign-in could not be completed. Please sign in again.',
  'Không thể hoàn tất bước xác thực thứ hai. Vui lòng đăng nhập lại.',
] as const;
const newCode = [
  'Please request a new verification code and try again.',
  'Vui lòng yêu cầu mã xác thực mới và thử lại.',
] as const;

const expiredCode = [
  'The verification code has expired. Please request a new one.',
  'Mã xác thực đã hết hạn. Vui lòng yêu cầu mã mới.',
] as const;

/** By Firebase's error codes, so that a text can be looked up. */
export const Messages = texts({
  'auth/account-exists-with-different-credential': [
    'You already have an account with this email. Please sign in the way you did before.',
    'Email này đã có tài khoản. Vui lòng đăng nhập bằng phương thức bạn đã dùng trước đây.',
  ],
  'auth/admin-restricted-operation': [
    'Only administrators can do this.',
    'Chỉ quản trị viên mới có thể thực hiện thao tác này.',
  ],
  'auth/app-deleted': again,
  'auth/app-not-authorized': misconfigured,
  'auth/app-not-installed': [
    'The app needed for this is not installed.',
    'Ứng dụng cần thiết chưa được cài đặt.',
  ],
  'auth/argument-error': again,
  'auth/auth-domain-config-required': misconfigured,
  'auth/cancelled-popup-request': [
    'Another sign-in window has been opened.',
    'Một cửa sổ đăng nhập khác đã được mở.',
  ],
  'auth/captcha-check-failed': [
    'We could not confirm that you are not a robot. Please try again.',
    'Xác minh bạn không phải robot không thành công. Vui lòng thử lại.',
  ],
  'auth/code-expired': expiredCode,
  'auth/cordova-not-ready': again,
  'auth/cors-unsupported': notHere,
  'auth/credential-already-in-use': [
    'This sign-in method is already linked to another account.',
    'Thông tin đăng nhập này đã thuộc về một tài khoản khác.',
  ],
  'auth/custom-token-mismatch': misconfigured,
  'auth/dynamic-link-not-activated': misconfigured,
  'auth/email-already-in-use': [
    'This email is already used by another account.',
    'Email này đã được một tài khoản khác sử dụng.',
  ],
  'auth/email-change-needs-verification': [
    'Please verify your new email first.',
    'Vui lòng xác thực email mới của bạn trước.',
  ],
  'auth/expired-action-code': expiredLink,
  'auth/internal-error': again,
  'auth/invalid-action-code': expiredLink,
  'auth/invalid-api-key': misconfigured,
  'auth/invalid-app-credential': misconfigured,
  'auth/invalid-app-id': misconfigured,
  'auth/invalid-auth-event': again,
  'auth/invalid-cert-hash': misconfigured,
  'auth/invalid-continue-uri': misconfigured,
  'auth/invalid-cordova-configuration': misconfigured,
  'auth/invalid-credential': [
    'This sign-in is invalid or has expired. Please try again.',
    'Thông tin đăng nhập không hợp lệ hoặc đã hết hạn. Vui lòng thử lại.',
  ],
  'auth/invalid-custom-token': signInAgain,
  'auth/invalid-dynamic-link-domain': misconfigured,
  'auth/invalid-email': ['This email is not valid.', 'Email không hợp lệ.'],
  'auth/invalid-message-payload': misconfigured,
  'auth/invalid-multi-factor-session': noSecondFactor,
  'auth/invalid-oauth-client-id': misconfigured,
  'auth/invalid-oauth-provider': notHere,
  'auth/invalid-persistence-type': again,
  'auth/invalid-phone-number': ['This phone number is not valid.', 'Số điện thoại không hợp lệ.'],
  'auth/invalid-provider-id': misconfigured,
  'auth/invalid-recipient-email': [
    'No email can be sent to this address.',
    'Không thể gửi email tới địa chỉ này.',
  ],
  'auth/invalid-sender': misconfigured,
  'auth/invalid-tenant-id': misconfigured,
  'auth/invalid-user-token': signInAgain,
  'auth/invalid-verification-code': [
    'This verification code is not correct. Please try again.',
    'Mã xác thực không đúng. Vui lòng thử lại.',
  ],
  'auth/invalid-verification-id': newCode,
  'auth/location.protocol': notHere,
  'auth/maximum-second-factor-count-exceeded': [
    'No more verification methods can be added to this account.',
    'Không thể thêm phương thức xác thực cho tài khoản này.',
  ],
  'auth/missing-android-pkg-name': misconfigured,
  'auth/missing-app-credential': misconfigured,
  'auth/missing-continue-uri': misconfigured,
  'auth/missing-iframe-start': again,
  'auth/missing-ios-bundle-id': misconfigured,
  'auth/missing-multi-factor-info': noSecondFactor,
  'auth/missing-multi-factor-session': noSecondFactor,
  'auth/missing-or-invalid-nonce': again,
  'auth/missing-phone-number': ['Please enter your phone number.', 'Vui lòng nhập số điện thoại.'],
  'auth/missing-verification-code': ['Please enter the verification code.', 'Vui lòng nhập mã xác thực.'],
  'auth/missing-verification-id': newCode,
  'auth/multi-factor-auth-required': [
    'This account requires two-step verification.',
    'Tài khoản này yêu cầu xác thực hai bước.',
  ],
  'auth/multi-factor-info-not-found': noSecondFactor,
  'auth/network-request-failed': [
    'There is no connection. Please check your network and try again.',
    'Không có kết nối. Vui lòng kiểm tra mạng và thử lại.',
  ],
  'auth/no-auth-event': again,
  'auth/no-such-provider': [
    'This sign-in method is not linked to your account.',
    'Tài khoản của bạn chưa liên kết với phương thức đăng nhập này.',
  ],
  'auth/null-user': signInAgain,
  'auth/operation-not-allowed': notHere,
  'auth/operation-not-supported-in-this-environment': notHere,
  'auth/popup-blocked': [
    'Your browser has blocked the sign-in window. Please allow it and try again.',
    'Trình duyệt đã chặn cửa sổ đăng nhập. Vui lòng cho phép và thử lại.',
  ],
  'auth/popup-closed-by-user': [
    'The sign-in window was closed before the sign-in was complete.',
    'Cửa sổ đăng nhập đã bị đóng trước khi hoàn tất.',
  ],
  'auth/provider-already-linked': [
    'This sign-in method is already linked to your account.',
    'Tài khoản của bạn đã liên kết với phương thức đăng nhập này.',
  ],
  'auth/quota-exceeded': [
    'No more codes can be sent at the moment. Please try again later.',
    'Hiện không thể gửi thêm mã. Vui lòng thử lại sau.',
  ],
  'auth/redirect-cancelled-by-user': ['The sign-in was cancelled.', 'Đăng nhập đã bị hủy.'],
  'auth/redirect-operation-pending': [
    'Another sign-in is still in progress.',
    'Một lượt đăng nhập khác đang được thực hiện.',
  ],
  'auth/rejected-credential': [
    'This sign-in was refused. Please try again.',
    'Thông tin đăng nhập bị từ chối. Vui lòng thử lại.',
  ],
  'auth/requires-recent-login': [
    'Please sign in again before you do this.',
    'Vui lòng đăng nhập lại trước khi thực hiện thao tác này.',
  ],
  'auth/second-factor-already-in-use': [
    'Your account already has this verification method.',
    'Tài khoản của bạn đã có phương thức xác thực này.',
  ],
  // Android's name for an expired code.
  'auth/session-expired': expiredCode,
  'auth/tenant-id-mismatch': misconfigured,
  'auth/too-many-requests': [
    'We have blocked all requests from this device due to unusual activity. Try again later.',
    'Chúng tôi đã chặn tất cả các yêu cầu từ thiết bị này do hoạt động bất thường. Hãy thử lại sau.',
  ],
  'auth/unauthorized-continue-uri': misconfigured,
  'auth/unauthorized-domain': misconfigured,
  'auth/unknown': again,
  'auth/unsupported-first-factor': notHere,
  'auth/unsupported-persistence-type': notHere,
  'auth/unsupported-tenant-operation': notHere,
  'auth/unverified-email': ['Please verify your email first.', 'Vui lòng xác thực email của bạn trước.'],
  'auth/user-cancelled': ['The sign-in was cancelled.', 'Đăng nhập đã bị hủy.'],
  'auth/user-disabled': ['This account has been disabled.', 'Tài khoản này đã bị vô hiệu hóa.'],
  'auth/user-mismatch': [
    'These sign-in details belong to another person.',
    'Thông tin đăng nhập này thuộc về người khác.',
  ],
  'auth/user-not-found': ['This account does not exist.', 'Tài khoản không tồn tại.'],
  'auth/user-signed-out': signInAgain,
  'auth/user-token-expired': signInAgain,
  'auth/weak-password': ['This password is too weak.', 'Mật khẩu quá yếu.'],
  'auth/web-storage-unsupported': [
    'Your browser does not allow the storage that signing in needs.',
    'Trình duyệt không cho phép lưu dữ liệu cần thiết để đăng nhập.',
  ],
  'auth/wrong-password': ['This password is not correct.', 'Mật khẩu không đúng.'],
});
