import { readId } from '@/services/navigation/screenTable';
import type { EmployeeMonthProps } from '../props';
import { type Data, toRecord } from '../readRecord';

/** The service counts months from 1. */
export const toMonthQuery = ({ employeeInfo, currMonth, currYear }: EmployeeMonthProps) => ({
  user_id: employeeInfo.id,
  month: currMonth + 1,
  year: currYear,
});

/** Whose entries a notification opens, and of which month. */
export function readMonth(data: Data): EmployeeMonthProps | undefined {
  const employeeInfo = readId(toRecord(data.employeeInfo));
  const [currMonth, currYear] = [Number(data.currMonth), Number(data.currYear)];
  if (employeeInfo && currMonth >= 0 && currMonth < 12 && currYear)
    return { employeeInfo, currMonth, currYear };
}

export function readAllowances(opened: Data) {
  const month = readMonth(opened);
  const kind = toRecord(opened.data);
  const id = readId(kind);
  return month && id && { ...month, data: { ...id, allowance_name: String(kind.allowance_name ?? '') } };
}
