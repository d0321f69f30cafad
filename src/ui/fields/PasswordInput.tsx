/*
 * Adds a button to `TextInput` that switches between hidden and readable text. The choice lives in
 * this component alone, so a newly mounted field starts hidden.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Messages } from '@/messages/account';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { type TextFieldProps, TextInput } from './TextInput';

/** Hides what is typed until the user asks to see it. */
export function PasswordInput(field: Omit<TextFieldProps, 'right' | 'secureTextEntry'>) {
  const { formatMessage } = useIntl();
  const [isShown, setShown] = useState(false);
  // Names what a press will do, not the present state: hidden text gives the "show" label.
  const label = formatMessage(isShown ? Messages.hide_password : Messages.show_password);
  // A caller may override what stands before `{...field}`, but not `secureTextEntry` and `right`,
  // which come after it.
  return (
    <TextInput
      autoCapitalize="none"
      autoCorrect={false}
      {...field}
      secureTextEntry={!isShown}
      right={
        <Pressable
          aria-label={`${label}: ${field.label ?? field.placeholder}`}
          onPress={() => setShown(!isShown)}
          style={styles.button}
        >
          <Text size={14} weight="semiBold" color="primary">
            {label}
          </Text>
        </Pressable>
      }
    />
  );
}

const styles = StyleSheet.create({
  button: { minWidth: theme.touch, minHeight: theme.touch, alignItems: 'flex-end', justifyContent: 'center' },
});
