import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { IconTile } from '@/ui/cards/IconTile';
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
      <IconTile>
        <Icon color={theme.colorPrimary} />
      </IconTile>
      <Text color="secondary" numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  label: { flex: 1 },
});
