import { act, renderHook } from '@testing-library/react-native';
import { useShiftChoice } from './useShiftChoice';

test('a branch without the chosen shift shows its first one, and the choice holds where it is offered', () => {
  const offers = { 1: ['DAY', 'NIGHT'], 2: ['SPLIT', 'DAY'] };
  const { result, rerender } = renderHook(({ id }: { id: 1 | 2 }) => useShiftChoice(id, offers[id]), {
    initialProps: { id: 1 },
  });
  act(() => result.current.show(['NIGHT']));
  expect(result.current).toMatchObject({ shown: ['NIGHT'], current: 'NIGHT' });
  rerender({ id: 2 });
  expect(result.current).toMatchObject({ shown: ['SPLIT', 'DAY'], current: 'SPLIT' });
  rerender({ id: 1 });
  expect(result.current.current).toBe('NIGHT');
});
