import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/payroll';
import type { PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { changeRecord, readAs } from '@/services/rest/changeRecord';
import { postRequest } from '@/services/rest/restClient';
import { type EmployeeOvertime, type OvertimeType, selectors } from '@/state';
import { isSameId } from '@/state/rows';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import { useRequestSubmission } from '@/ui/requests/useRequestSubmission';
import { tellCreated, tellRemoved, tellStored } from '@/ui/stored';
import { useRemoval } from '@/ui/useRemoval';
import { useSubmit } from '@/ui/useSubmit';
import { closeSaved } from './closeSaved';
import { EntryPage } from './EntryPage';
import { readTimes, toPeriod } from './overtime';

const LIST = 'allowance/list-employee-overtime';
const monthOf = (day: string) => ({ month: Number(day.slice(5, 7)), year: Number(day.slice(0, 4)) });
const toValues = (entry?: EmployeeOvertime) => ({ ...readTimes(entry), type: entry?.overtime_type, entry });

/** Overtime that a manager enters for an employee. */
export default function OvertimeForm(opened: PropsOf<'ADD_NEW_TIME_WORK'>) {
  const { componentId, employeeInfo, itemTimeWork: entry } = opened;
  const { formatMessage } = useIntl();
  const proposer = useSelector(selectors.getUser)?._id;
  const [shown] = useState(() => toValues(entry));
  const [changes, setChanges] = useState<Partial<typeof shown>>({});
  const change = (part: typeof changes) => setChanges(held => ({ ...held, ...part }));
  const times = { ...shown, ...changes };
  const { type } = times;
  const clock = (end: 'start' | 'end') => ({
    mode: 'time' as const,
    date: times[end],
    outputFormat: 'HH:mm',
    onDateChange: (chosen: string) => change({ [end]: chosen }),
  });
  const { hours } = toPeriod(times, entry);
  const { submit } = useSubmit();
  const { send } = useRequestSubmission();
  const { remove } = useRemoval(componentId);

  const user_id = employeeInfo.id;
  function toBody(values: typeof shown) {
    const { hours: _, ...period } = toPeriod(values, values.entry);
    const [year = '', month = ''] = values.day.split('-');
    return {
      ...period,
      user_id,
      month,
      year,
      overtime_type_id: values.type?.id,
      proposer,
      status_value: 0,
    };
  }
  function onSaved() {
    closeSaved(componentId, !entry);
    (entry ? tellStored : tellCreated)('overtime');
  }

  /** The service treats it as a request, so it may ask who approves it. */
  function add() {
    const { start_time } = toBody(times);
    const isOwn = (one: EmployeeOvertime) => one.start_time.startsWith(start_time);
    return send({
      api: 'allowance/add-employee-overtime',
      toBody: () => toBody(times),
      place: { path: LIST, query: { user_id }, search: monthOf(times.day), isOwn },
      onCreated: onSaved,
    });
  }
  function save() {
    if (hours <= 0) return showBriefMessage(formatMessage(Messages.end_time_must_later));
    if (!entry) return add();
    const { id } = entry;
    const update = () =>
      changeRecord({
        shown,
        changes,
        read: readAs(LIST, { user_id, ...monthOf(shown.day) }, entries =>
          toValues(entries.find(one => isSameId(one.id, id)) ?? entry),
        ),
        write: values => postRequest('allowance/update-employee-overtime', { id, ...toBody(values) }),
      });
    return submit(() => behindSpinner(update()), { onSent: onSaved, isRepeatable: true });
  }
  const onDelete = () =>
    entry &&
    remove({
      name: formatMessage(Messages.work_hours),
      path: 'allowance/delete-employee-overtime',
      body: { id: entry.id },
      onRemoved: () => tellRemoved('overtime', entry.id),
    });

  return (
    <EntryPage componentId={componentId} isNew={!entry} onSave={save} onDelete={onDelete}>
      {disabled => (
        <>
          <FormDatePicker
            disabled={disabled}
            label={formatMessage(Common.date)}
            date={times.day}
            outputFormat="YYYY-MM-DD"
            onDateChange={day => change({ day })}
          />
          <FormDatePicker {...clock('start')} disabled={disabled} label={formatMessage(Common.start_at)} />
          <FormDatePicker {...clock('end')} disabled={disabled} label={formatMessage(Common.end_at)} />
          <FormInput disabled label={formatMessage(Common.hours)} value={String(hours)} />
          <FormChoice<OvertimeType>
            disabled={disabled}
            label={formatMessage(Common.overtime_type)}
            placeholder={formatMessage(Common.choose_type)}
            list={{ api: 'overtime-type/list', params: { is_all: 1 } }}
            selected={type}
            onSelect={chosen => change({ type: chosen })}
          />
          <FormInput
            disabled
            label={formatMessage(Common.ratio)}
            value={type?.ratio ? `${type.ratio} (%)` : ''}
          />
        </>
      )}
    </EntryPage>
  );
}
