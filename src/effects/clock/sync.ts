import { call, put, select } from 'typed-redux-saga';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/offlineClock';
import { inTurn } from '@/platform/app/inTurn';
import { Form, type FormValue } from '@/platform/files/form';
import { records } from '@/platform/storage/records';
import { dayjs } from '@/services/dates/dayjs';
import { getLocalTimezone } from '@/services/dates/formats';
import { buildFile } from '@/services/files';
import { showBriefMessage } from '@/services/notices';
import { notify } from '@/services/reporting/crashReporter';
import { postRequest, RestError } from '@/services/rest/restClient';
import { getApiToken, getSession } from '@/services/session';
import { getStore } from '@/services/store';
import { actions, type ClockStatus, selectors, type Taken, type TimeSheetData } from '@/state';
import { CLOCK_MS, type ClockFields } from './form';
import { forget, forgetTries, isOwn, listEntries, settle, update } from './journal';
import { askStatus, closeEarlierDay, passOver } from './readStatus';
import { isRefusal, wordsOf } from './refusal';
import { decide, type Entry, isWaiting } from './rules';
import { isAnyShown, outdateStatus, showStatus, showStoredEvents, takeOffList, takePlace } from './shown';
import { afterSending } from './underWay';

/** While the work goes on, nobody sends this event: what was once sent must not change. */
export const holdEvent = <T>({ id }: Pick<Entry, 'id'>, work: () => Promise<T>) =>
  inTurn(`clock ${id}`, work);

const PATTERN = 'DD/MM/YYYY HH:mm:ss';

/** The same each time an event is sent: that is how the service recognises one whose reply was lost. */
async function buildForm({ id, date, time, image }: Entry) {
  const record = await records.read(id);
  if (!record) return;
  const { data = {}, photo } = record;
  const file = photo && image ? await buildFile(image.name, photo, image.mime) : null;
  return new Form([
    // These fields were made by `buildPlainClockRequestForm`.
    ...(Object.entries(data) as [keyof ClockFields, FormValue][]),
    ['time', dayjs.utc(`${date} ${time}`, PATTERN).format('YYYY-MM-DD HH:mm:ss')],
    ['image', file ?? ''],
  ]);
}

async function post(entry: Entry) {
  const form = await buildForm(entry);
  // Another tab has sent it.
  if (!form) return;
  // Renews an expired token. Until then, somebody else may have signed in.
  await getApiToken();
  if (!isOwn(entry)) throw new Error('Somebody else has signed in');
  const { data } = await postRequest('shift/clock-in-out-shift-offline', form, {
    quiet: true,
    // The device may be in another time zone by now than when the event's time was written.
    timezone: entry.image?.timezone ?? getLocalTimezone(),
    timeoutMs: CLOCK_MS,
  });
  if (!data) throw new RestError(wordsOf({}), {});
  if (isRefusal(data)) throw new RestError(wordsOf(data), { error_code: Number(data.error_code) || 1 });
}

/** Returns whether the service has taken the event. Rejects if nothing else may be sent now. */
async function deliver(entry: Entry) {
  try {
    await holdEvent(entry, () => post(entry));
  } catch (error) {
    // Without an answer, the error says nothing about the event.
    if (!(error instanceof RestError) || error.response?.status === 401) throw error;
    // A photo that is too large stays so. Any other status may come from a proxy in between.
    const isFinal = !!error.error_code || error.response?.status === 413;
    const count = (entry.failure?.count ?? 0) + 1;
    void update(entry, { failure: { count, isFinal, at: Date.now(), words: error.message } });
    notify(error);
    return false;
  }
  // The app may have ended right after the photo, before it could forget the taps that led to it. Its id is that time.
  void forgetTries(entry, Number(entry.id));
  // Other tabs must not find it any more.
  await forget(entry);
  return true;
}

/**
 * Sends all events that are stored on the device, except those that the service has refused: one at a time, as the rules
 * say. `only` is the one that the user wants to send. If this is already running, what is left then is tried again,
 * because the network may only have come back since.
 */
