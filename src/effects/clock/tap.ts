import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/clock';
import { Messages as Common } from '@/messages/common';
import { formatWithShopFormats } from '@/services/dates';
import { startStopwatch } from '@/services/dates/stopwatch';
import { showSystemAlert } from '@/services/notices/overlays';
import type { ClockType } from '@/state';
import type { ClockRequest } from '@/state/clocking';
import type { SentClock } from './sentClock';

/** The app's own steps take less, unless the phone sleeps. */
const LONGEST_MS = 60_000;
/** People write reasons, and walk to the code on the wall. */
const LONGEST_ANSWER_MS = 300_000;

/** Who has put the phone away may take it for done. */
function tellOver(time: Date, clock_type?: ClockType, isUnknown = false) {
  const { formatMessage } = getIntl();
  const written = formatWithShopFormats(time).format('HH:mm DD/MM/YYYY');
  showSystemAlert({
    title: formatMessage(isUnknown ? Common.announcement : Messages.clock_inout_unsuccess),
    content: clock_type ? `${formatMessage(Common[clock_type])}: ${written}` : written,
    note: isUnknown ? formatMessage(Messages.clock_inout_unsure) : undefined,
    okButtonText: formatMessage(Common.close),
  });
}

/** A tap on a clock button. The event counts with the time at which it is sent, which must not be hours later. */
export function startTap(clock_type?: ClockType) {
  const time = new Date();
  let getAge = startStopwatch();
  const tap = {
    clock_type,
    /** What was last sent for it. Another load may find out that it has arrived. */
    sent: undefined as SentClock | undefined,
    /** Whether nobody has done anything about it for too long. */
    isOver: () => getAge() > LONGEST_MS,
    tellOver: (isUnknown?: boolean) => tellOver(time, tap.clock_type, isUnknown),
    /** Asks for what is missing. A question that was left open closes before people can mistake it for a new one. */
    async ask<T>(question: (longestMs: number) => Promise<T>, isUnknown?: boolean) {
      const getWait = startStopwatch();
      const answer = await question(LONGEST_ANSWER_MS);
      if (getWait() < LONGEST_ANSWER_MS) getAge = startStopwatch();
      else if (!answer) tap.tellOver(isUnknown);
      return answer;
    },
  };
  return tap;
}

export type Tap = ReturnType<typeof startTap>;

/** Stops an event before it is sent. */
export class TooLate extends Error {}

/** The taps behind the requests. */
export const taps = new WeakMap<ClockRequest, Tap>();

export function findTap(request: ClockRequest = {}) {
  const tap = taps.get(request) ?? startTap(request.clock_type);
  taps.set(request, tap);
  return tap;
}
