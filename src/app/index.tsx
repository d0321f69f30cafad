// Sets up import(), which the first screen is fetched with before React gets ready.
import 'expo/build/async-require/index';
import registerRootComponent from 'expo/build/launch/registerRootComponent';
import { Platform } from 'react-native';
import { openScreen } from '@/services/navigation';
import { App } from './App';
import { registerScreens } from './screens';
import { startUp } from './startUp';
import { configureStore } from './store';

registerScreens();
// For the console: a screen can be seen before its door exists.
if (__DEV__) Object.assign(globalThis, { openScreen });
const store = configureStore();
startUp(store);

const draw = () => registerRootComponent(() => <App store={store} />);
// In browsers, the first calls leave before React gets ready. Phones want to know the app at once.
if (Platform.OS === 'web') setTimeout(draw);
else draw();
