import { getStore } from '@/services/store';
import { actions, type ClockStatus } from '@/state';
import { discard } from './acceptedEvents';
import { closeOpenClock, findOpenClock, hasArrived, type OpenClock } from './openClock';
import { isNewest, takePlace } from './order';
import { listOwnEvents } from './ownEvents';
import { askStatus } from './readStatus';
import { afterSending } from './underWay';

/** Ends the doubt about an event, now that the status is known. Returns whether the service has the event. */
export async function settle(open: OpenClock, status: ClockStatus) {
  const isThere = hasArrived(open, status);
  const stored = (await listOwnEvents()).find(({ triedAt }) => triedAt === open.triedAt);
  if (isThere && stored) {
    await discard(stored.id);
    getStore().dispatch(actions.queryOfflineDataTimeSheet());
  }
  closeOpenClock(open, isThere);
  return isThere;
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
    const place = takePlace();
    const data = await askStatus();
    // Shown at once, because the next load may fail, and people would tap again.
    if (events.length === 0 && isNewest(place))
      getStore().dispatch(actions.fetchClockedShiftStatusSuccess({ data }));
    await settle(open, data);
  });
