import { type ReactNode, type Ref, useState } from 'react';
import {
  TextInput as NativeTextInput,
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { font } from '@/platform/drawing/fonts';
import { lineHeights, textColors, theme } from '@/theme';
import { Field, type FieldProps, fieldBox } from './Field';

export interface TextFieldProps
  extends Omit<TextInputProps, 'allowFontScaling' | 'editable' | 'multiline' | 'rows'>,
    Omit<FieldProps, 'style'> {
  readonly ref?: Ref<TextInputInstance>;
  readonly disabled?: boolean;
  /** The lines that show before the text scrolls. With more than one, the text may have line breaks. */
  readonly rows?: number;
  /** Inside the box, beside the text. */
  readonly left?: ReactNode;
  readonly right?: ReactNode;
  readonly fieldStyle?: StyleProp<ViewStyle>;
}

/** The base of all text fields. */
export function TextInput({
  label,
  required,
  disabled = false,
  error,
  rows = 1,
  left,
  right,
  style,
  fieldStyle,
  onFocus,
  onBlur,
  ...input
}: TextFieldProps) {
  const [focused, setFocused] = useState(false);
  return (
    <Field label={label} required={required} error={error} style={fieldStyle}>
      <View style={fieldBox({ focused, error, disabled })}>
        {left}
        <NativeTextInput
          aria-label={label ?? input.placeholder}
          aria-required={required}
          aria-invalid={Boolean(error)}
          placeholderTextColor={textColors.neutral40}
          {...input}
          allowFontScaling={false}
          editable={!disabled}
          multiline={rows > 1}
          onFocus={event => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={event => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[
            styles.input,
            rows > 1 && {
              height: rows * lineHeights[16] + 24,
              lineHeight: lineHeights[16],
              textAlignVertical: 'top',
            },
            disabled && styles.greyed,
            style,
          ]}
        />
        {right}
      </View>
    </Field>
  );
}

const styles = StyleSheet.create({
  input: {
    ...font('regular'),
    flex: 1,
    minWidth: 0,
    paddingVertical: 12,
    fontSize: 16,
    color: theme.colorSecondary,
    // The box shows the focus instead. Browsers ignore the width unless the style is set too.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  greyed: { color: textColors.neutral40 },
});
