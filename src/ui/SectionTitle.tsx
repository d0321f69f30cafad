import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Text } from './Text';

interface Props {
  readonly title: string;
  /** A status or a button at the end of the line. */
  readonly right?: ReactNode;
}

/** Names the card or the rows below it. */
export const SectionTitle = ({ title, right }: Props) => (
  <View style={styles.line}>
    <Text role="heading" look="note" bold style={styles.title}>
      {title.toUpperCase()}
    </Text>
    {right ? <View style={styles.right}>{right}</View> : null}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  title: { flex: 1 },
  // A button is taller than the text, but the card below stays as close as others.
  right: { marginVertical: -theme.space.card },
});
