import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconChevronLeftSmall, IconChevronRightSmall } from '@/icons/schedule';
import { IconChevronDown } from '@/icons/signs';
import { Messages } from '@/messages/shifts';
import { dayjs } from '@/services/dates/dayjs';
import { weekOf } from '@/services/dates/weeks';
import { theme } from '@/theme';
import { MaybePressable } from '@/ui/buttons/MaybePressable';
import { Pressable } from '@/ui/buttons/Pressable';
import { choosePeriod } from '@/ui/calendar/choosePeriod';
import type { Day } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  /** Called with the number of days by which to move. */
  readonly onMove: (days: number) => void;
  /** The shown day. With it, a press on the week leads to any other one. */
  readonly current?: Day;
  /** What the weeks before and after are called, beside the arrows. */
  readonly names?: readonly [previous: string, next: string];
  /** What names the week, between the arrows. */
  readonly children: ReactNode;
}

/** The week that a screen shows, with arrows to the ones before and after. */
export function WeekNavigator({ onMove, current, names = ['', ''], children }: Props) {
  const { formatMessage } = useIntl();
  const [previous, next] = names;
  async function choose(from: Day) {
    const { start_date, end_date } = weekOf(from);
    const chosen = await choosePeriod({ period: [start_date, end_date], selectOneDate: true });
    if (chosen) onMove(dayjs.utc(chosen[0]).diff(dayjs.utc(from), 'day'));
  }
  return (
    <View style={styles.bar}>
      <Pressable
        aria-label={previous || formatMessage(Messages.previous_week)}
        onPress={() => onMove(-7)}
        style={styles.arrow}
      >
        <IconChevronLeftSmall color={theme.colorPrimary} />
        {previous !== '' && <Text color="primary">{previous}</Text>}
      </Pressable>
      <View aria-live="polite" style={styles.week}>
        <MaybePressable onPress={current ? () => choose(current) : undefined} style={styles.title}>
          {children}
          {current && <IconChevronDown color={theme.colorSecondaryLight} />}
        </MaybePressable>
      </View>
      <Pressable
        aria-label={next || formatMessage(Messages.next_week)}
        onPress={() => onMove(7)}
        style={styles.arrow}
      >
        {next !== '' && <Text color="primary">{next}</Text>}
        <IconChevronRightSmall color={theme.colorPrimary} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: theme.white },
  arrow: {
    minWidth: theme.touch,
    height: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.label,
    paddingHorizontal: theme.space.label,
  },
  week: { flex: 1, alignItems: 'center' },
  title: { minHeight: theme.touch, flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
});
