import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { FadeInProps } from './FadeIn.types';

/** Uses the browser's own animation, which goes on while scripts are busy. React Native doesn't type it. */
export const FadeIn = ({ after = 0, style, children }: FadeInProps) => (
  <View style={[style, styles.fade, { animationDelay: `${after}ms` } as ViewStyle]}>{children}</View>
);

// Keyframes only work in a style sheet.
const styles = StyleSheet.create({
  fade: {
    animationKeyframes: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDuration: '150ms',
    animationFillMode: 'both',
  } as ViewStyle,
});
