import { isLost } from '@/services/notices/failures';
import { postRequest, RestError } from '@/services/rest/restClient';
import { getSession } from '@/services/session';
import { getStore } from '@/services/store';
import { type ClockStatus, type ClockType, selectors } from '@/state';
import { attempt } from '../attempt';
import { buildClockRequestForm, CLOCK_MS, type ClockEvent } from './form';
import { forget, forgetTries, listEntries, settle } from './journal';
import { askStatus } from './readStatus';
import { type ClockRefusal, isRefusal } from './refusal';
import { decide, decideNow, hasArrived, isUpToDate } from './rules';
import { expectRepetition } from './shown';
import { type Tap, TooLate } from './tap';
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

async function post(event: ClockEvent, tap: Tap, session: Session) {
  const form = await buildClockRequestForm(event);
  if (tap.isOver()) throw new TooLate('The tap was too long ago');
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
async function postOpen(event: ClockEvent, tap: Tap, session: Session): Promise<Outcome> {
  try {
    const reply = await post(event, tap, session);
    void tap.become({ state: isRefusal(reply) ? 'noted' : 'recorded' });
    return { reply };
  } catch (error) {
    if (error instanceof TooLate || (error instanceof RestError && error.error_code)) {
      void tap.become({ state: 'noted' });
      return { error, isUnknown: false };
    }
    // Somebody else's status tells nothing about it.
    const isOwn = session === getSession();
    const status = isOwn ? await askStatus().catch(() => undefined) : undefined;
    if (!status || !hasArrived(tap.getEntry(), status)) return { error, isUnknown: !status || isLost(error) };
    void tap.become({ state: 'recorded' });
    return { reply: toReply(status) };
  }
}

/** The status that home shows, unless more is known about the last events. */
function findStatus(entries: Awaited<ReturnType<typeof listEntries>>) {
  const state = getStore().getState();
  const held = selectors.isClockStatusOutdated(state) ? undefined : selectors.getClockInOutStatus(state);
  return held && isUpToDate(held, entries) ? held : undefined;
}

async function send(event: ClockEvent, tap: Tap, session: Session): Promise<Outcome> {
  const { clock_type, shift, note } = event.payload ?? {};
  const entries = await listEntries();
  const open = entries.find(({ state }) => state === 'sent');
  try {
    const status = findStatus(entries) ?? (await askStatus());
    const step = decide(entries, status, Date.now());
    if (step.is === 'settle') await settle(step);
    const next = decideNow(clock_type, entries, status, Date.now());
    if (next === 'done') return { reply: toReply(status) };
    if (next === 'wait') throw new Error('Earlier clocks are still waiting');
    const { id, time } = status.timekeeper_log ?? {};
    const last = id ? { id, time } : undefined;
    const written = tap.become({
      state: 'sent',
      status: clock_type,
      shift: shift?.shift,
      data: { reason: note },
      last,
    });
    expectRepetition(tap.getEntry());
    await attempt(() => written);
    void forgetTries(tap.getEntry());
    entries.filter(({ state }) => state === 'recorded').forEach(forget);
    return await postOpen(event, tap, session);
  } catch (error) {
    return { error, isUnknown: open?.status === clock_type };
  }
}

/** Sends an event, unless the service already has it from an earlier try. */
export function sendClock(event: ClockEvent, tap: Tap) {
  const session = getSession();
  return whileSending(() => send(event, tap, session)).catch(
    (error): Outcome => ({ error, isUnknown: false }),
  );
}
