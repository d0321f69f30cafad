import { DefaultTheme, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';
import { navigation } from './commands';
import { shades } from './Dim';
import { adopt, container, mirror, toState } from './mirror';
import { Overlays } from './Overlays';
import { ScreenView } from './ScreenView';
import { emit, getShown, useShown, watchShown } from './shown';
import { Tabs } from './Tabs';
import type { Frames } from './types';

const RootStack = createNativeStackNavigator();
const ModalStack = createNativeStackNavigator();

interface Props {
  readonly frames: Frames;
}

type Drawn = Pick<NativeStackScreenProps<ParamListBase>, 'navigation' | 'route'>;

/** iPhones ask nobody before they carry out a swipe, so a screen that must not simply close takes none. */
function Swiped({ navigation: { setOptions }, route, frames }: Drawn & Props) {
  const isHeld = useShown(({ layouts }) => Boolean(layouts.get(route.key)?.options?.onBack));
  useLayoutEffect(() => {
    if (!isHeld) return;
    setOptions({ gestureEnabled: false });
    return () => setOptions({ gestureEnabled: true });
  }, [setOptions, isHeld]);
  return <ScreenView id={route.key} frames={frames} />;
}

const drawWith = (frames: Frames) => (drawn: Drawn) => <Swiped {...drawn} frames={frames} />;

const Modal = ({ frames }: Props) => (
  <ModalStack.Navigator screenOptions={{ headerShown: false }}>
    <ModalStack.Screen name="dialog">{drawWith(frames)}</ModalStack.Screen>
    <ModalStack.Screen name="pushed" options={solid}>
      {drawWith(frames)}
    </ModalStack.Screen>
  </ModalStack.Navigator>
);

const Screens = ({ frames }: Props) => (
  <NavigationContainer
    ref={container}
    theme={theme}
    initialState={toState(getShown().entries)}
    onReady={mirror}
    onStateChange={adopt}
  >
    <RootStack.Navigator screenOptions={{ headerShown: false, statusBarStyle: 'dark' }}>
      <RootStack.Screen name="screen" options={solid}>
        {drawWith(frames)}
      </RootStack.Screen>
      <RootStack.Screen name="tabs" options={solid}>
        {() => <Tabs frames={frames} />}
      </RootStack.Screen>
      <RootStack.Screen name="modal" options={overCurrent}>
        {() => <Modal frames={frames} />}
      </RootStack.Screen>
    </RootStack.Navigator>
  </NavigationContainer>
);

export function NavigationHost({ frames }: Props) {
  const isEmpty = useShown(({ entries }) => entries.length === 0);
  const isCovered = useShown(({ overlays }) => overlays.length > 0);

  useEffect(() => {
    const stop = watchShown(mirror);
    emit({ type: 'launched' });
    return () => {
      stop();
      // The script may outlive its window, and what people tap until the next one must wait for that.
      navigation.setRoot({ stack: [] });
    };
  }, []);
  // The newest listener is asked first. The container adds its own with the first screen, so ours has to be
  // added again after that.
  useEffect(() => {
    const key = BackHandler.addEventListener('hardwareBackPress', navigation.back);
    return () => key.remove();
  }, [isEmpty]);

  return (
    <View style={styles.all}>
      <View aria-hidden={isCovered} style={styles.all}>
        {!isEmpty && <Screens frames={frames} />}
      </View>
      <Overlays frames={frames} />
    </View>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };
const solid: NativeStackNavigationOptions = { contentStyle: { backgroundColor: 'white' } };
const overCurrent: NativeStackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'fade',
  contentStyle: { backgroundColor: shades.modal },
};
