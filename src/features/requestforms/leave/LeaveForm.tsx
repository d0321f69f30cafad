/*
 * Lets somebody ask for leave: its kind, the type it is counted against, the period with its
 * shifts, and who takes over. The values and the handlers that change them come from useLeave, and
 * LeavePeriod works on the same object. A change of requester empties what was chosen from that
 * person's lists. On sending, RequestForm is given the check, a question about unpaid leave and
 * the body, plus a second body for when approvers have to be looked up.
 */
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/leave';
import { Messages as Lists } from '@/messages/lists';
import { Messages as Requests, TypeNames } from '@/messages/requests';
import { config } from '@/platform/config';
import type { PropsOf } from '@/services/navigation';
import { askWhether } from '@/services/notices/ask';
import { type Employee, type Organization, selectors } from '@/state';
import { FormEmployee } from '@/subjects/employees/FormEmployee';
import type { RequestBody } from '@/subjects/requests/approvers';
import type { LeaveFields } from '@/subjects/requests/fields';
import { idByName } from '@/subjects/requests/listed';
import type { RequestSubmitReply } from '@/subjects/requests/useRequestSubmission';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormInput } from '@/ui/form/FormInput';
import { FormReason } from '@/ui/form/FormReason';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { useToday } from '@/ui/useToday';
import { RequestForm } from '../RequestForm';
import { useRequester } from '../useRequester';
import { LeavePeriod } from './LeavePeriod';
import {
  type DayOffKind,
  isPartOfDay,
  isSeveralDays,
  type LeaveType,
  nameKinds,
  readLeaveTypes,
} from './leaveTypes';
import { useLeave } from './useLeave';

/** People hand over to somebody near them. */
function colleaguesOf(employee?: Employee | Organization) {
  // Without an employee the fields are all undefined, so the switch ends in its default.
  const { client_role, branch_id, department_id, region_id } = (employee ?? {}) as Partial<Organization>;
  switch (client_role?.toUpperCase()) {
    // The narrower the role, the narrower the list: branch and department here, then the branch
    // alone, then the region.
    case 'EMPLOYEE':
      return { extraParams: { branch_id, department_id } };
    case 'BRANCH':
      return { extraParams: { branch_id } };
    case 'REGION':
      return { extraParams: { region_id } };
    // Other roles and a missing one add no filter to the list.
    default:
      return undefined;
  }
}

/** The approvers of leave are looked up by its own type. */
function toSecond({ sub_request_type_id }: RequestSubmitReply, first: RequestBody) {
  // Read as a plain record, because the type may be absent or hold a number here.
  const body = first as Readonly<Record<string, unknown>>;
  // A type that is set keeps its place and gets a flag beside it; otherwise "onleave" fills the
  // gap. A body with type 2 thus goes on with type 2 and is_type_onleave 1.
  const type = body.type ? { is_type_onleave: 1 } : { type: 'onleave' };
  // Spread after the body, so the type chosen above wins. The sub-type is added only if the first
  // reply named one.
  return { param: { ...body, ...type, ...(sub_request_type_id && { sub_request_type_id }) } };
}

