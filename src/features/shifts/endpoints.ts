import type { PagedList } from '@/services/rest/restClient';
import type { Employee, EmployeeShift, Id } from '@/state';
import type { CalendarEvent } from './calendar/events';
import type { OpenShift, Scope, ShiftAssignment, ShiftBody, ShiftWeek, StaffedShiftDay } from './records';
import type { TimeFrame } from './reminders/useCameraOptions';
import type { DepartmentRow, EmployeeRow } from './timesheet/rows';

interface Period {
  readonly start_date: string;
  readonly end_date: string;
}

/** A week by its number and the year of its Monday. */
interface WeekNumber {
  readonly week_of_year: number;
  readonly year: number;
}

/** The week of a branch, which may be that of one department alone. */
interface SheetQuery extends Period {
  readonly branch_id: Id;
  readonly department_id?: Id;
}

/** For whom there are shifts on a day. */
interface OfferQuery {
  readonly working_day?: string;
  readonly branch_id?: Id;
  readonly department_id?: Id;
}

/** One employee on a shift of one day. */
interface Registration {
  readonly user_id?: Id;
  readonly branch_id?: Id | null;
  readonly shift_id?: Id;
  readonly working_day: string;
}

/** Several employees on a shift of one day, as the weekly schedule knows it. */
interface Staffing {
  readonly user_ids: readonly Id[];
  readonly branch_id: Id;
  readonly shift_week_id: Id;
  /** The code of the shift. */
  readonly shift: string;
  /** "7-2025" */
  readonly week: string;
}

interface OpenShiftFields {
  readonly shift_id: Id | null;
  readonly working_day: string;
  /** As typed. */
  readonly total_employees: string;
  /** Whose staff may register. */
  readonly branch_ids?: readonly Id[];
  readonly department_ids?: readonly Id[];
  readonly position_ids?: readonly Id[];
  readonly is_draft: 0 | 1;
}

interface Events {
  query: { month?: number; year?: number };
  reply: { readonly items?: readonly { readonly data?: readonly Omit<CalendarEvent, 'eventType'>[] }[] };
}

interface CameraOptions {
  readonly is_notification_by_time_ranges: boolean;
  readonly notification_time_ranges: readonly TimeFrame[];
}

declare module '@/services/rest/endpoints' {
  interface Endpoints {
    /** The shifts of the company, or those of a day. With an `id`, that record alone and whole. */
    'GET shift/list-shift-assignment-with-shift-v2': {
      query: OfferQuery & { id?: Id };
      reply: readonly ShiftAssignment[];
    };
    /** Whose staff may take the shift. */
    'GET shift/list-shift-assignment-with-shift': { query: { id: Id }; reply: Partial<Scope> };
    /** A `ShiftBody`, to which the set-up of a new company adds fields. */
    'POST shift/create-shift-and-assign-shift': {
      body: Readonly<Record<'shift' | 'shift_assignment' | 'break_times', object>> & {
        readonly is_onboarding?: number;
        readonly onboarding_code?: string;
      };
      reply: ShiftAssignment;
    };
    'POST shift/update-shift-assignment-with-shift': { body: ShiftBody; reply: ShiftAssignment };
    'POST shift/delete-shift-assignment-with-shift': { body: { shift_id: Id; shift_assignment_id: Id } };

    /** What is offered in a week: by the code of the shift with a `type`, by day with `group_by`. */
    'GET shifts/for-register': {
      query: WeekNumber & {
        readonly branch_id?: Id;
        readonly region_id?: Id;
        readonly user_id?: Id;
        readonly type?: 'register-shift';
        readonly group_by?: 'working_day';
      };
      reply: ShiftWeek;
    };
    /** Who works in one shift, day by day. */
    'GET shift/history-employee-shift': {
      query: WeekNumber & { readonly shift_key: string; readonly branch_id: Id };
      reply: readonly StaffedShiftDay[];
    };
    /** Managers put people on a shift, employees themselves. Nobody gets a shift twice. */
    'POST shift/register-shift': { body: Registration | Staffing };
    /** Who can be put on the shift. */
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

    'GET timesheet/by-department': { query: SheetQuery; reply: PagedList<DepartmentRow> };
    'GET timesheet/overlap-by-employee': { query: SheetQuery; reply: PagedList<EmployeeRow> };
    /** The shifts that one employee can take on a day, with the ids of the shifts. */
    'GET timesheet/shift-list-for-employee': {
      query: OfferQuery & { readonly user_id?: Id };
      reply: readonly EmployeeShift[];
    };

    /** Open shifts for managers, with a list for each day. */
    'GET open-shift/list': {
      query: Period & { readonly department_ids?: readonly Id[] };
      reply: readonly (readonly OpenShift[])[];
    };
    'POST open-shift/create': { body: OpenShiftFields; reply: Pick<OpenShift, 'id'> };
    'POST open-shift/publish': { body: { ids: readonly Id[] } };
    'POST open-shift/delete': { body: { id: Id } };
    /** Open shifts that the user can take. */
    'GET open-shift-registeration/list': { query: Period; reply: PagedList<OpenShift> };
    'POST open-shift-registeration/create': { body: { user_id?: Id; open_shift_id: Id } };
    'GET open-shift-registeration/registered-employee-list': {
      query: { id: Id };
      reply: readonly Employee[];
    };

    'GET calendar/birthday': Events;
    'GET calendar/business-trip': Events;
    'GET calendar/interview-meeting': Events;
    'GET calendar/onleave': Events;

    /** When cameras may tell the user of something. */
    'GET camera-ai/employee-option': { query: { user_id: Id }; reply: Partial<CameraOptions> };
    'POST camera-ai/update-employee-option': { body: CameraOptions & { readonly user_id: Id } };
  }
}
