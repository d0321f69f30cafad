/*
 * Draws a form row that looks like a field but acts as a button. The value comes from the caller,
 * who changes it in answer to `onPress`; the row itself keeps none. Its error comes from
 * `useFieldError`, which gets the value too, and a press is also reported through `useEdit`.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, type ViewInstance } from 'react-native';
import { Messages } from '@/messages/common';
import { type TextColor, theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { Field, fieldBox, useFieldError } from '../fields/Field';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { fieldIcons } from './fieldIcons';
import type { Named, RowProps } from './row';
import { useEdit } from './useEdit';

type Props = RowProps &
  Named & {
    /** The selected value, as text. */
    readonly value?: string;
    /**
     * May be missing; a press then still counts for `useEdit`.
     */
    readonly onPress?: () => void;
    /**
     * Gives way to grey while the row is empty or disabled.
     */
    readonly valueColor?: TextColor;
    /** At the end, to show what opens. */
    readonly icon?: ReactNode;
    /** The lines that a long value may take. */
    readonly lines?: number;
  };

/** A row whose value is chosen on another screen, which opens when it is pressed. */
export function FormButton({
  label,
  name = label,
  required,
  placeholder,
  value,
  valueColor = 'secondary',
  onPress,
  disabled = false,
  error: given,
  icon = fieldIcons.chevron,
  lines = 1,
  style,
}: Props) {
  const { formatMessage } = useIntl();
  const button = useRef<ViewInstance>(null);
  const edit = useEdit(value);
  // `error` may differ from the given one, as `required` and the value go in as well.
  const { id, error, buttonHints } = useFieldError({ required, error: given }, value);
  // An empty placeholder also falls back to the general text. The hint stands in for a missing
  // name when the row is read aloud: "Shift" with the value "Night" reads "Shift, Night", and
  // without a value just "Shift".
  const hint = placeholder || formatMessage(Messages.select);
  return (
    <Field id={id} label={label} required={required} error={error} input={button} style={style}>
      <Pressable
        ref={button}
        {...buttonHints}
        aria-label={[name ?? hint, value].filter(Boolean).join(', ')}
        disabled={disabled}
        onPress={() => {
          // Comes before `onPress`, so it has run by the time the caller can change the value.
          edit();
          onPress?.();
        }}
        style={[fieldBox({ error, disabled }), styles.box]}
      >
        <Text
          numberOfLines={lines}
          color={value && !disabled ? valueColor : 'neutral40'}
          style={styles.value}
        >
          {value || hint}
        </Text>
        {!disabled && icon}
      </Pressable>
    </Field>
  );
}

const styles = StyleSheet.create({
  box: { paddingVertical: theme.space.label },
  value: { flex: 1 },
});
