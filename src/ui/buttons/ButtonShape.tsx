import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type TextColor, type TextSize, textColors, theme } from '@/theme';
import { Text } from '../Text';
import { Pressable } from './Pressable';

export interface ButtonProps {
  readonly label: string;
  readonly onPress?: () => void;
  readonly disabled?: boolean;
  /** The action is still running: the button shows a spinner and can't be pressed. */
  readonly busy?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  /** Shown instead of the label, which screen readers still announce. */
  readonly children?: ReactNode;
}

interface Shape extends ButtonProps {
  readonly look: 'filled' | 'outlined' | 'plain';
  readonly color: TextColor;
  readonly size?: TextSize;
}

/** The base of all buttons. It fills the width of a column, or its share of a `ButtonRow`. */
export function ButtonShape({
  label,
  onPress,
  disabled = false,
  busy = false,
  style,
  children,
  look,
  color,
  size,
}: Shape) {
  const border = disabled ? theme.colorNeutral10 : textColors[color];
  const enabledInk = look === 'filled' ? 'white' : color;
  const ink = disabled ? 'neutral40' : enabledInk;
  return (
    <Pressable
      aria-label={label}
      aria-busy={busy}
      disabled={disabled || busy}
      onPress={onPress}
      style={[
        styles.button,
        look !== 'plain' && { borderColor: border },
        look === 'filled' && { backgroundColor: border },
        style,
      ]}
    >
      {busy && <ActivityIndicator color={textColors[ink]} />}
      {children ?? (
        <Text size={size} weight="semiBold" color={ink} align="center" style={styles.label}>
          {label}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.label,
    paddingHorizontal: theme.space.page,
    paddingVertical: theme.space.label,
    borderRadius: theme.radius,
    borderWidth: 1.5,
    borderColor: 'transparent',
  },
  label: { flexShrink: 1 },
});
