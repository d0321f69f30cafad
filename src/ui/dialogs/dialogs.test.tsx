/*
 * Checks how alerts, confirms and action sheets answer to buttons and to the back key, and how far
 * they close. The stack holds two entries without a dialog, so two after closing means that
 * nothing below has gone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getShown } from '@/platform/navigation';
import { gotoRoute } from '@/services/navigation';
import { showSystemAlert, showSystemConfirm } from '@/services/notices/overlays';
import { goBack, pressTwice, settle, useDialogHost } from '../../../tests/dialogHost';
import { showActionSheet } from '../showActionSheet';

useDialogHost();

// The back key counts as an answer to an alert and runs the callback too. The button is pressed
// twice, and the second press must not run it again.
test.each([
  ['its button', () => pressTwice('OK')],
  ['the back key', goBack],
])('an alert closed by %s runs its callback once', async (_, close) => {
  const onPressOkButton = jest.fn();
  act(() => showSystemAlert({ title: 'Saved', okButtonText: 'OK', onPressOkButton }));
  close();
  expect(screen.queryByText('Saved')).toBeNull();
  expect(onPressOkButton).toHaveBeenCalledTimes(1);
  expect(getShown().entries).toHaveLength(2);
});

test.each([
  [{}, false],
  [{ cancelable: false }, true],
])('after the back key a confirm with %j still shows: %s', (given, stays) => {
  const answer = jest.fn();
  act(() =>
    showSystemConfirm({ title: 'Sure?', leftButtonText: 'Yes', onPressLeftButton: answer, ...given }),
  );
  goBack();
  expect(screen.queryByText('Sure?') !== null).toBe(stays);
  expect(answer).not.toHaveBeenCalled();
  if (stays) pressTwice('Yes');
});

// Opened this way the alert is an entry of its own, the third. If both presses went back, only one
// entry would be left.
test('a dialog opened as a screen closes itself and nothing below', async () => {
  act(() => gotoRoute('CUSTOM_ALERT_MODAL', { title: 'Saved', okButtonText: 'OK' }));
  await settle();
  pressTwice('OK');
  await settle();
  expect(screen.queryByText('Saved')).toBeNull();
  expect(getShown().entries).toHaveLength(2);
});

// Options count from 0, so 'Delete' gives 1. Leaving without a choice still resolves the promise,
// with undefined.
test.each([
  ['an option', () => fireEvent.press(screen.getByText('Delete')), 1],
  ['cancel', () => fireEvent.press(screen.getByText('Cancel')), undefined],
  ['the back key', goBack, undefined],
])('an action sheet answers to %s', async (_, choose, index) => {
  const answer = jest.fn();
  // `void` keeps `act` from waiting for the sheet's promise, which can't resolve before something
  // is chosen.
  await act(async () => void showActionSheet({ options: ['Edit', 'Delete'] }).then(answer));
  await act(async () => choose());
  expect(answer.mock.calls).toEqual([[index]]);
  expect(screen.queryByText('Delete')).toBeNull();
});
