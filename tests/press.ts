import { act, screen, userEvent } from '@testing-library/react-native';
import { back, type ScreenProps } from '@/services/navigation';
import { openedScreen } from './startApp';

const user = userEvent.setup();

/** Waits for the control with this name, presses it, and lets the app answer. */
export async function press(name: string | RegExp, role = 'button') {
  await user.press(await screen.findByRole(role, { name }));
  await act(async () => {});
}

/** Chooses a day or a time in a row that opens the chooser, which has to be registered as a blank screen. */
export async function pickTime(row: RegExp, time: string) {
  await press(row);
  const { onDateChange } = openedScreen().props as ScreenProps['DATE_TIME_PICKER'];
  act(() => {
    onDateChange?.(time);
    back();
  });
}
