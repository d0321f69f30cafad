import type { Id } from './records';

/*
 * Clock events, working days and leave, as the service sends them. Times are text, "YYYY-MM-DD HH:mm:ss", in
 * the service's own time zone. A record's `timezone` is the zone to display them in.
 */

type Flag = boolean | number;

export type ClockType = 'clock_in' | 'clock_out';

/** One employee's shift on one working day. */
export interface EmployeeShift {
  /** "on_call" if the employee clocked in without a scheduled shift. */
  readonly id: Id;
  readonly shift_id?: Id;
  readonly user_id?: Id;
  readonly name?: string;
  readonly working_day?: string;
  readonly start_time?: string;
  readonly end_time?: string;
  /** Empty until the employee has clocked in or out. */
  readonly checkin_time?: string;
  readonly checkout_time?: string;
  readonly timezone?: string;
  /** Hours of the break. */
  readonly rest_hour?: number;
  /** How many meals the shift comes with. */
  readonly meal_coefficient?: number;
  readonly status?: { readonly name?: string; readonly color?: string };
  /** What the employee can do next in this shift. */
  readonly clock_status?: ClockType | '';
  readonly is_recommended?: Flag;
  readonly is_reason?: Flag;
  readonly reason_code?: string;
  readonly is_overtime_shift?: Flag;
  readonly is_open_shift?: Flag;
  /** The positions recorded during the shift. */
  readonly locations?: readonly object[];
}

/** The times count from the midnight that begins the working day. */
export interface ShiftTask {
  readonly task_name?: string;
  readonly description?: string;
  readonly color?: string;
  readonly start_hour: number;
  readonly start_min: number;
  readonly end_hour: number;
  readonly end_min: number;
}

/** A shift in a list of work days, with what was planned for it. */
export interface WorkDayShift extends EmployeeShift {
  readonly approved?: Flag;
  /** Whether this is an offered shift that nobody has taken. */
  readonly is_open_shift_row?: Flag;
  readonly branches_obj?: readonly { readonly name?: string }[];
  readonly projects_obj?: readonly { readonly name?: string; readonly color?: string }[];
  readonly tasks?: { readonly detail?: readonly ShiftTask[] };
}

/** An employee's shifts in a period. */
export interface WorkMonth {
  /** By day. The keys may contain a time after the day. */
  readonly shifts?: Readonly<Record<string, readonly WorkDayShift[]>>;
  readonly meta?: { readonly type?: string };
}

/** A shift that can be clocked into now. */
export interface ShiftChoice {
  readonly shift: EmployeeShift;
  readonly clock_type?: ClockType;
  readonly is_yesterday?: Flag;
  readonly is_end_next_day?: Flag;
  readonly is_reason?: Flag;
  readonly reason_code?: string;
}

interface ClockPosition {
  readonly latitude: number | string;
  readonly longitude: number | string;
  readonly accuracy?: number;
  readonly speed?: number;
  readonly created_at?: string;
  readonly mocked?: string;
}

/** A clock-in or clock-out, as the service has recorded it. */
export interface TimekeeperLog {
  readonly id: Id;
  readonly user_id?: Id;
  readonly name?: string;
  readonly time?: string;
  readonly timezone?: string;
  readonly device?: string;
  readonly clock_type?: string;
  readonly employee_shift_id?: Id;
  readonly employee_shift?: Partial<EmployeeShift> & {
    readonly checkin_branch_obj?: { readonly name?: string };
    readonly checkout_branch_obj?: { readonly name?: string };
  };
  readonly location?: ClockPosition;
  readonly connection_info?: {
    readonly connection_type?: string;
    readonly ssid?: string;
    readonly bssid?: string;
    readonly is_fake_bssid?: boolean;
  };
  /** The permitted place that the event matched. */
  readonly option?: {
    readonly type?: 'gps' | 'wifi' | 'project';
    readonly type_name?: string;
    readonly name?: string;
    readonly lat?: number | string;
    readonly long?: number | string;
    readonly radius?: number;
    readonly mac?: string;
  };
  /** An `error_code` of 1 marks a record that doesn't count. */
  readonly log_status?: { readonly error_code?: number; readonly error_message?: string };
  readonly reason?: string;
  readonly is_right_detect?: number;
  readonly clock_image?: string;
  readonly created_user?: { readonly name?: string };
  readonly pins?: readonly {
    readonly id: Id;
    readonly pin_type?: 'image' | 'location';
    readonly images?: readonly string[];
    readonly location?: ClockPosition;
    readonly note?: string;
  }[];
}

/** The current clock status of the signed-in employee. */
export interface ClockStatus {
  /** What the employee can do next, not what they did last. */
  readonly clock_type?: ClockType | '';
  /** The shift that a clock-out would end. */
  readonly current_employee_shift?: EmployeeShift;
  readonly employee_shifts?: readonly ShiftChoice[];
  readonly is_recommended?: Flag;
  readonly clock_setting?: {
    readonly clock_in_out_requirements?: readonly string[];
    readonly is_location_tracking?: Flag;
    /** In metres. */
    readonly distance?: number;
    readonly debug?: Flag;
    readonly logLevel?: number;
  };
  readonly timekeeper_log?: TimekeeperLog;
  readonly message_image?: string;
  readonly need_system_auto_clockout?: Flag;
  /** Set if an attempt to clock by face recognition has failed. */
  readonly error_message?: { readonly shift_name?: string; readonly time?: string };
}

/** A clock event that is kept on the device until it can be sent to the service. */
export interface TimeSheetData {
  readonly id: string;
  readonly user_id: string;
  readonly shop_id: string;
  readonly shift?: EmployeeShift;
  /** "DD/MM/YYYY" and "HH:mm:ss" on the device's clock. */
  readonly date: string;
  readonly time: string;
  readonly status?: ClockType;
  readonly data?: Readonly<Record<string, unknown>>;
  /** `timezone` is the zone of the time printed on the photo. Earlier versions didn't store it. */
  readonly image: { readonly name: string; readonly mime: string; readonly timezone?: string };
  /** Why the service doesn't take it. */
  readonly refusal?: string;
}

export interface LeaveApplication {
  readonly id: Id;
  readonly name?: string;
  readonly status?: { readonly value: Id; readonly name?: string };
  /** 0: one day; 1: several days; more: part of a day. */
  readonly type?: number;
  readonly from_date?: string;
  readonly to_date?: string;
  readonly start_time?: string;
  readonly end_time?: string;
  readonly created_at?: string;
  readonly reason?: string;
  readonly is_confirm?: number;
  readonly confirm_comment?: string;
}

/** How much leave of one type somebody has in a year. */
export interface LeaveLeft {
  readonly id: Id;
  readonly total_day?: number | string;
  readonly number_of_day_off?: number | string;
  readonly day_left?: number | string;
  /** 1 if it is paid. */
  readonly type_onleave?: number;
  readonly onleave_type: {
    readonly id: Id;
    readonly name: string;
    readonly accumulating_by_month?: number;
    readonly hide_remaining_days_off_from_employees?: number;
  };
}
