/*
 * Keeps the requests of a company and takes them from form to verdict. A new request is checked,
 * recorded and put at the front of the list; then its levels of approvers decide one after
 * another. Each decision is appended to `decisions`, whose length tells whose turn it is. The list
 * is changed in place, so `requestsOf` has to return the same one for each call. What a member
 * sees is worked out on reading, because it depends on who asks.
 */
import type { Company, Member } from '../company';
import { findMember, personOf } from '../company/members';
import { createPart } from '../company/part';
import { DAY, DAY_TIME, serverTime } from '../company/serverTime';
import { storeFiles } from '../company/uploads';
import { HttpError, Refusal } from '../reply';
import type { MemberCall } from '../route';
import { completeStep, shopOf } from '../shop';
import { signIns } from '../signIns';
import { employeeOf } from '../staff';
import { notifyAbout } from './notices';
import { dayOf, employeeShift, type Fields, nest, recordOf } from './records';
import { samples } from './samples';
import { requestTypes, uniform } from './types';

interface Decision {
  readonly status: number;
  readonly user_id: number;
  readonly confirmed_at: string;
  readonly confirm_reason?: unknown;
}

/**
 * A status of 0 means that the request still waits. It stays 0 between levels: after the first of
 * two approvals, `decisions` has one entry and the status hasn't moved.
 */
export interface StoredRequest {
  readonly id: number;
  readonly type: string;
  readonly user_id: number;
  readonly created_at: string;
  status: number;
  /** Who can approve it, level by level. */
  readonly steps: readonly (readonly number[])[];
  /** One for each level that has decided. */
  readonly decisions: Decision[];
  fields: Fields;
}

/**
 * Gives 0 if nobody has this phone number.
 */
const idOf = ({ members }: Company, phone: string) =>
  members.find(member => member.phone === phone)?.user_id ?? 0;

/** In a company that was founded since, whoever leads it decides alone. */
function approversOf({ company, member }: MemberCall) {
  // Two levels with one person each: the leader of the branch decides first, then the manager.
  if (!company.first) return [[idOf(company, signIns.leadsBranch)], [idOf(company, signIns.manager)]];
  const isLeader = ({ shop_id, client_role }: Member) =>
    shop_id === member.shop_id && client_role === 'MANAGER';
  // A single level that holds all managers of the workplace, so the first of them to decide
  // settles the request.
  return [company.members.filter(isLeader).map(({ user_id }) => user_id)];
}

/** Overtime and an advance that were decided: the notifications of the first employee tell of them. */
const DECIDED = [63, 68];

/** Each page of the list holds requests of many types; the first fifty wait. */
function createRequests(company: Company): StoredRequest[] {
  const manager = idOf(company, signIns.manager);
  const leader = idOf(company, signIns.leadsBranch);
  const now = serverTime();
  const types = Object.keys(samples);
  // Ids fall from 8000 to 7927 while the requests get older by nine hours each, so the newest
  // comes first, just where `createRequest` puts new ones.
  return Array.from({ length: 74 }, (_, at) => {
    const type = types[at % types.length] ?? '';
    const member = company.members[DECIDED.includes(at) ? 0 : (at * 7) % company.members.length] as Member;
    const created = now.subtract(at * 9, 'hour');
    // Entries up to 53 wait, 54 to 63 are approved and the rest are rejected. Of the two in
    // `DECIDED`, 63 is therefore approved and 68 rejected.
    const status = [0, 1, -1][Math.max(0, Math.floor((at - 44) / 10))] ?? 0;
    // Entries 4, 11, 18 and so on need two levels, and at the second either of two people can
    // decide.
    const steps = at % 7 === 4 ? [[leader], [manager, leader]] : [[manager]];
    const decision = { status, user_id: manager, confirmed_at: created.add(3, 'hour').format(DAY_TIME) };
    // The day that a sample is about lies between two days ago and six days ahead.
    const sent = samples[type]?.({ company, member, day: now.add((at % 9) - 2, 'day') }) ?? {};
    return {
      id: 8000 - at,
      type,
      user_id: member.user_id,
      created_at: created.format(DAY_TIME),
      status,
      steps,
      decisions: status ? steps.map(() => decision) : [],
      fields: recordOf(company, type, sent),
    };
  });
}

