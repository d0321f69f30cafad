import type { PagedList } from '@/services/rest/restClient';
import type { Employee, EmployeeShift, Id } from '@/state';
import type { CalendarEvent } from './calendar/events';
import type { Scope } from './creation/useOpenShift';
import type { OpenShift, ShiftAssignment, ShiftBody, ShiftWeek, StaffedShiftDay } from './records';
import type { TimeFrame } from './reminders/useCameraOptions';
import type { DepartmentRow, EmployeeRow } from './timesheet/rows';

interface StoredOptions {
  readonly is_notification_by_time_ranges?: boolean | number;
  readonly notification_time_ranges?: readonly TimeFrame[];
}

/** The days of a branch's time sheet. */
interface SheetQuery {
  readonly start_date: string;
  readonly end_date: string;
  readonly branch_id: Id;
  readonly department_id?: Id;
}

interface EventGroups {
  readonly items?: readonly { readonly data?: readonly Omit<CalendarEvent, 'eventType'>[] }[];
}

declare module '@/services/rest/endpoints' {
  interface Endpoints {
    /** With an `id`, this one record alone. */
    'GET shift/list-shift-assignment-with-shift-v2': {
      query: { id?: Id; working_day?: string; branch_id?: Id; department_id?: Id };
      reply: readonly ShiftAssignment[];
    };
    /** Whose staff may take a shift. */
    'GET shift/list-shift-assignment-with-shift': { query: { id: Id }; reply: Partial<Scope> };
    /** Takes a `ShiftBody`; the set-up of a new company sends further fields. */
    'POST shift/create-shift-and-assign-shift': {
      body: Readonly<Record<'shift' | 'shift_assignment' | 'break_times', object>> & {
        is_onboarding?: number;
        onboarding_code?: string;
      };
      reply: ShiftAssignment;
    };
    'POST shift/update-shift-assignment-with-shift': { body: ShiftBody; reply: ShiftAssignment };
    'POST shift/delete-shift-assignment-with-shift': { body: { shift_id: Id; shift_assignment_id: Id } };

    'GET timesheet/by-department': { query: SheetQuery; reply: PagedList<DepartmentRow> };
    'GET timesheet/overlap-by-employee': { query: SheetQuery; reply: PagedList<EmployeeRow> };
    'GET timesheet/shift-list-for-employee': {
      query: { user_id?: Id; branch_id?: Id; working_day?: string };
      reply: readonly EmployeeShift[];
    };

    /** Open shifts: places that employees can take. From Monday to Sunday. */
    'GET open-shift/list': {
      query: { start_date: string; end_date: string; department_ids?: readonly Id[] };
      reply: readonly (readonly OpenShift[])[];
    };
    'POST open-shift/create': {
      body: {
        shift_id: Id | null;
        working_day: string;
        total_employees: string;
        branch_ids?: readonly Id[];
        department_ids?: readonly Id[];
        position_ids?: readonly Id[];
        is_draft: number;
      };
      reply: Pick<OpenShift, 'id'>;
    };
    'POST open-shift/publish': { body: { ids: readonly Id[] } };
    'POST open-shift/delete': { body: { id: Id } };
    'GET open-shift-registeration/list': {
      query: { start_date: string; end_date: string };
      reply: PagedList<OpenShift>;
    };
    'GET open-shift-registeration/registered-employee-list': {
      query: { id: Id };
      reply: readonly Employee[];
    };
    'POST open-shift-registeration/create': { body: { user_id?: Id; open_shift_id: Id } };

    /** The shifts of a branch's week, by kind or by day. */
    'GET shifts/for-register': {
      query: {
        week_of_year: number;
        year: number;
        branch_id?: Id;
        region_id?: Id;
        user_id?: Id;
        type?: string;
        group_by?: string;
      };
      reply: ShiftWeek;
    };
    'GET shift/history-employee-shift': {
      query: { shift_key: string; branch_id: Id; week_of_year: number; year: number };
      reply: readonly StaffedShiftDay[];
    };
    /** Managers put people on a shift, employees take one. */
    'POST shift/register-shift': {
      body: {
        shift_week_id?: Id;
        user_ids?: readonly Id[];
        shift?: string;
        week?: string;
        user_id?: Id;
        branch_id?: Id | null;
        shift_id?: Id;
        working_day?: string;
      };
    };
    'GET employee-list/list-by-shift-assignment': {
      query: {
        shift_id: Id;
        branch_id?: Id;
        working_day?: string;
        is_only_branch?: number;
        is_quit?: number;
      };
      reply: readonly Employee[];
    };
    /** How many weeks ahead employees can register. */
    'GET setup/clock-setting': {
      reply: { readonly items?: { readonly number_week_register_shift?: number } };
    };

    'GET calendar/birthday': { query: { month?: number; year?: number }; reply: EventGroups };
    'GET calendar/business-trip': { query: { month?: number; year?: number }; reply: EventGroups };
    'GET calendar/interview-meeting': { query: { month?: number; year?: number }; reply: EventGroups };
    'GET calendar/onleave': { query: { month?: number; year?: number }; reply: EventGroups };

    'GET camera-ai/employee-option': { query: { user_id: Id }; reply: StoredOptions };
    'POST camera-ai/update-employee-option': {
      body: {
        user_id: Id;
        is_notification_by_time_ranges: boolean;
        notification_time_ranges: readonly TimeFrame[];
      };
    };
  }
}
