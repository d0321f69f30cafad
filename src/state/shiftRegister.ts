import type { AppAction } from './actions';
import { slice, triple } from './family';
import type { Id } from './records';
import type { RootState } from './rootReducer';
import { isSameId } from './rows';
import type { ShiftWeek } from './shiftRecords';

interface OfferQuery {
  readonly region_id: Id;
  readonly branch_id?: Id;
  readonly week_of_year?: number;
  /** The calendar year of the week's Monday. */
  readonly year?: number;
  /** That Monday, "YYYY-MM-DD", because two weeks of a year can have the same number. */
  readonly first_day: string;
}

/** Identifies a slot in `listShifts`. */
interface Place {
  readonly date: string;
  readonly id: Id;
}

export interface Registration extends Place {
  readonly data: {
    readonly user_id: Id;
    readonly branch_id: Id;
    readonly shift_id: Id;
    readonly working_day: string;
  };
  readonly success?: () => void;
}

export const shiftRegisterActions = {
  ...triple<OfferQuery, ShiftWeek>()('fetchDataShiftRegister', 'FETCH_DATA_SHIFT_REGISTER'),
  ...triple<
    Registration,
    { readonly date: string; readonly shift_week_id: Id; readonly data?: { readonly id: Id } }
  >()('registerShift', 'REGISTER_SHIFT'),
  ...triple<Registration, Place & { readonly data: unknown }>()('rejectShift', 'REJECT_SHIFT'),
};

interface ShiftRegisterState {
  /** The shifts offered in the week, keyed by day. */
  readonly listShifts: ShiftWeek;
  /** The ids of the user's registrations, keyed by slot. */
  readonly registedShifts: Readonly<Record<string, Id | undefined>>;
}

const initial: ShiftRegisterState = { listShifts: {}, registedShifts: {} };

/** Also updates the number of registrations, so that it is right before the next load. */
function register(listShifts: ShiftWeek, { date, id }: Place, is_registered: 0 | 1): ShiftWeek {
  const slots = listShifts[date];
  if (!slots) return listShifts;
  const change = is_registered ? 1 : -1;
  return {
    ...listShifts,
    [date]: slots.map(slot =>
      isSameId(slot.id, id)
        ? { ...slot, is_registered, total_register: (slot.total_register ?? 0) + change }
        : slot,
    ),
  };
}

export const shiftRegister = slice<AppAction>()(initial, {
  FETCH_DATA_SHIFT_REGISTER_SUCCESS: (state, { result }) => ({ ...state, listShifts: result }),
  REGISTER_SHIFT_SUCCESS: ({ listShifts, registedShifts }, { result: { date, shift_week_id, data } }) => ({
    listShifts: register(listShifts, { date, id: shift_week_id }, 1),
    registedShifts: { ...registedShifts, [shift_week_id]: data?.id },
  }),
  REJECT_SHIFT_SUCCESS: (state, { result }) => ({
    ...state,
    listShifts: register(state.listShifts, result, 0),
  }),
  LOGOUT_SUCCESS: () => initial,
});

export const shiftRegisterSelectors = {
  getListShifts: (state: RootState) => state.shiftRegister.listShifts,
  getListRegistedShifts: (state: RootState) => state.shiftRegister.registedShifts,
};
