/*
 * Combines a phone number input with a button for its dial code. Typed text passes through
 * `readPhoneNumber` together with the current code before the parent gets it, and the parent keeps
 * the number. The code comes from the parent or from the app's state, and a newly chosen one goes
 * back through the handler given to the country route.
 */
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { IconPhoneValid } from '@/icons/phone';
import { IconChevronDown } from '@/icons/signs';
import { Messages } from '@/messages/account';
import { gotoRoute } from '@/services/navigation';
import { isVietnamesePhoneNumber, readPhoneNumber } from '@/services/words/phoneNumber';
import { actions, selectors } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { type TextFieldProps, TextInput } from './TextInput';

interface DialCodeProps {
  readonly code: string;
  readonly onDialCodeChange: (code: string) => void;
  readonly disabled?: boolean;
}

function DialCode({ code, onDialCodeChange, disabled }: DialCodeProps) {
  const { locale, formatMessage } = useIntl();
  // Both conditions must hold: with code "84" in another language, or another code in Vietnamese,
  // the button stays.
  if (locale === 'vi' && code === '84') return null;
  return (
    <Pressable
      aria-label={formatMessage(Messages.dial_code, { code })}
      disabled={disabled}
      onPress={() => gotoRoute('CHOOSE_COUNTRY', { onDialCodeChange })}
      style={styles.code}
    >
      <Text weight="medium" color="secondary">
        +{code}
      </Text>
      {!disabled && <IconChevronDown />}
    </Pressable>
  );
}

interface Props extends Omit<TextFieldProps, 'left' | 'right' | 'value' | 'onChangeText'> {
  readonly phoneNumber?: string;
  /** Called with the number, without spaces and without the dial code. */
  readonly updatePhoneNumber: (text: string) => void;
  /** The dial code of this number alone. Without it the field shows, and changes, that of the whole app. */
  readonly phoneCode?: string;
  /**
   * Belongs together with `phoneCode`. If only `phoneCode` were passed, a choice would change the
   * app's code while the field went on showing its own.
   */
  readonly updatePhoneCode?: (code: string) => void;
}

/** A phone number with its dial code. A tick marks a complete Vietnamese number. */
export function PhoneNumberInput({
  phoneNumber = '',
  updatePhoneNumber,
  phoneCode,
  updatePhoneCode,
  ...field
}: Props) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const common = useSelector(selectors.getDialCodeByLocation);
  // Only a missing code falls back to the app's; an empty string would count as given.
  const code = phoneCode ?? common;
  // Used when the parent has no handler of its own. It writes to the shared state, so the choice
  // outlives this field.
  const changeAll = (chosen: string) => dispatch(actions.setDialCode(chosen));
  // Naming the return key turns off the jump to the next field in `TextInput`, so `submitBehavior`
  // is set here: the field keeps the focus, and what happens next is up to the caller's
  // `onSubmitEditing`.
  return (
    <TextInput
      placeholder={formatMessage(Messages.enter_your_phone_number)}
      returnKeyType="done"
      submitBehavior="submit"
      {...field}
      inputMode="tel"
      autoComplete="tel-national"
      textContentType="telephoneNumber"
      value={phoneNumber}
      onChangeText={text => updatePhoneNumber(readPhoneNumber(text, code))}
      left={
        <DialCode code={code} onDialCodeChange={updatePhoneCode ?? changeAll} disabled={field.disabled} />
      }
      right={code === '84' && isVietnamesePhoneNumber(phoneNumber) && <IconPhoneValid />}
    />
  );
}

const styles = StyleSheet.create({
  code: {
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingRight: 10,
    borderRightWidth: 1,
    borderColor: theme.colorNeutral10,
  },
});
