import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';

interface Props {
  readonly title: string;
  readonly children: ReactNode;
}

export const Section = ({ title, children }: Props) => (
  <View style={styles.section}>
    <Text role="heading" size={20} weight="bold" color="secondary">
      {title}
    </Text>
    {children}
  </View>
);

/** One component, with a caption for its state. */
export const Specimen = ({ title, children }: Props) => (
  <View style={styles.specimen}>
    <Text size={12} weight="medium" color="neutral40">
      {title}
    </Text>
    {children}
  </View>
);

/** Cells of equal width, as many per row as fit. */
export const Grid = ({ children }: { readonly children: ReactNode }) => (
  <div style={{ display: 'grid', gridTemplateColumns: 'repeat(auto-fill, minmax(100px, 1fr))', gap: 8 }}>
    {children}
  </div>
);

const styles = StyleSheet.create({ section: { gap: 16, paddingTop: 32 }, specimen: { gap: 4 } });
