import { texts } from './catalogue';

/** The work days of an employee, each shift with its clock times, and their correction. */
export const Messages = texts({
  attendance: ['Time Tracking history', 'Lịch sử chấm công'],
  building_calendar: ['Creating the schedule takes a few seconds…', 'Khởi tạo Lịch công sẽ mất vài giây…'],
  building_calendar_advice: [
    'Please press the refresh button above if the schedule doesn’t show yet.',
    'Vui lòng bấm Nút Làm mới bên trên nếu chưa thấy lịch công khởi tạo.',
  ],
  refresh: ['Refresh', 'Làm mới'],
  refresh_success: ['Refresh success!', 'Làm mới thành công!'],
});
