import { act, renderHook } from '@testing-library/react-native';
import { useLoad } from './useLoad';

test('an answer from before a change does not undo it', async () => {
  let answer = (_: string) => {};
  const load = () =>
    new Promise<string>(resolve => {
      answer = resolve;
    });
  const { result } = renderHook(() => useLoad(load, 'rule'));
  await act(async () => answer('Old'));
  act(() => result.current.retry());
  act(() => result.current.put('New'));
  await act(async () => answer('Old'));
  expect(result.current).toMatchObject({ data: 'New', isLoading: false });
});

test('of two changes at once, neither undoes the other', async () => {
  const { result } = renderHook(() => useLoad(async () => ['An', 'Bình', 'Châu'], 'staff'));
  await act(async () => {});
  act(() => {
    for (const name of ['An', 'Châu']) result.current.change(staff => staff.filter(one => one !== name));
  });
  expect(result.current.data).toEqual(['Bình']);
});

test('a change that was sent before the load began anew neither stops it for good nor lands elsewhere', async () => {
  const useMonth = (month: string) => useLoad(async () => `${month} as loaded`, month);
  const { result, rerender } = renderHook(useMonth, { initialProps: 'May' });
  await act(async () => {});
  const { put } = result.current;
  act(() => result.current.retry());
  act(() => put('May as confirmed'));
  await act(async () => {});
  expect(result.current).toMatchObject({ data: 'May as confirmed', isLoading: false });
  rerender('June');
  act(() => put('May as confirmed'));
  await act(async () => {});
  expect(result.current).toMatchObject({ data: 'June as loaded', isLoading: false });
});
