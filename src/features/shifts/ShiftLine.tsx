import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Text } from '@/ui/Text';

interface Props {
  readonly name?: string;
  readonly hours: string;
}

/** A shift in a list. */
export const ShiftLine = ({ name, hours }: Props) => (
  <View style={styles.line}>
    <Text color="secondary" numberOfLines={3} style={styles.name}>
      {name}
    </Text>
    <Text look="note">{hours}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  name: { flex: 1 },
});
