import { texts } from './catalogue';

export const Messages = texts({
  can_not_get_wifi_info: ['Cannot get Wi-Fi info', 'Không lấy được thông tin Wi-Fi'],
  company: ['Company', 'Công ty'],
  deactive_account: ['Delete Account', 'Xóa tài khoản'],
  deactive_account_confirm: [
    'You are about to delete your account. Should you wish to reinstate your account, please contact us at {email}. Are you sure?',
    'Bạn sắp xóa tài khoản của mình. Nếu muốn khôi phục tài khoản, vui lòng liên hệ với chúng tôi qua {email}. Bạn có chắc chắn không?',
  ],
  deactive_account_success: ['Your account is deleted.', 'Tài khoản của bạn đã được xóa.'],
  gps_preferences: ['GPS Preferences', 'Thiết lập GPS'],
  pls_connect_wifi: ['Please connect to the network using Wi-Fi', 'Vui lòng kết nối mạng bằng Wi-Fi'],
  qr_timekeeping: ['QR', 'Mã QR'],
  wan_ip_timekeeping: ['WAN IP', 'WAN IP'],
  warning_using_3g: [
    'The device is connected to the 3G network. Please connect to the network using Wi-Fi',
    'Thiết bị đang kết nối mạng 3G. Vui lòng kết nối mạng bằng Wi-Fi',
  ],
  web_admin: ['Web admin', 'Trang quản trị web'],
  wifi_info: ['Internet connection', 'Kết nối internet'],
  wifi_information: ['Wi-Fi information', 'Thông tin Wi-Fi'],
  wifi_name: ['Wi-Fi name:', 'Tên Wi-Fi:'],
  wifi_needs_location: [
    'Cannot get Wi-Fi info. Please share your location.',
    'Không lấy được thông tin Wi-Fi. Vui lòng chia sẻ vị trí của bạn.',
  ],
  wifi_preferences: ['Wi-Fi Preferences', 'Thiết lập Wi-Fi'],
});
