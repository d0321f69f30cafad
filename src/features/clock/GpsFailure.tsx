import { StyleSheet, View } from 'react-native';
import type { GpsData } from '@/effects/clock/refusal';
import { Messages } from '@/messages/clock';
import { Messages as Common } from '@/messages/common';
import { config } from '@/platform/config';
import { theme } from '@/theme';
import { TextLink } from '@/ui/buttons/Link';
import CustomConfirmModal from '@/ui/dialogs/CustomConfirmModal';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { openDirections } from './directions';
import { WorkplaceMap } from './WorkplaceMap';

interface ContentProps {
  readonly message: string;
  readonly gpsData?: GpsData;
}

function GpsFailureContent({ message, gpsData = {} }: ContentProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.content}>
      <Text>{message}</Text>
      <View>
        <Text bold>{formatMessage(Messages.gps_check_again)}</Text>
        <Text>
          <Text bold>{formatMessage(Messages.gps_step_1)}</Text> {formatMessage(Messages.gps_step_1_switch)}{' '}
          <TextLink bold onPress={() => openDirections(gpsData)}>
            {formatMessage(Messages.gps_press_here)}
          </TextLink>{' '}
          {formatMessage(Messages.gps_step_1_check)}
        </Text>
        <Text>
          <Text bold>{formatMessage(Messages.gps_step_2)}</Text>{' '}
          {formatMessage(Messages.gps_step_2_restart, { app: config.APP_DISPLAY_NAME })}
        </Text>
      </View>
      <WorkplaceMap {...gpsData} />
    </View>
  );
}

interface Props extends ContentProps {
  /** A photo or a QR code would make it count. */
  readonly isRepairable: boolean;
  readonly onAnswer: (wantsHelp?: boolean) => void;
}

/** Shown after clocking outside the workplace. */
export default function GpsFailure({ isRepairable, onAnswer, ...content }: Props) {
  const { formatMessage } = useIntl();
  return (
    <CustomConfirmModal
      title={formatMessage(Messages.clock_inout_unsuccess)}
      content={<GpsFailureContent {...content} />}
      leftButtonText={formatMessage(isRepairable ? Common.agree : Common.retry)}
      onPressLeftButton={() => onAnswer(true)}
      rightButtonText={formatMessage(Common.close)}
      onPressRightButton={onAnswer}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: theme.space.page },
});
