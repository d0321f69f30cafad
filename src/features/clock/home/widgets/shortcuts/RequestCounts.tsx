import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/common';
import type { RequestTab } from '@/state';
import { theme } from '@/theme';
import { StatusPill } from '@/ui/cards/StatusPill';
import { useIntl } from '@/ui/intl';

/** By the service's names for the statuses. Any others aren't shown. */
const states = {
  waiting: { label: Messages.pending, tone: 'waiting' },
  approved: { label: Messages.approved, tone: 'good' },
  rejected: { label: Messages.denied, tone: 'bad' },
} as const;

function Count({ hash, name, number_of_request }: RequestTab) {
  const { formatMessage } = useIntl();
  const state = states[hash as keyof typeof states];
  if (!state) return null;
  const count = String(number_of_request ?? 0);
  return (
    <View accessible aria-label={`${name || formatMessage(state.label)}: ${count}`}>
      <StatusPill label={count} tone={state.tone} />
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
