import { act, renderHook } from '@testing-library/react-native';
import { useEdits } from './useEdits';

test('a form that stays open follows its record, also back to what it was before somebody saved', () => {
  const { result, rerender } = renderHook((name: string) => useEdits({ name }), { initialProps: 'An' });
  act(() => result.current.change({ name: 'Bình' }));
  act(() => result.current.edits.show?.({ shown: { name: 'Bình' }, changes: {} }));
  const shown = ['An', 'Bình', 'An'].map(name => {
    rerender(name);
    return result.current.values.name;
  });
  expect(shown).toEqual(['Bình', 'Bình', 'An']);
});
