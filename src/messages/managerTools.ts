import { texts } from './catalogue';

export const Messages = texts({
  can_not_get_wifi_info: ['Cannot get wifi info', 'Không lấy được thông tin wifi'],
  company: ['Company', 'Công ty'],
  copied: ['Copied', 'Đã sao chép'],
  copy: ['Copy', 'Sao chép'],
  deactive_account: ['Delete Account', 'Xóa tài khoản'],
  deactive_account_confirm: [
    'You are about to delete your account. Should you wish to reinstate your account , please contact us at {email}. Are you Sure ?',
    'Bạn sắp xóa tài khoản của mình. Nếu muốn khôi phục tài khoản, vui lòng liên hệ với chúng tôi qua {email}. Bạn có chắc chắn không?',
  ],
  deactive_account_success: ['Your account is deleted.', 'Tài khoản của bạn đã được xoá.'],
  edit_work_day: ['Change Time', 'Sửa giờ công'],
  gps_preferences: ['GPS Preferences', 'Thiết lập GPS'],
  pls_connect_wifi: ['Please connect to the network using Wifi', 'Vui lòng kết nối mạng bằng Wifi'],
  qr_timekeeping: ['QR', 'Mã QR'],
  shifts: ['Shifts', 'Ca làm việc'],
  tabbar_employees: ['Employees', 'Nhân viên'],
  wan_ip_timekeeping: ['Wan IP', 'Wan IP'],
  warning_using_3g: [
    'The device is connected to the 3G network. Please connect to the network using Wifi',
    'Thiết bị đang kết nối mạng 3G. Vui lòng kết nối mạng bằng Wifi',
  ],
  web_admin: ['Web admin', 'Trang quản trị web'],
  wifi_info: ['Internet connection', 'Kết nối internet'],
  wifi_information: ['Wifi information', 'Thông tin wifi'],
  wifi_name: ['Wifi name:', 'Tên wifi:'],
  wifi_preferences: ['Wifi Preferences', 'Thiết lập Wifi'],
});
