import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { noteTouch } from '@/effects/session/appLock';
import { SafeArea } from '@/platform/app/SafeArea';
import { NavigationHost } from '@/platform/navigation/host';
import { TapGuard } from '@/platform/navigation/TapGuard';
import type { AppStore } from '@/services/store';
import { frames } from '@/ui/frames';
import { Snackbar } from '@/ui/states/Snackbar';

export const App = ({ store }: { readonly store: AppStore }) => (
  <Provider store={store}>
    <SafeArea>
      <View style={styles.all} onStartShouldSetResponderCapture={noteTouch}>
        <TapGuard>
          <NavigationHost frames={frames} />
        </TapGuard>
        <Snackbar />
      </View>
    </SafeArea>
  </Provider>
);

const styles = StyleSheet.create({ all: { flex: 1 } });
