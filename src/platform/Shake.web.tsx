import { StyleSheet, View, type ViewStyle } from 'react-native';
import { SHAKE_MS, type ShakeProps, shakeSteps } from './Shake.types';

/** The browser moves it by itself, without the animation library. */
export const Shake = ({ isShaking, style, children }: ShakeProps) => (
  <View style={[style, isShaking && styles.shake]}>{children}</View>
);

const keyframes = shakeSteps.map((x, step) => [
  `${((step + 1) * 100) / shakeSteps.length}%`,
  { transform: `translateX(${x}px)` },
]);

const styles = StyleSheet.create({
  // React Native's types know only phones.
  shake: {
    animationKeyframes: Object.fromEntries(keyframes),
    animationDuration: `${SHAKE_MS}ms`,
  } as ViewStyle,
});
