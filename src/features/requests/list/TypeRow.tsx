import { StyleSheet, View } from 'react-native';
import { IconRequestGeneralForm } from '@/icons/requests';
import { iconOf } from '@/subjects/requests/typeIcons';
import { theme } from '@/theme';
import { IconTile } from '@/ui/cards/IconTile';
import { Text } from '@/ui/Text';

interface Props {
  readonly label: string;
  readonly type: string;
}

/** Types that the company has added look like the general form. */
export function TypeRow({ label, type }: Props) {
  const Icon = iconOf(type) ?? IconRequestGeneralForm;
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
