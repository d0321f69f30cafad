import { StyleSheet, View } from 'react-native';
import type { OfflineAnswer } from '@/effects/clock/offlinePrompt';
import { OfflineClockIllustration } from '@/icons/clocking';
import { Messages } from '@/messages/clock';
import { Messages as Common } from '@/messages/common';
import { Messages as Offline } from '@/messages/offlineClock';
import { explainOfflineClock } from '@/services/notices/explainOfflineClock';
import type { ClockType } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import CustomConfirmModal from '@/ui/dialogs/CustomConfirmModal';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

const names = { clock_in: Common.clock_in, clock_out: Common.clock_out } as const;

interface Props {
  /** Missing if the service is to find out which event it is. */
  readonly clock_type?: ClockType;
  /** The event was sent before, and may have arrived. */
  readonly isRepeated?: boolean;
  readonly onAnswer: (answer?: OfflineAnswer) => void;
}

function Event({ clock_type, isRepeated, onAnswer }: Props & { readonly clock_type: ClockType }) {
  const { formatMessage } = useIntl();
  const [what, other] = [names[clock_type], names[clock_type === 'clock_in' ? 'clock_out' : 'clock_in']];
  return (
    <>
      <Text look="title" color={clock_type === 'clock_in' ? 'active' : 'error'} align="center">
        {formatMessage(what)}
      </Text>
      {isRepeated && (
        <>
          <Text align="center">{formatMessage(Offline.offline_clock_repeated)}</Text>
          <Link
            label={formatMessage(Offline.offline_clock_other, { what: formatMessage(other) })}
            onPress={() => onAnswer('opposite')}
          />
        </>
      )}
    </>
  );
}

const Link = ({ label, onPress }: { readonly label: string; readonly onPress: () => void }) => (
  <Pressable onPress={onPress} style={styles.link}>
    <Text bold color="primary" align="center">
      {label}
    </Text>
  </Pressable>
);

/** Offers to clock in or out offline, and to keep the record on the device. */
export default function OfflineClock({ clock_type, ...props }: Props) {
  const { formatMessage } = useIntl();
  return (
    <CustomConfirmModal
      content={
        <View style={styles.content}>
          <OfflineClockIllustration />
          <Text role="heading" look="title" align="center">
            {formatMessage(Messages.offline_timesheet)}
          </Text>
          {clock_type && <Event {...props} clock_type={clock_type} />}
          <Text align="center">{formatMessage(Messages.offline_timesheet_confirm)}</Text>
          <Link label={formatMessage(Messages.offline_timesheet_more_info)} onPress={explainOfflineClock} />
        </View>
      }
      leftButtonText={formatMessage(Common.agree)}
      onPressLeftButton={() => props.onAnswer(true)}
      rightButtonText={formatMessage(Common.disagree)}
      onPressRightButton={() => props.onAnswer()}
    />
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: theme.space.card },
  link: { minHeight: theme.touch, justifyContent: 'center' },
});
