import type { Ref } from 'react';
import type { TextInputInstance } from 'react-native';
import { type TextFieldProps, TextInput } from '../fields/TextInput';
import type { RowProps } from './row';

export type FormInputProps = RowProps &
  Omit<TextFieldProps, keyof RowProps | 'ref' | 'fieldStyle'> & {
    readonly inputRef?: Ref<TextInputInstance>;
  };

/** A comma at the end starts the decimals; all others only separate thousands. */
const cleanNumber = (text: string) => text.replace(/,$/, '.').replace(/[,\s-]/g, '');

/** A row for a line of text. With a numeric keyboard it passes on numbers without thousands separators. */
export function FormInput({ inputRef, keyboardType, onChangeText, style, ...input }: FormInputProps) {
  const isNumber = keyboardType === 'numeric' || keyboardType === 'decimal-pad';
  return (
    <TextInput
      {...input}
      ref={inputRef}
      fieldStyle={style}
      keyboardType={isNumber ? 'decimal-pad' : keyboardType}
      onChangeText={text => onChangeText?.(isNumber ? cleanNumber(text) : text)}
    />
  );
}
