import type {
  ElementItem,
  Employee,
  EmployeeDetail,
  EmployeeShift,
  Id,
  JoinRequest,
  LeaveLeft,
  NotificationItem,
  PreLoginShop,
  RequestTab,
  Shop,
  SignUpReply,
  TaskBundle,
  TaskLabel,
  Unit,
  WorkMonth,
} from '@/state';
import type { StoredFile } from './files/attachment';
import type { PagedList } from './rest/restClient';

/** What managers enter about an employee. Empty texts and null clear a field. */
interface EmployeeFields {
  readonly name?: string;
  readonly identification?: string;
  readonly email?: string;
  readonly phone?: string;
  readonly phone_code?: Id;
  readonly region_id?: Id | null;
  readonly branch_id?: Id | null;
  readonly department_id?: Id | null;
  readonly position_id?: Id | null;
  readonly group_id?: Id | null;
  readonly payroll_config_id?: Id;
  readonly payroll_config_element_id?: Id;
  readonly salary?: number | null;
  readonly birthday?: string;
  readonly sex?: string;
  readonly address?: string;
  readonly is_identify?: boolean | number;
  readonly identify_card?: string;
  readonly identify_date?: string | null;
  readonly identify_issue_in?: string;
  readonly domicile?: string;
  readonly ethnic?: string;
  readonly religion?: string;
  readonly is_married?: number;
  readonly educational_level_id?: Id | null;
  readonly note?: string;
  readonly is_passport?: number;
  readonly is_bank?: number;
  readonly bank_name?: string;
  readonly bank_account_name?: string;
  readonly bank_account?: string;
}

interface UnitFields {
  readonly name?: string;
  readonly description?: string;
  readonly code?: string;
  readonly branch_ids?: readonly (Id | undefined)[];
  readonly branchs?: readonly { readonly value?: Id; readonly label: string }[];
  readonly department_ids?: readonly Id[];
  readonly is_onboarding?: number;
}

interface BranchFields extends UnitFields {
  readonly region_id?: Id;
  readonly address?: string;
  readonly address_lat?: number;
  readonly address_lng?: number;
}

export interface Branch extends Unit {
  readonly region?: Unit;
  readonly region_id?: Id;
  readonly address?: string;
}

declare module './rest/endpoints' {
  interface Endpoints {
    /** Hours, minutes, payment methods and other fixed choices. */
    'GET element/list': { query: { type: string }; reply: readonly ElementItem[] };
    'GET overtime-type/list': { reply: readonly Unit[] };

    'GET region/list': { query: { is_onboarding?: number }; reply: readonly Unit[] };
    'POST region/add': { body: UnitFields; reply: Unit };
    'POST region/update': { body: UnitFields & { id?: Id }; reply: Unit };
    'POST region/delete': { body: { id: Id } };
    'GET branch/list': { query: { region_id?: Id }; reply: readonly Branch[] };
    'POST branch/add': { body: BranchFields; reply: Branch };
    'POST branch/update': { body: BranchFields & { id?: Id }; reply: Branch };
    'POST branch/delete': { body: { id: Id } };
    'GET department/list': { reply: readonly Unit[] };
    'GET department/list-departments': { reply: readonly Unit[] };
    'POST department/create': { body: UnitFields; reply: Unit };
    'POST department/update-department': { body: UnitFields & { id?: Id }; reply: Unit };
    'POST department/delete': { body: { id: Id } };
    'GET position/list': { reply: readonly Unit[] };
    'GET position/list-position-v2': { reply: readonly Unit[] };
    'POST position/add-position': { body: UnitFields; reply: Unit };
    'POST position/update-position': { body: UnitFields & { id?: Id }; reply: Unit };
    'POST position/delete-position': { body: { id: Id } };
    /** The access groups, which decide what their members may do. */
    'GET group/list': { reply: readonly Unit[] };

    'GET employee/list': {
      query: {
        'filter[name]'?: string;
        shop_id?: Id;
        region_id?: Id;
        branch_id?: Id;
        department_id?: Id;
        position_id?: Id;
        is_only_branch?: number;
      };
      reply: PagedList<Employee>;
    };
    'GET employee/detail': { query: { user_id?: Id }; reply: EmployeeDetail };
    'POST employee/create-employee': {
      body: EmployeeFields & { is_onboarding?: number; onboarding_code?: string };
      reply: EmployeeDetail;
    };
    'POST employee/update-employee': { body: EmployeeFields & { id?: Id }; reply: EmployeeDetail };
    'POST employee/delete-employee': { body: { user_id: Id } };
    /** Signs a phone out, with which somebody clocks. */
    'POST employee/delete-mobile-timekeeper': { body: { id: Id } };
    'GET auth/shared-link/join-pending-employee-list': { reply: PagedList<JoinRequest> };

