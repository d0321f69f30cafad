/*
 * Lists the facts of one record in a card: its label, date, time, shift, zone, branch, note, state
 * and the place that was used. RecordFacts converts the time to the zone of the record first and
 * formats date and time from that single result. State and PlaceFacts add their own lines, and
 * each draws nothing when its part of the record is missing.
 */
import { StyleSheet, View } from 'react-native';
import { IconWarningTriangle } from '@/icons/attendance';
import { IconCheckCircle } from '@/icons/records';
import { Messages } from '@/messages/clockRecords';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { formatWithShopFormats } from '@/services/dates';
import { getLocalTimezone, getServerTimezone } from '@/services/dates/formats';
import { toShiftClock, zoneOfRecord } from '@/services/dates/shiftTimes';
import type { TimekeeperLog } from '@/state';
import { theme } from '@/theme';
import { Card } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { isInvalid, labelOf } from './clockRecord';

/**
 * The keys are the values of option.type that PlaceFacts can name; for another type it draws
 * nothing.
 */
const kinds = {
  gps: Messages.gps_timekeeping,
  wifi: Messages.wifi_timekeeping,
  project: Common.project,
};

/** The permitted place by which the event was accepted. */
function PlaceFacts({ option }: Pick<TimekeeperLog, 'option'>) {
  const { formatMessage } = useIntl();
  // Object.hasOwn looks at the own keys only. A plain lookup would also find inherited names such
  // as 'constructor', which have no message behind them.
  if (!option?.type || !Object.hasOwn(kinds, option.type)) return null;
  // The coordinates, not the type, choose between the facts below: position and radius where both
  // are given, otherwise the mac.
  const hasPoint = option.lat && option.long;
  // A missing name is filtered out before joining, so that no dash is left hanging behind the
  // kind.
  return (
    <>
      <Fact
        label={formatMessage(Messages.clock_preference_used)}
        value={[formatMessage(kinds[option.type]), option.name].filter(Boolean).join(' - ')}
      />
      {hasPoint ? (
        <>
          <Fact label={formatMessage(Messages.coordinates)} value={`${option.lat}, ${option.long}`} />
          <Fact label={formatMessage(Common.radius_m)} value={option.radius} />
        </>
      ) : (
        <Fact label="BSSID" value={option.mac} />
      )}
    </>
  );
}

/**
 * Shows the outcome as an icon with a text. Icon and both colours follow isInvalid, so they must
 * be changed together.
 */
function State({ record }: { readonly record: TimekeeperLog }) {
  const { formatMessage } = useIntl();
  if (!record.log_status) return null;
  const Icon = isInvalid(record) ? IconWarningTriangle : IconCheckCircle;
  const color = isInvalid(record) ? theme.colorPending : theme.colorActive;
  // A message in the record comes first, even if the record counts as valid. An empty or missing
  // one falls back to the general wording.
  const text =
    record.log_status.error_message || formatMessage(isInvalid(record) ? Messages.invalid_record : Common.ok);
  return (
    <Fact
      label={formatMessage(Common.state)}
      value={
        <View style={styles.state}>
          <Icon width={18} height={18} color={color} />
          <Text look="note" bold color={isInvalid(record) ? 'pending' : 'active'} style={styles.text}>
            {text}
          </Text>
        </View>
      }
    />
  );
}

export function RecordFacts({ record }: { readonly record: TimekeeperLog }) {
  const { formatMessage } = useIntl();
  const { time, employee_shift: shift, employee_shift_id, reason } = record;
  // Unlike the row in the list, this falls back to the server's zone, because the zone is also
  // compared and shown below.
  const timezone = zoneOfRecord(record) ?? getServerTimezone();
  // Without a time this stays empty or undefined, and the lines for date and time are left out.
  const clock = time && toShiftClock(time, timezone);
  // The zone gets a value only when it differs from that of the phone, since otherwise the time
  // reads as usual. The shift is named only if the record has an employee_shift_id, and the branch
  // is that of the check-in, or of the check-out when the first is absent.
  return (
    <Card>
      <Text look="note">{labelOf(record)}</Text>
      {clock ? (
        <>
          <Fact
            label={formatMessage(Common.date)}
            value={formatWithShopFormats(clock).format('dddd, DD-MM-YYYY')}
          />
          <Fact
            bold
            color="primary"
            label={formatMessage(Common.time)}
            value={formatWithShopFormats(clock).format('HH:mm')}
          />
        </>
      ) : null}
      <Fact label={formatMessage(Common.shift_name)} value={employee_shift_id ? shift?.name : undefined} />
      <Fact
        label={formatMessage(Common.timezone)}
        value={timezone === getLocalTimezone() ? undefined : timezone}
      />
      <Fact
        label={formatMessage(Messages.clockinout_branch)}
        value={(shift?.checkin_branch_obj ?? shift?.checkout_branch_obj)?.name}
      />
      <Fact label={formatMessage(Lists.note)} value={reason} />
      <State record={record} />
      <PlaceFacts option={record.option} />
    </Card>
  );
}

/**
 * Both parts may shrink, so that a long error message wraps beside its icon.
 */
const styles = StyleSheet.create({
  state: { flexShrink: 1, flexDirection: 'row', gap: theme.space.label },
  text: { flexShrink: 1 },
});
