import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/clock';
import { Messages as Common } from '@/messages/common';
import { formatWithShopFormats } from '@/services/dates';
import { startStopwatch } from '@/services/dates/stopwatch';
import { showSystemAlert } from '@/services/notices/overlays';
import type { ClockStatus, ClockType } from '@/state';
import type { ClockRequest } from '@/state/clocking';
import { createEntry, forget, keep, listEntries } from './journal';
import { type Entry, isLeft, isOutdone } from './rules';
import { isMaking, isSending } from './underWay';

/** The app's own steps take less, unless the phone sleeps. */
const LONGEST_MS = 60_000;
/** People write reasons, and walk to the code on the wall. */
const LONGEST_ANSWER_MS = 300_000;

/** Of which events people have been told since the app has started. */
const told = new Set<string>();

/** Who has put the phone away may take it for done. It is forgotten when they have read that: the app may end before. */
function tell(entry: Entry) {
  if (told.has(entry.id)) return;
  told.add(entry.id);
  const { formatMessage } = getIntl();
  const written = formatWithShopFormats(new Date(entry.at)).format('HH:mm DD/MM/YYYY');
  showSystemAlert({
    title: formatMessage(Messages.clock_inout_unsuccess),
    content: entry.status ? `${formatMessage(Common[entry.status])}: ${written}` : written,
    okButtonText: formatMessage(Common.close),
    onPressOkButton: () => void forget(entry),
  });
}

/** Tells people who come back what has come to nothing meanwhile, also if the app has ended in between. */
export async function tellLeft(status: ClockStatus) {
  const isBusy = isMaking() || isSending();
  // Also while people tap: a later status may be about the next event, and couldn't tell that any more.
  for (const entry of await listEntries())
    if (/noted|failed/.test(entry.state) && isOutdone(entry, status)) void forget(entry);
    else if (!isBusy && isLeft(entry, Date.now())) tell(entry);
}

/** A tap on a clock button. The event counts with the time at which it is sent, which must not be hours later. */
export function startTap(status?: ClockType) {
  let getAge = startStopwatch();
  let entry = createEntry(new Date(), { state: 'noted', status });
  void keep(entry);
  const tap = {
    getEntry: () => entry,
    /** Writes down what has become of it. */
    become(changes: Partial<Entry>) {
      entry = { ...entry, ...changes };
      return keep(entry);
    },
    /** Whether nobody has done anything about it for too long. */
    isOver: () => getAge() > LONGEST_MS,
    /** As long as nobody knows what has come of it, there is nothing to tell. */
    tellOver() {
      if (entry.state === 'sent') return;
      void tap.become({ state: 'failed' });
      tell(entry);
    },
    /** Asks for what is missing. A question that was left open closes before people can mistake it for a new one. */
    async ask<T>(question: (longestMs: number) => Promise<T>) {
      const getWait = startStopwatch();
      const answer = await question(LONGEST_ANSWER_MS);
      if (getWait() < LONGEST_ANSWER_MS) getAge = startStopwatch();
      else if (!answer) tap.tellOver();
      return answer;
    },
    /** For when people know that nothing has come of it. */
    end: () => entry.state === 'noted' && forget(entry),
  };
  latest = tap;
  return tap;
}

export type Tap = ReturnType<typeof startTap>;

/** Stops an event before it is sent. */
export class TooLate extends Error {}

let latest: Tap | undefined;

/** The tap behind a request, which may be its beginning. */
export const findTap = ({ tap, clock_type }: ClockRequest = {}) =>
  latest && latest.getEntry().id === tap ? latest : startTap(clock_type);