    'POST auth/token/refresh': {
      body: { token: string; refresh_token?: string };
      reply: { readonly token?: string; readonly refresh_token?: string };
    };
    'GET shop/detail': { reply: Shop };
    'GET shop/list-shop': {
      query: { email?: string; phone?: string; phone_code?: Id };
      reply: readonly PreLoginShop[];
    };
    'POST shop/update-tutorial': { body: { type: 'get-started'; step: number } };
    /** Requests a code and creates the workplace, depending on what is sent. */
    'POST employee/register-shop': {
      body: {
        name?: string;
        shop_username?: string;
        phone?: string;
        phone_code?: string;
        hoxly_otp?: string;
        sms_confirm?: number;
        firebase_token?: string;
        type?: string;
        is_auto_mobile?: number;
        is_check_duplicate?: boolean;
        utm_source?: string;
      };
      reply: SignUpReply;
    };

    'GET notification/api/v1/notifications': {
      query: { source?: string; is_active?: number; fix_result?: number };
      reply: PagedList<NotificationItem>;
    };
    'PUT notification/api/v1/notifications': { body: { is_read: number } };
    [one: `PUT notification/api/v1/notifications/${string}`]: { body: { is_read: number } };
    [one: `DELETE notification/api/v1/notifications/${string}`]: { body?: undefined };
    'GET notification/api/v1/notifications/unread-count': { reply: { readonly unread_count?: number } };
    /** The files of a post or a task. */
    'GET file/list': { query: { object_id: Id }; reply: Partial<PagedList<StoredFile>> };

    'GET task-bundle/list': { query: { type?: string; keyword?: string }; reply: PagedList<TaskBundle> };
    'GET task-bundle/list-user': { query: { bundle_id: Id; keyword?: string }; reply: PagedList<Employee> };
    'GET task-label/list': {
      query: { bundle_id?: Id };
      reply: PagedList<{ readonly bundle_id: Id; readonly labels: readonly TaskLabel[] }>;
    };

    'GET request/list-user': { query: { id: Id; keyword?: string }; reply: PagedList<Employee> };
    'GET request/employee-shift-request-tabs': {
      query: { from_date?: string; to_date?: string; type?: string; department_ids?: readonly Id[] };
      reply: readonly RequestTab[];
    };
    'GET onleave/get-employee-day-left': {
      query: { user_id?: Id; year?: number; get_day_required_before_send?: number };
      reply: readonly LeaveLeft[];
    };
    'POST allowance/delete-employee-overtime': { body: { id?: Id; type?: string; user_id?: Id } };

    'GET shift/list-employee-shift': {
      query: {
        branch_id?: Id;
        user_id?: Id;
        working_day?: string;
        from_date?: string;
        to_date?: string;
        is_available?: number;
        is_unique_shift?: number;
        is_suggest_shifts?: number;
        is_soon_late_request?: number;
        for_suggesting?: number;
        for_onleave?: number;
      };
      reply: readonly EmployeeShift[];
    };
    'GET shift/detail-employee-payroll': {
      query: {
        user_id?: Id;
        shop_id?: Id;
        first_day?: string;
        last_day?: string;
        month?: number;
        year?: number;
        is_shift?: number;
        is_status_shift?: number;
      };
      reply: WorkMonth;
    };
    /** Takes an employee off a shift, by the shift's id or by its day. */
    'POST shift/reject-shift': {
      body: { id?: Id; user_id?: Id; branch_id?: Id; shift_id?: Id; working_day?: string };
    };
    /** How many employees are in each state today. */
    'GET timesheet/api/v1/employee/who-is-working-total': {
      query: {
        filter_name?: string;
        'region_ids[]'?: Id;
        'branch_ids[]'?: Id;
        'department_ids[]'?: Id;
        'position_ids[]'?: Id;
      };
      reply: Readonly<Record<string, number | undefined>>;
    };
  }
}
