import { StyleSheet, View } from 'react-native';
import type { RequestTab } from '@/state/workSchedule';
import { type TextColor, theme } from '@/theme';
import { Text } from '@/ui/Text';

/** By the service's names for the statuses. Any others aren't shown. */
const looks: Readonly<Record<string, readonly [text: TextColor, background: string] | undefined>> = {
  waiting: ['pending', theme.colorPending20],
  approved: ['active', theme.colorActive20],
  rejected: ['error', theme.colorError20],
};

function Count({ hash = '', name, number_of_request }: RequestTab) {
  const look = looks[hash];
  if (!look) return null;
  const [color, backgroundColor] = look;
  const count = number_of_request ?? 0;
  return (
    <View accessible aria-label={`${name}: ${count}`} style={[styles.count, { backgroundColor }]}>
      <Text look="caption" bold color={color}>
        {count}
      </Text>
    </View>
  );
}

export const RequestCounts = ({ tabs = [] }: { readonly tabs?: readonly RequestTab[] }) => (
  <View style={styles.row}>
    {tabs.map(tab => (
      <Count {...tab} key={tab.key} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.tight },
  count: {
    minWidth: 28,
    alignItems: 'center',
    paddingVertical: theme.space.tight,
    paddingHorizontal: theme.space.label,
    borderRadius: theme.radiusSmall,
  },
});
