import { toDays } from './events';

const leave = { eventType: 'onleave', user_id: 7 } as const;
const year = ['2024-01-01', '2024-12-31'] as const;
const trip = { eventType: 'business-trip', user_id: 7 } as const;

test.each([
  ['until the evening', { ...leave, from_date: '2024-03-01 08:00', to_date: '2024-03-03 17:00' }, '01 02 03'],
  [
    'until an earlier hour',
    { ...leave, from_date: '2024-03-01 08:00', to_date: '2024-03-03 07:00' },
    '01 02',
  ],
  [
    'in whole days',
    { ...leave, from_date: '2024-03-01 00:00:00', to_date: '2024-03-03 00:00:00' },
    '01 02 03',
  ],
  ['for one whole day', { ...leave, from_date: '2024-03-01', to_date: '2024-03-01' }, '01'],
  ['until midnight', { ...trip, from_time: '2024-03-01 08:00', to_time: '2024-03-02 00:00' }, '01'],
  ['on a day without a time', { ...trip, from_time: '', from_date: '2024-03-01' }, '01'],
  ['without an end', { ...trip, from_time: '2024-03-01 08:00' }, '01'],
  ['until a time of the day', { ...trip, from_time: '2024-03-01 08:00', end_time: '17:00' }, '01'],
])('who is away %s is away on the right days', (_, event, days) => {
  expect([...toDays([event], year).keys()].join(' ')).toBe(days.replaceAll(/\d\d/g, '2024-03-$&'));
});

test('a day lists each person once for each reason, and what takes several days without times', () => {
  const half = { ...leave, from_date: '2024-03-02 13:00', to_date: '2024-03-02 17:00' };
  const long = { ...trip, from_time: '2024-02-28 08:00', to_time: '2024-03-02 17:00' };
  const days = toDays([half, long, half, long], year);
  expect(days.get('2024-03-02')).toMatchObject([
    { eventType: 'business-trip', isAllDay: true },
    { eventType: 'onleave', isAllDay: false },
  ]);
  expect([...days.keys()]).toEqual(['2024-02-28', '2024-02-29', '2024-03-01', '2024-03-02']);
});

test('a leave for good is listed on the loaded days only', () => {
  const forGood = { ...leave, from_date: '1900-01-01', to_date: '9999-12-31' };
  const days = toDays([forGood], ['2024-02-28', '2024-03-01']);
  expect([...days.keys()]).toEqual(['2024-02-28', '2024-02-29', '2024-03-01']);
  expect(days.get('2024-03-01')).toMatchObject([{ isAllDay: true }]);
});
