import type { EmployeeRequest } from '@/state';
import { findByType, type RequestType } from '../constants';
import { gotoRoute, type ScreenId } from '.';

interface Screens {
  /** Where a request of this type is written. */
  readonly form: ScreenId;
  readonly detail: ScreenId;
}

const detail = 'REQUEST_DETAIL';
const types = {
  onleave: { form: 'CREATE_REQUEST_LEAVE', detail: 'LEAVE_APPLICATION_DETAIL' },
  'business-trip': { form: 'REQUEST_BUSINESS_TRIP', detail },
  'employee-shift': { form: 'CREATE_EMPLOYEE_SHIFT_REQUEST', detail },
  overtime: { form: 'CREATE_OVERTIME_REQUEST', detail: 'DETAIL_OVERTIME_REQUEST' },
  advance: { form: 'CREATE_ADVANCE_REQUEST', detail: 'DETAIL_ADVANCE_REQUEST' },
  payment: { form: 'CREATE_PAYMENT_REQUEST', detail },
  'borrow-vehicle': { form: 'CREATE_BORROW_VEHICLE_REQUEST', detail },
  purchase: { form: 'CREATE_PURCHASE_REQUEST', detail },
  'payment-cost': { form: 'CREATE_PAYMENT_COST_REQUEST', detail },
  'borrow-items': { form: 'CREATE_BORROW_REQUEST', detail },
  'late-soon': { form: 'CREATE_LATE_SOON_REQUEST', detail },
  meal: { form: 'CREATE_MEAL_REQUEST', detail },
  'quit-work': { form: 'CREATE_WORK_QUIT_REQUEST', detail },
  'general-request-form': { form: 'CREATE_GENERAL_REQUEST', detail },
  'advance-reimbursement': { form: 'CREATE_ADVANCE_REIMBURSEMENT_REQUEST', detail },
  'register-shift': { form: 'CREATE_REGISTER_SHIFT_REQUEST', detail },
  discipline: { form: 'REQUEST_DISCIPLINE', detail: 'DETAIL_ADVANCE_REQUEST' },
  bonus: { form: 'REQUEST_BONUS', detail: 'DETAIL_ADVANCE_REQUEST' },
  'shift-change': { form: 'REQUEST_CHANGE_SHIFT', detail },
} as const satisfies Record<RequestType, Screens>;

/** Companies can add types of their own. */
const custom = { form: 'REQUEST_FORM', detail } as const;

export const screensOf = (type: unknown) => findByType<(typeof types)[RequestType]>(types, type) ?? custom;

export function openRequest(request: EmployeeRequest) {
  const { detail: screen } = screensOf(request.type);
  if (screen === 'LEAVE_APPLICATION_DETAIL') gotoRoute(screen, { data: request });
  else gotoRoute(screen, { requestInfo: request });
}
