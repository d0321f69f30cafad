import { getStore } from '@/services/store';
import { type ClockStatus, selectors } from '@/state';
import type { ClockEvent } from './form';
import { getOpenShift } from './openShift';
import { askStatus, closeEarlierDay } from './readStatus';
import { type Entry, findForgotten, isUpToDate, isWaiting } from './rules';
import { isLeft } from './tries';

/** What home shows, unless more is known about the last events. */
function getShown(entries: readonly Entry[]) {
  const state = getStore().getState();
  const held = selectors.isClockStatusOutdated(state) ? undefined : selectors.getClockInOutStatus(state);
  return held && isUpToDate(held, entries) ? held : undefined;
}

/**
 * The status from the service. A shift that was left open on an earlier day is closed first, as home does, unless its
 * end may still be on the way.
 */
async function askToday({ clock_type, listed }: ClockEvent, entries: readonly Entry[]) {
  const now = Date.now();
  const status = await askStatus(!!listed);
  const isAnyLeft = entries.some(entry => entry.state === 'sent' || isWaiting(entry, now));
  const forgotten = isAnyLeft ? undefined : findForgotten(status, { status: clock_type, at: now });
  return forgotten && (await closeEarlierDay(forgotten)) ? askStatus(!!listed) : status;
}

/**
 * The status on which an event is to follow. The list of today's shifts may be newer than home, and who tries again later
 * may have clocked elsewhere since. Who has only added a photo needn't wait for another answer.
 */
export async function findStatus(event: ClockEvent, entries: readonly Entry[]) {
  const { entry } = event.tap;
  const isLate = !!entry.last && isLeft(entry, Date.now());
  return (event.listed || isLate ? undefined : getShown(entries)) ?? (await askToday(event, entries));
}

/** People end the shift that is open by now: the one that home has shown may have been closed since. */
export function endOpenShift(event: ClockEvent, status: ClockStatus): ClockEvent {
  const { clock_type, shift, listed } = event;
  const openId = status.timekeeper_log?.employee_shift_id;
  const isOpen = !openId || !shift || String(openId) === String(shift.shift.id);
  if (listed || clock_type !== 'clock_out' || isOpen) return event;
  const open = getOpenShift(status);
  return { ...event, shift: open && { shift: open } };
}
