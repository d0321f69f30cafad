import { texts } from './catalogue';

export const Messages = texts({
  late: ['Late', 'Trễ giờ'],
  not_clock_in_out: ['Not clocked in/out', 'Quên vào/ra ca'],
});
