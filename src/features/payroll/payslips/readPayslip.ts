import { readId } from '@/services/navigation/screenTable';
import { type Data, toRecord } from '../readRecord';

/** The payslip that a notification opens. */
export function readPayslip({ item }: Data) {
  const row = toRecord(item);
  const payslip = readId(row);
  const payroll = readId({ id: row.employee_payroll_id });
  return (
    payslip &&
    payroll && { item: { ...payslip, name: String(row.name ?? ''), employee_payroll_id: payroll.id } }
  );
}
