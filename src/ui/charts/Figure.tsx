import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Text } from '../Text';
import { edgeOf } from './colors';

interface Props {
  readonly value: string;
  readonly label?: string;
  readonly color: string;
}

const LARGEST = 40;
/** The size at which a single digit would fill the narrowest card. */
const FILLING = 440;

/** A single number that is read from afar, and never broken. */
export const Figure = ({ value, label, color }: Props) => (
  <View accessible style={styles.figure}>
    {/* Many colours of charts are too pale for a text. */}
    <Text
      bold
      align="center"
      style={[styles.value, { color: edgeOf(color), fontSize: Math.min(LARGEST, FILLING / value.length) }]}
    >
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
  value: { lineHeight: 48 },
});
