import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/clock';
import { Messages as Common } from '@/messages/common';
import { formatWithShopFormats } from '@/services/dates';
import { startStopwatch } from '@/services/dates/stopwatch';
import { type SystemAlert, showSystemAlert } from '@/services/notices/overlays';
import { getSession } from '@/services/session';
import { perSession } from '@/services/session/perSession';
import type { ClockStatus, ClockType } from '@/state';
import type { ClockRequest } from '@/state/clocking';
import { createEntry, forgetTry, keep, listEntries, readEntries, update } from './journal';
import type { Entry } from './rules';
import { reviewTries } from './tries';
import { isClocking } from './underWay';

/** Of which events a message is open. A logout closes them all, and none of them counts as read. */
const getTold = perSession(() => new Set<string>());

function writeFailure(entry: Entry): SystemAlert {
  const { formatMessage } = getIntl();
  const isUnknown = entry.state === 'unknown';
  const written = formatWithShopFormats(new Date(entry.at)).format('HH:mm DD/MM/YYYY');
  return {
    title: formatMessage(isUnknown ? Common.announcement : Messages.clock_inout_unsuccess),
    content: entry.status ? `${formatMessage(Common[entry.status])}: ${written}` : written,
    note: isUnknown ? formatMessage(Messages.clock_inout_never_known) : undefined,
    okButtonText: formatMessage(Common.close),
  };
}

/** Who has put the phone away may take it for done. It is forgotten when they have read that: the app may end before. */
function tell(entry: Entry, alert = writeFailure(entry)) {
  const told = getTold();
  if (told.has(entry.id)) return;
  told.add(entry.id);
  showSystemAlert({
    ...alert,
    onPressOkButton: () => {
      told.delete(entry.id);
      void forgetTry(entry);
    },
  });
}

/** Tells people who come back what has come to nothing meanwhile, also if the app has ended in between. */
export async function tellLeft(status: ClockStatus) {
  // Who is just tapping must not be told of that. A later status may be about the next event, and couldn't settle this.
  const isBusy = isClocking();
  const { settled, untold } = reviewTries(await listEntries(), status, Date.now());
  settled.forEach(forgetTry);
  if (!isBusy) for (const entry of untold) tell(entry);
}

/** The app's own steps take less, unless the phone sleeps. */
const LONGEST_MS = 60_000;
/** People write reasons, and walk to the code on the wall. */
const LONGEST_ANSWER_MS = 300_000;

/** A tap on a clock button. The event counts with the time at which it is sent, which must not be hours later. */
export class Tap {
  entry: Entry;
  private getAge = startStopwatch();
  private readonly session = getSession();

  constructor(status?: ClockType) {
    this.entry = createEntry(new Date(), { state: 'noted', status });
    void keep(this.entry);
  }

  /** Writes down what has become of it. What was settled meanwhile has not failed. */
  become(changes: Partial<Entry>) {
    this.entry = { ...this.entry, ...changes };
    return changes.state === 'failed' ? update(this.entry, changes) : keep(this.entry);
  }

  /** Whether somebody else may have signed in since. */
  isForeign = () => this.session !== getSession();

  /** Whether nobody has done anything about it for too long. */
  isOver = () => this.getAge() > LONGEST_MS;

  /** As long as nobody knows what has come of it, there is nothing to tell. Nor if it was settled while the phone slept. */
  async tellOver() {
    if (this.entry.state === 'sent') return;
    void this.become({ state: 'failed' });
    const isLeft = await readEntries().then(
      entries => entries.some(({ id }) => id === this.entry.id),
      () => true,
    );
    if (isLeft) tell(this.entry);
  }

  /** Tells why nothing comes of it. Who doesn't read that still hears of it later. */
  tellWhy(content: string, note?: string) {
    const { formatMessage } = getIntl();
    if (this.entry.state === 'noted') void this.become({ state: 'failed' });
    tell(this.entry, {
      title: formatMessage(Common.announcement),
      content,
      note,
      okButtonText: formatMessage(Common.ok),
    });
  }

  /** Asks for what is missing. A question that was left open closes before people can mistake it for a new one. */
  async ask<T>(question: (longestMs: number) => Promise<T>) {
    const getWait = startStopwatch();
    const answer = await question(LONGEST_ANSWER_MS);
    if (getWait() < LONGEST_ANSWER_MS) this.getAge = startStopwatch();
    else if (!answer) void this.tellOver();
    return answer;
  }

  /** For when people know that nothing has come of it: not if a logout or a newer event has cut it off. */
  end = () => this.entry.state === 'noted' && forgetTry(this.entry);
}

/** The tap behind a request, which may be its beginning. */
export const findTap = ({ tap, clock_type }: ClockRequest = {}) =>
  tap instanceof Tap ? tap : new Tap(clock_type);
