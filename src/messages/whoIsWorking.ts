/*
 * Labels in English and Vietnamese about lateness, missed clockings and positions that nobody
 * shares.
 */
import { texts } from './catalogue';

export const Messages = texts({
  late: ['Late', 'Trễ giờ'],
  nobody_shares: ['Nobody shares their position now', 'Hiện không có ai chia sẻ vị trí'],
  not_clock_in_out: ['Not clocked in/out', 'Quên vào/ra ca'],
});
