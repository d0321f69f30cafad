import { call, put, select } from 'typed-redux-saga';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/offlineClock';
import { showBriefMessage } from '@/services/notices';
import { notify } from '@/services/reporting/crashReporter';
import { getSession } from '@/services/session';
import { getStore } from '@/services/store';
import { actions, selectors, type Taken, type TimeSheetData } from '@/state';
import { deliver } from './deliver';
import { listOwnEvents, listWaiting } from './ownEvents';
import { forgetFailure } from './refusedEvents';
import { settleEarlier } from './settle';
import { isAnyShown, showStoredEvents, takeOffList } from './shownEvents';
import { outdateStatus } from './shownStatus';

const putUncertainFirst = (events: readonly TimeSheetData[]) =>
  [...events].sort((one, other) => Number(!one.triedAt) - Number(!other.triedAt));

/** Sends one event after the other, the newest first, until there is no answer. Returns how many were sent. */
async function deliverEach(events: readonly TimeSheetData[]) {
  const { dispatch } = getStore();
  const mark = (record: TimeSheetData, isSyncing: boolean) =>
    dispatch(actions.changeSyncStatus({ record, isSyncing }));
  let sent = 0;
  for (const event of putUncertainFirst(events)) {
    mark(event, true);
    const outcome = await deliver(event);
    // All changes from here to the next `await` are drawn at once.
    mark(event, false);
    if (outcome === 'lost') break;
    if (outcome === 'refused') continue;
    outdateStatus();
    takeOffList(event);
    dispatch(actions.changeSyncAll({ count: -1 }));
    sent += 1;
  }
  await showStoredEvents();
  return sent;
}

/** Without a working storage, nothing can wait there. */
const findWaiting = () =>
  listWaiting().catch((error): readonly TimeSheetData[] => {
    notify(error);
    return [];
  });

async function run(only?: TimeSheetData) {
  const { dispatch } = getStore();
  const waiting = await findWaiting();
  try {
    await settleEarlier(waiting);
  } catch (error) {
    notify(error);
    return { total: waiting.length, sent: 0, left: waiting.length + 1 };
  }
  const events = only ? [only] : waiting;
  const total = events.length;
  if (total === 0) {
    // Another tab may have sent what is still shown here.
    if (isAnyShown()) await showStoredEvents();
    return { total, sent: 0, left: 0 };
  }
  if (!only) dispatch(actions.changeSyncAll({ total, current: total, isSyncing: true }));
  const sent = await deliverEach(events);
  dispatch(actions.changeSyncAll({ isSyncing: false }));
  return { total, sent, left: (await findWaiting()).length };
}

/** What the service refuses says so in the list. Anything else that stays there would leave the button seem dead. */
async function tellUnsent(asked?: TimeSheetData) {
  const waiting = await findWaiting();
  if (asked ? waiting.some(({ id }) => id === asked.id) : waiting.length)
    showBriefMessage(getIntl().formatMessage(Messages.still_waiting));
}

/** By session, because the run of a former user says nothing about the events of the next one. */
const running = new WeakMap<object, ReturnType<typeof run>>();

/**
 * Sends all events that are stored on the device, except those that the service has refused. If this is already
 * running, waits for it. If something is left then, tries again, because the network may only have come back since.
 */
export async function deliverAll() {
  const earlier = await running.get(getSession());
  if (earlier?.left === 0) return earlier;
  const session = getSession();
  const started = running.get(session) ?? run().finally(() => running.delete(session));
  running.set(session, started);
  return started;
}

/** The shown status doesn't include what was sent. As long as more is left, it can't be loaded. */
function* readAfter({ sent, left }: Awaited<ReturnType<typeof run>>) {
  if (sent > 0 && left === 0) yield* put(actions.fetchClockedShiftStatusRequest({ isInitial: true }));
}

export function* syncOfflineEvents({ payload }: Taken<'SYNC_OFFLINE_TIMESHEET'>) {
  // The user may know that the network is back, and the button must not seem dead.
  const isAsked = 'record' in payload || !payload.isBackgroundTask;
  if (!isAsked && (yield* select(selectors.getOfflineMode))) return;
  const asked = 'record' in payload ? payload.record : undefined;
  if (isAsked && !asked) (yield* call(listOwnEvents)).forEach(forgetFailure);
  const result = yield* asked ? call(run, asked) : call(deliverAll);
  if (result.total === 0 && isAsked) showBriefMessage(getIntl().formatMessage(Messages.have_no_offline_data));
  else if (isAsked) yield* call(tellUnsent, asked);
  yield* readAfter(result);
}
