import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requestForms';
import { Messages as Requests, TypeNames } from '@/messages/requests';
import type { Fields } from '@/records/changeRecord';
import { changeRecord, LeftToOthers } from '@/records/changeRecord';
import { readFrom } from '@/records/readFrom';
import { tellStored } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import { writeDate } from '@/services/dates';
import { back } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import type { EmployeeRequest, Id } from '@/state';
import { Fact } from '@/ui/cards/Fact';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import type { ShiftReceiverProps } from './props';
import { noReceiver, ReceiverRows, toReceiverBody } from './ShiftReceiver';
import { useRequestValues } from './useRequestValues';

interface Values {
  /** Who, and which shift of theirs. */
  readonly receiver: {
    readonly user?: { readonly id: Id; readonly name?: string };
    readonly shift?: { readonly id: Id; readonly name?: string };
    readonly day?: string;
  };
}

const toReceiver = ({ to_user_obj, to_employee_shift_obj, to_working_day }: EmployeeRequest): Values => ({
  receiver: { user: to_user_obj, shift: to_employee_shift_obj, day: to_working_day },
});

const fields: Fields<Values> = {
  receiver: [
    Requests.staff_are_asked_to_change,
    ({ user, shift, day }) => [user?.name, shift?.name, writeDate(day)].filter(Boolean).join(', '),
  ],
};

/** Names the colleague for a shift that somebody has asked to give up. */
export function NameReceiver({ componentId, data }: ShiftReceiverProps & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const { values, change } = useRequestValues(noReceiver);
  const { busy, submit } = useSubmit();
  const { to_user, to_shift } = values;
  const { errors, check } = useChecks({ to_user: !to_user, to_shift: Boolean(to_user) && !to_shift });

  function onPress() {
    if (!check()) return showBriefMessage(formatMessage(Common.pls_fill_all_required_field));
    const body = { type: 'shift-change', id: data.id, ...toReceiverBody(values) };
    const save = () =>
      changeRecord({
        shown: toReceiver(data),
        changes: { receiver: { user: to_user, shift: to_shift, day: values.to_working_day } },
        fields,
        read: readFrom('request/detail', { id: data.id }),
        toValues: toReceiver,
        async write() {
          await postRequest('request/update-request', body);
          return undefined;
        },
      }).then(
        () => true,
        error => {
          if (error instanceof LeftToOthers) return false;
          throw error;
        },
      );
    return submit(() => behindSpinner(save()), {
      onSent(isReplaced) {
        if (isReplaced) showBriefMessage(formatMessage(Common.update_success));
        tellStored('request');
        back(componentId);
      },
      isRepeatable: true,
    });
  }

  const { from_user_obj, from_working_day, from_employee_shift_obj, reason } = data;
  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(TypeNames.shift_change)}
      buttons={[{ label: formatMessage(Messages.update), disabled: busy, onPress }]}
    >
      <Fact label={formatMessage(Requests.staff_change)} value={from_user_obj?.name} />
      <Fact label={formatMessage(Common.date)} value={writeDate(from_working_day)} />
      <Fact label={formatMessage(Common.shift)} value={from_employee_shift_obj?.name} />
      <Fact label={formatMessage(Common.reason)} value={reason} />
      <ReceiverRows {...values} change={change} errors={errors} />
    </FormPage>
  );
}
