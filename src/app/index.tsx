import { registerRootComponent } from 'expo';
import { App } from './App';
import { registerScreens } from './screens';
import { startUp } from './startUp';
import { configureStore } from './store';

registerScreens();
const store = configureStore();
startUp(store);
registerRootComponent(() => <App store={store} />);
