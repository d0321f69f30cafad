import { type TextFieldProps, TextInput } from '../fields/TextInput';
import type { RowProps } from './row';
import { useTypedNumber } from './useTypedNumber';

export type FormInputProps = RowProps & Omit<TextFieldProps, keyof RowProps | 'fieldStyle'>;

/** A row for a line of text. With a numeric keyboard it passes on numbers without thousands separators. */
export function FormInput({ keyboardType, onChangeText, style, ...input }: FormInputProps) {
  const isNumber = keyboardType === 'numeric' || keyboardType === 'decimal-pad';
  const { value } = input;
  const type = useTypedNumber({ value, shown: value ?? '', onChange: onChangeText });
  return (
    <TextInput
      {...input}
      fieldStyle={style}
      keyboardType={isNumber ? 'decimal-pad' : keyboardType}
      onChangeText={isNumber ? type : onChangeText}
    />
  );
}
