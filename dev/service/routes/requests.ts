/*
 * Answers the calls about requests: it counts and lists them, shows one, and creates, edits,
 * decides or withdraws it. The handlers for overtime, meals, discipline, bonuses and advances end
 * in the same createRequest, decide and withdraw as the general ones, so what differs between them
 * is the type and the name of the status field. The tabs and the list both go through
 * listRequests, which keeps a tab's number in step with the list it opens.
 */
import { pageOf } from '../pages';
import { listed } from '../query';
import { Envelope } from '../reply';
import { advanceGroups, allowances, overtimeTypes, paymentTypes, subTypes } from '../requests/choices';
import { recordOf } from '../requests/records';
import {
  canSee,
  createRequest,
  decide,
  findRequest,
  isBetween,
  isOwn,
  requestsOf,
  showApproval,
  showRequest,
  withdraw,
} from '../requests/requests';
import { requestTypes } from '../requests/types';
import type { MemberCall, Routes } from '../route';

/**
 * The key does two jobs: the client gets it as a query string, and the tabs handler parses it to
 * count the matching requests. Its names must therefore be ones that listRequests reads.
 */
const TABS = [
  { key: '?status=0', hash: 'waiting', name: 'Chờ duyệt', color: '#FDEFE2', textColor: '#B3500B' },
  { key: '?status=0&my_request=1', name: 'Của tôi', color: '#E6EDFD', textColor: '#2B5FE3' },
  { key: '?status=1', hash: 'approved', name: 'Đã duyệt', color: '#E0F5EA', textColor: '#127A4C' },
  { key: '?status=-1', hash: 'rejected', name: 'Từ chối', color: '#FCE8EA', textColor: '#C6293C' },
];

type Query = MemberCall['query'];

/** The requests that this member sees, as the filter of the list asks for them. */
function listRequests(call: MemberCall, query: Query) {
  const { status, my_request, type, from_date, to_date, user_id, approver_id } = query;
  // An empty list of ids sets no limit. Once ids are given, a request without such a unit becomes
  // the text "undefined" and drops out.
  const isIn = (unit: { readonly id: number } | undefined, ids: readonly string[]) =>
    !ids.length || ids.includes(`${unit?.id}`);
  // Query values are text, so numbers are turned into text before they are compared. The status
  // has to match exactly, which means that a query without one finds nothing; the other filters
  // are skipped when their value is missing. An approver counts at whatever step they stand, hence
  // the flattened steps. Branch and department are read from what showRequest returns, so their
  // filters have to follow the map.
  return requestsOf(call.company)
    .filter(request => canSee(call, request) && isBetween(request, from_date, to_date))
    .filter(request => `${request.status}` === status && (!my_request || isOwn(call, request)))
    .filter(request => !type || request.type === type)
    .filter(request => !user_id || `${request.user_id}` === user_id)
    .filter(({ steps }) => !approver_id || steps.flat().includes(Number(approver_id)))
    .map(request => showRequest(call, request))
    .filter(({ branch_obj }) => isIn(branch_obj, listed(query, 'branch_ids')))
    .filter(({ department_obj }) => isIn(department_obj, listed(query, 'department_ids')));
}

/** Somebody has been faster with every seventh request. */
const isTaken = (id: number) => id % 7 === 0;

export const elements = { payment_type: paymentTypes };

export const routes: Routes = {
  'GET request/list-request-types': () => ({ items: requestTypes }),

  'GET request/employee-shift-request-tabs': call =>
    TABS.map(tab => {
      // The tab's own values are spread last and win over those of the call, while its other
      // filters stay. A call with status=1 and type=meal thus counts the waiting meal requests for
      // '?status=0', because URLSearchParams drops the question mark.
      const own = Object.fromEntries(new URLSearchParams(tab.key));
      return { ...tab, number_of_request: listRequests(call, { ...call.query, ...own }).length };
    }),
  'GET request/list-request': call => pageOf(listRequests(call, call.query), call.query),
  'GET request/detail': call => {
    const request = findRequest(call, call.query.id);
    return { ...showRequest(call, request), ...showApproval(call, request) };
  },

  /** The corrections that were asked for in a shift, the latest first. */
  'GET request/get-request': call =>
    requestsOf(call.company)
      .filter(
        ({ type, fields }) =>
          type === call.query.type && `${fields.employee_shift_id}` === call.query.employee_shift_id,
      )
      .map(request => showRequest(call, request)),

  'POST request/make-request': call => createRequest(call, `${call.body.type}`),
  'POST request/create-meal-request': call => createRequest(call, 'meal'),
  'POST request/update-request': call => {
    const request = findRequest(call, call.body.id);
    // Fields that the body leaves out keep their old values. The stored type decides how the body
    // is read, so an edit can't turn a request into one of another type.
    request.fields = { ...request.fields, ...recordOf(call.company, request.type, call.body) };
    return showRequest(call, request);
  },
  'POST request/confirm-request': call =>
    decide(call, call.body.id, call.body.status, call.body.confirm_reason),
  'POST request/confirm-request-v2': call => {
    // Goes through the ids in order: a taken one is reported and left undecided, the others are
    // decided at once. One refusal doesn't hold up the rest.
    const items = call.body.items as readonly { readonly id: number }[];
    const refused = items.flatMap(({ id }) => {
      if (isTaken(id)) return [{ id, error_code: 1, message: `Yêu cầu ${id} đã được người khác duyệt.` }];
      decide(call, id, call.body.status);
      return [];
    });
    // Both flags can be set together. For the ids 6, 7 and 8 only 7 is refused, which gives
    // success 1 and failed 1; for 7 alone it is success 0 and failed 1. An empty batch gives 0 for
    // both.
    const success = refused.length < items.length ? 1 : 0;
    return new Envelope({ success, failed: refused.length ? 1 : 0, data: refused });
  },
  'POST request/cancel-request': call => withdraw(call, call.body.id),

  'POST allowance/add-employee-overtime': call => createRequest(call, 'overtime'),
  'POST allowance/confirm-employee-overtime': call =>
    decide(call, call.body.id, call.body.status_value, call.body.confirm_reason),
  'POST allowance/delete-employee-overtime': call => withdraw(call, call.body.id),
  'POST allowance/add-allowance-to-employee': call => {
    // Any other alias, or none, makes the request an advance.
    const types: Readonly<Record<string, string>> = { 'ky-luat': 'discipline', thuong: 'bonus' };
    return createRequest(call, types[`${call.body.parent_alias}`] ?? 'advance');
  },
  'POST allowance/confirm-employee-allowance': call =>
    decide(call, call.body.id, call.body.status, call.body.confirm_reason),
  'POST allowance/delete-allowance-for-employee': call => withdraw(call, call.body.id),

  'GET allowance/list-child-allowances': ({ query }) =>
    (allowances[query.parent_alias ?? ''] ?? []).map(({ id, name }) => ({
      id,
      title: name,
      allowance_name: name,
    })),
  'GET setup/get-request-type-setting': ({ query }) => subTypes[query.parent_request_value ?? ''] ?? [],
  'GET shop-element/list': () => advanceGroups,
  'GET request/list-advance': call =>
    requestsOf(call.company)
      .filter(({ type }) => type === 'advance-reimbursement')
      .map(({ id, fields }) => ({ id, title: `${fields.title} (${id})` })),
  'GET overtime-type/list': () => overtimeTypes,
};
