/*
 * Draws a row of equally wide day tiles and highlights the current one. The marks of a day are
 * looked up by its text and reach the user in two forms: their colours become dots, their names
 * become part of the spoken label. Nothing is kept between renders, so the parent decides which
 * day is current and what a press does.
 */
import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/services/dates/dayjs';
import { theme } from '@/theme';
import { toneOf } from '@/theme/tones';
import { MaybePressable } from '../buttons/MaybePressable';
import { Text } from '../Text';
import type { Day } from './period';

/** Something that happens on a day: a dot in the service's colour, and a word for those who can't see it. */
interface Mark {
  readonly color?: string | null;
  readonly name?: string | null;
}

interface DayTileProps {
  readonly day: Day;
  readonly isCurrent: boolean;
  readonly marks?: readonly Mark[];
  readonly onPress?: () => void;
}

function DayTile({ day, isCurrent, marks = [], onPress }: DayTileProps) {
  // Read and formatted in UTC, so the weekday and number belong to the written day in whatever
  // time zone the phone is.
  const date = dayjs.utc(day);
  // Marks without a colour are dropped, and the set merges equal tones into one dot. This also
  // keeps the colours unique, as they serve as keys below.
  const colors = new Set(marks.flatMap(({ color }) => (color ? toneOf(color).mark : [])));
  // Empty names are dropped and repeated ones are spoken once: marks A, B and A on 2026-08-03 give
  // "Monday 3, A, B" in English.
  const names = new Set(marks.flatMap(({ name }) => name || []));
  return (
    <MaybePressable
      aria-label={[date.format('dddd D'), ...names].join(', ')}
      aria-current={isCurrent ? 'date' : undefined}
      onPress={onPress}
      style={[styles.tile, isCurrent && styles.current]}
    >
      <Text look="caption">{date.format('ddd')}</Text>
      <Text bold={isCurrent} color={isCurrent ? 'primary' : undefined}>
        {date.format('DD')}
      </Text>
      <View style={styles.dots}>
        {[...colors].map(backgroundColor => (
          <View key={backgroundColor} style={[styles.dot, { backgroundColor }]} />
        ))}
      </View>
    </MaybePressable>
  );
}

interface Props {
  readonly days: readonly Day[];
  /** Today, or the day whose content shows below. */
  readonly current?: Day;
  /**
   * A day without an entry gets no dots.
   */
  readonly marks?: Readonly<Record<Day, readonly Mark[] | undefined>>;
  readonly onPress?: (day: Day) => void;
}

/** The days of a week, each with a dot for every colour among its marks. */
export const WeekStrip = ({ days, current, marks, onPress }: Props) => (
  <View style={styles.strip}>
    {days.map(day => (
      <DayTile
        key={day}
        day={day}
        isCurrent={day === current}
        marks={marks?.[day]}
        onPress={onPress && (() => onPress(day))}
      />
    ))}
  </View>
);

/**
 * Tiles that aren't current have a border too, in the background's colour, so that highlighting
 * one doesn't shift its content. The row of dots keeps its height when empty.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: theme.space.tight },
  tile: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: theme.space.label,
    borderRadius: theme.radiusSmall,
    borderWidth: 1.5,
    borderColor: theme.background,
    backgroundColor: theme.background,
  },
  current: { borderColor: theme.colorPrimary, backgroundColor: theme.white },
  dots: { height: 6, flexDirection: 'row', justifyContent: 'center', gap: 2 },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
