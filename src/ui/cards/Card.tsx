import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { theme } from '@/theme';

interface Props extends Pick<ViewProps, 'style' | 'onLayout'> {
  readonly children: ReactNode;
}

/** What belongs together on a grey page. */
export const Card = ({ style, ...card }: Props) => <View {...card} style={[styles.card, style]} />;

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
