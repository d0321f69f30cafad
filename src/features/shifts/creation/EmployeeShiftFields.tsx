import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/shiftCreation';
import { Messages as ShiftForm } from '@/messages/shiftForm';
import { formatShiftHours } from '@/services/dates/shiftTimes';
import type { EmployeeShift } from '@/state';
import { FormEmployee } from '@/subjects/employees/FormEmployee';
import { FormChoice } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';
import type { Option } from '@/ui/lists/options';
import { SectionTitle } from '@/ui/SectionTitle';
import { ShiftLine } from '../ShiftLine';
import type { EmployeeShiftForm } from './useEmployeeShift';

export function EmployeeShiftFields({ form }: { readonly form: EmployeeShiftForm }) {
  const { formatMessage } = useIntl();
  const { employee, shift, errors } = form;
  return (
    <>
      <FormEmployee
        label={formatMessage(Common.staff)}
        required
        list={form.staff}
        selected={employee}
        error={errors.employee}
        onSelect={form.chooseEmployee}
      />
      <SectionTitle title={formatMessage(ShiftForm.add_shift)} />
      <FormChoice<EmployeeShift>
        required
        label={formatMessage(Messages.working_shift)}
        placeholder={formatMessage(Common.select_shift)}
        missing={!employee && formatMessage(Messages.pls_select_employee)}
        list={{
          api: 'timesheet/shift-list-for-employee',
          params: form.offer,
          renderItem(row: Option) {
            const offer = { ...(row as EmployeeShift), working_day: form.offer.working_day };
            return <ShiftLine name={offer.name} hours={formatShiftHours(offer)} />;
          },
        }}
        selected={shift}
        error={errors.shift}
        onSelect={form.setShift}
      />
    </>
  );
}
