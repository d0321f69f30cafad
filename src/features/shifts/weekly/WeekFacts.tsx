import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/schedule';
import { writeDate } from '@/services/dates';
import type { Week } from '@/services/dates/weeks';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

/** The number of a week, and its first and last day. */
export function WeekFacts({ week }: { readonly week: Week }) {
  const { formatMessage } = useIntl();
  const { label, start_date, end_date } = week;
  const facts = [
    [Messages.current_week, formatMessage(Messages.week_number_format, { week: label.slice(1) })],
    [Common.start_date, writeDate(start_date)],
    [Common.end_date, writeDate(end_date)],
  ] as const;
  return (
    <View style={styles.facts}>
      {facts.map(([name, value], at) => (
        <View key={name.id} style={styles.fact}>
          <Text look="caption">{formatMessage(name)}</Text>
          <Text look="note" bold={at === 0} color="secondary">
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexShrink: 1,
    justifyContent: 'center',
    columnGap: theme.space.label,
    // Up to the arrows themselves: small phones just have room for one line.
    marginHorizontal: -theme.space.label,
  },
  fact: { alignItems: 'center' },
});
