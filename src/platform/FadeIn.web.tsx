import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { FadeInProps } from './FadeIn.types';

/** The browser fades by itself, also while scripts are busy; React Native's types know only phones. */
export const FadeIn = ({ after = 0, style, children }: FadeInProps) => (
  <View style={[style, styles.fade, { animationDelay: `${after}ms` } as ViewStyle]}>{children}</View>
);

// Keyframes work in a style sheet only.
const styles = StyleSheet.create({
  fade: {
    animationKeyframes: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDuration: '150ms',
    animationFillMode: 'both',
  } as ViewStyle,
});
