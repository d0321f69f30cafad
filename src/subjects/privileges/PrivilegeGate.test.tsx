/*
 * Renders the gate around a text with a real store and checks whether the text appears for a
 * matching right, another right and none.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { actions, rootReducer } from '@/state';
import { Text } from '@/ui/Text';
import { PrivilegeGate } from './PrivilegeGate';

test.each([
  ['the right', { keys: { AccountToolCompany: 1 } }, true],
  ['other rights', { keys: { Other: 1 } }, false],
  ['no rights loaded', undefined, false],
])('with %s a guarded control shows as it should', (_, held, shows) => {
  const store = createStore(rootReducer);
  // Without held rights nothing is dispatched, so the gate meets the reducer's initial state.
  if (held) store.dispatch(actions.getPrivilegesSuccess(held));
  render(
    <Provider store={store}>
      <PrivilegeGate privilegeKey="AccountToolCompany">
        <Text>Company</Text>
      </PrivilegeGate>
    </Provider>,
  );
  // queryByText gives null for a missing text, where getByText would throw.
  expect(screen.queryByText('Company') !== null).toBe(shows);
});
