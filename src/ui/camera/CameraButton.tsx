/*
 * Draws a pressable with either its label as white text or the given children, such as an icon.
 * The label is set as `aria-label` in both cases, so an icon needs no text of its own.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { Text } from '../Text';

interface Props {
  readonly label: string;
  readonly disabled?: boolean;
  readonly onPress: () => void;
  /**
   * Applied last, so it can override the button's own styles; `Studio` uses it to place the flash
   * button.
   */
  readonly style?: StyleProp<ViewStyle>;
  /** Shown instead of the label, which screen readers still announce. */
  readonly children?: ReactNode;
}

/** A white control without a background, for use on black. */
export const CameraButton = ({ label, disabled, onPress, style, children }: Props) => (
  <Pressable
    aria-label={label}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, disabled && styles.faint, style]}
  >
    {children ?? (
      <Text size={18} weight="semiBold" color="white">
        {label}
      </Text>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    minWidth: theme.touch,
    minHeight: theme.touch,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
  },
  faint: { opacity: 0.4 },
});
