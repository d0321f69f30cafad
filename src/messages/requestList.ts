import { texts } from './catalogue';

/** The list of requests, and the choice of a new one. */
export const Messages = texts({
  approved_before: [
    'Approved by you, and waiting for your next approval',
    'Bạn đã chấp thuận, đang chờ bạn duyệt cấp tiếp theo',
  ],
  confirm_approve_request: [
    'Do you want to approve {total, plural, one {it} other {them}}?',
    'Bạn có muốn Chấp thuận {total, plural, =1 {yêu cầu này} other {các yêu cầu này}} không?',
  ],
  confirm_deny_request: [
    'Do you want to deny {total, plural, one {it} other {them}}?',
    'Bạn có muốn Từ chối {total, plural, =1 {yêu cầu này} other {các yêu cầu này}} không?',
  ],
  create_request: ['New request', 'Tạo yêu cầu'],
  changed_and_waiting: ['Changed, and still waiting', 'Đã thay đổi, vẫn đang chờ duyệt'],
  n_requests_done: ['{done} of {total} requests done', 'Đã xử lý {done} trên {total} yêu cầu'],
  not_as_seen: [
    'Some requests are no longer as you have seen them.',
    'Một số yêu cầu không còn như bạn đã thấy.',
  ],
  request_empty: ['Request list is empty', 'Danh sách yêu cầu trống'],
  request_error_list: ['Error occurred on these Requests:', 'Các yêu cầu sau bị lỗi:'],
  request_is_readonly: [
    'You do not have permission on this Request',
    'Bạn không có quyền thao tác trên yêu cầu này',
  ],
  withdrawn: ['Withdrawn', 'Đã rút lại'],
  you_selected_n_requests: [
    'You selected {total, plural, one {# request} other {# requests}}',
    'Bạn đã chọn {total} yêu cầu',
  ],
});
