import { act, renderHook } from '@testing-library/react-native';
import { weekAfter, weekOf } from '@/services/dates/weeks';
import { returnToApp } from '../../tests/returnToApp';
import { setWallClock } from '../../tests/wallClock';
import { getToday } from './calendar/period';
import { useDaily } from './useToday';

const MINUTE = 60_000;
const monday = Date.parse('2027-01-11T08:00:00+07:00');
const leafBy = (days: number) => (week: ReturnType<typeof weekOf>) => weekAfter(week.start_date, days);

test.each([
  ['follows people into the next one', [], 600, '2027-01-11'],
  ['stays for who is at it past midnight, or away for a moment', [], 5, '2027-01-04'],
  ['stays once another one was chosen', [-7], 600, '2026-12-28'],
  ['is that of today for who has only looked at another one', [7, -7], 600, '2027-01-11'],
])('the week of a page %s', (_, leaves, awayMinutes, start_date) => {
  setWallClock(Date.parse('2027-01-10T23:59:00+07:00'));
  const { result } = renderHook(() => useDaily(() => weekOf(getToday())));
  for (const days of leaves) act(() => result.current[1](leafBy(days)));
  setWallClock(monday);
  act(() => returnToApp(awayMinutes * MINUTE));
  expect(result.current[0].start_date).toBe(start_date);
});

test('a week that was chosen ahead is that of today once it has come, and is followed by the next', () => {
  setWallClock(monday);
  const { result } = renderHook(() => useDaily(() => weekOf(getToday())));
  act(() => result.current[1](leafBy(7)));
  for (const day of ['2027-01-18', '2027-01-18', '2027-01-25']) {
    setWallClock(Date.parse(`${day}T08:00:00+07:00`));
    act(returnToApp);
    expect(result.current[0].start_date).toBe(day);
  }
});
