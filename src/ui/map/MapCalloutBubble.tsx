import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Tip } from './Tip';

/** The bubble with the details of a pin. */
export const MapCalloutBubble = ({ children }: { readonly children: ReactNode }) => (
  <View style={styles.place}>
    <View style={styles.bubble}>{children}</View>
    <Tip width={20} height={12} />
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', paddingBottom: 4 },
  bubble: {
    minWidth: 200,
    maxWidth: 280,
    padding: 10,
    borderRadius: theme.radiusSmall,
    backgroundColor: theme.colorPrimary,
  },
});
