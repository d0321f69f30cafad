import { StyleSheet, View } from 'react-native';
import { OfflineClockIllustration } from '@/icons/clocking';
import { Messages } from '@/messages/clock';
import { Messages as Common } from '@/messages/common';
import { Messages as Offline } from '@/messages/offlineClock';
import type { ClockType, ShiftChoice } from '@/state';
import { opposite } from '@/state/clocking';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import CustomConfirmModal from '@/ui/dialogs/CustomConfirmModal';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { explainOfflineClock } from './offline/explainOfflineClock';
import { formatHours, nameShift } from './shiftTexts';

interface Props {
  /** What the user probably means. */
  readonly clock_type?: ClockType;
  /** The event that was sent before, and may have arrived. */
  readonly repeated?: ClockType;
  /** The shift that a clock-in would be for. */
  readonly choice?: ShiftChoice;
  readonly onAnswer: (chosen?: ClockType) => void;
}

const Link = ({ label, onPress }: { readonly label: string; readonly onPress: () => void }) => (
  <Pressable onPress={onPress} style={styles.link}>
    <Text bold color="primary" align="center">
      {label}
    </Text>
  </Pressable>
);

function Shift({ clock_type, choice }: Pick<Props, 'clock_type' | 'choice'>) {
  const intl = useIntl();
  if (!choice) return null;
  const name = `${nameShift(choice, intl)} ${formatHours(choice, intl)}`;
  if (clock_type === 'clock_in')
    return (
      <Text bold align="center">
        {name}
      </Text>
    );
  return <Text look="note" align="center">{`${intl.formatMessage(Common.clock_in)}: ${name}`}</Text>;
}

function Event({ clock_type, repeated, choice, onAnswer }: Props & { readonly clock_type: ClockType }) {
  const { formatMessage } = useIntl();
  const other = opposite[clock_type];
  return (
    <>
      <Text look="title" color={clock_type === 'clock_in' ? 'active' : 'error'} align="center">
        {formatMessage(Common[clock_type])}
      </Text>
      {clock_type === 'clock_in' && <Shift clock_type={clock_type} choice={choice} />}
      {clock_type === repeated && <Text align="center">{formatMessage(Offline.offline_clock_repeated)}</Text>}
      <Link
        label={formatMessage(Offline.offline_clock_other, { what: formatMessage(Common[other]) })}
        onPress={() => onAnswer(other)}
      />
      {other === 'clock_in' && <Shift choice={choice} />}
    </>
  );
}

/** Offers to clock in or out offline, and to keep the record on the device. */
export default function OfflineClock(props: Props) {
  const { formatMessage } = useIntl();
  const { clock_type, onAnswer } = props;
  return (
    <CustomConfirmModal
      content={
        <View style={styles.content}>
          <OfflineClockIllustration />
          <Text role="heading" look="title" align="center">
            {formatMessage(Messages.offline_timesheet)}
          </Text>
          {clock_type ? <Event {...props} clock_type={clock_type} /> : <Shift {...props} />}
          <Text align="center">{formatMessage(Messages.offline_timesheet_confirm)}</Text>
          <Link label={formatMessage(Messages.offline_timesheet_more_info)} onPress={explainOfflineClock} />
          {!clock_type && <Link label={formatMessage(Common.cancel)} onPress={() => onAnswer()} />}
        </View>
      }
      leftButtonText={formatMessage(clock_type ? Common.agree : Common.clock_in)}
      onPressLeftButton={() => onAnswer(clock_type ?? 'clock_in')}
      rightButtonText={formatMessage(clock_type ? Common.disagree : Common.clock_out)}
      onPressRightButton={() => onAnswer(clock_type ? undefined : 'clock_out')}
    />
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: theme.space.card },
  link: { minHeight: theme.touch, justifyContent: 'center' },
});
