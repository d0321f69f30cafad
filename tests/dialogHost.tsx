/*
 * Sets up Jest tests that work on the app's dialogs through the real navigation host, and offers
 * small helpers for waiting, going back and pressing. `useDialogHost` adds a `beforeEach`, so it
 * is called while tests are being declared, not inside one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { navigation, registerLoaded } from '@/platform/navigation';
import { NavigationHost } from '@/platform/navigation/host';
import { setStore } from '@/services/store';
import { rootReducer } from '@/state';
import ActionSheetModal from '@/ui/dialogs/ActionSheetModal';
import CustomAlertModal from '@/ui/dialogs/CustomAlertModal';
import CustomConfirmModal from '@/ui/dialogs/CustomConfirmModal';
import { frames } from '@/ui/frames';

/** Renders the app's dialogs above two empty screens, again for each test. */
export function useDialogHost() {
  registerLoaded('ACTION_SHEET', ActionSheetModal);
  registerLoaded('CUSTOM_ALERT_MODAL', CustomAlertModal);
  registerLoaded('CUSTOM_CONFIRM_MODAL', CustomConfirmModal);
  registerLoaded('BELOW', () => null);

  beforeEach(async () => {
    const store = createStore(rootReducer);
    // Services get the same store as the components below the `Provider`, so both see one state,
    // which is new for each test.
    setStore(store);
    navigation.setRoot({ stack: ['first', 'second'].map(id => ({ id, name: 'BELOW' })) });
    render(
      <Provider store={store}>
        <NavigationHost frames={frames} />
      </Provider>,
    );
    await settle();
  });
}

/**
 * The empty async `act` lets promises that are already resolved continue, and applies the React
 * updates they cause.
 */
export const settle = () => act(async () => {});
export const goBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

/** Both presses reach the button before the dialog is gone. */
export function pressTwice(name: string) {
  const button = screen.getByRole('button', { name });
  // Both presses share one `act`, because React applies the updates when it ends. With an `act`
  // for each, the first press could already have removed the button's dialog.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
}
