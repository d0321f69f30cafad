/*
 * Compares its day with both ends of the period and derives the band, the disc and the colour of
 * the number from that. Days between the ends get a band across the whole cell, and the ends get
 * half a band under a filled disc, so that neighbouring cells join into one strip.
 */
import { StyleSheet, View } from 'react-native';
import type { Dayjs } from '@/services/dates/dayjs';
import { type TextColor, theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { Text } from '../Text';
import { type Day, getToday, type Period, toDay } from './period';

interface Props {
  readonly day: Dayjs;
  readonly period: Period;
  /** The day belongs to the month before or after. */
  readonly isOutside: boolean;
  /**
   * Blocks the press and fades the number, while `isOutside` alone only greys it and leaves the
   * day pressable.
   */
  readonly disabled: boolean;
  readonly onPress: () => void;
}

function colorOf(date: Day, isEnd: boolean, isGrey: boolean): TextColor {
  // The order matters: an end lies on the filled disc and must stay white even when the day is
  // grey, and a grey day stays grey even when it is today.
  if (isEnd) return 'white';
  if (isGrey) return 'neutral40';
  return date === getToday() ? 'primary' : 'secondary';
}

/** One day of a month, with its part of the band that marks the selected period. */
export function DayCell({ day, period: [from, to], isOutside, disabled, onPress }: Props) {
  const date = toDay(day);
  // Relies on `Day` values sorting in calendar order and on `from` not being after `to`; otherwise
  // no day would be within.
  const isWithin = from <= date && date <= to;
  // In a period of one day both comparisons hold: the disc is filled, and the band is left out.
  const isEnd = date === from || date === to;
  const isGrey = isOutside || disabled;
  return (
    <Pressable
      aria-label={day.format('dddd, LL')}
      aria-selected={isWithin}
      aria-pressed={isWithin}
      disabled={disabled}
      onPress={onPress}
      style={styles.cell}
    >
      {isWithin && from !== to && (
        <View style={[styles.band, date === from && styles.first, date === to && styles.last]} />
      )}
      <View style={[styles.disc, isEnd && styles.end]}>
        <Text
          weight={isGrey ? 'regular' : 'semiBold'}
          color={colorOf(date, isEnd, isGrey)}
          style={disabled && styles.faint}
        >
          {day.date()}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * For a period from the 3rd to the 5th, `first` leaves the right half of the band on the 3rd, the
 * 4th has all of it, and `last` leaves the left half on the 5th.
 */
const styles = StyleSheet.create({
  cell: { flex: 1, height: theme.touch, alignItems: 'center', justifyContent: 'center' },
  // The parts overlap slightly, or a seam would show between them.
  band: {
    position: 'absolute',
    left: -0.5,
    right: -0.5,
    height: 36,
    backgroundColor: theme.colorPrimary20,
  },
  first: { left: '50%' },
  last: { right: '50%' },
  disc: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  end: { backgroundColor: theme.colorPrimary },
  faint: { opacity: 0.4 },
});
