import { texts } from './catalogue';

/** The calendar of interviews, birthdays, business trips and leave. */
export const Messages = texts({
  _more: ['more', 'nữa'],
  birthday_event: ['Birthday', 'Sinh nhật'],
  day: ['Day', 'Ngày'],
  month: ['Month', 'Tháng'],
  no_events: ['No event', 'Không có sự kiện'],
  schedule_interviews: ['Interviews', 'Phỏng vấn'],
  sort_business_trip: ['Business trip', 'Công tác'],
  week: ['Week', 'Tuần'],
});
