import { act, render } from '@testing-library/react-native';
import { RefreshControl as NativeRefreshControl, Platform } from 'react-native';
import { RefreshControl } from '.';

test('an iPhone moves the rows for the sign of a load only if somebody has pulled them', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const draw = (refreshing: boolean) => (
    <RefreshControl refreshing={refreshing} onRefresh={() => {}} color="blue" label="Reload" />
  );
  const { rerender, UNSAFE_getByType } = render(draw(false));
  const native = () => UNSAFE_getByType(NativeRefreshControl).props;
  const load = (isLoading: boolean) => rerender(draw(isLoading));
  load(true);
  expect(native().refreshing).toBe(false);
  act(() => native().onRefresh?.());
  expect(native().refreshing).toBe(true);
  load(false);
  load(true);
  expect(native().refreshing).toBe(false);
});
