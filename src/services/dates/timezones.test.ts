import { setDeviceTimezone } from '../../../tests/deviceTimezone';
import { dayjs } from './dayjs';

const HANOI = 'Asia/Ho_Chi_Minh';
const BERLIN = 'Europe/Berlin';

// New York skipped the hour from 2:00 on 10 March 2024. Berlin skipped it on 31 March, and had it twice on 27
// October.
describe.each([HANOI, 'America/New_York', 'UTC'])('on a device in %s', device => {
  beforeAll(() => setDeviceTimezone(device));

  test.each([
    ['2024-03-10 02:30:00', HANOI, '2024-03-10T02:30:00+07:00'],
    ['2024-03-31 02:30', BERLIN, '2024-03-31T03:30:00+02:00'],
    ['2024-10-27 02:30', BERLIN, '2024-10-27T02:30:00+02:00'],
    ['2024-12-31 23:59:59', 'America/St_Johns', '2024-12-31T23:59:59-03:30'],
    ['2024-03-10 08:00', 'Moon/Base', '2024-03-10T08:00:00+07:00'],
    ['2024-03-10 08:00', undefined, '2024-03-10T08:00:00+07:00'],
    ['soon', HANOI, ''],
  ])('%s in %s is %s', (text, zone, instant) => {
    expect(dayjs.tz(text, zone).format()).toBe(instant);
  });

  test('a text in a pattern needs no zone either', () => {
    expect(dayjs.tz('31/12/2024', 'DD/MM/YYYY', undefined).format()).toBe('2024-12-31T00:00:00+07:00');
  });

  test.each([
    ['2024-03-09T19:30:00Z', HANOI, '2024-03-10T02:30:00+07:00'],
    ['2024-10-27T00:30:00Z', BERLIN, '2024-10-27T02:30:00+02:00'],
    ['2024-10-27T01:30:00Z', BERLIN, '2024-10-27T02:30:00+01:00'],
  ])('%s shows in %s as %s, and stays the same instant', (instant, zone, shown) => {
    const time = dayjs(instant).tz(zone);
    expect(time.format()).toBe(shown);
    expect(time.toISOString()).toBe(dayjs(instant).toISOString());
    expect(time.diff(instant)).toBe(0);
  });

  const eve = () => dayjs.tz('2024-03-30 08:00', BERLIN);
  const change = () => dayjs.tz('2024-03-31 12:00', BERLIN);
  const newYearsEve = () => dayjs.tz('2024-12-31 20:00', HANOI);

  test.each([
    ['a day later', () => eve().add(1, 'day'), '2024-03-31T08:00:00+02:00'],
    ['24 hours later', () => eve().add(24, 'hours'), '2024-03-31T09:00:00+02:00'],
    ['the start of a short day', () => change().startOf('day'), '2024-03-31T00:00:00+01:00'],
    ['its end', () => change().endOf('day'), '2024-03-31T23:59:59+02:00'],
    ['another hour of it', () => change().hour(1), '2024-03-31T01:00:00+01:00'],
    ['the end of a week across years', () => newYearsEve().endOf('isoWeek'), '2025-01-05T23:59:59+07:00'],
    ['the same clock elsewhere', () => newYearsEve().tz(BERLIN, true), '2024-12-31T20:00:00+01:00'],
  ])('finds %s', (_, time, expected) => {
    expect(time().format()).toBe(expected);
  });

  test('days are compared in the zone of the date', () => {
    expect(newYearsEve().isSame('2024-12-31T16:30:00Z', 'day')).toBe(true);
    expect(newYearsEve().isSame('2024-12-31T17:30:00Z', 'day')).toBe(false);
  });
});
