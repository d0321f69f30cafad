import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as Places } from '@/messages/clockPlaces';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/workSchedule';
import { back, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { createOnce } from '@/services/rest/createOnce';
import { postRequest } from '@/services/rest/restClient';
import { isUserManager } from '@/services/session/roles';
import { selectors } from '@/state';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { FormPage } from '@/ui/pages/FormPage';
import { useRemoval } from '@/ui/useRemoval';
import { useSubmit } from '@/ui/useSubmit';
import { AppointmentForm } from './AppointmentForm';
import { AppointmentView } from './AppointmentView';
import { type Appointment, toAppointment, toBody } from './appointment';

/** An appointment of the company, which managers can change. Without one it is the form for a new one. */
export default function WorkSchedule({ componentId, data }: PropsOf<'DETAIL_WORK_SCHEDULE'>) {
  const { formatMessage } = useIntl();
  const isManager = isUserManager(useSelector(selectors.getUserOrganization));
  const [appointment, setAppointment] = useState(() => toAppointment(data));
  const [isEditing, setEditing] = useState(!data);
  const { busy, submit } = useSubmit();
  const removal = useRemoval(componentId);
  const title = formatMessage(Messages.tasks);
  const isNew = appointment.id === undefined;
  const change = (part: Partial<Appointment>) => setAppointment(held => ({ ...held, ...part }));

  function save() {
    if (appointment.address && !appointment.point)
      return showBriefMessage(formatMessage(Places.please_select_point));
    const body = toBody(appointment);
    const send = () =>
      isNew ? createOnce('work-schedule/create', body) : postRequest('work-schedule/update', body);
    return submit(() => behindSpinner(send()), {
      onSent() {
        showBriefMessage(formatMessage(isNew ? Common.Add_success : Common.update_success));
        if (isNew) back(componentId);
        else setEditing(false);
      },
      isRepeatable: !isNew,
    });
  }
  const remove = () =>
    removal.remove({
      name: appointment.title,
      path: 'work-schedule/delete',
      body: { id: appointment.id },
    });

  if (!isEditing)
    return (
      <CardPage
        componentId={componentId}
        title={title}
        buttons={isManager ? [{ label: formatMessage(Common.edit), onPress: () => setEditing(true) }] : []}
      >
        <AppointmentView appointment={appointment} />
      </CardPage>
    );
  const button = { label: formatMessage(isNew ? Common.create : Common.save), disabled: busy, onPress: save };
  return (
    <FormPage
      componentId={componentId}
      title={title}
      buttons={isManager ? [button] : []}
      end={
        !isNew && (
          <AppButton
            borderedError
            disabled={busy || removal.busy}
            label={formatMessage(Common.delete)}
            onPress={remove}
          />
        )
      }
    >
      <AppointmentForm appointment={appointment} onChange={change} />
    </FormPage>
  );
}
