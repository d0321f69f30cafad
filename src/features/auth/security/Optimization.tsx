/*
 * Offers a card with a button for each protection that is absent from the items: one for the login
 * methods and one for the password. The score, the wording of what to improve and the items come
 * with the route from the card that opened it, and are not loaded again here. The contacts card
 * opens LOGIN_METHOD, while the password card starts the flow of useNewPassword.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { AccountOptimizationIllustration } from '@/icons/AccountOptimizationIllustration';
import { IconLoginMethod, IconLoginPassword } from '@/icons/security';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/security';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Text } from '@/ui/Text';
import { hasBothContacts } from './records';
import { SecurityRow } from './SecurityRow';
import { useNewPassword } from './useNewPassword';

interface StepProps {
  readonly icon: ReactNode;
  /**
   * Titles and texts are passed as catalogue entries and not as strings, because Step formats them
   * itself.
   */
  readonly title: MessageEntry;
  readonly text: MessageEntry;
  readonly onPress: () => void;
}

/**
 * The text is the only note, so SecurityRow gives it the full width under the title.
 */
function Step({ icon, title, text, onPress }: StepProps) {
  const { formatMessage } = useIntl();
  return (
    <Card>
      <SecurityRow icon={icon} title={formatMessage(title)} notes={[formatMessage(text)]} />
      <AppButton bordered label={formatMessage(Messages.set_now)} onPress={onPress} />
    </Card>
  );
}

/** What the account still lacks. */
export default function Optimization({
  componentId,
  score,
  itemOptimize = '',
  items,
}: PropsOf<'ACCOUNT_OPTIMIZATION'>) {
  const { formatMessage } = useIntl();
  // The illustration takes the window's width less the page margin on both sides, but at most 375.
  // The hook renders it anew when the window changes, for example on rotation.
  const { width } = useWindowDimensions();
  // The hook has to run on each render, so it stands here and not inside the condition for the
  // password card.
  const setPassword = useNewPassword();
  return (
    <CardPage componentId={componentId} title={formatMessage(Messages.optimize_now)}>
      <View style={{ alignItems: 'center' }}>
        <AccountOptimizationIllustration width={Math.min(375, width - 2 * theme.space.page)} />
      </View>
      <Text look="note" align="center">
        {formatMessage(Messages.item_optimize)}
        <Text look="note" bold color="error">
          {itemOptimize}
        </Text>
      </Text>
      <Text align="center">{formatMessage(Messages.text_optimize, { score })}</Text>
      {!hasBothContacts(items) && (
        <Step
          icon={<IconLoginMethod />}
          title={Messages.account_protection_login_method}
          text={Messages.text_login_method_optimize}
          onPress={() => gotoRoute('LOGIN_METHOD')}
        />
      )}
      {!items.includes('password') && (
        <Step
          icon={<IconLoginPassword />}
          title={Messages.account_protection_login_password}
          text={Messages.text_login_password_optimize}
          onPress={setPassword}
        />
      )}
    </CardPage>
  );
}
