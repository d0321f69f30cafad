import { renderHook } from '@testing-library/react-native';
import { useRefresh } from '@/records/refresh';
import { returnToApp } from '../../tests/returnToApp';
import { keepFresh } from './keepFresh';

test('what is open loads again for who was away for long, and at midnight, but not after a short look elsewhere', () => {
  jest.useFakeTimers({ now: Date.parse('2027-01-05T23:59:00+07:00') });
  const load = jest.fn();
  renderHook(() => useRefresh(load));
  const stop = keepFresh();
  returnToApp(10_000);
  expect(load).toHaveBeenCalledTimes(0);
  returnToApp();
  expect(load).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(58_000);
  expect(load).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(5_000);
  expect(load).toHaveBeenCalledTimes(2);
  stop();
  jest.useRealTimers();
});
