import { isLost } from '@/services/notices/failures';
import { postRequest, RestError } from '@/services/rest/restClient';
import type { ClockStatus, ClockType } from '@/state';
import { attempt } from '../attempt';
import { buildClockRequestForm, CLOCK_MS, type ClockEvent } from './form';
import { forget, forgetTries, forgetTry, listEntries, settle } from './journal';
import { askStatus } from './readStatus';
import { type ClockRefusal, isRefusal } from './refusal';
import { decide, decideNow, type Entry, hasArrived, isBefore, isFromPhone } from './rules';
import { endOpenShift, findStatus } from './statusBefore';
import { tellRecorded } from './tellRecorded';
import { reviewTries } from './tries';
import { afterSending, startClocking } from './underWay';

/** Either why the event doesn't count, or the clock status after it. */
export interface ClockReply extends ClockStatus, ClockRefusal {
  readonly next_clock_type?: ClockType | '';
  readonly is_auto_clock_out?: boolean | number;
}

export interface NoReply {
  readonly error: unknown;
  /** Whether the service may have the event, or may still receive it. */
  readonly isUnknown: boolean;
}
type Outcome = { readonly reply: ClockReply } | NoReply;

/** Stops an event before it is sent. */
class TooLate extends Error {}

const toReply = (status: ClockStatus): ClockReply => ({ ...status, next_clock_type: status.clock_type });

/** A slow device must not hold up the clock, nor one that is full. */
const WRITING_MS = 1_000;

async function post(event: ClockEvent, written: Promise<void>) {
  const { tap, clock_type, listed } = event;
  const [form] = await Promise.all([
    buildClockRequestForm(event),
    attempt(() => written, undefined, WRITING_MS),
  ]);
  if (tap.isOver()) throw new TooLate('The tap was too long ago');
  if (tap.isForeign()) throw new Error('Somebody else has signed in');
  const options = { quiet: true, timeoutMs: CLOCK_MS };
  if (!listed) return (await postRequest('shift/clock-in-out-shift', form, options)).data;
  const isLeaving = clock_type === 'clock_out';
  const path = isLeaving ? 'shift/check-out-shift' : 'shift/check-in-shift';
  const { data } = await postRequest(path, form, options);
  if (!data || !('length' in data)) return data;
  if (data.length === 0) return;
  // These calls don't tell what comes next. If the status doesn't either, people still see that it is recorded.
  const known = {
    clock_type: isLeaving ? 'clock_in' : 'clock_out',
    current_employee_shift: listed,
  } as const;
  return toReply(await askStatus().catch(() => known));
}

/**
 * Sends the event. Without a usable answer, the status tells whether it has arrived. The user hears of that before it
 * is written down, or they would tap again after the app has ended in between.
 */
async function postOpen(event: ClockEvent, written: Promise<void>): Promise<Outcome> {
  const { tap } = event;
  try {
    const reply = await post(event, written);
    // An empty one doesn't say that the event was recorded.
    if (!reply || Object.keys(reply).length === 0) throw new Error('The reply to a clock had no data');
    void tap.become({ state: isRefusal(reply) ? 'noted' : 'recorded' });
    return { reply };
  } catch (error) {
    if (error instanceof RestError && error.error_code) {
      void tap.become({ state: 'noted' });
      return { error, isUnknown: false };
    }
    // Somebody else's status tells nothing about it.
    const status = tap.isForeign() ? undefined : await askStatus(true).catch(() => undefined);
    if (!status || !hasArrived(tap.entry, status))
      return { error, isUnknown: !status || isLost(error) || isGivenUp(error) };
    void tap.become({ state: 'recorded' });
    return { reply: toReply(status) };
  }
}

/** A gateway that gives up says nothing of the service behind it, which may still be recording the event. */
const isGivenUp = (error: unknown) => error instanceof RestError && error.response?.status === 504;

/** Answers with what the service has already. It may be somebody else's. */
function answerWithLast(
  { tap, clock_type }: ClockEvent,
  entries: readonly Entry[],
  status: ClockStatus,
): Outcome {
  const { timekeeper_log: log } = status;
  const { settled } = reviewTries(entries, status, Date.now());
  // While the phone slept, the shift may have been closed at another time.
  if (tap.isOver() && !settled.some(({ id }) => id === tap.entry.id))
    throw new TooLate('It was closed meanwhile');
  const { last } = tap.entry;
  const isThis = !!log && log.clock_type === clock_type && isFromPhone(log) && !isBefore(log, last);
  if (clock_type && !isThis) tellRecorded(tap, clock_type, status, last);
  else {
    // It may have been taken for failed, just before it arrived, and so may earlier tries.
    void forgetTry(tap.entry);
    void forgetTries(tap.entry);
  }
  return { reply: toReply(status) };
}

async function send(event: ClockEvent): Promise<Outcome> {
  const { tap, clock_type } = event;
  const entries = await listEntries();
  const open = entries.find(({ state }) => state === 'sent');
  try {
    const status = await findStatus(event, entries);
    const step = decide(entries, status, Date.now());
    if (step.is === 'settle') void settle(step);
    const made = { status: clock_type, last: tap.entry.last };
    const next = decideNow(made, entries, status, Date.now(), event.listed);
    if (next === 'done') return answerWithLast(event, entries, status);
    if (next === 'wait') throw new Error('Earlier clocks are still waiting');
    const current = endOpenShift(event, status);
    const { shift, note } = current;
    const { id, time, clock_type: before } = status.timekeeper_log ?? {};
    const written = tap.become({
      state: 'sent',
      status: clock_type,
      shift: shift?.shift,
      // Tracking takes what has no data for a question that is still open.
      data: { reason: note },
      last: id ? { id, time, clock_type: before } : undefined,
    });
    void forgetTries(tap.entry);
    entries.filter(({ state }) => state === 'recorded').forEach(forget);
    return await postOpen(current, written);
  } catch (error) {
    return { error, isUnknown: open?.status === clock_type };
  }
}

/** Sends an event, unless the service already has it from an earlier try. */
export function sendClock(event: ClockEvent) {
  const end = startClocking();
  return afterSending(() => send(event))
    .catch((error): Outcome => ({ error, isUnknown: false }))
    .finally(end);
}
