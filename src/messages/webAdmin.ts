import { texts } from './catalogue';

/** Signing in a browser to the management site. */
export const Messages = texts({
  browser: ['Browser', 'Trình duyệt'],
  confirm_admin_login_confirm_msg: [
    'Press “Confirm” to let this device sign in to the management site. Press “Cancel” if it isn’t yours.',
    'Nhấn “Xác nhận” để cho phép thiết bị này đăng nhập trình quản lý. Nhấn “Hủy” nếu đây không phải thiết bị của bạn.',
  ],
  confirm_admin_login_desc: [
    'You are about to sign in to the management site on this device:',
    'Bạn sắp đăng nhập trình quản lý trên thiết bị dưới đây:',
  ],
  ip: ['IP address', 'Địa chỉ IP'],
  qrcode_expired_desc: [
    'The QR code has expired. Please refresh it in your browser and scan it again.',
    'Mã QR đã hết hạn. Vui lòng làm mới mã trên trình duyệt và quét lại.',
  ],
});
