import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages as Dates } from '@/messages/dates';
import { Messages } from '@/messages/payroll';
import type { Fields } from '@/records/changeRecord';
import { asName, changeRecord } from '@/records/changeRecord';
import { isSame } from '@/records/isSame';
import { readRowFrom } from '@/records/readFrom';
import { tellCreated, tellRemoved, tellStored } from '@/records/stored';
import { useRemoval } from '@/records/useRemoval';
import { useSubmit } from '@/records/useSubmit';
import { writeDate } from '@/services/dates';
import type { PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { type EmployeeOvertime, type OvertimeType, selectors } from '@/state';
import { useRequestSubmission } from '@/subjects/requests/useRequestSubmission';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { useEdits } from '@/ui/form/useEdits';
import { useIntl } from '@/ui/intl';
import { useDaily } from '@/ui/useToday';
import { closeSaved } from './closeSaved';
import { EntryPage } from './EntryPage';
import type { OvertimeTimes } from './overtime';
import { changeTimes, countHours, isOverlapping, readTimes, toPeriod } from './overtime';

const LIST = 'allowance/list-employee-overtime';
const monthOf = (day: string) => ({ month: Number(day.slice(5, 7)), year: Number(day.slice(0, 4)) });
interface Values {
  /** The day belongs to its times, and the start to its end. */
  readonly times: OvertimeTimes;
  readonly type?: OvertimeType;
}

const toValues = (entry?: EmployeeOvertime): Values => ({
  times: readTimes(entry),
  type: entry?.overtime_type,
});

const writeTimes = ({ day, start, end }: OvertimeTimes) => `${start} - ${end}, ${writeDate(day)}`;

const fields: Fields<Values> = {
  times: [Common.time, writeTimes],
  type: [Common.overtime_type, asName],
};

/** Overtime that a manager enters for an employee. */
export default function OvertimeForm(opened: PropsOf<'ADD_NEW_TIME_WORK'>) {
  const { componentId, employeeInfo, itemTimeWork: entry } = opened;
  const { formatMessage } = useIntl();
  const proposer = useSelector(selectors.getUser)?._id;
  const [start] = useDaily(() => toValues(entry));
  const { values, change, errors, check, asksToClose, edits } = useEdits(start, ({ times }) => ({
    end: countHours(times, entry) <= 0 && formatMessage(Dates.end_time_must_later),
  }));
  const { times, type } = values;
  const move = (part: Partial<OvertimeTimes>) =>
    change({ times: changeTimes(times, part, edits.shown.times) });
  const clock = (end: 'start' | 'end') => ({
    mode: 'time' as const,
    date: times[end],
    outputFormat: 'HH:mm',
    onDateChange: (chosen: string) => move({ [end]: chosen }),
  });
  const { submit } = useSubmit();
  const { send } = useRequestSubmission();
  const { remove } = useRemoval(componentId);

  const user_id = employeeInfo.id;
  function toBody(now: Values) {
    const [year = '', month = ''] = now.times.day.split('-');
    return {
      ...toPeriod(now.times),
      user_id,
      month,
      year,
      overtime_type_id: now.type?.id,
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
    const isSent = (one: EmployeeOvertime) => isSame(toValues(one), values);
    return send({
      api: 'allowance/add-employee-overtime',
      toBody: () => toBody(values),
      place: {
        path: LIST,
        query: { user_id },
        search: monthOf(times.day),
        isSent,
        isAlike: (one: EmployeeOvertime) => isOverlapping(readTimes(one), times),
        nameOf: (one: EmployeeOvertime) => writeTimes(readTimes(one)),
      },
      onCreated: onSaved,
    });
  }
  function save() {
    if (!check()) return showBriefMessage(formatMessage(Dates.end_time_must_later));
    if (!entry) return add();
    const { id } = entry;
    const readIn = (day: string) => readRowFrom(LIST, { user_id, ...monthOf(day) }, id)();
    const update = () =>
      changeRecord({
        ...edits,
        fields,
        // After a lost answer, it may have moved to the day that was chosen.
        read: async () => (await readIn(start.times.day)) ?? readIn(times.day),
        toValues,
        async write(now) {
          await postRequest('allowance/update-employee-overtime', { id, ...toBody(now) });
          return undefined;
        },
      });
    return submit(() => behindSpinner(update()), { onSent: onSaved });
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
    <EntryPage
      componentId={componentId}
      asksToClose={asksToClose}
      isNew={!entry}
      onSave={save}
      onDelete={onDelete}
    >
      {disabled => (
        <>
          <FormDatePicker
            disabled={disabled}
            label={formatMessage(Common.date)}
            date={times.day}
            outputFormat="YYYY-MM-DD"
            onDateChange={day => move({ day })}
          />
          <FormDatePicker {...clock('start')} disabled={disabled} label={formatMessage(Common.start_at)} />
          <FormDatePicker
            {...clock('end')}
            disabled={disabled}
            label={formatMessage(Common.end_at)}
            error={errors.end}
          />
          <FormInput disabled label={formatMessage(Common.hours)} value={String(countHours(times, entry))} />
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
