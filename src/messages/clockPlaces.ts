import { texts } from './catalogue';

/** The places where employees may clock in and out. */
export const Messages = texts({
  access_point: ['BSSID', 'BSSID'],
  choose_timekeeping_type: ['Choose timekeeping type', 'Chọn hình thức chấm công'],
  create_location: ['Create location', 'Tạo vị trí'],
  get_current_wan_ip: ['Get current WAN IP', 'Lấy WAN IP hiện tại'],
  get_the_wifi_infomation: ['Get current Wi-Fi information', 'Lấy thông tin Wi-Fi hiện tại'],
  get_wifi_info_success: ['The Wi-Fi information is filled in', 'Đã lấy thông tin Wi-Fi'],
  is_both_bssid_ssid: ['Wi-Fi name and BSSID', 'Tên Wi-Fi và BSSID'],
  is_ssid: ['Wi-Fi name', 'Tên Wi-Fi'],
  location_list: ['Location list', 'Danh sách vị trí'],
  more_info: ['More', 'Thông tin thêm'],
  please_input_wan_ip: ['Please input WAN IP', 'Vui lòng nhập WAN IP'],
  please_select_point: [
    'Please choose the place first: move the pin, or choose a suggested address',
    'Vui lòng chọn vị trí trước: di chuyển ghim hoặc chọn một địa chỉ được gợi ý',
  ],
  qr_list: ['QR list', 'Danh sách QR'],
  qr_name: ['QR name', 'Tên QR'],
  secondary_branch: ['Secondary branches', 'Chi nhánh phụ'],
  staff_count: ['{n, plural, one {# employee} other {# employees}}', '{n} nhân viên'],
  wan_ip: ['WAN IP', 'WAN IP'],
  wan_ip_list: ['WAN IP list', 'Danh sách WAN IP'],
  wan_ip_name: ['WAN IP name', 'Tên WAN IP'],
  wifi_list: ['Wi-Fi list', 'Danh sách Wi-Fi'],
});
