import { StyleSheet } from 'react-native';
import { keepCaret } from '@/platform/keyboard/caret';
import { formatDecimalNumberWithoutRoundUp } from '@/services/words/numbers';
import { TextInput } from '../fields/TextInput';
import { Text } from '../Text';
import type { RowProps } from './row';
import { useTypedNumber } from './useTypedNumber';

interface AmountProps {
  /** As it was typed, without thousands separators. The number 0 shows as an empty row. */
  readonly value?: string | number | null;
  readonly onChangeText: (value: string) => void;
  /** Behind a sum of money: "₫", or empty if its currency isn't known. */
  readonly unit?: string;
  /** For the return key. Without it the next field is focused. */
  readonly onSubmitEditing?: () => void;
}

/** A row for money or a quantity. */
export function FormAmount({ value, onChangeText, unit, style, ...row }: RowProps & AmountProps) {
  const shown = formatDecimalNumberWithoutRoundUp(value || '');
  // No money has three decimals.
  const canPointSeparate = unit !== undefined;
  const type = useTypedNumber({ value, shown, onChange: onChangeText, canPointSeparate });
  return (
    <TextInput
      {...row}
      {...keepCaret}
      keyboardType="decimal-pad"
      value={shown}
      onChangeText={type}
      right={unit ? <Text color="neutral40">{unit}</Text> : undefined}
      style={styles.number}
      fieldStyle={style}
    />
  );
}

const styles = StyleSheet.create({ number: { textAlign: 'right' } });
