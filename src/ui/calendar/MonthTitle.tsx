/*
 * Shows the month between two buttons that turn to its neighbours. It holds no state: a press
 * hands a new Dayjs to `onChange`, and the title changes once the parent passes that month back
 * in. The title is a polite live region, so screen readers announce it after a turn.
 */
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/calendar';
import type { Dayjs } from '@/services/dates/dayjs';
import { TurnButton } from '../buttons/TurnButton';
import { useIntl } from '../intl';
import { Text } from '../Text';

interface Props {
  readonly month: Dayjs;
  readonly onChange: (month: Dayjs) => void;
}

export function MonthTitle({ month, onChange }: Props) {
  const { formatMessage } = useIntl();
  // Returns a handler, so `moveBy(-1)` in the markup prepares a step without taking it.
  const moveBy = (months: number) => () => onChange(month.add(months, 'month'));
  return (
    <View style={styles.row}>
      <TurnButton to="previous" label={formatMessage(Messages.previous_month)} onPress={moveBy(-1)} />
      <Text
        role="heading"
        aria-live="polite"
        weight="semiBold"
        color="secondary"
        align="center"
        style={styles.title}
      >
        {month.format(formatMessage(Messages.month_format))}
      </Text>
      <TurnButton to="next" label={formatMessage(Messages.next_month)} onPress={moveBy(1)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
