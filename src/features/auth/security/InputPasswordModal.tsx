/*
 * Shows the account's e-mail address and a password field for each name that useInputPassword
 * lists, in a dialog with a confirming and a cancelling button. The hook holds the typed texts and
 * does the saving; this component only renders its state and passes input back. Whether a password
 * is created or changed decides the title and the label of the button.
 */
import { View } from 'react-native';
import { Messages } from '@/messages/account';
import { Messages as Common } from '@/messages/common';
import { answering } from '@/ui/dialogs/answering';
import { DialogCard } from '@/ui/dialogs/DialogCard';
import { OkCancelButtons } from '@/ui/dialogs/OkCancelButtons';
import { PasswordInput } from '@/ui/fields/PasswordInput';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { type InputPasswordProps, useInputPassword } from './useInputPassword';

declare module '@/services/navigation' {
  // Adds this modal to the known screens, so that its props are type-checked under its route name.
  interface ScreenProps {
    INPUT_PASSWORD_MODAL: InputPasswordProps;
  }
}

/** Sets or changes the password for the account's e-mail address. */
export default function InputPasswordModal({
  componentId,
  ...props
}: InputPasswordProps & { readonly componentId?: string }) {
  const { formatMessage } = useIntl();
  // A field's name is at once its React key, its key in Messages and its key in typed, so a new
  // field needs a message of the same name. Only re_enter_password saves from the keyboard.
  const { isChange, fields, typed, type, save, busy } = useInputPassword(props, componentId);
  return (
    <DialogCard
      title={formatMessage(isChange ? Messages.change_password : Messages.create_password)}
      content={
        <>
          <View>
            <Text look="caption" bold>
              {formatMessage(Common.email).toUpperCase()}
            </Text>
            <Text>{props.email}</Text>
          </View>
          {fields.map(field => (
            <PasswordInput
              key={field}
              label={formatMessage(Messages[field])}
              placeholder={formatMessage(Messages[field])}
              autoComplete={field === 'old_password' ? 'current-password' : 'new-password'}
              value={typed[field]}
              onChangeText={text => type(field, text)}
              onSubmitEditing={field === 're_enter_password' ? save : undefined}
            />
          ))}
        </>
      }
    >
      <OkCancelButtons
        okText={formatMessage(isChange ? Common.change : Common.create)}
        busy={busy}
        onOK={save}
        onCancel={answering(componentId)()}
      />
    </DialogCard>
  );
}
