import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  TextInput as NativeTextInput,
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { font } from '@/platform/drawing/fonts';
import { noteUse } from '@/services/device/use';
import { lineHeights, textColors, theme } from '@/theme';
import { useEdit } from '../form/useEdit';
import { Field, type FieldProps, fieldBox, useFieldError } from './Field';
import { useNextField } from './useNextField';

export interface TextFieldProps
  extends Omit<TextInputProps, 'allowFontScaling' | 'editable' | 'multiline' | 'rows'>,
    Omit<FieldProps, 'style'> {
  readonly ref?: Ref<TextInputInstance>;
  readonly disabled?: boolean;
  /** The lines that are always there. With more than one, the text may have line breaks, and the box grows. */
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
  error: given,
  rows = 1,
  left,
  right,
  style,
  fieldStyle,
  onFocus,
  onBlur,
  onChangeText,
  ref,
  ...input
}: TextFieldProps) {
  const own = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => own.current as TextInputInstance, []);
  const [focused, setFocused] = useState(false);
  const edit = useEdit(input.value);
  const { id, error, hints } = useFieldError({ required, error: given }, input.value);
  const goToNext = useNextField(own, disabled);
  // Whoever names the return key also says what it does.
  const isPlain = rows === 1 && !input.returnKeyType && !input.onSubmitEditing;
  return (
    <Field id={id} label={label} required={required} error={error} input={own} style={fieldStyle}>
      <View style={fieldBox({ focused, error, disabled })}>
        {left}
        <NativeTextInput
          aria-label={label ?? input.placeholder}
          aria-required={required}
          aria-invalid={Boolean(error)}
          {...hints}
          placeholderTextColor={textColors.neutral40}
          {...input}
          {...(isPlain && { submitBehavior: 'submit', onSubmitEditing: goToNext })}
          ref={own}
          allowFontScaling={false}
          editable={!disabled}
          multiline={rows > 1}
          onChangeText={text => {
            noteUse();
            edit();
            onChangeText?.(text);
          }}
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
            rows > 1 && [styles.text, { minHeight: heightOf(rows), maxHeight: heightOf(rows + 7) }],
            disabled && styles.greyed,
            style,
          ]}
        />
        {right}
      </View>
    </Field>
  );
}

/** Phones let a text area grow by themselves, browsers have to be told. */
const growing = { fieldSizing: 'content' } as TextStyle;

const PADDING = 12;
const heightOf = (rows: number) => rows * lineHeights[16] + 2 * PADDING;

const styles = StyleSheet.create({
  input: {
    ...font('regular'),
    flex: 1,
    minWidth: 0,
    paddingVertical: PADDING,
    fontSize: 16,
    color: theme.colorSecondary,
    // The box shows the focus instead. Browsers ignore the width unless the style is set too.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  text: { lineHeight: lineHeights[16], textAlignVertical: 'top', ...growing },
  greyed: { color: textColors.neutral40 },
});
