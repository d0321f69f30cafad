import { texts } from './catalogue';

/** Texts that more than one area shows. */
export const Messages = texts({
  action_fail: ['The action failed.', 'Thao tác thất bại.'],
  agree: ['Agree', 'Đồng ý'],
  announcement: ['Announcement', 'Thông báo'],
  back: ['Back', 'Quay lại'],
  cancel: ['Cancel', 'Hủy'],
  close: ['Close', 'Đóng'],
  demo_feature_limited: [
    'This feature accessible only to registered account',
    'Tính năng này chỉ có trên tài khoản đăng ký',
  ],
  en: ['English', 'Tiếng Anh'],
  error_info: ['Details:', 'Mã: '],
  have_an_account: ['Have an account?', 'Bạn đã có tài khoản?'],
  loading: ['Loading...', 'Đang tải...'],
  locale: ['en', 'vi'],
  log_in: ['Log in', 'Đăng nhập'],
  no_network_description: [
    'The internet connection is too slow or disconnected. Please check your connection and try again',
    'Cần có kết nối internet để hoàn tất thao tác này. Vui lòng kiểm tra kết nối của bạn và thử lại',
  ],
  no_network_title: ['No Connectivity', 'Không có kết nối'],
  ok: ['OK', 'OK'],
  retry: ['Try again', 'Thử lại'],
  skip: ['Skip', 'Bỏ qua'],
  something_wrong: ['Please try again.', 'Vui lòng thử lại.'],
  sorry_somethingwrong: ['Could not complete your request.', 'Thao tác không thành công.'],
  token_expired: [
    'Your login session has expired. Please relogin.',
    'Phiên đăng nhập của bạn đã hết hiệu lực. Vui lòng đăng nhập lại.',
  ],
  vi: ['Vietnamese', 'Tiếng Việt'],
  you_not_have_permission_for_this_action: [
    'You not have permission for this action',
    'Bạn không có quyền thực hiện thao tác này',
  ],
});
