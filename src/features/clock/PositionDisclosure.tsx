import { View } from 'react-native';
import { GpsNavigationIllustration } from '@/icons/location';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/positionUse';
import { config } from '@/platform/config';
import { theme } from '@/theme';
import CustomConfirmModal from '@/ui/dialogs/CustomConfirmModal';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

const app = config.APP_DISPLAY_NAME;

interface Props {
  readonly onAnswer: (isAgreed?: boolean) => void;
}

/** Users learn what the location is for before the system asks them. */
export default function PositionDisclosure({ onAnswer }: Props) {
  const { formatMessage } = useIntl();
  return (
    <CustomConfirmModal
      title={formatMessage(Common.location)}
      content={
        <View style={{ alignItems: 'center', gap: theme.space.card }}>
          <GpsNavigationIllustration />
          <Text align="center">{formatMessage(Messages.position_reason, { app })}</Text>
          <Text align="center">{formatMessage(Messages.position_background, { app })}</Text>
        </View>
      }
      leftButtonText={formatMessage(Common.agree)}
      onPressLeftButton={() => onAnswer(true)}
      rightButtonText={formatMessage(Common.skip)}
      onPressRightButton={onAnswer}
    />
  );
}
