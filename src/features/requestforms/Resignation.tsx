import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requestForms';
import { Messages as Requests, TypeNames } from '@/messages/requests';
import type { PropsOf } from '@/services/navigation';
import type { Employee } from '@/state';
import { FormEmployee } from '@/subjects/employees/FormEmployee';
import type { RequestFields } from '@/subjects/requests/fields';
import { getToday } from '@/ui/calendar/period';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormReason } from '@/ui/form/FormReason';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { RequestForm } from './RequestForm';
import { useRequester } from './useRequester';
import { useRequestValues } from './useRequestValues';

interface Values {
  readonly date: string;
  readonly successor?: Employee;
  readonly reason: string;
}

export default function Resignation(opened: PropsOf<'CREATE_WORK_QUIT_REQUEST'>) {
  const { formatMessage } = useIntl();
  const { values, change, text, day } = useRequestValues<Values>(() => ({ date: getToday(), reason: '' }));
  const requester = useRequester();
  const { date, successor, reason } = values;
  const { errors, check } = useChecks({ reason: !reason });
  const toBody = (): RequestFields['quit-work'] => ({
    type: 'quit-work',
    date,
    reason,
    user_id: requester.user_id ?? '',
    handover_user_id: successor?.id ?? '',
  });
  return (
    <RequestForm
      {...opened}
      title={TypeNames.quit_work}
      requester={requester}
      check={check}
      refusal={Common.pls_fill_all_required_field}
      toBody={toBody}
      listed={{
        date: true,
        reason: true,
        handover_user_id: ({ handover_user_obj }) => handover_user_obj?.id,
      }}
    >
      <FormDatePicker {...day('date', Messages.quit_date)} />
      <FormEmployee
        label={formatMessage(Requests.handover_to)}
        selected={successor}
        onSelect={chosen => change({ successor: chosen })}
      />
      <FormReason {...text('reason', Common.reason)} error={errors.reason} />
    </RequestForm>
  );
}
