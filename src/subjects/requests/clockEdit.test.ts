import { nearest } from './clockEdit';

const [before, day, after] = ['2026-12-30', '2026-12-31', '2027-01-01'];

test.each([
  ['a clock-in before midnight', '23:50', [`${day} 00:00`], before],
  ['a clock-out after midnight', '00:10', [`${day} 22:00`], after],
  ['a time that was clocked on the way home', '06:00', [`${day} 18:30`, `${day} 06:00`], day],
  ['a time in a shift without a plan', '23:50', ['', ''], day],
])('%s falls on the day nearest to the shift', (_, time, known, expected) => {
  const clocks = [day, after, before].map(date => `${date} ${time}`);
  expect(nearest(clocks, known)).toBe(`${expected} ${time}`);
});
