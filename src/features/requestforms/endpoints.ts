import type { Employee, Id, Unit } from '@/state';

interface NamedAllowance {
  readonly id: Id;
  readonly title?: string;
  readonly allowance_name?: string;
}

declare module '@/services/rest/endpoints' {
  interface Endpoints {
    /** Sends what the receiver of a shift has to add to a request. */
    'POST request/update-request': {
      body: {
        id: Id;
        type: string;
        to_user_id?: Id;
        to_employee_shift_id?: Id;
        to_shift_id?: Id;
        to_working_day?: string;
      };
    };
    /** Who may approve a request at one of its levels. */
    'GET request/approver-list-for-choosing': {
      query: {
        step_index?: number;
        process_id?: Id;
        request_type?: string;
        user_id?: Id;
        keyword?: string;
        'filter[name]'?: string;
      };
      reply: readonly Employee[];
    };

    'GET setup/get-request-type-setting': {
      query: { type?: string; parent_request_value?: string };
      reply: readonly { readonly id: Id; readonly value: string; readonly label: string }[];
    };
    'GET allowance/list-child-allowances': {
      query: { parent_alias: string };
      reply: readonly NamedAllowance[];
    };
    /** The advances that somebody has not accounted for yet. */
    'GET request/list-advance': {
      query: { user_id?: Id; advance_group_id?: Id };
      reply: readonly { readonly id: Id; readonly title?: string }[];
    };
    'GET shop-element/list': { query: { type: string }; reply: readonly Unit[] };
  }
}
