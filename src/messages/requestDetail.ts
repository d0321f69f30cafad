import { texts } from './catalogue';

/** The page of one request. */
export const Messages = texts({
  advance_detail: ['Show the advances', 'Chi tiết tạm ứng'],
  advance_money: ['Amount', 'Số tiền ứng'],
  advance_type: ['Type of advance', 'Loại tạm ứng'],
  approval_date: ['Approval date', 'Ngày duyệt'],
  bonus_money: ['Amount', 'Số tiền thưởng'],
  bonus_type: ['Type of bonus', 'Loại khen thưởng'],
  branch_overtime: ['Branch overtime', 'Chi nhánh tăng ca'],
  capture: ['Take a screenshot', 'Chụp màn hình'],
  checkin_time: ['Clock-in time', 'Giờ chấm vào ca'],
  checkout_time: ['Clock-out time', 'Giờ chấm ra ca'],
  clock_in_out: ['Clock in/out', 'Giờ vào/ra'],
  company_refund_employee_money: ['The company pays back', 'Công ty hoàn tiền cho nhân viên'],
  confirm_approve_request: [
    'Are you sure you want to approve this request?',
    'Bạn có chắc muốn Chấp thuận yêu cầu này?',
  ],
  confirm_cancel_request: [
    'Are you sure you want to delete this request?',
    'Bạn có chắc muốn Xoá yêu cầu này?',
  ],
  confirm_deny_request: [
    'Are you sure you want to deny this request?',
    'Bạn có chắc muốn Từ chối yêu cầu này?',
  ],
  copy_to_clipboard_success: ['Copied', 'Đã sao chép vào bộ nhớ tạm'],
  date_asked_chagne: ['Requested date', 'Ngày được yêu cầu đổi'],
  destinations: ['Destination', 'Điểm đến'],
  discipline_money: ['Amount', 'Số tiền phạt'],
  discipline_type: ['Type of discipline', 'Loại kỷ luật'],
  do_you_want_to_capture_screen: [
    'Take a screenshot and save it to your device?',
    'Chụp màn hình và lưu vào thiết bị của bạn?',
  ],
  employee_refund_company_money: ['The employee pays back', 'Nhân viên hoàn tiền cho công ty'],
  feedback: ['Feedback', 'Phản hồi'],
  hide_advance_detail: ['Hide the advances', 'Ẩn chi tiết tạm ứng'],
  meal_type: ['Type of meal', 'Loại suất ăn'],
  pick_up_point: ['Pick-up point', 'Điểm đón'],
  request_approved: ['The request has been approved', 'Yêu cầu đã được Chấp thuận'],
  request_deleted: ['The request has been deleted', 'Yêu cầu đã được Xoá'],
  request_denied: ['The request has been denied', 'Yêu cầu đã bị Từ chối'],
  serial: ['Request No', 'Mã đơn'],
  view_detail: ['View detail', 'Xem chi tiết'],
  work_day: ['Working day', 'Ngày làm việc'],
});
