import { type ReactNode, use, useEffect, useId, useRef } from 'react';
import {
  AccessibilityInfo,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { Messages } from '@/messages/common';
import { described } from '@/platform/screenReader/described';
import { theme } from '@/theme';
import { Refused } from '../form/refused';
import { useWrongField, type WrongField } from '../form/wrongFields';
import { useIntl } from '../intl';
import { Text } from '../Text';

export interface FieldProps {
  readonly label?: string;
  readonly required?: boolean;
  /** What is wrong with the value; shown below the box. */
  readonly error?: string;
  readonly style?: StyleProp<ViewStyle>;
}

/** What is wrong with a field that holds `value`, and the props by which its input tells that. */
export function useFieldError({ required, error: known }: FieldProps, value: unknown) {
  const { formatMessage } = useIntl();
  const id = useId();
  const isMissing = use(Refused) && required && !value;
  const error = known ?? (isMissing ? formatMessage(Messages.please_fill_in) : undefined);
  const hint = [required && formatMessage(Messages.required), error].filter(Boolean).join(', ');
  return {
    id,
    error,
    hints: described(`${id}-error`, hint),
    /** Browsers don't know that a button can be required. */
    buttonHints: described(`${id}-required ${id}-error`, hint),
  };
}

interface ErrorProps extends WrongField {
  readonly id?: string;
  readonly text: string;
}

/** Browsers announce an alert by themselves; phones have to be told. */
function FieldError({ id, text, view, input }: ErrorProps) {
  useEffect(() => AccessibilityInfo.announceForAccessibility(text), [text]);
  useWrongField({ view, input });
  return (
    <Text id={id} role="alert" size={14} color="error">
      {text}
    </Text>
  );
}

interface Props extends FieldProps, Pick<WrongField, 'input'> {
  /** That of `useFieldError`. */
  readonly id?: string;
  readonly children: ReactNode;
}

/** What all fields have around their input. Screen readers get the label from the input itself. */
export function Field({ id, label, required, error, style, input, children }: Props) {
  const { formatMessage } = useIntl();
  const view = useRef<ViewInstance>(null);
  return (
    <View ref={view} style={[styles.field, style]}>
      {label ? (
        <Text aria-hidden size={14} weight="medium" color="neutral60">
          {label}
          {required && (
            <Text
              id={id && `${id}-required`}
              aria-label={formatMessage(Messages.required)}
              size={14}
              color="error"
            >
              {' *'}
            </Text>
          )}
        </Text>
      ) : null}
      {children}
      {error ? <FieldError id={`${id}-error`} text={error} view={view} input={input} /> : null}
    </View>
  );
}

interface BoxState {
  readonly focused?: boolean;
  readonly error?: string;
  readonly disabled?: boolean;
}

export const fieldBox = ({ focused, error, disabled }: BoxState): StyleProp<ViewStyle> => [
  styles.box,
  focused && { borderColor: theme.colorPrimary },
  error ? { borderColor: theme.colorError } : null,
  disabled && { borderColor: theme.colorNeutral10, backgroundColor: theme.background },
];

const styles = StyleSheet.create({
  field: { gap: 6 },
  box: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: theme.radius,
    borderWidth: 1.5,
    borderColor: theme.colorSecondaryLight,
    backgroundColor: theme.white,
  },
});
