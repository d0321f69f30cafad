import { getStore } from '@/services/store';
import { actions, type ClockStatus } from '@/state';
import { opposite } from '@/state/clocking';
import { keepOffer } from './offeredShifts';
import type { SentClock } from './sentClock';

let last = 0;
let shown = 0;
let untold: SentClock | undefined;

/** The place of something that begins now, and that will tell the clock status. */
export const takePlace = () => ++last;

/** Shows the status unless a newer one is shown: loads may overtake each other, and clock events overtake them. */
export function showStatus(place: number, reply: { readonly data?: ClockStatus }) {
  if (place < shown) return;
  shown = place;
  if (reply.data) untold = undefined;
  if (reply.data?.employee_shifts) keepOffer(reply.data);
  getStore().dispatch(actions.fetchClockedShiftStatusSuccess(reply));
}

/** After a clock event, neither the shown status nor one that was asked for earlier is true. */
export function outdateStatus() {
  shown = takePlace();
  getStore().dispatch(actions.outdateClockStatus());
}

/**
 * Until people are shown the status, or an event on the device, they don't know whether this one counts. When they
 * tap again, they mean the same.
 */
export function expectRepetition(clock?: SentClock) {
  untold = clock;
}

export const findUntold = () => untold;

/** For when nothing but this event is known. */
export function showRecorded({ payload: { clock_type, shift } }: SentClock) {
  const current_employee_shift = shift?.shift ?? { id: 'on_call' };
  if (clock_type)
    showStatus(takePlace(), { data: { clock_type: opposite[clock_type], current_employee_shift } });
}
