/*
 * Draws one clock record as a row: the device mark, then name and time, then warnings and the
 * label. The wording comes from labelOf and the warning sign from isInvalid, which the detail page
 * uses too, so both places judge a record alike. The row knows nothing of navigation; whoever
 * renders it passes in what a press does.
 */
import { StyleSheet, View } from 'react-native';
import { IconWarningTriangle } from '@/icons/attendance';
import { IconNote } from '@/icons/records';
import { Messages } from '@/messages/clockRecords';
import { formatShiftTime, zoneOfRecord } from '@/services/dates/shiftTimes';
import type { TimekeeperLog } from '@/state';
import { isSet } from '@/state/rows';
import { ZoneNote } from '@/subjects/shifts/ZoneNote';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { isInvalid, labelOf } from './clockRecord';
import { DeviceMark } from './DeviceMark';

interface Props {
  readonly record: TimekeeperLog;
  /**
   * Without a handler the row is still drawn, but disabled.
   */
  readonly onPress?: () => void;
}

/** Whose clock event it was, and when. */
export function ClockRecordRow({ record, onPress }: Props) {
  const { formatMessage } = useIntl();
  // Shared by the time and by ZoneNote, so that both speak of the same zone.
  const timezone = zoneOfRecord(record);
  // The flag for a faked access point can be the number 0, and a plain 0 before && would be left
  // as bare text in a View, which React Native cannot draw; isSet prevents that. The reason is a
  // string, so it goes through a ternary for the same cause: an empty one must become null.
  return (
    <Pressable disabled={!onPress} onPress={onPress} style={styles.row}>
      <DeviceMark device={record.device} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text color="secondary" style={styles.name}>
            {record.name}
          </Text>
          <Text bold color="secondary" style={styles.time}>
            {formatShiftTime(record.time, { timezone })}
          </Text>
        </View>
        {isSet(record.connection_info?.is_fake_bssid) && (
          <Text look="note" color="error">
            ({formatMessage(Messages.fake_bssid)})
          </Text>
        )}
        <View style={styles.line}>
          {record.reason ? <IconNote width={16} height={16} color={theme.colorNeutral60} /> : null}
          <Text look="note" style={styles.label}>
            {labelOf(record)}
          </Text>
          {isInvalid(record) && (
            <View accessible aria-label={formatMessage(Messages.invalid_record)}>
              <IconWarningTriangle width={18} height={18} color={theme.colorPending} />
            </View>
          )}
        </View>
        <ZoneNote timezone={timezone} time={record.time} />
      </View>
    </Pressable>
  );
}

/**
 * The name takes the free width and so pushes the time to the right edge, while a long label
 * shrinks to leave room for the warning sign.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.card, padding: theme.space.card },
  texts: { flex: 1, gap: theme.space.tight },
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  name: { flex: 1 },
  label: { flexShrink: 1 },
  time: {
    paddingHorizontal: theme.space.label,
    borderRadius: theme.radiusSmall,
    backgroundColor: theme.background,
  },
});
