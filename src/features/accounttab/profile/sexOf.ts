import { Messages } from '@/messages/profile';
import type { EmployeeDetail } from '@/state';

export function sexOf({ sex }: Pick<EmployeeDetail, 'sex'>) {
  if (sex === '1') return Messages.male;
  return sex === '0' ? Messages.female : Messages.other_sex;
}
