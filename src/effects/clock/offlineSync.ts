import { call, put, select } from 'typed-redux-saga';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/offlineClock';
import { showBriefMessage } from '@/services/notices';
import { getStore } from '@/services/store';
import { actions, selectors, type Taken, type TimeSheetData } from '@/state';
import { deliver } from './deliver';
import { listOwnEvents } from './ownEvents';

/** Removes one event from the list. Reading the table again after each one would make the screen stutter. */
function takeOffList({ id }: TimeSheetData) {
  const { dispatch, getState } = getStore();
  const days = Object.entries(selectors.getOfflineTimeSheetData(getState()))
    .map(([day, events]) => [day, events.filter(event => event.id !== id)] as const)
    .filter(([, events]) => events.length > 0);
  dispatch(actions.queryOfflineDataTimeSheetSuccess(Object.fromEntries(days)));
}

/** Sends one event after the other, and stops at the first that fails. */
async function deliverEach(events: readonly TimeSheetData[]) {
  const { dispatch } = getStore();
  const mark = (record: TimeSheetData, isSyncing: boolean) =>
    dispatch(actions.changeSyncStatus({ record, isSyncing }));
  let sent = 0;
  for (const event of events) {
    mark(event, true);
    const isSent = await deliver(event);
    // All changes from here to the next `await` are drawn at once.
    mark(event, false);
    if (!isSent) break;
    takeOffList(event);
    dispatch(actions.changeSyncAll({ count: -1 }));
    sent += 1;
  }
  if (events.length > 0) dispatch(actions.queryOfflineDataTimeSheet());
  return { total: events.length, sent };
}

/**
 * The newest come first. Before them come the events that the service may already have, the oldest first: it
 * only recognises such an event while that is the last one it has.
 */
async function listWaiting() {
  const events = await listOwnEvents();
  const uncertain = events.filter(({ triedAt }) => triedAt);
  return [...uncertain.reverse(), ...events.filter(({ triedAt }) => !triedAt)];
}

async function run() {
  const { dispatch } = getStore();
  const events = await listWaiting();
  const total = events.length;
  if (total === 0) return { total, sent: 0 };
  dispatch(actions.changeSyncAll({ total, current: total, isSyncing: true }));
  const result = await deliverEach(events);
  dispatch(actions.changeSyncAll({ isSyncing: false }));
  return result;
}

let running: ReturnType<typeof run> | undefined;

/** Sends all events that are stored on the device. If this is already running, waits for the same run. */
export function deliverAll() {
  running ??= run().finally(() => {
    running = undefined;
  });
  return running;
}

async function deliverOne({ id }: TimeSheetData) {
  const events = await listWaiting();
  return deliverEach(events.filter(event => event.triedAt || event.id === id));
}

export function* syncOfflineEvents({ payload }: Taken<'SYNC_OFFLINE_TIMESHEET'>) {
  if (yield* select(selectors.getOfflineMode)) return;
  if ('record' in payload) return yield* call(deliverOne, payload.record);
  const { total, sent } = yield* call(deliverAll);
  if (total === 0 && !payload.isBackgroundTask)
    showBriefMessage(getIntl().formatMessage(Messages.have_no_offline_data));
  // Load the status again, because it may not include these events. Not after a failure: loading the status
  // also sends whatever is left.
  if (total > 0 && sent === total) yield* put(actions.fetchClockedShiftStatusRequest({ isInitial: true }));
}
