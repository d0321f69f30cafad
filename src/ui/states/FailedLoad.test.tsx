import { act, render } from '@testing-library/react-native';
import { connectivity } from '@/platform/network/connectivity';
import { SETTLED_MS } from '../useReconnection';
import { FailedLoad } from './FailedLoad';

test('who comes back before the network does needs no press to see what is new', () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(connectivity, 'onChange');
  const retry = jest.fn();
  const { unmount } = render(<FailedLoad isRow error={new Error('Network request failed')} retry={retry} />);
  const report = (type: string) => act(() => listen.mock.calls[0]?.[0](type));
  report('none');
  jest.advanceTimersByTime(SETTLED_MS);
  expect(retry).not.toHaveBeenCalled();
  report('wifi');
  jest.advanceTimersByTime(SETTLED_MS);
  expect(retry).toHaveBeenCalledTimes(1);
  // They were faster.
  report('cellular');
  unmount();
  jest.advanceTimersByTime(SETTLED_MS);
  expect(retry).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
