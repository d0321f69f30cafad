import { type TextFieldProps, TextInput } from '../fields/TextInput';
import { cleanNumber } from './cleanNumber';
import type { RowProps } from './row';

export type FormInputProps = RowProps & Omit<TextFieldProps, keyof RowProps | 'fieldStyle'>;

/** A row for a line of text. With a numeric keyboard it passes on numbers without thousands separators. */
export function FormInput({ keyboardType, onChangeText, style, ...input }: FormInputProps) {
  const isNumber = keyboardType === 'numeric' || keyboardType === 'decimal-pad';
  return (
    <TextInput
      {...input}
      fieldStyle={style}
      keyboardType={isNumber ? 'decimal-pad' : keyboardType}
      onChangeText={text => onChangeText?.(isNumber ? cleanNumber(text) : text)}
    />
  );
}
