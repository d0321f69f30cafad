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
  working_hour: ['Working hour', 'Giờ công'],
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
