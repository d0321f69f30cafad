/*
 * Swallows a touch that comes shortly after the top has changed and close to the touch before it.
 * The effect notes the time of each change, and the capture handler compares every touch with that
 * time and with the last position.
 */
import { useEffect } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { MOMENT_MS, REACH, type TapGuardProps } from './TapGuard.types';
import { watchTop } from './watchTop';

/** On a clock that nobody can set back. */
let changedAt = Number.NEGATIVE_INFINITY;
let last = { pageX: 0, pageY: 0 };

/** Asked at each touch, before any control. */
function takesTouch({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  // From (100, 100) to (110, 110) is about 14, which is less than 24 and counts as the same place.
  const isRepeated = Math.hypot(pageX - last.pageX, pageY - last.pageY) < REACH;
  last = { pageX, pageY };
  return isRepeated && performance.now() - changedAt < MOMENT_MS;
}

export function TapGuard({ children }: TapGuardProps) {
  useEffect(
    () =>
      watchTop(() => {
        changedAt = performance.now();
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
