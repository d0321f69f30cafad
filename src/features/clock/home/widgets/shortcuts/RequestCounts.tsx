import { StyleSheet, View } from 'react-native';
import type { RequestTab } from '@/state';
import { theme } from '@/theme';
import { StatusPill } from '@/ui/cards/StatusPill';

/** By the service's names for the statuses. Any others aren't shown. */
const tones: Readonly<Record<string, 'waiting' | 'good' | 'bad' | undefined>> = {
  waiting: 'waiting',
  approved: 'good',
  rejected: 'bad',
};

function Count({ hash = '', name, number_of_request }: RequestTab) {
  const tone = tones[hash];
  if (!tone) return null;
  const count = String(number_of_request ?? 0);
  return (
    <View accessible aria-label={`${name}: ${count}`}>
      <StatusPill label={count} tone={tone} />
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

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: theme.space.tight } });
