import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Text } from '@/ui/Text';
import { iconOf } from './typeIcons';

interface Props {
  readonly label: string;
  readonly type: string;
}

export function TypeRow({ label, type }: Props) {
  const Icon = iconOf(type);
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <Icon color={theme.colorPrimary} />
      </View>
      <Text color="secondary" numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radiusSmall,
    backgroundColor: theme.colorPrimary20,
  },
  label: { flex: 1 },
});
