import { texts } from './catalogue';

/** The list of employees and their forms. */
export const Messages = texts({
  add_employee: ['Add employee', 'Thêm nhân viên'],
  add_employee_form__identification: ['ID', 'Mã nhân viên'],
  add_from_contact: ['Add from contacts', 'Thêm từ danh bạ'],
  birthday_placeholder: ['Example: 15-09-1982', 'Ví dụ: 15-09-1982'],
  connect_server_error: [
    'Something went wrong while connecting to the server. Please try again.',
    'Có lỗi xảy ra khi kết nối tới máy chủ. Vui lòng thử lại.',
  ],
  create_employee_success: ['Employee added', 'Tạo nhân viên thành công'],
  delete_employee: ['Delete employee', 'Xóa nhân viên'],
  delete_employee_success: ['Employee deleted', 'Xóa nhân viên thành công'],
  delete_failed: ['Delete failed!', 'Xóa không thành công!'],
  delete_todo: ['Are you sure you want to delete this item?', 'Bạn có chắc chắn muốn xóa mục này không?'],
  details: ['Details', 'Thông tin chi tiết'],
  devices: ['Devices', 'Thiết bị'],
  full_name_placeholder: ['Example: John Smith', 'Ví dụ: Nguyễn Văn An'],
  group_access: ['Access group', 'Nhóm quyền'],
  invitation_resent: ['Invitation sent again', 'Đã gửi lại lời mời'],
  invite_again: ['Invite again', 'Mời lại'],
  invite_by_link: ['Invite by link', 'Mời qua liên kết'],
  invite_link_request_count: [
    '{n, plural, one {# invite link request} other {# invite link requests}}',
    '{n} yêu cầu tham gia qua liên kết',
  ],
  invite_link_requests: ['Invite link requests', 'Yêu cầu tham gia qua liên kết'],
  list_informations: ['Information', 'Thông tin'],
  no_login_devices: ['No login devices', 'Chưa có thiết bị đăng nhập'],
  pending_request: ['Pending approval', 'Đang chờ duyệt'],
  pls_enter_fullname: ['Please enter the full name', 'Vui lòng nhập vào Họ và tên'],
  update_employee_success: ['Employee information updated', 'Cập nhật thông tin nhân viên thành công'],
  wait_for_accept: [
    'Waiting for this employee to accept the invitation',
    'Đang chờ nhân viên này chấp nhận lời mời',
  ],
});
