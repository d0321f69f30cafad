/*
 * Checks that scaled lengths follow changes of the window's width until it reaches 480.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { useScale } from './useScale';

test('lengths follow the width of the window, up to that of a large phone', () => {
  const resize = (width: number) =>
    act(() => Dimensions.set({ window: { width, height: 800, scale: 2, fontScale: 1 } }));
  resize(375);
  const { result } = renderHook(useScale);
  expect(result.current(100)).toBe(50);
  resize(450);
  expect(result.current(100)).toBe(60);
  // 1920 is cut to 480, and 100 * 480 / 750 gives 64.
  resize(1920);
  expect(result.current(100)).toBe(64);
});
