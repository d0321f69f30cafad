import { StyleSheet, View } from 'react-native';
import { OfflineClockIllustration } from '@/icons/clocking';
import { Messages } from '@/messages/clock';
import { Messages as Common } from '@/messages/common';
import { explainOfflineClock } from '@/services/notices/explainOfflineClock';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import CustomConfirmModal from '@/ui/dialogs/CustomConfirmModal';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

/** Offers to clock in or out offline, and to keep the record on the device. */
export default function OfflineClock({ onAnswer }: { readonly onAnswer: (agreed?: boolean) => void }) {
  const { formatMessage } = useIntl();
  return (
    <CustomConfirmModal
      content={
        <View style={styles.content}>
          <OfflineClockIllustration />
          <Text role="heading" look="large" align="center">
            {formatMessage(Messages.offline_timesheet)}
          </Text>
          <Text align="center">{formatMessage(Messages.offline_timesheet_confirm)}</Text>
          <Pressable onPress={explainOfflineClock} style={styles.more}>
            <Text bold color="primary" align="center">
              {formatMessage(Messages.offline_timesheet_more_info)}
            </Text>
          </Pressable>
        </View>
      }
      leftButtonText={formatMessage(Common.agree)}
      onPressLeftButton={() => onAnswer(true)}
      rightButtonText={formatMessage(Common.disagree)}
      onPressRightButton={onAnswer}
    />
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: theme.space.card },
  more: { minHeight: theme.touch, justifyContent: 'center' },
});
