import type { AppAction } from './actions';
import { action, slice } from './family';
import type { RootState } from './rootReducer';

type Cell = string | { readonly day: number; readonly disable?: boolean };
/** Keyed by month (0 to 11). Each month is a row of weekday names, followed by a row for each week. */
type MonthTables = Readonly<Record<number, readonly (readonly Cell[])[]>>;

export const calendarActions = {
  getListDateOfMonth: action('CALENDAR_DATE_OF_MONTH', (payload: { readonly dayOfMonth?: MonthTables }) => ({
    payload,
  })),
};

interface CalendarState {
  /** Always empty. */
  readonly calendarSection: object;
  readonly dayOfMonth: { readonly data?: MonthTables };
}

const initial: CalendarState = { calendarSection: {}, dayOfMonth: {} };

export const calendar = slice<AppAction>()(initial, {
  CALENDAR_DATE_OF_MONTH: (state, { payload }) =>
    payload.dayOfMonth ? { ...state, dayOfMonth: { data: payload.dayOfMonth } } : state,
});

export const calendarSelectors = {
  getListDataCalendar: (state: RootState) => state.calendar.calendarSection,
  getListDateOfMonthCalendar: (state: RootState) => state.calendar.dayOfMonth,
};
