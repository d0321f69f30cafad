import { act, screen, userEvent } from '@testing-library/react-native';

const user = userEvent.setup();

/** Waits for the control with this name, presses it, and lets the app answer. */
export async function press(name: string | RegExp, role = 'button') {
  await user.press(await screen.findByRole(role, { name }));
  await act(async () => {});
}
