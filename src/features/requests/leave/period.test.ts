import { describePeriod } from './period';

const day = { id: 1, from_date: '2026-12-31', to_date: '2026-12-31' };

test.each([
  ['several days', { type: 1, to_date: '2027-02-13' }, '31/12/2026', '13/02/2027', 45, 0],
  [
    'hours',
    { type: 2, start_time: '08:00', end_time: '12:30' },
    '08:00 31/12/2026',
    '12:30 31/12/2026',
    0,
    4,
  ],
  [
    'hours of a night',
    { type: 2, start_time: '22:00', end_time: '02:00' },
    '22:00 31/12/2026',
    '02:00 01/01/2027',
    0,
    4,
  ],
])('leave for %s says how long it is', (_, leave, from, to, days, hours) => {
  expect(describePeriod({ ...day, ...leave })).toEqual({ from, to, days, hours });
});
