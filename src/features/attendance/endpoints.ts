import type { Files } from '@/services/rest/endpoints';
import type { PagedList } from '@/services/rest/restClient';
import type {
  EmployeeRequest,
  EmployeeShift,
  Id,
  PageMeta,
  TimekeeperLog,
  Unit,
  WorkDayShift,
} from '@/state';
import type { WorkingShift, WorkScheduleItem } from './props';
import type { PlaceEntry } from './shiftPath';

/** What holds for everybody who works a kind of shift. Times are those of the service. */
export interface ShiftDefinition {
  readonly name?: string;
  /** Within which times a clock-in counts, and then a clock-out. */
  readonly start_check_in_time?: string;
  readonly end_check_in_time?: string;
  readonly start_check_out_time?: string;
  readonly end_check_out_time?: string;
  /** In minutes, like `early_check_out`. */
  readonly lately_check_in?: number;
  readonly early_check_out?: number;
}

/** What the service has counted, and called, in a period. */
export interface Counter {
  readonly name?: string;
  readonly value?: string | number;
  /** Whether the days behind it can be listed. */
  readonly is_detail?: boolean | number;
}
type Counters = Readonly<Record<string, Counter>>;

export interface CountedShift
  extends Pick<EmployeeShift, 'name' | 'checkin_time' | 'checkout_time' | 'timezone'> {
  readonly shift_id: Id;
  readonly employee_shift_id: Id;
  /** What it adds to the counter. */
  readonly value?: string | number;
  readonly approved?: boolean | number;
}

interface CountedDay {
  /** Begins with the day. */
  readonly title: string;
  readonly data?: readonly CountedShift[];
}

/** People of these units. */
interface Scope {
  readonly shop_id?: Id;
  readonly region_id?: Id;
  readonly branch_id?: Id;
  readonly position_id?: Id;
  readonly department_id?: Id;
  readonly 'filter[name]'?: string;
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

interface HelpedFields extends HelperFields {
  /** Of the employee's shift. */
  readonly id: Id;
  readonly branch_id: Id;
  readonly user_id: Id;
  readonly reason: string;
}

export interface ClockedByCode {
  readonly user?: { readonly name?: string };
  readonly shift?: { readonly name?: string };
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
    'GET shift/detail-shift': { query: { id?: Id; show_by_date?: string }; reply: ShiftDefinition };
    'GET shift/detail-employee-shift': { query: { id: Id }; reply: WorkDayShift };
    /** In these records `clock_type` is the kind of device. */
    'GET shift/get-checked-time-employee-shift': {
      query: { employee_shift_id: Id };
      reply: readonly TimekeeperLog[];
    };
    /** The corrections that were asked for in a shift. */
    'GET request/get-request': {
      query: { type: 'employee-shift'; employee_shift_id: Id };
      reply: readonly EmployeeRequest[];
    };

    /** Clock-ins and clock-outs, the latest first. A single day is asked for by `to_date` alone. */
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
    /** To which units somebody belongs. */
    'GET employee/detail-employee': {
      query: { user_id?: Id };
      reply: { readonly branch_obj?: Unit; readonly department_obj?: Unit };
    };

    /** The user confirms the own clock times of a period. */
    'POST timesheet/api/v1/timesheet/approve-timesheet': { body: { start_date: string; end_date: string } };
    'GET timesheet/api/v1/timesheet/timesheet-aprroved-history': {
      reply: PagedList<{
        readonly approved_date: string;
        readonly start_date: string;
        readonly end_date: string;
      }>;
    };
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
      query: { [counter: string]: Id | undefined; from_date?: string; to_date?: string; user_id?: Id };
      reply: {
        readonly info?: readonly Counters[] | Readonly<Record<string, Counters>>;
        readonly items?: readonly CountedDay[];
      };
    };

    'GET timesheet/api/v1/employee/who-is-working': {
      query: {
        /** One of the states that "who-is-working-total" counts. */
        type: string;
        filter_name?: string;
        'region_ids[]'?: Id;
        'branch_ids[]'?: Id;
        'department_ids[]'?: Id;
        'position_ids[]'?: Id;
      };
      reply: PagedList<WorkingShift>;
    };
    /** Who works a kind of shift today or, with `share_location`, who shows where they are. */
    'GET employee/on-working': {
      query: Scope & {
        share_location?: number;
        is_help_check_shift?: number;
        is_from_admin?: number;
        shift_key?: string;
      };
      reply: {
        readonly items?: readonly WorkingShift[];
        /** Whether everybody in the list has clocked in or out. */
        readonly meta?: Partial<PageMeta> & {
          readonly is_all_checkin?: boolean | number;
          readonly is_all_checkout?: boolean | number;
        };
      };
    };

    /** Clocks in or out for everybody whom the same scope lists, or takes their times away. */
    'POST employee/on-working': {
      body: HelperFields &
        Scope & {
          shift_key: string;
          is_help_checkin_all_shift?: number;
          is_help_checkout_all_shift?: number;
          help_type: 'check' | 'uncheck';
        };
    };
    /** Writes the clock times of somebody else. */
    'POST shift/check-in-out-shift': {
      body: HelpedFields &
        Files<'images_name[]'> & {
          working_day: string;
          is_checkin?: number;
          checkin_time?: string;
          is_checkout?: number;
          checkout_time?: string;
          /** These two only come from the form for both times. */
          type?: 'employee-shift';
          employee_shift_id?: Id;
        };
      reply: EmployeeShift;
    };
    'POST shift/uncheckin-uncheckout-shift': {
      body: HelpedFields & { type: 'checkin' | 'checkout' };
      reply: EmployeeShift;
    };
    /** Clocks somebody in or out, whichever is next, by the code in their app. */
    'POST shift/admin-clock-in-out-by-qrcode': {
      body: HelperFields & { shift_id: Id; qrcode: string; clock_in_out_without_type: number };
      reply: ClockedByCode;
    };

    /** The appointments of somebody, by day. */
    'GET work-schedule/list': {
      query: { user_id?: Id; firstDay: string; lastDay: string };
      reply: { readonly todo_list?: Readonly<Record<string, readonly WorkScheduleItem[]>> };
    };
    'POST work-schedule/create': { body: AppointmentFields; reply: WorkScheduleItem };
    'POST work-schedule/update': { body: AppointmentFields & { id?: Id } };
    'POST work-schedule/delete': { body: { id?: Id } };
    'GET employee/employee-shift-path': {
      query: { employee_shift_id: Id; created_at?: string };
      reply: { readonly fullname?: string; readonly locations?: readonly (PlaceEntry | undefined)[] };
    };
  }
}
