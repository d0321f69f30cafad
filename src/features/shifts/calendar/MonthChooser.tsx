import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/calendar';
import { Months } from '@/messages/dates';
import type { Dayjs } from '@/services/dates/dayjs';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { TurnButton } from '@/ui/buttons/TurnButton';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  /** The shown one. */
  readonly month: Dayjs;
  /** Called with the number of months by which to move. */
  readonly onMove: (months: number) => void;
}

/** The months of the shown year, with arrows to others. It stays open, to look at one after the other. */
export function MonthChooser({ month, onMove }: Props) {
  const { formatMessage } = useIntl();
  const selected = month.month();
  return (
    <View>
      <View style={styles.year}>
        <TurnButton to="previous" label={formatMessage(Messages.earlier)} onPress={() => onMove(-12)} />
        <Text bold color="secondary" aria-live="polite">
          {month.year()}
        </Text>
        <TurnButton to="next" label={formatMessage(Messages.later)} onPress={() => onMove(12)} />
      </View>
      <View role="radiogroup" style={styles.months}>
        {Object.values(Months).map((name, at) => (
          <Pressable
            key={name.id}
            role="radio"
            aria-checked={at === selected}
            onPress={() => onMove(at - selected)}
            style={[styles.month, at === selected && styles.selected]}
          >
            <Text color={at === selected ? 'white' : 'secondary'}>{formatMessage(name)}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  year: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: theme.space.page },
  months: { flexDirection: 'row', flexWrap: 'wrap', padding: theme.space.label },
  month: {
    width: '25%',
    minHeight: theme.touch,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radiusSmall,
  },
  selected: { backgroundColor: theme.colorPrimary },
});
