import type { AppAction } from './actions';
import type { Employee } from './employeeRecords';
import { slice, triple } from './family';
import type { Id } from './records';
import type { RootState } from './rootReducer';
import { findRow, isSameId, withoutRow } from './rows';
import type { ShiftStaffEntry, ShiftWeek, StaffedShiftDay } from './shiftRecords';

interface WeekOfShift {
  /** The ISO week and the calendar year of its Monday: "7-2024". */
  readonly week: string;
  /** The shift's code. */
  readonly shift: string;
}

export interface WeekQuery {
  readonly week: string;
  /** The week's Monday, "YYYY-MM-DD", because two weeks of a year can have the same `week`. */
  readonly first_day: string;
  /** Defaults to the user's own branch. */
  readonly branch?: { readonly id?: Id };
}

interface Confirmation {
  readonly week: string;
  readonly week_of_year: number;
  readonly shift_key: string;
  readonly branch_id: Id;
  readonly is_confirm: 0 | 1;
  readonly showToast?: (isWithdrawn: boolean) => void;
}

type Chosen = { readonly users: readonly Employee[] } | { readonly user: Employee };
type Placement = WeekOfShift & Chosen & { readonly working_day: string; readonly shift_week_id: Id };

/** One entry for each employee, in any order. */
export type Placed = readonly { readonly id: Id; readonly user_id?: Id }[];

interface Removal extends WeekOfShift {
  readonly working_day: string;
  /** The id of the assignment, and its index among those of the day. */
  readonly shift_id: Id;
  readonly shiftIndex: number;
}

export interface ShiftForm {
  readonly params: object;
  readonly success?: (saved: unknown) => void;
  /** Whether the form was opened from the get-started guide. */
  readonly from_started_step?: boolean;
}

export const shiftManagementActions = {
  ...triple<WeekQuery & { readonly type: string }, { readonly shiftList: ShiftWeek }>()(
    'fetchShiftList',
    'FETCH_SHIFT_LIST',
  ),
  ...triple<WeekQuery & WeekOfShift, WeekOfShift & { readonly data: readonly StaffedShiftDay[] | null }>()(
    'fetchWeeklyShiftList',
    'FETCH_WEEKLY_SHIFT_LIST',
  ),
  ...triple<Confirmation, WeekOfShift & { readonly is_confirm: 0 | 1 }>()(
    'shiftListConfirm',
    'SHIFT_LIST_CONFIRM',
  ),
  ...triple<
    Placement & { readonly branch_id: Id; readonly successCalback?: () => void },
    Placement & { readonly data: Placed }
  >()('createShiftForEmployee', 'CREATE_SHIFT_FOR_EMPLOYEE'),
  ...triple<Removal & { readonly user_id: Id; readonly branch_id: Id }, Removal>()(
    'rejectShiftInWorkingDay',
    'REJECT_SHIFT_IN_WORKING_DAY',
  ),
  ...triple<ShiftForm, unknown>()('addShift', 'ADD_SHIFT'),
  ...triple<ShiftForm, unknown>()('updateShift', 'UPDATE_SHIFT'),
};

interface ShiftManagementState {
  readonly shiftList: ShiftWeek | null;
  /** Keyed by week, then by shift. Holds only the week and shift that were loaded last. */
  readonly weeklyShiftList: Readonly<
    Record<string, Readonly<Record<string, readonly StaffedShiftDay[] | null>>>
  > | null;
}

const initial: ShiftManagementState = { shiftList: null, weeklyShiftList: null };

function changeStaff(
  state: ShiftManagementState,
  { week, shift, working_day }: WeekOfShift & { readonly working_day: string },
  change: (staff: readonly ShiftStaffEntry[]) => readonly ShiftStaffEntry[],
): ShiftManagementState {
  const days = state.weeklyShiftList?.[week]?.[shift];
  if (!days) return state;
  const changed = days.map(day => {
    if (day.working_day !== working_day) return day;
    const staff = change(day.employees);
    return { ...day, employees: staff, data: staff };
  });
  return { ...state, weeklyShiftList: { [week]: { [shift]: changed } } };
}

const entryOf = ({ id, name, username }: Employee, placed?: Placed[number]): ShiftStaffEntry => ({
  id: placed?.id ?? '',
  user_id: id,
  name,
  username,
});

function entriesOf({ data, ...chosen }: Chosen & { readonly data: Placed }) {
  if ('user' in chosen) return [entryOf(chosen.user, data[0])];
  return chosen.users.map(user =>
    entryOf(
      user,
      data.find(({ user_id }) => isSameId(user_id, user.id)),
    ),
  );
}

export const shift_management = slice<AppAction>()(initial, {
  FETCH_SHIFT_LIST_REQUEST: state => ({ ...state, shiftList: null }),
  FETCH_SHIFT_LIST_SUCCESS: (state, { result }) => ({ ...state, shiftList: result.shiftList }),
  FETCH_WEEKLY_SHIFT_LIST_REQUEST: state => ({ ...state, weeklyShiftList: null }),
  FETCH_WEEKLY_SHIFT_LIST_SUCCESS: (state, { result: { week, shift, data } }) => ({
    ...state,
    weeklyShiftList: { [week]: { [shift]: data } },
  }),
  SHIFT_LIST_CONFIRM_SUCCESS: (state, { result: { shift, is_confirm } }) => {
    const [first, ...others] = state.shiftList?.[shift] ?? [];
    if (!first) return state;
    return { ...state, shiftList: { ...state.shiftList, [shift]: [{ ...first, is_confirm }, ...others] } };
  },
  CREATE_SHIFT_FOR_EMPLOYEE_SUCCESS: (state, { result }) =>
    changeStaff(state, result, staff => [...staff, ...entriesOf(result)]),
  REJECT_SHIFT_IN_WORKING_DAY_SUCCESS: (state, { result }) =>
    changeStaff(state, result, staff =>
      withoutRow(staff, findRow(staff, result.shift_id, result.shiftIndex)),
    ),
  LOGOUT_SUCCESS: () => initial,
});

export const shiftManagementSelectors = {
  getShiftList: (state: RootState) => state.shift_management.shiftList,
  getWeeklyShiftList: (state: RootState) => state.shift_management.weeklyShiftList,
};
