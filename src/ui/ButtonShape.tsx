import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable } from './Pressable';
import { Text } from './Text';
import { type TextColor, type TextSize, textColors, theme } from './theme';

export interface ButtonProps {
  readonly label: string;
  readonly onPress?: () => void;
  readonly disabled?: boolean;
  /** What was pressed is still running: shown in the button, which takes no second press. */
  readonly busy?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  /** Drawn in place of the label, which then is only read out. */
  readonly children?: ReactNode;
}

interface Shape extends ButtonProps {
  readonly look: 'filled' | 'outlined' | 'plain';
  readonly color: TextColor;
  readonly size?: TextSize;
}

/** What all buttons share. In a column one takes the full width, in a `ButtonRow` its share. */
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
  const ink = disabled ? 'neutral40' : look === 'filled' ? 'white' : color;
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
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: theme.radius,
    borderWidth: 1.5,
    borderColor: 'transparent',
  },
  label: { flexShrink: 1 },
});
