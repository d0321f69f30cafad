import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';

interface Props {
  readonly label: string;
  readonly role?: 'checkbox' | 'radio';
  readonly isChosen: boolean;
  readonly disabled?: boolean;
  readonly onPress: () => void;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** A choice that is outlined and filled while it is chosen. */
export const ChoiceTile = ({ label, role = 'checkbox', isChosen, style, ...press }: Props) => (
  <Pressable
    {...press}
    role={role}
    aria-checked={isChosen}
    aria-label={label}
    style={[styles.tile, isChosen && styles.chosen, style]}
  />
);

const styles = StyleSheet.create({
  tile: {
    minHeight: theme.touch,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.label,
    padding: theme.space.card,
    borderRadius: theme.radius,
    borderWidth: 1.5,
    borderColor: theme.colorNeutral20,
    backgroundColor: theme.white,
  },
  chosen: { borderColor: theme.colorPrimary, backgroundColor: theme.colorPrimary20 },
});
