import { useEffect } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { MOMENT_MS, REACH, type TapGuardProps } from './TapGuard.types';
import { watchTop } from './watchTop';

let changedAt = 0;
let last = { pageX: 0, pageY: 0 };

/** Asked at each touch, before any control. */
function takesTouch({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  const isRepeated = Math.hypot(pageX - last.pageX, pageY - last.pageY) < REACH;
  last = { pageX, pageY };
  return isRepeated && Date.now() - changedAt < MOMENT_MS;
}

export function TapGuard({ children }: TapGuardProps) {
  useEffect(
    () =>
      watchTop(() => {
        changedAt = Date.now();
      }),
    [],
  );
  return (
    <View style={styles.all} onStartShouldSetResponderCapture={takesTouch}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });
