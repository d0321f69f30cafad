import { StyleSheet, View } from 'react-native';
import { IconBack } from '@/icons/controls';
import { Messages } from '@/messages/calendar';
import type { Dayjs } from '@/services/dates/dayjs';
import { IconButton } from '../buttons/IconButton';
import { useIntl } from '../intl';
import { Text } from '../Text';

interface Props {
  readonly month: Dayjs;
  readonly onChange: (month: Dayjs) => void;
}

export function MonthTitle({ month, onChange }: Props) {
  const { formatMessage } = useIntl();
  const step = (months: number, label: string) => (
    <IconButton label={label} onPress={() => onChange(month.add(months, 'month'))}>
      <View style={months > 0 && styles.turned}>
        <IconBack />
      </View>
    </IconButton>
  );
  return (
    <View style={styles.row}>
      {step(-1, formatMessage(Messages.previous_month))}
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
      {step(1, formatMessage(Messages.next_month))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  turned: { transform: [{ rotate: '180deg' }] },
  title: { flex: 1 },
});
