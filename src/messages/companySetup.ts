import { texts } from './catalogue';

/** What founders tell about their company. */
export const Messages = texts({
  business_contact_email: ['Business contact email', 'Email liên hệ của doanh nghiệp'],
  company_name: ["Company's name", 'Tên công ty'],
  content_manage_tasks_efficiently: [
    'I want to manage tasks and workflow in the company',
    'Tôi muốn quản lý công việc và quy trình trong công ty',
  ],
  content_process_your_team_pay: [
    'I want to calculate the payroll for my business',
    'Tôi muốn tính lương cho doanh nghiệp của mình',
  ],
  content_save_time_scheduling: [
    "I want to know my team's availability, so I can create and share schedules",
    'Tôi muốn biết khi nào nhân viên rảnh để xếp và chia sẻ lịch làm việc',
  ],
  content_track_hours_worked: [
    'I want a record of when my team works, so I can pay them correctly',
    'Tôi muốn ghi lại giờ làm của nhân viên để trả lương chính xác',
  ],
  description_of_your_business: ['Description of your business', 'Lĩnh vực kinh doanh của bạn'],
  how_did_hear_hoxly: ['How did you hear about Hoxly?', 'Bạn biết đến Hoxly qua đâu?'],
  know_your_business: ['Help us get to know your business', 'Hãy cho chúng tôi biết về doanh nghiệp của bạn'],
  let_start: ["Let's start", 'Bắt đầu nào'],
  let_us_get_to_know_you: ['Let us get to know you', 'Hãy để chúng tôi hiểu bạn hơn'],
  manage_tasks_efficiently: ['Manage tasks efficiently', 'Quản lý công việc hiệu quả'],
  number_of_employees: ['Number of employees', 'Số lượng nhân viên'],
  other_reasons: ['I have other reasons...', 'Tôi có lý do khác...'],
  placeholder_business_name: ['Enter your business name', 'Nhập tên doanh nghiệp của bạn'],
  pls_enter_organization_name: ["Please enter your company's name", 'Vui lòng nhập tên công ty'],
  pls_enter_purpose_choose_Hoxly: [
    'Please choose what you want to use Hoxly for',
    'Vui lòng chọn mục đích sử dụng Hoxly',
  ],
  pls_select_industry: ['Please select your line of business', 'Vui lòng chọn lĩnh vực kinh doanh'],
  process_your_team_pay: ["Process your team's pay", 'Tính lương cho nhân viên'],
  question_hoxly: ['What brings you to Hoxly?', 'Điều gì đưa bạn đến với Hoxly?'],
  save_time_scheduling: ['Save time scheduling', 'Tiết kiệm thời gian xếp lịch'],
  track_hours_worked: ['Track hours worked', 'Theo dõi giờ làm việc'],
  workplace_exists: [
    'This workplace has been created. You find it in the list of your workplaces.',
    'Doanh nghiệp này đã được tạo. Bạn có thể tìm thấy trong danh sách doanh nghiệp của mình.',
  ],

  used_to_hoxly: ['Used Hoxly in the past', 'Đã từng dùng Hoxly'],
  recommend_from_friend: ['Recommended by a friend or colleague', 'Giới thiệu từ bạn bè hoặc đồng nghiệp'],
  recommend_from_business: ['Recommended by a business vendor', 'Đề xuất từ một nhà cung cấp doanh nghiệp'],
  review_blog: ['Read reviews or blog', 'Đọc các bài đánh giá hoặc blog'],
  saw_ad: ['Saw an ad about Hoxly', 'Đã thấy một quảng cáo về Hoxly'],
  search_internet: ['Searched the Internet', 'Đã tìm kiếm trên Internet'],
});
