import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/payroll';
import type { PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { type OvertimeType, selectors } from '@/state';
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
import { type OvertimeTimes, readTimes, toPeriod } from './overtime';

/** Overtime that a manager enters for an employee. */
export default function OvertimeForm(opened: PropsOf<'ADD_NEW_TIME_WORK'>) {
  const { componentId, employeeInfo, itemTimeWork: entry } = opened;
  const { formatMessage } = useIntl();
  const proposer = useSelector(selectors.getUser)?._id;
  const [times, setTimes] = useState(() => readTimes(entry));
  const [type, setType] = useState(entry?.overtime_type);
  const change = (part: Partial<OvertimeTimes>) => setTimes(held => ({ ...held, ...part }));
  const clock = (end: 'start' | 'end') => ({
    mode: 'time' as const,
    date: times[end],
    outputFormat: 'HH:mm',
    onDateChange: (chosen: string) => change({ [end]: chosen }),
  });
  const { hours, ...period } = toPeriod(times, entry);
  const { submit } = useSubmit();
  const { send } = useRequestSubmission();
  const { remove } = useRemoval(componentId);

  const [year = '', month = ''] = times.day.split('-');
  const body = {
    ...period,
    user_id: employeeInfo.id,
    month,
    year,
    overtime_type_id: type?.id,
    proposer,
    status_value: 0,
  };
  function onSaved() {
    closeSaved(componentId, !entry);
    (entry ? tellStored : tellCreated)('overtime');
  }

  /** The service treats it as a request, so it may ask who approves it. */
  function add() {
    return send({
      api: 'allowance/add-employee-overtime',
      toBody: () => body,
      place: {
        path: 'allowance/list-employee-overtime',
        query: { user_id: employeeInfo.id },
        search: { month: Number(month), year: Number(year) },
      },
      onCreated: onSaved,
    });
  }
  function save() {
    if (hours <= 0) return showBriefMessage(formatMessage(Messages.end_time_must_later));
    if (!entry) return add();
    const update = () => postRequest('allowance/update-employee-overtime', { id: entry.id, ...body });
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
            onSelect={setType}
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
