import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as Places } from '@/messages/clockPlaces';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/workSchedule';
import { changeRecord } from '@/records/changeRecord';
import { seenInForm } from '@/records/checkIsSeen';
import { createOnce } from '@/records/createOnce';
import { isSame } from '@/records/isSame';
import { tellCreated, tellRemoved, tellStored } from '@/records/stored';
import { useLoad } from '@/records/useLoad';
import { useRemoval } from '@/records/useRemoval';
import { useSubmit } from '@/records/useSubmit';
import { dayjs } from '@/services/dates/dayjs';
import { back, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { getRequest, postRequest } from '@/services/rest/restClient';
import { isUserManager } from '@/services/session/roles';
import { getStore } from '@/services/store';
import { type Employee, selectors } from '@/state';
import { isSameId } from '@/state/rows';
import { AppButton } from '@/ui/buttons/Button';
import { toDay } from '@/ui/calendar/period';
import { useDayCheck } from '@/ui/form/useDayCheck';
import { useEdits } from '@/ui/form/useEdits';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { FormPage } from '@/ui/pages/FormPage';
import { Loaded } from '@/ui/states/Loaded';
import { useDaily } from '@/ui/useToday';
import type { WorkScheduleItem } from '../props';
import { AppointmentForm } from './AppointmentForm';
import { AppointmentView } from './AppointmentView';
import { fields, toAppointment, toBody, toItems } from './appointment';

/** A cancelled one is in nobody's list, and everybody who was invited may look for it. */
const MOST_LISTS = 10;

/** They are listed by day for each employee, and somebody may have put this one off, or taken people out. */
async function readItem({ id, date }: WorkScheduleItem, people: readonly Employee[]) {
  const days = {
    firstDay: toDay(dayjs(date).subtract(1, 'year')),
    lastDay: toDay(dayjs(date).add(1, 'year')),
  };
  const { user_id } = selectors.getUserOrganization(getStore().getState()) ?? {};
  const invited = new Set([user_id, ...people.map(person => person.id)]);
  for (const person of [...invited].slice(0, MOST_LISTS)) {
    const { data } = await getRequest('work-schedule/list', { user_id: person, ...days }, { quiet: true });
    const found = data && toItems(data).find(item => isSameId(item.id, id));
    if (found) return found;
  }
}

/** An appointment of the company, which managers can change. Without one it is the form for a new one. */
export default function WorkSchedule({ componentId, data }: PropsOf<'DETAIL_WORK_SCHEDULE'>) {
  const { formatMessage } = useIntl();
  const isManager = isUserManager(useSelector(selectors.getUserOrganization));
  const [openedAt] = useDaily(() => dayjs());
  /** In whose schedules it is looked for. */
  const [people, setPeople] = useState(data?.user_obj ?? []);
  // Notifications hold it as it was when they were sent.
  const load = useLoad(async () => data && { item: await readItem(data, people) }, String(data?.id));
  const isGone = load.data && !load.data.item;
  const opened = toAppointment(load.data?.item ?? data, openedAt);
  const { values: appointment, recorded, change, asksToClose, edits } = useEdits(opened);
  const [isEditing, setEditing] = useState(!data);
  const { busy, submit } = useSubmit();
  const removal = useRemoval(componentId);
  const checkDay = useDayCheck(formatMessage(Common.create));
  const title = formatMessage(Messages.tasks);

  async function create() {
    const body = toBody(appointment);
    const { data: created } = await createOnce('work-schedule/create', body, {
      path: 'work-schedule/list',
      query: { user_id: body.user_ids[0], firstDay: body.date, lastDay: body.date },
      toRows: toItems,
      isSent: (item: WorkScheduleItem) => isSame(toBody(toAppointment(item)), body),
    });
    return created;
  }
  const read = (known: WorkScheduleItem) => () => readItem(known, [...people, ...appointment.people]);
  // The same moment again: an appointment of a whole day has no times of its own.
  const toValues = (item: WorkScheduleItem) => toAppointment(item, openedAt);
  const update = (known: WorkScheduleItem) =>
    changeRecord({
      ...edits,
      fields,
      read: read(known),
      toValues,
      async write(changed) {
        await postRequest('work-schedule/update', { id: known.id, ...toBody(changed) });
        return undefined;
      },
    });
  async function save() {
    const { address, point } = appointment.place;
    if (address && !point) return showBriefMessage(formatMessage(Places.please_select_point));
    if (data)
      return submit(() => behindSpinner(update(data)), {
        onSent({ values }) {
          setPeople(values.people);
          tellStored('appointment');
          showBriefMessage(formatMessage(Common.update_success));
          setEditing(false);
        },
      });
    if (!(await checkDay())) return;
    return submit(() => behindSpinner(create()), {
      onSent(created) {
        tellCreated('appointment', created);
        showBriefMessage(formatMessage(Common.Add_success));
        back(componentId);
      },
    });
  }
  const remove = (known: WorkScheduleItem) =>
    removal.remove({
      name: appointment.title,
      seen: seenInForm(recorded, read(known), toValues),
      path: 'work-schedule/delete',
      body: { id: known.id },
      onRemoved: () => tellRemoved('appointment', known.id),
    });

  if (!isEditing)
    return (
      <CardPage
        componentId={componentId}
        title={title}
        load={load}
        buttons={
          isManager && !isGone ? [{ label: formatMessage(Common.edit), onPress: () => setEditing(true) }] : []
        }
      >
        <Loaded
          load={{ ...load, data: isGone ? undefined : appointment }}
          emptyLabel={formatMessage(Common.no_longer_there)}
        >
          {shown => <AppointmentView appointment={shown} />}
        </Loaded>
      </CardPage>
    );
  const button = { label: formatMessage(data ? Common.save : Common.create), disabled: busy, onPress: save };
  return (
    <FormPage
      componentId={componentId}
      title={title}
      asksToClose={asksToClose}
      buttons={isManager ? [button] : []}
      end={
        data && (
          <AppButton
            borderedError
            disabled={busy || removal.busy}
            label={formatMessage(Common.delete)}
            onPress={() => remove(data)}
          />
        )
      }
    >
      <AppointmentForm appointment={appointment} onChange={change} />
    </FormPage>
  );
}
