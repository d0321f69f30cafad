import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { theme } from '@/theme';

interface Props {
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** What belongs together on a grey page. */
export const Card = ({ style, children }: Props) => <View style={[styles.card, style]}>{children}</View>;

/** Between the parts of a card. */
export const CardLine = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  card: {
    gap: theme.space.card,
    padding: theme.space.page,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  line: { height: 1, backgroundColor: theme.colorNeutral10 },
});
