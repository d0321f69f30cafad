import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/common';
import { formatWithShopFormats } from '@/services/dates';
import { formatShiftHours, inBrackets } from '@/services/dates/shiftTimes';
import type { TimeSheetData } from '@/state';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly event: TimeSheetData;
  readonly isSending: boolean;
  readonly isLast: boolean;
}

/** One clock-in or clock-out on the timeline of a day. */
export function OfflineEvent({ event: { time, status, shift, refusal }, isSending, isLast }: Props) {
  const { formatMessage } = useIntl();
  const isIn = status === 'clock_in';
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <View style={styles.dot} />
        {!isLast && <View style={styles.stroke} />}
      </View>
      <Text look="note" bold style={styles.time}>
        {time && formatWithShopFormats(time, 'HH:mm:ss').format('HH:mm')}
      </Text>
      <View style={[styles.what, isSending && styles.faded]}>
        {status && (
          <Text look="note" bold color={isIn ? 'active' : 'error'}>
            {formatMessage(isIn ? Messages.clock_in : Messages.clock_out)}
          </Text>
        )}
        {shift?.name ? (
          <Text look="note">{`${shift.name} ${inBrackets(formatShiftHours(shift))}`}</Text>
        ) : (
          // A clock-out without a shift ends the one that is open, whichever that is.
          isIn && <Text look="note">{formatMessage(Messages.personal)}</Text>
        )}
        {refusal && !isSending ? (
          <Text look="note" color="error">
            {refusal}
          </Text>
        ) : null}
      </View>
      {isSending && <ActivityIndicator color={theme.colorActive} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', gap: theme.space.card },
  line: { width: 8, alignItems: 'center' },
  dot: {
    width: 8,
    height: 8,
    marginTop: theme.space.tight + 2,
    borderRadius: 4,
    backgroundColor: theme.ColorWarning,
  },
  stroke: {
    flex: 1,
    width: 2,
    marginTop: 2,
    marginBottom: -theme.space.tight,
    backgroundColor: theme.colorNeutral20,
  },
  time: { minWidth: 44 },
  what: { flex: 1, paddingBottom: theme.space.card },
  faded: { opacity: 0.4 },
});
