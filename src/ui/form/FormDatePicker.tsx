/*
 * Shows a date row as a button, with text and press handler from `useDateRow`.
 */
import type { TextColor } from '@/theme';
import { FormButton } from './FormButton';
import { fieldIcons } from './fieldIcons';
import type { RowProps } from './row';
import { type DateProps, useDateRow } from './useDateRow';

/** A row for a date, a time or both. */
export function FormDatePicker(row: RowProps & DateProps & { readonly valueColor?: TextColor }) {
  // Both are passed after `row`, so they replace its own `value` and `onPress`.
  const { value, choose } = useDateRow(row, row.label);
  return (
    <FormButton
      {...row}
      icon={fieldIcons[row.mode === 'time' ? 'clock' : 'calendar']}
      value={value}
      onPress={choose}
    />
  );
}
