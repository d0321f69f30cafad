import type { PagedList } from '@/services/rest/restClient';
import type { PlaceEntry } from '@/services/shiftPath';
import type {
  Employee,
  EmployeeRequest,
  EmployeeShift,
  Id,
  PageMeta,
  TimekeeperLog,
  Unit,
  WorkDayShift,
} from '@/state';
import type { EmployeeReport } from './counters';
import type { WhoIsWorkingItem } from './props';
import type { ShiftDefinition } from './workdays/shiftDefinition';

export interface CountedShift {
  readonly shift_id: Id;
  readonly employee_shift_id: Id;
  readonly name?: string;
  readonly value?: string | number;
  readonly checkin_time?: string;
  readonly checkout_time?: string;
  readonly timezone?: unknown;
  readonly approved?: boolean | number;
}

interface CountedDay {
  /** Begins with the day. */
  readonly title: string;
  readonly data?: readonly CountedShift[];
}

export interface HelpItem extends EmployeeShift {
  readonly branch_id?: Id;
  readonly employee?: Employee & { readonly user_id?: Id };
  /** Where the employee was during the shift, if that is shared. */
  readonly locations?: readonly PlaceEntry[];
}

/** Whoever clocks for others says so, and in which Wi-Fi network. */
interface HelperFields {
  readonly bssid: string;
  readonly ssid: string;
  readonly is_help_check_shift?: number;
  readonly is_from_admin?: number;
  /** Once the service has asked for a photo. */
  readonly image?: unknown;
}

interface TickFields extends HelperFields {
  readonly id: Id;
  readonly branch_id: Id;
  readonly user_id: Id;
  readonly type?: 'checkin' | 'checkout';
  readonly is_checkin?: number;
  readonly is_checkout?: number;
  readonly employee_shift_id?: Id;
  readonly working_day?: string;
  readonly checkin_time?: string;
  readonly checkout_time?: string;
  readonly reason?: string;
}

interface AppointmentFields {
  readonly title: string;
  readonly date: string;
  readonly is_all_day?: number;
  readonly start_time?: string;
  readonly end_time?: string;
  readonly user_ids: readonly Id[];
  readonly color?: object;
  readonly note: string;
  readonly address?: string;
  readonly latitude?: number;
  readonly longitude?: number;
}

declare module '@/services/rest/endpoints' {
  interface Endpoints {
    'GET shift/detail-employee-shift': { query: { id: Id }; reply: WorkDayShift };
    'GET shift/detail-shift': { query: { id?: Id; show_by_date?: string }; reply: ShiftDefinition };
    'GET shift/get-checked-time-employee-shift': {
      query: { employee_shift_id: Id };
      reply: readonly TimekeeperLog[];
    };
    /** The corrections that were asked for in a shift. */
    'GET request/get-request': {
      query: { type: string; employee_shift_id: Id };
      reply: readonly EmployeeRequest[];
    };

    'GET time-keeper/list-timekeeper-log': {
      query: {
        shop_id?: Id;
        branch_id?: Id;
        department_id?: Id;
        user_id?: Id;
        from_date?: string;
        to_date?: string;
      };
      reply: PagedList<TimekeeperLog>;
    };
    'GET employee/detail-employee': {
      query: { user_id?: Id };
      reply: { readonly branch_obj?: Unit; readonly department_obj?: Unit };
    };
    'GET timesheet/api/v1/timesheet/timesheet-aprroved-history': {
      reply: PagedList<{
        readonly approved_date: string;
        readonly start_date: string;
        readonly end_date: string;
      }>;
    };
    'POST timesheet/api/v1/timesheet/approve-timesheet': { body: { start_date: string; end_date: string } };
    'GET employee-payroll/list-history-confirm-payroll': {
      query: { payroll_id: Id; user_id?: Id };
      reply: readonly {
        /** Otherwise the confirmation was withdrawn. */
        readonly is_employee_confirm?: boolean | number;
        readonly employee_confirm_date: string;
      }[];
    };

    /** Counters of a period. With a 1 under the key of one of them, the days that it counts. */
    'GET report/get-employee-report': {
      query: Readonly<Record<'from_date' | 'to_date' | 'user_id' | string, Id | undefined>>;
      reply: EmployeeReport & { readonly items?: readonly CountedDay[] };
    };

    'GET timesheet/api/v1/employee/who-is-working': {
      query: {
        type: string;
        filter_name?: string;
        'region_ids[]'?: Id;
        'branch_ids[]'?: Id;
        'department_ids[]'?: Id;
        'position_ids[]'?: Id;
      };
      reply: PagedList<WhoIsWorkingItem>;
    };
    /** Those who work a shift today; with `share_location`, those who show where they are. */
    'GET employee/on-working': {
      query: {
        share_location?: number;
        is_help_check_shift?: number;
        is_from_admin?: number;
        shift_key?: string;
        shop_id?: Id;
        region_id?: Id;
        branch_id?: Id;
        position_id?: Id;
        department_id?: Id;
        'filter[name]'?: string;
      };
      reply: {
        readonly items?: readonly HelpItem[];
        /** Whether everybody in the list has clocked in or out. */
        readonly meta?: Partial<PageMeta> & {
          readonly is_all_checkin?: boolean | number;
          readonly is_all_checkout?: boolean | number;
        };
      };
    };
    /** Clocks in or out for everybody whom the same query lists. */
    'POST employee/on-working': { body: HelperFields & Readonly<Record<string, unknown>> };
    'POST shift/check-in-out-shift': { body: TickFields; reply: EmployeeShift };
    'POST shift/uncheckin-uncheckout-shift': { body: TickFields; reply: EmployeeShift };
    'POST shift/admin-clock-in-out-by-qrcode': {
      body: HelperFields & { shift_id: Id; qrcode: string; clock_in_out_without_type: number };
      reply: { readonly user?: { readonly name?: string }; readonly shift?: { readonly name?: string } };
    };

    'POST work-schedule/create': { body: AppointmentFields };
    'POST work-schedule/update': { body: AppointmentFields & { id?: Id } };
    'POST work-schedule/delete': { body: { id?: Id } };
  }
}
