import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable } from '../Pressable';
import { Text } from '../Text';
import { theme } from '../theme';

interface Props {
  readonly label: string;
  readonly disabled?: boolean;
  readonly onPress: () => void;
  readonly style?: StyleProp<ViewStyle>;
  /** A drawing in place of the label, which then is only read out. */
  readonly children?: ReactNode;
}

/** A control on black: white, without a ground of its own. */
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
