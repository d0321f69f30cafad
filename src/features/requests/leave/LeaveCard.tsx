import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/leave';
import { Messages as Requests } from '@/messages/requests';
import { writeDate } from '@/services/dates';
import type { LeaveApplication } from '@/state';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { StatusPill } from '@/ui/cards/StatusPill';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { Words } from '../Words';
import { describePeriod } from './period';

const toneOf = { '1': 'good', '3': 'bad', '-1': 'quiet' } as const;

interface Props {
  readonly leave: LeaveApplication;
  readonly onWithdraw: () => void;
}

export function LeaveCard({ leave, onWithdraw }: Props) {
  const { formatMessage } = useIntl();
  const { name, status, created_at, reason, is_confirm, confirm_comment } = leave;
  const period = describePeriod(leave);
  const state = `${status?.value ?? 0}`;
  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <Text bold color="secondary" style={styles.name}>
          {name}
        </Text>
        <StatusPill label={status?.name} tone={toneOf[state as keyof typeof toneOf] ?? 'waiting'} />
      </View>
      <Fact label={formatMessage(Messages.created_on)} value={writeDate(created_at)} />
      {period && (
        <>
          <Fact bold label={formatMessage(Messages.period)} value={`${period.from} - ${period.to}`} />
          <Fact
            label={formatMessage(Requests.total_day)}
            value={formatMessage(Messages.length_of_leave, period)}
          />
        </>
      )}
      <Words label={Common.reason} words={reason} />
      {Number(is_confirm) !== 0 && <Words label={Messages.approver_comment} words={confirm_comment} />}
      {state === '0' && <AppButton borderedError label={formatMessage(Common.delete)} onPress={onWithdraw} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: theme.space.card, marginHorizontal: theme.space.page },
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  name: { flex: 1 },
});
