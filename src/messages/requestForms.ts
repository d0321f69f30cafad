import { texts } from './catalogue';

/** The forms that create requests. */
export const Messages = texts({
  advance_list: ['Advances to settle', 'Danh sách tạm ứng'],
  collapse: ['Less', 'Thu gọn'],
  create_request_from_date_to_date: [
    'The requests from {fromDate} to {toDate} are being created. Please wait.',
    'Hệ thống đang tạo yêu cầu từ ngày {fromDate} đến ngày {toDate}. Vui lòng chờ.',
  ],
  decided_already: ['This request has been decided already.', 'Yêu cầu này đã được duyệt hoặc từ chối.'],
  more_detail: ['Add a break', 'Thêm giờ nghỉ'],
  payment_date: ['Payment date', 'Ngày thanh toán'],
  pls_enter: ['Please enter', 'Vui lòng nhập'],
  product_name: ['Product name', 'Tên sản phẩm'],
  product_price: ['Price', 'Đơn giá'],
  quit_date: ['Last working day', 'Ngày làm việc cuối cùng'],
  rest_end_at: ['Break until', 'Nghỉ đến'],
  rest_start_at: ['Break from', 'Nghỉ từ'],
  select_advance_list: ['Choose the advances', 'Chọn danh sách tạm ứng'],
  total_money: ['Total', 'Thành tiền'],
  update: ['Update', 'Cập nhật'],
  vehicle_type: ['Type of vehicle', 'Loại xe'],
});
