/*
 * Shows a sheet with one question at a time. `useInputInfo` supplies the current input, its value
 * and its error, and this component picks the field that suits them. Typing goes back through
 * `type`, and both the keyboard's submit key and the button call the same `next`.
 */
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { Messages } from '@/messages/common';
import { back } from '@/services/navigation';
import { theme } from '@/theme';
import { CloseMark } from '@/ui/buttons/CloseMark';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { PhoneNumberInput } from '@/ui/fields/PhoneNumberInput';
import { TextInput } from '@/ui/fields/TextInput';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { type InputInfoProps, useInputInfo } from './useInputInfo';

/**
 * Merges the route into the navigation types, so its props are declared beside the screen that
 * takes them.
 */
declare module '@/services/navigation' {
  interface ScreenProps {
    MODAL_INPUT_INFO: InputInfoProps;
  }
}

/** Asks for a few details, one at a time. */
export default function InputInfoModal({
  componentId,
  ...props
}: InputInfoProps & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  // Two fifths of the window, so 320 for a height of 800. As a minimum it keeps the sheet from
  // shrinking when a step has little content.
  const height = useWindowDimensions().height * 0.4;
  const { step, input, value, answer, type, next } = useInputInfo(props, componentId);
  // Stands after the hooks, which must run in the same order on every render.
  if (!input) return null;
  const { label, placeholder = label, keyboardType, disabled } = input;
  const { inputRef: ref, error } = answer;
  // What both kinds of field share. A disabled field doesn't take the focus.
  const field = { ref, error, placeholder, disabled, autoFocus: !disabled, onSubmitEditing: next };
  // The key `step` mounts a new field for each question, so `autoFocus` works again and nothing
  // inside the old field is carried over. For text, the submit behaviour keeps the keyboard open
  // between steps.
  return (
    <BottomSheet label={label} style={{ minHeight: height }}>
      <CloseMark onPress={() => back(componentId)} style={styles.close} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Text role="heading" look="title" align="center">
          {label}
          {input.required && (
            <Text look="title" color="error">
              {' *'}
            </Text>
          )}
        </Text>
        {input.type === 'phone-pad' ? (
          <PhoneNumberInput {...field} key={step} phoneNumber={value} updatePhoneNumber={type} />
        ) : (
          <TextInput
            {...field}
            key={step}
            submitBehavior="submit"
            keyboardType={keyboardType}
            autoCapitalize={keyboardType === 'email-address' ? 'none' : undefined}
            value={value}
            onChangeText={type}
          />
        )}
      </ScrollView>
      <RoundButton label={formatMessage(Messages.next)} onPress={next} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', marginTop: -theme.space.label },
  content: { gap: theme.space.section, paddingTop: theme.space.tight, paddingBottom: theme.space.section },
});
