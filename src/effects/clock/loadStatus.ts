import { startStopwatch } from '@/services/dates/stopwatch';
import { getSession } from '@/services/session';
import type { ClockStatus } from '@/state';
import { attempt } from '../attempt';
import { forget, listEntries } from './journal';
import { closeEarlierDay, readStatus, type StatusQuery } from './readStatus';
import { type Entry, findForgotten, isUpToDate, isWaiting } from './rules';
import { isOvertaken, takePlace } from './shown';
import { deliverAll } from './sync';
import { mayArrive } from './tries';
import { isClocking } from './underWay';

const isAnyWaiting = async () => (await listEntries()).some(entry => isWaiting(entry, Date.now()));

/** Enough to upload one photo on a slow network. Longer uploads go on, but nobody waits for them. */
const DELIVERY_MS = 20_000;

/** A manager has removed their records since, so that another tap doesn't mean them any more. */
const forgetRemoved = (known: readonly Entry[], status: ClockStatus) =>
  known.filter(entry => entry.state === 'recorded' && !isUpToDate(status, [entry])).forEach(forget);

/**
 * Loads the status after sending all events that are stored on the device, because it depends on them: as long
 * as one is left, the status would be untrue. If a shift was left open on an earlier day, tries to close that
 * first.
 */
async function fetchClockStatus(query: StatusQuery) {
  const run = await attempt(deliverAll, undefined, DELIVERY_MS);
  if (!run?.isDone) throw new Error('Clocks are still waiting on the device');
  const place = takePlace();
  const reply = await readStatus(query);
  // Not by what has been recorded since the service was asked.
  if (reply.data && !isOvertaken(place)) forgetRemoved(run.entries, reply.data);
  const { tapped } = query;
  const next = tapped && { status: tapped, at: Date.now() };
  const forgotten = reply.data && findForgotten(reply.data, next);
  // Who has made another event since, or is just making one, may end it themselves.
  const isBusy = (!tapped && isClocking()) || (forgotten && (await isAnyWaiting()));
  const closed = forgotten && !isBusy ? await closeEarlierDay(forgotten) : undefined;
  const mayChange = run.entries.some(entry => mayArrive(entry, reply.data ?? {}, Date.now()));
  return { place, reply: closed?.data ? await readStatus(query) : reply, mayChange };
}

interface Early {
  readonly getAge: () => number;
  readonly loading: ReturnType<typeof fetchClockStatus>;
}

/** A phone may put the app to sleep between asking and drawing. */
const FRESH_MS = 10_000;
/** What was asked for before the session's first load, which takes it: later ones want to know what is new. */
const early = new WeakMap<object, Early | undefined>();

/**
 * Asks for the status that home loads first, before home is drawn: that would hold up each step until the call.
 * Resolves when the call has left. What waits on the device is left to home, which shows how it is sent.
 */
export async function askEarly() {
  const session = getSession();
  if ((await isAnyWaiting()) || early.has(session)) return;
  const loading = fetchClockStatus({ isInitial: true, isShowButton: true });
  loading.catch(() => {}); // Whoever takes it tells the failure.
  early.set(session, { getAge: startStopwatch(), loading });
  await deliverAll();
  await new Promise(resolve => setTimeout(resolve));
}

function takeEarly({ isShowButton }: StatusQuery) {
  const session = getSession();
  const taken = early.get(session);
  early.set(session, undefined);
  return isShowButton && taken && taken.getAge() < FRESH_MS ? taken.loading : undefined;
}

/** The status, with its place among all that is shown. */
export const loadStatus = (query: StatusQuery) => takeEarly(query) ?? fetchClockStatus(query);
