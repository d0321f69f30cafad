import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Text } from '../Text';
import { edgeOf } from './colors';

interface Props {
  readonly value: string;
  readonly label?: string;
  readonly color: string;
}

/** A single number that is read from afar. */
export const Figure = ({ value, label, color }: Props) => (
  <View accessible style={styles.figure}>
    {/* Many colours of charts are too pale for a text. */}
    <Text bold align="center" style={[styles.value, { color: edgeOf(color) }]}>
      {value}
    </Text>
    {label ? (
      <Text look="note" align="center">
        {label}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  figure: { gap: theme.space.tight },
  value: { fontSize: 40, lineHeight: 48 },
});
