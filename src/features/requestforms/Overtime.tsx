import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages as Dates } from '@/messages/dates';
import { Messages } from '@/messages/requestForms';
import { TypeNames } from '@/messages/requests';
import type { PropsOf } from '@/services/navigation';
import { type Employee, type OvertimeType, selectors, type Unit } from '@/state';
import { FormEmployees } from '@/subjects/employees/FormEmployee';
import type { OvertimeFields } from '@/subjects/requests/fields';
import { idByName } from '@/subjects/requests/listed';
import { FormUnit } from '@/subjects/units/FormUnit';
import { AppButton } from '@/ui/buttons/Button';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { FormReason } from '@/ui/form/FormReason';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { countHours, type OvertimeHours } from './overtimeHours';
import { RequestForm } from './RequestForm';
import { useRequestValues } from './useRequestValues';

interface Values extends OvertimeHours {
  /** Undefined until somebody is chosen: the user works overtime. */
  readonly employees?: readonly Employee[];
  readonly kind?: OvertimeType;
  readonly branch?: Unit;
  readonly reason: string;
}

/** Asks for overtime, for one or several people. */
export default function Overtime(opened: PropsOf<'CREATE_OVERTIME_REQUEST'>) {
  const { formatMessage } = useIntl();
  const member = useSelector(selectors.getUserOrganization);
  const { values, change, text, time } = useRequestValues<Values>(() => ({ reason: '' }));
  const [hasBreak, setBreak] = useState(false);
  const { employees, kind, branch, start_time, end_time, rest_start_time, rest_end_time } = values;
  const hours = countHours(values);
  const reason = values.reason.trim();
  const isTooEarly = Boolean(start_time && end_time) && hours <= 0;
  const isBreakWrong = rest_start_time && rest_end_time && rest_end_time < rest_start_time;
  const { errors, check } = useChecks({
    kind: !kind,
    start: !start_time,
    end: !end_time || (isTooEarly && formatMessage(Dates.end_time_must_later)),
    break: isBreakWrong && formatMessage(Dates.end_time_must_later),
    reason: !reason,
  });
  const isFilledIn = kind && reason && start_time && end_time;

  const user_ids = (employees ?? [member]).flatMap(person => person?.id ?? []);
  const common = (): OvertimeFields => ({
    start_time,
    end_time,
    rest_start_time,
    rest_end_time,
    month: start_time?.slice(5, 7),
    year: start_time?.slice(0, 4),
    overtime_type_id: kind?.id,
    proposer: member?.user_id,
    status_value: 0,
    reason,
    branch_overtime_id: branch?.id,
  });
  const toBody = () => ({ ...common(), ...(user_ids.length ? { user_ids } : { user_id: member?.user_id }) });
  // Approvers are looked up for one person.
  const toSecond = () => ({
    param: {
      ...(user_ids.length === 1 ? { ...common(), user_id: user_ids[0] } : toBody()),
      type: 'overtime',
    },
  });
  const rest = { required: false, minDate: start_time, maxDate: end_time };

  // The list of employees knows the user by this id.
  const user = member && { id: member.user_id, name: member.name };

  return (
    <RequestForm
      {...opened}
      title={TypeNames.overtime}
      check={check}
      refusal={isFilledIn ? Dates.end_time_must_later : Common.pls_fill_all_required_field}
      api="allowance/add-employee-overtime"
      toBody={toBody}
      toSecond={toSecond}
      type="overtime"
      listed={{
        start_time: true,
        end_time: true,
        overtime_type_id: ({ overtime_type }) => idByName(kind, overtime_type),
        reason: true,
      }}
    >
      <FormEmployees
        onlyForLeaders
        selected={employees ?? (user ? [user] : [])}
        onSelect={chosen => change({ employees: chosen })}
      />
      <FormChoice<OvertimeType>
        required
        label={formatMessage(Common.overtime_type)}
        placeholder={formatMessage(Common.choose_type)}
        list={{ api: 'overtime-type/list', params: { is_all: 1 } }}
        selected={kind}
        error={errors.kind}
        onSelect={chosen => change({ kind: chosen })}
      />
      <FormDatePicker {...time('start_time', Common.start_at)} error={errors.start} />
      <FormDatePicker {...time('end_time', Common.end_at)} error={errors.end} />
      <AppButton
        transparent
        label={formatMessage(hasBreak ? Messages.collapse : Messages.more_detail)}
        onPress={() => setBreak(!hasBreak)}
      />
      {(hasBreak || errors.break) && (
        <>
          <FormDatePicker {...time('rest_start_time', Messages.rest_start_at)} {...rest} />
          <FormDatePicker {...time('rest_end_time', Messages.rest_end_at)} {...rest} error={errors.break} />
        </>
      )}
      <FormInput disabled label={formatMessage(Common.hours)} value={String(hours)} />
      <FormInput disabled label={formatMessage(Common.ratio)} value={String(kind?.ratio ?? '')} />
      <FormUnit kind="branch" selected={branch} onSelect={chosen => change({ branch: chosen })} />
      <FormReason {...text('reason', Common.reason)} error={errors.reason} />
    </RequestForm>
  );
}
