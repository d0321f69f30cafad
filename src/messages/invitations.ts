import { texts } from './catalogue';

/** Letting people join by a link, and adding them from the phone's contacts. */
export const Messages = texts({
  all_request_approved: ['Nobody is waiting', 'Không có ai đang chờ'],
  already_decided: ['This had already been decided for {names}.', 'Trước đó đã có quyết định về {names}.'],
  approve_note: [
    'These people then become employees of your company.',
    'Sau khi được duyệt, những người này sẽ trở thành nhân viên của công ty.',
  ],
  close_shared_link: ['Close link', 'Đóng liên kết'],
  confirm_accept_requests: [
    'Do you want to accept {amount, plural, one {# request} other {# requests}}?',
    'Bạn có muốn duyệt {amount} yêu cầu không?',
  ],
  confirm_refuse_requests: [
    'Do you want to refuse {amount, plural, one {# request} other {# requests}}?',
    'Bạn có muốn từ chối {amount} yêu cầu không?',
  ],
  contact_added: ['Added', 'Đã thêm'],
  contact_failed: ['Not added', 'Chưa thêm được'],
  do_you_want_close_shared_link: [
    'Do you want to close this shared link?',
    'Bạn có muốn đóng liên kết này không?',
  ],
  generate_link: ['Generate link', 'Tạo liên kết'],
  invite_link: ['Invite link', 'Liên kết mời'],
  save_time_adding_team: [
    "Save time adding your team's details",
    'Tiết kiệm thời gian nhập thông tin nhân viên',
  ],
  select_contact: ['Select contact', 'Chọn liên hệ'],
  share_link: ['Share link', 'Chia sẻ liên kết'],
  simply_share_this_link: [
    'Simply share this link. People create their own accounts, and you approve each request.',
    'Chỉ cần chia sẻ liên kết này. Mọi người tự tạo tài khoản và bạn duyệt từng yêu cầu.',
  ],
});
