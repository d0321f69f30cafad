/*
 * Mounts one screen that stacks the live camera, maps and photos above an HTML view, within the
 * app's own store, navigation and snackbar. Dialogs and screens are registered by name first, then
 * the root stack refers to one of them, and the root component is mounted last. The address behind
 * the hidden link and picture takes its port from the page's own query.
 */
import { registerRootComponent } from 'expo';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { navigation, registerLoaded, registerScreen } from '@/platform/navigation';
import { NavigationHost } from '@/platform/navigation/host';
import { actions, rootReducer } from '@/state';
import CustomAlertModal from '@/ui/dialogs/CustomAlertModal';
import { frames } from '@/ui/frames';
import { HtmlWebView } from '@/ui/html/HtmlWebView';
import { Snackbar } from '@/ui/states/Snackbar';
import { LiveCamera } from '../../dev/gallery/LiveCamera';
import { LiveMaps } from '../../dev/gallery/LiveMaps';
import { LivePhotos } from '../../dev/gallery/LivePhotos';

const store = createStore(rootReducer);
store.dispatch(actions.setUser({ id: 1, name: 'Nguyễn Minh An' }));

registerLoaded('CUSTOM_ALERT_MODAL', CustomAlertModal);
registerScreen('CAMERA', () => import('@/ui/camera').then(({ Camera }) => ({ default: Camera })));
registerScreen('SCAN_QRCODE', () => import('@/ui/camera').then(({ ScanCode }) => ({ default: ScanCode })));
/**
 * The page has to be opened with `?port=` in its address. Without it, `get` gives null and `site`
 * ends in `:null`.
 */
const site = `http://127.0.0.1:${new URLSearchParams(location.search).get('port')}`;
/** No script outside a closed shadow tree can see its links. */
const hiding = `<p><template shadowrootmode="closed"><a href="${site}/away"><slot></slot></a></template><b>Hidden link</b></p><img src="${site}/picture">`;

registerLoaded('DEVICE', () => (
  <ScrollView>
    <LiveCamera />
    <LiveMaps />
    <LivePhotos />
    <HtmlWebView isDynamicHeight source={{ html: hiding }} />
  </ScrollView>
));

navigation.setRoot({ stack: [{ id: 'DEVICE', name: 'DEVICE' }] });
registerRootComponent(() => (
  <Provider store={store}>
    <NavigationHost frames={frames} />
    <Snackbar />
  </Provider>
));
