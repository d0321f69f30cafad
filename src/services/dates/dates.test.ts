import { createCatalogue, setIntl } from '@/messages/catalogue';
import { setDeviceTimezone } from '../../../tests/deviceTimezone';
import {
  formatWithShopFormats,
  getOffsetTimezone,
  isDateValid,
  isTomorow,
  lastDayOfRecords,
  readServerTime,
  toServerTime,
} from '.';
import { setDateFormat, setTimeFormat } from './formats';

// On 10 March 2024, clocks in New York went from 2:00 straight to 3:00.
beforeAll(() => setDeviceTimezone('America/New_York'));
beforeEach(() => setIntl(createCatalogue('en')));

describe('workplace formats', () => {
  const afternoon = '2024-03-09 14:05:06';

  test.each([
    ['DD/MM/YYYY', 'HH:mm', 'DD/MM/YYYY HH:mm', '09/03/2024 14:05'],
    ['DD/MM/YYYY', 'HH:mm', 'YYYY-MM-DD', '09/03/2024'],
    ['DD/MM/YYYY', 'HH:mm', 'h:mm A', '14:05'],
    ['DD/MM/YYYY', 'HH:mm', 'DD/MM HH:mm:ss', '09/03 14:05'],
    ['MM/DD/YYYY', 'hh:mm a', 'dddd, DD-MM-YYYY', 'Saturday, 03/09/2024'],
    ['MM/DD/YYYY', 'hh:mm a', 'HH:mm A', '02:05 pm'],
    ['MM/DD/YYYY', 'hh:mm a', 'hh:mm a', '02:05 pm'],
    ['MM-DD-YYYY', 'hh:mm a', 'HH:mm:ss', '02:05 pm'],
    ['YYYY-MM-DD', 'hh:mm a', '[L at] L', 'L at 2024-03-09'],
    ['YYYY/MM/DD', 'HH:mm', 'll', '2024/03/09'],
    ['DD.MM.YYYY', 'HH:mm', 'HH:mm DD/MM/YYYY', '14:05 09.03.2024'],
    ['D MMM YYYY', 'HH:mm', 'DD.MM.YYYY', '9 Mar 2024'],
    ['D MMM YYYY', 'HH:mm', 'ddd, DD MMM YYYY', 'Sat, 09 Mar 2024'],
    ['DD/MM/YYYY', 'hh:mm a', 'MMDDYYYYHmmssa', '03092024140506pm'],
  ])('%s and %s write %s as %s', async (date, time, pattern, shown) => {
    await Promise.all([setDateFormat(date), setTimeFormat(time)]);
    expect(formatWithShopFormats(afternoon).format(pattern)).toBe(shown);
  });
});

test.each([
  ['what a clock showed', '2024-03-10 02:30:00', undefined, '10/03/2024 02:30'],
  ['a text in its pattern', '12-31-2024 11:59 PM', 'MM-DD-YYYY hh:mm A', '31/12/2024 23:59'],
  ['a text that names its offset', '2024-03-10T03:30:00Z', undefined, '09/03/2024 22:30'],
  ['an instant', new Date('2024-03-10T03:30:00Z'), undefined, '09/03/2024 22:30'],
  ['a date with a zone', readServerTime('2024-12-31 22:30:00', 'Asia/Tokyo'), undefined, '01/01/2025 00:30'],
])('%s is shown without being converted again', async (_, time, pattern, shown) => {
  await Promise.all([setDateFormat('DD/MM/YYYY'), setTimeFormat('HH:mm')]);
  expect(formatWithShopFormats(time, pattern).format('DD/MM/YYYY HH:mm')).toBe(shown);
});

test.each([
  ['2024-12-31 23:30:00', undefined, '2024-12-31 23:30'],
  ['2024-12-31 23:30:00', 'Asia/Tokyo', '2025-01-01 01:30'],
  ['2024-03-10 14:30:00', 'America/New_York', '2024-03-10 03:30'],
])("the service's %s shows in the zone %s as %s, and goes back as it came", (text, zone, shown) => {
  const time = readServerTime(text, zone);
  expect(time.format('YYYY-MM-DD HH:mm')).toBe(shown);
  expect(toServerTime(time)).toBe(text);
});

test('records may be of a day that the device has not reached yet, but never end before its own', () => {
  const now = new Date('2024-12-31T18:00:00Z');
  expect(['2024-12-31', '2025-01-02'].map(today => lastDayOfRecords(today, now))).toEqual([
    '2025-01-01',
    '2025-01-02',
  ]);
});

test.each([
  ['Asia/Ho_Chi_Minh', '2024-07-01', '+07:00'],
  ['America/New_York', '2024-01-01', '-05:00'],
  ['America/New_York', '2024-07-01', '-04:00'],
  ['Asia/Kathmandu', '2024-07-01', '+05:45'],
])('%s is on %s at %s', (zone, day, offset) => {
  expect(getOffsetTimezone(zone, new Date(day))).toBe(offset);
});

test.each([
  ['en', '2024-02-29', undefined, true],
  ['en', '2023-02-29', undefined, false],
  ['en', '29-02-2024', undefined, false],
  ['vi', '29-02-2024', undefined, true],
  ['vi', '9-2-2024', undefined, false],
  ['vi', '02:30', 'HH:mm', true],
  ['vi', '', undefined, false],
])('in %s, whether "%s" is a date in the pattern %s: %s', (locale, text, pattern, valid) => {
  setIntl(createCatalogue(locale));
  expect(isDateValid(text, pattern)).toBe(valid);
});

test.each([
  ['2024-12-31 23:59:00', '2024-12-31', ''],
  ['2025-01-01 00:30:00', '2024-12-31', 'next day'],
  [readServerTime('2024-12-31 22:30:00', 'Asia/Tokyo'), '2024-12-31', 'next day'],
  [undefined, '2024-12-31', ''],
  ['2025-01-01 00:30:00', undefined, ''],
])('%s on the working day %s is marked "%s"', (time, day, mark) => {
  expect(isTomorow(time, day)).toBe(mark);
});
