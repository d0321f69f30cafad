import { StyleSheet, View } from 'react-native';
import { IconCopy } from '@/icons/records';
import { Messages } from '@/messages/requestDetail';
import { copyText } from '@/services/copyText';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { Entry, Rows } from './entries';

export function EntryRow({ label, value, isMain, canCopy }: Entry) {
  const { formatMessage } = useIntl();
  const name = typeof label === 'string' ? label : formatMessage(label);
  // The row stays if there is nothing to show, so that one sees what has been left empty.
  const fact = (
    <Fact label={name} value={value || ' '} bold={isMain} color={isMain ? 'primary' : undefined} />
  );
  if (!canCopy || !value) return fact;
  return (
    <View style={styles.row}>
      <View style={styles.fact}>{fact}</View>
      <Pressable
        aria-label={`${formatMessage(Messages.copy)}: ${name}`}
        onPress={() => copyText(`${value}`)}
        style={styles.copy}
      >
        <IconCopy width={12} height={16} color={theme.colorPrimary} />
      </Pressable>
    </View>
  );
}

export function EntryRows({ rows }: { readonly rows: Rows }) {
  const { formatMessage } = useIntl();
  return rows.map((row, at) => {
    if ('label' in row) return <EntryRow key={at} {...row} />;
    const { heading, remark } = row;
    return heading ? (
      <Text key={at} role="heading" look="note" bold>
        {formatMessage(heading)}
      </Text>
    ) : (
      <Text key={at} look="note">
        {remark && formatMessage(remark)}
      </Text>
    );
  });
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: -theme.space.card },
  fact: { flex: 1 },
  copy: {
    width: theme.touch,
    height: theme.touch,
    marginRight: -theme.space.card,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
