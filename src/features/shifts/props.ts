import type { Id, Unit } from '@/state';
import type { Day } from '@/ui/calendar/period';
import type { BreakTime, OpenShift, ShiftAssignment } from './records';

interface ShiftFormProps {
  readonly assignment?: ShiftAssignment;
  readonly from_started_step?: boolean;
}

interface BreakTimesProps {
  readonly data?: readonly BreakTime[] | null;
  readonly callBack: (breaks: readonly BreakTime[]) => void;
}

/** What another view of the schedule has shown; by default the user's own branch, and this week. */
interface ScheduleProps {
  readonly selectedBranch?: Unit;
  readonly day?: Day;
}

interface WeeklyScheduleProps extends ScheduleProps {
  readonly from_started_step?: boolean;
}

interface TimeSheetProps extends ScheduleProps {
  readonly mode?: 'schedule_by_department' | 'schedule_by_overlap';
}

export interface ShiftCreationProps {
  /** The free cell of the time sheet; without a `user_id` it is nobody's. */
  readonly data: {
    readonly working_day: string;
    readonly user_id?: Id;
    readonly name?: string;
    readonly user_info?: { readonly branch_id?: Id };
  };
  readonly selectedBranch?: Unit;
  readonly department_id?: Id;
}

interface OpenShiftProps {
  readonly data: OpenShift;
  /** 1 to register for the shift, in place of managing it. */
  readonly is_register?: number;
}

interface PublishShiftsProps {
  readonly data: readonly OpenShift[];
}

interface ShiftRegistrationProps {
  /** 1 for the open shifts. */
  readonly initTab?: number;
}

declare module '@/records/stored' {
  interface Records {
    shift: ShiftAssignment;
    openShift: OpenShift;
  }
}

declare module '@/services/navigation' {
  interface ScreenProps {
    TAB_LIST_SHIFT: object;
    ADD_SHIFT: ShiftFormProps;
    ADD_BREAK_TIME: BreakTimesProps;
    SHIFT_MANAGEMENT: WeeklyScheduleProps;
    TAB_SHIFT_MANAGEMENT: WeeklyScheduleProps;
    TIME_SHEET: TimeSheetProps;
    CREATE_EMPLOYEE_SHIFT: ShiftCreationProps;
    REGISTER_OPEN_SHIFT: object;
    DETAIL_OPEN_SHIFT: OpenShiftProps;
    PUBLISH_SHIFT: PublishShiftsProps;
    TAB_REGISTER_SHIFT: ShiftRegistrationProps;
    TAB_CALENDAR: object;
    SHIFT_NOTIFICATION_SETTING: object;
    EMPLOYEES_DAY_SHIFT_LIST: object;
  }
}
