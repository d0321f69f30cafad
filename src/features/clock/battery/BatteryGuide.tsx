import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/battery';
import { Messages as Common } from '@/messages/common';
import { config } from '@/platform/config';
import { theme } from '@/theme';
import CustomConfirmModal from '@/ui/dialogs/CustomConfirmModal';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { StepCarousel } from './StepCarousel';
import { findSteps } from './steps';

interface GuideProps {
  readonly deviceInfo: { readonly manufacturer: string };
}

function BatteryOptimizationGuide({ deviceInfo }: GuideProps) {
  const { formatMessage } = useIntl();
  const steps = findSteps(deviceInfo.manufacturer);
  return (
    <View style={styles.guide}>
      <Text align="center">
        {formatMessage(Messages.ignore_battery_warn_modal, { app: config.APP_DISPLAY_NAME })}
      </Text>
      {steps.length > 0 && <StepCarousel steps={steps} />}
    </View>
  );
}

interface Props extends GuideProps {
  readonly title?: string;
  readonly onAnswer: (isAgreed?: boolean) => void;
}

/** Phones of some makers stop location tracking to save battery, unless the user prevents it. */
export default function BatteryGuide({ title, deviceInfo, onAnswer }: Props) {
  const { formatMessage } = useIntl();
  return (
    <CustomConfirmModal
      title={title}
      content={<BatteryOptimizationGuide deviceInfo={deviceInfo} />}
      leftButtonText={formatMessage(Common.agree)}
      onPressLeftButton={() => onAnswer(true)}
      rightButtonText={formatMessage(Common.disagree)}
      onPressRightButton={onAnswer}
    />
  );
}

const styles = StyleSheet.create({ guide: { gap: theme.space.page } });
