import type { ClockStatus } from '@/state';
import type { ClockRequest } from '@/state/clocking';
import { listOwnEvents } from './ownEvents';
import { askStatus } from './readStatus';
import { closeClock, findLastClock, findOpenClock, hasArrived, type SentClock, tries } from './sentClock';
import { findUntold, showStatus, takePlace } from './shownStatus';
import { afterSending } from './underWay';

/** Ends the doubt about an event, now that the status is known. If it is also stored, `deliver` relies on that. */
export const settle = (open: SentClock, status: ClockStatus) => closeClock(open, hasArrived(open, status));

/**
 * What was sent last without people being told what became of it: `recorded`, as another tab or an earlier load knows,
 * or `open` if the service may not have it. Neither if it is stored on the device as well. `request` is what they have
 * just tried: its status may have shown behind the spinner.
 */
export async function findUnanswered(
  request?: ClockRequest,
): Promise<{ recorded?: SentClock; open?: SentClock }> {
  // Read only once, because it may be settled in the meantime.
  const [last, events] = await Promise.all([findLastClock(), listOwnEvents()]);
  if (!last || events.some(({ triedAt }) => triedAt === last.triedAt)) return {};
  if (last.isThere === undefined) return { open: last };
  const tried = (request && tries.get(request)) ?? findUntold();
  return last.isThere && last.triedAt === tried?.triedAt ? { recorded: last } : {};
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
    if (events.length === 0) showStatus(place, { data });
    await settle(open, data);
  });
