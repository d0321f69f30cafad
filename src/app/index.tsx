import registerRootComponent from 'expo/build/launch/registerRootComponent';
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
registerRootComponent(() => <App store={store} />);
