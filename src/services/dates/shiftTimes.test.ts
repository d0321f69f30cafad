import { createCatalogue, setIntl } from '@/messages/catalogue';
import { setDeviceTimezone } from '../../../tests/deviceTimezone';
import { setTimeFormat } from './formats';
import { formatShiftHours, formatShiftTime, inBrackets, isOtherTimezone, nameZone } from './shiftTimes';

const readHours = (...shown: Parameters<typeof formatShiftHours>) =>
  formatShiftHours(...shown).replace(/\s+/g, ' ');

beforeEach(async () => {
  setIntl(createCatalogue('en'));
  await setTimeFormat('HH:mm');
});

// New York skipped the hour from 2:00 on 10 March 2024, and had the one from 1:00 twice on 3 November. Berlin
// skipped it on 31 March.
describe.each(['Asia/Ho_Chi_Minh', 'America/New_York', 'Pacific/Kiritimati'])('on a device in %s', device => {
  beforeAll(() => setDeviceTimezone(device));

  test.each([
    ['without a zone of its own', undefined, '2024-03-10', '02:30:00', '06:00:00', '02:30 - 06:00'],
    ['with an empty zone', '', '2024-12-31', '23:30:00', '23:59:59', '23:30 - 23:59'],
    ['in Tokyo', 'Asia/Tokyo', '2024-12-31', '20:00:00', '22:00:00', '22:00 - 00:00 next day'],
    ['in Tokyo, after midnight', 'Asia/Tokyo', '2025-01-01', '00:30:00', '06:00:00', '02:30 - 08:00'],
    ['in Kathmandu', 'Asia/Kathmandu', '2024-07-01', '09:00:00', '17:15:00', '07:45 - 16:00'],
    ['in Berlin, in winter', 'Europe/Berlin', '2024-03-30', '15:00:00', '23:00:00', '09:00 - 17:00'],
    ['in Berlin, in summer', 'Europe/Berlin', '2024-03-31', '15:00:00', '23:00:00', '10:00 - 18:00'],
  ])('a shift %s shows its own hours', (_, timezone, working_day, start, end, shown) => {
    const times = { start_time: `${working_day} ${start}`, end_time: `${working_day} ${end}` };
    expect(readHours({ ...times, timezone, working_day })).toBe(shown);
  });

  test.each([
    ['2024-03-11 03:00:00', 'America/New_York', '2024-03-10', '16:00'],
    ['2024-03-10 14:00:00', 'America/New_York', '2024-03-10', '03:00'],
    ['2024-11-03 13:30:00', 'America/New_York', '2024-11-03', '01:30'],
    ['2024-03-01 12:00:00', 'America/New_York', '2024-02-28', '00:00 next day'],
    ['2024-03-01 00:00:00', undefined, '2024-02-29', '00:00 next day'],
    ['2024-02-29 23:59:59', undefined, '2024-02-29', '23:59'],
    ['2024-02-29 23:50:00', undefined, '2024-03-01', '23:50 previous day'],
  ])('%s in %s on the working day %s is %s', (time, timezone, working_day, shown) => {
    expect(formatShiftTime(time, { timezone, working_day })).toBe(shown);
  });
});

test('the hours of a shift stay on one line', () => {
  const hours = formatShiftHours({ start_time: '2024-05-01 12:00', end_time: '2024-05-01 17:00' });
  // Lines end after blanks, and after a dash unless what follows is joined to it.
  expect(hours.split(/ |-(?!\ufeff)/)).toHaveLength(1);
  const night = formatShiftHours({ start_time: '2024-05-01 22:00', end_time: '2024-05-02 06:00' });
  expect(inBrackets(night).split(' ')).toHaveLength(1);
});

test('recorded times take the place of the planned ones, and a missing one shows', async () => {
  const shift = { working_day: '2024-05-01', start_time: '2024-05-01 22:00', end_time: '2024-05-02 06:00' };
  await setTimeFormat('hh:mm a');
  expect(readHours(shift)).toBe('10:00 pm - 06:00 am next day');
  expect(readHours({ ...shift, working_day: undefined })).toBe('10:00 pm - 06:00 am next day');
  expect(readHours(shift, '2024-05-01 21:58:41', '')).toBe('09:58 pm - --:--');
  setIntl(createCatalogue('vi'));
  await setTimeFormat('HH:mm');
  expect(readHours(shift)).toBe('22:00 - 06:00 HS');
});

test('a zone is named with its offset at the time, and counts as another one only while clocks differ', () => {
  setDeviceTimezone('Europe/London');
  const [winter, summer] = [new Date('2024-01-15'), new Date('2024-07-15')];
  expect(nameZone('America/New_York', winter)).toBe('America/New_York (GMT-05:00)');
  expect(nameZone('America/New_York', '2024-07-15 20:00:00')).toBe('America/New_York (GMT-04:00)');
  expect(nameZone('', summer)).toBe('Asia/Ho_Chi_Minh (GMT+07:00)');
  expect([winter, summer].map(now => isOtherTimezone('Africa/Accra', now))).toEqual([false, true]);
  expect(isOtherTimezone(undefined, winter)).toBe(true);
  // A shift may have no time planned.
  expect(nameZone('Asia/Tokyo', null)).toBe('Asia/Tokyo (GMT+09:00)');
});
