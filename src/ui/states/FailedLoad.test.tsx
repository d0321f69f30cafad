import { act, render } from '@testing-library/react-native';
import { connectivity } from '@/platform/network/connectivity';
import { frames } from '../frames';
import { SETTLED_MS } from '../useReconnection';
import { FailedLoad } from './FailedLoad';
import { FailedReload } from './FailedReload';

test.each([
  ['what is new', (retry: () => void) => <FailedLoad isRow error={undefined} retry={retry} />],
  ['a screen whose script was missing', (retry: () => void) => <frames.Failed retry={retry} />],
])('who comes back before the network does needs no press to see %s', (_, draw) => {
  jest.useFakeTimers();
  const listen = jest.spyOn(connectivity, 'onChange');
  const retry = jest.fn();
  const { unmount } = render(draw(retry));
  const report = (type: string) => act(() => listen.mock.lastCall?.[0](type));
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

test('what may lack a change is loaded again less and less often while it fails', () => {
  jest.useFakeTimers();
  const retry = jest.fn();
  const draw = () => <FailedReload error={new Error('Network request failed')} retry={retry} />;
  const { rerender, unmount } = render(draw());
  const triesWithin = (ms: number) => {
    retry.mockClear();
    jest.advanceTimersByTime(ms);
    return retry.mock.calls.length;
  };
  expect([triesWithin(900), triesWithin(200), triesWithin(60_000)]).toEqual([0, 1, 0]);
  rerender(draw());
  expect([triesWithin(1_900), triesWithin(200)]).toEqual([0, 1]);
  rerender(draw());
  unmount();
  expect(triesWithin(60_000)).toBe(0);
  jest.useRealTimers();
});
