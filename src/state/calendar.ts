import type { AppAction } from './actions';
import { action, slice } from './family';
import type { RootState } from './rootReducer';

type Cell = string | { readonly day: number; readonly disable?: boolean };
/** Each month, by its index from 0, in rows: the names of the weekdays, then the days. */
type MonthTables = Readonly<Record<number, readonly (readonly Cell[])[]>>;

export const calendarActions = {
  getListDateOfMonth: action('CALENDAR_DATE_OF_MONTH', (payload: { readonly dayOfMonth?: MonthTables }) => ({
    payload,
  })),
};

interface CalendarState {
  /** Nothing fills it. */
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
