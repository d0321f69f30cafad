import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requestForms';
import { Messages as Requests, TypeNames } from '@/messages/requests';
import type { Fields } from '@/records/changeRecord';
import { changeRecord } from '@/records/changeRecord';
import { readFrom } from '@/records/readFrom';
import { tellStored } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import { writeDate } from '@/services/dates';
import { back } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { NotSent } from '@/services/notices/failures';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import type { EmployeeRequest, Id } from '@/state';
import { findShifts } from '@/subjects/shifts/findShifts';
import { Fact } from '@/ui/cards/Fact';
import { useDayCheck } from '@/ui/form/useDayCheck';
import { useEdits } from '@/ui/form/useEdits';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { useDaily } from '@/ui/useToday';
import type { ShiftReceiverProps } from './props';
import { noReceiver, type Receiver, ReceiverRows, toReceiverBody } from './ShiftReceiver';

interface Values {
  /** Who, and which shift of theirs. */
  readonly receiver: Receiver;
}

const fields: Fields<Values> = {
  receiver: [
    Requests.staff_are_asked_to_change,
    ({ to_user, to_shift, to_working_day }) =>
      [to_user?.name, to_shift?.name, writeDate(to_working_day)].filter(Boolean).join(', '),
  ],
};

async function readOpen(id: Id) {
  const request = await readFrom('request/detail', { id })();
  if (Number(request?.status)) throw new NotSent(getIntl().formatMessage(Messages.decided_already));
  return request;
}

/** Names the colleague for a shift that somebody has asked to give up. */
export function NameReceiver({ componentId, data }: ShiftReceiverProps & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const [proposal] = useDaily(noReceiver);
  const toValues = (request: EmployeeRequest): Values => ({
    receiver: {
      to_user: request.to_user_obj,
      to_shift: request.to_employee_shift_obj,
      to_working_day: request.to_working_day ?? proposal.to_working_day,
    },
  });
  const { values, change, errors, check, asksToClose, edits } = useEdits(toValues(data), ({ receiver }) => ({
    to_user: !receiver.to_user,
    to_shift: Boolean(receiver.to_user) && !receiver.to_shift,
  }));
  const { busy, submit } = useSubmit();
  const checkDay = useDayCheck(formatMessage(Messages.update));

  async function onPress() {
    if (!check()) return showBriefMessage(formatMessage(Common.pls_fill_all_required_field));
    if (!(await checkDay())) return;
    const save = () =>
      changeRecord({
        ...edits,
        fields,
        read: () => readOpen(data.id),
        toValues,
        async write({ receiver }) {
          if (receiver.to_shift) await findShifts([receiver.to_shift]);
          await postRequest('request/update-request', {
            type: 'shift-change',
            id: data.id,
            ...toReceiverBody(receiver),
          });
          return undefined;
        },
      });
    return submit(() => behindSpinner(save()), {
      onSent() {
        showBriefMessage(formatMessage(Common.update_success));
        tellStored('request');
        back(componentId);
      },
    });
  }

  const { from_user_obj, from_working_day, from_employee_shift_obj, reason } = data;
  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(TypeNames.shift_change)}
      asksToClose={asksToClose}
      buttons={[{ label: formatMessage(Messages.update), disabled: busy, onPress }]}
    >
      <Fact label={formatMessage(Requests.staff_change)} value={from_user_obj?.name} />
      <Fact label={formatMessage(Common.date)} value={writeDate(from_working_day)} />
      <Fact label={formatMessage(Common.shift)} value={from_employee_shift_obj?.name} />
      <Fact label={formatMessage(Common.reason)} value={reason} />
      <ReceiverRows
        {...values.receiver}
        change={part => change({ receiver: { ...values.receiver, ...part } })}
        errors={errors}
      />
    </FormPage>
  );
}
