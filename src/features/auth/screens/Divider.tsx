/*
 * Draws a short text between two thin lines.
 */
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Text } from '@/ui/Text';

/** Separates the main way to sign in from the others. */
export const Divider = ({ text }: { readonly text: string }) => (
  <View style={styles.row}>
    <View style={styles.line} />
    <Text look="note" color="neutral40">
      {text}
    </Text>
    <View style={styles.line} />
  </View>
);

/**
 * Both lines have `flex: 1`, so they share equally the width that the text leaves, and the text
 * stays in the middle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  line: { flex: 1, height: 1, backgroundColor: theme.colorNeutral10 },
});
