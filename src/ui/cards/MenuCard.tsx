import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

/** A group of menu rows. Each row draws a line above itself; the card clips that of the first one. */
export const MenuCard = ({ children }: { readonly children: ReactNode }) => (
  <View style={styles.card}>
    <View style={styles.rows}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: theme.radius, overflow: 'hidden', backgroundColor: theme.white },
  rows: { marginTop: -1 },
});
