import { registerRootComponent } from 'expo';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { registerScreens } from '@/app/screens';
import { createCatalogue, setIntl } from '@/messages/catalogue';
import { navigation, registerLoaded, registerScreen } from '@/platform/navigation';
import { NavigationHost } from '@/platform/navigation/host';
import { readStoredTokens, setApiToken } from '@/services/session';
import { setStore } from '@/services/store';
import { actions, rootReducer, selectors } from '@/state';
import { frames } from '@/ui/frames';
import { Snackbar } from '@/ui/states/Snackbar';
import { Gallery } from './Gallery';
import { people } from './people';
import { Widths } from './Widths';

const store = createStore(rootReducer);
setStore(store);
setIntl(createCatalogue(selectors.getLocale(store.getState())));
store.dispatch(actions.updateCodePushProgress(64));
store.dispatch(actions.setUser({ ...people[0] }));

// Lists load as the user who is signed in at this address.
void readStoredTokens().then(({ api_token }) => setApiToken(api_token));

registerScreens();
registerLoaded('GALLERY', Gallery);
registerScreen('STAFF', () => import('./Staff'));
registerScreen('DISCUSSION', () => import('./Discussion'));

const App = () => (
  <Provider store={store}>
    <NavigationHost frames={frames} />
    <Snackbar />
  </Provider>
);

// The page embeds itself, in a frame as wide as a phone.
if (window === window.top) registerRootComponent(Widths);
else {
  navigation.setRoot({ stack: [{ id: 'GALLERY', name: 'GALLERY' }] });
  registerRootComponent(App);
}
