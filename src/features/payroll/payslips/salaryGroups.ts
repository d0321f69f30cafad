import { number_format, withoutError } from '@/services/words/numbers';
import type { EmployeePayroll } from '@/state';

export interface SalaryLine {
  readonly key: string;
  readonly name: string;
  readonly value: string;
  readonly isNumber: boolean;
}

/** No sum has 16 digits, but the number of a bank card does, and would lose its last one. */
const NUMBER = /^(?!-?\d{16})-?\d*\.?(\d*)$/;

/** With the decimals that the value has. A personnel number is no number: "0042" stays. */
function write(value: string | number | undefined | null, group?: string) {
  const text = String(typeof value === 'number' ? withoutError(value) : (value ?? ''));
  const decimals = NUMBER.exec(text)?.[1];
  const isNumber = value !== undefined && group !== 'basic_info' && decimals !== undefined;
  return { value: isNumber ? number_format(text, decimals.length) : text, isNumber };
}

/** What a payslip shows, in its own order. A new group begins where the group of the columns changes. */
export function toSalaryGroups({ salary = {}, payroll_form_obj }: Partial<EmployeePayroll> = {}) {
  const columns = payroll_form_obj?.list_column ?? {};
  const groups: { readonly group?: string; readonly lines: SalaryLine[] }[] = [];
  for (const [key, value] of Object.entries(salary)) {
    const column = columns[key];
    if (!column) continue;
    const { name, group } = column;
    const line = { key, name, ...write(value, group) };
    const last = groups.at(-1);
    if (last && last.group === group) last.lines.push(line);
    else groups.push({ group, lines: [line] });
  }
  return groups.map(({ lines }) => lines);
}
