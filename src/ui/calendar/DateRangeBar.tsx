/*
 * Shows the current period as a label and lets the user pick another. A press waits for
 * `choosePeriod`, which gets the period and the caller's other options, and hands the result to
 * `onChoose`. The label changes only when the caller passes the new `period` back.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IconChevronDown } from '@/icons/signs';
import { loadScreen } from '@/platform/navigation';
import { dayjs } from '@/services/dates/dayjs';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { Text } from '../Text';
import { choosePeriod, type PeriodChoice } from './choosePeriod';
import type { Period } from './period';

interface Props extends PeriodChoice {
  readonly period: Period;
  readonly onChoose: (period: Period) => void;
  readonly style?: StyleProp<ViewStyle>;
}

/**
 * A single day shows its weekday and date, a longer period both ends, such as '03.03 - 09.03'.
 * Neither form shows the year.
 */
const toLabel = ([from, to]: Period) =>
  from === to
    ? dayjs(to).format('ddd, DD.MM')
    : `${dayjs(from).format('DD.MM')} - ${dayjs(to).format('DD.MM')}`;

/** Names the period that a page shows, and leads to others. */
export function DateRangeBar({ onChoose, style, ...choice }: Props) {
  // Requests the picker's screen on mount, ahead of the first press. `void` keeps the effect from
  // returning a value, which React would take for a cleanup function.
  useEffect(() => void loadScreen('PERIOD'), []);
  async function onPress() {
    const chosen = await choosePeriod(choice);
    // Without an answer the period stays as it was.
    if (chosen) onChoose(chosen);
  }
  return (
    <Pressable onPress={onPress} style={[styles.bar, style]}>
      <Text weight="medium" color="neutral60" numberOfLines={1} style={styles.label}>
        {toLabel(choice.period)}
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
