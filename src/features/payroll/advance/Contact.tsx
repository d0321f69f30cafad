import { StyleSheet, View } from 'react-native';
import { SalaryAdvanceContactIllustration } from '@/icons/salaryAdvance';
import { Messages } from '@/messages/salaryAdvance';
import { config } from '@/platform/config';
import { openLink } from '@/services/navigation/openLink';
import { AppButton } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

/** What the service is, and who sets it up, for companies that don't have it yet. */
export function Contact() {
  const { formatMessage } = useIntl();
  const ways = [
    [config.SUPPORT_PHONE, `tel:${config.SUPPORT_PHONE}`],
    [config.HOTLINE, `tel:${config.HOTLINE}`, ' (Zalo)'],
    [config.SUPPORT_EMAIL, `mailto:${config.SUPPORT_EMAIL}`],
  ] as const;
  return (
    <Card>
      <View style={styles.picture}>
        <SalaryAdvanceContactIllustration />
      </View>
      <Text>{formatMessage(Messages.content_salary_advance_1)}</Text>
      <Text>{formatMessage(Messages.content_salary_advance_2)}</Text>
      {ways.map(([value, address, note = '']) =>
        value ? (
          <AppButton key={address} bordered label={value + note} onPress={() => void openLink(address)} />
        ) : null,
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });
