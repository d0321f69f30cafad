/*
 * Draws a short bar in the middle of a strip; the gesture handlers sit on the whole strip, so a
 * pull needn't hit the bar itself.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { theme } from '@/theme';

/** Shows that a sheet can be pulled. */
export const Grip = (gestures: ViewProps) => (
  <View {...gestures} style={styles.grip}>
    <View style={styles.bar} />
  </View>
);

const styles = StyleSheet.create({
  grip: { height: theme.touch, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 45, height: 5, borderRadius: 3, backgroundColor: theme.colorSecondaryLight },
});