export const requestsOf = createPart(createRequests);

/**
 * `showRequest` gives out ids that are 10000, 20000 or 30000 above the request's own, and the
 * remainder undoes this: 18000 and 28000 both lead to 8000. It works as long as own ids stay below
 * 10000. An id that isn't a number matches nothing and ends in a 404.
 */
export function findRequest({ company }: MemberCall, id: unknown) {
  // Leave, overtime and allowances have entries of their own, with other ids.
  const found = requestsOf(company).find(request => request.id === Number(id) % 10_000);
  if (!found) throw new HttpError(404);
  return found;
}

export const isOwn = ({ member }: MemberCall, request: StoredRequest) => request.user_id === member.user_id;
/**
 * The number of decisions is also the index of the level that is asked next. Past the last level
 * there is none, and nobody is asked.
 */
const isAsked = ({ member }: MemberCall, { status, steps, decisions }: StoredRequest) =>
  status === 0 && Boolean(steps[decisions.length]?.includes(member.user_id));

/**
 * A person can have memberships in several workplaces, so one in the caller's workplace has to
 * exist.
 */
const isColleague = ({ company, member }: MemberCall, { user_id }: StoredRequest) =>
  company.members.some(one => one.user_id === user_id && one.shop_id === member.shop_id);

/** Leaders see all requests of their workplace, others their own and those that they decide. */
export const canSee = (call: MemberCall, request: StoredRequest) =>
  (call.member.client_role !== 'EMPLOYEE' && isColleague(call, request)) ||
  isOwn(call, request) ||
  request.steps.flat().includes(call.member.user_id);

/** The answers to a type of the company's own as people read them: the option or the person, not its id. */
const answersOf = ({ members }: Company, fields: Fields) =>
  uniform.fields.flatMap(({ alias, ...field }) => {
    const value = fields[alias];
    if (!value) return [];
    const option = field.options?.find(({ id }) => `${id}` === `${value}`)?.label;
    const person = field.type === 'employee' ? findMember(members, `${value}`)?.name : undefined;
    // The label of an option comes first, then the name of an employee, and otherwise the value as
    // it was sent.
    return [{ ...field, value_content: option ?? person ?? value }];
  });

/** A request, as this member sees it. Its entry has an id of its own, which a decision needs. */
export function showRequest(call: MemberCall, request: StoredRequest) {
  const { company } = call;
  const { id, type, user_id, created_at, status, steps, decisions, fields } = request;
  // Until it is decided, its shift may be corrected.
  const employee_shift_obj = status ? undefined : employeeShift(company, fields.employee_shift_id);
  const { members } = company;
  const last = decisions.at(-1);
  const member = findMember(members, `${user_id}`);
  // If the person is no longer a member, the request is still shown, just without units.
  const { branch_obj, department_obj, position_obj } = member
    ? employeeOf(company, shopOf(call), member)
    : {};
  const isCustom = type === uniform.value;
  // The stored fields come first, so nothing that a form sent can replace the id, type or status.
  // While the request waits, its shift is read afresh from the company; afterwards the copy from
  // its creation is shown. The serial has the form 'YC-YYMM-id'.
  return {
    ...fields,
    ...(employee_shift_obj && { employee_shift_obj }),
    id,
    type,
    status,
    created_at,
    updated_at: last?.confirmed_at ?? created_at,
    serial: `YC-${dayOf(created_at).slice(2, 7).replace('-', '')}-${id}`,
    user_obj: personOf(members, user_id),
    branch_obj,
    department_obj,
    position_obj,
    ...(isCustom
      ? {
          type_name: uniform.label,
          is_custom_request: 1,
          custom_fields: { type_default: answersOf(company, fields) },
        }
      : { type_obj: { label: requestTypes.find(({ value }) => value === type)?.label } }),
    onleave_id: 10_000 + id,
    employee_overtime_id: 20_000 + id,
    allowance_id: 30_000 + id,
    approver_obj: steps.flat().map(approver => personOf(members, approver)),
    confirm_user_obj: last && personOf(members, last.user_id),
    confirm_reason: last?.confirm_reason,
    is_approvable: isAsked(call, request) ? 1 : 0,
    is_cancelable: isAsked(call, request) ? 1 : 0,
    is_deletable: status === 0 && isOwn(call, request) ? 1 : 0,
  };
}

