/*
 * Renders a guarded button with a real store and checks it in both modes of the gate. Without the
 * right the button is hidden, or with `isDisabled` it shows but answers a press with a notice.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { closeNotice } from '@/services/notices';
import { actions, rootReducer } from '@/state';
import { AppButton } from './buttons/Button';
import { PrivilegeGate, SystemProvider } from './intl';
import { Snackbar } from './states/Snackbar';

const rights = { keys: { AccountToolCompany: 1 } };

// A notice left open would be found by the next case.
afterEach(() => act(closeNotice));

// Rights passed for a task replace those in the store: an empty set hides the button from somebody
// who holds the right, and a fitting one shows it with nothing loaded.
test.each([
  ['the right', rights, {}, true],
  ['other rights', { keys: { Other: 1 } }, {}, false],
  ['no rights loaded', undefined, {}, false],
  ['the right, but none within the task', rights, { externalPrivileges: {} }, false],
  ['a right within the task', undefined, { externalPrivileges: { AccountToolCompany: 1 } }, true],
])('with %s a guarded control shows as it should', (_, held, given, shows) => {
  const store = createStore(rootReducer);
  // Skipped for undefined, which leaves the store as it is before rights have loaded.
  if (held) store.dispatch(actions.getPrivilegesSuccess(held));
  const onPress = jest.fn();
  const gate = (isDisabled: boolean) => (
    <Provider store={store}>
      <SystemProvider>
        <PrivilegeGate privilegeKey="AccountToolCompany" isDisabled={isDisabled} {...given}>
          <AppButton label="Company" onPress={onPress} />
        </PrivilegeGate>
        <Snackbar />
      </SystemProvider>
    </Provider>
  );
  const { rerender } = render(gate(false));
  expect(screen.queryByText('Company') !== null).toBe(shows);
  // From here the button is there in each case, so the press tells whether the gate lets it
  // through.
  rerender(gate(true));
  fireEvent.press(screen.getByText('Company'));
  expect(onPress).toHaveBeenCalledTimes(shows ? 1 : 0);
  expect(screen.queryByText('You do not have permission for this action') !== null).toBe(!shows);
});
