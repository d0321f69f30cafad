import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/timeSheet';
import { toShiftClock } from '@/services/dates/shiftTimes';
import { nameDay } from '@/subjects/shifts/namedDay';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import type { Day } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { Cell } from './rows';

type Timed = Pick<Cell, 'start_time' | 'end_time' | 'timezone'>;

/** Always as short as a clock: "HH:mm". Nothing here converts dates, because hundreds of cells are drawn at once. */
export function clocksOf({ start_time, end_time, timezone }: Timed) {
  if (!(start_time && end_time)) return [];
  return [start_time, end_time].map(time => toShiftClock(time, timezone).slice(11, 16));
}

/** Start and end below each other. */
export function Times({ shift }: { readonly shift: Timed }) {
  const [start, end] = clocksOf(shift);
  return (
    <>
      <Text look="caption" bold color="secondary">
        {start}
      </Text>
      <Text look="caption">{end}</Text>
    </>
  );
}

interface Props {
  readonly day: Day;
  readonly cell: Cell;
  readonly caption?: string;
  /** As much of the caption as there is room for. */
  readonly shown?: string;
  readonly onPress: () => void;
}

/** A shift of one employee on one day. */
export function ShiftCell({ day, cell, caption, shown = caption, onPress }: Props) {
  const { formatMessage } = useIntl();
  return (
    <Pressable
      aria-label={[caption, nameDay(day), clocksOf(cell).join(' - ')].filter(Boolean).join(', ')}
      onPress={onPress}
      style={styles.cell}
    >
      <Times shift={cell} />
      {Boolean(cell.is_open_shift) && (
        <View style={styles.open}>
          <Text look="caption" bold color="white" align="center" numberOfLines={1}>
            {formatMessage(Messages.open_shift_label)}
          </Text>
        </View>
      )}
      <Text look="caption" numberOfLines={cell.is_open_shift ? 1 : 2}>
        {shown}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // "Phương" just fits.
  cell: { flex: 1, padding: theme.space.tight, paddingRight: 0, overflow: 'hidden' },
  open: {
    marginRight: theme.space.tight,
    borderRadius: theme.radiusSmall,
    backgroundColor: theme.colorPrimary,
  },
});
