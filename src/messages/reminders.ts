import { texts } from './catalogue';

export const Messages = texts({
  remind_checkin: [
    'Your work shift will start at {start_hour}',
    'Ca làm của bạn sẽ bắt đầu lúc {start_hour}',
  ],
  remind_checkin_title: ['{name}: {start_hour} - {end_hour}', '{name}: {start_hour} - {end_hour}'],
  remind_checkout: ['Your work shift ended at {end_hour}', 'Ca làm của bạn đã kết thúc lúc {end_hour}'],
  remind_checkout_title: ['{name}: {start_hour} - {end_hour}', '{name}: {start_hour} - {end_hour}'],
});
