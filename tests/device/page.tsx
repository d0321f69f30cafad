import { registerRootComponent } from 'expo';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { navigation, registerLoaded, registerScreen } from '@/platform/navigation';
import { NavigationHost } from '@/platform/navigation/host';
import { actions, rootReducer } from '@/state';
import { frames } from '@/ui/frames';
import { Cameras } from '../../dev/gallery/Cameras';
import { Maps } from '../../dev/gallery/Maps';

const store = createStore(rootReducer);
store.dispatch(actions.setUser({ id: 1, name: 'Nguyễn Minh An' }));

registerScreen('CAMERA', () => import('@/ui/camera/Camera'));
registerScreen('SCAN_QRCODE', () => import('@/ui/camera/ScanCode'));
registerLoaded('DEVICE', () => (
  <ScrollView>
    <Maps />
    <Cameras />
  </ScrollView>
));

navigation.setRoot({ stack: [{ id: 'DEVICE', name: 'DEVICE' }] });
registerRootComponent(() => (
  <Provider store={store}>
    <NavigationHost frames={frames} />
  </Provider>
));