/**
 * `current_step` counts approvals only, so a rejection doesn't move it on. The history is keyed by
 * the index of the level, then by who decided.
 */
export const showApproval = (
  { company }: MemberCall,
  { steps, decisions }: Pick<StoredRequest, 'steps' | 'decisions'>,
) => ({
  approval_process: {
    process: steps.map(approvers => ({ approvers: approvers.map(id => personOf(company.members, id)) })),
  },
  approval_process_history: {
    current_step: decisions.filter(({ status }) => status === 1).length,
    confirm_info_by_steps: Object.fromEntries(
      decisions.map(({ user_id, ...decision }, step) => [step, { [user_id]: decision }]),
    ),
  },
});

/** Costs have files of their own. */
function withFiles(call: MemberCall, fields: Fields): Fields {
  const costs = fields.costs as readonly object[] | undefined;
  if (!costs) return { ...fields, files: storeFiles(call, 'images_name[]') };
  // The position of a cost is part of its files' field name, as in 'costs[0][images][]', so costs
  // must keep the order in which they were sent.
  const filesOf = (at: number) => storeFiles(call, `costs[${at}][images][]`);
  return { ...fields, costs: costs.map((cost, at) => ({ ...cost, files: filesOf(at) })) };
}

const APPROVERS = 'chosen_approval_process_approvers';

/** The levels for which these people name the approvers. Those of all others are known. */
const levelsToName: Readonly<Record<string, number>> = {
  [signIns.noApprover]: 0,
  [signIns.choosesApprover]: 1,
  [signIns.choosesTwoApprovers]: 2,
};

function refuseDeletedShifts({ shifts }: Company, body: Fields) {
  const { employee_shift_id, from_employee_shift_id, to_employee_shift_id, employee_shift_ids = [] } = body;
  const ids = [employee_shift_id, from_employee_shift_id, to_employee_shift_id, employee_shift_ids].flat();
  // Fields that were left empty are skipped, since most types refer to no shift or to just one.
  if (ids.some(one => one && !shifts.some(({ id }) => id === `${one}`)))
    throw new Refusal(1, 'Ca làm này không còn nữa.');
}

/** Creates what a form has sent, or answers why it can't yet. `refuse` has the last word. */
export function createRequest(
  call: MemberCall,
  type: string,
  refuse: (user_id: number) => object | undefined = () => undefined,
) {
  const { company, member, body: sent } = call;
  const body = nest(sent);
  const [first] = (body.user_ids ?? []) as readonly unknown[];
  const known = body.user_id ?? body.from_user_id ?? first;
  // Somebody can send a request for another person. If none is named, or the id is unknown, it
  // concerns the sender.
  const { phone, user_id } = findMember(company.members, `${known}`) ?? member;
  // Undefined for most people, which is not the same as 0: they pass both checks below and get the
  // usual approvers.
  const levels = levelsToName[phone];
  if (levels === 0) return { is_empty_approvers: 1, error_message: 'Yêu cầu này chưa có người duyệt.' };
  const named = (body[APPROVERS] ?? []) as readonly { readonly user_id: unknown }[];
  // Someone who needs two levels but has named one person is asked again, with one step listed per
  // level. Nothing has been stored yet, so the form can simply be sent once more.
  if (levels && named.length < levels) {
    const steps = Array.from({ length: levels }, (_, step_index) => ({ step_index, process_id: 7 }));
    return { is_choosing_approvers_required: 1, steps };
  }
  refuseDeletedShifts(company, body);
  // Receives the person whom the request concerns, who isn't necessarily the sender.
  const refusal = refuse(user_id);
  if (refusal) return refusal;
  const requests = requestsOf(company);
  // The first new id is 9001, clear of the initial ones, which end at 8000. Each named approver
  // forms a level, so two of them decide in turn. Files are stored only here, after everything
  // that could refuse the form.
  const request: StoredRequest = {
    id: Math.max(9000, ...requests.map(({ id }) => id)) + 1,
    type,
    user_id,
    created_at: serverTime().format(DAY_TIME),
    status: 0,
    steps: named.length ? named.map(({ user_id: id }) => [Number(id)]) : approversOf(call),
    decisions: [],
    fields: withFiles(call, recordOf(company, type, sent)),
  };
  requests.unshift(request);
  // Only the first level hears of it now; `decide` tells the later ones when their turn comes.
  notifyAbout(call, request, request.steps[0] ?? [], `${member.name} đã gửi một yêu cầu`);
  return showRequest(call, request);
}

