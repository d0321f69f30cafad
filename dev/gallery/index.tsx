import { registerRootComponent } from 'expo';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { navigation, registerLoaded } from '@/platform/navigation';
import { NavigationHost } from '@/platform/navigation/host';
import { actions, rootReducer } from '@/state';
import CustomAlertModal from '@/ui/dialogs/CustomAlertModal';
import CustomConfirmModal from '@/ui/dialogs/CustomConfirmModal';
import Spinner from '@/ui/dialogs/Spinner';
import { frames } from '@/ui/frames';
import { Snackbar } from '@/ui/Snackbar';
import { Gallery } from './Gallery';

const store = createStore(rootReducer);
store.dispatch(actions.updateCodePushProgress(64));

registerLoaded('GALLERY', Gallery);
registerLoaded('CUSTOM_ALERT_MODAL', CustomAlertModal);
registerLoaded('CUSTOM_CONFIRM_MODAL', CustomConfirmModal);
registerLoaded('SPINNER', Spinner);

const App = () => (
  <Provider store={store}>
    <NavigationHost frames={frames} />
    <Snackbar />
  </Provider>
);

navigation.setRoot({ stack: [{ id: 'GALLERY', name: 'GALLERY' }] });
registerRootComponent(App);
