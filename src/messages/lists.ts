import { texts } from './catalogue';

/** Lists, choosers, filters and forms. */
export const Messages = texts({
  apply_filters: ['Apply Filters', 'Áp dụng'],
  branch: ['Branch', 'Chi nhánh'],
  call: ['Call', 'Gọi'],
  clear_filters: ['Clear Filters', 'Xóa bộ lọc'],
  delete_last_project_manager: [
    "You can't delete the last project manager",
    'Bạn không thể xóa người quản lý dự án cuối cùng',
  ],
  department: ['Department', 'Phòng ban'],
  do_you_want_to_delete: ['Do you want to delete {name}?', 'Bạn có muốn xóa {name} không?'],
  employees: ['Employee list', 'Danh sách nhân viên'],
  enter_text: ['Enter text', 'Nhập nội dung'],
  filter: ['Filter', 'Bộ lọc'],
  invited: ['Invited', 'Đã mời'],
  month: ['Month', 'Tháng'],
  name: ['Name', 'Tên'],
  no_employees: ['No employees yet', 'Chưa có nhân viên nào'],
  nobody_found: [
    'Nobody found. Try another search or filter.',
    'Không tìm thấy ai. Hãy thử từ khóa hoặc bộ lọc khác.',
  ],
  note: ['Note', 'Ghi chú'],
  ordinal_number: ['No', 'STT'],
  please_type: ['Please type', 'Vui lòng nhập'],
  position: ['Position', 'Chức vụ'],
  region: ['Region', 'Vùng'],
  reload: ['Reload', 'Tải lại'],
  request_list: ['Manage Requests', 'Quản lý yêu cầu'],
  request_type: ['Request type', 'Loại yêu cầu'],
  work_shift: ['Shifts', 'Ca làm việc'],
  year: ['Year', 'Năm'],
});
