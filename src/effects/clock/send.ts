import { isLost } from '@/services/notices/failures';
import { postRequest, RestError } from '@/services/rest/restClient';
import { getSession } from '@/services/session';
import { getStore } from '@/services/store';
import { type ClockStatus, type ClockType, selectors } from '@/state';
import { opposite } from '@/state/clocking';
import { buildClockRequestForm, CLOCK_MS, type ClockEvent } from './form';
import { getOwner, listWaiting } from './ownEvents';
import { askStatus } from './readStatus';
import { type ClockRefusal, isRefusal } from './refusal';
import { closeClock, findLastClock, hasArrived, keepClock, type SentClock } from './sentClock';
import { settle } from './settle';
import { expectRepetition } from './shownStatus';
import { findTap, TooLate } from './tap';
import { whileSending } from './underWay';

/** Either why the event doesn't count, or the clock status after it. */
export interface ClockReply extends ClockStatus, ClockRefusal {
  readonly next_clock_type?: ClockType | '';
  readonly is_auto_clock_out?: boolean | number;
}

export interface Failure {
  readonly error: unknown;
  /** Whether the service may have the event, or may still receive it. */
  readonly isUnknown: boolean;
}
type Outcome = { readonly reply: ClockReply } | Failure;

type Session = ReturnType<typeof getSession>;

async function post(event: ClockEvent, session: Session) {
  const form = await buildClockRequestForm(event);
  if (findTap(event.payload).isOver()) throw new TooLate('The tap was too long ago');
  if (session !== getSession()) throw new Error('Somebody else has signed in');
  const { data } = await postRequest('shift/clock-in-out-shift', form, {
    quiet: true,
    timeoutMs: CLOCK_MS,
  });
  if (!data) throw new Error('The reply to a clock had no data');
  return data;
}

const toReply = (status: ClockStatus): ClockReply => ({ ...status, next_clock_type: status.clock_type });

/**
 * Sends the event. Without a usable answer, the status tells whether it has arrived. The user hears of that before it
 * is written down, or they would tap again after the app has ended in between.
 */
async function postOpen(event: ClockEvent, open: SentClock, session: Session): Promise<Outcome> {
  try {
    const reply = await post(event, session);
    void closeClock(open, !isRefusal(reply));
    return { reply };
  } catch (error) {
    if (error instanceof TooLate || (error instanceof RestError && error.error_code)) {
      void closeClock(open, false);
      return { error, isUnknown: false };
    }
    // Somebody else's status tells nothing about it.
    const isOwn = session === getSession();
    const status = isOwn ? await askStatus().catch(() => undefined) : undefined;
    if (!status || !hasArrived(open, status)) return { error, isUnknown: !status || isLost(error) };
    void closeClock(open, true);
    return { reply: toReply(status) };
  }
}

async function send(event: ClockEvent, session: Session): Promise<Outcome> {
  const { payload = {} } = event;
  const { clock_type, shift, note } = payload;
  const tap = findTap(payload);
  const last = await findLastClock();
  const earlier = last?.isThere === undefined ? last : undefined;
  const state = getStore().getState();
  const held = selectors.isClockStatusOutdated(state) ? undefined : selectors.getClockInOutStatus(state);
  if (clock_type && last?.isThere && last.triedAt === tap.sent?.triedAt) {
    const next = opposite[clock_type];
    return { reply: toReply(held?.clock_type === next ? held : { clock_type: next }) };
  }
  // Another tab may have clocked since the status was read.
  const isOlder = last?.isThere && String(held?.timekeeper_log?.id) === String(last.lastId);
  try {
    const status = held && !earlier && !isOlder ? held : await askStatus();
    if (earlier) await settle(earlier, status);
    // An earlier try has arrived after all, or another device was faster.
    if (status.clock_type !== clock_type) return { reply: toReply(status) };
    if ((await listWaiting()).length > 0) throw new Error('Earlier clocks are still waiting');
    const open = {
      owner: getOwner(),
      payload: { clock_type, shift, note },
      lastId: status.timekeeper_log?.id,
      lastTime: status.timekeeper_log?.time,
      triedAt: Date.now(),
    };
    tap.sent = open;
    expectRepetition(open);
    await keepClock(open);
    return await postOpen(event, open, session);
  } catch (error) {
    return { error, isUnknown: earlier?.payload.clock_type === clock_type };
  }
}

/** Sends an event, unless the service already has it from an earlier try. */
export function sendClock(event: ClockEvent) {
  const session = getSession();
  return whileSending(() => send(event, session)).catch((error): Outcome => ({ error, isUnknown: false }));
}
