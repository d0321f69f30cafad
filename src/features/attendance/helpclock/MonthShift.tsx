import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { formatShiftHours, formatShiftTime, readShiftTime } from '@/services/dates/shiftTimes';
import { askReason } from '@/services/notices/ask';
import { ZoneNote } from '@/subjects/shifts/ZoneNote';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { ClockBox, ClockBoxes } from './ClockBox';
import { EditTimes } from './EditTimes';
import { questions, writeTick } from './questions';
import { type ClockEvent, type HelpedShift, useHelpClock } from './useHelpClock';

interface Props {
  readonly helped: HelpedShift;
}

/** One shift with its clock times. A tick writes the planned time. */
export function MonthShift({ helped }: Props) {
  const { formatMessage } = useIntl();
  const help = useHelpClock();
  const { shift, name = '' } = helped;
  /** For a try that has failed: one that arrives changes the time. */
  const typed = useRef<{ readonly tick: string; readonly reason: string }>(undefined);

  async function toggle(event: ClockEvent) {
    const recorded = shift[`${event}_time`];
    const { untick, planned } = questions[event];
    const time = formatShiftTime(recorded, shift);
    const current = `${event} ${recorded ?? ''}`;
    const reason = await askReason({
      title: Common.announcement,
      content: recorded ? formatMessage(untick, { name, time }) : writeTick(event, shift),
      isDanger: Boolean(recorded),
      written: typed.current?.tick === current ? typed.current.reason : undefined,
    });
    if (reason === undefined) return;
    typed.current = { tick: current, reason };
    if (recorded) await help.tick({ ...helped, event, reason });
    else await help.tick({ ...helped, event, reason }, shift[planned] ?? '');
  }
  const box = (event: ClockEvent) => {
    const recorded = shift[`${event}_time`];
    const { label, planned } = questions[event];
    return (
      <ClockBox
        name={[formatMessage(label), shift.name].filter(Boolean).join(', ')}
        time={readShiftTime(recorded || shift[planned], shift)}
        isOn={Boolean(recorded)}
        isBusy={help.ticking === event}
        disabled={help.busy || !(recorded || shift[planned])}
        onPress={() => void toggle(event)}
      />
    );
  };
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text look="note" bold color="secondary" numberOfLines={2}>
          {shift.name}
        </Text>
        <Text look="caption">{formatShiftHours(shift)}</Text>
        <ZoneNote timezone={shift.timezone} time={shift.start_time} />
      </View>
      <View style={styles.boxes}>
        <ClockBoxes>
          {box('checkin')}
          {box('checkout')}
        </ClockBoxes>
        <EditTimes name={shift.name} onPress={() => help.edit(helped)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // On narrow phones the boxes have a line of their own.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end' },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 96 },
  boxes: { flexDirection: 'row', alignItems: 'center' },
});
