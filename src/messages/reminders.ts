import { texts } from './catalogue';

export const Messages = texts({
  late_reminders: ['Reminders may come late', 'Nhắc nhở có thể đến muộn'],
  late_reminders_description: [
    'Allow {app} to set alarms in the phone’s settings, so that it reminds you of your shifts on time.',
    'Hãy cho phép {app} đặt báo thức trong cài đặt điện thoại để được nhắc ca làm đúng giờ.',
  ],
  remind_checkin: [
    'Your work shift will start at {start_hour}',
    'Ca làm của bạn sẽ bắt đầu lúc {start_hour}',
  ],
  remind_checkin_title: ['{name}: {start_hour} - {end_hour}', '{name}: {start_hour} - {end_hour}'],
  remind_checkout: ['Your work shift ended at {end_hour}', 'Ca làm của bạn đã kết thúc lúc {end_hour}'],
  remind_checkout_title: ['{name}: {start_hour} - {end_hour}', '{name}: {start_hour} - {end_hour}'],
});
