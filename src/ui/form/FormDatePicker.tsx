import { IconDateField } from '@/icons/accountMenu';
import { theme } from '@/theme';
import { FormButton } from './FormButton';
import type { RowProps } from './row';
import { type DateProps, useDateRow } from './useDateRow';

const calendar = <IconDateField color={theme.colorSecondary40} />;

/** A row for a date, a time or both. */
export function FormDatePicker({ icon = calendar, ...row }: RowProps & DateProps) {
  const { value, choose } = useDateRow(row, row.label);
  return <FormButton {...row} icon={icon} value={value} onPress={choose} />;
}
