import { texts } from './catalogue';

/** The pages on which a new company gets its branches, departments, positions, people and first shift. */
export const Messages = texts({
  active_in: ['Active in', 'Áp dụng vào'],
  add_branch: ['Add Branch', 'Thêm chi nhánh'],
  add_your_branch: ['Add your branch', 'Thêm chi nhánh của bạn'],
  add_your_department: ['Add your department', 'Thêm phòng ban của bạn'],
  add_your_own: ['Add your own', 'Tự thêm'],
  add_your_position: ['Add your position', 'Thêm chức vụ của bạn'],
  all_sorted: ['All sorted!', 'Hoàn tất!'],
  branch_name: ['Branch name', 'Tên chi nhánh'],
  email_option: ['Email (optional)', 'Email (không bắt buộc)'],
  just_one: ['Just one', 'Chỉ một'],
  more_details: ['More details', 'Thêm thông tin'],
  multiple: ['Several', 'Nhiều chi nhánh'],
  notifi_add_employee: ['Please add at least one employee', 'Vui lòng thêm ít nhất một nhân viên'],
  phone_option: ['Phone number (optional)', 'Số điện thoại (không bắt buộc)'],
  please_select_department: ['Please select a department', 'Vui lòng chọn phòng ban'],
  pls_choose_date: ['Please choose the working days', 'Vui lòng chọn ngày làm việc'],
  pls_choose_time: ['Please choose the working hours', 'Vui lòng chọn giờ làm việc'],
  pls_fill_complete_branch_info: [
    'Please fill in the name and the address of each branch',
    'Vui lòng nhập đầy đủ tên và địa chỉ của từng chi nhánh',
  ],
  pls_select_position: ['Please select a position', 'Vui lòng chọn chức vụ'],
  select_access_group: ['Choose an access group', 'Chọn nhóm quyền'],
  you_set_up_hoxly: ['You are set up to use Hoxly', 'Bạn đã sẵn sàng sử dụng Hoxly'],

  title_page1_hoxly: [
    'Hoxly adapts to the way your business is organized',
    'Hoxly thiết lập dữ liệu phù hợp với mô hình của bạn',
  ],
  description_page_1: [
    'We will set up your branches, departments and positions.',
    'Chúng ta sẽ tạo chi nhánh, phòng ban và chức vụ.',
  ],
  description2_page_1: [
    'Pick what is offered, or type your own.',
    'Bạn có thể chọn mục có sẵn hoặc tự nhập.',
  ],
  organization_title_1: ['How many branches do you have?', 'Bạn có bao nhiêu chi nhánh?'],
  organization_description_1: [
    'Each branch can be a place where employees clock in.',
    'Mỗi chi nhánh có thể là một nơi để nhân viên chấm công.',
  ],
  organization_title_2: [
    'Confirm the names and addresses of your branches',
    'Xác nhận tên và địa chỉ các chi nhánh',
  ],
  organization_description_2: [
    'Enter some of your branches. You need not add all of them now; two are enough.',
    'Hãy nhập một vài chi nhánh. Bạn không cần thêm tất cả ngay bây giờ, hai chi nhánh là đủ.',
  ],
  organization_title_3: ['Now choose your departments', 'Hãy chọn các phòng ban'],
  organization_description_3: [
    'They should match how your business is organized today, and can be teams such as security, warehouse or call center.',
    'Phòng ban nên khớp với cách tổ chức hiện tại của doanh nghiệp, có thể là các nhóm như bảo vệ, kho hoặc tổng đài.',
  ],
  organization_title_4: ['Now choose your positions', 'Hãy chọn các chức vụ'],
  organization_description_4: [
    'Positions can be job roles such as manager, receptionist or sales.',
    'Chức vụ có thể là vai trò công việc như quản lý, lễ tân hoặc bán hàng.',
  ],
  organization_title_5: ['Add employees', 'Thêm nhân viên'],
  organization_description_5: [
    'Add some employees to get to know all of Hoxly. We will show you how to track their hours.',
    'Thêm vài nhân viên để trải nghiệm đầy đủ Hoxly. Chúng tôi sẽ chỉ bạn cách theo dõi giờ làm của họ.',
  ],
  organization_title_6: ['Create your work schedule', 'Tạo lịch làm việc'],
  organization_description_6: [
    'Choose the days and hours that your company works. Weekly overtime depends on them.',
    'Chọn ngày và giờ làm việc của công ty. Giờ làm thêm trong tuần được tính theo đó.',
  ],
  organization_title_7: ['Recording working hours', 'Ghi nhận giờ làm việc'],
  organization_description_7: [
    'Employees install the Hoxly app on their own phones. It records where they clock in and out of their shifts.',
    'Nhân viên cài ứng dụng Hoxly trên điện thoại của mình. Ứng dụng ghi lại nơi họ vào ca và ra ca.',
  ],
  organization_title_8: ['How it works', 'Cách hoạt động'],
  organization_description_8: [
    'When employees finish a shift, a timesheet is made for you to approve.',
    'Khi nhân viên kết thúc ca, bảng công sẽ được tạo để bạn duyệt.',
  ],

  director: ['Director', 'Ban giám đốc'],
  hr: ['Human Resources', 'Nhân sự'],
  marketing: ['Marketing', 'Marketing'],
  sales: ['Sales', 'Kinh doanh'],
  it: ['IT', 'IT'],
  ceo: ['CEO', 'Giám đốc điều hành'],
  admin: ['Administrator', 'Quản trị viên'],
  supervisor: ['Supervisor', 'Giám sát'],
  manager: ['Manager', 'Quản lý'],
  employee: ['Employee', 'Nhân viên'],
});
