import { texts } from './catalogue';

/** Puts somebody on a shift of one day, or offers the shift to many. */
export const Messages = texts({
  auto: ['Automatic', 'Tự động'],
  manual: ['Manual', 'Thủ công'],
  open_shift: ['Open shift', 'Ca mở'],
  pls_select_employee: ['Please select an employee.', 'Vui lòng chọn nhân viên.'],
  publish_type: ['Publishing', 'Loại công bố'],
  regular_shift: ['Regular shift', 'Ca thường'],
  working_shift: ['Working shift', 'Ca làm việc'],
});
