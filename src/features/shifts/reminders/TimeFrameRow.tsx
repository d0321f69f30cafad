/*
 * Shows one time frame as two time fields and a delete button. The row keeps no state of its own:
 * a chosen time goes to the parent as a whole new pair, and a removal is passed on once the user
 * has confirmed it.
 */
import { StyleSheet, View } from 'react-native';
import { IconTrash } from '@/icons/signs';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/shiftReminders';
import { askWhether } from '@/services/notices/ask';
import { theme } from '@/theme';
import { IconButton } from '@/ui/buttons/IconButton';
import { FormDateText } from '@/ui/form/FormDateText';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { TimeFrame } from './useCameraOptions';

interface Props {
  readonly frame: TimeFrame;
  /**
   * Gets both ends, the untouched one as it was: choosing 10:00 as the end of 08:00 - 09:00 gives
   * `['08:00', '10:00']`.
   */
  readonly onChange: (frame: TimeFrame) => void;
  readonly onRemove: () => void;
}

/**
 * The chosen text goes into the pair unconverted, so `format` has to match the "HH:mm" of
 * `TimeFrame`.
 */
const time = { mode: 'time', format: 'HH:mm', placeholder: '00 : 00' } as const;

export function TimeFrameRow({ frame: [from, to], onChange, onRemove }: Props) {
  const { formatMessage } = useIntl();
  async function remove() {
    const isSure = await askWhether({
      title: formatMessage(Messages.delete_work_note),
      content: formatMessage(Messages.remove_time_frame),
      leftButtonText: formatMessage(Common.ok),
      rightButtonText: formatMessage(Common.close),
    });
    // The parent saves the shortened list at once, so this must wait for the answer.
    if (isSure) onRemove();
  }
  return (
    <View style={styles.row}>
      <FormDateText
        {...time}
        label={formatMessage(Common.from)}
        date={from}
        onDateChange={chosen => onChange([chosen, to])}
      />
      <Text look="note">{formatMessage(Common.to).toLowerCase()}</Text>
      <FormDateText
        {...time}
        label={formatMessage(Common.to)}
        date={to}
        onDateChange={chosen => onChange([from, chosen])}
      />
      <IconButton
        label={`${formatMessage(Common.delete)}: ${from} - ${to}`}
        onPress={remove}
        style={styles.bin}
      >
        <IconTrash color={theme.colorError} />
      </IconButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.page },
  bin: { marginLeft: 'auto' },
});
