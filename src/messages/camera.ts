import { texts } from './catalogue';

export const Messages = texts({
  camera_failed: ['The camera can’t be used', 'Không dùng được camera'],
  camera_failed_description: [
    'Please check that no other app is using it and that you are online, then try again.',
    'Vui lòng kiểm tra rằng không có ứng dụng nào khác đang dùng camera và thiết bị có kết nối mạng, rồi thử lại.',
  ],
  flash_auto: ['Flash: automatic', 'Đèn flash: tự động'],
  flash_off: ['Flash: off', 'Đèn flash: tắt'],
  flash_on: ['Flash: on', 'Đèn flash: bật'],
  photo_not_kept: ['The photo was not saved', 'Ảnh chưa được lưu'],
  photo_not_kept_description: [
    'Please make sure that your device has free space, then try again.',
    'Vui lòng kiểm tra dung lượng trống của thiết bị rồi thử lại.',
  ],
  required_permission_camera: [
    'Please allow camera access to use this feature.',
    'Bạn vui lòng cho phép quyền truy cập camera để sử dụng tính năng này.',
  ],
  required_permission_image: [
    'Please allow gallery access to use this feature.',
    'Bạn vui lòng cho phép quyền truy cập thư viện ảnh để sử dụng tính năng này.',
  ],
  scan_code_hint: ['Point the camera at the code', 'Hướng camera vào mã cần quét'],
  surplus_photos: [
    '{n, plural, one {Only the first photo was added.} other {Only the first # photos were added.}}',
    'Chỉ thêm được {n} ảnh đầu tiên.',
  ],
  switch_camera: ['Switch camera', 'Đổi camera'],
  take_a_photo: ['Take a photo', 'Chụp ảnh'],
  un_access_camera_browser_description: [
    'Allow the camera for this page with the icon next to its address, then press Continue',
    'Hãy cho phép trang này dùng camera tại biểu tượng cạnh thanh địa chỉ, rồi nhấn Tiếp tục',
  ],
  un_access_camera_description: [
    'You can change this anytime in your device settings',
    'Bạn có thể thay đổi quyền này bất cứ lúc nào trong phần cài đặt của thiết bị',
  ],
  un_access_camera_title: [
    "To take photos, we need access to your device's camera",
    'Để chụp ảnh, ứng dụng cần quyền truy cập camera trên thiết bị của bạn',
  ],
  unreadable_photo: [
    'This can’t be shown as a picture: {names}',
    'Không hiển thị được dưới dạng ảnh: {names}',
  ],
});
