import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/Text';

interface Props {
  readonly label: string;
  readonly icon: ReactNode;
  /** In a row of many buttons there is only room for the icon. */
  readonly noLabel?: boolean;
  readonly onPress: () => void;
  /** `ButtonRow` gives each button its share of the width. */
  readonly style?: StyleProp<ViewStyle>;
}

/** One of several ways to sign in or to verify an account. */
export const MethodButton = ({ label, icon, noLabel, onPress, style }: Props) => (
  <Pressable aria-label={label} onPress={onPress} style={[styles.button, style]}>
    {icon}
    {!noLabel && <Text color="secondary">{label}</Text>}
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.card,
    borderRadius: theme.radius,
    borderWidth: 1.5,
    borderColor: theme.colorNeutral20,
    backgroundColor: theme.white,
  },
});
