/*
 * Leads through the steps of entering a PIN on one page, whose heading and boxes change with the
 * step. usePinSteps decides which step comes next and calls back when the last has succeeded. The
 * page then closes and reports that the protection has changed, which the security centre listens
 * for.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconPasswordLock } from '@/icons/security';
import { Messages as Account } from '@/messages/account';
import { Messages } from '@/messages/security';
import { tellStored } from '@/records/stored';
import { back, type PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { Text } from '@/ui/Text';
import { CodeBoxes } from '../CodeBoxes';
import { PIN_LENGTH } from '../pin';
import { usePinSteps } from './usePinSteps';

/**
 * Each step needs an entry here. Changing the PIN and turning the lock off both begin with the
 * current PIN, so they share a title.
 */
const titles = {
  old_password: Messages.enter_old_password,
  turn_off: Messages.enter_old_password,
  new_password: Messages.account_security_lockscreen_set_password,
  confirm_password: Messages.global_modal_input_and_otp_confirm,
};

/** Sets or changes the PIN of the screen lock, or turns the lock off with it. */
export default function PinScreen({
  componentId,
  type = 'new_password',
}: PropsOf<'LOCK_SCREEN_MODAL_PASSWORD'>) {
  const { formatMessage } = useIntl();
  // Kept in the screen and not in the boxes, which are mounted anew for each step because the step
  // is their key. A PIN made visible therefore stays visible when it is to be repeated.
  const [isShown, setShown] = useState(false);
  const { step, pin, onChangePin, enter } = usePinSteps(type, () => {
    back(componentId);
    // Makes the listeners to "protection" load again: the score in SecurityCenter and the lock in
    // Protections.
    tellStored('protection');
  });
  const title = formatMessage(titles[step]);
  return (
    <FormPage componentId={componentId} title="">
      <View style={styles.head}>
        <IconPasswordLock width={26} height={26} color={theme.colorSecondary} />
        <Text role="heading" look="section" align="center">
          {title}
        </Text>
        <Text look="note" align="center">
          {formatMessage(Messages.account_security_lockscreen_set_password_detail)}
        </Text>
      </View>
      <CodeBoxes
        key={step}
        length={PIN_LENGTH}
        code={pin}
        onChangeCode={onChangePin}
        onFilled={entered => void enter(entered)}
        secret={{ label: title, isShown }}
      />
      <AppButton
        transparent
        label={formatMessage(isShown ? Account.hide_password : Account.show_password)}
        onPress={() => setShown(!isShown)}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({ head: { alignItems: 'center', gap: theme.space.label } });