export async function deliverAll(only?: TimeSheetData) {
  const { dispatch } = getStore();
  const session = getSession();
  const tried = new Set<string>();
  let entries: readonly Entry[] = [];
  let left: readonly Entry[] = [];
  let status: ClockStatus | null | undefined;
  let place = 0;
  let sent = 0;

  /** Returns whether there is more to do. Rejects without an answer. */
  async function goOn() {
    entries = await listEntries();
    if (session !== getSession()) throw new Error('Somebody else has signed in');
    left = entries.filter(entry => entry.state === 'sent' || isWaiting(entry, Date.now()));
    const step = decide(entries, status, Date.now());
    switch (step.is) {
      case 'rest':
        return false;
      case 'ask for the status':
        place = takePlace();
        // Most errors pass at once, and without the status an event may count twice.
        status = (await askStatus(true).catch(passOver)) ?? (await askStatus(true).catch(passOver)) ?? null;
        return true;
      case 'settle':
        // Shown at once, because the next load may fail, and people would tap again.
        if (status && entries.every(({ image }) => !image)) showStatus(place, { data: status });
        void settle(step);
        return true;
      case 'close a forgotten shift':
        await closeEarlierDay(step.id);
        // Even if it could not be closed, what waits has to be sent.
        status = null;
        return true;
      case 'send one of':
        return send(step.entries.find(({ id }) => !tried.has(id) && (!only || id === only.id)));
    }
  }
  async function send(entry?: Entry) {
    if (!entry?.image) return false;
    tried.add(entry.id);
    const record = { ...entry, image: entry.image };
    const total = sent + left.length;
    if (!only) dispatch(actions.changeSyncAll({ total, current: left.length, isSyncing: true }));
    dispatch(actions.changeSyncStatus({ record, isSyncing: true }));
    const isTaken = await deliver(entry).finally(() =>
      // All changes from here to the next `await` are drawn at once.
      dispatch(actions.changeSyncStatus({ record, isSyncing: false })),
    );
    if (!isTaken) return true;
    outdateStatus();
    takeOffList(entry);
    dispatch(actions.changeSyncAll({ current: left.length - 1 }));
    sent += 1;
    // It may have ended the open shift.
    status = undefined;
    return true;
  }

  const isDone = await afterSending(async () => {
    while (await goOn());
    return left.length === 0;
  }).catch(error => void notify(error));
  // Another tab may have sent what is still shown here, and the app may have ended before it could show what waits.
  if (tried.size > 0 || left.length > 0 || isAnyShown()) await showStoredEvents();
  if (tried.size > 0) dispatch(actions.changeSyncAll({ isSyncing: false }));
  // Only now the service knows who has to be reminded to leave.
  if (sent > 0) dispatch(actions.fetchCurrentEmployeeShift());
  return { isAny: tried.size + left.length > 0, sent, entries, left, isDone: !!isDone };
}

export function* syncOfflineEvents({ payload }: Taken<'SYNC_OFFLINE_TIMESHEET'>) {
  // The user may know that the network is back, and the button must not seem dead.
  const asked = 'record' in payload ? payload.record : undefined;
  const isAsked = asked || !('isBackgroundTask' in payload && payload.isBackgroundTask);
  if (!isAsked && (yield* select(selectors.getOfflineMode))) return;
  if (isAsked)
    for (const entry of yield* call(listEntries))
      if (entry.failure && (!asked || asked.id === entry.id)) void update(entry, { failure: undefined });
  const { isAny, sent, left, isDone } = yield* call(deliverAll, asked);
  // What the service refuses says so in the list. Anything else that stays there would leave the button seem dead.
  const isLeft = left.some(({ id, image }) => image && (!asked || id === asked.id));
  if (isAsked && (isLeft || !isAny))
    showBriefMessage(
      getIntl().formatMessage(isLeft ? Messages.still_waiting : Messages.have_no_offline_data),
    );
  // The shown status doesn't include what was sent. As long as more is left, it can't be loaded.
  if (sent > 0 && isDone) yield* put(actions.fetchClockedShiftStatusRequest({ isInitial: true }));
}
