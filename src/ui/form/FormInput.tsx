import { Platform } from 'react-native';
import { type TextFieldProps, TextInput } from '../fields/TextInput';
import type { RowProps } from './row';
import { useTypedNumber } from './useTypedNumber';

export type FormInputProps = RowProps &
  Omit<TextFieldProps, keyof RowProps | 'fieldStyle'> & {
    /** For numbers that may be below 0. */
    readonly isSigned?: boolean;
  };

/** Those of phones that have a minus. */
const signedKeyboards = {
  ios: 'numbers-and-punctuation',
  android: 'numeric',
  default: 'decimal-pad',
} as const;

/** A row for a line of text. With a numeric keyboard it passes on numbers without thousands separators. */
export function FormInput({ keyboardType, isSigned, onChangeText, style, ...input }: FormInputProps) {
  const isNumber = keyboardType === 'numeric' || keyboardType === 'decimal-pad';
  const { value } = input;
  const type = useTypedNumber({ value, shown: value ?? '', onChange: onChangeText, isSigned });
  const numbers = isSigned ? Platform.select(signedKeyboards) : 'decimal-pad';
  return (
    <TextInput
      {...input}
      fieldStyle={style}
      keyboardType={isNumber ? numbers : keyboardType}
      onChangeText={isNumber ? type : onChangeText}
    />
  );
}
