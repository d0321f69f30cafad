import { createCatalogue, setIntl } from '@/messages/catalogue';
import { setDeviceTimezone } from '../../../tests/deviceTimezone';
import { formatDate, getHumanDay, taskHumanDate } from './dayLabels';
import { setTimeFormat } from './formats';

const language = (locale: string) => setIntl(createCatalogue(locale));

const thursday = '2025-01-02';
beforeAll(() => setDeviceTimezone('Asia/Ho_Chi_Minh'));
beforeEach(() => setTimeFormat('HH:mm'));

test.each([
  ['2025-01-02 00:01:00', ['00:01', '00:01'], ['00:01', '00:01']],
  ['2025-01-01 23:59:00', ['Yesterday', 'Wednesday'], ['Hôm qua', 'Thứ tư']],
  ['2024-12-30 00:00:01', ['Monday', 'Monday'], ['Thứ hai', 'Thứ hai']],
  ['2024-12-29 23:59:59', ['29/12/2024', '29 Dec'], ['29/12/2024', '29/12']],
  ['2025-01-01T16:59:59Z', ['Yesterday', 'Wednesday'], ['Hôm qua', 'Thứ tư']],
])('%s is labelled on a Thursday', (time, english, vietnamese) => {
  for (const [locale, labels] of Object.entries({ en: english, vi: vietnamese })) {
    language(locale);
    expect([formatDate(time, thursday), getHumanDay(time, thursday)]).toEqual(labels);
  }
});

test("the service's times are seen from the device's zone", () => {
  setDeviceTimezone('America/New_York');
  language('en');
  expect(formatDate('2025-01-02 00:01:00', '2025-01-01')).toBe('12:01');
  setDeviceTimezone('Asia/Ho_Chi_Minh');
});

const today = '2025-01-02 17:30:00';
const later = '2025-01-03 00:00:00';
const start_date = '2024-12-31';

test.each([
  ['on a card', { deadline: today, start_date }, false, '5:30 PM'],
  ['on a card, later', { deadline: later }, false, '03 Jan'],
  ['in a row', { deadline: today }, true, 'Today'],
  ['in a row, at a time', { deadline: today, deadline_time: '17:30' }, true, '17:30'],
  ['in a row, later', { deadline: later, deadline_time: '00:00' }, true, '03 Jan'],
  ['in a row, from a start on', { deadline: today, start_date }, true, '31 Dec - 02 Jan'],
  ['with dates that nobody can read', { deadline: 'soon', start_date: 'now' }, true, ''],
])('a task %s tells when it is due', (_, task, isShort, label) => {
  language('en');
  expect(taskHumanDate(task, isShort, thursday)).toBe(label);
});
