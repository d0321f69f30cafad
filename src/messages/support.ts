import { texts } from './catalogue';

/** Support tickets: the problems to choose from, and what helps against them. */
export const Messages = texts({
  calendar: ['Calendar', 'Lịch'],
  check_your_location_on_map: ['Check your position on the map', 'Kiểm tra vị trí của bạn trên bản đồ'],
  do_not_show_shift: ['Shifts are not shown', 'Không hiển thị ca làm việc'],
  enable_disable_location: [
    'Turn location off and on again in the settings of your phone',
    'Tắt và bật lại dịch vụ vị trí trong cài đặt điện thoại',
  ],
  help_and_support: ['Help and support', 'Trợ giúp và hỗ trợ'],
  help_support_customer_care_description: [
    '{app_name} is always ready for your questions and suggestions.',
    '{app_name} luôn sẵn sàng lắng nghe câu hỏi và ý kiến đóng góp từ bạn.',
  ],
  not_creating_new_task: ['A new task can’t be created', 'Không tạo được công việc mới'],
  not_display_events_by_date: ['Events are not shown by date', 'Không hiển thị sự kiện theo ngày'],
  no_notification_received: ['No notifications arrive', 'Không nhận được thông báo'],
  notification: ['Notifications', 'Thông báo'],
  pls_describe_your_issue_in_detail: [
    'Please describe your problem in detail',
    'Vui lòng mô tả chi tiết vấn đề của bạn',
  ],
  pls_enter_problem_description: ['Please describe the problem', 'Vui lòng nhập mô tả sự cố'],
  pls_select_an_issue_below: ['What is your problem about?', 'Vui lòng chọn vấn đề bên dưới'],
  pls_select_the_primary_support_issue: [
    'Please choose what your problem is about',
    'Vui lòng chọn vấn đề cần hỗ trợ',
  ],
  pls_select_the_specific_support_issue: [
    'Please choose your problem',
    'Vui lòng chọn vấn đề cụ thể cần hỗ trợ',
  ],
  primary_support_issue: ['Area', 'Vấn đề cần hỗ trợ'],
  report_problem_add_image: ['Add pictures', 'Thêm hình ảnh'],
  report_problem_message: ['What went wrong?', 'Mô tả sự cố bạn gặp phải'],
  report_problem_success: ['Your report has been sent', 'Đã gửi báo cáo sự cố'],
  report_tracking_gps: ['Position tracking during a shift fails', 'Lỗi theo dõi vị trí trong ca làm việc'],
  request_filter_not_working: ['The request filter doesn’t work', 'Bộ lọc yêu cầu không hoạt động'],
  display_not_match_content_request: [
    'The content of a request is shown wrongly',
    'Nội dung yêu cầu hiển thị không đúng',
  ],
  restart_and_try_again: ['Restart your phone and try again', 'Khởi động lại điện thoại và thử lại'],
  specific_support_issue: ['Problem', 'Vấn đề cụ thể'],
  submitted_successfully: ['Sent', 'Gửi thành công'],
  submitted_successfully_description: [
    'Thank you! Our support team will contact you soon.',
    'Cảm ơn bạn! Bộ phận hỗ trợ sẽ sớm liên hệ với bạn.',
  ],
  tab_in_out_history: ['Time tracking', 'Chấm công'],
  task_other_problem: ['Another problem with tasks', 'Vấn đề khác về công việc'],
  tasks: ['Tasks', 'Công việc'],
  the_software_record_incorrect: ['The app records a wrong position', 'Ứng dụng ghi nhận sai vị trí'],
  try_solve_problem: ['Try to solve the problem like this:', 'Hãy thử khắc phục sự cố theo các cách sau:'],
  unable_approve_decline_request: [
    'A request can’t be approved or denied',
    'Không duyệt hoặc từ chối được yêu cầu',
  ],
  unable_send_request: ['A request can’t be sent', 'Không gửi được yêu cầu'],
  unable_to_create_news_rules: ['News or rules can’t be created', 'Không tạo được tin tức hoặc nội quy'],
  unable_to_update_tasks: ['Tasks can’t be updated', 'Không cập nhật được công việc'],
  unable_to_view_task_detail: ['The details of a task don’t open', 'Không xem được chi tiết công việc'],
});
