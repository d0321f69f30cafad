/*
 * Shows the fields for a password and its repetition, preceded by the old password if the account
 * has one. usePasswordForm keeps the texts and the errors and does the saving, which starts from
 * the button or from the keyboard in the last field.
 */
import { Messages as Account } from '@/messages/account';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/security';
import { PasswordInput } from '@/ui/fields/PasswordInput';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { Text } from '@/ui/Text';
import { usePasswordForm } from './usePasswordForm';

interface Props {
  /**
   * Handed on to the hook, which needs it to know the screen it works for.
   */
  readonly componentId: string;
  /** The account has no password yet. Whose it is has been verified before. */
  readonly isNew: boolean;
}

/** Creates or changes the password of the account. */
export default function PasswordForm({ componentId, isNew }: Props) {
  const { formatMessage } = useIntl();
  // Calling change with a field's name returns the handler for that field, so change('old')
  // receives only the text. The names old, password and repeated are shared by typed and errors.
  const { typed, errors, busy, save, change } = usePasswordForm(componentId, isNew);
  // Without an old password to ask for, a new account sees two fields instead of three.
  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(isNew ? Account.create_password : Account.change_password)}
      buttons={[{ label: formatMessage(Common.save), disabled: busy, onPress: save }]}
    >
      <Text look="note">{formatMessage(Messages.text_password)}</Text>
      {!isNew && (
        <PasswordInput
          label={formatMessage(Account.old_password)}
          autoComplete="current-password"
          value={typed.old}
          onChangeText={change('old')}
          error={errors.old}
        />
      )}
      <PasswordInput
        label={formatMessage(Account.new_password)}
        autoComplete="new-password"
        value={typed.password}
        onChangeText={change('password')}
        error={errors.password}
      />
      <PasswordInput
        label={formatMessage(Messages.confirm_password)}
        autoComplete="new-password"
        value={typed.repeated}
        onChangeText={change('repeated')}
        error={errors.repeated}
        returnKeyType="done"
        onSubmitEditing={save}
      />
    </FormPage>
  );
}
