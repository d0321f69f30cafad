import { texts } from './catalogue';

/** The menu of reports, and the reports of the system. */
export const Messages = texts({
  age: ['Age', 'Độ tuổi'],
  chart_report: ['Chart', 'Biểu đồ'],
  clock_in_late_clock_out_early: ['Late clock in - Early clock out', 'Đi muộn - Về sớm'],
  coefficient: ['Coefficient', 'Hệ số công'],
  device_report: ['Device', 'Thiết bị'],
  labor_contract: ['Labor contract', 'Hợp đồng lao động'],
  list: ['List', 'Danh sách'],
  my_report: ['My reports', 'Báo cáo của tôi'],
  no_clock_in_out: ['No clock in/out', 'Không vào ca/ra ca'],
  qualification: ['Qualification', 'Trình độ'],
  report_of_employee: ["Employee's report", 'Báo cáo của nhân viên'],
  report_personel: ['Personnel', 'Nhân sự'],
  report_time: ['Time', 'Thời gian'],
  system_report: ['System reports', 'Báo cáo hệ thống'],
  working_hour: ['Working hours', 'Giờ công'],
});

/** What the dashboards of a company are about. The service names these texts by their ids. */
export const Sources = texts({
  employee: ['Employees', 'Nhân viên'],
  kpi: ['KPI', 'KPI'],
  payroll: ['Payroll', 'Bảng lương'],
  recruitment: ['Recruitment', 'Tuyển dụng'],
  request: ['Requests', 'Yêu cầu'],
  task: ['Tasks', 'Công việc'],
  timekeeping: ['Timekeeping', 'Chấm công'],
});

/** The dashboards that a company has built. */
export const Dashboards = texts({
  created_by: ['Created by {name}', 'Tạo bởi {name}'],
  employee_count: ['Employee count', 'Số lượng nhân viên'],
  favorite: ['Favorite', 'Yêu thích'],
  no_data_custom_chart: [
    'Continue using Hoxly to gain more data for this customized chart.',
    'Hãy tiếp tục sử dụng Hoxly để có thêm dữ liệu cho biểu đồ này.',
  ],
  request_count: ['Request count', 'Số lượng yêu cầu'],
  task_count: ['Task count', 'Số lượng công việc'],
  unknown: ['Unknown', 'Không xác định'],
});

/** Who works today, and how much was worked in the last days. */
export const Today = texts({
  beforer_yesterday: ['The day before', 'Hôm trước'],
  daily_working: ['Daily work', 'Làm việc hàng ngày'],
  late_checkin: ['Clocked in late', 'Check-in muộn'],
  not_checkin: ['Not clocked in', 'Không check-in'],
  on_shift: ['In a shift', 'Trong ca làm'],
  on_working: ['Who is working', 'Ai đang làm việc'],
  online: ['Online', 'Trực tuyến'],
  right_checkin: ['On time', 'Đúng giờ'],
  share_location: ['Sharing location', 'Chia sẻ vị trí'],
  tab_dashboard: ['Dashboard', 'Tổng quan'],
  three_day_ago: ['Three days ago', '3 ngày trước'],
  working_hour: ['Working time', 'Thời gian làm việc'],
  x_hours: ['{count} h', '{count} tiếng'],
});

/** The hours of a month or a year. */
export const Working = texts({
  by_month: ['By month', 'Theo tháng'],
  by_year: ['By year', 'Theo năm'],
  clockin_in_time: ['Clock in on time', 'Vào ca đúng giờ'],
  clockout_in_time: ['Clock out on time', 'Ra ca đúng giờ'],
  company: ['Company', 'Công ty'],
  GIOCONG_THUCTE: ['Work hours', 'Giờ công thực tế'],
  GIOCONG_TIEUCHUAN: ['Scheduled hours', 'Giờ công tiêu chuẩn'],
  in_time: ['On time', 'Đúng giờ'],
  late_hours: ['Late clock in', 'Số giờ đi muộn'],
  overview: ['Overview', 'Tổng quan'],
  rank: ['Rank', 'Xếp hạng'],
  soon_hours: ['Early clock out', 'Số giờ về sớm'],
  working_hour_of_department: ['Department working hours', 'Giờ công của phòng ban'],
  working_report: ['Working Report', 'Báo cáo làm việc'],
});
