import { setDeviceTimezone } from '../../../tests/deviceTimezone';
import { weekOf } from './weeks';

// Far enough behind the service that its Mondays still are Sundays here.
beforeAll(() => setDeviceTimezone('Pacific/Honolulu'));

test.each([
  ['2024-03-10', '10-2024', 'W10-2024', '2024-03-04', '2024-03-10'],
  ['2024-01-01', '1-2024', 'W1-2024', '2024-01-01', '2024-01-07'],
  ['2024-12-30 23:59:59', '1-2024', 'W1-2025', '2024-12-30', '2025-01-05'],
  ['2025-12-29', '1-2025', 'W1-2026', '2025-12-29', '2026-01-04'],
  ['2026-01-04', '1-2025', 'W1-2026', '2025-12-29', '2026-01-04'],
  ['2026-01-05', '2-2026', 'W2-2026', '2026-01-05', '2026-01-11'],
  ['2027-01-01', '53-2026', 'W53-2026', '2026-12-28', '2027-01-03'],
])('the week of %s is %s for the service and %s for people', (day, key, label, start_date, end_date) => {
  const week = weekOf(day);
  expect(week).toMatchObject({ key, label, start_date, end_date });
  expect(`${week.week_of_year}-${week.year}`).toBe(key);
  expect([week.days.length, week.days[0], week.days[6]]).toEqual([7, start_date, end_date]);
});
