/*
 * Draws a shift as a card, from top to bottom: name and status, clock times, a note on the time
 * zone, projects, place and hours, and planned tasks. The status colour is used twice, for the
 * stripe at the edge and for the pill. The times are written in the shift's own time zone, which
 * is passed down to each part that needs it.
 */
import { StyleSheet, View } from 'react-native';
import { formatShiftTime } from '@/services/dates/shiftTimes';
import type { WorkDayShift } from '@/state';
import { ZoneNote } from '@/subjects/shifts/ZoneNote';
import { theme } from '@/theme';
import { toneOf } from '@/theme/tones';
import { Pressable } from '@/ui/buttons/Pressable';
import { StatusPill } from '@/ui/cards/StatusPill';
import { Text } from '@/ui/Text';
import { PlaceAndHours } from './PlaceAndHours';
import { Band, TaskBand } from './ShiftBands';

interface ClockedProps {
  readonly time?: string;
  readonly timezone?: string;
}

/**
 * A missing time leaves "-:-" in a muted colour and a different look, so the line stays in place
 * before anybody has clocked in.
 */
const Clocked = ({ time, timezone }: ClockedProps) => (
  <Text look={time ? 'section' : 'row'} color={time ? 'primary' : 'neutral40'}>
    {time ? formatShiftTime(time, { timezone }) : '-:-'}
  </Text>
);

interface Props {
  readonly shift: WorkDayShift;
  /**
   * Without it the card is disabled and serves for display only.
   */
  readonly onPress?: () => void;
}

/** The clock times come first: they are what people look for. */
export function ShiftCard({ shift, onPress }: Props) {
  // Projects and tasks may both be absent: the default and the optional chaining then give no
  // bands.
  const { name, status, timezone, projects_obj = [], tasks } = shift;
  // The dash between the times takes its colour from the clock-out, so it stays muted while the
  // shift is still open.
  return (
    <Pressable disabled={!onPress} onPress={onPress} style={styles.card}>
      <View style={[styles.stripe, { backgroundColor: toneOf(status?.color).mark }]} />
      <View style={[styles.line, styles.head]}>
        <Text color="secondary" numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <StatusPill label={status?.name} tone={{ color: status?.color }} />
      </View>
      <View style={styles.line}>
        <Clocked time={shift.checkin_time} timezone={timezone} />
        <Text color={shift.checkout_time ? 'primary' : 'neutral40'}>-</Text>
        <Clocked time={shift.checkout_time} timezone={timezone} />
      </View>
      <ZoneNote timezone={timezone} time={shift.start_time} />
      {projects_obj.map((project, at) => (
        <Band key={at} {...project} />
      ))}
      <PlaceAndHours shift={shift} />
      {tasks?.detail?.map((task, at) => (
        <TaskBand key={at} task={task} shift={shift} />
      ))}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: theme.space.tight,
    padding: theme.space.page,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  stripe: {
    position: 'absolute',
    left: 0,
    top: theme.space.page,
    bottom: theme.space.page,
    width: 4,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  // A long status takes a line of its own, so that the name stays readable.
  head: { flexWrap: 'wrap', rowGap: theme.space.tight },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: 96 },
});
