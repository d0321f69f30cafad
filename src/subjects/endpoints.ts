import type { Files } from '@/services/rest/endpoints';
import type { PagedList } from '@/services/rest/restClient';
import type { EmployeeRequest, Id } from '@/state';
import type { Comment, Discussed } from './comments/comment';
import type {
  AllowanceFields,
  LeaveFields,
  MealFields,
  OvertimeFields,
  RequestFields,
} from './requests/fields';
import type { RequestSubmitReply } from './requests/useRequestSubmission';

/** A kind of shift: "Ca sáng", from 8 to 12. */
export interface WorkShift {
  readonly id: Id;
  readonly name?: string;
  readonly start_time: string;
  readonly end_time: string;
  readonly timezone?: string;
}

interface SubType {
  readonly label: string;
  readonly setting?: { readonly is_shortcut?: number; readonly onleave_types?: readonly unknown[] };
}

/** A field of a type of request that the company has added. */
export interface RequestFormField {
  readonly alias: string;
  /** "text", "textarea", "date", "time", "employee", "select" or "number" */
  readonly type: string;
  readonly field_name: string;
  readonly is_required?: number;
  readonly options?: readonly { readonly id: Id; readonly label: string }[];
  readonly description?: string;
  readonly is_format_number?: number;
}

export interface RequestType extends SubType {
  /** The key of the type. */
  readonly value: string;
  readonly name?: string;
  /** Only of a type that the company has added. */
  readonly fields?: readonly RequestFormField[];
  readonly sub_types?: readonly SubType[];
}

/** A type that the company has added has fields of its own. */
type CustomFields = Readonly<Record<string, unknown>>;

declare module '@/services/rest/endpoints' {
  interface Endpoints {
    'GET shift/list-shift': {
      query: {
        type?: string;
        user_id?: Id;
        branch_id?: Id;
        working_day?: string;
        week_of_year?: number;
        year?: number;
      };
      /** By a key that the same kinds have in several branches. */
      reply: Readonly<Record<string, readonly WorkShift[]>>;
    };

    'GET request/list-request-types': {
      query: { is_add_request?: number };
      reply: { readonly items?: readonly RequestType[] };
    };
    'GET request/list-request': {
      query: {
        status?: number;
        type?: string;
        my_request?: number;
        user_id?: Id;
        approver_id?: Id;
        from_date?: string;
        to_date?: string;
        department_ids?: readonly Id[];
      };
      reply: PagedList<EmployeeRequest>;
    };
    'POST request/make-request': {
      body: RequestFields[keyof RequestFields] | CustomFields;
      reply: RequestSubmitReply;
    };
    'POST request/create-meal-request': { body: MealFields; reply: RequestSubmitReply };
    'POST onleave/add': { body: LeaveFields; reply: RequestSubmitReply };
    'POST allowance/add-employee-overtime': { body: OvertimeFields; reply: RequestSubmitReply };
    'POST allowance/add-allowance-to-employee': { body: AllowanceFields; reply: RequestSubmitReply };

    'GET comment/list': { query: { object_id?: Id; source: Discussed['source'] }; reply: PagedList<Comment> };
    'POST comment/add': {
      body: { source: string; object_id: Id; content?: string; 'mention_ids[]'?: Id } & Files<'files[]'>;
      reply: Comment;
    };
  }
}
