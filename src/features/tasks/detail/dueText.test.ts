/*
 * Pins down the wording of dueText for six combinations of start date, deadline date and time,
 * from nothing set to all three.
 */
import { dueText } from './dueText';

test.each([
  [{}, ''],
  [{ deadline_date: '2027-01-05' }, '05/01/2027'],
  [{ deadline_date: '2027-01-05', deadline_time: '20:00' }, '05/01/2027, 20:00'],
  [{ start_date: '2027-01-01', deadline_date: '2027-01-05', deadline_time: '20:00' }, '1 Jan - 5 Jan, 20:00'],
  [{ start_date: '2027-01-01' }, 'Start date: 1 Jan'],
  [{ deadline_time: '20:00' }, '20:00'],
])('the deadline %j reads "%s"', (due, text) => {
  expect(dueText(due)).toBe(text);
});
