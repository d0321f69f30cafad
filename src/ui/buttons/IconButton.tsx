import type { ReactNode } from 'react';
import { type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { theme } from '@/theme';
import { Pressable } from './Pressable';

interface Props extends Omit<PressableProps, 'aria-label' | 'style'> {
  /** For screen readers. */
  readonly label: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** A button that is only an icon, in a square that is easy to press. */
export const IconButton = ({ label, style, ...button }: Props) => (
  <Pressable {...button} aria-label={label} style={[styles.square, style]} />
);

const styles = StyleSheet.create({
  square: { width: theme.touch, height: theme.touch, alignItems: 'center', justifyContent: 'center' },
});
