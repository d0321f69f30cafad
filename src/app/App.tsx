import { Provider } from 'react-redux';
import { NavigationHost } from '@/platform/navigation/host';
import type { AppStore } from '@/services/store';
import { frames } from '@/ui/frames';
import { Snackbar } from '@/ui/Snackbar';

export const App = ({ store }: { readonly store: AppStore }) => (
  <Provider store={store}>
    <NavigationHost frames={frames} />
    <Snackbar />
  </Provider>
);
