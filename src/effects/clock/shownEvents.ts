import { getStore } from '@/services/store';
import { actions, selectors, type TimeSheetData } from '@/state';
import { listOwnEvents } from './ownEvents';
import { outdateStatus } from './shownStatus';

const listShown = () => Object.values(selectors.getOfflineTimeSheetData(getStore().getState())).flat();

export const isAnyShown = () => listShown().length > 0;

function show(events: readonly TimeSheetData[]) {
  const days = new Set(events.map(({ date }) => date));
  const byDay = Object.fromEntries([...days].map(day => [day, events.filter(({ date }) => date === day)]));
  getStore().dispatch(actions.queryOfflineDataTimeSheetSuccess(byDay));
}

/** Removes one event from the list. Reading the table again after each one would make the screen stutter. */
export const takeOffList = ({ id }: TimeSheetData) => show(listShown().filter(event => event.id !== id));

let last = 0;

/** Resolves when people see which events are stored on the device. */
export async function showStoredEvents() {
  const place = ++last;
  const events = await listOwnEvents();
  // A later reading knows more.
  if (place !== last) return;
  // Another tab has sent one, which the shown status may not include.
  const isAnyGone = listShown().some(({ id }) => events.every(event => event.id !== id));
  if (isAnyGone) outdateStatus();
  if (events.length === 0)
    getStore().dispatch(actions.changeSyncAll({ total: 0, current: 0, isSyncing: false }));
  show(events);
}
