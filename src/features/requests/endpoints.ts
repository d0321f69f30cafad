import type { EmployeeRequest, Id, LeaveApplication } from '@/state';

export interface Refused {
  readonly id: Id;
  readonly error_code?: number;
  /** A text or a list of texts. */
  readonly message?: unknown;
}

/** Approves with a status of 1, and denies with -1. */
interface DecisionFields {
  readonly confirm_reason?: string;
  readonly onboarding_code?: string;
}

declare module '@/services/rest/endpoints' {
  interface Endpoints {
    'GET request/detail': { query: { id: Id }; reply: EmployeeRequest };
    'POST request/confirm-request': {
      body: DecisionFields & { id: Id; type: string; status: number; is_custom_request?: number };
    };
    'POST request/cancel-request': { body: { id: Id; type: string; is_custom_request?: number } };
    'POST request/confirm-request-v2': {
      body: {
        items: readonly { id: Id; type: string; is_custom_request: number | null }[];
        status: number;
      };
      reply: readonly Refused[];
    };

    /* Leave, overtime and allowances are decided as entries of their own. */
    'POST onleave/confirm': { body: DecisionFields & { id?: Id; status_value: number } };
    'POST onleave/delete': { body: { id?: Id } };
    'POST allowance/confirm-employee-overtime': { body: DecisionFields & { id?: Id; status_value: number } };
    'POST allowance/confirm-employee-allowance': { body: DecisionFields & { id?: Id; status: number } };
    'POST allowance/delete-allowance-for-employee': { body: { id?: Id; type: string } };

    'GET workingday-config/employee-list': { query: { user_id?: Id }; reply: readonly LeaveApplication[] };
  }
}
