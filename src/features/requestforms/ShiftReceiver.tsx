import { Messages as Common } from '@/messages/common';
import { Messages as Requests } from '@/messages/requests';
import type { Employee, EmployeeShift } from '@/state';
import { FormEmployee } from '@/subjects/employees/FormEmployee';
import { getToday } from '@/ui/calendar/period';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { useIntl } from '@/ui/intl';
import { SectionTitle } from '@/ui/SectionTitle';
import { ShiftChoice } from './ShiftChoice';

/** Who takes over a shift, and which of their own shifts they give for it. */
export interface Receiver {
  readonly to_user?: Employee;
  readonly to_shift?: EmployeeShift;
  readonly to_working_day: string;
}

export const noReceiver = (): Receiver => ({ to_working_day: getToday() });

export const toReceiverBody = ({ to_user, to_shift, to_working_day }: Receiver) =>
  to_user && {
    to_user_id: to_user.id,
    to_employee_shift_id: to_shift?.id,
    to_shift_id: to_shift?.shift_id,
    to_working_day,
  };

interface Props extends Receiver {
  readonly change: (part: Partial<Receiver>) => void;
  readonly errors: { readonly to_user?: string; readonly to_shift?: string };
}

export function ReceiverRows({ to_user, to_shift, to_working_day, change, errors }: Props) {
  const { formatMessage } = useIntl();
  return (
    <>
      <SectionTitle title={formatMessage(Requests.staff_are_asked_to_change)} />
      <FormEmployee
        selected={to_user}
        error={errors.to_user}
        onSelect={chosen => change({ to_user: chosen, to_shift: undefined })}
      />
      {to_user && (
        <>
          <FormDatePicker
            required
            format="YYYY-MM-DD"
            label={formatMessage(Common.date)}
            date={to_working_day}
            onDateChange={day => change({ to_working_day: day, to_shift: undefined })}
          />
          <ShiftChoice
            params={{ user_id: to_user.id, working_day: to_working_day }}
            selected={to_shift}
            error={errors.to_shift}
            onSelect={chosen => change({ to_shift: chosen })}
          />
        </>
      )}
    </>
  );
}
