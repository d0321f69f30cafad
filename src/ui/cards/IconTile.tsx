import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

interface Props {
  readonly background?: string;
  readonly children: ReactNode;
}

/** The icon by which a row or a card is recognised. */
export const IconTile = ({ background = theme.colorPrimary20, children }: Props) => (
  <View style={[styles.tile, { backgroundColor: background }]}>{children}</View>
);

const styles = StyleSheet.create({
  tile: {
    width: theme.touch,
    height: theme.touch,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius,
  },
});
