import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type TextColor, theme } from '@/theme';
import { Text } from '../Text';

interface Props {
  readonly label: string;
  /** Null shows no row at all. */
  readonly value: ReactNode;
  readonly bold?: boolean;
  readonly color?: TextColor;
}

/** A name and its value, which stands at the right edge and wraps. Values below each other form a column. */
export function Fact({ label, value, bold, color = 'neutral80' }: Props) {
  if (value === null || value === undefined || value === '') return null;
  const isText = typeof value === 'string' || typeof value === 'number';
  // Numbers, times and sums never wrap: their names do.
  const isLong = isText && String(value).length > 16;
  return (
    <View accessible={isText} style={styles.fact}>
      <Text look="note" style={styles.label}>
        {label}
      </Text>
      {isText ? (
        <Text look="note" bold={bold} color={color} align="right" style={isLong && styles.long}>
          {value}
        </Text>
      ) : (
        value
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', justifyContent: 'space-between', gap: theme.space.card },
  label: { flexShrink: 1 },
  long: { flex: 1, minWidth: '50%' },
});
