import { isLost } from '@/services/notices/failures';
import { postRequest, RestError } from '@/services/rest/restClient';
import type { ClockStatus, ClockType } from '@/state';
import { buildClockRequestForm, CLOCK_MS, type ClockEvent } from './form';
import { readStatus } from './readStatus';
import type { ClockRefusal } from './refusal';

/** Either why the event doesn't count, or the clock status after it. */
export interface ClockReply extends ClockStatus, ClockRefusal {
  readonly next_clock_type?: ClockType | '';
  readonly is_auto_clock_out?: boolean | number;
}

export interface Failure {
  readonly error: unknown;
  /** Whether there was no answer, so that the service may have the event, or may still receive it. */
  readonly isUnknown: boolean;
}
type Outcome = { readonly reply: ClockReply } | Failure;

async function post(event: ClockEvent) {
  const form = await buildClockRequestForm(event);
  const { data } = await postRequest<ClockReply | undefined>('shift/clock-in-out-shift', form, {
    quiet: true,
    timeoutMs: CLOCK_MS,
  });
  if (!data) throw new Error('The reply to a clock had no data');
  return data;
}

/** Finds out from the status whether the service has the event: the next one is always the opposite. */
async function findReply({ payload }: ClockEvent): Promise<ClockReply | 'none' | 'unknown'> {
  const { data } = await readStatus().catch(() => ({ data: undefined }));
  if (!data?.clock_type) return 'unknown';
  return data.clock_type === payload?.clock_type ? 'none' : { ...data, next_clock_type: data.clock_type };
}

const isRefused = (error: unknown) => error instanceof RestError && !!error.error_code;

/** Sends an event. After a failure, first checks the status, so that nobody clocks in or out twice. */
export async function sendClock(event: ClockEvent, failure?: Failure): Promise<Outcome> {
  const earlier = failure ? await findReply(event) : 'none';
  if (failure && earlier === 'unknown') return { ...failure, isUnknown: true };
  if (typeof earlier === 'object') return { reply: earlier };
  try {
    return { reply: await post(event) };
  } catch (error) {
    if (isRefused(error)) return { error, isUnknown: false };
    const reply = await findReply(event);
    if (typeof reply === 'object') return { reply };
    return { error, isUnknown: reply === 'unknown' || isLost(error) };
  }
}
