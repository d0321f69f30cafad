import { Messages } from '@/messages/clock';
import { Messages as Common } from '@/messages/common';
import CustomAlertModal from '@/ui/dialogs/CustomAlertModal';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly shift_name: string;
  readonly time: string;
  readonly onAnswer: () => void;
}

/** Tells the user that a clock-in at the workplace's camera didn't count. */
export default function FaceNotRecognised({ shift_name, time, onAnswer }: Props) {
  const { formatMessage } = useIntl();
  return (
    <CustomAlertModal
      title={formatMessage(Common.notify_setting_title)}
      content={
        <Text align="center">
          {formatMessage(Messages.verify_failed_message_1)} <Text bold>{shift_name}</Text>
          {formatMessage(Messages.verify_failed_message_2)} <Text bold>{time}</Text>
          {formatMessage(Messages.verify_failed_message_3)}
        </Text>
      }
      okButtonText={formatMessage(Common.ok)}
      onPressOkButton={onAnswer}
    />
  );
}
