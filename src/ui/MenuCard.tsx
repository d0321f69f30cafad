import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from './theme';

/** Rows of a menu that belong together. The line above whichever comes first lies outside the card. */
export const MenuCard = ({ children }: { readonly children: ReactNode }) => (
  <View style={styles.card}>
    <View style={styles.rows}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: theme.radius, overflow: 'hidden', backgroundColor: theme.white },
  rows: { marginTop: -1 },
});
