import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { toServerTime } from '@/services/dates';
import { formatShiftHours, formatShiftTime, readShiftTime } from '@/services/dates/shiftTimes';
import { ZoneNote } from '@/subjects/shifts/ZoneNote';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { WorkingShift } from '../props';
import { ClockBox, ClockBoxes } from './ClockBox';
import { EditTimes } from './EditTimes';
import { askToTick, askToUntick } from './questions';
import { type ClockEvent, useHelpClock } from './useHelpClock';
import type { HelpList } from './useHelpList';

interface Props {
  readonly item: WorkingShift;
  readonly list: HelpList;
}

/** Hurried people tick one row after the other: none waits for another. */
export function HelpRow({ item, list }: Props) {
  const { formatMessage } = useIntl();
  const help = useHelpClock();
  const { employee } = item;
  const name = employee?.name ?? '';
  const shift = { ...item, timezone: list.shift?.timezone };
  const helped = {
    shift,
    user_id: employee?.user_id,
    name,
    branch_id: item.branch_id ?? list.scope.branch_id,
  };

  async function toggle(event: ClockEvent) {
    const time = item[`${event}_time`];
    const isSure = time
      ? await askToUntick(event, name, formatShiftTime(time, shift))
      : !list.hasEnded() || (await askToTick(event, name, item));
    if (isSure) await help.tick({ ...helped, event }, time ? '' : toServerTime(new Date()));
  }
  const box = (event: ClockEvent, label: string) => (
    <ClockBox
      name={`${label}, ${name}`}
      time={readShiftTime(item[`${event}_time`], shift)}
      isOn={Boolean(item[`${event}_time`])}
      isBusy={help.ticking === event}
      // After a lost answer the list loads again, and shows whether the service has the time.
      disabled={help.busy || !list.isCurrent}
      onPress={() => void toggle(event)}
    />
  );
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text color="secondary">{name}</Text>
        <Text look="caption" numberOfLines={1}>
          {item.name}
        </Text>
        <Text look="caption">{formatShiftHours(shift)}</Text>
        <ZoneNote timezone={shift.timezone} time={shift.start_time} />
      </View>
      <ClockBoxes>
        {box('checkin', formatMessage(Common.clock_in))}
        {box('checkout', formatMessage(Common.clock_out))}
      </ClockBoxes>
      <EditTimes name={name} onPress={() => help.edit(helped)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: theme.space.page,
    paddingVertical: theme.space.label,
    borderBottomWidth: 1,
    borderColor: theme.colorNeutral10,
  },
  texts: { flex: 1 },
});
