import { createCatalogue, setIntl } from '@/messages/catalogue';
import { formatCountedHours, formatTaskHours } from './countedTimes';

beforeAll(() => setIntl(createCatalogue('vi')));

const night = {
  id: 1,
  working_day: '2027-03-13',
  start_time: '2027-03-13 22:00:00',
  end_time: '2027-03-14 06:00:00',
  checkin_time: '2027-03-13 21:58:00',
  checkout_time: '',
};

test.each([
  ['as clocked and, where nothing is clocked, as planned', {}, '21:58 - 06:00 HS'],
  ['as planned while nobody has taken it', { is_open_shift_row: 1 }, '22:00 - 06:00 HS'],
  [
    'on the clocks of its own zone, which go forward at two',
    {
      timezone: 'America/New_York',
      working_day: '2027-03-14',
      checkin_time: '2027-03-14 13:00:00',
      checkout_time: '2027-03-14 15:00:00',
    },
    '01:00 - 04:00',
  ],
])('a shift counts %s', (_, change, hours) => {
  expect(formatCountedHours({ ...night, ...change }).replaceAll('\u00a0', ' ')).toBe(hours);
});

test('a task counts from the midnight of the working day, and is marked like its shift', () => {
  const task = { start_hour: 22, start_min: 30, end_hour: 25, end_min: 30 };
  expect(formatTaskHours(task, night)).toBe('22:30 - 01:30 HS');
});
