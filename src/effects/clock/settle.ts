import type { ClockStatus } from '@/state';
import { listOwnEvents } from './ownEvents';
import { askStatus } from './readStatus';
import { closeClock, findOpenClock, findOutcome, hasArrived, type SentClock } from './sentClock';
import { expectRepetition, findUntold, showStatus, takePlace } from './shownStatus';
import { afterSending } from './underWay';

/** Ends the doubt about an event, now that the status is known. If it is also stored, `deliver` relies on that. */
export const settle = (open: SentClock, status: ClockStatus) => closeClock(open, hasArrived(open, status));

/** What was sent from here without an answer, and was then recorded, as another tab or an earlier load knows. */
export async function findRecorded() {
  const untold = findUntold();
  return untold && (await findOutcome(untold)) ? untold : undefined;
}

/** The event that the service may not have, unless it is already stored on the device as well. */
export async function findRepeatable() {
  const [open, events] = await Promise.all([findOpenClock(), listOwnEvents()]);
  return events.some(({ triedAt }) => triedAt === open?.triedAt) ? undefined : open;
}

/** Must come before any other event is sent, because only the service's last record can tell. */
export const settleOpenClock = () =>
  afterSending(async () => {
    const open = await findOpenClock();
    if (!open) return;
    const events = await listOwnEvents();
    // After a restart, nobody has been told about it yet.
    if (events.length === 0) expectRepetition(open);
    const place = takePlace();
    const data = await askStatus();
    // Shown at once, because the next load may fail, and people would tap again.
    if (events.length === 0) showStatus(place, { data });
    await settle(open, data);
  });