/** An approved correction changes the times of its shift. */
function apply({ shifts }: Company, { type, fields }: StoredRequest) {
  const at = shifts.findIndex(({ id }) => id === `${fields.employee_shift_id}`);
  const shift = shifts[at];
  // The shift may have been deleted since the request was sent, and then there is nothing to
  // change.
  if (type !== 'employee-shift' || !shift) return;
  // Uses the `_datetime` fields, because `checkin_time` and `checkout_time` of the request hold
  // only the time of the clock.
  shifts[at] = {
    ...shift,
    checkin_time: `${fields.checkin_datetime}`,
    checkout_time: `${fields.checkout_datetime}`,
  };
}

export function decide(call: MemberCall, id: unknown, status: unknown, confirm_reason?: unknown) {
  const request = findRequest(call, id);
  // Also stops people whose level isn't due yet or has already decided.
  if (!isAsked(call, request)) throw new Refusal(1, 'Yêu cầu này đã được người khác duyệt.');
  const { user_id, name } = call.member;
  const decision = { status: Number(status), user_id, confirm_reason };
  // Has to happen before the next level is looked up, because the length of `decisions` is its
  // index. With two levels, the first approval makes it 1 and `steps[1]` is asked; the second
  // makes it 2, no level is left, and the status becomes 1. A rejection looks for no further level
  // and ends the request at once.
  request.decisions.push({ ...decision, confirmed_at: serverTime().format(DAY_TIME) });
  const next = decision.status === 1 ? request.steps[request.decisions.length] : undefined;
  if (next) notifyAbout(call, request, next, `${name} đã chuyển một yêu cầu cho bạn`);
  else request.status = decision.status;
  // Between levels the status is still 0, so the shift changes only with the last approval.
  if (request.status === 1) apply(call.company, request);
  const verdict =
    decision.status === 1 ? `${name} đã duyệt yêu cầu của bạn` : `${name} đã từ chối yêu cầu của bạn`;
  // The person hears of the verdict at each level. The copy carries the status of this decision,
  // as that of the request may still be 0.
  notifyAbout(call, { ...request, status: decision.status }, [request.user_id], verdict);
  completeStep(call);
  return showRequest(call, request);
}

export function withdraw(call: MemberCall, id: unknown) {
  const request = findRequest(call, id);
  const isFree = call.member.client_role !== 'EMPLOYEE' || isOwn(call, request);
  // Leaders can withdraw what others have sent, but nobody can once the status has left 0. A
  // request that has passed only its first level can still be withdrawn.
  if (!isFree || request.status) throw new Refusal(1, 'Yêu cầu này không thể xóa nữa.');
  const requests = requestsOf(call.company);
  requests.splice(requests.indexOf(request), 1);
  return { id };
}

/**
 * Both ends are included. Days compare correctly as text because the year comes first, and the
 * defaults lie below and above all of them, so a missing end leaves that side open.
 */
export const isBetween = ({ created_at }: StoredRequest, from = '', to = '9999') =>
  from.slice(0, DAY.length) <= dayOf(created_at) && dayOf(created_at) <= to;
