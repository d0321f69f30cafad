import { type ReactNode, useEffect, useRef } from 'react';
import {
  AccessibilityInfo,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { theme } from '@/theme';
import { useWrongField, type WrongField } from '../form/wrongFields';
import { Text } from '../Text';

export interface FieldProps {
  readonly label?: string;
  readonly required?: boolean;
  /** What is wrong with the value; shown below the box. */
  readonly error?: string;
  readonly style?: StyleProp<ViewStyle>;
}

interface ErrorProps extends WrongField {
  readonly text: string;
}

/** Browsers announce an alert by themselves; phones have to be told. */
function FieldError({ text, view, input }: ErrorProps) {
  useEffect(() => AccessibilityInfo.announceForAccessibility(text), [text]);
  useWrongField({ view, input });
  return (
    <Text role="alert" size={14} color="error">
      {text}
    </Text>
  );
}

interface Props extends FieldProps, Pick<WrongField, 'input'> {
  readonly children: ReactNode;
}

/** What all fields have around their input. Screen readers get the label from the input itself. */
export function Field({ label, required, error, style, input, children }: Props) {
  const view = useRef<ViewInstance>(null);
  return (
    <View ref={view} style={[styles.field, style]}>
      {label ? (
        <Text aria-hidden size={14} weight="medium" color="neutral60">
          {label}
          {required && (
            <Text size={14} color="error">
              {' *'}
            </Text>
          )}
        </Text>
      ) : null}
      {children}
      {error ? <FieldError text={error} view={view} input={input} /> : null}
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
