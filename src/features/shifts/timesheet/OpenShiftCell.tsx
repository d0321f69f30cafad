/*
 * Draws the open shifts of one day as a single pressable cell. A lone shift shows its clocks and
 * its count, while several shrink to their number; the name for screen readers lists the clocks in
 * both cases. The count is written by a function that the list modal uses too, so that both read
 * alike.
 */
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/timeSheet';
import { nameDay } from '@/subjects/shifts/namedDay';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import type { Day } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { OpenShift } from '../records';
import { clocksOf, Times } from './ShiftCell';

interface Props {
  readonly day: Day;
  readonly shifts: readonly OpenShift[];
  readonly isDraft: boolean;
  readonly onPress: () => void;
}

/**
 * With 3 registered of 5 this gives "3/5". A total that is missing or 0 leaves just "3", and
 * missing registrations count as 0.
 */
export const countOf = ({ registered_employees, total_employees }: OpenShift) =>
  `${registered_employees || 0}${total_employees ? `/${total_employees}` : ''}`;

/** The open shifts of one day: a filled label once they are published, an outlined one before. */
export function OpenShiftCell({ day, shifts, isDraft, onPress }: Props) {
  const { formatMessage } = useIntl();
  const [first, ...others] = shifts;
  // Two shifts give n = 2 and no times above the label, because the clocks of one would pass for
  // those of both.
  const label =
    first && !others.length ? countOf(first) : formatMessage(Messages.shift_count, { n: shifts.length });
  const name = [
    formatMessage(isDraft ? Messages.draft : Messages.open_shift_label),
    nameDay(day),
    ...shifts.map(shift => clocksOf(shift).join(' - ')),
    label,
  ];
  return (
    <Pressable aria-label={name.join(', ')} onPress={onPress} style={styles.cell}>
      {first && !others.length && <Times shift={first} />}
      <View style={[styles.label, isDraft && styles.draft]}>
        <Text look="caption" bold color={isDraft ? 'pending' : 'white'} align="center">
          {label}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, justifyContent: 'center', gap: 2, padding: theme.space.tight },
  label: {
    borderWidth: 1,
    borderRadius: theme.radiusSmall,
    borderColor: theme.colorPrimary,
    backgroundColor: theme.colorPrimary,
  },
  draft: { borderColor: theme.colorPending, backgroundColor: theme.white },
});
