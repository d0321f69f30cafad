import { findMember, personOf } from '../company/members';
import { createPart } from '../company/part';
import { DAY_TIME, serverTime } from '../company/serverTime';
import type { Call, Routes } from '../route';
import { signIns } from '../signIns';

const TABS = [
  { status: 0, hash: 'waiting', name: 'Chờ duyệt', color: '#FFE4D9', textColor: '#FF7940' },
  { status: 1, hash: 'approved', name: 'Đã duyệt', color: '#D2F5E4', textColor: '#1ECC78' },
  { status: -1, hash: 'rejected', name: 'Từ chối', color: '#FFCFD7', textColor: '#FF3E61' },
];

const TYPES = [
  { value: 'onleave', label: 'Nghỉ phép' },
  { value: 'overtime', label: 'Tăng ca' },
  { value: 'advance', label: 'Tạm ứng lương' },
  { value: 'late-soon', label: 'Đi muộn về sớm' },
];

interface Request {
  readonly id: number;
  readonly status: number;
  readonly [field: string]: unknown;
}

export const requestsOf = createPart((): Request[] => []);

/** The levels for which these people name the approvers. Those of all others are known. */
const levelsToName: Readonly<Record<string, number>> = {
  [signIns.noApprover]: 0,
  [signIns.choosesApprover]: 1,
  [signIns.choosesTwoApprovers]: 2,
};

const APPROVERS = 'chosen_approval_process_approvers';

/** A form has two parts for each of them, a JSON body has a list. */
function countNamed(body: Call['body']) {
  const list = body[APPROVERS];
  if (Array.isArray(list)) return list.length;
  return Object.keys(body).filter(name => name.startsWith(APPROVERS) && name.endsWith('[user_id]')).length;
}

export const routes: Routes = {
  'GET request/list-request-types': () =>
    TYPES.map(type => ({ ...type, parent_type: null, is_add_request: 1 })),

  'GET request/employee-shift-request-tabs': ({ company }) =>
    TABS.map(({ status, ...tab }) => ({
      ...tab,
      key: `?status=${status}`,
      number_of_request: requestsOf(company).filter(request => request.status === status).length,
    })),

  'POST request/make-request': ({ company, member, body }) => {
    const { members } = company;
    const { phone, user_id } = findMember(members, `${body.user_id}`) ?? member;
    const levels = levelsToName[phone];
    if (levels === 0) return { is_empty_approvers: 1, error_message: 'Yêu cầu này chưa có người duyệt.' };
    if (levels && countNamed(body) < levels) {
      const steps = Array.from({ length: levels }, (_, step_index) => ({ step_index, process_id: 7 }));
      return { is_choosing_approvers_required: 1, steps };
    }
    const requests = requestsOf(company);
    const request = {
      ...body,
      id: 9001 + requests.length,
      status: 0,
      user_obj: personOf(members, user_id),
      created_at: serverTime().format(DAY_TIME),
    };
    requests.push(request);
    return request;
  },
};
