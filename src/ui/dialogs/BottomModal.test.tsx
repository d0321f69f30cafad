/*
 * Checks that a sheet shown as an overlay stays tied to the screen that owns it. A small owner
 * keeps a count, which the button in the sheet shows and raises. The test opens the sheet,
 * presses, goes back, opens it again and finally removes the owner.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useRef, useState } from 'react';
import { navigation, registerLoaded } from '@/platform/navigation';
import { goBack, settle, useDialogHost } from '../../../tests/dialogHost';
import { AppButton } from '../buttons/Button';
import { BottomModal, type BottomModalHandle } from './BottomModal';
import BottomModalSheet from './BottomModalSheet';

useDialogHost();
registerLoaded('BOTTOM_MODAL', BottomModalSheet);
registerLoaded('OWNER', () => {
  const sheet = useRef<BottomModalHandle>(null);
  const [count, setCount] = useState(0);
  return (
    <>
      <AppButton label="Open" onPress={() => sheet.current?.showModal()} />
      <BottomModal
        ref={sheet}
        contentModal={() => <AppButton label={`Pressed ${count}`} onPress={() => setCount(count + 1)} />}
      />
    </>
  );
});

test('a sheet follows the state of its owner, closes on going back, and goes with its owner', async () => {
  act(() => navigation.push('second', { id: 'OWNER', name: 'OWNER' }));
  await settle();
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  press('Open');
  // The count lives in the owner, so the new label proves that the open sheet is drawn again.
  press('Pressed 0');
  screen.getByText('Pressed 1');
  goBack();
  expect(screen.queryByText('Pressed 1')).toBeNull();
  press('Open');
  screen.getByText('Pressed 1');
  // The sheet is still open here, so its owner's removal has to take it away.
  act(() => navigation.pop('OWNER'));
  await settle();
  expect(screen.queryByText('Pressed 1')).toBeNull();
});
