/*
 * Handles leave from asking to deciding, withdrawing and listing. Leave has no store of its own:
 * it is the part of the shared requests with the type 'onleave', which leaveOf picks out for one
 * person. When leave is added, findDuplicate goes along as a callback that takes the user's id and
 * describes an earlier leave on the same day. Kinds of leave and days left come from fixed lists.
 */
import type { Endpoints } from '../../../src/services/rest/endpoints';
import { pageOf } from '../pages';
import { dayOffKinds, leaveTypes } from '../requests/choices';
import { createRequest, decide, requestsOf, showRequest, withdraw } from '../requests/requests';
import type { MemberCall, Routes } from '../route';

const states = { '0': 'Chờ duyệt', '1': 'Đã duyệt', '-1': 'Từ chối' };
/**
 * The number becomes text to match the keys, which include '-1'; another value would get no name.
 */
const stateOf = (value: number) => ({ value, name: states[`${value}` as keyof typeof states] });

const leaveOf = ({ company }: MemberCall, user_id: number) =>
  requestsOf(company).filter(request => request.type === 'onleave' && request.user_id === user_id);

/** Leave on a day for which this person has already asked. */
function findDuplicate(call: MemberCall<Endpoints['POST onleave/add']>, user_id: number) {
  const { from_date, is_force_create } = call.body;
  const day = `${from_date}`;
  // Only the first day of the new leave is compared, as text and with both ends included: after
  // leave from the 10th to the 12th, one starting on the 12th is a duplicate. Refused leave has
  // status -1 and does not count.
  const known = leaveOf(call, user_id).find(
    ({ status, fields }) => status >= 0 && `${fields.from_date}` <= day && day <= `${fields.to_date}`,
  );
  // Nothing returned means no duplicate; is_force_create lets the person ask again knowingly.
  if (!known || is_force_create) return;
  const { total_day, workingday_config, shifts, from_date: first, to_date, ...leave } = known.fields;
  const kind = dayOffKinds.find(({ value }) => value === leave.onleave_type);
  const data = {
    name: showRequest(call, known).user_obj.name,
    from_date: first,
    to_date,
    start_time: leave.start_time,
    end_time: leave.end_time,
    workingday_config,
    total_day,
    type_obj: kind,
    shifts,
    status: stateOf(known.status),
  };
  return { is_duplicated: 1, data };
}

/**
 * Rows belong to leaveTypes by position, so both lists must keep the same order. In each row
 * day_left is the rest, as in 12 - 4.5 = 7.5.
 */
const LEFT = [
  { total_day: 12, number_of_day_off: 4.5, day_left: 7.5 },
  { total_day: 30, number_of_day_off: 0, day_left: 30 },
  { total_day: 365, number_of_day_off: 1, day_left: 364 },
];

export const routes: Routes = {
  'GET onleave/get-list-dayoff-type': () => dayOffKinds,
  'GET onleave/get-employee-day-left': () =>
    leaveTypes.map(({ type_onleave, ...onleave_type }, at) => ({
      id: 700 + at,
      type_onleave,
      onleave_type,
      ...LEFT[at],
    })),
  'GET onleave/get-dayoff-by-onleavetype': () => ({ 601: [{ day_off: -2, month: 5 }] }),

  'POST onleave/add': call => createRequest(call, 'onleave', user_id => findDuplicate(call, user_id)),
  'POST onleave/confirm': call =>
    decide(call, call.body.id, call.body.status_value, call.body.confirm_reason),
  'POST onleave/delete': call => withdraw(call, call.body.id),

  'GET workingday-config/employee-list': call => {
    const rows = leaveOf(call, call.member.user_id).map(request => {
      const { onleave_type, from_date, to_date, start_time, end_time, reason, workingday_config } =
        request.fields;
      // The latest decision counts. is_confirm tells that there is one, even a refusal; the
      // outcome itself is in status.
      const last = request.decisions.at(-1);
      // Ids are moved up by 10,000, so request 12 appears as 10012.
      return {
        id: 10_000 + request.id,
        name: (workingday_config as { readonly name?: string } | undefined)?.name,
        status: stateOf(request.status),
        type: onleave_type,
        from_date,
        to_date,
        start_time,
        end_time,
        created_at: request.created_at,
        reason,
        is_confirm: last ? 1 : 0,
        confirm_comment: last?.confirm_reason,
      };
    });
    return pageOf(rows, call.query);
  },
};
