import { StyleSheet } from 'react-native';
import { Messages } from '@/messages/common';
import { gotoPhoneInput } from '@/services/navigation';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly onPress?: () => void;
}

/** For users who already have an account. */
export function LogInLink({ onPress }: Props) {
  const { formatMessage } = useIntl();
  const gotoLoginPage = () => {
    onPress?.();
    gotoPhoneInput({ type: 'replace' });
  };
  return (
    <Pressable role="link" onPress={gotoLoginPage} style={styles.link}>
      <Text align="center">
        {formatMessage(Messages.have_an_account)}{' '}
        <Text bold color="primary">
          {formatMessage(Messages.log_in)}
        </Text>
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ link: { minHeight: theme.touch, justifyContent: 'center' } });
