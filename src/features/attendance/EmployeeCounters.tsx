import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconRowChevron } from '@/icons/signs';
import { useRecord } from '@/records/useRecord';
import { gotoRoute } from '@/services/navigation';
import type { ReplyOf } from '@/services/rest/endpoints';
import type { Id } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import type { Period } from '@/ui/calendar/period';
import { Card } from '@/ui/cards/Card';
import { EmptyState } from '@/ui/states/EmptyState';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import { colorOf } from './counters';
import type { Counter } from './endpoints';

interface RowProps {
  readonly id: string;
  readonly counter: Counter;
  readonly onPress?: () => void;
}

/** Rows without an arrow keep its place, so that all values form one column. */
const CounterRow = ({ id, counter, onPress }: RowProps) => (
  <Pressable role={onPress ? 'button' : 'none'} disabled={!onPress} onPress={onPress} style={styles.row}>
    <Text color="neutral80" style={styles.name}>
      {counter.name}
    </Text>
    <Text bold color={colorOf(id)}>
      {counter.value}
    </Text>
    <View style={styles.arrow}>{onPress && <IconRowChevron color={theme.colorNeutral40} />}</View>
  </Pressable>
);

export type Report = ReplyOf<'GET', 'report/get-employee-report'>;

interface Props {
  readonly period: Period;
  /** By default the signed-in user. */
  readonly user_id?: Id;
  /** Hears what people see, and nothing while another period loads. */
  readonly onShow?: (report?: Report) => void;
}

/** Days and hours worked, and forgotten clock events: each opens the days behind it. */
export function EmployeeCounters({ period: [from_date, to_date], user_id, onShow }: Props) {
  const query = { from_date, to_date, user_id: user_id || undefined };
  const report = useRecord('report/get-employee-report', query);
  const tell = useEffectEvent((shown?: Report) => onShow?.(shown));
  useEffect(() => tell(report.data), [report.data]);
  return (
    <Loaded load={report}>
      {({ info }) => {
        const groups = Object.values(info ?? {}).map(group => Object.entries(group ?? {}));
        const known = groups.filter(({ length }) => length > 0);
        return known.length > 0 ? (
          known.map((group, at) => (
            <Card key={at} style={styles.card}>
              {group.map(([id, counter]) => (
                <CounterRow
                  key={id}
                  id={id}
                  counter={counter}
                  onPress={
                    counter.is_detail
                      ? () =>
                          gotoRoute('EMPLOYEE_REPORT_DETAIL', {
                            params: { ...query, [id]: 1 },
                            title: counter.name,
                          })
                      : undefined
                  }
                />
              ))}
            </Card>
          ))
        ) : (
          <EmptyState />
        );
      }}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  card: { gap: 0, paddingVertical: theme.space.label },
  row: { minHeight: theme.touch, flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  name: { flex: 1 },
  arrow: { width: 8 },
});
