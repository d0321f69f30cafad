import { texts } from './catalogue';

/** Lengths of time. */
export const Messages = texts({
  x_hours: ['{hours} h', '{hours} giờ'],
  x_hours_minutes: ['{hours} h {minutes} min', '{hours} giờ {minutes} phút'],
  x_minutes: ['{minutes} min', '{minutes} phút'],
});
