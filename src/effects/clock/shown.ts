import { getStore } from '@/services/store';
import { actions, type ClockStatus, selectors, type TimeSheetData } from '@/state';
import { opposite } from '@/state/clocking';
import { forgetTries, readEntries } from './journal';
import { keepOffer } from './offeredShifts';
import { type Entry, findRefusal } from './rules';

let last = 0;
let shown = 0;

/** The place of something that begins now, and that will tell the clock status. */
export const takePlace = () => ++last;

/** Whether something that has begun later is shown by now. */
export const isOvertaken = (place: number) => place < shown;

/** Shows the status unless a newer one is shown: loads may overtake each other, and clock events overtake them. */
export function showStatus(place: number, reply: { readonly data?: ClockStatus }) {
  if (isOvertaken(place)) return;
  shown = place;
  const { dispatch, getState } = getStore();
  dispatch(actions.fetchClockedShiftStatusSuccess(reply));
  // Read from there, because the reply may hold choices without their shift.
  const status = selectors.getClockInOutStatus(getState());
  if (status?.employee_shifts) keepOffer(status);
}

/** After a clock event, neither the shown status nor one that was asked for earlier is true. */
export function outdateStatus() {
  shown = takePlace();
  getStore().dispatch(actions.outdateClockStatus());
}

/** For when nothing but this event is known. Who sees it has not failed with their other taps. */
export function showRecorded(entry: Entry) {
  const { status, shift = { id: 'on_call' } } = entry;
  void forgetTries(entry);
  if (status)
    showStatus(takePlace(), { data: { clock_type: opposite[status], current_employee_shift: shift } });
}

const listShown = () => Object.values(selectors.getOfflineTimeSheetData(getStore().getState())).flat();

export const isAnyShown = () => listShown().length > 0;

function show(events: readonly TimeSheetData[]) {
  const days = new Set(events.map(({ date }) => date));
  const byDay = Object.fromEntries([...days].map(day => [day, events.filter(({ date }) => date === day)]));
  getStore().dispatch(actions.queryOfflineDataTimeSheetSuccess(byDay));
}

/** Removes one event from the list. Reading the table again after each one would make the screen stutter. */
export const takeOffList = ({ id }: Entry) => show(listShown().filter(event => event.id !== id));

let lastReading = 0;
let shownReading = 0;

/** Resolves when people see which events are stored on the device. */
export async function showStoredEvents() {
  const reading = ++lastReading;
  const entries = await readEntries();
  // A later one knows more.
  if (reading < shownReading) return;
  shownReading = reading;
  const events = entries.flatMap(({ image, ...entry }) =>
    image ? { ...entry, image, refusal: findRefusal(entry, Date.now()) } : [],
  );
  // Another tab has sent one, which the shown status may not include.
  const isAnyGone = listShown().some(({ id }) => events.every(event => event.id !== id));
  if (isAnyGone) outdateStatus();
  if (events.length === 0)
    getStore().dispatch(actions.changeSyncAll({ total: 0, current: 0, isSyncing: false }));
  show(events);
}
