import { readServerTime } from '@/services/dates';
import type { ClockStatus, TimeSheetData } from '@/state';
import type { ClockRequest } from '@/state/clocking';
import { closeForgotten } from './earlierDay';
import { listOwnEvents } from './ownEvents';
import { askStatus, passOver } from './readStatus';
import { closeClock, findLastClock, findOpenClock, hasArrived, type SentClock } from './sentClock';
import { findUntold, showStatus, takePlace } from './shownStatus';
import { findTap } from './tap';
import { afterSending } from './underWay';

/** Ends the doubt about an event, now that the status is known. If it is also stored, `deliver` relies on that. */
export const settle = (open: SentClock, status: ClockStatus) => closeClock(open, hasArrived(open, status));

const SAME_EVENT_MS = { clock_in: 12 * 3_600_000, clock_out: 3_600_000 };

/** Whether people mean the same event when they try again. Who comes clocks in once a shift, but may leave later than planned. */
function isSame({ payload: { clock_type = 'clock_in', shift }, triedAt }: SentClock) {
  const end = clock_type === 'clock_in' && shift?.shift.end_time;
  const isOver = !!end && Date.now() > readServerTime(end).valueOf();
  return !isOver && Math.abs(Date.now() - triedAt) < SAME_EVENT_MS[clock_type];
}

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
  if (last.isThere === undefined) return isSame(last) ? { open: last } : {};
  const tried = findTap(request).sent ?? findUntold();
  return last.isThere && last.triedAt === tried?.triedAt ? { recorded: last } : {};
}

/**
 * Must come before any other event is sent: only the service's last record can tell whether one without an answer has
 * arrived, and those that wait would seem to end a shift that was forgotten. Rejects without an answer.
 */
export const settleEarlier = (waiting: readonly TimeSheetData[]) =>
  afterSending(async () => {
    const open = await findOpenClock();
    if (!open && waiting.length === 0) return;
    const events = open && (await listOwnEvents());
    const place = takePlace();
    const ask = () => askStatus().catch(passOver);
    // Most errors pass at once, and without the status an event may count twice.
    const data = (await ask()) ?? (await ask());
    if (!data) return;
    // Shown at once, because the next load may fail, and people would tap again.
    if (events?.length === 0) showStatus(place, { data });
    if (open) await settle(open, data);
    await closeForgotten(data, waiting);
  });