/** Asks for leave. */
export default function LeaveForm(opened: PropsOf<'CREATE_REQUEST_LEAVE'>) {
  const { formatMessage } = useIntl();
  const shop = useSelector(selectors.getShop);
  const leave = useLeave();
  const { values, change, text } = leave;
  // Both the leave types and the shifts are listed by user_id, so neither may outlive a change of
  // requester.
  const requester = useRequester(() => change({ leaveType: undefined, shifts: [] }));
  const { user_id } = requester;
  const { kind, leaveType, start_date, end_date, shifts, successor } = values;
  // Trimmed once for the check and the body alike: a reason of blanks counts as missing.
  const reason = values.reason.trim();
  const year = useToday().slice(0, 4);
  // True marks a missing entry. The shifts are required for each kind of leave, also for several
  // days.
  const { errors, check } = useChecks({
    kind: !kind,
    leaveType: !leaveType,
    shifts: !shifts.length,
    reason: !reason,
  });

  // Values that the kind doesn't use are kept in the form but not sent. For a single day from_date
  // and to_date are both start_date, whatever end_date still holds, and the hours go along only
  // for a part of a day. A kind whose value isn't a whole number, such as 0.5, is sent by type_id
  // alone.
  const toBody = (): LeaveFields => ({
    user_id,
    handover_to: successor?.id ?? null,
    status: 0,
    tel: values.tel,
    exchange_content: values.content,
    from_date: start_date,
    to_date: isSeveralDays(kind) ? end_date : start_date,
    type: Number.isInteger(kind?.value) ? kind?.value : undefined,
    type_id: kind?.id,
    reason,
    workingday_config_id: leaveType?.id,
    employee_dayleft_id: leaveType?.employee_dayleft_id,
    shift_ids: shifts.map(({ shift_id }) => shift_id),
    ...(shifts.some(({ is_recommended }) => is_recommended) && { is_recommended: 1 }),
    ...(isPartOfDay(kind) && { start_time: values.start_time, end_time: values.end_time }),
  });

  /** Unpaid leave may be a mistake while there is paid leave. */
  async function confirmUnpaid() {
    // The first test matters when no name is configured: two undefined names would otherwise count
    // as equal.
    const isOwnShop = Boolean(config.SHOP_USERNAME) && shop?.username === config.SHOP_USERNAME;
    const paidDays = leaveType?.paidDays ?? 0;
    // Asks only if type_onleave reads as 0 and paid days are left. With "0" and 3 days the
    // question appears, while a missing type becomes NaN, which isn't 0, and goes out unasked.
    if (Number(leaveType?.type_onleave) !== 0 || paidDays <= 0 || isOwnShop) return true;
    // The left button carries on and the right one cancels. The answer is handed back to
    // RequestForm through onSend.
    return askWhether({
      title: formatMessage(Lists.note),
      content: formatMessage(Messages.request_time_off_note, { number: paidDays }),
      leftButtonText: formatMessage(Messages.keep_sending),
      rightButtonText: formatMessage(Common.cancel),
      cancelable: false,
    });
  }

  return (
    <RequestForm
      {...opened}
      title={TypeNames.onleave}
      requester={requester}
      check={check}
      onSend={confirmUnpaid}
      api="onleave/add"
      toBody={toBody}
      shifts={isSeveralDays(kind) ? undefined : shifts}
      toSecond={toSecond}
      type="onleave"
      listed={{
        from_date: true,
        to_date: true,
        // A listed request calls its hours from_time and to_time, so they are mapped to the names
        // used in the body.
        start_time: ({ from_time }) => from_time,
        end_time: ({ to_time }) => to_time,
        // Compared by bareName, not by the name shown in the choice. Without a leave type,
        // idByName gets undefined.
        workingday_config_id: ({ workingday_config }) =>
          idByName(leaveType && { id: leaveType.id, name: leaveType.bareName }, workingday_config),
        reason: true,
      }}
    >
      <FormChoice<DayOffKind>
        required
        label={formatMessage(Common.type)}
        placeholder={formatMessage(Common.choose_type)}
        list={{ api: 'onleave/get-list-dayoff-type', customData: nameKinds }}
        selected={kind}
        error={errors.kind}
        onSelect={leave.chooseKind}
      />
      <FormChoice<LeaveType>
        required
        label={formatMessage(Requests.type_leave)}
        placeholder={formatMessage(Messages.choose_type_leave)}
        list={{
          api: 'onleave/get-employee-day-left',
          params: { user_id, year, get_day_required_before_send: 1 },
          preSetDataFunction: readLeaveTypes(user_id),
        }}
        selected={leaveType}
        error={errors.leaveType}
        onSelect={chosen => change({ leaveType: chosen })}
      />
      {kind && <LeavePeriod leave={leave} user_id={user_id} error={errors.shifts} />}
      <FormEmployee
        label={formatMessage(Requests.handover_to)}
        placeholder={formatMessage(Messages.choose_handover_person)}
        list={colleaguesOf(requester.employee)}
        selected={successor}
        onSelect={chosen => change({ successor: chosen })}
      />
      {successor?.name ? <FormInput keyboardType="phone-pad" {...text('tel', Common.phone_number)} /> : null}
      <FormInput
        placeholder={formatMessage(Requests.type_note)}
        value={values.content}
        onChangeText={content => change({ content })}
      />
      <FormReason {...text('reason', Common.reason)} error={errors.reason} />
    </RequestForm>
  );
}
