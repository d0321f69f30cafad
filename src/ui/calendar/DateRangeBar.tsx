import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IconTabCalendar } from '@/icons/controls';
import { IconChevronDown } from '@/icons/signs';
import { loadScreen } from '@/platform/navigation';
import { dayjs } from '@/services/dates/dayjs';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { Text } from '../Text';
import { useToday } from '../useToday';
import { choosePeriod, type PeriodChoice } from './choosePeriod';
import type { Day, Period } from './period';

type Props = Omit<PeriodChoice, 'period'> & {
  /** Also called with the initial period: at the start, and when the next day brings another one. */
  readonly onSelectDateRange: (from: Day, to: Day) => void;
  readonly notShowCalendarIcon?: boolean;
  readonly dateButtonStyle?: StyleProp<ViewStyle>;
} & (
    | { readonly initialFromDate: Day; readonly initialToDate: Day }
    | { readonly initialFromDate?: undefined; readonly initialToDate?: undefined }
  );

const toLabel = ([from, to]: Period) =>
  from === to
    ? dayjs(to).format('ddd, DD.MM')
    : `${dayjs(from).format('DD.MM')} - ${dayjs(to).format('DD.MM')}`;

/** Shows the initial period until the user selects another one. */
export function DateRangeBar({
  initialFromDate,
  initialToDate,
  onSelectDateRange,
  notShowCalendarIcon,
  dateButtonStyle,
  ...limits
}: Props) {
  const [chosen, setChosen] = useState<Period>();
  const today = useToday();
  const initial: Period = initialFromDate ? [initialFromDate, initialToDate] : [today, today];
  const period = chosen ?? initial;
  const tellInitial = useEffectEvent(
    () => !chosen && initialFromDate && onSelectDateRange(initialFromDate, initialToDate),
  );
  useEffect(() => void loadScreen('PERIOD'), []);
  useEffect(() => void tellInitial(), [initialFromDate, initialToDate]);

  async function onPress() {
    const answer = await choosePeriod({ ...limits, period });
    if (!answer) return;
    // Whoever confirms the initial period goes on seeing the latest one.
    if (String(answer) !== String(period)) setChosen(answer);
    onSelectDateRange(...answer);
  }

  return (
    <Pressable onPress={onPress} style={[styles.bar, dateButtonStyle]}>
      {!notShowCalendarIcon && <IconTabCalendar width={20} height={20} color={theme.colorPrimary} />}
      <Text weight="medium" color="neutral60" numberOfLines={1} style={styles.label}>
        {toLabel(period)}
      </Text>
      <IconChevronDown color={theme.colorSecondaryLight} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    minWidth: 150,
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: theme.radius,
    backgroundColor: theme.background,
  },
  label: { flex: 1 },
});
