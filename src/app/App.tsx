import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { SafeArea } from '@/platform/app/SafeArea';
import { watchUse } from '@/platform/app/watchUse';
import { NavigationHost } from '@/platform/navigation/host';
import { TapGuard } from '@/platform/navigation/TapGuard';
import { noteUse } from '@/services/device/use';
import type { AppStore } from '@/services/store';
import { frames } from '@/ui/frames';
import { Snackbar } from '@/ui/states/Snackbar';
import { keepFresh } from './keepFresh';

/** Asked at each touch, before any control. False lets the control have it. */
function takesTouch() {
  noteUse();
  return false;
}

export function App({ store }: { readonly store: AppStore }) {
  useEffect(() => watchUse(noteUse), []);
  useEffect(() => keepFresh(), []);
  return (
    <Provider store={store}>
      <SafeArea>
        <View style={styles.all} onStartShouldSetResponderCapture={takesTouch}>
          <TapGuard>
            <NavigationHost frames={frames} />
          </TapGuard>
          <Snackbar />
        </View>
      </SafeArea>
    </Provider>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });
