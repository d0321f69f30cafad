/*
 * Maps a type of request to the endpoints for deciding and withdrawing it, together with functions
 * that build the fields each endpoint takes. The key is the name of the detail screen for the
 * type, so the types that share a screen share their endpoints too. Callers go through `roadOf`
 * and need not know which id or field name applies.
 */
import { screensOf } from '@/services/navigation/requestScreens';
import type { FieldsOf } from '@/services/rest/endpoints';
import type { EmployeeRequest } from '@/state';
import { isSet } from '@/state/rows';

/**
 * The names must be known endpoints, as `FieldsOf` derives the allowed fields from them.
 */
type Decide =
  | 'request/confirm-request'
  | 'onleave/confirm'
  | 'allowance/confirm-employee-overtime'
  | 'allowance/confirm-employee-allowance';
type Withdraw =
  | 'request/cancel-request'
  | 'onleave/delete'
  | 'allowance/delete-employee-overtime'
  | 'allowance/delete-allowance-for-employee';

/**
 * A path and its function belong together: the fields built by one are meant for that path alone.
 */
interface Road {
  readonly decide: Decide;
  /**
   * The caller chooses the status; it is passed on unchanged.
   */
  readonly toDecision: (request: EmployeeRequest, status: number) => FieldsOf<Decide>;
  readonly withdraw: Withdraw;
  readonly toWithdrawal: (request: EmployeeRequest) => FieldsOf<Withdraw>;
}

/**
 * Without the mark the spread adds nothing, so the field is absent from the call and not sent as
 * 0.
 */
const markOf = ({ is_custom_request }: EmployeeRequest) =>
  isSet(is_custom_request) ? { is_custom_request: 1 } : {};

/** Leave, overtime and allowances are decided as entries of their own. */
const roads = {
  REQUEST_DETAIL: {
    decide: 'request/confirm-request',
    // This endpoint serves several types, hence the type beside the id.
    toDecision: (request, status) => ({ type: request.type, id: request.id, status, ...markOf(request) }),
    withdraw: 'request/cancel-request',
    toWithdrawal: request => ({ type: request.type, id: request.id, ...markOf(request) }),
  },
  DETAIL_OVERTIME_REQUEST: {
    decide: 'allowance/confirm-employee-overtime',
    // The same number travels as `status_value` here, not as `status`.
    toDecision: ({ id }, status_value) => ({ id, status_value }),
    withdraw: 'allowance/delete-employee-overtime',
    // Withdrawing goes by `employee_overtime_id` and also names the employee, while the decision
    // above goes by the request's own `id`.
    toWithdrawal: ({ type, employee_overtime_id: id, user_obj }) => ({ type, id, user_id: user_obj?.id }),
  },
  DETAIL_ADVANCE_REQUEST: {
    decide: 'allowance/confirm-employee-allowance',
    // The id is that of the allowance, not of the request.
    toDecision: ({ allowance_id: id }, status) => ({ id, status }),
    withdraw: 'allowance/delete-allowance-for-employee',
    toWithdrawal: ({ type, allowance_id: id }) => ({ type, id }),
  },
  LEAVE_APPLICATION_DETAIL: {
    decide: 'onleave/confirm',
    // Leave has an id of its own as well, used for both calls.
    toDecision: ({ onleave_id: id }, status_value) => ({ id, status_value }),
    withdraw: 'onleave/delete',
    toWithdrawal: ({ onleave_id: id }) => ({ id }),
  },
} as const satisfies Record<string, Road>;

/**
 * Needs an entry for each detail screen that `screensOf` can name; the declared type lets the
 * compiler check this.
 */
export const roadOf = ({ type }: Pick<EmployeeRequest, 'type'>): Road => roads[screensOf(type).detail];
