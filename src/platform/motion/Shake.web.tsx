import { StyleSheet, View, type ViewStyle } from 'react-native';
import { SHAKE_MS, type ShakeProps, shakeSteps } from './Shake.types';

/** Uses the browser's own animation, which needs no library. */
export const Shake = ({ isShaking, style, children }: ShakeProps) => (
  <View style={[style, isShaking && styles.shake]}>{children}</View>
);

const keyframes = shakeSteps.map((x, step) => [
  `${((step + 1) * 100) / shakeSteps.length}%`,
  { transform: `translateX(${x}px)` },
]);

const styles = StyleSheet.create({
  // React Native's types don't know the browser's animations.
  shake: {
    animationKeyframes: Object.fromEntries(keyframes),
    animationDuration: `${SHAKE_MS}ms`,
  } as ViewStyle,
});
